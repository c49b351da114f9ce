// Colours of the jackal warrior: linen, deep blue, and a gold that stays warm.

import { FACTIONS } from '../../tools/factions.ts';
import type { PieceStyle } from '../../tools/piece.ts';

export const { main: CREAM, second: BLUE, metal: GOLD, glow: GLOW } = FACTIONS.pharaoh;

/** A gold that stays warm. The material `metal` gives the shade of other golds a green tinge. */
const WARM_GOLD = '#e2a440';
export const SKIN = '#a9653c';
export const NIGHT = '#4a3d4c';
export const TAN = '#b8773e';
export const PALE = '#e6c795';
export const RED = '#b23a2a';
export const LINE = 2.5;

export const gold = (style: Partial<PieceStyle> = {}): PieceStyle => ({
  material: 'metal',
  colour: WARM_GOLD,
  roundness: 3,
  outline: 0.9,
  outline_colour: '#4a2614',
  ...style,
});
