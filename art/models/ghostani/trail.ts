// The streak of mist that the spirit leaves behind him when he rushes through the air.
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { type Point, place } from '../../tools/shapes.ts';
import { stroke } from '../../tools/strokes.ts';

/**
 * Where the streak begins, and by how many degrees its picture is turned. The streak hangs from the picture's upper
 * edge.
 */
export const TRAIL_AT: Point = [0, -132];
export const TRAIL_TURN = 84;

/**
 * For each picture: where the streak begins and ends, and how opaque it is. The last one hangs in the air for a moment.
 */
const STEPS = [
  { from: 14, to: 66, opacity: 0.7 },
  { from: 14, to: 110, opacity: 0.85 },
  { from: 14, to: 150, opacity: 0.95 },
  { from: 14, to: 177, opacity: 1 },
  { from: 70, to: 172, opacity: 0.45 },
] as const;
/** For each line of mist: its place across the picture, its length and its width. */
const STREAKS = [
  [-6, 0.7, 11],
  [34, 0.78, 12],
  [4, 0.95, 15],
  [24, 0.9, 14],
  [14, 1, 16],
] as const;

export const trail = (step: number) => (layer: Layer) => {
  const { from, to, opacity } = STEPS[step];
  draw_within(layer, place(...TRAIL_AT, (TRAIL_TURN * Math.PI) / 180), () =>
    draw_on(layer, (pen) => {
      const line = (x: number, long: number, sway: number): Point[] =>
        [0, 0.25, 0.5, 0.75, 1].map((t) => [x + sway * Math.sin(t * 5 + x), from + (to - from) * long * t]);
      for (const [x, long, width] of STREAKS)
        stroke(pen, line(x, long, 3), width, '#5f86b4', 0.42 * opacity, [from > 50 ? 0 : 0.7, 0]);
      for (const [x, long, width] of STREAKS)
        stroke(pen, line(x, long * 0.9, 3), width * 0.45, '#c8fff2', 0.6 * opacity, [from > 50 ? 0 : 0.8, 0]);
    }),
  );
};
