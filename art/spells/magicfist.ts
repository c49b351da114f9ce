// Magic fist: a gauntlet of force hangs over the target, clenches, and strikes.
import type { Layer } from '../tools/painting.ts';
import type { Matrix, Point } from '../tools/shapes.ts';
import * as gauntlet from './painting/force_gauntlet.ts';
import { each, frame, HOLD, hidden, shown, turned } from './shared/keys.ts';
import { smooth } from './shared/light.ts';
import { ROOT, type SpellSprite, type SpritePart, type SpritePicture, spell_tasks } from './shared/sprite.ts';

/**
 * A jointed gauntlet is posed over 29 frames: it fades in, clenches while it hovers, drops, and
 * dissolves in a burst and smoke. Each part hangs on a parent, so one key for the whole fist
 * carries the hand, fingers and thumb along. The part numbers used throughout are positions in the
 * parts list counted from 1, and keys, pictures and drawing order all rely on them. Inserting a
 * part therefore means renumbering everywhere.
 */
const BOOM = 1;
const DYM = 2;
const V_RUKA = 3;
const THUMB = 6;
const N_RUKA = 28;
const FIST = 29;
const ALL = 30;

/** Pixels for each unit of the parts below the root. */
const ROOT_SCALE = 0.4;

/**
 * The fingers from the index to the little one: the part, its place along the knuckles, and its turn in degrees when
 * the hand is spread.
 */
const FINGERS = [
  { part: 12, scale: [99.97, 99.97], x: -16.6, spread: 15 },
  { part: 17, scale: [99.94, 110.67], x: -5.6, spread: 4 },
  { part: 22, scale: [99.98, 99.98], x: 5.6, spread: -6 },
  { part: 27, scale: [86.49, 86.49], x: 16.6, spread: -17 },
] as const;

/** Places something in the units of a part. `x` and `y` are in pixels, `scale` in percent; `high` scales the height. */
function hung(x: number, y: number, turn = 0, scale: readonly number[] = [100, 100], high = 1): Matrix {
  // Dividing by the root's scale turns pixels into part units: 17 pixels become 42.5.
  return turned(turn, x / ROOT_SCALE, y / ROOT_SCALE, scale[0] / 100, (scale[1] / 100) * high);
}

/**
 * Both the resting place and the keys of the fingertips need this scale, because a key built
 * without it would draw them at 100 percent.
 */
const TIP_SCALE = [70.79, 78.94] as const;
const MIDDLE_SCALE = [85.12, 85.12] as const;

/** Curls a finger away from the viewer: its two outer bones get shorter and go behind the back of the hand. */
function finger_keys({ part, scale, x, spread }: (typeof FINGERS)[number], grip: number) {
  // As grip goes from 0 to 1, the middle joint slides from 13.4 to -5.6 pixels, back past the
  // knuckle, and is squeezed to 0.3 of its height. The two outer bones hang on that joint, so they
  // shrink with it. Its counter-turn takes back 0.4 of the spread: the index finger's 15 degrees
  // become 9 further out.
  return [
    shown(part, hung(x, 17, spread * (1 - grip), scale, 1 - 0.1 * grip)),
    shown(part - 2, hung(0, 13.4 - grip * 19, -spread * 0.4 * (1 - grip), [100, 100], 1 - 0.7 * grip)),
    shown(part - 4, hung(0, 11.6 - grip * 2, 0, TIP_SCALE)),
  ];
}

/** Moves the thumb: first it stands off, then it lies down across the fingers. */
const thumb_keys = (grip: number) => [
  shown(THUMB, hung(-20 - grip, -4 + 11 * grip, 46 - 58 * grip)),
  shown(5, hung(0, 0)),
  shown(4, hung(0, 13.6, -16 - 50 * grip)),
];
/**
 * Part 5 has the same place at any grip, so its key from frame 1 is enough.
 */
const thumb_moves = (grip: number) => thumb_keys(grip).filter(([part]) => part === THUMB || part === 4);

const HAND_HEIGHT = -37;
const hand = (turn: number) => shown(N_RUKA, hung(0, HAND_HEIGHT, turn));

/**
 * Height of the gauntlet over the ground, frame by frame; up is negative. In frames 7 to 16, between the two lists, it
 * gathers its strength.
 */
const HEIGHTS = [-575, -559.7, -544.4, -529.1, -513.9, -498.6];
/**
 * Frames 17 to 20. The steps grow from about 65 to 149 pixels, so the fist speeds up until it
 * lands.
 */
const FALL = [-354.1, -266, -150.3, -1.7];
/**
 * Covers frames 1 to 6 only; a later frame finds undefined here and leaves the opacity to the
 * default.
 */
const APPEARING = [14.0625, 28.125, 42.1875, 56.640625, 71.09375, 85.546875];

/**
 * Between the lists the fist sinks 7.92 pixels a frame, starting from the last entry of HEIGHTS so
 * there is no jump. Numbers above 20 are held at the landing height.
 */
function fist(number: number, alpha?: number) {
  const sinking = -498.6 + (79.2 * (number - 6)) / 10;
  const y = number < 7 ? HEIGHTS[number - 1] : number < 17 ? sinking : FALL[Math.min(number, 20) - 17];
  const straight = smooth(1, 8, number);
  const turn = 42 - 32 * straight;
  // The sideways offset of 18 pixels shrinks with the height during the fall: about 11 at y -266
  // and nearly 0 on the ground, so the blow lands in the middle.
  const x = 54 * (1 - straight) + (number < 17 ? 18 : 18 * (y / -420));
  return shown(FIST, turned(turn, x, y, 0.999), alpha);
}

const BOOM_PLACE: Point = [2.3, -3.6];
const burst = (size: number, alpha: number) => shown(BOOM, [size, 0, 0, size, ...BOOM_PLACE], alpha);
/**
 * A larger puff is also lifted: size 1.129 sits at about -27.5, size 2.323 at about -41.9.
 */
const smoke = (size: number, alpha: number) => shown(DYM, [size, 0, 0, size, 0, -14 - size * 12], alpha);

/**
 * Frame 1 poses every part below the root except BOOM, whose first key comes in frame 21. Later
 * frames key just what changes. PARTS is read here but declared further down, so this may run only
 * after that list is filled.
 */
function magic_frame(number: number) {
  const grip = smooth(3, 15, number);
  const fingers = FINGERS.flatMap((finger) => finger_keys(finger, grip));
  switch (number) {
    case 1: {
      // The bones with no motion of their own; they take their resting place once and are then
      // carried by their parents.
      const still = [...FINGERS.flatMap(({ part }) => [part - 3, part - 1]), 7, V_RUKA];
      const keys = [
        ...fingers,
        ...thumb_keys(grip),
        ...still.map((part) => shown(part, PARTS[part - 1].rest)),
      ];
      const rest = [hidden(DYM), hand(-8), fist(1, APPEARING[0]), shown(ALL, PARTS[ALL - 1].rest)];
      return frame([...keys, ...rest], { sound: 'magic/mfist' });
    }
    case 21:
      // The fist stays in its landing pose from here and loses a quarter of its opacity each
      // frame.
      return frame([burst(1.275, 88.671875), smoke(1.129, 75.78125), fist(20, 75)], { attacker: 1 });
    case 22:
      return frame([burst(1.677, 72.265625), smoke(1.566, 53.90625), fist(20, 50)]);
    case 23:
      return frame([burst(2.24, 50), smoke(1.963, 33.984375), fist(20, 25)]);
    case 24:
      // Hides parts 3 to 29, the whole gauntlet. The burst keeps this faint key until frame 29,
      // and the smoke goes in frame 25.
      return frame([burst(3, 19.921875), smoke(2.323, 16.015625), ...each(27, (part) => hidden(part + 2))]);
    case 25:
      return frame([hidden(DYM)]);
    case 29:
      return frame([ALL, BOOM].map(hidden));
  }
  if (number > 25) return HOLD;
  if (number > 16) return frame([fist(number)]);
  // The wrist is straight by frame 12, while the fingers go on closing until frame 15.
  const wrist = number <= 12 ? [hand(-8 + 8 * smooth(1, 12, number))] : [];
  return frame([...fingers, ...thumb_moves(grip), ...wrist, fist(number, APPEARING[number - 1])]);
}

/**
 * The order of these five entries fixes their numbers, from `part - 4` for the tip to `part` for
 * the knuckle, which the keys and pictures count on.
 */
const finger_parts = ({ part, scale, x, spread }: (typeof FINGERS)[number], index: number): SpritePart[] => [
  { name: 'n1', parent: part - 2, scale: [...TIP_SCALE], rest: hung(0, 11.6, 0, TIP_SCALE) },
  { name: 'n2', parent: part - 2, scale: [...MIDDLE_SCALE], rest: hung(0, 0, 0, MIDDLE_SCALE) },
  { name: 'n21', parent: part, rest: hung(0, 13.4, -spread * 0.4) },
  { name: 'n3', parent: part, rest: hung(0, 0) },
  { name: `palec${index + 1}`, parent: N_RUKA, scale: [...scale], rest: hung(x, 17, spread, scale) },
];

const PARTS: readonly SpritePart[] = [
  { name: 'boom', parent: ALL, rest: [1, 0, 0, 1, ...BOOM_PLACE] },
  { name: 'dym', parent: ALL, scale: [64.87, 64.87], rest: [0.649, 0, 0, 0.649, 0, -22] },
  { name: 'v_ruka', parent: FIST, rest: hung(0, HAND_HEIGHT - 42) },
  { name: 'n2', parent: THUMB, rest: hung(0, 13.6, -16) },
  { name: 'n1', parent: THUMB, rest: hung(0, 0) },
  { name: 'palec0', parent: N_RUKA, rest: hung(-20, -4, 46) },
  { name: 'ruka', parent: N_RUKA, rest: hung(0, 0) },
  ...FINGERS.flatMap(finger_parts),
  { name: 'n_ruka', parent: FIST, rest: hung(0, HAND_HEIGHT, -8) },
  {
    name: 'fist',
    parent: ALL,
    alpha: 0,
    scale: [99.91, 99.91],
    rest: [0.713, 0.698, -0.698, 0.713, 56.4, -590.9],
  },
  { name: 'all', parent: 31, rest: hung(0, 0) },
  ROOT,
];

type Drawn = readonly [offset: Point, size: Point, draw: (layer: Layer) => void, at?: Point];
const drawn = (part: number, [offset, size, draw, at]: Drawn): [number, SpritePicture] => {
  const painted_at: Point = part === BOOM ? [120, 120] : [40, 40];
  return [part, { offset, size, draw, at, painted_at }];
};

/**
 * Parts with no entry, such as THUMB and FIST, are bare joints that only move their children.
 */
const pictures = new Map([
  drawn(BOOM, [[-21.9, -8.8], [44, 14], gauntlet.burst, [48, 45]]),
  drawn(DYM, [[-18, -13], [35, 21], gauntlet.smoke]),
  drawn(V_RUKA, [[-20.75, -28.4], [42, 58], gauntlet.cuff, [0, 0]]),
  drawn(4, [[-8, -4], [16, 22], gauntlet.thumb_tip]),
  drawn(5, [[-9, -9], [18, 26], gauntlet.thumb_root]),
  drawn(7, [[-23, -22.5], [46, 45], gauntlet.back_plate, [48, 0]]),
  ...FINGERS.flatMap(({ part }) => [
    drawn(part - 4, [[-7, -2.6], [14, 15], gauntlet.finger_tip]),
    drawn(part - 3, [[-7.5, -4], [15, 20], gauntlet.middle_bone]),
    drawn(part - 1, [[-8, -4.4], [16, 22], gauntlet.first_bone]),
  ]),
]);

/**
 * The order names each parent before its children.
 */
const sprite: SpellSprite = {
  name: 'magicfist',
  parts: PARTS,
  order: [
    31, 30, 1, 2, 29, 3, 28, 6, 4, 5, 7, 12, 10, 8, 9, 11, 17, 15, 13, 14, 16, 22, 20, 18, 19, 21, 27, 25, 23,
    24, 26,
  ],
  pictures,
  count: 31,
  listed: 26,
  atlas: [94, 119],
  sequences: {
    cast: [
      0,
      frame([1, 2, 29, 28, 6, 5, 12, 10, 8, 9, 17, 15, 13, 14, 22, 20, 18, 19, 27, 25, 23, 24].map(hidden)),
      HOLD,
    ],
    magic: [0, ...each(29, magic_frame)],
  },
};

export const tasks = spell_tasks(sprite);
