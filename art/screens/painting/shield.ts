// A coat of arms: a domed shield in a metal rim, with the raised charge on it.
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { blur } from '../../tools/fields.ts';
import { reduce } from '../../tools/reduce.ts';
import type { Pen } from '../../tools/strokes.ts';
import { type Heraldry, second_colour } from './heraldry.ts';
import {
  bevel,
  blend,
  clamp,
  metal_tone,
  silhouette,
  soft_step,
  type Tone,
  times,
  tone,
  uneven,
} from './metal_relief.ts';

/**
 * Besides the two drawing functions, `paint_arms` reads `field`, `second`, `division` and `charge`
 * from `Heraldry`. The canvas is twice the requested size, so `outline` and `sign` must draw for
 * the doubled width and height.
 */
export interface Arms extends Heraldry {
  /** `outline` and `sign` both draw in pixels of the canvas. */
  outline: (pen: Pen) => void;
  sign: (pen: Pen) => void;
}

const OUTLINE: Tone = [0.05, 0.035, 0.04];
/**
 * Width of the metal rim, in design units measured inwards from the edge.
 */
const RIM = 7;
/**
 * Width of the rounded edge of the charge, in design units. Further in than this, the charge is
 * flat.
 */
const RELIEF = 6.5;

/** Paints a shield at double size and reduces it. `unit` is one unit of the design in these larger pixels. */
export function paint_arms(arms: Arms, width: number, height: number): Canvas {
  const wide = width * 2;
  const high = height * 2;
  // The design is 264 units wide. A requested width of 132 makes `wide` 264 and the unit exactly 1
  // pixel.
  const unit = wide / 264;
  const edge = silhouette(wide, high, arms.outline);
  const sign = silhouette(wide, high, arms.sign);
  // Rounds before it clamps, because the shadow of the charge is looked up at fractional
  // positions.
  const at = (field: Float32Array, x: number, y: number) =>
    field[clamp(Math.round(y), 0, high - 1) * wide + clamp(Math.round(x), 0, wide - 1)];
  const field = tone(arms.field);
  const second = tone(arms.second);
  const rim = RIM * unit;
  const heights_of = (field_of: Float32Array) => blur(field_of, wide, high, 1.4);
  // The rim is a ridge: its height is 0 at the outer edge and at `rim`, and greatest halfway. With
  // a unit of 1, `inside` 3.5 gives a height of 3.5 before the blur.
  const rim_heights = heights_of(edge.map((inside) => bevel(rim / 2 - Math.abs(inside - rim / 2), rim / 2)));
  const sign_heights = heights_of(sign.map((distance) => bevel(distance, RELIEF * unit)));
  const slope = (heights: Float32Array, x: number, y: number): [across: number, up: number] => [
    at(heights, x + 1, y) - at(heights, x - 1, y),
    at(heights, x, y - 1) - at(heights, x, y + 1),
  ];

  const canvas = createCanvas(wide, high);
  const pen = canvas.getContext('2d');
  const image = pen.createImageData(wide, high);
  for (let y = 0; y < high; y++) {
    for (let x = 0; x < wide; x++) {
      const inside = edge[y * wide + x];
      // Opacity reaches 0 at -0.6, so pixels beyond -1 can stay as the transparent black of the
      // new image.
      if (inside < -1) continue;
      // measured from the middle, with y upwards
      const across = x - wide / 2;
      const up = high / 2 - y;
      const damask = uneven((x / unit) * 0.05, (y / unit) * 0.05, 4) + 0.5;
      let colour = blend(
        field,
        second,
        0.75 *
          second_colour(
            arms.division,
            across / unit,
            up / unit - (high / unit) * 0.04 * (arms.division === 'quarters' ? 1 : 0),
          ),
      );
      colour = times(colour, 0.86 + 0.3 * damask);
      // a fine pattern of lozenges
      const row = Math.floor(up / unit / 15);
      // The remainder keeps the sign of a negative number in JavaScript, hence the second step:
      // -0.3 becomes 0.7, then 0.2 after the shift. Odd rows move by half a lozenge, negative ones
      // too, since `-1 & 1` is 1.
      const in_row = ((((across / unit / 15 + (row & 1) * 0.5) % 1) + 1) % 1) - 0.5;
      const in_column = up / unit / 15 - row - 0.5;
      colour = times(colour, 1 + 0.07 * soft_step(0.3, 0.22, Math.abs(in_row) + Math.abs(in_column)));
      // 1 in the middle and 0.4 in the corners, which dims the field from 1.04 to about 0.79 of
      // its colour.
      const dome = 1 - ((across / wide) ** 2 + (up / high) ** 2) * 1.2;
      // A round highlight in the upper left that fades out at a radius of `high / 2.3`.
      const shine = Math.max(0, 1 - (Math.hypot(across + wide * 0.17, up - high * 0.24) / high) * 2.3) ** 2;
      colour = times(colour, 0.62 + 0.42 * dome);
      colour = [
        colour[0] + field[0] * 0.3 * shine,
        colour[1] + field[1] * 0.3 * shine,
        colour[2] + field[2] * 0.3 * shine,
      ];
      colour = times(colour, 0.35 + 0.65 * soft_step(rim, rim + 16 * unit, inside));

      // the charge and its shadow
      colour = times(
        colour,
        1 - 0.62 * soft_step(-7 * unit, 4 * unit, at(sign, x - 2.5 * unit, y - 5 * unit)),
      );
      const distance = sign[y * wide + x];
      const grain = uneven((x / unit) * 0.12, (y / unit) * 0.12);
      colour = blend(colour, [0.05, 0.03, 0.03], soft_step(-2.2 * unit, -0.4 * unit, distance) * 0.8);
      const raised = soft_step(-0.5 * unit, 0.5 * unit, distance);
      if (raised > 0) {
        const [slope_across, slope_up] = slope(sign_heights, x, y);
        const steep = Math.hypot(slope_across, slope_up, 1.9);
        const dent = uneven((x / unit) * 0.12 + 9, (y / unit) * 0.12 + 9);
        // The terms with 0.42 tilt the charge outwards from the middle, so even its flat parts
        // reflect as if they followed the dome. Without them a flat charge would have nearly one
        // tone.
        const facing = [
          -slope_across / steep + grain * 0.1 + (across / wide) * 0.42,
          -slope_up / steep + dent * 0.1 + (up / high) * 0.42,
          1.9 / steep,
        ] as const;
        let charge: Tone;
        // The glaze takes its lights and darks from silver and then tints them, so blue keeps the
        // look of relief.
        if (arms.charge === 'blue_glaze') {
          const [red, green, blue] = metal_tone('silver', ...facing, grain);
          charge = blend([red * 0.1, green * 0.22, blue * 0.62], [0.08, 0.17, 0.5], 0.35);
        } else {
          charge = metal_tone(arms.charge, ...facing, grain);
          if (arms.charge === 'black_iron') charge = times(charge, 0.62);
        }
        colour = blend(colour, charge, raised);
      }

      // the rim
      colour = blend(colour, [0.04, 0.03, 0.04], soft_step(rim + 2 * unit, rim, inside));
      const on_rim = soft_step(rim, rim - unit, inside);
      if (on_rim > 0) {
        const [slope_across, slope_up] = slope(rim_heights, x, y);
        // A silver charge gets a silver rim. The other charges, black iron and blue glaze among
        // them, get gold.
        const metal = arms.charge === 'silver' ? 'silver' : 'gold';
        // The slopes go in undivided, because `metal_tone` scales the direction to length 1
        // itself.
        colour = blend(colour, metal_tone(metal, -slope_across, -slope_up, 1.3, grain), on_rim);
      }
      colour = blend(OUTLINE, colour, soft_step(0, 1.6 * unit, inside));
      const pixel = (y * wide + x) * 4;
      colour.forEach((value, channel) => {
        image.data[pixel + channel] = value * 255;
      });
      image.data[pixel + 3] = soft_step(-0.6, 0.6, inside) * 255;
    }
  }
  pen.putImageData(image, 0, 0);
  return reduce(canvas, width, height);
}
