// Lights all our pictures in the same way: from the upper left, in four tones with soft steps between them.
import type { Material } from './materials.ts';
import { reflection } from './materials.ts';
import { layered_noise, noise } from './random.ts';

const unit = (x: number, y: number, z: number) => {
  const length = Math.hypot(x, y, z);
  return [x / length, y / length, z / length] as const;
};
const LIGHT = unit(-0.52, -0.66, 0.54);
/** Half way between the light and the viewer: where gloss shows. */
const HALF = unit(LIGHT[0], LIGHT[1], LIGHT[2] + 1);

export interface LitSurface {
  width: number;
  height: number;
  /** Opacity of each pixel, 0 to 1. */
  mask: Float32Array;
  /** Height of the surface at each pixel, in pixels. */
  heights: Float32Array;
  /** Red, green, blue, opacity of the unlit colours. */
  colours: Uint8ClampedArray;
  /** Place of the surface in the whole picture, so that the brush strokes run on from piece to piece. */
  left: number;
  top: number;
  pixels_per_unit: number;
}

export interface LightWishes {
  gloss: number;
  grain: number;
  /** Cool light from behind on the right edge. */
  rim: number;
  brush: number;
  /** Added to the light on every pixel: makes the whole piece lighter or, below 0, darker. */
  exposure: number;
  opacity: number;
  seed: number;
}

const soft_step = (from: number, to: number, value: number) => {
  const t = Math.min(1, Math.max(0, (value - from) / (to - from)));
  return t * t * (3 - 2 * t);
};

/** Writes the lit pixels over the unlit colours. */
export function light_surface(surface: LitSurface, material: Material, wishes: LightWishes) {
  const { width, height, mask, heights, colours, left, top, pixels_per_unit } = surface;
  const { gloss, rim, brush, exposure, opacity } = wishes;
  const { deep, shade, light, glint, softness, gloss_sharpness, mirrors } = material;
  const grain_step = material.grain_size / pixels_per_unit;
  const stroke_step = 1 / pixels_per_unit;
  const shift = wishes.seed * 13.7;

  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const at = y * width + x;
      const pixel = at * 4;
      if (mask[at] <= 0) {
        colours[pixel + 3] = 0;
        continue;
      }
      let normal_x = (heights[x > 0 ? at - 1 : at] - heights[x < width - 1 ? at + 1 : at]) / 2;
      let normal_y = (heights[y > 0 ? at - width : at] - heights[y < height - 1 ? at + width : at]) / 2;
      const normal_z = 1 / Math.sqrt(normal_x * normal_x + normal_y * normal_y + 1);
      normal_x *= normal_z;
      normal_y *= normal_z;

      const column = x + left;
      const row = y + top;
      const grain = wishes.grain
        ? layered_noise(column * grain_step + shift, row * grain_step + shift) - 0.5
        : 0;
      // Long, thin, diagonal noise looks like the strokes of a brush.
      const along = (column * 0.8 + row * 0.6) * stroke_step;
      const across = (row * 0.8 - column * 0.6) * stroke_step;
      const wobble = brush ? (noise(along * 0.95 + shift, across * 0.16) - 0.5) * brush : 0;

      let red = colours[pixel] * (1 + wobble * 0.12);
      let green = colours[pixel + 1] * (1 + wobble * 0.12);
      let blue = colours[pixel + 2] * (1 + wobble * 0.06);
      let added: number;
      if (mirrors) {
        const tilt = -(normal_y * 0.8 + normal_x * 0.55) + grain * 0.05 + exposure;
        const tone = reflection(tilt);
        red *= tone[0];
        green *= tone[1];
        blue *= tone[2];
        added = glint * soft_step(0.38, 0.62, tilt);
      } else {
        const lit =
          normal_x * LIGHT[0] +
          normal_y * LIGHT[1] +
          normal_z * LIGHT[2] +
          grain * wishes.grain * 2 +
          wobble * 0.16 +
          exposure;
        const to_shade = soft_step(0.02 - softness, 0.02 + softness, lit);
        const to_base = soft_step(0.4 - softness, 0.4 + softness, lit);
        const to_light = soft_step(0.86 - softness, 0.86 + softness * 0.8, lit);
        const tone = (channel: 0 | 1 | 2) => {
          const dark = deep[channel] + (shade[channel] - deep[channel]) * to_shade;
          const base = dark + (1 - dark) * to_base;
          return base + (light[channel] - base) * to_light;
        };
        red *= tone(0);
        green *= tone(1);
        blue *= tone(2);
        added = glint * to_light;
      }
      red += added;
      green += added * 0.92;
      blue += added * 0.72;

      if (gloss > 0) {
        const facing = normal_x * HALF[0] + normal_y * HALF[1] + normal_z * HALF[2];
        const shine = Math.max(0, facing) ** (gloss_sharpness * 2.2) * gloss * 150;
        red += shine;
        green += shine * 0.98;
        blue += shine * 0.92;
      }
      if (rim > 0) {
        const behind = soft_step(0.62, 0.95, normal_x * 0.86 + normal_y * 0.42) * rim;
        red += (120 - red * 0.25) * behind * 0.55;
        green += (160 - green * 0.25) * behind * 0.55;
        blue += (215 - blue * 0.2) * behind * 0.6;
      }
      colours[pixel] = red;
      colours[pixel + 1] = green;
      colours[pixel + 2] = blue;
      colours[pixel + 3] = mask[at] * 255 * opacity;
    }
  }
}
