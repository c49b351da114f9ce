// The guard's colours, his iron and copper.

import type { PieceStyle } from '../../tools/piece.ts';
import type { Hair } from '../shared/dwarf_head.ts';

export const TEAL = '#1b7f8c';
export const COPPER = '#b8622c';
export const GOLD = '#e0b050';
export const STEEL = '#94a0b4';
export const SKIN = '#dd9c70';
export const SILVER: Hair = { dark: '#5c6478', middle: '#b4bccb', light: '#f6f4ee' };
export const WARM_LIP = { width: 1, opacity: 0.5, colour: '#ffd0a0' };
export const BRIGHT_LIP = { width: 1, opacity: 0.6 };

/**
 * The check with `satisfies` keeps the exact inferred type. Pieces spread this style first and
 * write their own colour or roundness after it, so a change here reaches those fields which a
 * piece leaves alone.
 */
export const copper = {
  material: 'metal',
  colour: COPPER,
  roundness: 4,
  outline: 1,
  lip: WARM_LIP,
} satisfies PieceStyle;
export const steel = { material: 'metal', colour: STEEL, roundness: 7, lip: BRIGHT_LIP } satisfies PieceStyle;
