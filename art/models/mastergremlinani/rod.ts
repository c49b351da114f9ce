// The shooting rod: stock, barrel, copper wire, and a crystal between claws.

import { type Colour, lighter } from '../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, place, read_points, tube } from '../../tools/shapes.ts';
import { fill, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { GLOW, GOLD, GOLD_LIP, metal, spots, WOOD } from './materials.ts';

/** The near hand on the rod. In this space x runs from the hand to the crystal. */
export const GRIP = place(0, -42, -0.3);
export const FAR_GRIP = 36;
export const BOLT: Point = [96, -52];

/** By level: wood and copper; silver and a better crystal; gold and a crystal that can hardly contain its power. */
const RODS = [
  { barrel: '#5c3520', wire: '#d87a3c', crystal: '#3cc4ec', facets: ['#b8f6ff', '#2a8cd8'], size: 1 },
  { barrel: '#3f4f9a', wire: '#c6d0e6', crystal: '#46e0b4', facets: ['#c8ffe8', '#1c9a8c'], size: 1.12 },
  { barrel: '#6a3cb4', wire: '#ffd874', crystal: '#e070f0', facets: ['#ffd8ff', '#8a3cd0'], size: 1.2 },
] as const;

// The rod lies along x, from the hand to the crystal.
export function rod(layer: Layer, level: 0 | 1 | 2) {
  const { barrel, wire, crystal, facets, size } = RODS[level];
  // Stock with a brass end.
  paint_piece(layer, outline('6,-4.4 -10,-4.6 -24,-7 -38,-7.6,1 -42,2 -41,11,1 -28,8 -12,4.6 6,4.4'), {
    material: 'wood',
    colour: WOOD,
    roundness: 5,
    relief_height: 2.4,
    lip: GOLD_LIP,
    relief: (pen) => {
      stroke(pen, '-38,0 -24,0 -8,0', 1.2, SUNK, 0.8);
      stroke(pen, '-38,5 -26,3.6 -12,2', 1, SUNK, 0.6);
    },
  });
  paint_piece(layer, outline('-36,-8.6,1 -42,-8 -46,1 -44,12,1 -38,11.4,1 -39,2'), metal({ roundness: 4 }));
  // Barrel, and the copper wire around it.
  paint_piece(layer, tube('4,0,7.6 30,0,7.2 56,0,7.6', 10, false), {
    material: 'wood',
    colour: barrel,
    roundness: 3.8,
    lip: GOLD_LIP,
  });
  for (let x = 25; x < 50; x += 4)
    paint_piece(
      layer,
      tube(
        [
          [x + 1.4, -4.6, 2.8],
          [x, 0, 3.4],
          [x - 1.4, 4.6, 2.8],
        ],
        6,
      ),
      metal({ colour: wire, roundness: 1.7, outline: 0.6 }),
    );
  for (const [x, size] of read_points<Point>('7,11 22,10.6 52,11.6'))
    paint_piece(
      layer,
      tube(
        [
          [x, -size / 2, 4.4],
          [x + 0.8, 0, 4.8],
          [x, size / 2, 4.4],
        ],
        6,
      ),
      metal({ roundness: 2.4 }),
    );
  // The crystal between three claws.
  claw(layer, '54,2 62,13 74,15 84,7', '#b98a30');
  draw_within(layer, place(57, 0, 0, size), () =>
    draw_within(layer, place(-57, 0), () => {
      paint_piece(layer, outline('57,-7 66,-12,1 80,-9,1 92,0,1 81,8,1 66,10,1 57,6'), {
        material: 'leather',
        colour: crystal,
        roundness: 4,
        bulge: 0.5,
        gloss: 1,
        outline: 1,
        outline_colour: '#123a6e',
        rim: 0,
        glaze: (pen) => {
          fill(pen, outline('57,-7,1 66,-12,1 68,-2,1 58,0,1'), facets[0], 0.75);
          fill(pen, outline('66,-12,1 80,-9,1 92,0,1 68,-2,1'), '#ecffff', 0.85);
          fill(pen, outline('68,-2,1 92,0,1 81,8,1 66,10,1'), facets[1], 0.6);
          spot(pen, 74, -2, 12, 7, '#ffffff', 0.8);
        },
      });
    }),
  );
  draw_on(layer, (pen) => {
    spot(pen, 76, -1, 24, 21, crystal, 0.22 + 0.1 * level);
    for (const [x, y, spark] of spots('96,-10,2 99,5,1.5 88,15,1.7 88,-18,1.3')) {
      spot(pen, x, y, spark * 2, spark * 2, crystal, 0.9);
      fill(pen, ellipse(x, y, spark * 0.5), '#ffffff');
    }
  });
  paint_piece(layer, outline('50,-6,1 58,-8.6,1 60,0 58,8.6,1 50,6,1'), metal({ roundness: 4 }));
  claw(layer, '55,-6 62,-15 74,-17 85,-9', GOLD);
  claw(layer, '57,1 66,4 75,3 83,-1', lighter(GOLD, 0.2));
}

const claw = (layer: Layer, spine: string, colour: Colour) => {
  const widths = [5.4, 4.6, 3.6, 0.6];
  const points = spine
    .split(' ')
    .map((point, index) => [...(point.split(',').map(Number) as [number, number]), widths[index]] as const);
  paint_piece(layer, tube(points), metal({ colour, roundness: 2.2, outline: 0.8 }));
};

/** The light that bursts out of the crystal. */
export const burst = (layer: Layer) =>
  draw_within(layer, GRIP, () =>
    draw_on(layer, (pen) => {
      spot(pen, 76, 0, 26, 25, '#2f9cff', 0.75);
      spot(pen, 76, 0, 20, 18, GLOW, 1);
      for (const [x, y, width] of spots(
        '114,0,9 104,-14,6 103,15,6 92,-24,5 90,25,5 72,-26,4 70,26,4 54,-17,4 54,18,4 38,0,5',
      )) {
        stroke(
          pen,
          [
            [76, 0],
            [76 + (x - 76) * 0.5, y * 0.5],
            [x, y],
          ],
          width,
          '#d8fbff',
          0.9,
          [1, 0],
        );
      }
      spot(pen, 78, 0, 13, 12, '#ffffff', 1);
    }),
  );

/** The bolt of light that he shoots, on its way to the right. */
export const bolt = (layer: Layer) =>
  draw_on(layer, (pen) => {
    const [x, y] = BOLT;
    spot(pen, x, y, 17, 13, '#2f9cff', 0.7);
    stroke(
      pen,
      [
        [x - 46, y],
        [x - 20, y - 1],
        [x + 8, y],
      ],
      13,
      '#3fb4ff',
      0.7,
      [0, 1],
    );
    stroke(
      pen,
      [
        [x - 38, y + 4],
        [x - 18, y + 2],
        [x + 4, y],
      ],
      6,
      GLOW,
      0.8,
      [0, 1],
    );
    stroke(
      pen,
      [
        [x - 34, y - 5],
        [x - 16, y - 3],
        [x + 4, y],
      ],
      5,
      GLOW,
      0.8,
      [0, 1],
    );
    spot(pen, x, y, 10, 9, GLOW, 1);
    spot(pen, x + 1, y, 6, 5.4, '#ffffff', 1);
    for (const [dx, dy, size] of spots('-28,-9,1.6 -36,8,1.4 -18,10,1.8 -44,-3,1.2')) {
      spot(pen, x + dx, y + dy, size * 2, size * 2, GLOW, 0.9);
      fill(pen, ellipse(x + dx, y + dy, size * 0.5), '#ffffff');
    }
  });
