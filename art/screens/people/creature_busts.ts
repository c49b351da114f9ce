// How creatures are made from the heroes of their people: another face, other things to wear, another build.

import type { Canvas } from '@napi-rs/canvas';
import { skull } from '../../models/shared/skull.ts';
import { type Colour, darker } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import type { ArmsName } from '../painting/charges.ts';
import { paint_beast } from './beasts/beast.ts';
import { skin_of } from './fabrics.ts';
import { type Person, paint_horn } from './head.ts';
import { type Hero, paint_bust } from './hero.ts';
import { HEROES } from './peoples.ts';
import { muscles, type Sex, torso } from './wardrobe.ts';

export type Paint = () => Canvas;

/** A person dressed like the hero of a people, with a face and a few things of their own. */
export const someone =
  (people: ArmsName, sex: Sex, person: Partial<Person> = {}, changes: Partial<Hero> = {}): Paint =>
  () => {
    const hero = HEROES[people](sex);
    const { face, hat, hat_behind, ...rest } = hero.person;
    // a hat that belongs to the hero alone is not passed on
    return paint_bust({
      ...hero,
      legs: undefined,
      weapon: undefined,
      ...changes,
      person: { ...rest, face, ...person },
    });
  };

export const beast =
  (paint: Parameters<typeof paint_beast>[0]): Paint =>
  () =>
    paint_beast(paint);

/** Large bodies with a small head, bare to the belt. */
export const brute = (skin: string): Partial<Hero> => ({
  body: (layer) => torso(layer, 'man', { ...skin_of(skin, 16), relief: muscles }),
  arms: { upper: skin_of(skin, 9), fore: skin_of(skin, 8), hand: skin_of(skin) },
  shoulders: undefined,
  collar: undefined,
  behind: undefined,
  build: { width: 1.25, height: 1, head: 1.1 },
});

const goblin_face = { stubble: '#5a6a3c', red: '#a0502c', lines: ['#2c3416', '#1e2410', '#4a5a24'] } as const;

export const goblin = (skin: string): Partial<Person> => ({
  skin,
  hair: '#2c2420',
  hair_style: 'none',
  beard: undefined,
  ears: undefined,
  face: { ...goblin_face, without: ['ear'], iris: ['#7a3a10', '#ffc23a'] },
});

export const bare_skull =
  (glow: Colour, colour?: Colour) =>
  (layer: Layer): void =>
    skull(layer, { glow, ...(colour && { colour }) });

export const undead = (colour?: string): Partial<Person> => ({
  hair_style: 'none',
  beard: undefined,
  glowing_eyes: undefined,
  hat: bare_skull('#6dffb0', colour),
  face: { without: ['ear', 'eyes', 'brows', 'nose', 'mouth'] },
});

export const horns = (colour: string): Partial<Person> => ({
  hat: (layer) => paint_horn(layer, '-8,-44,16 -26,-74,13 -14,-100,7 6,-106,1', colour),
  hat_behind: (layer) => paint_horn(layer, '24,-46,13 40,-74,11 36,-98,6 20,-108,1', darker(colour, 0.2)),
});
