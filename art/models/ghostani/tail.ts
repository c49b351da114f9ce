// The spirit below the waist: torn strips that swirl back, a spine that shines through them, and an old chain.
import { darker, lighter } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, line_through, outline, type Point } from '../../tools/shapes.ts';
import { fill, type Pen, spot, stroke } from '../../tools/strokes.ts';
import { DARK_LINE, IRON, SHROUD, strip, vanish } from './shroud.ts';

const SPINE: readonly Point[] = [
  [14, -112],
  [10, -90],
  [2, -68],
  [-14, -48],
  [-36, -33],
  [-62, -24],
];

/** Strips that swirl back from the waist and dissolve, with the spine under them. He has no legs. */
export function tail(layer: Layer) {
  const dim = { colour: darker(SHROUD, 0.3, '#2a2a6a') };
  strip(layer, '26,-100,14,16 38,-72,12,14 32,-44,9,10 14,-20,4,5', 2, dim);
  strip(layer, '-10,-104,18,18 -20,-74,16,16 -46,-54,12,12 -78,-56,5,5', 3, dim);
  strip(
    layer,
    '8,-110,32,32 6,-78,28,27 -12,-46,20,20 -46,-24,11,12 -92,-30,4,4',
    4,
    { colour: darker(SHROUD, 0.42, '#1c3c78') },
    4,
  );
  draw_on(layer, (pen) => shine(pen), 'source-atop');
  strip(layer, '28,-106,10,12 26,-76,10,12 14,-46,8,9 -8,-18,4,5', 9, { colour: lighter(SHROUD, 0.12) }, 2);
  vanish(layer, [0, -70], [-84, -12], 0.2, 0.04);
  chain(layer, '-27,-99 -6,-88 18,-87 38,-96');
  chain(layer, '-24,-97 -38,-86 -54,-88 -64,-100 -60,-112');
}

/** Vertebrae and short ribs that shine through the cloth. */
function shine(pen: Pen) {
  const line = line_through(SPINE, 8);
  for (const [x, y] of line) spot(pen, x, y, 15, 15, '#4ce0d0', 0.15);
  for (let index = 1; index < line.length; index += 3) {
    const [x, y] = line[index];
    const [ax, ay] = line[index - 1];
    const size = 1.2 - index / 50;
    pen.save();
    pen.translate(x, y);
    pen.rotate(Math.atan2(y - ay, x - ax) - Math.PI / 2);
    pen.scale(size, size);
    for (const way of [-1, 1])
      stroke(
        pen,
        [
          [way * 2, -1],
          [way * 9, -1],
          [way * 14, 5],
          [way * 12, 11],
        ],
        2.8,
        '#d4fff4',
        0.75,
        [1, 0],
      );
    fill(pen, outline('-4,-3.4 0,-2.4 4,-3.4 3,0 4,3.4 0,2.6 -4,3.4 -3,0'), '#f4fffc');
    pen.restore();
  }
}

/** Old iron, link by link: one seen from the front, the next from its edge. */
export function chain(layer: Layer, way: string) {
  const line = line_through(
    way.split(' ').map((point) => point.split(',').map(Number) as [number, number]),
    24,
  );
  let last: Point = [-999, -999];
  let count = 0;
  for (let index = 1; index < line.length; index++) {
    const [x, y] = line[index];
    if (Math.hypot(x - last[0], y - last[1]) < 6.4) continue;
    const turn = Math.atan2(y - line[index - 1][1], x - line[index - 1][0]);
    const is_open = count++ % 2 === 0;
    paint_piece(layer, is_open ? ellipse(x, y, 5.2, 3.7, turn) : ellipse(x, y, 4.8, 1.7, turn), {
      material: 'rust',
      colour: IRON,
      roundness: 1.7,
      outline: 0.9,
      outline_colour: DARK_LINE,
      shadow: 0.5,
      ...(is_open && { holes: [ellipse(x, y, 2.6, 1.3, turn)] }),
    });
    last = [x, y];
  }
}
