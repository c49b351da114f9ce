// The hound's legs, on paws full of claws.
import { mix } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { outline, type Point, place } from '../../tools/shapes.ts';
import { bulge } from '../shared/pelt.ts';
import { crust } from './crust.ts';
import { horn } from './horns.ts';

/**
 * The parts of one leg, all in the same coordinates. The outlines upper, middle and foot meet at
 * two points: thigh and shin share the knee, shin and foot share the joint. Moving an outline
 * therefore means moving these points too, or the muscles drawn from them end up in the wrong
 * place.
 */
export interface Leg {
  upper: string;
  middle: string;
  foot: string;
  paw: Point;
  knee: Point;
  joint: Point;
  /**
   * The parts add 1, 2 and 3 to this, so legs need seeds at least 3 apart to keep their plates
   * different.
   */
  seed: number;
  /** Where a near leg fades into the trunk. */
  seam?: { from: Point; to: Point };
}

/**
 * Heat grows towards the ground: about -0.11 at y = -38 and 0.02 at y = 0.
 */
const warm = (_: number, y: number) => 0.02 + y / 300;

/** The paw, and the bone above it up to hock or wrist. */
export function foot(layer: Layer, { foot: shape, paw, joint: [x, y], seed }: Leg) {
  // The claws come first, and the foot then fades out over them between 15 and 6 units above the
  // paw, which hides the seam.
  draw_within(layer, place(...paw), () => claws(layer));
  const [px, py] = paw;
  crust(layer, outline(shape), {
    heat: warm,
    size: 9,
    roundness: 7,
    seed: seed + 1,
    relief_height: 6,
    outline: 1.1,
    fade: { from: [px - 2, py - 15], to: [px + 1, py - 6] },
    form: (pen) => {
      bulge(pen, x + 3, y + 2, 5, 6, 0.7);
      // A raised sinew and a groove beside it, both set from the middle between joint and paw.
      bulge(pen, (x + px) / 2 + 3, (y + py) / 2 - 2, 2.6, 13, 0.7, -0.15);
      bulge(pen, (x + px) / 2 - 2.4, (y + py) / 2 - 2, 2, 12, -0.6, -0.15);
    },
  });
  horn(layer, `${x + 1},${y + 15},5 ${x - 5},${y + 18},3.6 ${x - 8},${y + 24},0.5`, 0.8);
}

export function shin(layer: Layer, { middle, foot: below, knee: [ax, ay], joint, seed }: Leg) {
  const [x, y] = joint;
  // The direction from knee to joint, so the muscles lie along the bone whatever the leg's
  // position.
  const turn = Math.atan2(y - ay, x - ax);
  crust(layer, outline(middle), {
    heat: warm,
    size: 11,
    roundness: 9,
    seed: seed + 2,
    relief_height: 7,
    outline: 1.1,
    shadow: 0.1,
    runs_into: [outline(below)],
    open_at: [[...joint, 8]],
    form: (pen) => {
      // Four tenths of the way from knee to joint, then 3 higher. For FORE_NEAR that is
      // 28.8,-53.8.
      bulge(pen, ax * 0.6 + x * 0.4, ay * 0.6 + y * 0.4 - 3, 18, 6, 0.7, turn);
      bulge(pen, ax * 0.35 + x * 0.65, ay * 0.35 + y * 0.65 + 2, 15, 3, -0.6, turn);
    },
  });
}

/**
 * Only legs with a seam get the fade and the opening; spreading an undefined seam adds nothing.
 */
export function thigh(layer: Layer, { upper, knee: [x, y], seam, seed }: Leg) {
  crust(layer, outline(upper), {
    size: 14,
    stretch: 1.3,
    turn: 1,
    // Much steeper than in the lower leg: -0.18 at y = -100, 0.06 at -74 and 0.31 at -47, so the
    // fire gathers above the knee.
    heat: (_, down) => 0.06 + (down + 74) / 110,
    roundness: 18,
    bulge: 0.9,
    seed: seed + 3,
    outline: 1.2,
    ...(seam && { fade: seam, open_at: [[x + 4, y - 24, 20]] }),
    form: (pen) => {
      bulge(pen, x - 14, y - 18, 17, 12, 0.6, 0.9);
      bulge(pen, x - 27, y - 14, 4, 20, -0.5, -0.45);
    },
  });
}

export function claws(layer: Layer) {
  const toe = (points: string, seed: number, tip?: string) => {
    // The claw comes before its toe, which covers the root.
    if (tip) horn(layer, tip, 0.8);
    crust(layer, outline(points), {
      size: 8,
      heat: () => -0.3,
      roundness: 6,
      outline: 1,
      seed,
      relief_height: 5,
      // The seed also sets the shade, from 0 to 0.75 of the second colour, so toes drawn later
      // differ from those behind them. Seed 0 is valid, as crust replaces only a missing one.
      colour_at: () => mix('#6a4644', '#8a5c50', seed / 4),
    });
  };
  // Drawn from back to front; this first toe has no claw.
  toe('-6,-17 4,-18 11,-12 10,-3 1,-0.6 -5,-6', 0);
  toe('10,-14 17,-15 23,-10 25,-4 22,-1.4 12,-2', 1, '20,-5,8 28,-5.4,6 35,0.4,0.6');
  toe('5,-15 12,-16 18.6,-11 21,-4 18,0 7,0', 2, '16,-4,9 25,-4,6.6 32,2,0.6');
  toe('-2,-12 5,-15.4 11.6,-11 14.6,-4 11.6,1 2,1 -2.4,-5', 3, '10,-3.4,9 18.6,-3,6.6 26,3,0.6');
}

/**
 * Near legs stand at y = 0 and have a seam. Far legs stand at y = -5 and have none.
 */
export const FORE_NEAR: Leg = {
  upper: '16,-104 32,-100 42,-88 45,-72 44,-56 35,-46 20,-47 10,-60 8,-84',
  middle: '11,-62 30,-70 43,-58 43,-43 41,-30 26,-30 22,-40 14,-50',
  foot: '26.6,-38 41,-39 40,-28 39,-19 44,-12 43,-6 37,-4 31,-10 26.6,-23',
  paw: [35, 0],
  knee: [26, -62],
  joint: [33, -34],
  seed: 20,
  seam: { from: [28, -74], to: [22, -97] },
};

export const FORE_FAR: Leg = {
  upper: '50,-106 72,-102 88,-86 90,-68 80,-56 64,-50 50,-58 46,-80',
  middle: '60,-64 82,-70 94,-58 100,-46 102,-35 89,-31 80,-40 64,-50',
  foot: '88.6,-40 102,-42 103,-32 100.6,-23 106,-15 106,-10 99,-9 93,-15 89.6,-26',
  paw: [97, -5],
  knee: [72, -62],
  joint: [95, -37],
  seed: 30,
};

export const HIND_NEAR: Leg = {
  upper: '-58,-102 -40,-101 -23,-87 -14,-70 -16,-56 -29,-49 -47,-53 -64,-63 -73,-78 -69,-92',
  middle: '-18,-68 -16,-56 -29,-47 -46,-41 -58,-35 -67,-29 -76,-28 -85,-38 -79,-46 -66,-52 -52,-63',
  foot: '-86,-40 -79,-47 -70,-39 -69,-27 -65.4,-16 -60,-10 -60,-5 -65,-3 -71,-10 -78,-23',
  paw: [-66, 0],
  knee: [-26, -62],
  joint: [-76, -37],
  seed: 40,
  seam: { from: [-44, -76], to: [-54, -102] },
};

export const HIND_FAR: Leg = {
  upper: '-46,-98 -26,-98 -8,-84 1,-68 -3,-54 -16,-49 -32,-56 -48,-70',
  middle: '-3,-64 -4,-53 -15,-43 -27,-37 -34,-31 -43,-31 -51,-40 -46,-47 -38,-54 -28,-62',
  foot: '-52,-41 -46,-47 -37,-41 -36.6,-29 -33,-19 -28,-13 -28,-9 -33,-8 -39,-14 -45,-25',
  paw: [-34, -5],
  knee: [-10, -58],
  joint: [-43, -38],
  seed: 50,
};
