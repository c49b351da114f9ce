// The spell book on its chain: the wizard hires out his magic, but never his book.
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place } from '../../tools/shapes.ts';
import { SUNK, spot, stroke } from '../../tools/strokes.ts';
import { plain } from '../shared/details.ts';
import { GLOW, GOLD, star } from './cloth.ts';

export function book(layer: Layer) {
  for (let link = 0; link < 5; link++)
    paint_piece(layer, ellipse(-15.4 + link * 0.8, -92 + link * 3.4, 2, 2.6, link % 2 ? 0.8 : -0.4), {
      material: 'metal',
      colour: '#aab4c8',
      roundness: 1,
      outline: 0.7,
      holes: [ellipse(-15.4 + link * 0.8, -92 + link * 3.4, 0.8, 1.3, link % 2 ? 0.8 : -0.4)],
    });
  draw_within(layer, place(-12, -64, 0.16), () => {
    paint_piece(layer, outline('-8,-11,1 11.4,-11,1 11.4,13.4,1 -8,13.4,1', 2), {
      material: 'cloth',
      colour: '#efe2bc',
      roundness: 2,
      relief_height: 2,
      relief_blur: 0.1,
      relief: (pen) => {
        for (let x = 7.6; x < 12; x += 1.4) stroke(pen, `${x},-11 ${x},13`, 0.6, SUNK, 0.9, [1, 1]);
      },
    });
    paint_piece(layer, outline('-10,-12.6,1 8,-12.6,1 8,12.6,1 -10,12.6,1', 2), {
      material: 'leather',
      colour: '#3f5a4c',
      roundness: 3,
      outline: 1.1,
      lip: { width: 0.8, opacity: 0.4, colour: '#c0f0d0' },
      relief_height: 2,
      relief: (pen) => stroke(pen, '-6.4,-12 -6.4,12', 1.4, SUNK, 1, [1, 1]),
    });
    for (const [x, y, sx, sy] of [
      [8, -12.6, -1, 1],
      [8, 12.6, -1, -1],
    ] as const)
      plain(
        layer,
        [
          [x, y],
          [x + 6 * sx, y],
          [x, y + 6 * sy],
        ],
        'metal',
        GOLD,
        1.4,
        0.6,
      );
    draw_on(layer, (pen) => {
      spot(pen, 1, 0, 9, 9, GLOW, 0.5);
      star(pen, 1, 0, 5, '#c8f4ff');
    });
  });
}
