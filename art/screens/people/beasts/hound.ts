// Wolves, jackals and hounds of fire.
import { type Colour, darker } from '../../../tools/colour.ts';
import { draw_on, type Layer } from '../../../tools/painting.ts';
import { paint_piece } from '../../../tools/piece.ts';
import { ellipse, outline, tube } from '../../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../../tools/strokes.ts';
import { body, eye, type Paint } from './beast.ts';

/**
 * Builds painters for a hound's head in profile, facing right, and for a collar it can wear.
 * `hound` takes the look first and returns a function that paints on a layer given later. All
 * parts share one coordinate space and are laid from back to front: far ear, neck, lower jaw,
 * head, upper teeth, eye, near ear and last `wears`. Later pieces hide earlier ones, so moving a
 * step changes what shows. `gold_collar` returns a `Paint`, which fits straight into `wears`.
 */
export interface HoundLook {
  coat: Colour;
  muzzle: Colour;
  eye: Colour;
  /** True for tall ears that stand up; others lie back. */
  tall_ears?: boolean;
  /**
   * Opens the mouth as well: the lower jaw and the dark gap are painted only when this is set.
   * Without it, just the mouth line in the relief of the head remains.
   */
  teeth?: boolean;
  /** What the head wears, painted last. */
  wears?: Paint;
}

/**
 * The colour `eye` is renamed to `iris` here, since under its own name it would hide the imported
 * function `eye` that is called further down.
 */
export const hound =
  ({ coat, muzzle, eye: iris, tall_ears, teeth, wears }: HoundLook) =>
  (layer: Layer) => {
    const skin = body(coat, 12, 'hair');
    // `x` shifts the whole ear, tip and inner side included, so both ears have the same shape, 12
    // units apart. The far one gets the larger `shade` and so recedes behind the head.
    const ear = (x: number, shade: number) => {
      const shape = tall_ears
        ? `${x - 7},30 ${x - 10},4 ${x - 4},-18,1 ${x + 6},2 ${x + 8},26`
        : `${x - 6},30 ${x - 24},20 ${x - 34},8,1 ${x - 8},10 ${x + 8},24`;
      paint_piece(layer, outline(shape), {
        ...skin,
        colour: darker(coat, shade),
        roundness: 5,
        paint: (pen) => spot(pen, x - 2, 10, 6, 16, darker(muzzle, 0.3, '#5a2030'), 0.7),
      });
    };
    ear(54, 0.3);
    paint_piece(layer, tube('-4,118,72 14,80,50 32,56,38 44,46,32'), {
      ...skin,
      relief: (pen) => {
        // The remainders scatter the hairs without chance, so each painting gets the same coat.
        // Hair 5 starts at x 65 % 50 = 15 and y 58 + 85 % 40 = 63, then runs 6 to the left and 12
        // down, to 9,75. Odd hairs are raised and even ones sunk.
        for (let hair = 0; hair < 22; hair++)
          stroke(
            pen,
            `${(hair * 13) % 50},${58 + ((hair * 17) % 40)} ${((hair * 13) % 50) - 6},${70 + ((hair * 17) % 40)}`,
            2,
            hair % 2 ? RAISED : SUNK,
            0.6,
          );
      },
    });
    if (teeth) {
      paint_piece(layer, outline('52,60 70,66 90,64,1 90,71 74,77 54,74'), {
        ...skin,
        colour: darker(coat, 0.2),
        roundness: 5,
      });
      // Lies on the jaw but below the head, whose lower edge then cuts off the top of the gap.
      draw_on(layer, (pen) => fill(pen, outline('56,58 92,58 90,65 68,67'), '#5a1420'));
      // These teeth point up to y 59, while the edge of the head runs at about y 61 to 63 here.
      // They must come before the head, so that it covers their tips.
      for (const x of [70, 78, 86])
        paint_piece(layer, outline(`${x - 1.8},66,1 ${x},59,1 ${x + 2},66,1`), {
          ...body('#f3ead0', 1.4, 'bone'),
          outline: 0.7,
        });
    }
    paint_piece(
      layer,
      outline('26,44 32,28 46,20 60,24 68,34 84,40 100,44 104,50 101,57 86,61 70,63 54,66 38,62'),
      {
        ...skin,
        relief: (pen) => {
          stroke(pen, '46,28 58,29 68,38 92,44', 5, RAISED, 0.7);
          // The hollow in which the eye is set later, at 59,39. Move both together.
          spot(pen, 58, 40, 6, 4, SUNK, 0.8);
          spot(pen, 44, 52, 11, 8, RAISED, 0.5);
          stroke(pen, '66,56 82,55 98,54', 1.8, SUNK, 1, [0.3, 1]);
        },
        paint: (pen) => {
          spot(pen, 84, 56, 26, 8, muzzle, 0.8);
          fill(pen, ellipse(101, 46.6, 4.4, 3.6, 0.3), '#1a1018');
          spot(pen, 99.6, 45.4, 1.6, 1, '#ffffff', 0.8);
        },
      },
    );
    // The upper teeth come after the head because their roots at y 58 lie on it, while the tips
    // hang down to y 66 over the gap. Their places differ from those of the lower teeth, so the
    // two rows interlock.
    if (teeth)
      for (const x of [72, 82, 93])
        paint_piece(layer, outline(`${x - 2},58,1 ${x},66,1 ${x + 2.2},58,1`), {
          ...body('#f8f0d8', 1.4, 'bone'),
          outline: 0.7,
        });
    eye(layer, 59, 39, 3.6, iris);
    ear(42, 0.06);
    wears?.(layer);
  };

/** Rows of metal around the neck of a hound. */
export const gold_collar =
  (gold: Colour, stones: Colour): Paint =>
  (layer) => {
    [gold, stones, gold].forEach((colour, row) => {
      // Each row lies 10 lower than the one before, and its left end reaches 6 further out, as the
      // neck widens downwards: the first starts at 4,66, the second at -2,76, the third at -8,86.
      const y = 74 + row * 10;
      paint_piece(layer, tube(`${4 - row * 6},${y - 8},10 ${28 - row * 3},${y + 8},10 ${54},${y + 2},9`), {
        ...body(colour, 5, 'metal'),
        outline: 1,
      });
    });
  };
