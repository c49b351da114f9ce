// Colours of the knight.
import { FACTIONS } from '../../tools/factions.ts';

/**
 * Blue and crimson come from the knight's faction; the other four are fixed here.
 */
export const { main: BLUE, second: CRIMSON } = FACTIONS.knight;
export const STEEL = '#8a98b0';
export const LEG_STEEL = '#7885a0';
export const DARK_STEEL = '#6f7c95';
export const LEATHER = '#5c3520';
