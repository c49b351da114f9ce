// Snow on things: caps on rocks and shrubs, and the drift in which they stand.
import type { Layer } from '../../tools/painting.ts';
import { draw_on } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import { type CurvePoint, outline } from '../../tools/shapes.ts';
import { spot } from '../../tools/strokes.ts';

export const SNOW: PieceStyle = {
  material: 'snow',
  colour: '#e9f0f8',
  roundness: 7,
  outline: 0.8,
  outline_colour: '#6d8bb8',
  shadow: 0.45,
  shadow_blur: 1.4,
  rim: 0.12,
  brush: 0.6,
};

export function paint_snow_cap(layer: Layer, points: readonly CurvePoint[], roundness = 7) {
  paint_piece(layer, outline(points), { ...SNOW, roundness });
}

/** Paints a drift that hides where a thing meets the ground. It fades out below. */
export function paint_drift(layer: Layer, half_width: number, y: number) {
  const random = seeded_random(half_width);
  draw_on(layer, (pen) => {
    for (let index = 0; index < 9; index++) {
      const across = ((index + 0.5) / 9) * 2 - 1;
      const down = y + 3 + (1 - across * across) * half_width * 0.05;
      const high = half_width * (0.085 + 0.05 * random());
      const colour = index < 4 ? '#f3f7fc' : '#dde8f5';
      spot(pen, across * half_width * 0.86, down, half_width * 0.26, high, colour, 0.95);
    }
  });
}
