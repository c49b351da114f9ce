// Arms, legs, and the bow of honey-coloured wood in the far hand.

import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { place, tube } from '../../tools/shapes.ts';
import { forearm, sleeve } from '../shared/elf_hero/arms.ts';
import { bow_grip, bow_limb, bow_palm, half_string } from '../shared/elf_hero/bow.ts';
import { arrow } from '../shared/elf_hero/gear.ts';
import { foot, shin, thigh } from '../shared/elf_hero/legs.ts';
import { GLOVE, hide } from '../shared/elf_hero/stuff.ts';
import { slim_fist } from '../shared/hands.ts';
import { BOW, FAR_ARM, FAR_LEG, NEAR_ARM, NEAR_LEG } from './rig.ts';

const HONEY = '#bd7c3a';

export const larm1 = (layer: Layer) => sleeve(layer, FAR_ARM.shoulder, FAR_ARM.elbow, [12, 14, 10]);

/** Most of the forearm lies behind the bow, so a narrow picture is enough. */
export const larm2 = (layer: Layer) => forearm(layer, FAR_ARM.elbow, [72.5, -161.9], 0.52);

export function larm3(layer: Layer) {
  paint_piece(layer, tube('68,-160.6,8.4 81,-164.8,7.4'), { ...hide, roundness: 4 });
  bow_palm(layer, BOW, 0.74);
}

export function arrows(layer: Layer) {
  for (const [turn, colour] of [
    [1.14, '#f6f0dc'],
    [0.9, '#e8a03c'],
  ] as const)
    draw_within(layer, place(85, -165, turn), () =>
      draw_within(layer, place(-32, 0), () => arrow(layer, 60, colour)),
    );
}

/** The upper limb of the bow lies in front, so the grip is painted with it and the fingers cover both limbs. */
export function duga1(layer: Layer) {
  bow_limb(layer, BOW, 1, HONEY);
  bow_grip(layer, BOW, 0.74);
}

export const duga2 = (layer: Layer) => bow_limb(layer, BOW, -1, HONEY);

export const struna1 = (layer: Layer) => half_string(layer, BOW, 1, 1);

export const struna2 = (layer: Layer) => half_string(layer, BOW, -1, 1);

export const lleg1 = (layer: Layer) => thigh(layer, FAR_LEG);

export const lleg2 = (layer: Layer) => shin(layer, FAR_LEG);

export const lleg3 = (layer: Layer) => foot(layer, FAR_LEG);

export const rleg1 = (layer: Layer) => thigh(layer, NEAR_LEG);

export const rleg2 = (layer: Layer) => shin(layer, NEAR_LEG);

export const rleg3 = (layer: Layer) => foot(layer, NEAR_LEG);

export const rarm1 = (layer: Layer) => sleeve(layer, NEAR_ARM.shoulder, NEAR_ARM.elbow, [13, 15.5, 12]);

export const rarm2 = (layer: Layer) => forearm(layer, NEAR_ARM.elbow, NEAR_ARM.hand, 0.9);

export const rarm3 = (layer: Layer) =>
  draw_within(layer, place(-38, -197, -0.36), () => slim_fist(layer, GLOVE.colour, 'leather', 0.76));
