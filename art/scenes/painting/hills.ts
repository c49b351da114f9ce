// Wooded hills at the horizon: soft ridge lines over a carpet of round tree tops, paler with distance.
import { createCanvas } from '@napi-rs/canvas';
import { type Colour, to_rgb } from '../../tools/colour.ts';
import { layered_noise, noise } from '../../tools/random.ts';
import type { Pen } from '../../tools/strokes.ts';
import { smooth_step } from './rolling_ground.ts';

export interface Hills {
  /** Row of the picture where the hills stand. */
  foot: number;
  height: number;
  /** Width of one hill in pixels. */
  spread: number;
  seed: number;
  /** Width of a tree top in pixels. */
  crown: number;
  lit: Colour;
  shaded: Colour;
  haze: Colour;
  haze_share: number;
}

/** Returns the light on the tree top that is seen at a point, from -1 to 1. The nearest one hides those behind it. */
function light_on_crown(x: number, y: number, crown: number): number {
  const rows = crown * 0.45;
  const nearest = Math.floor(y / rows) + 2;
  for (let row = nearest; row > nearest - 5; row--) {
    const shift = row % 2 ? 0.5 : 0;
    const column = Math.round(x / crown - shift);
    for (let place = column - 1; place <= column + 1; place++) {
      const chance = noise(place * 7, row * 13);
      const size = 0.75 + 0.5 * noise(place * 5, row * 11);
      const across = ((x / crown - shift - place + (chance - 0.5) * 0.6) * 1.7) / size;
      const down = (((y - row * rows) / crown) * 2 + (size - 1) * 1.4) / size;
      if (across * across + down * down < 1) return (chance - 0.5) * 0.7 - across * 0.5 - down * 0.7;
    }
  }
  return -1;
}

export function paint_hills(pen: Pen, hills: Hills) {
  const { width } = pen.canvas;
  const { foot, height, spread, seed, crown } = hills;
  const lit = to_rgb(hills.lit);
  const shaded = to_rgb(hills.shaded);
  const haze = to_rgb(hills.haze);
  const ridge = (x: number) => {
    const body = layered_noise(x / spread + seed * 3.7, seed * 5.3, 3);
    const bumps = noise((x / crown) * 1.4 + seed, seed * 2.1) * crown * 0.4;
    return foot - height * smooth_step(0.12, 0.86, body) - bumps;
  };
  const image = pen.createImageData(width, foot);
  const pixels = image.data;
  for (let x = 0; x < width; x++) {
    const top = ridge(x);
    const rise = ridge(x + spread * 0.1) - ridge(x - spread * 0.1);
    for (let y = Math.max(0, Math.floor(top)); y < foot; y++) {
      const slope = -rise / (height * 0.5);
      const light = smooth_step(-0.9, 1.1, slope * 0.5 + light_on_crown(x, y, crown));
      const fog = Math.min(1, hills.haze_share + (0.4 * (y - top)) / (foot - top + 1));
      const at = (y * width + x) * 4;
      for (let channel = 0; channel < 3; channel++) {
        const tone = shaded[channel] + (lit[channel] - shaded[channel]) * light;
        pixels[at + channel] = tone + (haze[channel] - tone) * fog;
      }
      pixels[at + 3] = 255 * Math.min(1, y - top + 1);
    }
  }
  const canvas = createCanvas(width, foot);
  canvas.getContext('2d').putImageData(image, 0, 0);
  pen.drawImage(canvas, 0, 0);
}
