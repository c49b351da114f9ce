// Green skin under black iron, and the ochre of the steppe.
import type { Hide } from '../shared/greenskin.ts';
import { BRASS, IRON } from '../shared/ironwork.ts';

export const HIDE: Hide = { colour: '#568764', light: '#a9cf8c', flush: '#8a5a5c' };
export const OCHRE = '#d8961c';
export const LEATHER = '#5a3826';
export const LINE = 2.6;

/** The level of his armour. `PLATES` holds the colours of the plates and of their hems for each level. */
export type Level = 0 | 1 | 2;
export const PLATES = [
  { colour: IRON, hem: BRASS },
  { colour: '#b0763c', hem: '#fff0b8' },
  { colour: '#3c3a4c', hem: '#ff8a2a' },
] as const;
