// Griffons and great birds.
import { type Colour, darker } from '../../../tools/colour.ts';
import { type FurColours, fur } from '../../../tools/motifs.ts';
import { draw_on, type Layer } from '../../../tools/painting.ts';
import { paint_piece } from '../../../tools/piece.ts';
import { ellipse, outline, tube } from '../../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../../tools/strokes.ts';
import { body, eye } from './beast.ts';

/**
 * The three tones of feathers are split over the bird: middle for the body, tips for the head,
 * roots for the crest and the brow.
 */
export interface BirdLook {
  feathers: FurColours;
  beak: Colour;
  eye: Colour;
  /** Tufts like ears. */
  crest?: boolean;
}

export const bird =
  ({ feathers, beak, eye: iris, crest }: BirdLook) =>
  (layer: Layer) => {
    const down = (points: string, roundness: number) =>
      paint_piece(layer, outline(points), body(feathers.middle, roundness, 'hair'));
    // Begins and ends at y 104, below the picture's height of 100, so the lower edge of the breast
    // stays out of sight.
    down('-4,104 6,76 20,52 30,34 46,22 64,22 76,34 76,52 72,66 76,86 84,104', 20);
    const row = { width: 12, from: 2.2, to: 1.2 };
    // Rows climb from the breast to the neck, starting at y 92, 76, 60 and 44, while the feathers
    // shorten from 18 to 13.
    fur(
      layer,
      [
        { ...row, line: '0,92 30,88 60,90 78,94', count: 11, length: 18 },
        { ...row, line: '6,76 30,72 56,74 74,78', count: 10, length: 17 },
        { ...row, line: '14,60 34,58 54,60 70,64', count: 9, length: 15 },
        { ...row, line: '24,44 36,44 50,48 62,54', count: 8, length: 13 },
      ],
      feathers,
      7,
    );
    // Comes before the head, which then covers the foot of the tufts. The second tuft ends at y
    // -10, above the picture; wrapped in smaller it ends at 0.84 * -10 + 18 = 9.6.
    if (crest)
      for (const points of ['40,26,4 30,10,9 16,2,1', '50,22,4 44,4,9 34,-10,1'])
        paint_piece(layer, tube(points), body(feathers.roots, 4, 'hair'));
    paint_piece(layer, outline('30,46 32,30 46,19 62,19 74,28 78,38 72,48 56,54 40,54'), {
      ...body(feathers.tips, 13, 'hair'),
      relief: (pen) => {
        stroke(pen, '50,28 64,28 78,36', 5, RAISED, 1);
        // Two rows of seven short cuts. Odd numbers drop by 4, and as a row holds seven, the
        // stagger flips in the second row: feather 1 starts from 39,32 and feather 8 from 39,40.
        for (let feather = 0; feather < 14; feather++) {
          const x = 34 + (feather % 7) * 5;
          const y = 28 + Math.floor(feather / 7) * 12 + (feather % 2) * 4;
          stroke(pen, `${x + 4},${y} ${x - 2},${y + 7}`, 1.6, SUNK, 0.7);
        }
      },
    });
    // The lower half of the beak goes first, so that the upper half overlaps it.
    paint_piece(layer, outline('72,46 86,48 93,54 88,60 76,58 68,54'), {
      ...body(darker(beak, 0.2), 4),
      gloss: 0.4,
    });
    paint_piece(layer, outline('70,30 84,30 98,38 106,52 104,68,1 98,56 90,50 78,50 70,50'), {
      ...body(beak, 8),
      gloss: 0.45,
      relief: (pen) => stroke(pen, '74,34 90,38 101,52', 4, RAISED, 0.7),
      paint: (pen) => {
        spot(pen, 104, 62, 12, 14, darker(beak, 0.65), 0.8);
        fill(pen, ellipse(81, 37, 2.6, 1.3, 0.4), '#3a1c14');
      },
    });
    eye(layer, 62, 36, 4.6, iris);
    // Follows the eye, because the brow has to lie over the lid that eye draws.
    draw_on(layer, (pen) =>
      stroke(pen, '50,29 62,29 76,36', 3.4, darker(feathers.roots, 0.3), 1, [0.3, 0.5]),
    );
  };
