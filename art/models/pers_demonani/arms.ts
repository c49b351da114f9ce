// The demon's arms, and his hands with claws.
import { darker } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { outline, type Point, place, tube } from '../../tools/shapes.ts';
import { RAISED, stroke } from '../../tools/strokes.ts';
import { horn } from '../shared/claws.ts';
import { flesh, flesh_limb, joined } from '../shared/flesh.ts';
import { fist_on_shaft, metal } from '../shared/steel.ts';
import { BRONZE, CLAW, IRON, RED } from './colours.ts';
import { TRIDENT } from './rig.ts';

/**
 * Draws the demon's arms with their iron bracers, and the clawed fists that hold the trident.
 * Limbs are built from strings of points with widths; upper arm and forearm are separate parts
 * that meet at the elbow, so their ends have to keep overlapping. The hands are drawn in the
 * trident's space instead, which keeps them on the shaft.
 */
const SKIN_HAND = { colour: darker(RED, 0.12, '#5a0c24'), material: 'skin' as const };

/**
 * `along` is the place on the shaft, 0 for the near hand and `FAR_GRIP` for the far one.
 */
export function hand(layer: Layer, along: number, size: number) {
  draw_within(layer, TRIDENT, () =>
    fist_on_shaft(layer, along, size, SKIN_HAND, () => {
      // Four claws, 3.3 apart, narrow from 2.8 to 0.4. For y = 5 the tip lies at y 6.4.
      for (const y of [5, 1.7, -1.6, -4.9])
        horn(layer, `6,${y},2.8 8.4,${y + 0.3},2.2 11,${y + 1.4},0.4`, { ...CLAW, outline: 0.6 });
    }),
  );
}

/**
 * Moves the origin to `from` and turns x towards `to`, so the shape needs just a length and two
 * half widths. With width 21 these are 11.76 at the start and 9.24 at the wrist end.
 */
function bracer(layer: Layer, from: Point, to: Point, width: number) {
  const turn = Math.atan2(to[1] - from[1], to[0] - from[0]);
  const long = Math.hypot(to[0] - from[0], to[1] - from[1]);
  const [a, b] = [width * 0.56, width * 0.44];
  draw_within(layer, place(...from, turn), () => {
    metal(
      layer,
      outline(`0,${-a},1 ${long / 2},${-a * 0.92} ${long},${-b},1 ${long},${b},1 ${long / 2},${a} 0,${a},1`),
      IRON,
      a,
      {
        relief_height: 2.4,
        relief: (pen) => stroke(pen, `0,0 ${long / 2},-1 ${long},0`, 3, RAISED, 0.9, [0.8, 0.8]),
      },
    );
    // Bronze bands sit 0.6 inside either end, painted last to cover the iron's rims.
    for (const [x, half] of [
      [0.6, a],
      [long - 0.6, b],
    ])
      metal(layer, tube(`${x},${-half},3.2 ${x + 0.6},0,3.6 ${x},${half},3.2`, 5), BRONZE, 1.7, {
        outline: 0.8,
      });
  });
}

const FAR_ARM = {
  upper: '38,-154,13,13 54,-138,13,13 66,-120,9,9',
  fore: '64,-120,9,9 74,-124,10,10 85,-138,6.6,6.6',
};
export const NEAR_ARM = {
  upper: '-12,-154,14,15 -30,-142,14,14 -46,-126,10,10',
  fore: '-47,-127,10,10 -36,-114,11,12 -18,-107,7,7',
};

export function larm2(layer: Layer) {
  flesh(layer, flesh_limb(FAR_ARM.fore), {
    colour: RED,
    roundness: 9,
    muscles: ['66,-124,4 74,-128,11 84,-140,4'],
  });
  bracer(layer, [72, -122], [81, -133], 18);
}

/**
 * Passes the forearm's shape and the elbow point to `joined`, because the forearm is a part of its
 * own. If the forearm's points move, the elbow given here must follow.
 */
export function larm1(layer: Layer) {
  flesh(layer, flesh_limb(FAR_ARM.upper), {
    colour: RED,
    roundness: 11,
    ...joined(flesh_limb(FAR_ARM.fore), 66, -120, 11),
    muscles: ['38,-160,6 54,-144,18 72,-122,12', '36,-146,5 48,-132,14 62,-114,12'],
  });
}

export function rarm2(layer: Layer) {
  flesh(layer, flesh_limb(NEAR_ARM.fore), {
    colour: RED,
    roundness: 10,
    open_at: [[-47, -127, 10]],
    muscles: ['-50,-122,5 -38,-118,13 -22,-109,4', '-46,-114,4 -34,-108,10 -20,-104,4'],
  });
  bracer(layer, [-41, -119], [-24, -108.6], 21);
}
