// A plaited braid with a ring near its end.
import { type Colour, darker, lighter } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { line_through, outline, type Point, type Points, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { FACE_LINE } from '../faces/face.ts';
import { tress } from './tress.ts';

export function braid(layer: Layer, points: Points<Point>, width: number, hair: Colour, ring: Colour) {
  const line = line_through(points, 30);
  const at = (index: number) => line[Math.min(line.length - 1, Math.max(0, Math.round(index)))];
  let length = 0;
  const lengths = line.map((point, index) => {
    if (index) length += Math.hypot(point[0] - line[index - 1][0], point[1] - line[index - 1][1]);
    return length;
  });
  const step = width * 0.46;
  const lobes = Math.max(3, Math.floor((length - width) / step));
  const index_at = (distance: number) => {
    const found = lengths.findIndex((along) => along >= distance);
    return found < 0 ? line.length - 1 : found;
  };
  const frame = (distance: number) => {
    const index = index_at(distance);
    const [x, y] = at(index);
    const before = at(index - 4);
    const after = at(index + 4);
    const turn = Math.atan2(after[1] - before[1], after[0] - before[0]);
    const size = width * (1 - (0.34 * distance) / length);
    return (along: number, across: number): Point => [
      x + (Math.cos(turn) * along + Math.sin(turn) * across) * size,
      y + (Math.sin(turn) * along - Math.cos(turn) * across) * size,
    ];
  };
  const end = frame(length - width * 0.8);
  tress(layer, [end(-0.1, 0), end(0.4, 0.12), end(0.9, -0.05), end(1.4, 0.1)], width * 0.62, {
    colour: hair,
    base: hair,
  });
  for (let lobe = lobes; lobe >= 0; lobe--) {
    const side = lobe % 2 ? 1 : -1;
    const spot = frame(lobe * step);
    const shape = outline([
      spot(-0.42, side * 0.46),
      spot(-0.08, side * 0.56),
      spot(0.34, side * 0.34),
      spot(0.62, side * -0.14),
      spot(0.2, side * -0.22),
      spot(-0.3, side * 0.06),
    ]);
    const strands = [-0.16, 0.02, 0.2].map((across) => [
      spot(-0.36, side * (0.3 + across)),
      spot(0.02, side * (0.24 + across)),
      spot(0.46, side * (across - 0.12)),
    ]);
    paint_piece(layer, shape, {
      material: 'hair',
      colour: lighter(hair, side < 0 ? 0.12 : 0.02, '#f0b878'),
      roundness: width * 0.3,
      outline: FACE_LINE * 0.7,
      outline_colour: darker(hair, 0.72),
      shadow: 0.35,
      relief_height: 2,
      relief: (pen) => {
        strands.forEach((line, index) => {
          stroke(pen, line, width * 0.1, index % 2 ? RAISED : SUNK, 0.7);
        });
      },
      paint: (pen) => {
        strands.forEach((line, index) => {
          stroke(pen, line, width * 0.08, index % 2 ? lighter(hair, 0.4, '#f0c088') : darker(hair, 0.4), 0.6);
        });
      },
    });
  }
  const band = frame(length - width * 0.62);
  paint_piece(
    layer,
    tube(
      [
        [...band(-0.16, 0), width * 0.7],
        [...band(0.16, 0), width * 0.7],
      ],
      4,
      false,
    ),
    {
      material: 'metal',
      colour: ring,
      roundness: width * 0.24,
      outline: FACE_LINE * 0.7,
    },
  );
}
