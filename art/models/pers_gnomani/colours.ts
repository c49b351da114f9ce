// Colours of the dwarf.
import { FACTIONS } from '../../tools/factions.ts';
import type { Hair } from '../shared/dwarf_head.ts';

export const TEAL = FACTIONS.dwarf.main;
export const COPPER = FACTIONS.dwarf.second;

export const STEEL = '#8e9ab0';
export const DARK_STEEL = '#6f7b92';
export const BOOTS = '#6b4430';
export const GLOVE = { colour: '#7a4c2c' };
export const HAIR: Hair = { dark: '#7c3214', middle: '#cc6a2a', light: '#f6b060' };
