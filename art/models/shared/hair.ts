// Hair and beards from single locks. Paint a dark cap first, then the locks, the one nearest to the light last.
import { type Colour, darker, lighter } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { type Point, type Points, read_points, type SpinePoint, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { HEAD_LINE } from './face.ts';

/** Shares of the full width at root, middle and tip. */
type Taper = readonly [number, number, number, number];

interface LockStyle {
  colour: Colour;
  /** The colour that all outlines of one head of hair are taken from. */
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

/** A long lock of the head, four points from root to tip. */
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

/** A short tuft of a beard or a brow. */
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
