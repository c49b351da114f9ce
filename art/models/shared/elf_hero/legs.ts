// Slim legs in tall boots.

import { lighter } from '../../../tools/colour.ts';
import { draw_within, type Layer } from '../../../tools/painting.ts';
import { paint_piece } from '../../../tools/piece.ts';
import { outline, type Point, place } from '../../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../../tools/strokes.ts';
import { flat_foot } from '../boots.ts';
import { into_foot, limb } from '../limbs.ts';
import { cloth, DARK_HIDE, GOLD, HIDE, hide, MOSS } from './stuff.ts';

/**
 * The thigh, shin and foot of one leg all take the same joints, which is what makes their edges
 * meet.
 */
export interface LegJoints {
  hip: Point;
  knee: Point;
  ankle: Point;
  /** How thick the leg is; 1 for a man. */
  girth: number;
}

/**
 * Returns a point of a leg and its two half widths. The point lies at a share of the way from one joint to the other,
 * moved forward by `bow`.
 */
const share_of_leg = (
  from: Point,
  to: Point,
  share: number,
  bow: number,
  front: number,
  back: number,
  girth: number,
) =>
  [
    from[0] + (to[0] - from[0]) * share + bow,
    from[1] + (to[1] - from[1]) * share,
    front * girth,
    back * girth,
  ] as const;

/**
 * The cloth runs to share 1.04, a little past the knee, and the shin begins at -0.04, so the two
 * overlap there. With 50 from hip to knee, each reaches 2 beyond the joint.
 */
export function thigh(layer: Layer, { hip, knee, girth }: LegJoints) {
  const [x, y] = knee;
  paint_piece(
    layer,
    limb([
      share_of_leg(hip, knee, 0, 0, 12, 13, girth),
      share_of_leg(hip, knee, 0.35, 1.6, 11.4, 11, girth),
      share_of_leg(hip, knee, 0.75, 1, 9, 8.4, girth),
      share_of_leg(hip, knee, 1.04, 0, 7.6, 7.4, girth),
    ]),
    {
      ...cloth,
      colour: MOSS,
      roundness: 10,
      relief_height: 4,
      relief: (pen) => {
        // Heights above the knee, as y grows downwards. Each crease sags in the middle.
        for (const up of [2, 9, 17])
          stroke(pen, `${x - 10},${y - up - 3} ${x},${y - up} ${x + 10},${y - up - 4}`, 2.4, SUNK, 0.7);
      },
      paint: (pen) => spot(pen, hip[0], hip[1] + 18, 22, 22, '#26203a', 0.55),
    },
  );
}

/** Paints the shin in a tall boot, laced with gold cord, with a leather leaf over the knee. */
export function shin(layer: Layer, joints: LegJoints) {
  const { knee, ankle, girth } = joints;
  const at = (share: number, bow: number, front: number, back: number) =>
    share_of_leg(knee, ankle, share, bow, front, back, girth);
  // Zero for an upright shin; otherwise it turns the y axis of the leaf along the shin. A knee at
  // 10,0 over an ankle at 0,50 gives atan2(10, 50), about 0.2.
  const turn = Math.atan2(knee[0] - ankle[0], ankle[1] - knee[1]);
  paint_piece(layer, limb([at(-0.04, 0, 7.4, 7.4), at(0.2, 0, 7, 8), at(0.4, 0, 6, 8)]), {
    ...cloth,
    colour: MOSS,
    relief_height: 3,
  });
  // A band across the boot that sags by `dip`. Its half width of 10 isn't scaled by girth; the
  // boot's own is at most 9.4 for a girth of 1.
  const across = (share: number, dip: number): Point[] => {
    const [x, y] = at(share, 0, 0, 0);
    return [
      [x - 10, y - 4],
      [x, y + dip],
      [x + 10, y - 5],
    ];
  };
  // Covers the lower end of the cloth, which stops at share 0.4. The negative shifts in the middle
  // push the calf backwards.
  paint_piece(
    layer,
    limb([at(0.1, 0.6, 7.8, 8.6), at(0.34, -1.6, 7, 9.4), at(0.66, -1.2, 5.6, 7.4), at(1, 0, 4.6, 4.8)]),
    {
      ...hide,
      ...into_foot(knee, ankle),
      relief: (pen) => {
        for (const share of [0.56, 0.74]) stroke(pen, across(share, 2), 4.4, RAISED, 1, [1, 1]);
        stroke(pen, across(0.38, 2), 2, SUNK, 0.6);
      },
      paint: (pen) => {
        // The same shares as in the relief, so that the colour lies on the raised bands. Change
        // both together.
        for (const share of [0.56, 0.74]) {
          stroke(pen, across(share, 2), 4, DARK_HIDE, 1, [1, 1]);
          stroke(pen, across(share, 2), 1.3, GOLD, 1, [1, 1]);
        }
      },
    },
  );
  const [x, y] = at(0.12, 0, 0, 0);
  // The leaf is drawn in fixed numbers around its own origin, so girth enters here as the scale.
  // It comes last, over the top of the boot.
  draw_within(layer, place(x, y, turn, girth), () => {
    const top = outline('-9.8,-6,1 -4,-8 1,-11 5,-21,1 10,-9 10.4,1 6,9 2,18,1 -3,9 -10,4,1');
    paint_piece(layer, top, {
      ...hide,
      colour: lighter(HIDE, 0.2, '#d89a5c'),
      roundness: 5,
      relief: (pen) => {
        stroke(pen, '5,-19 4,-4 2,16', 2.2, RAISED, 1, [0.3, 0.3]);
        // This y belongs to the leaf's own space and hides the outer one.
        for (const y of [-7, 0]) stroke(pen, `4,${y + 5} 0,${y + 1} -6,${y}`, 1.6, SUNK, 0.8);
      },
      paint: (pen) => stroke(pen, '-10,3 -3,8 2,16.6 6,8 9.8,1 9.6,-9 5,-20', 2, GOLD, 1, [1, 1]),
    });
  });
}

/**
 * The origin of the foot lies 18 below the ankle, scaled with the leg: 16.2 for a girth of 0.9.
 * The turn is 0, so the sole stays level however the shin leans.
 */
export const foot = (layer: Layer, { ankle: [x, y], girth }: LegJoints) =>
  draw_within(layer, place(x, y + 18 * girth, 0, girth), () => flat_foot(layer, HIDE, GOLD));
