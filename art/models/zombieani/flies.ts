// The flies around the zombie. When he strikes at them they spread, sweep away, rise and gather again, in thirty
// pictures.
import { draw_on, type Layer } from '../../tools/painting.ts';
import { seeded_random } from '../../tools/random.ts';
import { ellipse, type Point } from '../../tools/shapes.ts';
import { fill } from '../../tools/strokes.ts';

/** Where the swarm hangs. */
const SWARM: Point = [-9.4, -139.3];

interface Cloud {
  /** Left, top, width and height, measured from `SWARM`. */
  area: readonly [number, number, number, number];
  /** Progress from 0 to 1. */
  time: number;
}

const COUNT = 17;

/** Returns the places of the flies. Each circles on a path of its own, six of them along the edge of the cloud. */
function places({ area: [left, top, width, height], time }: Cloud): Point[] {
  const random = seeded_random(31);
  return Array.from({ length: COUNT }, (_, fly): Point => {
    const start = random() * 2 * Math.PI;
    const turns = 1 + Math.floor(random() * 2);
    const away = fly < 6 ? 1 : 0.25 + 0.65 * random();
    const angle = start + (fly % 2 ? 1 : -1) * turns * 2 * Math.PI * time;
    const x = left + width / 2 + (width / 2 - 2.6) * away * Math.cos(angle);
    const y = top + height / 2 + (height / 2 - 2.6) * away * Math.sin(angle);
    return [SWARM[0] + x, SWARM[1] + y];
  });
}

export const flies = (cloud: Cloud) => (layer: Layer) =>
  draw_on(layer, (pen) => {
    places(cloud).forEach(([x, y], fly) => {
      const size = 0.8 + (fly % 3) * 0.15;
      fill(pen, ellipse(x - 1, y - 0.9, 1.5 * size, 0.8 * size, 0.6), '#c9d4e4', 0.7);
      fill(pen, ellipse(x + 0.9, y - 1, 1.4 * size, 0.7 * size, -0.5), '#c9d4e4', 0.7);
      fill(pen, ellipse(x, y, 1.5 * size, 1.15 * size, 0.3), '#1d1a2c');
    });
  });
