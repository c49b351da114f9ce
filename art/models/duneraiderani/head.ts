// The dune raider's head: a hooked nose, an ear like a sail, and one eye that aims while the other is shut.

import { darker, lighter, mix } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, read_points, type SpinePoint } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { muscles, plate } from '../shared/desert.ts';
import { clasp } from './clasp.ts';
import { BRASS, INDIGO, LINE, SKIN } from './colours.ts';
import { turn } from './turban.ts';

const EAR =
  '-12,-12 -28,-26 -52,-42 -82,-52 -118,-54,1 -104,-40 -94,-32,1 -97,-22,1 -80,-12 -58,4 -36,14 -18,14 -10,2';

function ear(layer: Layer) {
  plate(layer, EAR, 'skin', SKIN, 9, {
    outline: LINE,
    relief_height: 8,
    relief_blur: 0.9,
    relief: (pen) =>
      muscles(
        pen,
        '15 -1 -36,-10 -64,-24 -104,-46; 5 .9 -40,8 -60,-2 -84,-18; 4 .7 -40,-30 -70,-46 -108,-52',
      ),
    paint: (pen) => {
      spot(pen, -62, -24, 36, 9, '#b8442c', 0.95, 0.5);
      spot(pen, -42, -12, 20, 12, '#4c2418', 0.7, 0.5);
      for (const vein of ['-50,-14 -64,-28 -84,-38', '-56,-12 -72,-24 -92,-36'])
        stroke(pen, vein, 1.3, '#7a2c20', 0.5);
    },
  });
  for (const [x, y] of read_points<Point>('-74,-8 -62,1'))
    paint_piece(layer, ellipse(x, y + 4, 6.4, 7), {
      material: 'metal',
      colour: BRASS,
      roundness: 2.4,
      outline: 1.4,
      holes: [ellipse(x, y + 4, 3, 3.6)],
    });
}

const FACE = '-30,-22 -14,-36 10,-40 30,-32 39,-18 40,-4 38,6 40,18 34,34 10,40 -16,32 -30,14';

function face(layer: Layer) {
  plate(layer, FACE, 'skin', SKIN, 18, {
    outline: LINE,
    relief_height: 11,
    relief_blur: 0.9,
    relief: (pen) => {
      stroke(pen, '-14,-15 0,-20 13,-13 20,-6', 10, RAISED, 0.9);
      stroke(pen, '25,-6 31,-13 40,-14', 8, RAISED, 0.8);
      spot(pen, 3, -3, 14, 8, SUNK, 0.9);
      spot(pen, 32, -2, 8, 6, SUNK, 0.7);
      spot(pen, -6, 12, 17, 9, RAISED, 0.9, -0.2);
      spot(pen, 35, 10, 8, 7, RAISED, 0.8);
      stroke(pen, '-12,4 0,9 12,7', 2, SUNK, 0.9);
      stroke(pen, '-20,-6 -16,2 -18,12', 2.4, SUNK, 0.6);
    },
    paint: (pen) => {
      spot(pen, 2, -3, 17, 10, '#3a2a18', 0.8);
      spot(pen, 32, -2, 10, 8, '#3a2a18', 0.7);
      spot(pen, -8, 14, 15, 9, '#c2702c', 0.45);
      for (const [x, y, r] of read_points<SpinePoint>('-20,8,2.6 -14,20,2.2 -23,-4,2'))
        spot(pen, x, y, r, r, '#5c4a1c', 0.8);
    },
  });
  draw_on(layer, (pen) => {
    // One eye aims, the other is squeezed shut.
    spot(pen, 4, 0, 16, 9, '#ffb020', 0.5);
    fill(pen, outline('-10,-3,1 -2,-6 7,-4 15,3,1 8,5 -2,4'), '#ffe04a');
    fill(pen, ellipse(5, -0.4, 4.2, 4.2), '#e0561c');
    fill(pen, ellipse(5.8, -0.4, 1.7, 3.4), '#1a0c10');
    fill(pen, ellipse(3, -2.4, 1.3), '#ffffff');
    stroke(pen, '-14,-9 -4,-9 7,-6 17,2', 6.4, '#2a1e14', 1, [0.4, 0.6]);
    stroke(pen, '-11,-1 -3,5 7,6 15,3.4', 2, '#2a1e14', 0.9);
    stroke(pen, '26,1 32,3.4 40,0', 2.8, '#2a1810', 1, [0.5, 0.4]);
    stroke(pen, '25,-3 32,-3 41,-8', 4, '#2a1e14', 0.9, [0.6, 0.3]);
    for (const crease of ['-16,2 -20,0 -24,1', '-15,5 -19,6 -22,9']) stroke(pen, crease, 1.6, '#4a3418', 0.9);
  });
}

const NOSE = '15,-8 21,-9 26,-3 37,1 52,6 65,15 71,29 69,43 64,47 59,39 51,32 43,35 36,39 28,37 21,30 18,18';

/** A beak of a nose that hangs over the veil. */
function nose(layer: Layer) {
  plate(layer, NOSE, 'skin', mix(SKIN, '#c8702c', 0.18), 9, {
    outline: LINE * 0.8,
    relief_height: 7,
    relief_blur: 0.8,
    shadow: 0.45,
    shadow_blur: 2.4,
    gloss: 0.45,
    runs_into: [ellipse(8, 4, 18, 16)],
    open_at: read_points<SpinePoint>('17,-6,14 18,12,11'),
    relief: (pen) => {
      stroke(pen, '19,-6 32,4 51,10 65,26', 7, RAISED, 0.8);
      spot(pen, 30, 31, 9, 7, RAISED, 1);
      stroke(pen, '25,20 33,20 39,28', 3, SUNK, 0.9);
      stroke(pen, '45,33 49,26 56,28', 2.6, SUNK, 1);
    },
    paint: (pen) => {
      spot(pen, 67, 33, 14, 17, '#b8442c', 0.75);
      spot(pen, 30, 32, 9, 7, '#b8602c', 0.4);
      spot(pen, 42, 12, 3, 3, '#6a4a1c', 0.9);
      spot(pen, 46, 18, 2.4, 2.4, '#6a4a1c', 0.8);
      stroke(pen, '45,34 49,29 55,30', 3, '#3a1814', 1);
    },
  });
}

export function head(layer: Layer) {
  plate(layer, '24,-20 42,-36 58,-58 64,-78,1 48,-62 34,-48 20,-34', 'skin', darker(SKIN, 0.25), 7, {
    outline: LINE,
    relief_height: 4,
    relief: (pen) => stroke(pen, '28,-26 44,-46 58,-66', 8, SUNK, 0.8),
  });
  // The cowl on his shoulders.
  turn(layer, '-52,56,22 -30,80,32 4,88,34 32,74,28 42,56,16', darker(INDIGO, 0.2));
  ear(layer);
  face(layer);
  turn(layer, '-46,36,18 -26,56,26 6,64,28 32,54,24 42,40,14', INDIGO);
  turn(layer, '-36,12,16 -18,30,24 8,40,28 32,36,24 43,24,14', lighter(INDIGO, 0.06, '#88a8ff'));
  nose(layer);
  for (const [spine, shade] of [
    ['-38,24,12 -54,34,17 -66,48,15 -70,62,12', 0.18],
    ['-38,20,12 -56,24,17 -74,32,15 -84,44,11', 0.04],
  ] as const)
    turn(layer, spine, darker(INDIGO, shade));
  turn(layer, '-46,12,14 -38,20,22 -36,32,16', INDIGO);
  // The turban, from the back of the head to the brow. Each turn lies over the one before.
  turn(layer, '-42,-40,26 -24,-66,28 6,-76,28 32,-62,24 40,-46,18', darker(INDIGO, 0.12));
  turn(layer, '-46,-22,24 -38,-48,28 -8,-64,30 26,-60,28 47,-40,18', INDIGO);
  turn(layer, '-40,-6,16 -36,-28,24 -8,-46,28 26,-44,26 48,-26,14', lighter(INDIGO, 0.05, '#88a8ff'));
  turn(layer, '-32,-64,12 -18,-56,22 4,-46,24 28,-36,20 46,-26,10', lighter(INDIGO, 0.1, '#88a8ff'));
  turn(layer, '-38,-8,12 -18,-24,18 8,-30,20 30,-27,18 46,-17,10', INDIGO, {
    paint: (pen) => {
      stroke(pen, '-40,-12 -18,-30 8,-37 31,-33.6 47,-21', 3.6, '#f0c04a', 1, [1, 1]);
      stroke(pen, '-38,-5 -18,-18 8,-23.6 30,-20.6 45,-13', 2.4, '#f0c04a', 1, [1, 1]);
    },
  });
  clasp(layer);
}
