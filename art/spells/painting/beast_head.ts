// The horned head of a roaring beast.
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { type Polygon, tube } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { both_halves } from '../shared/stars.ts';
import { bristle, DARK, FANG, HIDE, on_side, SIDES } from './beast_parts.ts';

function horn(layer: Layer, side: number) {
  paint_piece(layer, on_side(side, '36,-32,32 78,-32,30 116,-50,22 131,-84,13 122,-120,0.8'), {
    ...{ material: 'bone', colour: '#ecd9a8', roundness: 12, outline: 2.2, outline_colour: DARK, gloss: 0.3 },
    paint: (pen) => {
      spot(pen, side * 44, -36, 32, 28, '#7a2a20', 0.95);
      spot(pen, side * 125, -112, 20, 26, '#5a2018', 0.75);
    },
    relief_height: 4,
    relief: (pen) => {
      for (const [x, y, dx, dy] of [
        [60, -32, 1, 17],
        [78, -33, 4, 16],
        [96, -39, 8, 14],
        [112, -50, 12, 9],
        [124, -67, 13, 3],
      ])
        stroke(
          pen,
          [
            [(x - dx) * side, y - dy],
            [(x + dx) * side, y + dy],
          ],
          3.4,
          SUNK,
          0.9,
          [0.8, 0.8],
        );
    },
  });
}

/** Paints what lies behind the face: torn ears, bristles on the cheeks, and the upper fangs. */
function edge_of_head(layer: Layer) {
  for (const side of SIDES)
    paint_piece(layer, on_side(side, '46,-14,22 70,-14,17 98,-24,0.8'), { ...HIDE, colour: '#9c1228' });
  for (const side of SIDES)
    for (const [x, y, dx, dy] of [
      [50, 4, 36, 10],
      [50, 20, 34, 26],
      [44, 36, 22, 34],
    ])
      bristle(
        layer,
        side,
        [
          [x - 8, y - 4, 17],
          [x + dx * 0.5, y + dy * 0.36, 13],
          [x + dx, y + dy, 0.8],
        ],
        { width: 1.4, opacity: 0.4, colour: '#ff7a5a' },
      );
  for (const [x, y, long, wide] of [
    [-26, 42, 36, 15],
    [26, 42, 36, 15],
    [-11, 46, 17, 10],
    [11, 46, 17, 10],
    [-40, 36, 18, 11],
    [40, 36, 18, 11],
  ])
    paint_piece(
      layer,
      tube([
        [x, y - 8, wide],
        [x * 1.02, y + long * 0.4, wide * 0.8],
        [x * 0.94, y + long, 0.8],
      ]),
      FANG,
    );
}

function face(layer: Layer) {
  paint_piece(layer, both_halves('0,-56 30,-54 53,-36 61,-8 53,16 54,38 36,53 17,45 0,49'), {
    ...HIDE,
    roundness: 26,
    relief_height: 9,
    relief_blur: 1.2,
    relief: (pen) => {
      // Cheeks, snout, and the skin that the roar pushes up between the eyes.
      for (const side of SIDES) {
        spot(pen, side * 42, 12, 17, 14, RAISED, 0.9);
        spot(pen, side * 21, 39, 18, 12, RAISED, 0.8);
        stroke(
          pen,
          [
            [side * 18, 14],
            [side * 38, 26],
            [side * 50, 44],
          ],
          7,
          SUNK,
          0.9,
          [0.3, 0.4],
        );
        stroke(
          pen,
          [
            [side * 12, -44],
            [side * 26, -40],
            [side * 40, -44],
          ],
          5,
          SUNK,
          0.6,
        );
      }
      spot(pen, 0, 18, 17, 24, RAISED, 0.9);
      for (const y of [-22, -12, -2])
        stroke(
          pen,
          [
            [-14, y - 5],
            [0, y + 2],
            [14, y - 5],
          ],
          5,
          SUNK,
          0.9,
          [0.4, 0.4],
        );
    },
    paint: (pen) => {
      spot(pen, 0, -44, 56, 24, '#ff5a3a', 0.55);
      spot(pen, 0, 46, 50, 16, '#6a0a20', 0.7);
      for (const side of SIDES) spot(pen, side * 30, -10, 24, 15, '#4a0416', 1);
    },
  });
  // The tip of the nose.
  paint_piece(layer, both_halves('0,13 13,14 21,24 12,32 0,34'), {
    ...HIDE,
    colour: '#7a0e22',
    roundness: 9,
    outline: 1.6,
  });
}

/** Paints the nostrils, and eyes like cracks in a furnace with brows that press down on them. */
function nose_and_eyes(layer: Layer) {
  draw_on(layer, (pen) => {
    for (const side of SIDES) {
      fill(pen, on_side(side, '6,27,3 11,23,7 16,25,2'), '#16020a');
      spot(pen, side * 31, -9, 26, 17, '#ff8a1a', 0.95);
      const eye = (grow: number): Polygon => [
        [side * (12 - grow), 1 + grow],
        [side * (50 + grow), -21 - grow],
        [side * (45 + grow * 0.5), -3 + grow * 0.4],
        [side * (29 + grow * 0.3), 6 + grow],
      ];
      fill(pen, eye(2.4), DARK);
      fill(pen, eye(0), '#ffc22a');
      fill(pen, eye(-3.6), '#fffbd0');
    }
  });
  for (const side of SIDES)
    paint_piece(layer, on_side(side, '5,0,10 24,-14,17 46,-29,17 64,-46,1'), {
      ...{ ...HIDE, colour: '#8a0e24', roundness: 8, outline: 2 },
      lip: { width: 1.6, opacity: 0.5, colour: '#ff9a6a' },
    });
}

/** Paints the head down to its upper fangs. The origin lies between the eyes. */
export function beast_head(layer: Layer) {
  for (const side of SIDES) horn(layer, side);
  edge_of_head(layer);
  face(layer);
  nose_and_eyes(layer);
}
