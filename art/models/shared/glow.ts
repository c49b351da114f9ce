// The light that heroes conjure up: orbs, rays, rings on the ground, sparks, dust. Everything is drawn around the pen's
// origin and fades out within the given half width and half height.
import { type Colour, css } from '../../tools/colour.ts';
import type { ExtraPicture } from '../../tools/figure.ts';
import { draw_on } from '../../tools/painting.ts';
import { seeded_random } from '../../tools/random.ts';
import { ellipse, outline, type Point } from '../../tools/shapes.ts';
import { fill, type Pen, spot, stroke } from '../../tools/strokes.ts';

export type Size = readonly [width: number, height: number];

/** Returns sizes that grow or shrink evenly. */
export const sizes = (count: number, [width, height]: Size, [last_width, last_height]: Size): Size[] =>
  Array.from({ length: count }, (_, step) => {
    const share = count > 1 ? step / (count - 1) : 0;
    return [width + (last_width - width) * share, height + (last_height - height) * share];
  });

/**
 * Draws one picture of a run, given half its width and height. `share` is how far the run has come, from 0 to 1; `step`
 * counts its pictures from 0.
 */
export type DrawLight = (
  pen: Pen,
  half_width: number,
  half_height: number,
  share: number,
  step: number,
) => void;

/**
 * Makes a run of pictures, numbered from `first`, around a point of the figure. Each only gets the room it needs, so
 * painting it takes hardly any time.
 */
export function light_run(
  first: number,
  list: readonly Size[],
  shown_by: string,
  [x, y]: Point,
  draw: DrawLight,
): Record<number, ExtraPicture> {
  return Object.fromEntries(
    list.map(([width, height], step) => {
      const picture: ExtraPicture = {
        shown_by,
        room: [x - width / 2 - 2, y - height / 2 - 2, x + width / 2 + 2, y + height / 2 + 2],
        draw: (layer) =>
          draw_on(layer, (pen) => {
            pen.translate(x, y);
            // One pixel stays clear at each edge of a picture.
            draw(
              pen,
              width / 2 - 1.5,
              height / 2 - 1.5,
              list.length > 1 ? step / (list.length - 1) : 1,
              step,
            );
          }),
      };
      return [first + step, picture];
    }),
  );
}

export interface Light {
  /** Colours of the halo, the body and its heart. */
  glow: Colour;
  body: Colour;
  heart?: Colour;
}

/** Draws a ball of light. */
export function orb(
  pen: Pen,
  half_width: number,
  half_height: number,
  { glow, body, heart = '#ffffff' }: Light,
) {
  spot(pen, 0, 0, half_width, half_height, glow, 0.75);
  spot(pen, 0, 0, half_width * 0.72, half_height * 0.72, body, 0.9);
  fill(pen, ellipse(0, 0, half_width * 0.34, half_height * 0.34), body, 0.9);
  spot(pen, -half_width * 0.06, -half_height * 0.08, half_width * 0.42, half_height * 0.42, heart, 1);
}

/** Draws long and short rays around the origin. */
export function rays(
  pen: Pen,
  half_width: number,
  half_height: number,
  count: number,
  turn: number,
  colour: Colour,
  opacity = 0.9,
) {
  for (let ray = 0; ray < count; ray++) {
    const angle = turn + (ray / count) * 2 * Math.PI;
    const reach = ray % 2 ? 0.66 : 0.97;
    const side = (away: number, shift: number): [number, number, number] => [
      Math.cos(angle + shift) * half_width * away,
      Math.sin(angle + shift) * half_height * away,
      1,
    ];
    fill(pen, outline([side(reach, 0), side(0.2, 0.5), [0, 0, 1], side(0.2, -0.5)]), colour, opacity);
  }
}

/** Draws a ring of light that lies on the ground or stands around something. */
export function ring(
  pen: Pen,
  half_width: number,
  half_height: number,
  thickness: number,
  colour: Colour,
  opacity = 1,
) {
  for (const [share, strength] of [
    [1, 0.25],
    [0.55, 0.5],
    [0.22, 1],
  ]) {
    pen.beginPath();
    pen.ellipse(
      0,
      0,
      Math.max(0.5, half_width - thickness / 2),
      Math.max(0.5, half_height - thickness / 2),
      0,
      0,
      Math.PI * 2,
    );
    pen.lineWidth = thickness * share;
    pen.strokeStyle = css(share < 0.3 ? '#ffffff' : colour, opacity * strength);
    pen.stroke();
  }
}

/** Draws sparks that fly outwards as `share` grows. */
export function sparks(
  pen: Pen,
  half_width: number,
  half_height: number,
  count: number,
  share: number,
  colour: Colour,
) {
  const random = seeded_random(count * 7 + 1);
  for (let spark = 0; spark < count; spark++) {
    const angle = random() * Math.PI * 2;
    const way = 0.25 + 0.7 * ((random() + share) % 1);
    const [x, y] = [Math.cos(angle) * half_width * way, Math.sin(angle) * half_height * way];
    const size = (1.4 + random() * 2.2) * (1 - way * 0.6);
    const opacity = Math.min(1, (1 - way) * 2.4);
    spot(
      pen,
      x,
      y,
      Math.min(size * 2, half_width - Math.abs(x)),
      Math.min(size * 2, half_height - Math.abs(y)),
      colour,
      opacity,
    );
    fill(pen, ellipse(x, y, size * 0.5), '#ffffff', opacity);
  }
}

/** Draws puffs of dust or smoke that rise and thin out. */
export function dust(
  pen: Pen,
  half_width: number,
  half_height: number,
  share: number,
  colour: Colour,
  seed = 5,
) {
  const random = seeded_random(seed);
  for (let puff = 0; puff < 14; puff++) {
    const size = 0.24 + random() * 0.2;
    const angle = random() * Math.PI * 2;
    const way = Math.sqrt(random()) * (1 - size);
    spot(
      pen,
      Math.cos(angle) * half_width * way,
      Math.sin(angle) * half_height * way,
      half_width * size,
      half_height * size,
      colour,
      (0.4 + random() * 0.4) * (1 - share * 0.7),
    );
  }
}

/** Draws the wake of something fast that flies to the right. Its tip is at the right edge. */
export function wake(pen: Pen, half_width: number, half_height: number, colour: Colour, opacity = 1) {
  for (const [height, from, strength, shade] of [
    [1, -0.2, 0.35, colour],
    [0.55, -0.7, 0.6, colour],
    [0.22, -1, 0.9, '#ffffff'],
  ] as const)
    stroke(
      pen,
      [
        [half_width * from, 0],
        [half_width * 0.4, 0],
        [half_width * 0.96, 0],
      ],
      half_height * height,
      shade,
      opacity * strength,
      [0, 0.3],
    );
}
