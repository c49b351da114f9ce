// Gilded letters with a dark outline and a soft shadow, and their font.

import { createRequire } from 'node:module';
import { type Canvas, createCanvas, GlobalFonts } from '@napi-rs/canvas';
import { blur } from '../../tools/fields.ts';
import { reduce } from '../../tools/reduce.ts';
import { bevel, blend, clamp, metal_tone, silhouette, soft_step, type Tone, uneven } from './metal_relief.ts';

const FONTS = { latin: 'Lettering Latin', cyrillic: 'Lettering Cyrillic' };
/**
 * An ES module has no `require` of its own. This one resolves the font files through the package
 * lookup of Node, so the path does not depend on the working directory.
 */
const require = createRequire(import.meta.url);
// Registration runs once, when the module loads, so both families exist before a canvas asks for
// `lettering_font`. If the font package can't be resolved, the import itself throws.
for (const [script, family] of Object.entries(FONTS)) {
  GlobalFonts.registerFromPath(
    require.resolve(`@fontsource/spectral-sc/files/spectral-sc-${script}-800-normal.woff2`),
    family,
  );
}
/** The font of the letters, for a size in pixels. Each of its two families has the script that the other one lacks. */
export const lettering_font = (size: number) => `800 ${size}px "${FONTS.latin}", "${FONTS.cyrillic}"`;

const NIGHT: Tone = [0.03, 0.02, 0.05];

/** Paints one line of letters. `size` is the size of the font, in pixels of the picture. */
export function paint_lettering(text: string, size: number): Canvas {
  // One hundredth of the font size, doubled because the picture is painted at twice its final
  // size. A size of 100 gives a unit of 2.
  const unit = (size / 100) * 2;
  const ruler = createCanvas(1, 1).getContext('2d');
  // Measuring and drawing must share the same font and spacing, or the measured width would not
  // fit the painted text.
  const prepare = (pen: typeof ruler) => {
    pen.font = lettering_font(size * 2);
    pen.letterSpacing = `${2 * unit}px`;
  };
  prepare(ruler);
  // The extra 44 units leave 22 on either side, more than the 17 units that the shadow spreads.
  const width = Math.ceil(ruler.measureText(text).width + 44 * unit);
  const height = Math.ceil(132 * unit);
  const letters = silhouette(width, height, (pen) => {
    prepare(pen);
    pen.textAlign = 'center';
    // The spacing after the last letter counts as part of the line, so half of its 2 units is
    // added to centre the visible letters.
    pen.fillText(text, width / 2 + unit, 94 * unit);
  });
  const heights = blur(
    letters.map((distance) => bevel(distance, 5.5 * unit)),
    width,
    height,
    1.2,
  );
  const at = (field: Float32Array, x: number, y: number) =>
    field[clamp(y, 0, height - 1) * width + clamp(x, 0, width - 1)];
  // Rounded because `at` uses its coordinates as an array index without rounding them.
  const below = Math.round(5 * unit);

  const canvas = createCanvas(width, height);
  const pen = canvas.getContext('2d');
  const image = pen.createImageData(width, height);
  for (let y = 0; y < height; y++) {
    const up = 1 - y / height;
    for (let x = 0; x < width; x++) {
      const distance = letters[y * width + x];
      const outline = soft_step(-6 * unit, -4.6 * unit, distance);
      // Reading the distance from a point higher up moves the shadow down by 5 units.
      const shadow = soft_step(-17 * unit, -3 * unit, at(letters, x, y - below)) * 0.62;
      const opacity = Math.max(outline, shadow);
      if (opacity <= 0) continue;
      const edge = soft_step(-5 * unit, -unit, distance) * soft_step(0.2, 0.9, up);
      let colour = blend(NIGHT, blend([0.1, 0.035, 0.05], [0.3, 0.1, 0.07], edge), outline);
      const on_letter = soft_step(-0.6, 0.6, distance);
      if (on_letter > 0) {
        // Differences between opposite neighbours give the slope. Row numbers grow downwards, so
        // the upward slope subtracts the row below from the row above.
        const slope_across = at(heights, x + 1, y) - at(heights, x - 1, y);
        const slope_up = at(heights, x, y - 1) - at(heights, x, y + 1);
        const steep = Math.hypot(slope_across, slope_up, 1.7);
        const grain = uneven((x / unit) * 0.05, (y / unit) * 0.05) * 0.6;
        const metal = metal_tone(
          'gold',
          -slope_across / steep + grain * 0.18,
          -slope_up / steep + (up - 0.5) * 0.41 + grain * 0.18,
          1.7 / steep,
          grain,
        );
        const light = metal[0] * 0.3 + metal[1] * 0.5 + metal[2] * 0.2;
        let gold = blend([0.42, 0.17, 0.05], [1, 0.8, 0.42], soft_step(0.02, 0.62, light));
        gold = blend(gold, [1, 0.985, 0.88], soft_step(0.55, 0.98, light));
        // the feet of the letters lie in warm shade
        const low = soft_step(0.62, 0, (up - 0.24) / 0.62) * 0.55;
        gold = blend(gold, [gold[0] * 0.98 + 0.02, gold[1] * 0.8, gold[2] * 0.6], low);
        colour = blend(
          colour,
          blend([0.16, 0.05, 0.02], gold, soft_step(0, 1.2 * unit, distance)),
          on_letter,
        );
      }
      const pixel = (y * width + x) * 4;
      colour.forEach((value, channel) => {
        image.data[pixel + channel] = value * 255;
      });
      image.data[pixel + 3] = opacity * 255;
    }
  }
  pen.putImageData(image, 0, 0);
  // Halving the doubled canvas gives the final size and smooths the edges.
  return reduce(canvas, Math.round(width / 2), Math.round(height / 2));
}
