// Surfaces that many figures share: chain mail, rivets, fur, rust pits.
import { type Colour, darker, mix } from './colour.ts';
import type { Layer } from './painting.ts';
import { type PieceStyle, paint_piece } from './piece.ts';
import { seeded_random } from './random.ts';
import { type CurvePoint, ellipse, line_through, outline, type Point, type Points } from './shapes.ts';
import { type Pen, RAISED, SUNK, spot, stroke } from './strokes.ts';

/**
 * Calls `draw` for each ring of chain mail. Every second row is shifted by half a ring; `size` is the distance from
 * ring to ring.
 */
function for_each_ring(
  pen: Pen,
  x: number,
  y: number,
  reach: number,
  size: number,
  turn: number,
  draw: Draw,
) {
  pen.save();
  pen.translate(x, y);
  pen.rotate(turn);
  let row = 0;
  for (let down = -reach; down < reach; down += size * 0.62, row++) {
    for (let across = -reach + (row % 2 ? size / 2 : 0); across < reach; across += size) draw(across, down);
  }
  pen.restore();
}
type Draw = (x: number, y: number) => void;

function arc(pen: Pen, x: number, y: number, radius: number, from: number, to: number, width: number) {
  pen.beginPath();
  pen.arc(x, y, radius, Math.PI * from, Math.PI * to);
  pen.lineWidth = width;
  pen.stroke();
}

/** Returns the style for a piece of chain mail around a point. */
export function chain_mail(x: number, y: number, reach: number, size = 4.2, turn = 0): PieceStyle {
  return {
    material: 'mail',
    colour: '#65718a',
    roundness: 9,
    relief_height: 1.2,
    relief_blur: 0.12,
    paint: (pen) =>
      for_each_ring(pen, x, y, reach, size, turn, (across, down) => {
        pen.strokeStyle = 'rgba(206,217,234,.75)';
        arc(pen, across, down, size * 0.42, 0.95, 2.05, size * 0.26);
        pen.strokeStyle = 'rgba(24,24,48,.75)';
        arc(pen, across, down + size * 0.12, size * 0.36, 0.1, 0.9, size * 0.2);
      }),
    relief: (pen) =>
      for_each_ring(pen, x, y, reach, size, turn, (across, down) => {
        pen.strokeStyle = 'rgba(255,255,255,.35)';
        arc(pen, across, down, size * 0.42, 0.95, 2.05, size * 0.26);
      }),
  };
}

export function rivet(layer: Layer, x: number, y: number, radius: number, colour: Colour = '#d9a84a') {
  paint_piece(layer, ellipse(x, y, radius), {
    material: 'metal',
    colour,
    roundness: radius,
    outline: 0.5,
    shadow: 0.3,
    shadow_blur: 0.4,
    rim: 0,
  });
}

/** One row of tufts: the line on which they grow, their number, their size, and their directions from left to right. */
export interface FurRow {
  line: Points<CurvePoint>;
  count: number;
  length: number;
  width: number;
  /** Directions of the leftmost and the rightmost tuft, in radians; 0 is right, pi / 2 down. */
  from: number;
  to: number;
}

export interface FurColours {
  middle: Colour;
  tips: Colour;
  roots: Colour;
  outline?: number;
}

/** Paints pointed tufts that overlap. Give the lowest row first. */
export function fur(layer: Layer, rows: readonly FurRow[], colours: FurColours, seed = 3) {
  const random = seeded_random(seed);
  for (const row of rows) {
    const line = line_through(row.line, 12);
    const order = Array.from({ length: row.count }, (_, index) => ({ index, rank: random() }));
    order.sort((a, b) => a.rank - b.rank);
    for (const { index } of order) {
      const root = line[Math.floor(((index + 0.5) / row.count) * (line.length - 1))];
      const angle = row.from + ((row.to - row.from) * index) / row.count + (random() - 0.5) * 0.5;
      const length = row.length * (0.75 + 0.5 * random());
      const width = row.width * (0.8 + 0.5 * random());
      paint_tuft(layer, root, angle, length, width, colours, random);
    }
  }
}

function paint_tuft(
  layer: Layer,
  root: Point,
  angle: number,
  length: number,
  width: number,
  colours: FurColours,
  random: () => number,
) {
  const colour = mix(colours.middle, random() < 0.5 ? colours.tips : colours.roots, random() * 0.35);
  const bend = (random() - 0.5) * 0.175;
  const cos = Math.cos(angle);
  const sin = Math.sin(angle);
  const at = (along: number, side: number): Point => {
    const across = side * width + bend * along * along * length;
    return [root[0] + cos * along * length - sin * across, root[1] + sin * along * length + cos * across];
  };
  const corner = (along: number, side: number): CurvePoint => [...at(along, side), 1];
  const tuft = outline(
    [
      at(-0.12, -0.42),
      at(0.3, -0.55),
      corner(0.74, -0.46),
      at(0.6, -0.2),
      corner(1, 0.02),
      at(0.64, 0.2),
      corner(0.82, 0.46),
      at(0.34, 0.56),
      at(-0.12, 0.42),
    ],
    6,
  );
  paint_piece(layer, tuft, {
    material: 'fur',
    colour,
    roundness: width * 0.5,
    outline: colours.outline ?? 0.5,
    outline_colour: darker(colours.middle, 0.72),
    shadow: 0.3,
    shadow_blur: 0.8,
    rim: 0.12,
    relief_height: width * 0.16,
    relief_blur: width * 0.018,
    relief: (pen) => {
      for (let hair = -2; hair <= 2; hair++) {
        const points = [
          at(0.02, hair * 0.16),
          at(0.45, hair * 0.2),
          at(0.86 - 0.1 * Math.abs(hair), hair * 0.2),
        ];
        stroke(pen, points, width * 0.09, hair % 2 ? SUNK : RAISED, 0.8);
      }
    },
    paint: (pen) => {
      spot(pen, ...at(0.95, 0), length * 0.5, length * 0.5, colours.tips, 0.5);
      spot(pen, ...at(0, 0), length * 0.45, length * 0.45, colours.roots, 0.55);
    },
  });
}

/** Paints the relief of many small pits: rust, old stone, pores. */
export function pits(
  pen: Pen,
  x: number,
  y: number,
  width: number,
  height: number,
  count: number,
  size: number,
  seed = 5,
) {
  const random = seeded_random(seed);
  for (let pit = 0; pit < count; pit++) {
    spot(pen, x + random() * width, y + random() * height, size, size, SUNK, 0.8);
  }
}
