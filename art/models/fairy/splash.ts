// The fairy's blow: dew that she flings. At eight places along the swing, up to fourteen pictures follow each other.
import type { ExtraPicture, FigurePart, Motion } from '../../tools/figure.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { ellipse, type Point, place } from '../../tools/shapes.ts';
import { fill, spot, stroke } from '../../tools/strokes.ts';

/** Where the places lie, how they are turned, and how much larger each is than the first. */
const PLACES: readonly (readonly [at: Point, turn: number, size: number])[] = [
  [[36.5, -122.1], 0, 1],
  [[47.8, -122.1], 10, 1.1],
  [[56, -114.1], 20, 1.2626],
  [[63.6, -103.1], 30.1, 1.3696],
  [[64.9, -86.7], 39.9, 1.5123],
  [[54.4, -70.1], 49.9, 1.6374],
  [[34.6, -60.8], 60.1, 1.7454],
  [[0, -63.3], 70.2, 1.9977],
];
const PICTURES = 14;
const GROWING = 10;
/** How many of its pictures each place shows before its water has reached the ground. */
const SHOWN = [14, 14, 14, 14, 13, 8, 6, 5];

const part_name = (index: number) => `a${index + 1}`;

export const splash_parts: Record<string, FigurePart> = Object.fromEntries(
  PLACES.map(([at, turn], index) => [part_name(index), { at, turn }]),
);

/** Corner and size of what is painted on a picture, before the place enlarges it. */
function room_of(step: number): readonly [left: number, top: number, width: number, height: number] {
  if (step >= GROWING) {
    const gone = step - GROWING;
    return [32.5 + gone * 12, -20 - gone * 2.2, 21 + gone * 2.6, 21 + gone * 2.6];
  }
  const grown = step / (GROWING - 1);
  return [1.9, -3 - 23.8 * grown, 8.4 + 46.6 * grown, 4.6 + 33 * grown];
}

/** A spray that opens and runs out, then breaks into drops. */
function spray(layer: Layer, step: number) {
  const [left, top, width, height] = room_of(step);
  const at = (along: number, down: number): Point => [left + along * width, top + down * height];
  const drop = Math.min(3.2, 0.9 + step * 0.24);
  draw_on(layer, (pen) => {
    const breaking = step >= GROWING;
    const count = breaking ? 13 : 9 + step;
    const source: Point = [1.9, -0.6];
    if (!breaking) {
      const [x, y] = at(0.56, 0.5);
      spot(pen, x, y, width * 0.42, height * 0.48, '#3fb0f0', 0.28);
    }
    for (let index = 0; index < count; index++) {
      const angle = index * 2.39996;
      const far = Math.sqrt((index + 0.5) / count) * 0.42;
      const [x, y] = at(0.52 + Math.cos(angle) * far, 0.5 + Math.sin(angle) * far);
      const size =
        drop * (0.5 + (0.5 * ((index * 7) % 5)) / 4) * (breaking ? 1 - (step - GROWING) * 0.15 : 1);
      if (!breaking) {
        const from: Point = [source[0] + (x - source[0]) * 0.3, source[1] + (y - source[1]) * 0.3];
        stroke(pen, [from, [x, y]], size * 1.3, '#1f78c4', 0.9, [0.1, 1]);
        stroke(pen, [from, [x, y]], size * 0.8, '#e4fbff', 1, [0.1, 1]);
      }
      fill(pen, ellipse(x, y, size * 0.5 + 0.15), '#17589c', 0.95);
      fill(pen, ellipse(x, y, size * 0.4), '#42b4f4', 1);
      fill(pen, ellipse(x - size * 0.1, y - size * 0.12, size * 0.24), '#ffffff', 1);
    }
  });
}

/**
 * Returns the picture numbers of each place. They follow the wave: each of its steps goes from the last place it has
 * reached back to the first.
 */
function numbers_from(first: number): number[][] {
  const numbers = PLACES.map((): number[] => []);
  let number = first;
  for (let wave = 0; wave < PLACES.length + PICTURES - 1; wave++) {
    for (let index = Math.min(wave, PLACES.length - 1); index >= 0 && wave - index < PICTURES; index--)
      numbers[index][wave - index] = number++;
  }
  return numbers;
}

export function splash_pictures(first: number): Record<number, ExtraPicture> {
  const numbers = numbers_from(first);
  return Object.fromEntries(
    PLACES.flatMap(([[x, y], turn, size], index) =>
      numbers[index].map((number, step): [number, ExtraPicture] => [
        number,
        {
          shown_by: part_name(index),
          room: [x - 130, y - 90, x + 160, y + 160],
          draw: (layer) =>
            draw_within(layer, place(x, y, (turn * Math.PI) / 180, size), () => spray(layer, step)),
        },
      ]),
    ),
  );
}

/** Lets the wave sweep over all places, beginning at `frame`. */
export function sweep(first: number, frame: number): NonNullable<Motion['pictures']> {
  const numbers = numbers_from(first);
  return Object.fromEntries(
    Array.from({ length: PLACES.length + PICTURES }, (_, wave) => [
      frame + wave,
      Object.fromEntries(
        SHOWN.map((count, index) => {
          const step = wave - index;
          return [part_name(index), (step < count && numbers[index][step]) || 0];
        }),
      ),
    ]),
  );
}
