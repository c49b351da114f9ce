// A grin full of crooked teeth between two great ears.

import { darker, lighter, mix } from '../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { BRASS, DARK_GREEN, FACE_LINE, GREEN, skin } from './gear.ts';
import { cap } from './rider_cap.ts';

export function rider_head(layer: Layer) {
  // Far ear, then skull, jaw, nose and near ear.
  paint_piece(layer, outline('26,-24 44,-40 64,-50 84,-52,1 76,-34 60,-20 40,-8 28,-6'), {
    ...skin,
    colour: darker(GREEN, 0.22),
    roundness: 7,
    outline: FACE_LINE,
    relief_height: 5,
    relief: (pen) => stroke(pen, '34,-18 54,-32 76,-46', 8, SUNK, 0.8),
  });
  paint_piece(
    layer,
    outline(
      '-30,-22 -18,-40 4,-46 24,-40 36,-26 41,-12 38,0 42,14 44,26 36,38 22,47 4,46 -14,36 -27,20 -33,0',
    ),
    {
      ...skin,
      roundness: 20,
      outline: FACE_LINE,
      relief_height: 12,
      relief_blur: 0.9,
      relief: (pen) => {
        stroke(pen, '-12,-16 2,-20 16,-12 22,-6', 9, RAISED, 0.8);
        stroke(pen, '25,-7 32,-15 40,-15', 7, RAISED, 0.8);
        spot(pen, 5, -3, 14, 8, SUNK, 0.9);
        spot(pen, 32, -3, 8, 7, SUNK, 0.8);
        spot(pen, -6, 12, 17, 10, RAISED, 0.8, -0.3);
        spot(pen, -6, 28, 13, 10, SUNK, 0.6, 0.5);
        spot(pen, 24, 42, 14, 7, RAISED, 0.8);
        stroke(pen, '14,14 6,20 2,30', 3, SUNK, 0.8);
        stroke(pen, '-20,0 -24,12 -20,24', 3, SUNK, 0.5);
      },
      paint: (pen) => {
        spot(pen, 8, -32, 28, 14, lighter(GREEN, 0.35, '#e8e870'), 0.5);
        spot(pen, -8, 14, 16, 10, '#c27a3a', 0.35);
        spot(pen, 5, -2, 15, 9, '#26341e', 0.75);
        spot(pen, 32, -2, 9, 8, '#26341e', 0.75);
        spot(pen, 18, 46, 30, 14, DARK_GREEN, 0.6);
        for (const [x, y, r] of [
          [-18, -14, 3],
          [-22, 6, 2.4],
          [-12, 24, 2.6],
          [30, 40, 2],
        ] as const)
          spot(pen, x, y, r, r, DARK_GREEN, 0.6);
      },
    },
  );
  draw_on(layer, (pen) => {
    // A wide grin full of crooked teeth.
    fill(pen, outline('-8,20,1 6,27 22,30 36,28 45,22,1 42,33 30,39 16,39 2,33'), '#3a1018');
    for (const [x, y, w, h] of [
      [-1, 25, 5, 5],
      [6, 28, 6, 5.4],
      [13, 29.6, 5, 4.4],
      [28, 30, 5, 5],
      [35, 28.6, 5, 4.4],
    ] as const)
      fill(
        pen,
        outline([
          [x - w / 2, y - 1, 1],
          [x + w / 2, y - 0.6, 1],
          [x + 0.6, y + h, 1],
        ]),
        '#e9dca8',
      );
    for (const [x, y, w, h] of [
      [4, 33, 5, 4],
      [19, 38.6, 5, 5],
      [27, 38.6, 5, 5],
    ] as const)
      fill(
        pen,
        outline([
          [x - w / 2, y + 1, 1],
          [x + w / 2, y + 1, 1],
          [x, y - h, 1],
        ]),
        '#d8c890',
      );
    stroke(pen, '-11,17 -6,22 6,27.4 22,30.4 36,28.4 47,20', 2.6, '#1c1418', 1, [0.5, 0.5]);
    stroke(pen, '2,34 16,40 30,40 42,34', 2.2, '#2a3a1c', 0.9);
  });
  for (const [points] of [
    ['10,37 9,30 11,22 14,14,1 17,23 17,31 16,38'],
    ['34,38 34,31 36,24 39.5,16,1 41,25 40.5,32 39,37'],
  ] as const)
    paint_piece(layer, outline(points), {
      material: 'bone',
      colour: '#efe3b6',
      roundness: 3,
      outline: 1.6,
      shadow: 0.3,
    });
  draw_on(layer, (pen) => {
    const eye = (points: string, x: number, y: number, size: number) => {
      spot(pen, x, y, 12 * size, 8 * size, '#ffb020', 0.35);
      fill(pen, outline(points), '#ffe04a');
      fill(pen, ellipse(x, y, 3.4 * size, 3.4 * size), '#e0561c');
      fill(pen, ellipse(x + 0.4, y, 1.5 * size, 2.6 * size), '#1a0c10');
      fill(pen, ellipse(x - 1.4, y - 1.4, 1), '#ffffff');
    };
    eye('-5,-7,1 4,-7 12,-3 15,1.6,1 8,3 0,0', 7.4, -2, 1);
    eye('26,1,1 30,-4 38,-7,1 37,-1 32,2.6', 32.4, -1.8, 0.8);
    stroke(pen, '-9,-11 0,-11 10,-6 18,2', 5, '#1c2414', 1, [0.3, 0.6]);
    stroke(pen, '24,2 30,-6 41,-10', 4.4, '#1c2414', 1, [0.6, 0.3]);
    stroke(pen, '-5,-5 2,2.6 9,4.6 15,2', 1.8, '#26301a', 0.9);
  });
  paint_piece(
    layer,
    outline('17,-12 24,-12 31,-4 41,5 53,13 60,22 58,28.6 51,28 44,24.6 36,25 28,23 20,17 18,4'),
    {
      ...skin,
      colour: mix(GREEN, '#c27a3a', 0.16),
      roundness: 8,
      outline: FACE_LINE * 0.8,
      relief_height: 6,
      shadow: 0.45,
      open_at: [[20, -10, 9]],
      gloss: 0.4,
      relief: (pen) => {
        stroke(pen, '21,-8 30,2 52,18', 5, RAISED, 0.7);
        spot(pen, 31, 19, 6, 5, RAISED, 0.8);
        stroke(pen, '36,24 40,19 46,20', 2.6, SUNK, 1);
      },
      paint: (pen) => spot(pen, 54, 20, 13, 9, '#c4552c', 0.6),
    },
  );
  cap(layer);
  paint_piece(
    layer,
    outline('-14,-14 -30,-24 -54,-38 -92,-48,1 -82,-30 -72,-22,1 -74,-14 -54,2 -34,14 -18,14 -12,2'),
    {
      ...skin,
      colour: lighter(GREEN, 0.06),
      roundness: 9,
      outline: FACE_LINE,
      relief_height: 7,
      relief_blur: 0.6,
      relief: (pen) => {
        stroke(pen, '-18,0 -42,-14 -80,-40', 15, SUNK, 0.9);
        stroke(pen, '-16,6 -34,2 -56,-12', 4, RAISED, 0.7);
      },
      paint: (pen) => {
        spot(pen, -40, -12, 30, 9, '#9c4a34', 0.65, 0.5);
        spot(pen, -22, -2, 10, 7, '#2c2418', 0.6);
      },
    },
  );
  draw_within(layer, place(-50, 6), () => {
    paint_piece(layer, ellipse(0, 0, 6.5), {
      material: 'metal',
      colour: BRASS,
      roundness: 2.4,
      holes: [ellipse(0, 0, 3)],
      outline: 1.6,
    });
  });
}
