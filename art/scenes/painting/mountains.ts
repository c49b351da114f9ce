// A range of mountains at the horizon: a jagged ridge line with gullies below it, lit from the left, and haze at the
// foot.
import { createCanvas } from '@napi-rs/canvas';
import { type Colour, to_rgb } from '../../tools/colour.ts';
import { noise } from '../../tools/random.ts';
import type { Pen } from '../../tools/strokes.ts';
import { smooth_step } from './rolling_ground.ts';

export interface Range {
  /** Row of the picture where the mountains stand. */
  foot: number;
  /** Rough height of the highest summit above the foot, in pixels. */
  height: number;
  /** How far the lowest passes lie below the foot. The sky shows through there, between the mountains. */
  sunk?: number;
  /** Width of one mountain in pixels. */
  spread: number;
  seed: number;
  lit: Colour;
  shaded: Colour;
  haze: Colour;
  /** Share of haze at the foot; a third of it lies on the summits. */
  haze_share: number;
}

/** Returns noise from 0 to 1 that has sharp crests wherever the plain noise passes its middle value. */
function crests(x: number, y: number, layers: number, fading: number): number {
  let sum = 0;
  let total = 0;
  let weight = 1;
  let size = 1;
  for (let layer = 0; layer < layers; layer++) {
    sum += weight * (1 - Math.abs(2 * noise(x * size + layer * 31, y * size + layer * 9.1) - 1));
    total += weight;
    weight *= fading;
    size *= 2.1;
  }
  return sum / total;
}

export function paint_mountains(pen: Pen, range: Range) {
  const width = pen.canvas.width;
  const { foot, height, spread, seed, sunk = 0 } = range;
  const lit = to_rgb(range.lit);
  const shaded = to_rgb(range.shaded);
  const haze = to_rgb(range.haze);
  const summit = Float32Array.from({ length: width + 8 }, (_, x) => {
    const rise = crests((x - 4) / spread + seed * 7.3, seed * 3.7, 5, 0.46) ** 1.6;
    return foot + sunk - (height + sunk) * 1.25 * rise;
  });
  const summit_at = (x: number) => summit[x + 4];
  const fine = 5.3 / spread;
  const gullies = (x: number, y: number) => {
    const leaning = x + (y - summit_at(x)) * 0.35;
    return crests(leaning * fine + seed * 5.1, y * fine * 0.42 + seed, 4, 0.5) * spread * 0.1;
  };
  const image = pen.createImageData(width, foot);
  const pixels = image.data;
  for (let x = 0; x < width; x++) {
    const top = summit_at(x);
    for (let y = Math.max(0, Math.floor(top)); y < foot; y++) {
      const slope_across =
        (gullies(x + 1, y) - gullies(x - 1, y)) / 2 - (summit_at(x - 3) - summit_at(x + 3)) * 0.06;
      const slope_down = (gullies(x, y + 1) - gullies(x, y)) * 0.3;
      const soft = smooth_step(-0.62, 0.62, slope_across * 0.95 + slope_down * 0.4 + 0.05);
      const light = soft * 0.5 + smooth_step(0.32, 0.68, soft) * 0.5;
      const down = Math.min(1, (y - top) / (foot - top + 1));
      const fog = Math.min(1, range.haze_share * (0.28 + 0.8 * down));
      const at = (y * width + x) * 4;
      for (let channel = 0; channel < 3; channel++) {
        const rock = shaded[channel] + (lit[channel] - shaded[channel]) * light;
        pixels[at + channel] = rock + (haze[channel] - rock) * fog;
      }
      pixels[at + 3] = 255 * Math.min(1, y - top + 1);
    }
  }
  const mountains = createCanvas(width, foot);
  mountains.getContext('2d').putImageData(image, 0, 0);
  pen.drawImage(mountains, 0, 0);
}
