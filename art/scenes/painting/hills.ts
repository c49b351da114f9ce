// Wooded hills at the horizon: soft ridge lines over a carpet of tree tops, paler with the distance.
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
  /** Size of a tree top in pixels. */
  grain: number;
  lit: Colour;
  shaded: Colour;
  haze: Colour;
  haze_share: number;
}

export function paint_hills(pen: Pen, hills: Hills) {
  const { width } = pen.canvas;
  const { foot, height, spread, seed, grain } = hills;
  const lit = to_rgb(hills.lit);
  const shaded = to_rgb(hills.shaded);
  const haze = to_rgb(hills.haze);
  const ridge = (x: number) => {
    const body = layered_noise(x / spread + seed * 3.7, seed * 5.3, 3);
    const crowns = noise(x / grain + seed, seed * 2.1) * grain * 0.55;
    return foot - height * smooth_step(0.12, 0.86, body) - crowns;
  };
  const image = pen.createImageData(width, foot);
  const pixels = image.data;
  for (let x = 0; x < width; x++) {
    const top = ridge(x);
    const rise = ridge(x + spread * 0.1) - ridge(x - spread * 0.1);
    for (let y = Math.max(0, Math.floor(top)); y < foot; y++) {
      const crown =
        noise(x / grain + seed, (y / grain) * 1.7) - noise((x + 2) / grain + seed, ((y + 2) / grain) * 1.7);
      const slope = -rise / (height * 0.5);
      const light = smooth_step(-0.5, 0.7, slope * 0.3 + crown * 1.2 + 0.12);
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
