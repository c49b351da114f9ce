// Blessing: a golden star with a glory of rays, and the light that falls from it.
import { css } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { fill, type Pen, spot } from '../../tools/strokes.ts';
import { apart } from '../shared/light.ts';
import { around, star } from '../shared/stars.ts';

/** A star with eight points. Each point is cut into two sides, one facing the light and one facing away. */
export const sun_star = (layer: Layer) => {
  const radius = (index: number) => (index % 2 ? 20 : index % 4 ? 34 : 44);
  const shape = star(16, radius, -Math.PI / 2);
  apart(layer, { glows: [{ colour: '#ffb52e', reach: 9, opacity: 0.7 }] }, (own) => {
    paint_piece(own, shape, {
      ...({
        material: 'leather',
        colour: '#f6b23c',
        roundness: 4,
        bulge: 0.3,
        grain: 0,
        brush: 0.2,
      } as const),
      ...{ outline: 2.4, outline_colour: '#6a2f06', shadow: 0, exposure: 0.2 },
      glaze(pen) {
        for (let index = 0; index < 16; index++) {
          const [from, to] = [shape[index], shape[(index + 1) % 16]];
          const [x, y] = [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2];
          const point = index % 2 ? to : from;
          // The side of a point that looks up and to the left is bright.
          const away = Math.atan2(y, x) - Math.atan2(point[1], point[0]);
          const normal = Math.atan2(point[1], point[0]) + Math.sign(Math.sin(away)) * 1.2;
          const lit = -0.62 * Math.cos(normal) - 0.78 * Math.sin(normal);
          fill(pen, [[0, 0], from, to], lit > 0 ? '#fff6c4' : '#b8570e', Math.abs(lit) * 0.85);
        }
      },
    });
    const heart = star(16, (corner) => (corner % 2 ? 8 : 17), Math.PI / 8);
    paint_piece(own, heart, {
      ...({ material: 'snow', colour: '#fffdf0', roundness: 9, grain: 0, brush: 0 } as const),
      ...{ outline: 1.6, outline_colour: '#b8570e', shadow: 0.3 },
    });
  });
  draw_on(layer, (pen) => spot(pen, 0, 0, 17, 17, '#ffffff', 1));
};

/** Paints a blade of light: a white core with a golden edge, so that it shows up on snow. */
function blade(pen: Pen, angle: number, from: number, to: number, width: number) {
  const shape = (share: number) => [
    around(angle - (width * share) / from, from),
    around(angle, from + (to - from) * (0.6 + 0.4 * share)),
    around(angle + (width * share) / from, from),
  ];
  const light = (colour: string, strength: number) => {
    const gradient = pen.createRadialGradient(0, 0, from, 0, 0, to);
    gradient.addColorStop(0, css(colour, strength));
    gradient.addColorStop(0.7, css(colour, strength * 0.8));
    gradient.addColorStop(1, css(colour, strength * 0.25));
    return gradient;
  };
  for (const [share, colour, strength] of [
    [1, '#f08a10', 0.95],
    [0.62, '#fff3b4', 1],
  ] as const) {
    fill(pen, shape(share), colour, 0);
    pen.fillStyle = light(colour, strength);
    pen.fill();
  }
}

export const glory = (layer: Layer) =>
  draw_on(layer, (pen) => {
    spot(pen, 0, 0, 66, 66, '#ffd24a', 0.75);
    for (let index = 0; index < 16; index++) {
      blade(pen, (index / 16) * Math.PI * 2 + 0.196, 25, index % 2 ? 62 : 84, index % 2 ? 3.4 : 4.8);
    }
  });

/** The lowest rays, which reach the ground: long blades, clear in the middle, so that the stack stays in sight. */
export const shafts = (layer: Layer) =>
  draw_on(layer, (pen) => {
    for (const [degrees, length, width] of [
      [-23, 150, 11],
      [23, 150, 11],
      [-11.5, 190, 13],
      [11.5, 190, 13],
      [0, 216, 16],
    ]) {
      pen.save();
      pen.rotate((degrees * Math.PI) / 180);
      for (const [share, colour, strength] of [
        [1, '#ffa51c', 0.7],
        [0.7, '#ffe88a', 0.8],
        [0.26, '#ffffff', 0.9],
      ] as const) {
        const half = (width / 2) * share;
        const light = pen.createLinearGradient(0, 0, 0, length);
        light.addColorStop(0, css(colour, strength));
        light.addColorStop(0.3, css(colour, strength * 0.72));
        light.addColorStop(0.7, css(colour, strength * 0.55));
        light.addColorStop(1, css(colour, strength * 0.15));
        fill(
          pen,
          [
            [-half * 0.5, 0],
            [half * 0.5, 0],
            [half, length * 0.68],
            [0, length * (0.9 + 0.1 * share)],
            [-half, length * 0.68],
          ],
          colour,
          0,
        );
        pen.fillStyle = light;
        pen.fill();
      }
      pen.restore();
    }
  });

/** A spark with four points. */
export const spark = (layer: Layer) =>
  draw_on(layer, (pen) => {
    spot(pen, 0, 0, 13, 13, '#ffb52e', 0.8);
    for (const [size, colour] of [
      [13, '#d9780c'],
      [10.5, '#fff6c4'],
    ] as const) {
      fill(
        pen,
        star(8, (corner) => (corner % 2 ? size * 0.24 : size)),
        colour,
      );
    }
  });
