// Colours of the orc: green skin, red paint, black hair.
import type { Hide } from '../shared/greenskin.ts';

export const HIDE: Hide = { colour: '#84994a', light: '#d2d080', flush: '#93573a' };
export const PAINT = '#b3261e';
export const HAIR = '#3a3240';
export const LEATHER = '#6e4226';
export const LINE = 2.6;
export const FUR = { middle: '#7a5c46', tips: '#cdaa80', roots: '#33211e' };
