// Arms, legs, and the bow in the far hand.

import { draw_within, type Layer } from '../../tools/painting.ts';
import { place } from '../../tools/shapes.ts';
import { forearm, sleeve } from '../shared/elf_hero/arms.ts';
import { bow_grip, bow_limb, bow_palm, half_string } from '../shared/elf_hero/bow.ts';
import { arrow } from '../shared/elf_hero/gear.ts';
import { foot, shin, thigh } from '../shared/elf_hero/legs.ts';
import { GLOVE } from '../shared/elf_hero/stuff.ts';
import { slim_fist } from '../shared/hands.ts';
import { BOW, FAR_ARM, FAR_LEG, NEAR_ARM, NEAR_LEG } from './rig.ts';

export const larm1 = (layer: Layer) => sleeve(layer, FAR_ARM.shoulder, FAR_ARM.elbow, [14, 14.5, 11]);

export const larm2 = (layer: Layer) => forearm(layer, FAR_ARM.elbow, FAR_ARM.hand, 0.92);

export const larm3 = (layer: Layer) => bow_palm(layer, BOW);

/** Two more arrows, ready in the hand that holds the bow. */
export function arrows(layer: Layer) {
  for (const [turn, colour] of [
    [1.22, '#f6f0dc'],
    [0.98, '#6cc050'],
  ] as const)
    draw_within(layer, place(90, -160, turn), () =>
      draw_within(layer, place(-32, 0), () => arrow(layer, 62, colour)),
    );
}

/** The upper limb of the bow lies in front, so the grip is painted with it and the fingers cover both limbs. */
export function duga1(layer: Layer) {
  bow_limb(layer, BOW, 1);
  bow_grip(layer, BOW);
}

export const duga2 = (layer: Layer) => bow_limb(layer, BOW, -1);

export const struna1 = (layer: Layer) => half_string(layer, BOW, 1);

export const struna2 = (layer: Layer) => half_string(layer, BOW, -1);

export const lleg1 = (layer: Layer) => thigh(layer, FAR_LEG);

export const lleg2 = (layer: Layer) => shin(layer, FAR_LEG);

export const lleg3 = (layer: Layer) => foot(layer, FAR_LEG);

export const rleg1 = (layer: Layer) => thigh(layer, NEAR_LEG);

export const rleg2 = (layer: Layer) => shin(layer, NEAR_LEG);

export const rleg3 = (layer: Layer) => foot(layer, NEAR_LEG);

export const rarm1 = (layer: Layer) => sleeve(layer, NEAR_ARM.shoulder, NEAR_ARM.elbow, [15, 16.5, 13]);

export const rarm2 = (layer: Layer) => forearm(layer, NEAR_ARM.elbow, NEAR_ARM.hand);

export const rarm3 = (layer: Layer) =>
  draw_within(layer, place(-38, -203, -0.42), () => slim_fist(layer, GLOVE.colour, 'leather', 0.86));
