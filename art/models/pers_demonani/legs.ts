// The demon's goat legs, on which he walks upright: thigh, shank, cannon and hoof, with iron around the cannon.
import { mix } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { outline, type Point, type Polygon, place, read_points, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { clump } from '../shared/clump.ts';
import { flesh_limb, joined } from '../shared/flesh.ts';
import { bulge, hairy, type Lie, pelt } from '../shared/pelt.ts';
import { metal } from '../shared/steel.ts';

const TIPS = '#a8685a';

export interface GoatLeg {
  /** The bones, with the flesh before and behind them, in the form that `flesh_limb` takes. */
  thigh: string;
  shank: string;
  cannon: string;
  knee: Point;
  hock: Point;
  fetlock: Point;
  hoof: Point;
  /** Muscles under the fur: x, y, half width, half height, how far they bulge, turn. */
  form: string;
  /** Directions in which the hair lies at some points: x, y, degrees. */
  lie: string;
  /** Long hair at the back of the thigh: root, reach, width. */
  tufts: string;
}

/** Chestnut at the hips, nearly black at the hooves. */
const fur_at = (_x: number, y: number) => mix('#3c2630', '#94584a', Math.min(1, Math.max(0, (-y - 22) / 70)));

function shaggy(
  layer: Layer,
  shape: Polygon,
  leg: GoatLeg,
  roundness: number,
  more: Partial<PieceStyle> = {},
) {
  const lie = read_points<readonly number[]>(leg.lie) as unknown as Lie;
  pelt(layer, hairy(shape, lie, 5, 4, 3), {
    lie,
    form: (pen) => {
      for (const [x, y, half_width, half_height, high, turn] of read_points<readonly number[]>(leg.form))
        bulge(pen, x, y, half_width, half_height, high, turn);
    },
    colour_at: fur_at,
    lock: [10, 4],
    shag: 0.3,
    roundness,
    outline: 1.1,
    outline_colour: '#20101a',
    rim: 0.15,
    bulge: 1.25,
    ...more,
  });
}

/** A lock that hangs from `x, y`. */
const hanging = (layer: Layer, [x, y, dx, dy, width]: readonly number[]) =>
  clump(
    layer,
    `${x},${y} ${x + dx * 0.4},${y + dy * 0.6} ${x + dx},${y + dy}`,
    width,
    fur_at(x, y + dy / 2),
    {
      outline: 0.6,
      tip: TIPS,
    },
  );

function toe(layer: Layer, [x, y]: Point, size: number, colour: string) {
  draw_within(layer, place(x, y, 0, size), () =>
    paint_piece(layer, outline('-7,-16 0,-18 6,-15 9.6,-9 14,-1,1 10,0.6 -7,0.6 -9.6,-1,1 -9.4,-8'), {
      material: 'bone',
      colour,
      roundness: 8,
      gloss: 0.8,
      relief_height: 1.4,
      relief_blur: 0.5,
      lip: { width: 0.9, opacity: 0.4, colour: '#ffb080' },
      relief: (pen) => {
        for (const ring of [-11, -8, -5])
          stroke(pen, `-10,${ring + 2} 2,${ring} 14,${ring + 4}`, 0.8, SUNK, 0.7, [1, 1]);
      },
      paint: (pen) => {
        spot(pen, 2, 1, 22, 7, '#241820', 0.6);
        spot(pen, 2, -15, 12, 5, '#3a1c20', 0.6);
      },
    }),
  );
}

/** Cloven hoof and the long hair over it. */
export function leg3(layer: Layer, { hoof: [x, y], fetlock: [fx, fy] }: GoatLeg) {
  toe(layer, [x + 8, y], 0.9, '#5a4850');
  toe(layer, [x, y], 1, '#94807e');
  for (const [dx, dy, reach, drop] of read_points<readonly number[]>(
    '-5,-3,-8,13 5,-3,4,12 -2,-3,-4,16 2,-3,1,15',
  ))
    hanging(layer, [fx + dx, fy + dy, reach, drop, 8]);
}

/** Shank and cannon; an iron guard wraps the cannon. */
export function leg2(layer: Layer, leg: GoatLeg, iron: string, trim: string) {
  const [hx, hy] = leg.hock;
  const [fx, fy] = leg.fetlock;
  const cannon = flesh_limb(leg.cannon);
  shaggy(layer, cannon, leg, 6, { open_at: [[fx, fy, 9]] });
  shaggy(layer, flesh_limb(leg.shank), leg, 9, joined(cannon, hx, hy, 9));
  const size = Math.hypot(hx - fx, hy - fy) / 31;
  draw_within(layer, place(hx, hy, Math.atan2(hx - fx, fy - hy), size), () => {
    metal(layer, outline('-6,5,1 0,2 6,0 10,5 9.4,15 8,25,1 1,28 -5.6,25,1 -7,14'), iron, 6, {
      edge_softness: 0.12,
      relief_height: 2.4,
      relief: (pen) => stroke(pen, '5,0 4,14 3,28', 2.2, RAISED, 1, [0.6, 0.6]),
    });
    for (const rim of ['-6.8,5,3 1,7.4,3.4 9.4,4.4,3', '-5.4,24.6,3 1,27,3.4 8,24,3'])
      metal(layer, tube(rim, 6), trim, 1.6, { outline: 0.8 });
  });
  for (const [dx, dy, drop] of read_points<readonly number[]>('2,-7,24 -1,-2,17'))
    hanging(layer, [hx + dx, hy + dy, -12, drop, 9]);
}

export function leg1(layer: Layer, leg: GoatLeg) {
  shaggy(layer, flesh_limb(leg.thigh), leg, 13, {
    runs_into: [flesh_limb(leg.shank)],
    open_at: [[...leg.knee, 13]],
    shadow: 0.2,
  });
  for (const tuft of read_points<readonly number[]>(leg.tufts)) hanging(layer, tuft);
}

export const NEAR: GoatLeg = {
  thigh: '-6,-97,16,15 -6,-86,16,17 -11,-67,11,13',
  shank: '-10,-71,12,11 -26,-60,8,14 -52,-41,5,6',
  cannon: '-53,-46,6,7.6 -54,-29,5,5 -50,-13,5.8,5.8',
  knee: [-11, -68],
  hock: [-53, -41],
  fetlock: [-50, -14],
  hoof: [-48, 0],
  form: '-3,-84,10,22,1,0.2 -17,-84,7,20,0.6,0.2 -27,-61,18,6,0.8,-0.6',
  lie: '-8,-100,100 -6,-72,100 -16,-58,150 -44,-46,150 -52,-24,80',
  tufts: '-20,-88,-8,20,9 -20,-78,-9,20,10 -12,-78,-6,20,11 -18,-69,-11,16,9 -4,-76,-1,20,10',
};
export const FAR: GoatLeg = {
  thigh: '20,-104,12,14 42,-99,14,16 64,-85,10,12',
  shank: '66,-87,11,8 59,-67,8,13 42,-44,6,7',
  cannon: '41,-48,6.4,6.4 47,-32,5,5 57,-19,5.8,5.8',
  knee: [65, -85],
  hock: [41, -44],
  fetlock: [57, -20],
  hoof: [60, -7],
  form: '40,-105,26,9,0.9,0.5 60,-64,8,16,0.6,0.4',
  lie: '14,-100,30 60,-84,50 58,-62,125 42,-46,110 50,-28,65',
  tufts: '40,-91,-1,18,10 50,-87,1,19,11 60,-91,7,18,10 56,-79,-3,16,9',
};
