// Ground that recedes to a horizon: a relief of drifts and hollows, lit from the upper left in six soft tones.
import { createCanvas } from '@napi-rs/canvas';
import { type Colour, type Rgb, to_rgb } from '../../tools/colour.ts';
import { layered_noise, noise } from '../../tools/random.ts';
import type { Pen } from '../../tools/strokes.ts';

/** From the deepest shade to the brightest light. */
export type Tones = readonly [Colour, Colour, Colour, Colour, Colour, Colour];

export interface GroundLook {
  tones: Tones;
  /** The colour into which the distance fades. */
  haze: Colour;
  /** How high the ground rolls; 1 for snow drifts. */
  relief: number;
  /** Another seed gives another lie of the land. */
  seed?: number;
  /** Wide patches where another colour grows. */
  patches?: { colour: Colour; share: number };
}

/** How brightly the ground must be lit to show each of the six tones. */
const TONE_STEPS = [0, 0.28, 0.5, 0.68, 0.86, 1];
/** Rows from the horizon to the line on which things have size 1. */
const FULL_SIZE_ROW = 940;

export const smooth_step = (from: number, to: number, value: number) => {
  const t = Math.min(1, Math.max(0, (value - from) / (to - from)));
  return t * t * (3 - 2 * t);
};

/** Returns the size of things that stand `row` rows below the horizon: 1 near the foot of a wide screen. */
export const size_at_row = (row: number) => 0.34 + 0.66 * (row / FULL_SIZE_ROW);

/** Turns noise into crests: the highest value is where the noise passes its middle. */
export const crest = (value: number) => {
  const away = 2 * value - 1;
  return 1 - Math.sqrt(away * away + 0.012);
};

/** Returns the height of the ground at a place. `away` grows towards the horizon. */
function height_at(across: number, away: number): number {
  const bent_across = across + 90 * noise(across / 300, away / 140 + 5);
  const bent_away = away + 46 * noise(across / 260 + 9, away / 160) + across * 0.1;
  const drifts = smooth_step(0.42, 0.72, noise(across / 330 + 50, away / 190 + 8));
  return (
    layered_noise(across / 460 + 3, away / 300 + 9, 2) * 46 +
    crest(noise(bent_across / 300 + 11, bent_away / 105)) * 17 * drifts +
    crest(noise(bent_across / 170 + 31, bent_away / 52 + 2)) * 2.6 * drifts +
    layered_noise(bent_across / 90, bent_away / 34, 2) * 2.2
  );
}

export function tone_at(tones: readonly Rgb[], light: number, channel: number): number {
  let next = 1;
  while (next < tones.length - 1 && light > TONE_STEPS[next]) next++;
  const share = (light - TONE_STEPS[next - 1]) / (TONE_STEPS[next] - TONE_STEPS[next - 1]);
  return tones[next - 1][channel] + (tones[next][channel] - tones[next - 1][channel]) * share;
}

/** Paints the ground from the row of the horizon down to the foot of the picture. */
export function paint_ground(pen: Pen, horizon: number, look: GroundLook) {
  const width = pen.canvas.width;
  const rows = pen.canvas.height - horizon;
  const tones = look.tones.map(to_rgb);
  const haze = to_rgb(look.haze);
  const image = pen.createImageData(width, rows);
  const pixels = image.data;
  const middle = width / 2;
  const shift = (look.seed ?? 0) * 5000;
  const patch = to_rgb(look.patches?.colour ?? look.haze);

  const heights = (row: number, away: number, into: Float32Array) => {
    const size = size_at_row(row) * 1.28;
    for (let x = 0; x <= width; x++) into[x] = height_at(shift + (x - middle) / size, away) * look.relief;
  };
  let line = new Float32Array(width + 1);
  let next_line = new Float32Array(width + 1);
  let away = 1900;
  heights(0, away, next_line);
  for (let row = 0; row < rows; row++) {
    const size = size_at_row(row);
    away -= 1 / (size * 0.52 * 1.28);
    [line, next_line] = [next_line, line];
    heights(row + 1, away, next_line);
    const near = row / FULL_SIZE_ROW;
    const contrast = 0.35 + 0.65 * Math.min(1, near * 1.6);
    const fog = Math.max(0, 1 - near) ** 3 * 0.55;
    const dusk = 1 - 0.06 * Math.min(1, near) ** 2;
    for (let x = 0; x < width; x++) {
      const slope_across = (line[x + 1] - line[x]) * size * 1.28;
      const slope_down = (next_line[x] - line[x]) * size * 1.15;
      let light = 0.62 + (slope_across * 0.75 + slope_down * 0.5) * 0.95 * contrast;
      light += (noise(x * 0.024 + row * 0.016, row * 0.094 - x * 0.009) - 0.5) * 0.03;
      light = Math.max(0, Math.min(1, light));
      // moves the light half way towards a painter's few tones, with soft steps between them
      const step = Math.floor(light * 5);
      light = ((step + smooth_step(0.1, 0.9, light * 5 - step)) / 5 + light) / 2;
      const across = shift + (x - middle) / (size * 1.28);
      const patched = look.patches
        ? look.patches.share * smooth_step(0.45, 0.75, layered_noise(across / 260 + 7, away / 110, 3))
        : 0;
      const at = (row * width + x) * 4;
      for (let channel = 0; channel < 3; channel++) {
        const bare = tone_at(tones, light, channel);
        const tone = bare + (patch[channel] * (0.6 + light * 0.6) - bare) * patched;
        const dimmed = channel === 2 ? (1 + dusk) / 2 : dusk;
        pixels[at + channel] = (tone + (haze[channel] - tone) * fog) * dimmed;
      }
      pixels[at + 3] = 255;
    }
  }
  const ground = createCanvas(width, rows);
  ground.getContext('2d').putImageData(image, 0, 0);
  pen.drawImage(ground, 0, horizon);
}
