// The tail: five rings and a sting full of poison.
import { type Colour, mix } from '../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { along } from '../shared/limbs.ts';
import { CHITIN, CLAW, EDGE, GLOW, glint, LIT, lit_side, SHELL, TIPS } from './chitin.ts';

/** Paints one ring of the tail: a barrel with keels and a flared rim that covers the root of the next. */
function ring(layer: Layer, from: Point, to: Point, width: number, colour: Colour) {
  const w = width / 2;
  const up = lit_side(from, to);
  along(layer, from, to, (length) => {
    // A thorn on the outer edge of the rim.
    paint_piece(
      layer,
      outline([
        [length - 7, -w * 0.8, 1],
        [length - 1, -w - 6.5, 1],
        [length + 2, -w * 0.8, 1],
      ]),
      { ...CHITIN, colour: TIPS, roundness: 2, outline: 0.8, lip: { width: 0.7, opacity: 0.5, colour: LIT } },
    );
    const shape = outline([
      [-3, -w * 0.72],
      [length * 0.2, -w * 0.86],
      [length * 0.55, -w * 1.02],
      [length * 0.86, -w * 0.98],
      [length + 1.5, -w * 1.1, 1],
      [length + 3.4, 0],
      [length + 1.5, w * 1.06, 1],
      [length * 0.86, w * 0.92],
      [length * 0.5, w * 0.95],
      [length * 0.15, w * 0.8],
      [-3, w * 0.7],
      [-6, 0],
    ]);
    paint_piece(layer, shape, {
      ...CHITIN,
      colour,
      roundness: w * 0.7,
      bulge: 0.8,
      outline: 1.15,
      lip: { width: 1, opacity: 0.45, colour: LIT },
      relief_height: w * 0.3,
      relief_blur: 0.5,
      relief: (pen) => {
        // Three planes with two keels between them.
        const slope = pen.createLinearGradient(0, up * w * 1.05, 0, -up * w * 1.05);
        for (const [stop, colour] of [
          [0, SUNK],
          [0.3, RAISED],
          [0.5, '#9a9a9a'],
          [0.68, '#dadada'],
          [1, SUNK],
        ] as const)
          slope.addColorStop(stop, colour);
        pen.fillStyle = slope;
        pen.fillRect(-20, -40, length + 40, 80);
        for (let x = 3; x < length - 4; x += 4.2) spot(pen, x, up * w * 0.42, 1.5, 1.3, RAISED, 1);
        stroke(
          pen,
          [
            [length - 2.5, -w * 1.2],
            [length - 1.2, 0],
            [length - 2.5, w * 1.2],
          ],
          1.6,
          SUNK,
          1,
          [1, 1],
        );
      },
      paint: (pen) => {
        spot(pen, -4, 0, length * 0.62, w * 1.5, '#260c24', 0.9);
        stroke(
          pen,
          [
            [length + 0.6, -w * 1.3],
            [length + 1.8, 0],
            [length + 0.6, w * 1.3],
          ],
          4.4,
          EDGE,
          0.95,
          [1, 1],
        );
      },
      glaze: (pen) =>
        glint(
          pen,
          [
            [length * 0.3, up * w * 0.62],
            [length * 0.55, up * w * 0.7],
            [length * 0.8, up * w * 0.66],
          ],
          1.6,
          0.7,
        ),
    });
  });
}

export const TAIL: Point[] = [
  [-49, -54],
  [-69, -62],
  [-82, -78],
  [-79, -98],
  [-62, -115],
  [-38, -130],
];
const TAIL_WIDTHS = [28, 26.5, 25, 23.5, 22];
const TAIL_COLOURS = [
  SHELL,
  mix(SHELL, CLAW, 0.15),
  mix(SHELL, CLAW, 0.3),
  mix(SHELL, CLAW, 0.5),
  mix(SHELL, CLAW, 0.75),
];

/** Paints a ring of the tail; ring 0 is at the root. */
export const tail_ring = (index: number) => (layer: Layer) =>
  ring(layer, TAIL[index], TAIL[index + 1], TAIL_WIDTHS[index], TAIL_COLOURS[index]);

export function sting(layer: Layer) {
  draw_within(layer, place(-38, -130), () => {
    paint_piece(layer, outline('-6,-7 2,-14.5 15,-15.5 28,-9 38,4 41.5,25,1 34,14 26,8.4 15,12 3,10 -6,4'), {
      ...CHITIN,
      colour: '#d06a28',
      roundness: 11,
      outline: 1.2,
      lip: { width: 1.1, opacity: 0.5, colour: LIT },
      paint: (pen) => {
        spot(pen, 42, 18, 17, 22, TIPS, 1);
        spot(pen, 12, 2, 17, 10, '#14605e', 0.95);
        spot(pen, -6, -2, 9, 14, '#3a1228', 0.9);
      },
      glaze: (pen) => {
        for (const slit of [
          '2,-2 5,2.4 4,7',
          '8.6,-3.4 12,2 11,8.6',
          '15.6,-3.6 19.4,1.6 18.6,7.4',
          '22.6,-1.6 26,2 26,5.6',
        ]) {
          stroke(pen, slit, 4.6, '#2fb8ac', 0.7);
          stroke(pen, slit, 2.6, GLOW, 1);
        }
        spot(pen, 13, 2.4, 20, 10, GLOW, 0.35);
        glint(pen, '1,-9 10,-12 20,-9.6', 2.4, 0.85);
        glint(pen, '29,-4 34,2 37,9', 1.3, 0.7);
      },
    });
    // A drop of poison.
    draw_on(layer, (pen) => {
      spot(pen, 42, 29, 8, 8, GLOW, 0.6);
      fill(pen, outline('41.6,24,1 43.6,29 42,32 39.9,29'), '#c8fff4');
    });
  });
}
