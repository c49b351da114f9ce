// What the goblin has stolen: copper and tin from the kitchen, and a coat that wouldn't fit anybody.
import type { Layer } from '../../tools/painting.ts';
import type { PieceStyle } from '../../tools/piece.ts';
import type { Polygon } from '../../tools/shapes.ts';
import { type Hide, piece } from '../shared/greenskin.ts';

export const HIDE: Hide = { colour: '#a8a244', light: '#e2dc86', flush: '#b4523a' };

export const COPPER = '#c9703a';

export const STEEL = '#a4afc0';

export const COAT = '#4c4a7c';

export const PATCH = '#b8862c';

export const LEATHER = '#6e4226';

export const LINE = 2.2;

export const copper = (wishes: Partial<PieceStyle> = {}): PieceStyle => ({
  material: 'metal',
  colour: COPPER,
  roundness: 12,
  outline: LINE,
  lip: { width: 1.8, opacity: 0.6, colour: '#ffe0b0' },
  shadow: 0.6,
  ...wishes,
});

/** A piece of kitchenware. */
export const ware = (layer: Layer, shape: string | Polygon, wishes?: Partial<PieceStyle>) =>
  piece(layer, shape, copper(wishes));
