// Minotaurs, and larger beasts with horns.
import { type Colour, darker } from '../../../tools/colour.ts';
import { type FurColours, fur } from '../../../tools/motifs.ts';
import type { Layer } from '../../../tools/painting.ts';
import { paint_piece } from '../../../tools/piece.ts';
import { ellipse, outline } from '../../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../../tools/strokes.ts';
import { body, eye, horn } from './beast.ts';

/**
 * Without ring or tusks those pieces are skipped. The coat gives its roots to the body and its
 * middle tone to the head and, darkened, to the ear.
 */
export interface BullLook {
  coat: FurColours;
  muzzle: Colour;
  horns: Colour;
  eye: Colour;
  ring?: Colour;
  tusks?: boolean;
}

export const bull =
  ({ coat, muzzle, horns, eye: iris, ring, tusks }: BullLook) =>
  (layer: Layer) => {
    // The far horn is darker and comes first, so the body and head hide its foot. The near horn
    // waits until the head is done.
    horn(layer, '70,26,10 90,18,9 100,4,6 96,-10,1', darker(horns, 0.2));
    paint_piece(
      layer,
      outline('-6,106 -2,70 14,44 34,28 60,30 78,54 84,80 86,106'),
      body(coat.roots, 20, 'hair'),
    );
    // Shared by the rows below. A row spreads it first, so the shortest one can replace the count
    // of 12 with 9.
    const row = { count: 12, length: 19, width: 13, from: 2.4, to: 1 };
    fur(
      layer,
      [
        { ...row, line: '-2,88 26,86 56,88 84,92' },
        { ...row, line: '2,70 26,68 52,72 78,78' },
        { ...row, line: '10,52 28,50 46,54 60,62', count: 9 },
      ],
      coat,
      13,
    );
    paint_piece(
      layer,
      outline('26,38 34,22 50,15 66,17 78,27 84,42 92,54 97,66 92,78 78,83 64,79 54,66 40,60 30,52'),
      {
        ...body(coat.middle, 14, 'hair'),
        relief: (pen) => {
          stroke(pen, '46,30 60,32 70,38', 6, RAISED, 1);
          stroke(pen, '74,32 82,44 90,58', 5, RAISED, 0.6);
          // The hollow for the eye, which is set at 63,41 further down; move the two together.
          spot(pen, 63, 42, 7, 5, SUNK, 0.8);
          spot(pen, 48, 50, 10, 9, RAISED, 0.4);
        },
      },
    );
    // Lies over the front of the head, so the mouth and nostrils belong to this piece and not to
    // the head.
    paint_piece(layer, outline('70,62 82,55 94,58 101,68 98,79 86,85 72,81 65,72'), {
      ...body(muzzle, 9),
      relief: (pen) => stroke(pen, '74,79 86,75 97,76', 2.4, SUNK, 1, [0.6, 0.6]),
      paint: (pen) => {
        for (const [x, y] of [
          [79, 66],
          [94, 66],
        ])
          fill(pen, ellipse(x, y, 3.2, 2.2, 0.4), '#1a0f18');
      },
    });
    // Ellipse and hole share a centre, and 6 - 3.6 and 7 - 4.6 both leave a band 2.4 wide. It must
    // follow the muzzle to hang in front of it.
    if (ring)
      paint_piece(layer, ellipse(88, 77, 6, 7), {
        ...body(ring, 1.6, 'metal'),
        holes: [ellipse(88, 77, 3.6, 4.6)],
      });
    // Tusks rise from y 80 to a tip at y 66. For x 74 the foot runs from 71 to 77.4, for x 97 from
    // 94 to 100.4, which leaves the span of the ring, 82 to 94, free.
    if (tusks)
      for (const x of [74, 97])
        paint_piece(
          layer,
          outline(`${x - 3},80,1 ${x - 2},66,1 ${x + 3.4},80,1`),
          body('#f0e6c8', 2, 'bone'),
        );
    eye(layer, 63, 41, 3.8, iris);
    // Painted over the finished head, unlike the far horn, so its thick end of 14 stays in view.
    horn(layer, '38,28,14 16,26,12 2,10,8 4,-10,1', horns);
    paint_piece(layer, outline('34,38 16,40 8,50,1 24,54 38,46'), {
      ...body(darker(coat.middle, 0.15), 4, 'hair'),
    });
  };
