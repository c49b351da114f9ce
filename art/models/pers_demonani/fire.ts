// The demon's fire: in the fork of the trident, around his hooves, and as a pillar that brings him back.
import type { ExtraPicture } from '../../tools/figure.ts';
import { outline, type Point } from '../../tools/shapes.ts';
import { fill, type Pen, spot } from '../../tools/strokes.ts';
import { type DrawLight, light_run, type Size, sizes } from '../shared/glow.ts';
import { numbers } from '../shared/whole_figure.ts';

/** Where the facts put the markers that show fire. */
export const MAGIA: Point = [57.2, -183.7];
export const FIREBALL: Point = [90.6, -162];
const FRONT: Point = [0.2, -13];
const BACK: Point = [0, -38.4];

/** A tongue of flame: the middle of its foot, width, height, and how far its tip sways aside. */
type Tongue = readonly [x: number, y: number, width: number, height: number, sway: number];

/** The colours of a flame from the outside in: colour, share of the flame's size, opacity. */
const HEAT = [
  ['#e03a10', 1.12, 0.3],
  ['#ee4c12', 1, 0.75],
  ['#ff8a1c', 0.74, 0.85],
  ['#ffc63c', 0.5, 0.9],
  ['#fff3b4', 0.28, 0.95],
] as const;

/** Paints all tongues in one colour before the next hotter one, so that they burn as one fire. */
function burn(pen: Pen, tongues: readonly Tongue[]) {
  for (const [colour, share, opacity] of HEAT)
    for (const [x, y, full_width, full_height, sway] of tongues) {
      const [width, height] = [full_width * share, full_height * share];
      const foot = y - full_width * 0.3 * (1 - share);
      fill(
        pen,
        outline([
          [x - width * 0.48, foot - height * 0.2],
          [x - width * 0.3 - sway * 0.5, foot - height * 0.5],
          [x - width * 0.02 + sway * 0.3, foot - height * 0.8],
          [x + sway * share, foot - height, 1],
          [x + width * 0.16 + sway * 0.2, foot - height * 0.68],
          [x + width * 0.36 - sway * 0.4, foot - height * 0.42],
          [x + width * 0.46, foot - height * 0.16],
          [x, foot],
        ]),
        colour,
        opacity,
      );
    }
}

const flicker = (index: number, step: number) => 0.72 + 0.28 * Math.sin(index * 2.3 + step * 1.7);

/** The front or the back half of a ring of fire around him. At the back the flames are higher. */
const half_ring =
  (is_front: boolean): DrawLight =>
  (pen, half_width, half_height, _, step) => {
    const [across, down] = [half_width * 0.86, is_front ? 20 : 24];
    const ground = is_front ? half_height - down - 2 : half_height - 4;
    const count = 13;
    spot(pen, 0, ground, half_width, Math.min(down * 1.4, half_height - Math.abs(ground)), '#ff5a14', 0.6);
    const tongues = Array.from({ length: count }, (_, index): Tongue => {
      const angle = (Math.PI * (index + 0.5)) / count;
      const high = (is_front ? 0.7 : 0.9) * (2 * half_height - 2 * down) * (0.55 + 0.45 * Math.sin(angle));
      const side = is_front ? 1 : -1;
      return [
        -Math.cos(angle) * across,
        ground + side * Math.sin(angle) * down,
        half_width * 0.2,
        high * flicker(index, step),
        Math.sin(index + step) * 6,
      ];
    });
    burn(pen, tongues);
  };

const blaze: DrawLight = (pen, half_width, half_height, _, step) => {
  spot(pen, 0, 0, half_width, half_height, '#ff5a14', 0.6);
  burn(
    pen,
    [-0.5, 0.5, -0.25, 0.25, 0].map(
      (side, index): Tongue => [
        side * half_width,
        half_height * (0.86 - Math.abs(side) * 0.3),
        half_width * 0.9,
        half_height * (1.7 - Math.abs(side) * 1.2) * flicker(index, step),
        side * half_width * 0.3 + Math.sin(step * 1.9 + index) * half_width * 0.12,
      ],
    ),
  );
};

/** A ball of fire that flies to the right and drags its flames behind it. */
const fireball: DrawLight = (pen, half_width, half_height, _, step) => {
  const radius = Math.min(half_width, half_height);
  spot(pen, 0, 0, half_width, half_height, '#ff5a14', 0.75);
  pen.save();
  pen.rotate(-Math.PI / 2);
  burn(
    pen,
    [-0.6, 0.6, -0.3, 0.3, 0].map(
      (side, index): Tongue => [
        side * radius,
        radius * (0.86 - Math.abs(side) * 0.5),
        radius * 0.72,
        radius * (1.75 - Math.abs(side) * 0.7) * flicker(index, step),
        side * radius * 0.2,
      ],
    ),
  );
  pen.restore();
  spot(pen, radius * 0.4, 0, radius * 0.5, radius * 0.5, '#fff8d0', 1);
};

const pillar: DrawLight = (pen, half_width, half_height, _, step) => {
  const foot = half_height - 12;
  spot(pen, 0, 0, half_width, half_height, '#ff5a14', 0.7);
  burn(
    pen,
    [-0.72, 0.72, -0.4, 0.4, -0.12, 0.16].map(
      (side, index): Tongue => [
        side * half_width,
        foot + 10 - Math.abs(side) * 12,
        half_width * 0.54,
        half_height * (1.94 - Math.abs(side) * 1.1) * flicker(index, step),
        -side * half_width * 0.4 + Math.sin(step + index) * 5,
      ],
    ),
  );
};

const shown = (
  pictures: readonly number[],
  list: readonly Size[],
  by: string,
  at: Point,
  draw: DrawLight,
): Record<number, ExtraPicture> => {
  const run = light_run(0, list, by, at, draw);
  return Object.fromEntries(pictures.map((picture, step) => [picture, run[step]]));
};

export const FRONT_RING = numbers(39, 49, 2);
export const BACK_RING = [...numbers(40, 48, 2), 51];
export const PILLAR = [50, ...numbers(52, 65)];
export const fires = {
  ...shown(
    numbers(26, 33),
    [...sizes(4, [37, 40], [102, 143]), ...sizes(4, [96, 142], [70, 129])],
    'magia',
    MAGIA,
    blaze,
  ),
  ...shown(numbers(34, 38), sizes(5, [49, 51], [66, 86]), 'arrow', FIREBALL, fireball),
  ...shown(FRONT_RING, sizes(6, [199, 124], [199, 127]), 'front', [FRONT[0], FRONT[1] - 38], half_ring(true)),
  ...shown(BACK_RING, sizes(6, [228, 180], [229, 183]), 'back', [BACK[0], BACK[1] - 50], half_ring(false)),
  ...shown(
    PILLAR,
    [...sizes(9, [121, 300], [126, 331]), ...sizes(6, [125, 327], [121, 300])],
    'magia',
    [0, -150],
    pillar,
  ),
};
