// Arms of the skeleton bowman, what he wears on them, and his knife.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, place, tube } from '../../tools/shapes.ts';
import { SUNK, stroke } from '../../tools/strokes.ts';
import { bone, bone_knob } from '../shared/bones.ts';
import { WORN_LEATHER } from '../shared/boots.ts';
import { knife } from '../shared/knife.ts';
import { BRASS } from '../shared/palette.ts';
import { OLD_BONE, SIGN } from './body.ts';
import { BOW_LEAN, FAR_ELBOW, NOCK } from './bow.ts';

const BONES = { colour: OLD_BONE };

export const FAR_SHOULDER: Point = [13, -127];

export const SHOULDER: Point = [-5, -125];
export const ELBOW: Point = [-4, -101];
/** The near hand rests on the string. */
export const HAND: Point = [NOCK[0] - 8, NOCK[1] + 1];

export const near_upper_arm = (layer: Layer) =>
  bone(layer, [SHOULDER[0], SHOULDER[1] + 1.4], [ELBOW[0], ELBOW[1] - 1.4], 6.4, BONES);

export function near_forearm(layer: Layer) {
  const along = (share: number): Point => [
    ELBOW[0] + (HAND[0] - ELBOW[0]) * share,
    ELBOW[1] + (HAND[1] - ELBOW[1]) * share,
  ];
  bone(layer, along(0.12), along(0.72), 5.4, BONES);
  bone_knob(layer, ELBOW, 4, BONES);
}

/** Paints three fingers hooked around the string. */
export function near_hand(layer: Layer) {
  draw_within(layer, place(...HAND, (BOW_LEAN * Math.PI) / 180, 0.78), () => {
    paint_piece(layer, outline('-5,-4 1,-5.4 4,-3 4,3 0,5.4 -5,4'), {
      material: 'bone',
      ...BONES,
      roundness: 4,
      outline: 0.9,
    });
    for (let finger = 0; finger < 3; finger++) {
      const y = -3.4 + finger * 3.3;
      paint_piece(layer, tube(`0,${y},3.2 5,${y - 0.4},3.2 8.4,${y + 0.8},2.6`, 7), {
        material: 'bone',
        ...BONES,
        roundness: 1.7,
        outline: 0.8,
        shadow: 0.3,
        shadow_blur: 0.5,
      });
    }
  });
}

export const far_upper_arm = (layer: Layer) => bone(layer, FAR_SHOULDER, FAR_ELBOW, 6.2, BONES);

export const held_knife = (layer: Layer) => draw_within(layer, place(...HAND, -0.25), () => knife(layer));

const SLEEVE = '-13,-124 -11,-132 -4,-135 4,-132 6,-124 3,-115,1 -4,-113.6 -11,-115,1';

/** Paints a cap of boiled leather on the shoulder. */
export function shoulder_cap(layer: Layer) {
  paint_piece(layer, outline(SLEEVE), {
    material: 'leather',
    colour: '#7a4a2c',
    roundness: 7,
    lip: WORN_LEATHER,
    relief_height: 2,
    relief: (pen) => stroke(pen, '-12,-121 -4,-119 5,-121', 1.6, SUNK, 1, [1, 1]),
    paint: (pen) => stroke(pen, '-12,-117 -4,-115.6 4,-117', 0.9, '#e0b070', 0.9, [1, 1]),
  });
}

/** Paints a brass cap with a spike on the shoulder. */
export function brass_cap(layer: Layer) {
  paint_piece(layer, outline(SLEEVE), {
    material: 'metal',
    colour: BRASS,
    roundness: 8,
    lip: { width: 0.9, opacity: 0.6 },
    relief_height: 3,
    relief: (pen) => {
      stroke(pen, '-12,-121 -4,-119 5,-121', 1.8, SUNK, 1, [1, 1]);
      stroke(pen, '-4,-136 -4,-126 -4,-114', 2, SUNK, 0.7, [1, 1]);
    },
  });
  paint_piece(layer, ellipse(-4, -126, 2.6), {
    material: 'metal',
    colour: SIGN,
    roundness: 2.6,
    outline: 0.8,
  });
}
