// Cloth wound around a head, turn by turn.

import type { Colour } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { type Random, seeded_random } from '../../tools/random.ts';
import { line_through, type Point, tube } from '../../tools/shapes.ts';
import { type Pen, RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { LINE } from './colours.ts';

/** Marks where sand and sun have bleached the cloth. */
function dust(pen: Pen, line: readonly Point[], random: Random) {
  for (let mark = 0; mark < 26; mark++) {
    // Just the first two numbers of a point are taken, so the width that a spine point carries as
    // its third number is ignored.
    const [x, y] = line[Math.floor(random() * line.length)];
    // The mark lands up to 15 units sideways and 11 up or down from the chosen point, so the marks
    // scatter over the cloth instead of lining up on its spine.
    const [mid_x, mid_y] = [x + (random() - 0.5) * 30, y + (random() - 0.5) * 22];
    const pale = random() < 0.55;
    const streak = `${mid_x - 9},${mid_y + 2} ${mid_x},${mid_y} ${mid_x + 10},${mid_y + 1}`;
    stroke(pen, streak, 1.6 + 2 * random(), pale ? '#8ea6dc' : '#1c2458', 0.32);
  }
}

/** One turn of the cloth, with the folds that run along it. */
export function turn(layer: Layer, spine: string, colour: Colour, style: Partial<PieceStyle> = {}) {
  // The seed comes from the spine itself, so a turn looks the same each time it is painted. A
  // spine of 18 characters that begins with -20 gives 126 - 20 + 99 = 205. Two spines of equal
  // length and equal first whole number share one pattern.
  const random = seeded_random(spine.length * 7 + Number.parseInt(spine, 10) + 99);
  const points = spine.split(' ').map((point) => point.split(',').map(Number));
  const beside = (share: number) =>
    points.map(([x, y, width], index): Point => {
      const [ax, ay] = points[Math.max(0, index - 1)];
      const [bx, by] = points[Math.min(points.length - 1, index + 1)];
      const length = Math.hypot(bx - ax, by - ay);
      return [x - ((by - ay) / length) * width * share, y + ((bx - ax) / length) * width * share];
    });
  paint_piece(layer, tube(spine, 8), {
    material: 'cloth',
    colour,
    roundness: 9,
    outline: LINE * 0.8,
    relief_height: 3.6,
    relief_blur: 0.7,
    shadow: 0.5,
    shadow_blur: 2.4,
    lip: { width: 1.8, opacity: 0.22, colour: '#a8c8ff' },
    // The dust and the folds draw from one random sequence. An extra call to random in either of
    // them changes the marks that come after it.
    paint: (pen) => dust(pen, points as unknown as Point[], random),
    relief: (pen) => {
      // The folds differ in depth, and some end halfway. Otherwise the cloth would look like a hose.
      for (const share of [-0.3, -0.08, 0.12, 0.3]) {
        const line = line_through(beside(share + (random() - 0.5) * 0.1), 6);
        const from = random() < 0.5 ? 0 : Math.floor(random() * line.length * 0.45);
        // A fold that starts late runs to the end, and one that starts at 0 stops after 60 to 100
        // percent. With 40 points it is either from at most 17 up to 40, or from 0 to between 24
        // and 40. So a fold is not cut short at both ends.
        const to = from ? line.length : Math.ceil(line.length * (0.6 + 0.4 * random()));
        const part = line.slice(from, to);
        const width = 2 + 3 * random();
        stroke(pen, part, width, SUNK, 0.9);
        // The ridge is the same line moved up and slightly left in proportion to its width, 1.2
        // and 3.2 for a width of 4. Painted after the groove, it forms the lit edge above it.
        const above = part.map(([x, y]): Point => [x - width * 0.3, y - width * 0.8]);
        stroke(pen, above, width, RAISED, 0.7);
      }
    },
    ...style,
  });
}
