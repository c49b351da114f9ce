// Arms in linen with leather at the wrist, and three leaves on the shoulder.

import { mix } from '../../../tools/colour.ts';
import { draw_within, type Layer } from '../../../tools/painting.ts';
import { paint_piece } from '../../../tools/piece.ts';
import { outline, type Point, place, tube } from '../../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../../tools/strokes.ts';
import { leaf } from '../leaf.ts';
import { CREAM, cloth, DARK_HIDE, GOLD, hide } from './stuff.ts';

/** Paints a wide sleeve of linen between two joints, with creases across it. */
export function sleeve(layer: Layer, from: Point, to: Point, [first, middle, last]: readonly number[]) {
  const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
  const [ux, uy] = [(to[0] - from[0]) / length, (to[1] - from[1]) / length];
  const at = (share: number, side: number): Point => [
    from[0] + ux * length * share - uy * side,
    from[1] + uy * length * share + ux * side,
  ];
  const spine = [
    [...at(0, 0), first],
    [...at(0.5, 0.8), middle],
    [...at(1, 0), last],
  ] as const;
  paint_piece(layer, tube(spine), {
    ...cloth,
    colour: CREAM,
    lip: { width: 0.9, opacity: 0.4, colour: '#ffffff' },
    relief_height: 5,
    relief: (pen) => {
      for (const [share, lean] of [
        [0.3, 0.12],
        [0.55, -0.1],
        [0.8, 0.1],
        [0.98, 0],
      ]) {
        stroke(
          pen,
          [at(share + lean, -middle * 0.6), at(share, 0), at(share - lean, middle * 0.5)],
          2.6,
          SUNK,
          0.8,
          [0.6, 0],
        );
        stroke(pen, [at(share + lean - 0.1, -middle * 0.5), at(share - 0.1, 1)], 3, RAISED, 0.6);
      }
    },
    paint: (pen) => spot(pen, ...at(0, 0), 12, 12, '#8a7a5a', 0.5),
  });
}

/** Paints the forearm: the end of the sleeve, and a bracer over it. */
export function forearm(layer: Layer, elbow: Point, wrist: Point, size = 1) {
  const middle: Point = [elbow[0] + (wrist[0] - elbow[0]) * 0.4, elbow[1] + (wrist[1] - elbow[1]) * 0.4];
  sleeve(layer, elbow, middle, [13 * size, 13 * size, 12 * size]);
  bracer(layer, elbow, wrist, size);
}

/** Paints a bracer that ends in a leaf over the elbow. `from` is the elbow, `to` the wrist. */
function bracer(layer: Layer, from: Point, to: Point, size = 1) {
  const turn = Math.atan2(to[1] - from[1], to[0] - from[0]);
  const length = Math.hypot(to[0] - from[0], to[1] - from[1]) / size;
  draw_within(layer, place(...from, turn, size), () => {
    paint_piece(layer, outline(`6,-7.6,1 ${length},-4.6,1 ${length},4.6,1 6,7.6,1 -3,5 -9,0,1 -3,-5`), {
      ...hide,
      roundness: 6,
      relief: (pen) => stroke(pen, `-7,0 ${length * 0.4},0 ${length},0`, 2, RAISED, 1, [0.3, 1]),
      paint: (pen) => {
        stroke(pen, '6,7.4 -3,4.6 -9,0 -3,-4.6 6,-7.4', 1.5, GOLD, 1, [1, 1]);
        for (const x of [11, 16.5, 22]) stroke(pen, `${x},-8 ${x + 2},0 ${x},8`, 1.4, GOLD, 1, [1, 1]);
      },
    });
    paint_piece(layer, tube(`${length - 1},-5.4,3.6 ${length - 1},5.4,3.6`, 5), {
      ...hide,
      colour: DARK_HIDE,
      roundness: 1.8,
      outline: 0.8,
    });
  });
}

/** Paints three broad leaves on a shoulder, the middle one on top. */
export function shoulder_leaves(
  layer: Layer,
  leaves: readonly (readonly [root: Point, tip: Point, width: number])[],
) {
  leaves.forEach(([root, tip, width], index) => {
    const colour = mix('#2f9a48', '#4fae3c', index / leaves.length);
    leaf(layer, root, tip, width, colour, { outline: 1.1, tip: '#a8d850', bend: 0.04 });
  });
}
