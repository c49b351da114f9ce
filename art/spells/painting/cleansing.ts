// The light that washes a spell away: rings like the crest of a wave, and stars that pull out the threads of the spell.
import { css } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { noise, seeded_random } from '../../tools/random.ts';
import type { Point, Polygon } from '../../tools/shapes.ts';
import { fill, type Pen, spot, stroke } from '../../tools/strokes.ts';
import { field } from '../shared/clouds.ts';
import { on_ramp, type Ramp, smooth } from '../shared/light.ts';

/** From the middle of a ring to its edge. The violet edge shows up on snow, the white crest on grass. */
const WASH: Ramp = [
  [0, '#e7b8ff', 0],
  [0.5, '#e7b8ff', 0.1],
  [0.68, '#ff9df2', 0.6],
  [0.76, '#ffffff', 1],
  [0.84, '#fff0ff', 1],
  [0.9, '#b14cff', 0.85],
  [0.95, '#5a1cc4', 0.6],
  [1, '#3a0f96', 0],
];

/** Paints a ring of light with soft rays. It has no fine lines, because it is shown up to 3.5 times as large. */
export function light_ring(layer: Layer, half_width: number, half_height: number, seed: number) {
  field(layer, [-half_width, -half_height, half_width, half_height], (x, y) => {
    const [across, down] = [x / half_width, y / half_height];
    const distance = Math.hypot(across, down);
    if (distance > 1) return undefined;
    const [cos, sin] = [across / (distance || 1), down / (distance || 1)];
    const swell = noise(cos * 2.2 + seed, sin * 2.2 + seed);
    const [colour, opacity] = on_ramp(WASH, distance + (swell - 0.5) * 0.07 * smooth(0.4, 0.7, distance));
    return [colour, opacity * (0.85 + 0.4 * noise(cos * 4 + seed, sin * 4 + seed))];
  });
}

/** Draws a star with four points and hollow sides. */
function sparkle(pen: Pen, [x, y]: Point, along: number, across: number, colour: string) {
  const corners: readonly Point[] = [
    [along, 0],
    [0, across],
    [-along, 0],
    [0, -across],
  ];
  const waist = Math.min(along, across) * 0.2;
  const shape = corners.flatMap(([px, py], index): Polygon => {
    const [qx, qy] = corners[(index + 1) % 4];
    const hollow: Point = [Math.sign(px + qx) * waist, Math.sign(py + qy) * waist];
    return Array.from({ length: 8 }, (_, step): Point => {
      const t = step / 8;
      const [a, b, c] = [(1 - t) ** 2, 2 * t * (1 - t), t * t];
      return [x + a * px + b * hollow[0] + c * qx, y + a * py + b * hollow[1] + c * qy];
    });
  });
  fill(pen, shape, colour);
}

/**
 * Paints a star that flies to the right, from `tail` to `head` on the line y = 0. `gone` is how far it has burnt down,
 * from 0 to 1. Each star twinkles in its own rhythm.
 */
export function washing_star(layer: Layer, tail: number, head: number, gone: number, star: number) {
  const size = 1 - gone * 0.28;
  const twinkle = 0.5 + 0.5 * Math.sin(gone * 17 + star * 2.4);
  const along = (share: number, side: number): Point => [tail + (head - tail) * share, side * size];
  const random = seeded_random(star * 31 + Math.round(gone * 16) * 7 + 3);
  draw_on(layer, (pen) => {
    const middle = (tail + head) / 2;
    spot(pen, middle, 0, (head - tail) * 0.62, 5.2 * size, '#6a1fe0', 0.75 - gone * 0.2);
    const light = pen.createLinearGradient(tail, 0, head, 0);
    light.addColorStop(0, css('#7a2cf0', 0));
    light.addColorStop(0.45, css('#d95cff', 0.9));
    light.addColorStop(1, css('#ffd070', 1));
    const comet: Polygon = [along(0, 0), along(0.6, -1.5), along(1, -2.6), along(1, 2.6), along(0.6, 1.5)];
    fill(pen, comet, '#ffffff', 0);
    pen.fillStyle = light;
    pen.fill();
    // The dark thread that the star pulls out, wound around its path.
    const wave = gone * 9 + star;
    const thread = Array.from({ length: 9 }, (_, step): Point => {
      return along(step / 8, Math.sin(wave + step * 1.5) * 2.7 * Math.sin((Math.PI * step) / 8));
    });
    stroke(pen, thread, 1.7 * size, '#2c0b66', 0.95 - gone * 0.5, [0.4, 0.4]);
    stroke(pen, [along(0.35, 0), along(1, 0)], 1.5 * size, '#ffffff', 0.95, [0, 1]);
    for (let mote = 0; mote < 3; mote++) {
      const [x, y] = along(random() * 0.7, (random() * 2 - 1) * 4.4);
      spot(pen, x, y, 1.5, 1.5, mote ? '#fff3c4' : '#ff9df2', 1);
    }
    spot(pen, head, 0, 8 * size, 6.4 * size, '#ff9a2a', 0.85);
    const [long, high] = [(7.6 + twinkle * 1.6) * size, (5.6 + twinkle * 1.1) * size];
    sparkle(pen, [head, 0], long, high, '#7a1f9c');
    sparkle(pen, [head, 0], long * 0.92, high * 0.9, '#ffc23c');
    sparkle(pen, [head, 0], long * 0.74, high * 0.7, '#ffffff');
    spot(pen, head, 0, 2.8 * size, 2.8 * size, '#ffffff', 1);
  });
}
