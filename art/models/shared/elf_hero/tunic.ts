// Mail of enamelled leaves, a pointed skirt, and the belt.
import { type Colour, mix } from '../../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../../tools/painting.ts';
import { paint_piece } from '../../../tools/piece.ts';
import { ellipse, outline, type Point, type Polygon, place } from '../../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../../tools/strokes.ts';
import { cloth, GOLD, GREEN, gilt, hide } from './stuff.ts';

/** Paints the skirt of the tunic, which is pointed like leaves and edged with gold. */
export function skirt(
  layer: Layer,
  shape: Polygon,
  hem: string,
  folds: readonly string[],
  colour: Colour = GREEN,
) {
  paint_piece(layer, shape, {
    ...cloth,
    colour,
    roundness: 9,
    relief_height: 8,
    relief_blur: 0.9,
    relief: (pen) => {
      for (const fold of folds) {
        stroke(pen, fold, 6.4, RAISED, 0.8, [0.2, 0.7]);
        const beside = fold.split(' ').map((point) => point.split(',').map(Number));
        stroke(
          pen,
          beside.map(([x, y], index): Point => [x + 4 + index, y]),
          3.6,
          SUNK,
          1,
          [0.1, 0.7],
        );
      }
    },
    paint: (pen) => {
      spot(pen, 6, -108, 44, 13, '#0c2c34', 0.7);
      stroke(pen, hem, 3, GOLD, 1, [1, 1]);
    },
  });
}

/**
 * Paints rows of small green enamel leaves, the lowest row first. `row_at` returns the middle, the height and half the
 * width of a row.
 */
export function leaf_mail(
  layer: Layer,
  rows: number,
  row_at: (row: number) => readonly [x: number, y: number, half: number],
  size = 1,
) {
  for (let row = rows - 1; row >= 0; row--) {
    const [middle, y, half] = row_at(row);
    const step = 7.6 * size;
    for (let x = -half + (row % 2 ? step / 2 : 0); x <= half + 0.5; x += step) {
      const share = x / half;
      draw_within(layer, place(middle + x, y - 2.6 * share * share, -share * 0.2, size), () =>
        paint_piece(layer, outline('-4.2,-5 0,-7 4.2,-5 4.5,1 0,9,1 -4.5,1'), {
          material: 'leather',
          colour: mix('#4aa84c', '#1d6b48', 0.35 + 0.4 * share + 0.12 * ((row + Math.round(x)) % 2)),
          roundness: 3.6,
          gloss: 0.5,
          outline: 0.8,
          outline_colour: '#0c2c2a',
          shadow: 0.45,
          lip: { width: 0.8, opacity: 0.6, colour: '#dcffa0' },
          relief_height: 1.8,
          relief: (pen) => stroke(pen, '0,-5 0,8', 1.4, RAISED, 1, [1, 0.2]),
        }),
      );
    }
  }
}

/** Draws the light and shade of the whole chest over its many small leaves. A spot with a strength below 0 is dark. */
export const chest_form = (
  layer: Layer,
  spots: readonly (readonly [
    x: number,
    y: number,
    half_width: number,
    half_height: number,
    strength: number,
    turn?: number,
  ])[],
) =>
  draw_on(
    layer,
    (pen) => {
      for (const [x, y, half_width, half_height, strength, turn] of spots)
        spot(
          pen,
          x,
          y,
          half_width,
          half_height,
          strength < 0 ? '#0c1834' : '#f4ffb0',
          Math.abs(strength),
          turn,
        );
    },
    'source-atop',
  );

/** Paints a belt with a golden buckle, from the back to the front of a waist; it sags in the middle. */
export function leather_belt(
  layer: Layer,
  [left, right]: readonly [number, number],
  y: number,
  buckle: number,
  size = 1,
) {
  const middle = (left + right) / 2;
  const half = 4.6 * size;
  const shape = outline(
    `${left},${y - half},1 ${middle},${y - half + 4.4} ${right},${y - half},1 ${right + 1},${y} ${right},${y + half},1 ${middle},${y + half + 5} ${left},${y + half},1 ${left - 1},${y}`,
  );
  paint_piece(layer, shape, {
    ...hide,
    colour: '#6b3d22',
    roundness: 3.4,
    paint: (pen) => {
      for (const down of [-half + 1.4, half - 1])
        stroke(
          pen,
          `${left - 1},${y + down} ${middle},${y + down + 4.6} ${right + 1},${y + down}`,
          0.9,
          GOLD,
          0.9,
          [1, 1],
        );
    },
  });
  draw_within(layer, place(buckle, y + 4, 0.05, size), () => {
    paint_piece(layer, outline('0,-8,1 6,-4 6,4 0,8,1 -6,4 -6,-4'), { ...gilt, roundness: 3 });
    paint_piece(layer, ellipse(0, 0, 2.6, 3.4), {
      ...hide,
      colour: '#4fd06a',
      gloss: 1,
      roundness: 2.4,
      outline: 0.6,
    });
  });
}
