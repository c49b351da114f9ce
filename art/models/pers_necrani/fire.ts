// The necromancer's fire: it gathers over his hand, flies as a burning skull, and leaves an empty hand behind.
import type { ExtraPicture } from '../../tools/figure.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { outline, type Point, place } from '../../tools/shapes.ts';
import { fill, type Pen, spot } from '../../tools/strokes.ts';
import { light_run, ring, type Size, sizes, sparks } from '../shared/glow.ts';
import { fist } from '../shared/hands.ts';
import { carrying_hand } from '../shared/robes/hands.ts';
import { skull } from '../shared/skull.ts';
import { GLOW, SKIN } from './colours.ts';
import { FLAME, HERO } from './rig.ts';

/** Tongues of flame on all sides, like something that burns and turns. */
function blaze(pen: Pen, half_width: number, half_height: number, turn: number) {
  spot(pen, 0, 0, half_width, half_height, GLOW, 0.8);
  for (const [share, colour, count] of [
    [0.94, '#16a06c', 7],
    [0.74, GLOW, 6],
    [0.5, '#eafff4', 5],
  ] as const)
    for (let tongue = 0; tongue < count; tongue++) {
      const angle = turn + (tongue / count) * Math.PI * 2;
      const at = (away: number, aside: number): Point => [
        Math.cos(angle + aside) * half_width * share * away,
        Math.sin(angle + aside) * half_height * share * away,
      ];
      fill(pen, outline([[0, 0], at(0.6, -0.5), [...at(1, 0.35), 1], at(0.55, 0.45)]), colour, 0.85);
    }
}

export const gathering = {
  ...light_run(27, sizes(9, [23, 23], [65, 65]), 'magia', FLAME, (pen, half_width, half_height, _, step) =>
    blaze(pen, half_width, half_height, step * 0.4),
  ),
  ...light_run(36, sizes(7, [79, 59], [139, 9]), 'magia', FLAME, (pen, half_width, half_height, share) => {
    ring(pen, half_width, half_height, Math.min(9, half_height), GLOW, 1 - share * 0.5);
    sparks(pen, half_width, half_height, 10, share, GLOW);
  }),
};

const FLYING: readonly Size[] = [
  [30, 31],
  [48, 49],
  [62, 63],
  [74, 76],
  [66, 67],
  [52, 53],
  [37, 37],
];

/** The skull in flight, looking at its prey, with its middle at the given point. */
export const burning_skull = (at: Point): Record<number, ExtraPicture> =>
  Object.fromEntries(
    FLYING.map(([width], step) => [
      64 + step,
      {
        shown_by: 'arrow',
        room: [at[0] - 40, at[1] - 40, at[0] + 40, at[1] + 40],
        draw: (layer: Layer) => {
          const half = width / 2 - 1.5;
          draw_on(layer, (pen) => {
            pen.translate(...at);
            blaze(pen, half, half, step * 0.5);
          });
          draw_within(layer, place(...at, 0, half * 0.0105), () => skull(layer, { glow: GLOW }));
        },
      } satisfies ExtraPicture,
    ]),
  );

const hand = (draw: (layer: Layer) => void): ExtraPicture => ({
  shown_by: 'larm3',
  room: [30, -180, 110, -100],
  draw: (layer) =>
    draw_within(layer, HERO, () => draw_within(layer, place(53, -121, -0.12), () => draw(layer))),
});
/** The far hand without its flame: closed, then open again before the flame is back. */
export const empty_hands: Record<number, ExtraPicture> = {
  26: hand((layer) =>
    draw_within(layer, place(7, 0, 0.2, 0.9), () => fist(layer, { colour: SKIN, material: 'skin' })),
  ),
  63: hand((layer) => carrying_hand(layer, SKIN, '#3c3540')),
};
