// The lower jaw of a roaring beast.
import { css } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { fill, SUNK, stroke } from '../../tools/strokes.ts';
import { both_halves } from '../shared/stars.ts';
import { bristle, FANG, HIDE, on_side, SIDES } from './beast_parts.ts';

/** Paints the lower jaw with tongue, fangs and throat. The hinge is at the origin. */
export function beast_jaw(layer: Layer) {
  const throat = both_halves('0,-34 40,-34 46,-4 36,26 0,40');
  draw_on(layer, (pen) => {
    fill(pen, throat, '#1c0208');
    const glow = pen.createLinearGradient(0, -34, 0, 30);
    glow.addColorStop(0, css('#ff5a1a', 0.95));
    glow.addColorStop(0.5, css('#a8101c', 0.9));
    glow.addColorStop(1, css('#3a0410', 0.6));
    fill(pen, throat, '#000000', 0);
    pen.fillStyle = glow;
    pen.fill();
  });
  paint_piece(layer, both_halves('0,-6 15,-4 23,14 18,32 0,36'), {
    ...{ ...HIDE, colour: '#f0607a', roundness: 10, outline: 1.8 },
    relief_height: 6,
    relief: (pen) => stroke(pen, '0,-4 0,32', 5, SUNK, 1, [0.5, 0.5]),
  });
  for (const side of SIDES)
    for (const [x, long, wide] of [
      [31, 34, 14],
      [15, 15, 9],
      [5, 13, 8],
    ])
      paint_piece(
        layer,
        on_side(side, [
          [x, 34 - x * 0.12, wide],
          [x * 1.04, 26 - long * 0.4, wide * 0.8],
          [x * 0.98, 32 - long, 0.8],
        ]),
        FANG,
      );
  // A beard of bristles below the bone.
  for (const [x, y, dx, dy] of [
    [34, 34, 18, 22],
    [20, 46, 10, 28],
    [0, 50, 0, 38],
  ])
    for (const side of x ? SIDES : [1])
      bristle(layer, side, [
        [x - dx * 0.2, y - 6, 18],
        [x + dx * 0.4, y + dy * 0.45, 13],
        [x + dx, y + dy, 0.8],
      ]);
  paint_piece(
    layer,
    both_halves('0,30 22,27 39,6 43,-28,1 54,-32,1 57,-6 50,20,1 43,26 36,43,1 22,46 9,56,1 0,55'),
    {
      ...{ ...HIDE, roundness: 9, colour: '#b0162c', relief_height: 5 },
      lip: { width: 1.4, opacity: 0.45, colour: '#ff9a6a' },
      relief: (pen) => {
        for (const side of SIDES)
          for (const [x, y] of [
            [46, 4],
            [38, 24],
            [22, 38],
          ])
            stroke(
              pen,
              [
                [side * (x - 6), y - 3],
                [side * (x + 7), y + 6],
              ],
              4,
              SUNK,
              0.8,
              [0.3, 0.5],
            );
      },
    },
  );
}
