// The gremlin's eyes, one of them behind a loupe, his grin and his whiskers.
import { rivet } from '../../tools/motifs.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, tube } from '../../tools/shapes.ts';
import { fill, type Pen, spot, stroke, trace } from '../../tools/strokes.ts';
import { clump } from '../shared/clump.ts';
import { tuft } from '../shared/hair.ts';
import { LILAC, LINE, metal, spots, WOOD } from './materials.ts';

export function eye(pen: Pen, x: number, y: number, half_width: number, half_height: number, gaze: number) {
  spot(pen, x, y, half_width * 1.7, half_height * 1.6, '#ffb030', 0.45);
  const ball = ellipse(x, y, half_width, half_height);
  fill(pen, ball, '#ffd84a');
  pen.save();
  trace(pen, ball);
  pen.clip();
  spot(pen, x, y + half_height * 0.5, half_width, half_height * 0.6, '#fff6b0', 0.9);
  fill(pen, ellipse(gaze, y, half_width * 0.62, half_height * 0.66), '#e8641c');
  fill(pen, ellipse(gaze, y, half_width * 0.26, half_height * 0.52), '#160a14');
  spot(pen, x, y - half_height, half_width * 1.4, half_height * 0.9, '#4a1c30', 0.9);
  pen.restore();
  fill(pen, ellipse(gaze - half_width * 0.3, y - half_height * 0.3, half_width * 0.18), '#ffffff');
}

/** A wide grin over a jaw that juts out, full of teeth like needles. */
export function mouth(pen: Pen) {
  fill(pen, outline('-27,14,1 -12,21 8,24 28,23 47,15,1 42,29 26,36 6,37 -14,31'), '#3a0f22');
  spot(pen, 12, 33, 18, 5, '#b83c50', 0.9);
  const tooth = (x: number, y: number, length: number) =>
    fill(
      pen,
      outline([
        [x - 2.7, y, 1],
        [x + 2.7, y, 1],
        [x + 0.5, y + length, 1],
      ]),
      '#f4ecd0',
    );
  for (const [x, y, length] of spots(
    '-17,18,6 -11,20.4,7.4 -4,22,6 3,23,8.4 10,23.6,6 17,23.6,7.6 24,23,6 31,21.8,8 38,19.4,6',
  ))
    tooth(x, y, length);
  for (const [x, y, length] of spots('-8,33,-6 0,35.4,-7.6 8,36.6,-6 20,36.4,-7.6 28,35,-6.4 35,32.4,-7'))
    tooth(x, y, length);
  stroke(pen, '-32,9 -26,14.6 -12,21 8,24.4 28,23.2 41,17.6 47,13', 2.8, '#1c1024', 1, [0.5, 0.5]);
  stroke(pen, '-16,31 6,37.6 26,36.6 42,29', 2, '#1c3440', 0.9);
}

/** A brass loupe, in which the near eye looks twice as large. No other figure has one. */
export function loupe(layer: Layer) {
  paint_piece(layer, tube('-38,-20,5 -24,-16,5 -8,-10,5'), {
    material: 'leather',
    colour: WOOD,
    roundness: 2.4,
    outline: 1.6,
  });
  draw_on(layer, (pen) => eye(pen, 4, -6, 14.5, 14.5, 7));
  paint_piece(
    layer,
    ellipse(4, -6, 18.4, 18.4),
    metal({ roundness: 3.6, outline: LINE * 0.8, holes: [ellipse(4, -6, 13, 13)] }),
  );
  draw_on(layer, (pen) => {
    stroke(pen, '-5,-9 -3,-14 3,-16.4', 2.6, '#ffffff', 0.85);
    stroke(pen, '11,2 13,-2 13.6,-6', 1.6, '#c8f4ff', 0.8);
  });
  for (const angle of [0.4, 2, 3.6, 5.2])
    rivet(layer, 4 + Math.cos(angle) * 15.8, -6 + Math.sin(angle) * 15.8, 1.7, '#fff0c0');
}

export function brows_and_whiskers(layer: Layer) {
  const white = { tip: '#ffffff', root: '#9a90b8', outline: 1.4 };
  clump(layer, '-22,10 -34,16 -46,28 -50,42', 15, LILAC, white);
  clump(layer, '-20,16 -28,26 -34,38 -32,52', 14, LILAC, white);
  clump(layer, '4,36 4,48 8,60 16,70', 15, LILAC, white);
  clump(layer, '25,36 27,46 32,56 42,62', 13, LILAC, white);
  clump(layer, '14,35 15,48 22,62 34,72', 16, LILAC, white);
  for (const [spine, width] of [
    ['-10,-26 -18,-31 -27,-31 -34,-25', 8],
    ['2,-28 -8,-36 -20,-38 -32,-34', 8],
    ['14,-25 6,-34 -6,-39 -18,-40', 8],
    ['28,-16 32,-23 39,-26 47,-24', 6.4],
  ] as const)
    tuft(layer, spine, width, LILAC, '#8a80ac');
}
