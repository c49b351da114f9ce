// The colours and divisions of the ten coats of arms, the same on shields and banners.
import type { ArmsName } from './charges.ts';
import type { Metal } from './metal_relief.ts';

export type Division = 'plain' | 'halves' | 'quarters' | 'chevrons' | 'slant';

export interface Heraldry {
  field: string;
  second: string;
  charge: Metal | 'blue_glaze';
  division: Division;
}

const row = (field: string, second: string, charge: Heraldry['charge'], division: Division): Heraldry => ({
  field,
  second,
  charge,
  division,
});

/** In the order of the faction numbers, from 1. */
export const HERALDRY: Record<ArmsName, Heraldry> = {
  knight: row('#2456b4', '#163a86', 'gold', 'halves'),
  necromancer: row('#2b3038', '#12161c', 'silver', 'plain'),
  wizard: row('#6a3cb4', '#43207f', 'gold', 'quarters'),
  elf: row('#23834a', '#125a33', 'gold', 'chevrons'),
  barbarian: row('#b9561c', '#7e300d', 'silver', 'slant'),
  dark_elf: row('#9a1f63', '#5a0d3a', 'silver', 'plain'),
  demon: row('#bb2018', '#74090b', 'gold', 'slant'),
  dwarf: row('#1b7f8c', '#0c515f', 'gold', 'halves'),
  steppe: row('#e0a11c', '#b06f08', 'black_iron', 'quarters'),
  pharaoh: row('#efe2bd', '#cdb680', 'blue_glaze', 'chevrons'),
};

/** Returns 1 where the second colour lies, else 0. `x` goes to the right and `y` up, in units of a shield 264 wide. */
export function second_colour(division: Division, x: number, y: number, band = 42): number {
  const on = (is_second: boolean) => (is_second ? 1 : 0);
  if (division === 'halves') return on(x >= 0);
  if (division === 'quarters') return on(x * y >= 0);
  if (division === 'chevrons') return on(((((y + Math.abs(x) * 0.6) / band) % 1) + 1) % 1 >= 0.5);
  if (division === 'slant') return on(x + y * 0.8 >= 0);
  return 0;
}
