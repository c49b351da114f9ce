// Hair made of tresses: bent bands of many strands that shine where they turn to the light.
import { type Colour, darker, lighter } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import { line_through, type Point, type Points, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { FACE_LINE } from '../faces/face.ts';

/** Widths from root to tip, as shares of the full width. */
const TAPERS = {
  lock: [0.3, 0.8, 1, 0.95, 0.66, 0],
  band: [0.7, 0.95, 1, 0.95, 0.8, 0.3],
  blunt: [0.5, 0.9, 1, 1, 1, 0.95],
} as const;

export type Taper = keyof typeof TAPERS;

const share_at = (taper: Taper, t: number) => {
  const shares = TAPERS[taper];
  const along = t * (shares.length - 1);
  const from = Math.min(shares.length - 2, Math.floor(along));
  return shares[from] + (shares[from + 1] - shares[from]) * (along - from);
};

interface TressStyle {
  colour: Colour;
  /** The colour of the whole head of hair, from which all outlines get theirs. */
  base: Colour;
  taper?: Taper;
  line?: number;
  shadow?: number;
}

export function tress(layer: Layer, points: Points<Point>, width: number, style: TressStyle) {
  const { colour, base, taper = 'lock', line = FACE_LINE * 0.8, shadow = 0.34 } = style;
  const middle = line_through(points, 6);
  const last = middle.length - 1;
  /** Returns a line that runs along the tress. `side` is -0.5 at its left edge and 0.5 at its right one. */
  const strand = (side: number): Point[] =>
    middle.map(([x, y], index) => {
      const before = middle[Math.max(0, index - 1)];
      const after = middle[Math.min(last, index + 1)];
      const length = Math.hypot(after[0] - before[0], after[1] - before[1]) || 1;
      const across = (side * width * share_at(taper, index / last)) / length;
      return [x + (after[1] - before[1]) * across, y - (after[0] - before[0]) * across];
    });
  const count = Math.max(4, Math.round(width / 2));
  const random = seeded_random(Math.round(Math.abs(middle[last][0] * 31 + middle[last][1] * 17 + width)));
  const strands = Array.from({ length: count }, (_, index) => ({
    points: strand((index + 0.2 + random() * 0.6) / count - 0.5).filter(
      (_, step) => step % 3 === 0 || step === last,
    ),
    size: (width / count) * (0.5 + random() * 0.9),
    chance: random(),
  }));
  paint_piece(
    layer,
    tube(
      middle.map(([x, y], index) => [x, y, width * share_at(taper, index / last)]),
      1,
      taper !== 'blunt',
    ),
    {
      material: 'hair',
      colour,
      roundness: width * 0.55,
      bulge: 0.85,
      outline: line,
      outline_colour: darker(base, 0.72),
      shadow,
      shadow_blur: 1.8,
      relief_height: 1.8,
      relief_blur: 0.5,
      relief: (pen) => {
        for (const { points, size, chance } of strands)
          stroke(pen, points, size, chance < 0.5 ? SUNK : RAISED, 0.5, [0.3, 0.1]);
      },
      paint: (pen) => {
        for (const { points, size, chance } of strands) {
          const tone = chance < 0.45 ? darker(colour, 0.42) : lighter(colour, 0.3, '#f0b070');
          stroke(pen, points, size * 0.8, tone, 0.2 + 0.3 * random(), [0.3, 0.1]);
        }
        // Light lies across all strands where the hair bends down from the crown.
        for (const { points, size } of strands) {
          const from = Math.floor(points.length * (0.1 + random() * 0.14));
          const shining = points.slice(from, from + 3 + Math.floor(random() * 2));
          if (shining.length > 2) stroke(pen, shining, size * 1.3, lighter(colour, 0.6, '#fff0d8'), 0.4);
        }
      },
    },
  );
}
