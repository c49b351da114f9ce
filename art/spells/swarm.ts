// Swarm: a cloud of wasps shoots from the caster to the target, stings, and scatters.
import type { Frame } from '../../src/engine/resources/animation_data.ts';
import type { Layer } from '../tools/painting.ts';
import type { Point } from '../tools/shapes.ts';
import { draw_wasp } from './painting/wasps.ts';
import { at, each, frame, HOLD, hidden, shown } from './shared/keys.ts';
import { ROOT, type SpellSprite, type SpritePicture, spell_tasks } from './shared/sprite.ts';

const FIST = 21;
const ALL = 22;
const SCALE = 63.4;

interface Fly {
  name: string;
  alpha: number;
  mirrored?: 1;
  /** The wasp's place in the cloud during the flight, and after the cloud has scattered. */
  flying: Point;
  scattered: Point;
  /** Width and height of the part's own picture, and how many further pictures it shows. */
  own: Point;
  pictures: number;
}

const fly = (
  name: string,
  alpha: number,
  flying: Point,
  scattered: Point,
  own: Point,
  pictures: number,
  mirrored?: 1,
): Fly => ({ name, alpha, flying, scattered, own, pictures, mirrored });

/** Parts 1 to 20. Seven of them are near; the others are specks far off. */
const FLIES: readonly Fly[] = [
  fly('f3', 87.109375, [-17.3, -164.7], [-17.3, -164.7], [46, 45], 27, 1),
  fly('f1', 85.546875, [14.5, -96], [-43.5, -192], [7, 7], 4, 1),
  fly('f2', 76.5625, [-11.9, -15], [49.9, -30.1], [1, 1], 7),
  fly('f4', 91.015625, [0.6, -5], [52.2, -10.1], [45, 45], 25),
  fly('f5', 91.015625, [-11.8, -56], [-35.6, -112], [8, 8], 4, 1),
  fly('f6', 93.75, [10.5, -32.7], [82.7, -65.4], [45, 45], 27),
  fly('f7', 87.890625, [-0.5, -172.2], [-45.6, -344.5], [7, 7], 4, 1),
  fly('f8', 94.53125, [7.3, -43.5], [68.8, -87], [1, 1], 5),
  fly('f9', 83.59375, [-13.1, -29.2], [-39.3, -58.5], [46, 45], 29, 1),
  fly('f10', 75, [13.9, -156.1], [82.8, -312.3], [1, 1], 6),
  fly('f11', 82.8125, [-12.3, -130], [-101.4, -260.1], [7, 7], 4, 1),
  fly('f12', 92.578125, [-6.1, -97.5], [49.5, -195.1], [2, 2], 6),
  fly('f13', 85.9375, [9.4, -44], [-43.8, -88], [7, 7], 4, 1),
  fly('f14', 82.8125, [-0.4, -182.1], [22.2, -364.2], [45, 45], 27),
  fly('f15', 72.65625, [-5.5, -129.9], [-104.3, -259.8], [1, 1], 4, 1),
  fly('f16', 97.265625, [-4.1, -171.9], [67.2, -343.9], [1, 1], 5),
  fly('f17', 84.375, [-9.3, -191.8], [-80.7, -383.6], [45, 45], 28, 1),
  fly('f18', 80.46875, [2, -114.8], [70, -229.6], [1, 1], 6),
  fly('f19', 96.09375, [-3, -124.4], [75.3, -248.9], [1, 1], 5),
  fly('f20', 72.265625, [-3, -182.9], [79.9, -365.8], [45, 45], 25),
];
const is_near = ({ own }: Fly) => own[0] > 40;

/** Things that are each turned by this angle from the last never fall into rows. */
const GOLDEN_ANGLE = 2.39996;

/** Where each of the near parts stays, measured from the middle of the cloud. Its wasps fly downwards. */
const LANES: Record<string, Point> = {
  f3: [-25, -30],
  f4: [23, 20],
  f6: [-5, 34],
  f9: [-31, 6],
  f14: [29, -17],
  f17: [3, -44],
  f20: [2, -8],
};

const LAST_FRAME_OF_FLIES = 55;
/** The last picture of `f9` is kept for the last frame that shows any wasps. */
const LATE = 'f9';

/**
 * Returns which of a part's further pictures a frame shows, counted from 0. The smallest specks begin with their own
 * picture, which is -1 here.
 */
function step_of(own: Fly, number: number): number {
  const { name, pictures } = own;
  if (is_near(own)) {
    if (name !== LATE) return (number - 1) % pictures;
    return number === LAST_FRAME_OF_FLIES ? pictures - 1 : (number - 1) % (pictures - 1);
  }
  const beat = Math.floor((number - 1) / 2);
  return own.own[0] < 3 ? (beat % (pictures + 1)) - 1 : beat % pictures;
}

/** Further pictures are numbered in the order in which they first appear: frame by frame, part by part. */
const FIRST_FURTHER = 24;
const numbers = new Map<string, number>();
for (let number = 1; number <= LAST_FRAME_OF_FLIES; number++) {
  for (const own of FLIES) {
    const step = step_of(own, number);
    const name = `${own.name} ${step}`;
    if (step >= 0 && !numbers.has(name)) numbers.set(name, FIRST_FURTHER + numbers.size);
  }
}
const picture_of = (own: Fly, number: number) => numbers.get(`${own.name} ${step_of(own, number)}`);

/** Wasps that tumble around each other, the farthest first: distance as a share of the picture, and size. */
const TUMBLING = [
  [0.26, 0.46],
  [0.2, 0.58],
  [0.07, 0.8],
] as const;

function near_wasps(layer: Layer, [x, y]: Point, side: number, id: number, step: number) {
  TUMBLING.forEach(([away, size], wasp) => {
    const angle = id * GOLDEN_ANGLE + wasp * 2.2 + Math.sin(step * 0.7 + wasp) * 0.8;
    draw_wasp(layer, {
      at: [x + Math.cos(angle) * away * side, y + Math.sin(angle) * away * side],
      size: (size * side) / 52,
      turn: Math.sin(step * 0.5 + id + wasp * 2) * 0.5,
      beat: step + wasp,
    });
  });
}

/** A picture of a near part. Its wasps circle around their place in the cloud. */
function near_picture(own: Fly, id: number, step: number): SpritePicture {
  const side = [41, 39, 38, 42, 38, 40, 37, 39][(step + id) % 8];
  const [lane_x, lane_y] = LANES[own.name];
  const round = (step / own.pictures) * Math.PI * 2;
  const x = lane_x + 13 * Math.sin(round * 2 + id) - own.flying[0] * 0.634;
  const y = lane_y + 10 * Math.cos(round * 3 + id) - own.flying[1] * 0.634;
  return wasp_picture(own, [x - side / 2, y - side / 2], [side, side], id, step);
}

function wasp_picture(own: Fly, offset: Point, size: Point, id: number, step: number): SpritePicture {
  const middle: Point = [offset[0] + size[0] / 2, offset[1] + size[1] / 2];
  return {
    offset,
    size,
    painted_at: [own.mirrored ? -SCALE : SCALE, SCALE],
    draw: (layer) =>
      size[0] > 8
        ? near_wasps(layer, middle, size[0], id, step)
        : draw_wasp(layer, { at: middle, size: size[0] / 46, turn: step, beat: step }),
  };
}

/** A picture of a speck, which stays far off to one side of the cloud. */
function far_picture(own: Fly, id: number, step: number): SpritePicture {
  const angle = id * GOLDEN_ANGLE + step * 0.3;
  const away = 34 + ((id * 17) % 44);
  const x = Math.cos(angle) * away - own.flying[0] * 0.634;
  const y = Math.sin(angle) * away - 8 - own.flying[1] * 0.634;
  const side = own.own[0] < 3 ? 5 + ((step + id) % 3) : 7 + ((step + id) % 2);
  return wasp_picture(own, [x, y], [side, side], id, step);
}

/** Pictures with a fixed rectangle: corner in the atlas, offset, size. */
const FIXED: Record<number, readonly [at: Point, offset: Point, size: Point]> = {
  1: [
    [414, 96],
    [-4.45, -66.85],
    [46, 45],
  ],
  24: [
    [299, 0],
    [-85.1, 16.7],
    [50, 49],
  ],
  275: [
    [384, 383],
    [-9.05, -48.4],
    [32, 32],
  ],
};
const OWN_OFFSETS: Record<string, Point> = { f17: [8.1, -78.4] };

const pictures = new Map<number, SpritePicture>();
function add_picture(number: number, own: Fly, id: number, step: number, picture: SpritePicture) {
  const [place, offset, size] = FIXED[number] ?? [];
  pictures.set(
    number,
    offset && size ? { ...wasp_picture(own, offset, size, id, step), at: place } : picture,
  );
}
FLIES.forEach((own, index) => {
  const id = index + 1;
  const beside = (is_near(own) ? near_picture : far_picture)(own, id, 0).offset;
  add_picture(id, own, id, 0, wasp_picture(own, OWN_OFFSETS[own.name] ?? beside, own.own, id, 0));
});
for (const [name, number] of numbers) {
  const [fly_name, step] = name.split(' ');
  const index = FLIES.findIndex((own) => own.name === fly_name);
  const own = FLIES[index];
  const draw = is_near(own) ? near_picture : far_picture;
  add_picture(number, own, index + 1, Number(step), draw(own, index + 1, Number(step)));
}

/**
 * How far the cloud has flown, frame by frame, getting faster and faster. The battle reads the progress of the flight
 * from these steps.
 */
const WAY = [
  93.4, 181.7, 275.5, 375, 480.4, 591.8, 709.5, 833.6, 964.3, 1101.9, 1246.6, 1398.5, 1557.9, 1725, 1900.1,
  2083.4, 2275.2, 2475.6, 2684.9, 2903.5, 3131.6, 3369.5, 3617.4, 3875.6, 4144.5, 4424.4, 4715.5, 5018.2,
  5332.9, 5659.8, 5999.4, 6351.9,
];
const HIT = 33;
const FADING = [91.796875, 81.640625, 69.921875, 55.859375, 39.84375, 21.09375];

function cloud(number: number, alpha?: number) {
  const x = WAY[Math.min(number, WAY.length) - 1];
  return shown(FIST, at(x, -406.8 - (x - WAY[0]) / 10, 1.585), alpha);
}

function fly_key(own: Fly, id: number, number: number) {
  const share = Math.max(0, number - HIT + 1) / (LAST_FRAME_OF_FLIES - HIT + 1);
  const [x, y] = own.flying.map((from, axis) => from + (own.scattered[axis] - from) * share);
  return shown(id, [own.mirrored ? -1 : 1, 0, 0, 1, x, y], own.alpha, picture_of(own, number));
}

/** Returns the records of the flies: of all after the hit, before it only of those whose picture changes. */
const fly_keys = (number: number) =>
  FLIES.flatMap((own, index) => {
    const changes = number === 1 || number === HIT || picture_of(own, number) !== picture_of(own, number - 1);
    const moves = number > HIT && own.flying[1] !== own.scattered[1];
    return changes || moves ? [fly_key(own, index + 1, number)] : [];
  });

/** Carries the cloud from the caster to the target, wherever they stand. */
const TRACK = {
  att_frame: 33,
  att_y: -1032.7,
  att_x: 6351.9,
  fin_frame: 57,
  fin_y: -1032.7,
  fin_x: 6351.9,
  angle_b: -1,
  angle_a: -1,
  fix_angle: 1,
  scale_y: 1,
  scale_x: 1,
  tscale_y: 1.58537292480469,
  tscale_x: 1.58537292480469,
  start_y: -251.45,
  start_x: 6.6,
  shoot_y: 400,
  shoot_x: 4000,
  start_frame: 1,
  link: FIST,
  type: 1 as const,
};

const ALL_PLACE = at(-0.8, 176.3);

function magic_frame(number: number): Frame {
  if (number === 1) {
    const keys = [...fly_keys(1), cloud(1), shown(ALL, ALL_PLACE, 100)];
    return { ...frame(keys, { sound: 'magic/swarm' }), 0: [keys.length, 0, 0, [TRACK]] };
  }
  if (number < HIT) return frame([...fly_keys(number), cloud(number)]);
  if (number === HIT) return frame(fly_keys(number), { attacker: 1 });
  if (number < 50) return frame(fly_keys(number));
  if (number <= LAST_FRAME_OF_FLIES) return frame([...fly_keys(number), cloud(number, FADING[number - 50])]);
  return frame(number === 56 ? each(FIST, hidden) : [hidden(ALL)]);
}

const sprite: SpellSprite = {
  name: 'swarm',
  parts: [
    ...FLIES.map(({ name, alpha, mirrored, flying: [x, y] }) => ({
      name,
      parent: FIST,
      alpha,
      scale: [mirrored ? -100 : 100, 100] as [number, number],
      rest: [mirrored ? -1 : 1, 0, 0, 1, mirrored && name !== 'f3' ? -x : x, y] as const,
    })),
    { name: 'fist', parent: ALL, scale: [158.54, 158.54], rest: at(6.6, -251.4, 1.585), offset: [0, 0] },
    { name: 'all', parent: 23, rest: ALL_PLACE, offset: [0, 0] },
    ROOT,
  ],
  order: [23, ALL, FIST, 20, ...each(19, (id) => id)],
  pictures,
  count: 275,
  atlas: [819, 422],
  sequences: {
    cast: [0, frame(each(20, (id) => hidden(id + 1))), HOLD],
    magic: [0, ...each(57, magic_frame)],
  },
};

export const tasks = spell_tasks(sprite);
