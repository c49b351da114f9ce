// Booted feet, boot tops and knee plates. Each is painted in its own space; `draw_within` puts it in its place.
import { type Colour, darker, lighter } from '../../tools/colour.ts';
import { rivet } from '../../tools/motifs.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline } from '../../tools/shapes.ts';
import { fold, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';

export const WORN_LEATHER = { width: 0.9, opacity: 0.35, colour: '#ffd0a0' };

/** Paints a booted foot that points to the right; the origin lies on the ground below the ankle. */
export function boot(layer: Layer, colour: Colour) {
  const upper = outline(
    '-7.5,-20 5.2,-20 7.4,-13.6 12.4,-11 19.4,-8.2 24.6,-4.4 25,-1.2,1 11,-1.4 4,-2.6 1,-0.4,1 -8.4,-0.6,1 -9.8,-7',
  );
  paint_piece(layer, upper, {
    material: 'leather',
    colour,
    roundness: 6,
    relief_height: 3,
    lip: WORN_LEATHER,
    open_at: [[-1, -20, 9]],
    relief: (pen) => {
      fold(pen, '1,-17 7,-12 8,-4', 2);
      fold(pen, '6,-13 12,-9.4 13.4,-3', 1.6);
    },
    paint: (pen) => spot(pen, 20, -4, 7, 5, darker(colour, 0.5), 0.5),
  });
  const sole = outline('-9.6,-2,1 1,-1.8 4.5,-4 11,-2.9 25.2,-2.9,1 24.8,0.8 10,1 4.2,-0.2 1.4,2,1 -9.2,2,1');
  paint_piece(layer, sole, { material: 'leather', colour: '#33211c', roundness: 2, outline: 0.9 });
}

/** Paints the turned-down top of a boot around the origin. */
export function boot_top(layer: Layer, width: number, height: number, colour: Colour) {
  const half = width / 2;
  const shape = outline([
    [-half * 0.88, -height * 0.52, 1],
    [0, -height * 0.34],
    [half * 0.88, -height * 0.52, 1],
    [half * 1.08, height * 0.34, 1],
    [half * 0.45, height * 0.56],
    [-half * 0.45, height * 0.56],
    [-half * 1.08, height * 0.34, 1],
  ]);
  paint_piece(layer, shape, {
    material: 'leather',
    colour,
    roundness: 4,
    bulge: 0.9,
    outline: 1.05,
    lip: { ...WORN_LEATHER, opacity: 0.45 },
    paint: (pen) => {
      const seam = lighter(colour, 0.4, '#e8b070');
      stroke(
        pen,
        [
          [-half * 1.02, height * 0.2],
          [0, height * 0.42],
          [half * 1.02, height * 0.2],
        ],
        0.8,
        seam,
        0.8,
        [1, 1],
      );
    },
  });
}

/** Paints a steel cup over the knee with a wing at its side, around the origin. */
export function knee_plate(layer: Layer, colour: Colour) {
  paint_piece(layer, outline('-11,-3 -6,-5.5 -2,-3 -3,4 -7,5.5 -11.5,3'), {
    material: 'metal',
    colour,
    roundness: 3,
    outline: 1,
    lip: { width: 0.8, opacity: 0.5 },
  });
  const cup = outline('-8,-6.5 0,-9.5 7.5,-6.5 8.6,0 6.5,6 0,9,1 -6.5,6 -8.6,0');
  paint_piece(layer, cup, {
    material: 'metal',
    colour,
    roundness: 6,
    relief_height: 3,
    lip: { width: 0.9, opacity: 0.7 },
    relief: (pen) => {
      stroke(pen, '1,-10 3.4,-1 0,9', 2.2, RAISED, 1, [0.3, 0.3]);
      stroke(pen, '-8,3.4 0,5.6 8,3', 1, SUNK, 0.9, [1, 1]);
    },
  });
  rivet(layer, -8.6, -0.2, 1.1);
}

/** Paints a boot that stands flat on the ground; the origin lies on the ground below the ankle. */
export function flat_foot(layer: Layer, colour: Colour, trim?: Colour) {
  paint_piece(
    layer,
    outline(
      '-5.4,-20 5,-20 6.6,-12 11,-8.6 18,-5.4 27,-0.6,1 20,0.6 10,0.6 4.4,-1.6 -0.6,-1 -2,1,1 -6.6,1,1 -8.6,-7',
    ),
    {
      material: 'leather',
      colour,
      roundness: 5,
      relief_height: 2.6,
      lip: { width: 0.9, opacity: 0.4, colour: '#ffd0a0' },
      open_at: [[0, -20, 6]],
      relief: (pen) => {
        stroke(pen, '-7,-11 0,-10 7,-12', 1.6, SUNK, 0.8);
        stroke(pen, '5,-5 9,-7 12,-8', 1.6, SUNK, 0.7);
      },
      paint: (pen) => {
        stroke(pen, '-7,0.4 0,-0.8 5,-0.4 12,0.4 25,0', 2, darker(colour, 0.6), 0.9, [1, 1]);
        if (trim) stroke(pen, '-8,-12 0,-10.6 7,-13', 1.8, trim, 0.95, [1, 1]);
      },
    },
  );
}

/** Paints a soft boot on its toes; the origin is the ankle, the ground lies 17 below it. */
export function light_foot(layer: Layer, colour: Colour, trim?: Colour) {
  paint_piece(
    layer,
    outline('-5.4,-9 5,-9 7,0 12,7 19,11 26,15.4,1 21,17 10,17 4.4,12 -2,10.6 -8.4,9,1 -8,1'),
    {
      material: 'leather',
      colour,
      roundness: 5,
      relief_height: 2.6,
      lip: { width: 0.9, opacity: 0.4, colour: '#ffd0a0' },
      open_at: [[0, -9, 6]],
      relief: (pen) => {
        stroke(pen, '-7,3 0,3 7,0', 1.6, SUNK, 0.8);
        stroke(pen, '4,10 9,8 13,8', 1.6, SUNK, 0.7);
      },
      paint: (pen) => {
        stroke(pen, '-8.4,8.4 -2,10 4.4,11.6 10,16.4 24,16.4', 1.8, darker(colour, 0.6), 0.9, [1, 1]);
        if (trim) stroke(pen, '-8,2 0,3.4 8,0.4', 1.8, trim, 0.95, [1, 1]);
      },
    },
  );
}
