// How creatures are made from the heroes of their people: with another face, other clothes and another build.

import type { Canvas } from '@napi-rs/canvas';
import { skull } from '../../models/shared/skull.ts';
import { type Person, paint_horn } from '../../people/head.ts';
import { type Colour, darker } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import type { ArmsName } from '../painting/charges.ts';
import { paint_beast } from './beasts/beast.ts';
import { bare_arm, skin_of } from './fabrics.ts';
import { type Hero, paint_bust } from './hero.ts';
import { HEROES } from './peoples.ts';
import { muscles } from './wardrobe/finery.ts';
import { trunk } from './wardrobe/trunk.ts';

export type Paint = () => Canvas;

/** Paints a person dressed like the hero of a people, but with a different face and a few different things. */
export const someone =
  (
    people: ArmsName,
    sex: 'man' | 'woman',
    person: Partial<Person> = {},
    changes: Partial<Hero> = {},
  ): Paint =>
  () => {
    const hero = HEROES[people][sex];
    // the hero's hat and face paint belong to the hero alone and are not passed on
    const { hat, hat_behind, paint, ...looks } = hero.person;
    return paint_bust({ ...hero, ...changes, person: { ...looks, ...person } });
  };

export const beast =
  (paint: Parameters<typeof paint_beast>[0]): Paint =>
  () =>
    paint_beast(paint);

/** A large body, bare to the belt. */
export const brute = (skin: string): Partial<Hero> => ({
  build: 'brute',
  chest: trunk({ ...skin_of(skin, 13), relief: muscles }),
  arm: bare_arm(skin),
  shoulder: undefined,
  collar: undefined,
  behind: undefined,
  stature: { width: 1.15, height: 1, head: 1.12 },
});

export const goblin = (skin: string): Partial<Person> => ({
  skin,
  hair: '#2c2420',
  hair_style: 'none',
  beard: undefined,
  ears: undefined,
  iris: '#ffc23a',
  stubble: '#5a6a3c',
  red: '#a0502c',
  gaunt: 0.5,
  brows: -1,
});

const bare_skull =
  (glow: Colour, colour?: Colour) =>
  (layer: Layer): void =>
    skull(layer, { glow, ...(colour && { colour }) });

export const undead = (glow: Colour, colour?: Colour): Partial<Person> => ({
  hair_style: 'none',
  beard: undefined,
  ears: undefined,
  face: bare_skull(glow, colour),
});

export const horns = (colour: string): Partial<Person> => ({
  hat: (layer) => paint_horn(layer, '-8,-44,16 -26,-74,13 -14,-100,7 6,-106,1', colour),
  hat_behind: (layer) => paint_horn(layer, '24,-46,13 40,-74,11 36,-98,6 20,-108,1', darker(colour, 0.2)),
});
