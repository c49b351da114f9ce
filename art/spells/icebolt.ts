// Ice bolt: five shafts fall out of the sky together, drive into the ground and fall apart in a splash of snow.
import type { Sequence } from '../../src/engine/resources/animation_data.ts';
import type { Matrix, Point } from '../tools/shapes.ts';
import { shaft, snow_cloud, splash } from './painting/ice.ts';
import { at, each, frame, HOLD, hidden, shown, turned } from './shared/keys.ts';
import { between, smooth } from './shared/light.ts';
import { from_to } from './shared/pace.ts';
import { ROOT, type SpellSprite, type SpritePicture, spell_tasks } from './shared/sprite.ts';

const BOOM = 1;
const SNEG = 2;
const FIST = 8;
const ALL = 9;
/** The scale at which the pictures of the shafts are painted. The shafts turn in a space that is stretched upwards. */
const STRETCH = [0.3934, 0.6342] as const;

interface Shaft {
  offset: Point;
  size: Point;
  draw: SpritePicture['draw'];
  /** The shaft's place in the falling bundle. */
  falling: Point;
  /**
   * Where the shaft's point ends up, in pixels from the middle of the cell, and how many degrees the shaft turns on the
   * way.
   */
  point: Point;
  turn: number;
  /** The point of the shaft, measured from its middle. */
  tip: Point;
}

/** Parts 3 to 7: `f1` is in front of all others, `f5` at the back. */
const SHAFTS: readonly Shaft[] = [
  {
    offset: [-29.1, -108.45],
    size: [64, 213],
    draw: shaft(16, 211, 60, 3),
    falling: [2, 34],
    point: [-2, 24],
    turn: 0,
    tip: [-5, 103],
  },
  {
    offset: [-29.25, -117.8],
    size: [68, 233],
    draw: shaft(-30, 231, 38, 8),
    falling: [-32, 38.5],
    point: [-16, 20],
    turn: -12,
    tip: [31, 114],
  },
  {
    offset: [-12.4, -72.6],
    size: [25, 146],
    draw: shaft(-4, 144, 22, 12),
    falling: [-104, 118],
    point: [-54, 15],
    turn: -35,
    tip: [4, 72],
  },
  {
    offset: [-24.2, -80.3],
    size: [49, 161],
    draw: shaft(18, 159, 32, 21),
    falling: [64, 96],
    point: [13, 20],
    turn: 22,
    tip: [-17, 79],
  },
  {
    offset: [-22.4, -59.2],
    size: [45, 119],
    draw: shaft(22, 117, 23, 34),
    falling: [122, 142],
    point: [40, 16],
    turn: 35,
    tip: [-20, 58],
  },
];
const shaft_parts = SHAFTS.map((_, index) => index + 3);

/** Height of the bundle, frame by frame. From the eighth frame on it stands. */
const HEIGHTS = [-1384.9, -1226.4, -1067.8, -909.3, -750.8, -645.1, -539.4, -433.7];
const fist = (number: number, height = 1.585): Matrix => [
  0.983,
  0,
  0,
  height,
  16.6,
  HEIGHTS[Math.min(number, 8) - 1],
];

/**
 * Places a shaft that is falling apart from the bundle. `landed` is how much of the way to the ground its point has
 * covered, `fanned` how much of its turn it has made.
 */
function falling_apart({ falling, point, turn, tip }: Shaft, landed: number, fanned: number): Matrix {
  const [wide, high] = STRETCH;
  const [x, y] = [tip[0] / wide, tip[1] / high];
  const ground: Point = [(point[0] - 16.6 * 0.4) / wide, (point[1] + 433.7 * 0.4) / high];
  const [a, b, c, d] = turned(turn * fanned, 0, 0);
  const tip_x = from_to(falling[0] + x, ground[0], landed);
  const tip_y = from_to(falling[1] + y, ground[1], landed);
  return [a, b, c, d, tip_x - a * x - c * y, tip_y - b * x - d * y];
}

const shafts = (number: number) =>
  SHAFTS.map((own, index) =>
    shown(index + 3, falling_apart(own, between((number - 5) / 3), smooth(5, 12, number))),
  );
const boom = (picture?: number) => shown(BOOM, at(-4, 8, 2.434), 100, picture);

function magic_frame(number: number) {
  if (number === 1) {
    const keys = [hidden(BOOM), hidden(SNEG), shown(FIST, fist(1)), ...shafts(1), shown(ALL, at(0, 0))];
    return frame(keys, { sound: 'magic/icebolt' });
  }
  if (number < 6) return frame([shown(FIST, fist(number))]);
  if (number === 6) {
    const keys = [boom(), shown(SNEG, at(0, -360, 4.39)), shown(FIST, fist(6)), ...shafts(6)];
    return frame(keys, { attacker: 1 });
  }
  if (number < 9) return frame([boom(number + 4), shown(FIST, fist(number)), ...shafts(number)]);
  if (number === 17) return frame([BOOM, SNEG, ALL].map(hidden));
  const risen = (number - 9) / 7;
  const fading = [83.59375, 69.921875, 58.984375, 50, 42.96875, 37.5, 33.203125, 29.6875][number - 9];
  const snow = shown(SNEG, at(0, -415 - 1344.6 * risen, 5.328 + 3.062 * risen), fading);
  if (number === 16) return frame([boom(20), snow, ...[...shaft_parts, FIST].map(hidden)]);
  const sinking = shown(FIST, fist(8, 1.535 - (number - 9) * 0.05), 87.5 - (number - 9) * 12.5);
  // From the twelfth frame on the shafts keep their places.
  return frame([boom(number + 4), snow, sinking, ...(number <= 12 ? shafts(number).slice(1) : [])]);
}

const pictures = new Map<number, SpritePicture>([
  [
    BOOM,
    {
      offset: [-14.5, -14.5],
      size: [29, 29],
      painted_at: [97.4, 97.4],
      draw: (layer) => splash(layer, 16, 0),
      fills: true,
    },
  ],
  [SNEG, { offset: [-69, 18], size: [138, 138], painted_at: [175.6, 175.6], draw: snow_cloud, fills: true }],
  ...SHAFTS.map(({ offset, size, draw }, index): [number, SpritePicture] => {
    const fixed: Partial<SpritePicture> = index ? {} : { at: [206, 0] };
    return [index + 3, { offset, size, draw, painted_at: [39.3, 47.4], fills: true, ...fixed }];
  }),
  ...each(10, (number): [number, SpritePicture] => {
    const share = (number - 1) / 9;
    const grown = 1 - (1 - share) ** 1.6;
    const fixed: Partial<SpritePicture> =
      { 1: { at: [166, 421] as const }, 10: { at: [0, 233] as const } }[number] ?? {};
    return [
      number + 10,
      {
        offset: [-20.75 - 90 * grown, -14.45 - 9 * grown],
        size: [Math.round(51 + 184 * grown), Math.round(30 + 11 * grown)],
        painted_at: [97.4, 97.4],
        draw: (layer) => splash(layer, 24 + 80 * grown, share),
        fills: true,
        ...fixed,
      },
    ];
  }),
]);

const group: Matrix = at(0, 0);
const sprite: SpellSprite = {
  name: 'icebolt',
  parts: [
    { name: 'boom', parent: ALL, scale: [243.43, 243.43], rest: at(-4, 8, 2.434) },
    { name: 'sneg', parent: ALL, scale: [439.03, 439.03], rest: at(0, -360, 4.39) },
    ...SHAFTS.map(({ falling }, index) => ({ name: `f${index + 1}`, parent: FIST, rest: at(...falling) })),
    { name: 'fist', parent: ALL, scale: [98.35, 158.54], rest: [0.983, 0, 0, 1.585, 16.6, -973.6] },
    { name: 'all', parent: 10, rest: group },
    ROOT,
  ],
  order: [10, 9, 1, 2, 8, 3, 4, 5, 6, 7],
  pictures,
  count: 20,
  atlas: [339, 538],
  sequences: {
    cast: [0, frame([BOOM, SNEG, ...shaft_parts, FIST].map(hidden)), HOLD],
    magic: [0, ...each(17, magic_frame)] satisfies Sequence,
  },
};

export const tasks = spell_tasks(sprite);
