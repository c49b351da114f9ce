// The twelve battle themes in the order of their files: one for each of the ten peoples, and two for wars that involve
// them all.
import type { Theme } from '../sound_tools/composing/composer.ts';
import { barbarians } from './themes/barbarians.ts';
import { dark_elves } from './themes/dark_elves.ts';
import { demons } from './themes/demons.ts';
import { dwarves } from './themes/dwarves.ts';
import { elves } from './themes/elves.ts';
import { knights } from './themes/knights.ts';
import { last_stand } from './themes/last_stand.ts';
import { necromancers } from './themes/necromancers.ts';
import { pharaohs } from './themes/pharaohs.ts';
import { steppe_riders } from './themes/steppe_riders.ts';
import { winter_siege } from './themes/winter_siege.ts';
import { wizards } from './themes/wizards.ts';

export const THEMES: readonly Theme[] = [
  knights,
  necromancers,
  wizards,
  elves,
  barbarians,
  dark_elves,
  demons,
  dwarves,
  steppe_riders,
  pharaohs,
  winter_siege,
  last_stand,
];
