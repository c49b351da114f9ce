// Single leaves of cloth, metal or armour: a keel, side veins, a dark root and a bright tip.
import { type Colour, css, darker, lighter } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { type CurvePoint, outline, type Point } from '../../tools/shapes.ts';
import { RAISED, SUNK, stroke } from '../../tools/strokes.ts';

/** The greens of leaf clothes, from the root to the tip. */
export const LEAVES = { deep: '#1f6b3c', middle: '#3f9a3e', young: '#8fc43c', tip: '#e8d24e' };

interface LeafStyle extends Partial<PieceStyle> {
  bend?: number;
  tip?: Colour;
}

/** Paints one leaf from its stalk to its tip: a keel, side veins, a darker root. */
export function leaf(
  layer: Layer,
  root: Point,
  tip: Point,
  width: number,
  colour: Colour,
  style: LeafStyle = {},
) {
  const { bend = 0, tip: tip_colour = lighter(colour, 0.35, LEAVES.tip), ...piece } = style;
  const length = Math.hypot(tip[0] - root[0], tip[1] - root[1]);
  const [ux, uy]: Point = [(tip[0] - root[0]) / length, (tip[1] - root[1]) / length];
  const at = (along: number, side: number): Point => {
    const across = (side * width) / 2 + bend * Math.sin(Math.PI * along) * length;
    return [root[0] + ux * along * length - uy * across, root[1] + uy * along * length + ux * across];
  };
  const corner = (along: number, side: number): CurvePoint => [...at(along, side), 1];
  const side = (sign: number) => [
    at(0.14, 0.62 * sign),
    at(0.36, sign),
    corner(0.56, 0.94 * sign),
    at(0.7, 0.6 * sign),
    corner(0.8, 0.52 * sign),
    at(0.9, 0.2 * sign),
  ];
  const shape = outline([at(0, 0), ...side(1), corner(1, 0), ...side(-1).reverse()], 7);
  const veins = [0.12, 0.3, 0.48, 0.64].flatMap((along) =>
    [1, -1].map((sign) => [at(along, 0), at(along + 0.08, 0.42 * sign), at(along + 0.22, 0.92 * sign)]),
  );
  paint_piece(layer, shape, {
    material: 'cloth',
    colour,
    roundness: width * 0.42,
    bulge: 0.7,
    outline: 0.8,
    outline_colour: darker(colour, 0.8, '#0c1c2a'),
    gloss: 0.12,
    shadow: 0.5,
    shadow_blur: 1.4,
    relief_height: width * 0.13,
    relief_blur: 0.25,
    lip: { width: 0.7, opacity: 0.45, colour: '#f0ffa8' },
    relief: (pen) => {
      for (const vein of veins) stroke(pen, vein, width * 0.09, SUNK, 0.5, [1, 0]);
      stroke(pen, [at(0, 0), at(0.5, 0), at(0.96, 0)], width * 0.16, RAISED, 1, [1, 0.2]);
    },
    paint: (pen) => {
      const slope = pen.createLinearGradient(...root, ...tip);
      slope.addColorStop(0, css(darker(colour, 0.5, '#0d3040'), 0.9));
      slope.addColorStop(0.45, css(colour, 0));
      slope.addColorStop(1, css(tip_colour, 0.95));
      pen.fillStyle = slope;
      pen.fillRect(-200, -300, 500, 500);
      for (const vein of veins) stroke(pen, vein, width * 0.05, darker(colour, 0.5, '#0d3040'), 0.35, [1, 0]);
      stroke(
        pen,
        [at(0, 0), at(0.5, 0), at(0.96, 0)],
        width * 0.08,
        lighter(colour, 0.5, '#f4f0a0'),
        0.9,
        [1, 0.2],
      );
    },
    ...piece,
  });
}
