// A banner on its pole: dyed cloth in soft folds, a hem of metal thread, the embroidered charge, and gilt fittings.
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { reduce } from '../../tools/reduce.ts';
import { type ArmsName, CHARGES } from './charges.ts';
import { HERALDRY, second_colour } from './heraldry.ts';
import {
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

/** Size of the design. The cloth hangs from a crossbar 86 below the top; the pole stands on the ground at the foot. */
export const BANNER_WIDTH = 260;
export const BANNER_HEIGHT = 790;
/** The origin of the design is at the point of the spear, this far below the top. */
const TOP = 30;
const MIDDLE = 130;
/**
 * Measured from the point of the spear, as is the foot of the cloth below.
 */
const CLOTH_TOP = 62;
const CLOTH_FOOT = 470;

/**
 * The compiler does not check these keys, so a new kind of charge in HERALDRY needs an entry here
 * too.
 */
const EMBROIDERY: Record<string, Tone> = {
  gold: [1, 0.82, 0.42],
  silver: [0.9, 0.93, 0.98],
  black_iron: [0.1, 0.07, 0.06],
  blue_glaze: [0.12, 0.24, 0.6],
};
const INK: Tone = [0.04, 0.025, 0.03];

/**
 * Signed distance to a box around the origin, negative inside. For half sizes 3 and 2, the point
 * (5, 0) gives 2 and the centre gives -2.
 */
const box = (x: number, y: number, half_width: number, half_height: number) => {
  const across = Math.abs(x) - half_width;
  const down = Math.abs(y) - half_height;
  return Math.hypot(Math.max(across, 0), Math.max(down, 0)) + Math.min(Math.max(across, down), 0);
};

/** Returns the height of the folds, which deepen towards the foot. */
function fold_at(x: number, y: number, seed: number): number {
  const down = clamp((y - CLOTH_TOP) / 400);
  const waves =
    Math.sin(x * 0.055 + seed * 5 + y * 0.006 + 1.1 * Math.sin(y * 0.011 + seed * 3)) * 6 +
    Math.sin(x * 0.105 - seed * 2 - y * 0.009) * 2.6 +
    Math.sin(y * 0.022 + x * 0.012 + seed) * 3 * down;
  // The folds have a quarter of their strength at the crossbar and 1.15 times it from y = 462
  // down.
  return (0.25 + 0.9 * down) * waves;
}

/** Paints a banner. `seed` gives each banner its own folds; `pixels` is the width of the picture. */
export function paint_banner(name: ArmsName, seed: number, pixels = BANNER_WIDTH): Canvas {
  const { field, second, charge, division } = HERALDRY[name];
  // Works at twice the wanted size; the reduction at the end smooths the edges. At 260 pixels the
  // scale is 2.
  const scale = (pixels * 2) / BANNER_WIDTH;
  const width = Math.round(BANNER_WIDTH * scale);
  const height = Math.round(BANNER_HEIGHT * scale);
  const main = tone(field);
  const other = tone(second);
  const thread: Tone = charge === 'silver' ? [0.8, 0.84, 0.9] : [0.98, 0.78, 0.36];
  const sign = silhouette(width, height, (pen) => {
    pen.scale(scale, scale);
    pen.translate(MIDDLE, 266);
    pen.scale(0.8, 0.8);
    CHARGES[name](pen);
  });
  // Looks up the charge at a point of the design. Unlike the other distances here, this one is
  // positive inside the shape. The clamps keep lookups beside the edge within the array.
  const sign_at = (x: number, y: number) => {
    const column = clamp(Math.round(x * scale), 0, width - 1);
    const row = clamp(Math.round((y + TOP) * scale), 0, height - 1);
    return sign[row * width + column] / scale;
  };

  const canvas = createCanvas(width, height);
  const pen = canvas.getContext('2d');
  const image = pen.createImageData(width, height);
  const soft = 0.9 / scale;
  let colour: Tone = [0, 0, 0];
  let opacity = 0;
  // The first layer of a pixel sets the colour outright, since there is nothing below to blend
  // with; later ones mix into it. Opacity keeps the largest share, so a soft edge over solid paint
  // stays solid.
  const lay_over = (next: Tone, share: number) => {
    if (share <= 0) return;
    colour = opacity ? blend(colour, next, share) : next;
    opacity = Math.max(opacity, share);
  };
  /** Returns how much of a pixel lies inside a shape. The distance to the edge is negative inside. */
  const inside = (distance: number) => soft_step(soft, -soft, distance);
  /** Draws a fitting with its dark outline. */
  const lay_metal = (distance: number, x: number, y: number, z: number, outline = 1.3) => {
    if (distance > outline + soft) return;
    lay_over(INK, inside(distance - outline));
    if (distance < soft) lay_over(metal_tone('gold', x, y, z), inside(distance));
  };

  const paint_pole = (x: number, y: number) => {
    const across = (x - MIDDLE) / 3.6;
    // The larger of two distances is the overlap of two shapes: here a strip 7.2 wide and
    // everything below y = 30.
    const distance = Math.max(Math.abs(x - MIDDLE) - 3.6, 30 - y);
    if (distance > soft) return;
    const light = clamp(0.35 - across * 0.5) + 0.35 * soft_step(0.55, 1, Math.abs(across));
    const wood = blend([0.1, 0.07, 0.07], [0.46, 0.31, 0.22], light);
    lay_over(times(wood, 1 + 0.4 * uneven(x * 0.6, y * 0.05)), inside(distance));
  };

  const paint_cloth = (column: number, row: number) => {
    const down = clamp((row - CLOTH_TOP) / 400);
    // the wind moves the foot of the cloth to the side and up
    const x = column + down * down * 6 * Math.sin(row * 0.016 + seed * 4);
    // These are the coordinates on the cloth that show at this pixel. Shape, weave and charge are
    // all read from them, so they sway together.
    const y = row + down * 3 * Math.sin(column * 0.05 + seed * 3);
    // Cuts two notches into the foot. In the middle and at the sides the cloth reaches 470, but 50
    // to either side of the middle it ends at about 417.
    const notches = CLOTH_FOOT - 46 * (1 - Math.abs((Math.abs(x - MIDDLE) / 100) * 2 - 1)) * 1.15;
    const distance = Math.max(
      Math.abs(x - MIDDLE) - 100 * (1 - 0.02 * down),
      Math.max(CLOTH_TOP - y, y - notches),
    );
    if (distance > soft) return;
    const here = fold_at(x, y, seed);
    const slope_across = (fold_at(x + 1.2, y, seed) - here) / 1.2;
    const slope_down = (fold_at(x, y + 1.2, seed) - here) / 1.2;
    const steep = Math.hypot(slope_across, slope_down * 0.6, 0.9);
    // Light falls from the upper left, so cloth that rises to the right or towards the foot is
    // brighter. Flat cloth gets about 0.89.
    const light = 0.5 + (0.62 * (-slope_across * -0.635 + slope_down * 0.6 * 0.52 + 0.9 * 0.635)) / steep;

    let cloth = blend(main, other, 0.8 * second_colour(division, x - MIDDLE, 250 - y, 64));
    cloth = times(cloth, 0.93 + 0.07 * Math.sin(x * 2.6) * Math.sin(y * 2.6));
    const from_hem = -distance;
    const twist = 0.66 + 0.34 * Math.sin((x + y) * 1.3);
    // A band of thread from 6.4 to 15.6 inside the edge; the next two lines add a dark seam at
    // 18.5 and a cord on the edge itself.
    cloth = blend(cloth, times(thread, twist), inside(Math.abs(from_hem - 11) - 4.6));
    cloth = times(cloth, 1 - 0.55 * soft_step(1.6, 0.4, Math.abs(from_hem - 18.5)));
    cloth = blend(cloth, times(thread, 0.8 * twist), inside(from_hem - 1.8));

    const stitched = sign_at(x, y);
    const covered = inside(-stitched);
    // Looks up and to the left, so the charge throws its shadow to the lower right, and not onto
    // itself.
    cloth = times(cloth, 1 - 0.45 * soft_step(-3, 2, sign_at(x - 2.2, y - 3)) * (1 - covered));
    if (stitched > -3) {
      const towards_right = sign_at(x + 1, y) - sign_at(x - 1, y);
      const towards_foot = sign_at(x, y + 1) - sign_at(x, y - 1);
      // Where the distance does not change there is no direction, and 1 avoids a division by zero.
      const edge = Math.hypot(towards_right, towards_foot) || 1;
      const shaded = soft_step(6, 0, stitched) * 0.5 * ((towards_right * 0.55 + towards_foot * 0.75) / edge);
      const stitch = (0.84 + 0.16 * Math.sin(y * 2.4 + x * 0.8)) * (1 + shaded * 0.8);
      cloth = blend(cloth, INK, soft_step(-2, -0.5, stitched) * 0.7);
      cloth = blend(cloth, times(EMBROIDERY[charge], stitch), covered);
    }
    cloth = times(cloth, clamp(light, 0.16, 1.4) * (0.62 + 0.46 * soft_step(-9, 7, here)));
    // evening light shines through the cloth and along its hem
    const through = 0.28 * (1 - covered) * soft_step(0.2, 0.9, down + 0.25);
    cloth = [
      cloth[0] + main[0] * 1.25 * through,
      cloth[1] + main[1] * 0.85 * through,
      cloth[2] + main[2] * 0.55 * through,
    ];
    cloth = times(cloth, 0.55 + 0.45 * soft_step(CLOTH_TOP, 92, y));
    const glow = 0.55 * soft_step(7, 0, from_hem);
    lay_over([cloth[0] + glow, cloth[1] + 0.62 * glow, cloth[2] + 0.32 * glow], inside(distance));
  };

  const paint_fittings = (x: number, y: number) => {
    const bar = box(x - MIDDLE, y - 56, 112, 5.2) - 1;
    if (bar < 2) {
      const down = (y - 56) / 6.2;
      const wood = blend([0.12, 0.08, 0.08], [0.55, 0.36, 0.24], clamp(0.5 - down * 0.6));
      lay_over(INK, inside(bar - 1.3));
      lay_over(times(wood, 1 + 0.5 * uneven(x * 0.06, y)), inside(bar));
    }
    for (const side of [-1, 1]) {
      const ball_x = x - MIDDLE - side * 118;
      const ball_y = y - 56;
      // Height of a ball's surface, used as the part of the normal that faces the viewer. The
      // floor of 0.5 keeps the root valid at the rim, where the difference turns negative.
      const bulge = Math.sqrt(Math.max(0.5, 90 - ball_x * ball_x - ball_y * ball_y));
      lay_metal(Math.hypot(ball_x, ball_y) - 9.5, ball_x, -ball_y, bulge);
      const clasp_x = x - MIDDLE - side * 66;
      const clasp_y = y - 58;
      lay_metal(box(clasp_x, clasp_y, 5.5, 8) - 0.6, clasp_x * 0.05, -clasp_y / 9, 0.7, 0);
    }
    const knob_x = x - MIDDLE;
    const knob_y = y - 56;
    const bulge = Math.sqrt(Math.max(0.5, 156 - knob_x * knob_x - knob_y * knob_y));
    lay_metal(Math.hypot(knob_x, knob_y) - 12.5, knob_x, -knob_y, bulge);
    const spear_y = y - 24;
    // Half the width of the spear: 0 at the point, 13.2 at y = 30, then narrowing until the socket
    // holds it at 3.4.
    const half = spear_y < 6 ? (spear_y + 24) * 0.44 : 13.2 - (spear_y - 6) * 0.95;
    // The sign gives the left and right halves opposite normals, which makes a ridge down the
    // middle.
    lay_metal(
      Math.max(Math.abs(knob_x) - Math.max(half, 3.4), Math.abs(spear_y - 2) - 26),
      Math.sign(knob_x) * 0.55,
      0.42,
      0.7,
    );
  };

  for (let row = 0; row < height; row++) {
    const y = (row + 0.5) / scale - TOP;
    for (let column = 0; column < width; column++) {
      const x = (column + 0.5) / scale;
      // Clearing the opacity is enough to start a pixel; the colour left from the last one is
      // overwritten by the first layer.
      opacity = 0;
      // Painted from back to front: pole, cloth, fittings. The limits skip work but must leave
      // room for soft edges, outlines and sway, so widen them if a shape grows.
      if (Math.abs(x - MIDDLE) < 5) paint_pole(x, y);
      if (y > CLOTH_TOP - 6 && y < CLOTH_FOOT + 8) paint_cloth(x, y);
      if (y < 74) paint_fittings(x, y);
      if (!opacity) continue;
      const pixel = (row * width + column) * 4;
      colour.forEach((value, channel) => {
        // Glowing cloth can exceed 1; the clamped array of the image holds it at 255.
        image.data[pixel + channel] = value * 255;
      });
      image.data[pixel + 3] = opacity * 255;
    }
  }
  pen.putImageData(image, 0, 0);
  return reduce(canvas, pixels, Math.round((pixels * BANNER_HEIGHT) / BANNER_WIDTH));
}
