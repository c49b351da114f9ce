// The dark elf's cloak ends in two moth's tails, each with an eye-spot.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point } from '../../tools/shapes.ts';
import { fill, spot, stroke } from '../../tools/strokes.ts';
import { folds } from '../shared/cloth.ts';
import { GLOW, PINK_LIP, PLUM, SILVER } from './colours.ts';

/** In its own space a tail lies along x, with its lower edge below. */
interface Tail {
  from: Point;
  to: Point;
  shape: string;
  ridges: readonly string[];
  valleys: readonly string[];
  hem: string;
  eye: Point;
}
/** 160 x 39 units: the size of its picture is fixed. */
export const NEAR_TAIL: Tail = {
  from: [0, -152],
  to: [-142, -80],
  shape:
    '-4,-9 26,-15 60,-17 92,-16 119,-19.4,1 111,-10 158,-5,1 114,2 128,16,1 104,11 96,19.4,1 76,14 44,15 12,12 -4,6',
  ridges: ['0,-5 50,-11 110,-15', '0,0 60,-2 142,-5', '0,4 56,9 118,13'],
  valleys: ['0,-2 54,-7 104,-10', '0,2 56,3 112,4', '0,7 50,13 94,16'],
  hem: '94,-16 118,-18.4 111,-10 156,-5 114,2 127,15 104,11 96,18 78,14',
  eye: [89, -2],
};
/** 159 x 51 units. */
export const FAR_TAIL: Tail = {
  from: [2, -134],
  to: [-102, -14],
  shape:
    '-4,-9 30,-15 64,-18 92,-18 118,-25,1 112,-12 156,-10,1 118,1 138,17,1 108,12 98,25,1 78,16 44,15 12,12 -4,6',
  ridges: ['0,-5 50,-12 110,-20', '0,0 60,-2 142,-9', '0,4 56,9 128,15'],
  valleys: ['0,-2 54,-7 104,-13', '0,2 56,3 112,2', '0,7 50,13 94,20'],
  hem: '94,-18 117,-24 112,-12 154,-10 118,1 137,16 108,12 98,24 80,16',
  eye: [94, -2],
};

/** Shrinks a tail in length and width so that it fits into its picture together with its outline. */
const LONG = 0.935;
const SLIM = 0.89;

export function tail_of_cloak(layer: Layer, { from, to, shape, ridges, valleys, hem, eye: [x, y] }: Tail) {
  const long = Math.hypot(to[0] - from[0], to[1] - from[1]);
  const [across, down] = [(to[0] - from[0]) / long, (to[1] - from[1]) / long];
  draw_within(layer, [across * LONG, down * LONG, down * SLIM, -across * SLIM, ...from], () =>
    paint_piece(layer, outline(shape), {
      material: 'cloth',
      colour: PLUM,
      roundness: 9,
      bulge: 0.8,
      rim: 0.15,
      relief_height: 8,
      relief_blur: 1,
      lip: PINK_LIP,
      relief: (pen) => folds(pen, ridges, valleys, 5.4),
      paint: (pen) => {
        spot(pen, 0, 4, 56, 30, '#2a0c34', 0.9);
        stroke(pen, hem, 4, SILVER, 1, [0.7, 0.7]);
        // The eye-spot of a moth: a pale sickle, a dark ring, an iris that glows.
        spot(pen, x, y, 26, 17, '#2a0830', 0.9);
        for (const [dx, dy, width, height, colour] of [
          [0, 0, 14, 9.4, '#f0b4dc'],
          [-1.8, 1, 12.6, 8.2, '#2a0830'],
          [-0.6, 0, 8, 6.4, GLOW],
          [-0.6, 0, 3.6, 3.8, '#2a0830'],
          [1.6, -1.8, 1.7, 1.5, '#ffffff'],
        ] as const)
          fill(pen, ellipse(x + dx, y + dy, width, height), colour);
      },
    }),
  );
}
