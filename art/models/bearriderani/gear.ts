// Colours of the dwarf and his gear: teal, copper and fire-red hair.
import type { Hair } from '../shared/dwarf_head.ts';

export const TEAL = '#1b7f8c';
export const COPPER = '#b8622c';
export const GOLD = '#e0b050';
export const STEEL = '#a4afbf';
export const LEATHER = '#7a4a2c';
export const SKIN = '#e2a070';
export const FIRE: Hair = { dark: '#7a2414', middle: '#d2541c', light: '#ffa040' };
