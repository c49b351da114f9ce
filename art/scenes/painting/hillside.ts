// A hill that rises behind the field: a rolling crest, and a face whose folds run down to the plain.
import { createCanvas } from '@napi-rs/canvas';
import { type Colour, to_rgb } from '../../tools/colour.ts';
import { layered_noise, noise } from '../../tools/random.ts';
import type { Pen } from '../../tools/strokes.ts';
import { crest, smooth_step, type Tones, tone_at } from './rolling_ground.ts';

export interface Hillside {
  /** Rows of the picture. The crest rolls between the first two; at the third the hill meets the plain. */
  highest: number;
  lowest: number;
  foot: number;
  seed: number;
  /** From the deepest shade to the brightest light. */
  tones: Tones;
  /** The colour that the distance lays over the crest. */
  haze: Colour;
  haze_share: number;
}

/** Returns a function that gives the row of the crest at each column. */
export const crest_of =
  ({ highest, lowest, seed }: Hillside) =>
  (x: number) => {
    const rise = smooth_step(0.3, 0.84, layered_noise(x / 310 + seed * 3.7, seed * 5.3, 3));
    const bumps = 6 * noise(x / 74, seed * 2.9) * (1 - rise);
    return lowest - (lowest - highest) * rise - bumps;
  };

/** Returns the steps in the face of the hill, one below the other. Each step runs out after a while. */
const ledge_at = (x: number, down: number, seed: number) =>
  crest(noise(x / 280 + 5, (down + 0.13 * x + 14 * noise(x / 60, down / 30)) / 34 + seed));

/** Returns the height of the face over its own plane. Folds run down the hill, ledges across it. */
function fold_at(x: number, down: number, seed: number): number {
  const bent = x + down * 1.1 + 70 * noise(x / 190 + seed, down / 48);
  const spurs = crest(noise(bent / 210 + seed * 7.1, down / 260 + 3));
  const gullies = crest(noise(bent / 82 + seed * 2.3, down / 150 + 8));
  return spurs * 54 + gullies * 14 + ledge_at(x, down, seed) * 9;
}

export function paint_hillside(pen: Pen, hill: Hillside) {
  const { width } = pen.canvas;
  const { highest, foot, seed } = hill;
  const top = Math.floor(highest) - 2;
  const bottom = foot + 40;
  const tones = hill.tones.map(to_rgb);
  const haze = to_rgb(hill.haze);
  const crest_at = crest_of(hill);
  const image = pen.createImageData(width, bottom - top);
  const pixels = image.data;
  for (let x = 0; x < width; x++) {
    const edge = crest_at(x);
    const rise = crest_at(x + 6) - crest_at(x - 6);
    // the foot runs in and out over the plain
    const end = foot - 6 + 30 * (noise(x / 170 + seed, 4.4) - 0.5);
    for (let y = Math.max(top, Math.floor(edge)); y < bottom; y++) {
      const down = y - edge;
      const here = fold_at(x, down, seed);
      const across = fold_at(x + 2, down - rise / 6, seed) - here;
      const below = fold_at(x, down + 2, seed) - here;
      const on_crest = 1 - smooth_step(0, 9, down);
      const light = 0.5 + across * 0.23 + below * 0.12 + rise * 0.012 + on_crest * 0.3;
      const fog = hill.haze_share * (1 - smooth_step(0, foot - highest, down));
      const at = ((y - top) * width + x) * 4;
      for (let channel = 0; channel < 3; channel++) {
        const tone = tone_at(tones, Math.max(0, Math.min(1, light)), channel);
        pixels[at + channel] = tone + (haze[channel] - tone) * fog;
      }
      pixels[at + 3] = 255 * Math.min(1, y - edge + 1) * (1 - smooth_step(end - 22, end + 22, y));
    }
  }
  const canvas = createCanvas(width, bottom - top);
  canvas.getContext('2d').putImageData(image, 0, 0);
  pen.drawImage(canvas, 0, top);
}
