// Colours and surfaces of the dancer.
import type { PieceStyle } from '../../tools/piece.ts';

export const SKIN = '#f0b888';
export const BLUSH = '#d0563c';
export const SKIN_LINE = '#5a2226';
export const HAIR = '#b8441c';
export const HAIR_LIGHT = '#f59a48';
export const SILK = '#1f9150';
export const CREAM = '#eedfae';
export const GOLD = '#e0ab48';
export const LEATHER = '#6b3f28';
export const SILK_LIP = { width: 1.1, opacity: 0.4, colour: '#b8ffb0' };

/**
 * Bare parts spread this and add their own roundness, since none is set here. Keys written after
 * the spread win, which is how the neck gets its darker colour.
 */
export const skin = {
  material: 'skin',
  colour: SKIN,
  outline_colour: SKIN_LINE,
  grain: 0.02,
} satisfies PieceStyle;
