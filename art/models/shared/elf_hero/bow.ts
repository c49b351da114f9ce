// The great bow with its string.
import type { Colour } from '../../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../../tools/painting.ts';
import { paint_piece } from '../../../tools/piece.ts';
import { type Matrix, move_point, place, tube } from '../../../tools/shapes.ts';
import { SUNK, stroke } from '../../../tools/strokes.ts';
import { at_each } from '../details.ts';
import { fingers, palm, thumb } from '../hands.ts';
import { leaf } from '../leaf.ts';
import { DARK_HIDE, GLOVE, gilt, hide } from './stuff.ts';

const WOOD = '#a4622c';

export const HALF = 89;

/** x of the string, measured from the grip: the string is behind it. */
export const BRACE = -23;

/** Paints one limb of the bow: it bends back and then forward again, and ends in a golden leaf. */
export function bow_limb(layer: Layer, space: Matrix, side: 1 | -1, wood: Colour = WOOD) {
  draw_within(layer, space, () =>
    draw_within(layer, [1, 0, 0, side, 0, 0], () => {
      const spine = '0,0,8.4 3,-18,8.6 1,-38,7.4 -9,-58,6.2 -19,-74,5.4 -23,-86,4.8 -18,-98,3.4';
      leaf(layer, [-21, -92], [-3, -114], 10, '#e0b040', {
        material: 'metal',
        tip: '#fff0a0',
        bend: -0.12,
        lip: { width: 0.7, opacity: 0.6 },
      });
      paint_piece(layer, tube(spine, 8), {
        material: 'wood',
        colour: wood,
        roundness: 4.2,
        outline: 1.2,
        lip: { width: 0.9, opacity: 0.45, colour: '#ffe0a8' },
        relief_height: 1.6,
        relief_blur: 0.2,
        relief: (pen) => stroke(pen, '1,0 4,-18 2,-38 -8,-58 -18,-74 -22,-86', 1.4, SUNK, 0.8, [1, 0.2]),
        // Two woods: pale on the back, red on the belly.
        paint: (pen) => {
          stroke(
            pen,
            '3,0 6.4,-18 4.4,-38 -6,-58.6 -16.4,-75 -20.6,-86 -17,-97',
            2.8,
            '#f0cd8c',
            1,
            [1, 0.6],
          );
          stroke(pen, '-3,0 0,-18 -2,-38 -12,-57 -22,-74 -25,-86', 1.8, '#6e2f18', 0.8, [1, 0.3]);
        },
      });
      // Bindings of gold wire.
      at_each(layer, '1,-38,-0.3 -0.4,-42.6,-0.36 -19.6,-77,-0.4', () =>
        paint_piece(layer, tube('-4.4,1.2,2.8 0,0,3.2 4.4,-1.4,2.8', 5), { ...gilt, roundness: 1.4 }),
      );
    }),
  );
}

/** Paints the grip, and the fingers of the far hand around it. */
export function bow_grip(layer: Layer, space: Matrix, size = 0.82) {
  draw_within(layer, space, () => {
    paint_piece(layer, tube('0.6,-14,9 -0.4,0,8.4 0.6,14,9', 8, false), {
      ...hide,
      colour: DARK_HIDE,
      roundness: 4,
      outline: 1,
    });
    for (const y of [-14, 14]) paint_piece(layer, tube(`-5,${y},3.6 6,${y},3.6`, 5), gilt);
    draw_within(layer, place(0, 0, 0, size), () => {
      fingers(layer, GLOVE);
      thumb(layer, GLOVE);
    });
  });
}

export const bow_palm = (layer: Layer, space: Matrix, size = 0.82) =>
  draw_within(layer, space, () => draw_within(layer, place(0, 0, 0, size), () => palm(layer, GLOVE)));

/**
 * Draws half of the string, from the tip of a limb to the middle of the string. `aside` shifts it out of the middle of
 * its picture.
 */
export function half_string(layer: Layer, space: Matrix, side: 1 | -1, aside = 0) {
  draw_on(layer, (pen) => {
    const x = BRACE + side * aside;
    const line = [move_point(space, [x, -HALF * side]), move_point(space, [x, aside && -0.8 * side])];
    stroke(pen, line, aside ? 1.7 : 2.3, '#4a3a2c', 0.9, [1, 1]);
    stroke(pen, line, aside ? 1.1 : 1.3, '#fff8e0', 1, [1, 1]);
  });
}
