// Forelegs, thin and straight.
import type { Layer } from '../../tools/painting.ts';
import { outline } from '../../tools/shapes.ts';
import { bulge, hairy, type Lie, pelt } from '../shared/pelt.ts';
import { coat, leg_coat, shifted } from './wolf_coat.ts';
import type { Leg } from './wolf_hind_legs.ts';
import { paw } from './wolf_paws.ts';

const FORE_LIE: Lie = [
  [44, -104, 140],
  [56, -84, 120],
  [30, -80, 130],
  [44, -60, 115],
  [30, -52, 120],
  [46, -30, 100],
  [50, -10, 90],
];

export const FORE: { near: Leg; far: Leg } = {
  near: {
    upper: '38,-109 54,-100 64,-86 64,-70 60,-58 50,-49 37,-50 29,-58 25,-70 26,-88',
    middle: '31,-66 54,-76 63,-62 67.5,-47 69,-36 59.6,-33 53,-42 38,-51',
    foot: '59,-41 69.4,-42 71,-33 69.4,-21 74,-12 75,-5 68,-3 63,-9 60.6,-22',
    toes: [67, 0],
    bones: [
      [42, -60],
      [64, -36],
    ],
  },
  far: {
    upper: '30,-100 48,-94 50,-74 44,-58 36,-50 24,-50 19,-58 20,-78',
    middle: '19,-64 40,-66 37,-52 32,-41 27.6,-31 17,-33 17.6,-43 18,-52',
    foot: '16,-40 28,-38 25.6,-28 24.4,-20 28,-14 28,-9 22,-7 17.4,-13 15,-25',
    toes: [21, -5],
    bones: [
      [30, -58],
      [22, -34],
    ],
  },
};

export function fore_foot(layer: Layer, leg: Leg, x: number) {
  const lie = shifted(FORE_LIE, x);
  paw(layer, ...leg.toes);
  pelt(layer, outline(leg.foot), {
    lie,
    colour_at: leg_coat,
    lock: [6, 3],
    roundness: 6,
    shag: 0.35,
    relief_height: 4,
    fade: { from: [leg.toes[0] - 1, leg.toes[1] - 13], to: [leg.toes[0] + 1, leg.toes[1] - 5] },
    form: (pen) => bulge(pen, leg.toes[0] - 2, leg.toes[1] - 24, 5, 5, 0.6),
  });
}

export function fore_shin(layer: Layer, leg: Leg, x: number) {
  const lie = shifted(FORE_LIE, x);
  pelt(layer, hairy(outline(leg.middle), lie, 5, 6, 8, [[...leg.bones[1], 22]]), {
    lie,
    colour_at: leg_coat,
    lock: [8, 3.6],
    roundness: 8,
    shadow: 0.08,
    runs_into: [outline(leg.foot)],
    open_at: [[...leg.bones[1], 8]],
    shag: 0.4,
    relief_height: 5,
    form: (pen) => {
      const [[ex, ey], [wx, wy]] = leg.bones;
      const turn = Math.atan2(wy - ey, wx - ex);
      bulge(pen, ex * 0.6 + wx * 0.4 + 3, ey * 0.6 + wy * 0.4 - 2, 14, 5, 0.6, turn);
      bulge(pen, ex * 0.4 + wx * 0.6 - 4, ey * 0.4 + wy * 0.6 + 1, 13, 2.4, -0.5, turn);
    },
  });
}

export function fore_thigh(layer: Layer, leg: Leg, x: number, near: boolean) {
  const lie = shifted(FORE_LIE, x);
  pelt(layer, hairy(outline(leg.upper), lie, 6, 6, 9, near ? [[44, -100, 26]] : []), {
    lie,
    colour_at: coat(-112, -40),
    lock: [14, 6.5],
    roundness: 16,
    bulge: 0.8,
    shag: 0.3,
    ...(near && { fade: { from: [40, -82], to: [40, -104] } as const }),
    form: (pen) => {
      bulge(pen, 44 + x, -72, 14, 16, 0.5, 0.3);
      bulge(pen, 34 + x, -58, 6, 12, 0.3, 0.5);
    },
  });
}
