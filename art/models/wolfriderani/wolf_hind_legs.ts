// Hind legs: the hock stands far behind the edge of the rump.
import type { Layer } from '../../tools/painting.ts';
import { outline, type Point } from '../../tools/shapes.ts';
import { bulge, hairy, type Lie, pelt } from '../shared/pelt.ts';
import { coat, leg_coat, shifted } from './wolf_coat.ts';
import { paw } from './wolf_paws.ts';

export interface Leg {
  upper: string;
  middle: string;
  foot: string;
  toes: readonly [x: number, y: number];
  /** Stifle or elbow, then heel or wrist. */
  bones: readonly [Point, Point];
}

export const HIND: { near: Leg; far: Leg } = {
  near: {
    upper: '-56,-102 -38,-99 -24,-86 -16,-71 -18,-59 -30,-52 -48,-56 -66,-66 -74,-80 -69,-93',
    middle: '-20,-70 -18,-58 -30,-50 -46,-44 -58,-39 -66,-33 -74,-30 -81.5,-38 -77,-46 -66,-53 -54,-63',
    foot: '-82,-39 -76,-44 -69,-38 -68,-27 -65.5,-15 -61,-9 -61,-4 -66,-2 -70.5,-9 -75,-21',
    toes: [-67, 0],
    bones: [
      [-28, -60],
      [-74, -37],
    ],
  },
  far: {
    upper: '-44,-94 -26,-94 -8,-80 0,-66 -4,-54 -16,-50 -32,-58 -48,-70',
    middle: '-4,-64 -5,-53 -16,-44 -28,-38 -34,-33 -42,-32 -50,-40 -46,-46 -38,-54 -28,-62',
    foot: '-50,-41 -44,-46 -37,-40 -36,-29 -33.5,-19 -29,-13 -29,-9 -34,-7 -38.5,-13 -43.4,-24',
    toes: [-35, -5],
    bones: [
      [-10, -56],
      [-42, -39],
    ],
  },
};

const HIND_LIE: Lie = [
  [-50, -98, 150],
  [-30, -88, 125],
  [-24, -60, 130],
  [-60, -80, 110],
  [-50, -56, 130],
  [-70, -64, 100],
  [-66, -30, 100],
  [-60, -10, 90],
];

export function hind_foot(layer: Layer, leg: Leg, x: number) {
  const lie = shifted(HIND_LIE, x);
  paw(layer, ...leg.toes);
  pelt(layer, outline(leg.foot), {
    lie,
    colour_at: leg_coat,
    lock: [6, 3],
    roundness: 6,
    shag: 0.35,
    relief_height: 4,
    fade: { from: [leg.toes[0] - 1, leg.toes[1] - 13], to: [leg.toes[0] + 1, leg.toes[1] - 5] },
    form: (pen) => {
      bulge(pen, leg.toes[0] - 12, leg.toes[1] - 30, 4, 6, 0.7);
      bulge(pen, leg.toes[0] - 3, leg.toes[1] - 20, 2.4, 12, 0.5, -0.1);
    },
  });
}

export function hind_shin(layer: Layer, leg: Leg, x: number) {
  const lie = shifted(HIND_LIE, x);
  pelt(layer, hairy(outline(leg.middle), lie, 5, 6, 6, [[...leg.bones[1], 17]]), {
    lie,
    colour_at: leg_coat,
    lock: [8, 4],
    roundness: 9,
    shadow: 0.08,
    runs_into: [outline(leg.foot)],
    open_at: [[...leg.bones[1], 8]],
    shag: 0.4,
    relief_height: 5,
    form: (pen) => {
      bulge(pen, -42 + x, -50, 16, 6, 0.5, -0.65);
      bulge(pen, -58 + x, -42, 12, 3, -0.5, -0.75);
    },
  });
}

export function hind_thigh(layer: Layer, leg: Leg, x: number, near: boolean) {
  const lie = shifted(HIND_LIE, x);
  pelt(layer, hairy(outline(leg.upper), lie, 6, 6, 7, near ? [[-50, -96, 24]] : []), {
    lie,
    colour_at: coat(-112, -42),
    lock: [14, 6.5],
    roundness: 20,
    bulge: 0.8,
    shag: 0.3,
    ...(near && { fade: { from: [-52, -84], to: [-58, -100] } as const }),
    form: (pen) => {
      bulge(pen, -42 + x, -72, 20, 16, 0.55, 0.5);
      bulge(pen, -62 + x, -76, 8, 18, -0.3, 0.1);
    },
  });
}
