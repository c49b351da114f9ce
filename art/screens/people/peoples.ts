// The heroes of the ten peoples, a man and a woman each.
import type { ArmsName } from '../painting/charges.ts';
import type { Hero } from './hero.ts';
import { barbarian } from './heroes/barbarian.ts';
import { dark_elf } from './heroes/dark_elf.ts';
import { demon } from './heroes/demon.ts';
import { dwarf } from './heroes/dwarf.ts';
import { elf } from './heroes/elf.ts';
import { knight } from './heroes/knight.ts';
import { necromancer } from './heroes/necromancer.ts';
import { pharaoh } from './heroes/pharaoh.ts';
import { steppe } from './heroes/steppe.ts';
import { wizard } from './heroes/wizard.ts';

/** In the order of the faction numbers, from 1. */
export const HEROES: Record<ArmsName, Record<'man' | 'woman', Hero>> = {
  knight,
  necromancer,
  wizard,
  elf,
  barbarian,
  dark_elf,
  demon,
  dwarf,
  steppe,
  pharaoh,
};
