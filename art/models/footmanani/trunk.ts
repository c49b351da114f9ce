// The swordsman's belt, and his red coat with the tower of his lord over the mail.
import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { BLUE, CRIMSON, GOLD, mail, TRIM, tower } from './colours.ts';

/**
 * Paints the trunk from the inside outwards: a strip of mail, the coat over it, the tower on the
 * breast, and last the belt, which covers the coat at the waist. Everything goes onto the same
 * layer in body coordinates, so the order of the calls is the stacking order. The folds, the gold
 * hem and the belt are fitted to each other by fixed numbers, and a new outline for one means new
 * numbers for the others.
 */
export function torso(layer: Layer) {
  // Mail shows below the surcoat.
  paint_piece(
    layer,
    outline('-13,-98 22,-98 27,-82 30,-68 18,-70 6,-66 -8,-62 -15,-60 -15,-78'),
    mail(2, -78, 42, 4.2, 0.05),
  );
  // The hem is cut in points. At x 9 it rises to -72, above the lower edge of the mail, so the
  // mail shows in the notch; at x -4 it hangs down to -54 and hides it.
  const surcoat = outline(
    '-3,-146 17,-148 27,-141 30.6,-126 29,-110 25,-98 27,-84 30.2,-68,1 25,-66 20,-58,1 14,-66 9,-72,1 3,-62 -4,-54,1 -10,-60 -16.4,-58,1 -15.6,-78 -12.4,-98 -16,-114 -16,-134',
  );
  paint_piece(layer, surcoat, {
    material: 'cloth',
    colour: CRIMSON,
    roundness: 15,
    relief_height: 7,
    relief_blur: 0.9,
    lip: { width: 1.1, opacity: 0.3, colour: '#ffb0a0' },
    relief: (pen) => {
      spot(pen, 0, -126, 15, 13, RAISED, 0.45);
      spot(pen, 25, -126, 9, 12, RAISED, 0.45);
      stroke(pen, '-20,-97 6,-93 34,-98', 8, SUNK, 0.7, [1, 1]);
      // Each pair is a raised fold and the hollow to its right. They begin at the lower edge of
      // the belt, as if the cloth were gathered there.
      for (const [ridge, valley] of [
        ['-10,-94 -16,-78 -19,-58', '-5,-92 -10,-78 -12,-56'],
        ['1,-92 -2,-76 -5,-56', '8,-92 9,-80 10,-68'],
        ['15,-92 19,-78 23,-60', '21,-94 26,-80 30,-66'],
      ]) {
        stroke(pen, ridge, 5, RAISED, 0.85, [0.2, 1]);
        stroke(pen, valley, 3.6, SUNK, 0.9, [0.2, 1]);
      }
      stroke(pen, '-16,-108 -6,-104 4,-106', 3, SUNK, 0.7);
      stroke(pen, '32,-110 24,-105 16,-106', 3, SUNK, 0.7);
    },
    paint: (pen) => {
      // The gold band repeats the hem a few units higher: the notch at 9,-72 becomes 10,-76.6. Its
      // ends run out past both sides of the coat, so it has no visible start.
      stroke(
        pen,
        '-28,-62.6 -12,-65 -4,-59 5,-66 10,-76.6 17,-70 22,-63 30,-71.6 40,-72',
        2.8,
        GOLD,
        1,
        [1, 1],
      );
      spot(pen, -12, -76, 14, 20, '#56101e', 0.6);
      spot(pen, 26, -112, 12, 22, '#56101e', 0.35);
    },
  });
  // The tower is squeezed more in width (0.62) than in height (0.72), since the breast is seen at
  // an angle.
  draw_within(layer, [0.62, 0.04, 0, 0.72, 14.4, -119], () => tower(layer, 1));
  belt(layer);
}

/**
 * The band sags in the middle: its lower edge lies at -94.4 on both sides and at -89.6 at x 6.
 */
export function belt(layer: Layer) {
  paint_piece(layer, outline('-14,-101.4,1 6,-97 26,-101.4,1 26,-94.4,1 6,-89.6 -14,-94.4,1'), {
    material: 'leather',
    colour: '#4a2a1c',
    roundness: 3.2,
    outline: 1,
  });
  // The rivets follow that sag: x 2 gives y -94.68 and x -10 gives -96.72. The gap between 2 and
  // 21.4 leaves room for the buckle.
  for (const x of [-10, -4, 2, 21.4]) rivet(layer, x, -94 - Math.abs(x - 6) * 0.17, 1.4);
  paint_piece(layer, ellipse(12.4, -93.6, 6, 6.4), { ...TRIM, roundness: 4, outline: 1 });
  paint_piece(layer, ellipse(12.4, -93.6, 3, 3.2), {
    material: 'metal',
    colour: BLUE,
    roundness: 3,
    outline: 0.6,
  });
}
