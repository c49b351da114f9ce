// The grass of a meadow: thousands of short blades in loose patches, quiet enough to lie under the grid and the stacks.
import { type Colour, css } from '../../tools/colour.ts';
import { noise, seeded_random } from '../../tools/random.ts';
import type { Pen } from '../../tools/strokes.ts';
import { size_at_row } from './rolling_ground.ts';

export interface Meadow {
  horizon: number;
  /** Blades in the light and in the shade. */
  light: Colour;
  dark: Colour;
  opacity: number;
}

export function paint_blades(pen: Pen, meadow: Meadow) {
  const { width, height } = pen.canvas;
  const rows = height - meadow.horizon;
  const random = seeded_random(5077);
  const tufts: { x: number; row: number; size: number; is_light: boolean }[] = [];
  for (let place = 0; place < 84000; place++) {
    const row = rows * random() ** 1.5;
    const x = random() * width;
    const size = size_at_row(row) * 1.28;
    // the blades stand in patches, which get narrower with distance
    const across = (x - width / 2) / size;
    const growth = noise(across / 120 + 40, 420 / size) * 0.7 + noise(across / 34 + 9, 1500 / size) * 0.3;
    if (growth > 0.56 + random() * 0.12) tufts.push({ x, row, size, is_light: random() < 0.55 });
  }
  tufts.sort((a, b) => a.row - b.row);
  for (const { x, row, size, is_light } of tufts) {
    const y = meadow.horizon + row;
    pen.fillStyle = css(is_light ? meadow.light : meadow.dark, meadow.opacity * (0.6 + 0.4 * random()));
    for (let blade = 0; blade < 3; blade++) {
      const lean = (blade - 1) * 2.4 * size + (random() - 0.5) * 2 * size;
      const long = (5 + random() * 7) * size;
      const foot = x + (blade - 1) * 1.4 * size;
      pen.beginPath();
      pen.moveTo(foot - 0.8 * size, y);
      pen.quadraticCurveTo(foot, y - long * 0.6, foot + lean, y - long);
      pen.quadraticCurveTo(foot + 0.9 * size, y - long * 0.5, foot + 0.8 * size, y);
      pen.fill();
    }
  }
}
