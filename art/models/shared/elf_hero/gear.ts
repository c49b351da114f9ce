// Arrows, the quiver on the back, and the long knife at the belt.

import { type Colour, lighter } from '../../../tools/colour.ts';
import { draw_within, type Layer } from '../../../tools/painting.ts';
import { paint_piece } from '../../../tools/piece.ts';
import { ellipse, outline, place, tube } from '../../../tools/shapes.ts';
import { RAISED, SUNK, stroke } from '../../../tools/strokes.ts';
import { CREAM, DARK_HIDE, GOLD, gilt, hide } from './stuff.ts';

/** Paints an arrow that points along x; its nock is the origin. */
export function arrow(layer: Layer, length: number, feather: Colour, has_tip = true) {
  paint_piece(layer, tube(`-1,0,2.4 ${length},0,2.4`, 4, false), {
    material: 'wood',
    colour: '#d8a868',
    roundness: 1.2,
    outline: 0.8,
  });
  if (has_tip)
    paint_piece(
      layer,
      outline(
        `${length - 3},0,1 ${length - 5},-5,1 ${length + 5},-3.4 ${length + 16},0,1 ${length + 5},3.4 ${length - 5},5,1`,
      ),
      {
        material: 'metal',
        colour: '#ccd8e6',
        roundness: 3,
        edge_softness: 0.06,
        outline: 0.9,
      },
    );
  for (const side of [-1, 1])
    paint_piece(
      layer,
      outline([
        [1, 0, 1],
        [-2, 5.4 * side, 1],
        [14, 5 * side],
        [23, 0, 1],
      ]),
      {
        material: 'cloth',
        colour: side < 0 ? lighter(feather, 0.2, '#ffffff') : feather,
        roundness: 2.4,
        outline: 0.8,
        relief_height: 1.6,
        relief_blur: 0.15,
        relief: (pen) => {
          for (let x = 2; x < 20; x += 3.4)
            stroke(pen, `${x + 3},0 ${x - 1},${6 * side}`, 0.9, SUNK, 0.8, [1, 1]);
        },
      },
    );
}

/** Paints a quiver that hangs down along y from its mouth at the origin. The arrows stick out at the top. */
export function quiver(
  layer: Layer,
  length: number,
  arrows: readonly (readonly [x: number, up: number, turn: number, colour: Colour])[],
) {
  for (const [x, up, turn, colour] of arrows)
    draw_within(layer, place(x, -up, Math.PI / 2 + turn), () => arrow(layer, up + 8, colour, false));
  paint_piece(layer, tube(`0,0,16 0.6,${length * 0.5},14.6 0,${length},10`, 8, false), {
    ...hide,
    relief: (pen) => {
      stroke(pen, `0,8 1,${length * 0.5} 0,${length - 8}`, 2, RAISED, 1, [0.3, 0.3]);
      for (const y of [14, 22, 30, 38])
        for (const side of [-1, 1])
          stroke(pen, `0,${y + 4} ${side * 4},${y - 1} ${side * 6},${y - 4}`, 2, RAISED, 0.9);
    },
    paint: (pen) => {
      stroke(pen, `0,8 1,${length * 0.5} 0,${length - 8}`, 1.3, GOLD, 1, [0.3, 0.3]);
      for (const y of [14, 22, 30, 38])
        for (const side of [-1, 1])
          stroke(pen, `0,${y + 4} ${side * 4},${y - 1} ${side * 6},${y - 4}`, 1.3, GOLD, 0.9);
    },
  });
  paint_piece(layer, tube('-8.4,1,5 0,2.6,5.4 8.4,1,5', 6), gilt);
  paint_piece(
    layer,
    outline(`-5.6,${length - 5},1 5.6,${length - 5},1 4,${length + 3} 0,${length + 8},1 -4,${length + 3}`),
    gilt,
  );
}

/** Paints a long knife in its sheath. The mouth of the sheath is the origin, and the knife points down along y. */
export function knife(layer: Layer) {
  paint_piece(layer, outline('-4,0,1 4,0,1 4.4,14 6,28 11,40,1 2,32 -3,18'), {
    ...hide,
    colour: DARK_HIDE,
    roundness: 3.4,
    paint: (pen) => stroke(pen, '-3,4 -2,18 3,31 10,39', 1.6, GOLD, 1, [1, 0.6]),
  });
  paint_piece(layer, tube('-5,0.6,3.4 5,0.6,3.4', 5), gilt);
  paint_piece(layer, tube('0,-1,4.6 -1,-9,4 -4,-17,5', 6), {
    material: 'bone',
    colour: CREAM,
    roundness: 2.4,
    outline: 0.9,
  });
  paint_piece(layer, ellipse(-4.6, -18.4, 3), { ...gilt, roundness: 2.4 });
}

/** Paints a slender dagger that points up; the fist around it is at the origin. */
export function dagger(layer: Layer) {
  paint_piece(layer, outline('-4,-8,1 -5,-22 0,-46,1 5,-22 4,-8,1'), {
    material: 'metal',
    colour: '#ccd8e6',
    roundness: 4,
    edge_softness: 0.06,
    outline: 1,
  });
  paint_piece(layer, tube('-8,-7,3.6 0,-9,4 8,-7,3.6', 6), gilt);
  paint_piece(layer, tube('0,-6,4.6 0,9,5', 6), {
    material: 'bone',
    colour: CREAM,
    roundness: 2.4,
    outline: 0.9,
  });
}
