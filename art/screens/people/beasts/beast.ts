// What the heads of all beasts share. They look to the right, in a picture 120 units wide and 100 high.
import { type Colour, darker } from '../../../tools/colour.ts';
import {
  draw_on,
  draw_within,
  type Layer,
  merge_layers,
  new_painting,
  paint_layer,
} from '../../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../../tools/piece.ts';
import { ellipse, tube } from '../../../tools/shapes.ts';
import { fill, SUNK, spot, stroke } from '../../../tools/strokes.ts';

/**
 * Takes the layer it draws on as an argument and returns nothing, so one paint can wrap another,
 * as smaller does, or call one, as tiger does with what it wears.
 */
export type Paint = (layer: Layer) => void;

export const paint_beast = (paint: Paint) => {
  const painting = new_painting(0, 0, 120, 100, 3.6);
  paint_layer(painting, 'beast', { shadow: 0 }, paint);
  return merge_layers(painting);
};

/**
 * Callers spread the result and then override single fields, so an override must come after the
 * spread. Gloss is 0.12 for leather alone; other materials pass undefined here.
 */
export const body = (
  colour: Colour,
  roundness = 12,
  material: PieceStyle['material'] = 'leather',
): PieceStyle => ({
  material,
  colour,
  roundness,
  outline: 1.3,
  gloss: material === 'leather' ? 0.12 : undefined,
  relief_height: 5,
  relief_blur: 0.6,
});

/**
 * Every measure is a multiple of size, and parts go on from back to front. Size 4 gives a rim of 4
 * by 3.12 and a round pupil of radius 1.6, while a slit is 0.72 by 2.64.
 */
export function eye(
  layer: Layer,
  x: number,
  y: number,
  size: number,
  iris: Colour,
  pupil: 'round' | 'slit' = 'round',
) {
  draw_on(layer, (pen) => {
    spot(pen, x, y, size * 2.2, size * 1.8, '#1a0f1c', 0.75);
    fill(pen, ellipse(x, y, size, size * 0.78), darker(iris, 0.5));
    // Sits lower than the dark rim, which leaves 0.28 of size showing above the iris and only 0.08
    // below it.
    fill(pen, ellipse(x, y + size * 0.1, size * 0.8, size * 0.6), iris);
    fill(
      pen,
      pupil === 'slit' ? ellipse(x, y, size * 0.18, size * 0.66) : ellipse(x, y, size * 0.4),
      '#0d0a14',
    );
    fill(pen, ellipse(x - size * 0.3, y - size * 0.3, size * 0.2), '#ffffff');
    stroke(
      pen,
      `${x - size * 1.3},${y} ${x - size * 0.2},${y - size} ${x + size * 1.3},${y - size * 0.1}`,
      size * 0.5,
      '#1a0f18',
      1,
      [0.3, 0.3],
    );
  });
}

/**
 * Points are "x,y,width" groups parted by single spaces. The relief reads the width, so a point
 * before the last one must not leave it out.
 */
export const horn = (layer: Layer, points: string, colour: Colour) =>
  paint_piece(layer, tube(points, 10), {
    ...body(colour, 4, 'bone'),
    relief: (pen) => {
      const line = points.split(' ').map((point) => point.split(',').map(Number));
      // The last point is dropped because it has no next point to pair with; index + 1 would run
      // past the end.
      line.slice(0, -1).forEach(([x, y, width], index) => {
        const [next_x, next_y] = line[index + 1];
        // From 70,26 with width 10 towards 90,18, share 0.4 lands on 78,22.8 and cuts a ridge from
        // 73,19.47 to 83,26.13. The width is the one at the start of the stretch.
        for (const share of [0.15, 0.4, 0.65, 0.9]) {
          const at_x = x + (next_x - x) * share;
          const at_y = y + (next_y - y) * share;
          stroke(
            pen,
            `${at_x - width / 2},${at_y - width / 3} ${at_x + width / 2},${at_y + width / 3}`,
            1.2,
            SUNK,
            0.6,
            [1, 1],
          );
        }
      });
    },
  });

/** Paints a beast smaller, which leaves room for a horn above it. */
export const smaller =
  (paint: Paint): Paint =>
  (layer) =>
    draw_within(layer, [0.84, 0, 0, 0.84, 4, 18], () => paint(layer));
