// The bear's legs, named as in the part tree: `rleg` is the near foreleg, `lleg` the far one; a `2` marks the hind
// legs.

import { mix } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { outline, type Point } from '../../tools/shapes.ts';
import { bulge, hairy, type Lie, pelt } from '../shared/pelt.ts';
import { coat, leg_coat } from './bear_coat.ts';

interface Leg {
  upper: string;
  lower: string;
  paw: readonly [x: number, y: number, heel: number];
  /** Elbow or knee. */
  joint: Point;
  /** Where the upper leg fades into the trunk. */
  melt?: { from: Point; to: Point };
  smooth?: readonly [number, number, number];
}

export const LEGS = {
  rleg: {
    upper: '36,-126 58,-120 76,-102 82,-80 79,-62 68,-48 50,-42 33,-48 24,-66 23,-94',
    lower: '33,-64 54,-76 78,-66 85,-50 85,-36 85,-22 86,-12 76,-6 65,-9 63,-22 55,-34 42,-46',
    paw: [76, 0, 0],
    joint: [54, -58],
    melt: { from: [48, -88], to: [42, -116] },
    smooth: [48, -112, 34],
  },
  lleg: {
    upper: '66,-106 90,-102 104,-84 108,-66 102,-52 84,-46 68,-54 60,-80',
    lower: '74,-62 92,-72 107,-60 113,-46 115,-32 118,-18 108,-11 97,-14 94,-28 84,-44',
    paw: [110, -7, 0],
    joint: [92, -58],
  },
  rleg2: {
    upper: '-66,-110 -44,-110 -28,-98 -19,-78 -19,-60 -32,-45 -56,-38 -80,-48 -93,-68 -88,-92',
    lower: '-20,-66 -19,-54 -30,-43 -46,-34 -60,-23 -65,-10 -76,-6 -88,-9 -91,-21 -88,-34 -76,-48 -50,-64',
    paw: [-64, 0, 14],
    joint: [-44, -54],
    melt: { from: [-52, -72], to: [-60, -98] },
    smooth: [-56, -108, 38],
  },
  lleg2: {
    upper: '-40,-100 -10,-98 10,-80 16,-62 8,-48 -16,-44 -42,-58',
    lower: '14,-64 16,-52 8,-40 1,-30 -1,-18 -8,-10 -26,-12 -32,-22 -28,-36 -26,-54',
    paw: [-13, -7, 8],
    joint: [-10, -54],
  },
} satisfies Record<string, Leg>;

const LEG_LIE: Lie = [
  [50, -100, 130],
  [60, -70, 110],
  [36, -70, 125],
  [60, -40, 105],
  [66, -10, 80],
  [-60, -100, 140],
  [-30, -80, 115],
  [-80, -70, 110],
  [-50, -50, 120],
  [-70, -20, 95],
  [-40, -20, 95],
];

/** The leg from elbow or knee to the paw. */
export function lower_leg(layer: Layer, { lower, paw: foot, joint }: Leg, seed: number) {
  const [jx, jy] = joint;
  pelt(layer, hairy(outline(lower), LEG_LIE, 7, 7, seed, [[jx, jy, 18]]), {
    lie: LEG_LIE,
    colour_at: leg_coat,
    lock: [12, 5.4],
    roundness: 14,
    shadow: 0.3,
    shag: 0.4,
    relief_height: 5,
    outline: 1.3,
    open_at: [[jx, jy, 10]],
    form: (pen) => {
      bulge(pen, foot[0] - 4, -32, 8, 16, 0.5);
      bulge(pen, foot[0] + 2, -12, 12, 5, -0.4);
    },
  });
}

/** The upper leg. A near one fades into the trunk. */
export function upper_leg(layer: Layer, { upper, lower, joint, melt, smooth }: Leg, seed: number) {
  const [jx, jy] = joint;
  pelt(
    layer,
    hairy(outline(upper), LEG_LIE, 8, 8, seed + 1, [[jx - 4, jy + 8, 30], ...(smooth ? [smooth] : [])]),
    {
      lie: LEG_LIE,
      colour_at: (x, y) => mix(coat(x, y), leg_coat(x, y), Math.min(1, Math.max(0.2, (y + 96) / 40))),
      lock: [17, 8],
      roundness: 24,
      bulge: 0.75,
      shadow: 0.12,
      shag: 0.35,
      outline: 1.3,
      runs_into: [outline(lower)],
      open_at: [[jx - 6, jy + 12, 30]],
      ...(melt && { fade: melt }),
      form: (pen) => {
        bulge(pen, jx - 2, jy - 24, 20, 22, 0.5, 0.3);
        bulge(pen, jx - 18, jy - 14, 7, 22, -0.35, 0.2);
      },
    },
  );
}
