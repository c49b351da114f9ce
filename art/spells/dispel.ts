// Dispel: two rings of light wash over the target, and eight stars pull the magic out of it.
import type { Matrix, Point } from '../tools/shapes.ts';
import { light_ring, washing_star } from './painting/cleansing.ts';
import { at, each, frame, HOLD, hidden, shown, turned } from './shared/keys.ts';
import { ROOT, type SpellSprite, type SpritePicture, spell_tasks } from './shared/sprite.ts';

/** Parts 1 to 8: the number in each star's name, which gives its direction, and the point where it starts. */
const STARS: readonly (readonly [number: number, x: number, y: number])[] = [
  [5, 0.3, -25.5],
  [6, -0.4, -24.5],
  [8, -3.3, -25.6],
  [2, -2.2, -27.4],
  [4, 0.3, -26.5],
  [3, -0.6, -27.5],
  [7, -2.1, -24.5],
  [1, -3.5, -26.7],
];
const SLOW = 9;
const RING1 = 10;
const RING2 = 11;
const ALL = 12;

const star_place = ([number, x, y]: (typeof STARS)[number]) => turned((number - 1) * 45, x, y);

/** How far the stars have flown in frames 2 to 17. */
const FLOWN = [3, 4, 5, 6, 6, 8, 9, 10, 11, 14, 15, 18, 20, 23, 25, 26];
const FIRST_STEP = 14;
const STAR_SCALE: Point = [70.8, 70.8];

const star_picture = (part: number, step: number, [left, top]: Point, size: Point): SpritePicture => ({
  offset: [left, top],
  size,
  painted_at: STAR_SCALE,
  draw: (layer) => washing_star(layer, left + 1, left + size[0] - 9, step / 16, part),
});

const pictures = new Map<number, SpritePicture>([
  ...each(8, (part): [number, SpritePicture] => [part, star_picture(part, 0, [3.05, -6.35], [43, 15])]),
  // The battle stretches one ring upwards, the other sideways. Painted squeezed the other way, both come out round.
  ...[
    { part: RING1, painted_at: [39.2, 55.2] as const, half_width: 15.6, half_height: 11.4 },
    { part: RING2, painted_at: [55.2, 39.2] as const, half_width: 9.2, half_height: 12.6 },
  ].map(({ part, painted_at, half_width, half_height }): [number, SpritePicture] => [
    part,
    {
      offset: [-16, -16],
      size: [33, 33],
      painted_at,
      draw: (layer) => light_ring(layer, half_width, half_height, part * 3.7),
    },
  ]),
  ...FLOWN.flatMap((flown, step) =>
    each(8, (part): [number, SpritePicture] => {
      const size: Point = [Math.round(44 - step * 0.8), step < 7 ? 15 : Math.round(13.6 - (step - 7) * 0.33)];
      const picture = star_picture(part, step + 1, [flown + 0.05, step < 7 ? -6.35 : -5.35], size);
      const number = FIRST_STEP + step * 8 + part - 1;
      return [number, number === FIRST_STEP ? { ...picture, at: [44, 33] } : picture];
    }),
  ),
]);

const stars = (picture?: (part: number) => number) =>
  STARS.map((star, index) => shown(index + 1, star_place(star), 100, picture?.(index + 1)));
const carrier = (alpha: number) => shown(SLOW, at(0, 30.2, 1.769), alpha);
const rings = (narrow: number, wide: number, alpha: number) => [
  shown(RING1, at(-1.1, -11.6, narrow, wide), alpha),
  shown(RING2, at(-1.1, -11.6, wide, narrow), alpha),
];

function magic_frame(number: number) {
  const picture = (part: number) => FIRST_STEP + 8 * (number - 2) + part - 1;
  if (number === 1) {
    const keys = [
      ...stars(),
      carrier(100.390625),
      ...rings(0.421, 0.447, 95.3125),
      shown(ALL, ALL_PLACE, 100),
    ];
    return frame(keys, { sound: 'magic/dispel' });
  }
  if (number < 16) {
    const glow = number <= 5 ? 100 + 0.390625 * number : 101.953125 + 0.78125 * (number - 5);
    const grown = rings(
      0.461 + 0.04 * (number - 2),
      0.514 + ((number - 2) * 0.867) / 13,
      100 - 4.6875 * number,
    );
    return frame([...stars(picture), carrier(glow), ...grown]);
  }
  if (number === 16) return frame([...stars(picture), carrier(73.046875)], { attacker: 1 });
  if (number === 17) return frame([...stars(picture), carrier(36.328125)]);
  return frame((number === 18 ? [1, 2, 3, 4, 5, 6, 7, 8, SLOW] : [ALL, RING1, RING2]).map(hidden));
}

const ALL_PLACE: Matrix = at(5.1, -52.4);
const RING: Matrix = at(-3.1, -30.5, 0.381);

const sprite: SpellSprite = {
  name: 'dispel',
  parts: [
    ...STARS.map((star) => ({ name: `s${star[0]}`, parent: SLOW, rest: star_place(star) })),
    { name: 'slow', parent: ALL, scale: [176.89, 176.89], rest: at(0, 17.1, 1.769), offset: [0, 0] },
    { name: 'ring1', parent: ALL, scale: [38.07, 38.07], rest: RING },
    { name: 'ring2', parent: ALL, scale: [38.07, 38.07], rest: RING },
    { name: 'all', parent: 13, rest: ALL_PLACE, offset: [0, 0] },
    ROOT,
  ],
  order: [13, ALL, SLOW, 1, 2, 3, 4, 5, 6, 7, 8, RING1, RING2],
  pictures,
  count: 141,
  atlas: [552, 171],
  sequences: {
    cast: [0, frame([SLOW, RING1, RING2].map(hidden)), HOLD],
    magic: [0, ...each(19, magic_frame)],
  },
};

export const tasks = spell_tasks(sprite);
