// Filters of the canvas renderer. They change the pixels of a node's bitmap, so they only work while the node is
// cached. The renderer calls them with the node as `this`.
import type { NodeMarks } from '../draw/draw_node.ts';

export type CanvasFilter = (this: NodeMarks, bitmap: ImageData) => void;

/** Sets green to the value of red: the tint of the effect 'meg'. */
export const Mega: CanvasFilter = ({ data }) => {
  for (let i = 0; i < data.length; i += 4) data[i + 1] = data[i];
};

export const Grayscale: CanvasFilter = ({ data }) => {
  for (let i = 0; i < data.length; i += 4) {
    data[i] = data[i + 1] = data[i + 2] = 0.34 * data[i] + 0.5 * data[i + 1] + 0.16 * data[i + 2];
  }
};

/**
 * Tints a node by its channel values. A value above 0 strengthens its colour by that many percent; a value below 0
 * weakens it by that many 255ths.
 */
export const RGB: CanvasFilter = function ({ data }) {
  const factor = (value = 0) => (value < 0 ? Math.max(0, 255 + value) / 255 : 1 + value / 100);
  const red = factor(this.red_channel);
  const green = factor(this.green_channel);
  const blue = factor(this.blue_channel);
  for (let i = 0; i < data.length; i += 4) {
    data[i] *= red;
    data[i + 1] *= green;
    data[i + 2] *= blue;
  }
};

/** The glow of the stack under the pointer: warmer colours and a yellow outline. */
export const GlowTest: CanvasFilter = function ({ data, width, height }) {
  const glow = blurred_opacity(data, width, height, Math.round(glow_radius * (this.bitmap_ratio ?? 1)));
  for (let i = 0, at = 0; i < glow.length; i++, at += 4) {
    const own = data[at + 3] / 255;
    const outline = Math.min(1, (glow[i] / 255) * 2) * (1 - own);
    const opacity = own + outline;
    if (!opacity) continue;
    // The picture, with stronger red and green, lies over the yellow outline
    data[at] = (Math.min(255, data[at] * 1.15) * own + 255 * outline) / opacity;
    data[at + 1] = (Math.min(255, data[at + 1] * 1.15) * own + 255 * outline) / opacity;
    data[at + 2] = (data[at + 2] * own) / opacity;
    data[at + 3] = opacity * 255;
  }
};

/** How far the glow reaches beyond the picture, in stage px. */
export const glow_radius = 4;

/**
 * The highest opacity (of 255) at which a pixel counts as the figure's shadow, which is in the same bitmap but doesn't
 * glow.
 */
const darkest_shadow = 160;

/** Returns a bitmap's opacities without the shadow, averaged over a square: first along rows, then along columns. */
function blurred_opacity(
  data: Uint8ClampedArray,
  width: number,
  height: number,
  radius: number,
): Float32Array {
  const opacity = new Float32Array(width * height);
  for (let i = 0, at = 3; i < opacity.length; i++, at += 4) {
    if (data[at] > darkest_shadow) opacity[i] = data[at];
  }
  return average_lines(
    average_lines(opacity, width, height, radius, 1, width),
    height,
    width,
    radius,
    width,
    1,
  );
}

function average_lines(
  values: Float32Array,
  length: number,
  lines: number,
  radius: number,
  step: number,
  line_step: number,
): Float32Array {
  const averages = new Float32Array(values.length);
  for (let line = 0; line < lines; line++) {
    const start = line * line_step;
    let sum = 0;
    for (let i = 0; i < Math.min(radius, length); i++) sum += values[start + i * step];
    for (let i = 0; i < length; i++) {
      if (i + radius < length) sum += values[start + (i + radius) * step];
      averages[start + i * step] = sum / (2 * radius + 1);
      if (i >= radius) sum -= values[start + (i - radius) * step];
    }
  }
  return averages;
}
