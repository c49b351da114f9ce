// The dwarf's belt, pouch and skirt, and the banner of his house, cut in steps.
import { darker } from '../../tools/colour.ts';
import { rivet } from '../../tools/motifs.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, tube } from '../../tools/shapes.ts';
import { SUNK, stroke } from '../../tools/strokes.ts';
import { drape, dusk, GOLD, plate, WARM_LIP } from '../shared/war_gear.ts';
import { COPPER, TEAL } from './colours.ts';

export function belt(layer: Layer) {
  const side = (points: string, folds: readonly (readonly [string, number])[], edge: string) =>
    paint_piece(layer, outline(points), {
      material: 'cloth',
      colour: TEAL,
      roundness: 8,
      relief_height: 7,
      relief_blur: 0.9,
      outline: 1.2,
      lip: { width: 1, opacity: 0.35, colour: '#a0f0f0' },
      relief: (pen) => drape(pen, folds),
      paint: (pen) => {
        dusk(pen, 4, -54, 46, 9, 0.6);
        stroke(pen, edge, 4.8, GOLD, 1, [1, 1]);
        stroke(pen, edge, 0.9, darker(GOLD, 0.6), 0.9, [1, 1]);
      },
    });
  side(
    '-37,-56,1 6,-52,1 6,-32 4,-20,1 -8,-24 -18,-18 -30,-23 -42,-18 -54,-25,1 -46,-38',
    [
      ['-32,-54 -38,-38 -46,-22', 5],
      ['-22,-54 -26,-36 -30,-18', 5],
      ['-10,-54 -12,-36 -14,-18', 5],
    ],
    '-54,-27 -42,-21.4 -30,-26 -18,-21.4 -8,-27 6,-23',
  );
  side(
    '18,-52,1 43,-56,1 52,-40 58,-26,1 48,-22 38,-26 28,-20,1 20,-24',
    [
      ['30,-54 34,-38 36,-20', 5],
      ['39,-54 46,-40 50,-22', 4.6],
    ],
    '22,-26 28,-23.4 38,-29 48,-25 59,-29',
  );
  // The banner of his house, cut in steps.
  paint_piece(
    layer,
    outline(
      '0,-54,1 27,-54,1 30,-34 31,-19,1 25,-19,1 25,-12,1 19,-12,1 19,-5,1 8,-5,1 8,-12,1 2,-12,1 2,-19,1 -4,-19,1 -2,-36',
    ),
    {
      material: 'cloth',
      colour: COPPER,
      roundness: 6,
      relief_height: 4,
      outline: 1.2,
      lip: { width: 1, opacity: 0.35, colour: '#ffc890' },
      relief: (pen) =>
        drape(
          pen,
          [
            ['5,-52 4,-34 2,-18', 3],
            ['22,-52 24,-34 25,-16', 3],
          ],
          0.6,
        ),
      paint: (pen) => {
        const steps = '-6,-21,1 4,-21,1 4,-14,1 10,-14,1 10,-7,1 17,-7,1 17,-14,1 23,-14,1 23,-21,1 33,-21,1';
        const points = steps.split(' ').map((point) => point.split(',').map(Number));
        pen.lineWidth = 2.8;
        pen.strokeStyle = GOLD;
        pen.beginPath();
        for (const [x, y] of points) pen.lineTo(x, y);
        pen.stroke();
        pen.strokeRect(8, -37, 11, 11);
        pen.fillStyle = TEAL;
        pen.fillRect(9.4, -35.6, 8.2, 8.2);
      },
    },
  );
  paint_piece(layer, tube('-40,-57,11 -16,-50,12 14,-49,12 46,-56,11', 8, false), {
    material: 'leather',
    colour: '#4e2e22',
    roundness: 4,
    outline: 1.2,
    lip: WARM_LIP,
  });
  for (const x of [-32, -24, 36])
    plate(layer, `${x - 3},-58,1 ${x + 3},-58,1 ${x + 3},-50,1 ${x - 3},-50,1`, COPPER, undefined, {
      roundness: 2,
      outline: 0.9,
    });
  plate(layer, '3,-60,1 25,-60,1 25,-39,1 3,-39,1', GOLD, undefined, { roundness: 4, outline: 1.2 });
  plate(layer, '8,-55,1 20,-55,1 20,-44,1 8,-44,1', COPPER, undefined, {
    roundness: 3,
    bulge: -0.8,
    lip: undefined,
  });
  paint_piece(layer, ellipse(14, -49.6, 3.6), {
    material: 'leather',
    colour: '#38b4bc',
    roundness: 3.2,
    gloss: 1,
    outline: 0.8,
  });
  paint_piece(layer, outline('-22,-50 -6,-49 -5,-36 -9,-31 -20,-32 -24,-38'), {
    material: 'leather',
    colour: '#8a5430',
    roundness: 5,
    outline: 1.1,
    relief_height: 2.4,
    lip: WARM_LIP,
    relief: (pen) => stroke(pen, '-24,-42 -14,-38 -5,-41', 1.8, SUNK, 0.9, [1, 1]),
  });
  rivet(layer, -14, -37.6, 2, GOLD);
}
