// The coat of a tall man, a rope for a belt, and a ladle.

import { darker } from '../../tools/colour.ts';
import { rivet } from '../../tools/motifs.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, tube } from '../../tools/shapes.ts';
import { fill, fold, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { furrow, piece, rows } from '../shared/greenskin.ts';
import { COAT, COPPER, LEATHER, PATCH, STEEL, ware } from './kitchen.ts';

export function coat(layer: Layer) {
  const cloth = {
    material: 'cloth',
    colour: COAT,
    relief_height: 6,
    relief_blur: 0.8,
    lip: { width: 0.9, opacity: 0.3, colour: '#b8b8f0' },
  } as const;
  // Tails of the coat.
  piece(
    layer,
    '-27,-52,1 36,-52,1 41,-36 42,-24,1 35,-29 30,-18,1 23,-27 15,-20,1 8,-28 0,-17,1 -8,-26 -16,-16,1 -22,-26 -32,-20,1 -32,-38',
    {
      ...cloth,
      roundness: 6,
      outline: 1.1,
      colour: darker(COAT, 0.12),
      relief: (pen) => {
        for (const x of [-22, -9, 4, 18, 32]) fold(pen, `${x * 0.8},-50 ${x},-36 ${x * 1.06},-22`, 4);
      },
      paint: (pen) => {
        spot(pen, 4, -50, 40, 10, '#1c1836', 0.7);
        fill(
          pen,
          [
            [-20, -40],
            [-9, -41],
            [-8, -29],
            [-19, -28],
          ],
          PATCH,
        );
      },
    },
  );
  piece(
    layer,
    '-29,-84 -20,-98 -2,-104 20,-102 34,-92 39,-78 42,-62 38,-50 24,-44 0,-43 -20,-46 -30,-56 -33,-70',
    {
      ...cloth,
      roundness: 18,
      relief: (pen) => {
        spot(pen, 14, -66, 24, 18, RAISED, 0.6);
        for (const y of [-84, -74, -64, -54]) furrow(pen, `-31,${y + 2} 0,${y + 6} 40,${y + 1}`, 2, 0.7);
        fold(pen, '-24,-92 -20,-74 -24,-56', 4, 0.6);
      },
      paint: (pen) => {
        fill(
          pen,
          [
            [-24, -70],
            [-10, -68],
            [-11, -55],
            [-25, -57],
          ],
          PATCH,
        );
        for (const [x, y] of rows('-24,-68 -19,-67 -14,-66.4 -24,-60 -18,-57 -12,-58'))
          stroke(pen, `${x - 1},${y - 2} ${x + 1},${y + 1.6}`, 0.9, '#f0dca0', 0.95, [1, 1]);
        spot(pen, 24, -48, 26, 9, '#1c1836', 0.6);
      },
    },
  );
  // Rope belt.
  const rope: readonly Point[] = [
    [-31, -51],
    [-14, -46.4],
    [4, -45],
    [22, -46],
    [40, -52],
  ];
  paint_piece(
    layer,
    tube(
      rope.map(([x, y]) => [x, y, 6] as const),
      10,
    ),
    {
      material: 'leather',
      colour: '#c8a468',
      roundness: 3,
      outline: 1,
      relief_height: 2.4,
      relief: (pen) => {
        for (let x = -32; x < 42; x += 3.6) stroke(pen, `${x},-41 ${x + 4},-55`, 1.3, SUNK, 0.9, [1, 1]);
      },
    },
  );
  ladle(layer);
}

/** A pot lid on two strings over his heart; at level 2 with a knife and fork behind it. */
export function lid(layer: Layer, level: 1 | 2) {
  if (level === 2) cutlery(layer);
  for (const string of ['-14,-98,3 0,-88,3 12,-78,3', '33,-92,3 29,-86,3 24,-78,3'])
    paint_piece(layer, tube(string, 6), {
      material: 'leather',
      colour: LEATHER,
      roundness: 1.4,
      outline: 0.8,
    });
  ware(layer, ellipse(19, -69, 17.5, 18.5), {
    colour: level === 2 ? STEEL : '#8a8478',
    roundness: 5,
    bulge: 0.8,
    outline: 1.1,
    lip: { width: 0.9, opacity: 0.7 },
    relief_height: 4,
    relief_blur: 0.6,
    relief: (pen) => {
      pen.lineWidth = 2.4;
      pen.strokeStyle = SUNK;
      pen.beginPath();
      pen.ellipse(19, -69, 11, 12, 0, 0, 7);
      pen.stroke();
      spot(pen, 10, -60, 6, 5, SUNK, 0.9);
    },
    paint: (pen) => {
      spot(pen, 28, -60, 9, 7, '#8a4e2c', 0.6);
      for (const scratch of ['8,-76 16,-80', '22,-58 30,-63', '10,-66 15,-70'])
        stroke(pen, scratch, 0.7, '#f4f8ff', 0.9);
    },
  });
  rivet(layer, 19, -69, 4.4, COPPER);
}

/** Hangs from the belt. */
function ladle(layer: Layer) {
  ware(layer, tube('-19,-52,3 -21,-40,2.6 -24,-24,2.6', 6), { colour: STEEL, roundness: 1.4, outline: 0.9 });
  ware(layer, ellipse(-25, -19, 7, 7.6, 0.1), { colour: STEEL, roundness: 6, outline: 0.9 });
  ware(layer, ellipse(-24.4, -21, 5, 3.6, 0.1), { colour: '#4a5268', roundness: 2, outline: 0.6, shadow: 0 });
}

/** A knife and a fork, crossed like the bones on a flag. */
function cutlery(layer: Layer) {
  const steel = { colour: '#dfe6f0', roundness: 1.8, outline: 1 } as const;
  ware(layer, tube('-6,-46,5 10,-62,4 30,-84,4.4', 6), steel);
  for (const x of [27, 31.4, 36])
    ware(
      layer,
      [
        [x - 1.6, -84 + (x - 27) * 0.6],
        [x + 6, -98 + (x - 27) * 0.7],
        [x + 1.6, -82 + (x - 27) * 0.6],
      ],
      steel,
    );
  ware(layer, tube('44,-44,5 30,-60,4.4 16,-76,5', 6), steel);
  ware(layer, outline('18,-73,1 4,-92 -2,-99,1 -3,-89 11,-70,1'), { ...steel, roundness: 3 });
}
