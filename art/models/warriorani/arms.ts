// Fat arms in forged plates.

import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { outline, place } from '../../tools/shapes.ts';
import { RAISED, stroke } from '../../tools/strokes.ts';
import { fist, forearm, on_limb, rows, upper_arm } from '../shared/greenskin.ts';
import { BRASS, keel, plate, STEEL, wear } from '../shared/ironwork.ts';
import { J, NEAR_SHOULDER } from './body.ts';
import { HIDE } from './colours.ts';
import { GRIP, LEAN } from './flail.ts';

/**
 * Paints the upper arm under forged plates. The spikes above them belong to the trunk, or they would hang down when he
 * lifts the arm.
 */
export function near_upper_arm(layer: Layer) {
  on_limb(layer, J.near_shoulder, J.near_elbow, 1.22, () => upper_arm(layer, HIDE), true);
  draw_within(layer, NEAR_SHOULDER, () => {
    const lame = (points: string, y: number) => {
      plate(layer, outline(points), {
        roundness: 4,
        bulge: 0.7,
        relief_height: 4,
        relief: (pen) => keel(pen, -1, 0, 24, 0),
        paint: (pen) => wear(pen, [-20, y, 18, y + 8], 6, y),
      });
    };
    lame('-20,8,1 0,15,1 17,9,1 12,19,1 -1,25,1 -15,18,1', 10);
    lame('-24,-2,1 0,6,1 21,-1,1 18,10,1 -1,17,1 -20,9,1', 2);
    plate(layer, '-25,-1,1 -26,-11,1 -17,-22,1 -2,-26,1 14,-23,1 23,-11,1 23,0,1 0,9,1', {
      // Its top gets little light, because it faces down when he lifts the arm.
      roundness: 4,
      bulge: 0.35,
      relief_height: 7,
      relief_blur: 0.6,
      outline: 1.2,
      lip: { width: 1, opacity: 0.3 },
      shadow: 0.6,
      relief: (pen) => keel(pen, -1, 0, 24, 0.12),
      paint: (pen) => {
        wear(pen, [-22, -20, 18, 0], 20, 5);
        stroke(pen, '-26,-3.4 0,6.4 24,-2.4', 3.6, BRASS, 1, [1, 1]);
      },
    });
    for (const [x, y] of rows('-20,-4.6 -10,-1 10,-1 18,-4')) rivet(layer, x, y, 1.5, STEEL);
  });
}

function bracer(layer: Layer) {
  for (const y of [18, 27])
    plate(layer, `-7,${y - 3} -17,${y - 4},1 -7,${y + 4}`, { colour: STEEL, roundness: 2.6, outline: 0.9 });
  plate(layer, '-11,10,1 0,14 12,10,1 9,37,1 0,40 -8.6,37,1', {
    roundness: 7,
    relief_height: 3,
    relief: (pen) => stroke(pen, '0,12 0,38', 3.4, RAISED, 0.9, [1, 1]),
    paint: (pen) => {
      wear(pen, [-8, 14, 8, 34], 8, 4);
      for (const y of [11, 37]) stroke(pen, `-12,${y} 0,${y + 3.4} 12,${y}`, 3, BRASS, 1, [1, 1]);
    },
  });
}

export const near_fist = (layer: Layer) =>
  draw_within(layer, place(...GRIP, LEAN, 1.12), () => fist(layer, HIDE));

export const near_forearm = (layer: Layer) =>
  on_limb(layer, J.near_elbow, J.near_wrist, 1.16, () => {
    forearm(layer, HIDE);
    bracer(layer);
  });

export const far_upper_arm = (layer: Layer) =>
  on_limb(layer, J.far_shoulder, J.far_elbow, 1.1, () => upper_arm(layer, HIDE));

export function far_forearm(layer: Layer) {
  draw_within(layer, place(J.far_wrist[0] + 4, J.far_wrist[1] - 6, 0.5, 1.08), () => fist(layer, HIDE));
  on_limb(
    layer,
    J.far_elbow,
    J.far_wrist,
    1.06,
    () => {
      forearm(layer, HIDE, { open_at: [[-6, -6, 8]] });
      bracer(layer);
    },
    true,
  );
}
