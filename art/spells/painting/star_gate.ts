// A gate that stands in the air: the turning whirl of night and light, the star from which it opens, and the sign on
// the ground.
import type { Colour } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { seeded_random } from '../../tools/random.ts';
import { ellipse, type Point, type Polygon, type SpinePoint, tube } from '../../tools/shapes.ts';
import { fill, type Pen, spot } from '../../tools/strokes.ts';
import { apart } from '../shared/light.ts';
import { around, star } from '../shared/stars.ts';

const EDGE = 86;
const ARMS = 5;

/** Returns a blade that runs along a spiral into the gate. `from` and `to` are distances from its middle. */
function arm(start: number, from: number, to: number, wide: number): SpinePoint[] {
  return Array.from({ length: 8 }, (_, step) => {
    const along = step / 7;
    const far = from + (to - from) * along;
    const angle = start + 2.5 * Math.log(EDGE / (far + 12)) * 0.9;
    return [
      Math.cos(angle) * far,
      Math.sin(angle) * far,
      Math.max(0.8, wide * Math.sin(Math.PI * (0.1 + 0.9 * along)) ** 0.8 * (1 - along * 0.4)),
    ];
  });
}

/** The gate seen from the front, as a circle. The battle turns it and squeezes it into an oval. */
export const star_gate = (layer: Layer) =>
  apart(layer, { glows: [{ colour: '#5a4cff', reach: 14, opacity: 0.8 }] }, (own) => {
    const turns = Array.from({ length: ARMS }, (_, index) => (index / ARMS) * Math.PI * 2);
    draw_on(own, (pen) => {
      // Tongues of light that lick over the edge and all bend the same way round.
      for (const [colour, long, wide] of [
        ['#1c0f6a', 32, 1.4],
        ['#3f6cff', 25, 1],
        ['#8ff0ff', 17, 0.55],
      ] as const)
        for (let tongue = 0; tongue < 15; tongue++) {
          const angle = (tongue / 15) * Math.PI * 2;
          const far = EDGE - 4 + long * (tongue % 3 === 0 ? 1 : 0.68);
          const at = (way: number, out: number, width: number): SpinePoint => [
            Math.cos(angle - way) * out,
            Math.sin(angle - way) * out,
            width,
          ];
          fill(
            pen,
            tube([
              at(-0.16, EDGE - 10, 24 * wide),
              at(0.04, EDGE + (far - EDGE) * 0.5, 17 * wide),
              at(0.34, far, 0.8),
            ]),
            colour,
          );
        }
      const night = pen.createRadialGradient(0, 0, 4, 0, 0, EDGE);
      night.addColorStop(0, '#7ad8ff');
      night.addColorStop(0.3, '#3a4ce8');
      night.addColorStop(0.7, '#1d1080');
      night.addColorStop(1, '#120848');
      fill(pen, ellipse(0, 0, EDGE), '#000000');
      pen.fillStyle = night;
      pen.fill();
    });
    draw_on(
      own,
      (pen) => {
        for (const [colour, wide, shift] of [
          ['#4a2ce0', 40, 0],
          ['#3f8cff', 26, 0.05],
          ['#9af4ff', 13, 0.1],
          ['#ffffff', 5, 0.13],
        ] as const)
          for (const turn of turns) fill(pen, tube(arm(turn + shift, EDGE + 4, 3, wide), 6), colour);
        const random = seeded_random(8);
        for (let count = 0; count < 30; count++) {
          const [angle, far] = [random() * Math.PI * 2, 22 + random() * 58];
          twinkle(pen, around(angle, far), 2.4 + random() * 3.4, count % 3 ? '#ffffff' : '#ffd978');
        }
        spot(pen, 0, 0, 30, 30, '#ffffff', 1);
      },
      'source-atop',
    );
  });

/** Draws a star with four points and hollow sides. */
function twinkle(pen: Pen, [x, y]: Point, size: number, colour: Colour) {
  const shape = star(8, (corner) => size * (corner % 2 ? 0.2 : 1));
  fill(
    pen,
    shape.map(([across, down]): Point => [x + across, y + down]),
    colour,
  );
}

/** The shape from which the gate opens and into which it closes: a needle of light with a star in its middle. */
export const seam = (layer: Layer) =>
  apart(layer, { glows: [{ colour: '#5a4cff', reach: 12, opacity: 0.9 }] }, (own) =>
    draw_on(own, (pen) => {
      // Hollow sides make the needle look like a star.
      const needle = (wide: number, long: number): Polygon => {
        const points: readonly Point[] = [
          [0, -long],
          [wide * 3, 0],
          [0, long],
          [-wide * 3, 0],
        ];
        return points.flatMap(([x, y], index): Polygon => {
          const [next_x, next_y] = points[(index + 1) % 4];
          return Array.from({ length: 7 }, (_, step): Point => {
            const t = step / 7;
            const [from, to] = [(1 - t) ** 2.6, t ** 2.6];
            return [x * from + next_x * to, y * from + next_y * to];
          });
        });
      };
      const line = (width: number, long: number): Polygon =>
        tube([
          [0, -long, 0.8],
          [0, 0, width],
          [0, long, 0.8],
        ]);
      for (const [colour, wide, long] of [
        ['#1c0f6a', 22, 138],
        ['#3f6cff', 18, 130],
        ['#9af4ff', 13, 116],
        ['#ffffff', 8, 96],
      ] as const) {
        fill(pen, line(wide * 0.8, long), colour);
        fill(pen, needle(wide, wide * 4.4), colour);
      }
    }),
  );

/** A golden star that circles the gate. */
export const golden_star = (layer: Layer) =>
  draw_on(layer, (pen) => {
    spot(pen, 0, 0, 15, 15, '#ffae28', 0.7);
    twinkle(pen, [0, 0], 16, '#5a2a08');
    twinkle(pen, [0, 0], 14, '#ffc83c');
    twinkle(pen, [0, 0], 9, '#fffbe0');
  });

/** The burning sign on the ground below the gate: two rings and the points of a compass. */
export const ground_sign = (layer: Layer) =>
  apart(layer, { glows: [{ colour: '#5a4cff', reach: 9, opacity: 0.8 }] }, (own) =>
    draw_on(own, (pen) => {
      const flat = 0.4;
      const point = (angle: number, far: number): Point => [
        Math.cos(angle) * far,
        Math.sin(angle) * far * flat,
      ];
      const ring = (radius: number, width: number, colour: Colour) => {
        const round = (far: number, high: number): Polygon => {
          const edge = ellipse(0, 0, far, high * flat);
          return [...edge, edge[0]];
        };
        fill(
          pen,
          [...round(radius, radius), ...[...round(radius - width, radius - width * 1.1)].reverse()],
          colour,
        );
      };
      for (const [grow, dark, light] of [
        [3, '#1c0f6a', '#1c0f6a'],
        [0, '#3f6cff', '#9af4ff'],
      ] as const) {
        for (let index = 0; index < 8; index++) {
          const angle = (index / 8) * Math.PI * 2;
          const far = (index % 2 ? 86 : 104) + grow * 2;
          for (const side of [-1, 1])
            fill(
              pen,
              [point(angle, 54 - grow), point(angle + side * (0.19 + grow * 0.012), 70), point(angle, far)],
              side < 0 ? light : dark,
            );
        }
        ring(73 + grow, 7 + grow * 2, grow ? dark : '#9af4ff');
        ring(58 + grow, 4 + grow * 2, grow ? dark : '#ffffff');
      }
      fill(pen, ellipse(0, 0, 52, 52 * flat), '#3f6cff', 0.35);
    }),
  );
