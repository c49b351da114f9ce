// The castle on its hill, black against the sun, with lights in some of its windows.
import { blend, soft_step, type Tone } from './metal_relief.ts';

/** Middle, half width, foot, top, height of the roof; a tower without a roof has battlements. */
const TOWERS = [
  [0, 0.016, -0.09, 0.15, 0.066],
  [-0.03, 0.012, -0.09, 0.1, 0.048],
  [0.034, 0.013, -0.09, 0.115, 0.054],
  [-0.062, 0.011, -0.09, 0.06, 0.042],
  [0.07, 0.012, -0.09, 0.066, 0],
  [-0.098, 0.01, -0.12, 0.03, 0],
  [0.105, 0.009, -0.12, 0.028, 0.03],
  [-0.132, 0.008, -0.15, 0, 0.026],
  [0.14, 0.009, -0.15, 0.002, 0],
];
/** Middle x, middle y, half width, half height. */
const WALLS = [
  [0, -0.03, 0.1, 0.055],
  [0, -0.09, 0.14, 0.07],
];

const box = (x: number, y: number, half_width: number, half_height: number) =>
  Math.max(Math.abs(x) - half_width, Math.abs(y) - half_height);
/** Position within a repeated step, from 0 to 1. */
const within = (value: number) => value - Math.floor(value);
const battlement = (along: number) => Math.abs(within(along) - 0.5) - 0.25;

/** Returns the distance to the outline of the castle, negative inside it. */
function distance_to_castle(x: number, y: number): number {
  let distance = Math.max(box(x, y - 0.03, 0.1, 0.006), battlement(x * 95) * 0.01);
  for (const [middle_x, middle_y, half_width, half_height] of WALLS) {
    distance = Math.min(distance, box(x - middle_x, y - middle_y, half_width, half_height));
  }
  for (const [middle, half, foot, top, roof] of TOWERS) {
    const across = x - middle;
    distance = Math.min(distance, box(across, y - (foot + top) / 2, half, (top - foot) / 2));
    distance = Math.min(distance, box(across, y - top, half * 1.25, half * 0.35));
    const up = y - top - half * 0.3;
    const crown = roof
      ? Math.max(Math.abs(across) - half * 1.2 * (1 - up / roof), -up)
      : Math.max(
          box(across, y - top - half * 0.5, half * 1.25, half * 0.3),
          battlement((across / half) * 1.6) * half * 0.6,
        );
    distance = Math.min(distance, crown);
  }
  return distance;
}

const chance = (column: number, row: number) => within(Math.sin(column * 127.1 + row * 311.7) * 43758.5453);

/**
 * Lays the castle over the colour behind it. `x` is measured from the middle and `y` from the horizon, both at a
 * distance of 1 from the eye.
 */
export function paint_castle(behind: Tone, x: number, y: number): Tone {
  const across = x * 1.05;
  const up = (y - 0.0705) * 1.05;
  if (Math.abs(across) > 0.17 || up > 0.24) return behind;
  const distance = distance_to_castle(across, up);
  const covered = soft_step(0.0012, -0.0008, distance);
  if (covered <= 0) return behind;
  let stone = blend([0.13, 0.1, 0.19], [0.8, 0.44, 0.28], soft_step(0.085, -0.05, up) * 0.8);
  const rim = soft_step(-0.0042, 0, distance) * 0.42;
  stone = [stone[0] + rim, stone[1] + 0.62 * rim, stone[2] + 0.3 * rim];
  const [column, row] = [across * 92, up * 60];
  const is_window = Math.abs(within(column) - 0.5) < 0.14 && Math.abs(within(row) - 0.5) < 0.24;
  const is_lit = chance(Math.floor(column), Math.floor(row)) > 0.8;
  if (distance < -0.003 && is_window && is_lit) stone = [1, 0.88, 0.5];
  return blend(behind, stone, covered);
}
