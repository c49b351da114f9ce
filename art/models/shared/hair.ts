// Hair and beards made of single locks. Paint a dark cap first, then the locks; the one nearest to the light comes
// last.
import { type Colour, css, darker, lighter, mix } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { type Point, type Points, read_points, ribbon, type SpinePoint, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { HEAD_LINE } from './face.ts';

/** Shares of the full width at the four points from root to tip. */
type Taper = readonly [number, number, number, number];

interface LockStyle {
  colour: Colour;
  /** The colour from which the outlines of all locks on a head are made. */
  base: Colour;
  taper: Taper;
  strands: number;
  line: number;
  relief_height: number;
  shadow_blur: number;
}

function paint_lock(layer: Layer, points: Points<Point>, width: number, style: LockStyle) {
  const { colour, base, taper, strands } = style;
  const line = read_points(points);
  const spine = line.map(([x, y], index): SpinePoint => [x, y, width * taper[index]]);
  const beside = (share: number) =>
    line.map(([x, y]): Point => [x + share * width * 0.35, y + share * width * 0.8]);
  const sides = Array.from({ length: strands }, (_, index) => (index / (strands - 1) - 0.5) * 0.9);
  paint_piece(layer, tube(spine, 8), {
    material: 'hair',
    colour,
    roundness: width * 0.55,
    outline: style.line,
    outline_colour: darker(base, 0.72),
    shadow: 0.32,
    shadow_blur: style.shadow_blur,
    relief_height: style.relief_height,
    relief_blur: 0.25,
    relief: (pen) => {
      sides.forEach((side, index) => {
        stroke(pen, beside(side), width * 0.13, index % 2 ? RAISED : SUNK, 0.65);
      });
    },
    paint: (pen) => {
      sides.forEach((side, index) => {
        const strand = index % 2 ? lighter(colour, 0.3, '#e0a060') : darker(colour, 0.45);
        stroke(pen, beside(side * 0.85 + 0.06), width * 0.1, strand, 0.6);
      });
    },
  });
}

/** Paints a long lock of hair, given as four points from root to tip. */
export const lock = (layer: Layer, points: Points<Point>, width: number, colour: Colour, base: Colour) =>
  paint_lock(layer, points, width, {
    colour,
    base,
    taper: [0.2, 1, 0.85, 0.05],
    strands: 7,
    line: HEAD_LINE * 0.75,
    relief_height: 2.6,
    shadow_blur: 1.6,
  });

/** Paints a short tuft of a beard or a brow. */
export const tuft = (layer: Layer, points: Points<Point>, width: number, colour: Colour, base: Colour) =>
  paint_lock(layer, points, width, {
    colour,
    base,
    taper: [0.15, 1, 0.9, 0.05],
    strands: 5,
    line: HEAD_LINE * 0.5,
    relief_height: 3,
    shadow_blur: 1.2,
  });

export interface TressStyle extends Partial<PieceStyle> {
  light?: Colour;
  dark?: Colour;
  /** Share of the width at the root. */
  root?: number;
}

/** Paints a long lock that swells behind its root and ends in a fine point. */
export function tress(
  layer: Layer,
  points: Points<Point>,
  width: number,
  colour: Colour,
  style: TressStyle = {},
) {
  const { light = lighter(colour, 0.35), dark = darker(colour, 0.5), root = 0.55, ...piece } = style;
  const half = (along: number) =>
    0.5 *
    width *
    (along < 0.35 ? root + (1 - root) * Math.sin((along / 0.35) * 1.57) : 1 - ((along - 0.35) / 0.65) ** 1.9);
  const at = ribbon(points, half);
  const steps = Array.from({ length: 19 }, (_, step) => step / 18);
  const shape = [...steps.map((t) => at(t, 1)), ...[...steps].reverse().map((t) => at(t, -1))];
  const strand = (side: number, from: number, to: number) =>
    [0, 0.25, 0.5, 0.75, 1].map((t) => at(from + (to - from) * t, side));
  paint_piece(layer, shape, {
    material: 'hair',
    colour,
    roundness: width * 0.5,
    bulge: 0.8,
    outline: HEAD_LINE * 0.7,
    outline_colour: darker(colour, 0.72),
    shadow: 0.35,
    shadow_blur: 1.4,
    rim: 0.25,
    relief_height: width * 0.13,
    relief_blur: width * 0.012,
    relief: (pen) => {
      for (const [side, from, to, wide] of [
        [-0.55, 0.05, 0.85, 0.26],
        [0.05, 0, 0.95, 0.2],
        [0.6, 0.05, 0.8, 0.22],
      ] as const) {
        stroke(pen, strand(side, from, to), width * wide, RAISED, 0.5);
        stroke(pen, strand(side + 0.3, from, to * 0.96), width * 0.1, SUNK, 0.6);
      }
    },
    paint: (pen) => {
      // Hair shines in a band where the lock bends, and is dark at its root.
      const [start, end] = [at(0, 0), at(1, 0)];
      const shine = pen.createLinearGradient(...start, ...end);
      shine.addColorStop(0, css(dark, 0.75));
      shine.addColorStop(0.24, css(dark, 0.1));
      shine.addColorStop(0.42, css(light, 0.75));
      shine.addColorStop(0.6, css(colour, 0.1));
      shine.addColorStop(1, css(mix(colour, dark, 0.4), 0.6));
      pen.fillStyle = shine;
      pen.fillRect(-999, -999, 1998, 1998);
      stroke(pen, strand(0.72, 0, 0.9), width * 0.16, dark, 0.45, [0.8, 0]);
      stroke(pen, strand(0.25, 0, 0.88), width * 0.05, dark, 0.5, [0.8, 0]);
      stroke(pen, strand(-0.3, 0.05, 0.94), width * 0.05, dark, 0.4, [0.8, 0]);
      stroke(pen, strand(-0.6, 0.12, 0.8), width * 0.09, light, 0.6);
      stroke(pen, strand(0.02, 0.25, 0.92), width * 0.06, light, 0.6);
    },
    ...piece,
  });
}
