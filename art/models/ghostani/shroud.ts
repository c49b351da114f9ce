// The worn cloth of the spirit, and its colours.
import { darker, lighter } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import type { Point, Polygon } from '../../tools/shapes.ts';
import { RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { bone_line } from '../shared/flesh.ts';

export const SHROUD = '#7c9cbc';
export const LINING = '#1c2844';
export const LIGHT = '#9cffe4';
export const BONE = '#cdf6ea';
export const IRON = '#8088a0';
export const DARK_LINE = '#161c3a';

export interface ClothStyle extends Partial<PieceStyle> {
  /** Each fold runs from where the cloth is held to the hem, and widens on its way. The last number is its width. */
  folds: readonly (readonly [line: string | readonly Point[], width: number])[];
}

/** Worn cloth. Its folds must differ in length, width and distance, or it looks like corduroy. */
export function cloth(layer: Layer, shape: Polygon, { folds, ...style }: ClothStyle) {
  const colour = style.colour ?? SHROUD;
  const moved = (line: string | readonly Point[], by: number): Point[] =>
    (typeof line === 'string' ? line.split(' ').map((point) => point.split(',').map(Number)) : line).map(
      ([x, y]) => [x + by, y + by * 0.5] as const,
    );
  paint_piece(layer, shape, {
    material: 'cloth',
    colour,
    roundness: 9,
    relief_height: 9,
    relief_blur: 1,
    outline: 1.2,
    outline_colour: DARK_LINE,
    rim: 0.8,
    lip: { width: 0.9, opacity: 0.45, colour: '#e4fff8' },
    ...style,
    relief: (pen) => {
      for (const [line, width] of folds) {
        stroke(pen, moved(line, width * 0.5), width * 1.2, SUNK, 0.9, [0, 0.9]);
        stroke(pen, moved(line, -width * 0.3), width, RAISED, 0.9, [0, 0.9]);
      }
    },
    paint: (pen) => {
      for (const [line, width] of folds) {
        stroke(pen, moved(line, width * 0.6), width * 0.8, darker(colour, 0.55, '#2a2a6a'), 0.45, [0, 0.8]);
        stroke(pen, moved(line, -width * 0.5), width * 0.5, lighter(colour, 0.5, '#dcfff6'), 0.5, [0, 0.6]);
      }
      style.paint?.(pen);
    },
  });
}

/** A strip of the shroud that floats along a spine and ends in torn points. */
export function strip(
  layer: Layer,
  spine: string,
  seed: number,
  style: Partial<PieceStyle> = {},
  fold_count = 3,
) {
  const random = seeded_random(seed * 41 + 3);
  const { before, behind, last, at } = bone_line(spine);
  const across = (index: number, share: number) => share * (share > 0 ? before[index] : behind[index]);
  const side = (way: number) => before.map((_, index): Point => at(index, across(index, way)));
  const hem = Array.from({ length: 5 }, (_, index): Point => {
    const reach = index % 2 ? -3 - 8 * random() : 5 + 13 * random();
    return at(last, across(last, 1 - index / 2), reach);
  });
  const folds = Array.from({ length: fold_count }, (_, index) => {
    const from = -0.8 + (1.6 * (index + 0.2 + 0.6 * random())) / fold_count;
    const start = Math.floor(last * 0.3 * random());
    const end = Math.floor(last * (0.72 + 0.28 * random()));
    const line = [0, 0.33, 0.66, 1].map((t) => {
      const at_index = Math.round(start + (end - start) * t);
      return at(at_index, across(at_index, from + 0.25 * t * (random() - 0.3)));
    });
    const middle = Math.floor(last / 2);
    return [line, (before[middle] + behind[middle]) * (0.1 + 0.12 * random())] as const;
  });
  // The strip begins without an edge, so that it seems to come out of the cloth above it.
  const fade = { from: at(Math.round(last * 0.22), 0), to: at(Math.round(last * 0.04), 0) };
  cloth(layer, [...side(1), ...hem, ...side(-1).reverse()], { folds, fade, ...style });
}

/** Fades out what is painted on the layer from one point to another. The share `rest` of it remains. */
export function vanish(layer: Layer, from: Point, to: Point, rest: number, start = 0) {
  draw_on(
    layer,
    (pen) => {
      const slope = pen.createLinearGradient(...from, ...to);
      slope.addColorStop(0, `rgba(0,0,0,${start})`);
      slope.addColorStop(1, `rgba(0,0,0,${1 - rest})`);
      pen.fillStyle = slope;
      pen.fillRect(-999, -999, 1998, 1998);
    },
    'destination-out',
  );
}
