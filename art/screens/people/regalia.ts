// What heroes hold besides weapons: light over an open palm, and the signs of a king. The middle of the hand is the
// origin.
import { type Colour, darker, lighter } from '../../tools/colour.ts';
import { draw_on } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, tube } from '../../tools/shapes.ts';
import { fill, spot, stroke } from '../../tools/strokes.ts';
import { plate } from './fabrics.ts';
import type { Thing } from './weapons.ts';

/** A flame that burns in the air, or a ball of light. */
export const light =
  (glow: Colour, kind: 'flame' | 'orb'): Thing =>
  (layer) =>
    draw_on(layer, (pen) => {
      spot(pen, 0, -22, 17, 27, glow, 0.62);
      if (kind === 'orb') {
        spot(pen, 0, -22, 15, 15, lighter(glow, 0.4, '#ffffff'), 0.9);
        fill(pen, ellipse(0, -22, 8), lighter(glow, 0.25, '#ffffff'));
        spot(pen, -2, -24, 8, 8, '#ffffff', 1);
        for (const [x, y, size] of [
          [-12, -32, 1.5],
          [10, -38, 1.8],
          [13, -16, 1.3],
          [-11, -10, 1.2],
          [2, -44, 1.4],
        ])
          fill(
            pen,
            outline(
              `${x},${y - size * 2.4},1 ${x + size * 0.6},${y},1 ${x},${y + size * 2.4},1 ${x - size * 0.6},${y},1`,
              2,
            ),
            '#ffffff',
          );
        return;
      }
      const tongues = [
        [
          darker(glow, 0.25, '#8a1a10'),
          '0,-4 9,-8 11.4,-18 6,-27 8,-36,1 1,-30 -1,-47,1 -8,-34 -6,-26 -12,-30,1 -11,-16 -8,-8',
        ],
        [glow, '0,-5 7,-9 8.4,-17 3.6,-25 3,-32,1 -2,-27 -3,-38,1 -6,-28 -8.4,-18 -6,-9'],
        [lighter(glow, 0.75, '#ffffff'), '0,-6 4.4,-10 4.6,-16 0.6,-25,1 -4.6,-17 -4,-10'],
      ] as const;
      for (const [colour, shape] of tongues) fill(pen, outline(shape), colour, 0.94);
    });

/** Crook and flail, the signs of a pharaoh. */
export const crook =
  (gold: Colour, blue: Colour): Thing =>
  (layer) =>
    paint_piece(layer, tube('0,22,5 0,-20,5 0,-34,5 8,-42,4.6 14,-34,4.2 10,-27,3.4', 10), {
      ...plate(gold, 2.4),
      paint: (pen) => {
        for (let y = 18; y > -32; y -= 8) stroke(pen, `-4,${y} 4,${y}`, 3.6, blue, 1, [1, 1]);
      },
    });

export const flail =
  (gold: Colour, blue: Colour): Thing =>
  (layer) => {
    for (const [x, y] of [
      [-17, -12],
      [-11, -9],
      [-5, -10],
    ])
      paint_piece(layer, tube(`0,-38,2.4 ${x * 0.7},-33,3 ${x},${y - 10},3.6 ${x},${y},4.4`, 8), {
        ...plate(gold, 2),
        paint: (pen) => {
          for (let at = -34; at < y; at += 7)
            stroke(pen, `${x - 4},${at} ${x + 4},${at}`, 3, blue, 1, [1, 1]);
        },
      });
    paint_piece(layer, tube('0,22,5 0,-38,4.6'), {
      ...plate(gold, 2.4),
      paint: (pen) => {
        for (let y = 18; y > -36; y -= 8) stroke(pen, `-4,${y} 4,${y}`, 3.6, blue, 1, [1, 1]);
      },
    });
  };
