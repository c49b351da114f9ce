// The stances of the heroes: joints of a body turned a little to the right, in units of which a man measures 180, with
// the ground at y 0. The near side is the one on the left, closer to the viewer. A woman stands mirrored.
import type { Point } from '../../../tools/shapes.ts';

/** Elbow and hand, or knee and ankle. */
type Limb = readonly [middle: Point, end: Point];

/** `fist` around a grip, `flat` on a belt or a hip, `open` with the palm up. */
type HandPose = 'fist' | 'flat' | 'open';

export interface Hand {
  pose: HandPose;
  /** Turn of the held thing in radians; 0 is upright. */
  turn: number;
}

export interface Stance {
  /** The waist, and the tilt of hips and chest in radians. A positive tilt lowers the far side. */
  waist: Point;
  hips: number;
  chest: number;
  head: number;
  near_arm: Limb;
  far_arm: Limb;
  near_hand: Hand;
  far_hand: Hand;
  near_leg: Limb;
  far_leg: Limb;
  /** True when the far arm reaches across the chest. */
  far_arm_before?: true;
  /** True when the thing in the near hand lies behind head and shoulder. */
  on_shoulder?: true;
}

const LEGS_EASY = {
  near_leg: [
    [-12.5, -48],
    [-14, -11],
  ],
  far_leg: [
    [15, -50],
    [19, -14],
  ],
} as const;

const LEGS_WIDE = {
  near_leg: [
    [-17, -49],
    [-21, -11],
  ],
  far_leg: [
    [17, -50],
    [23, -14],
  ],
} as const;

/** One foot in front of the other, the far hip dropped. */
const LEGS_STEP = {
  near_leg: [
    [-9, -47],
    [-12, -10],
  ],
  far_leg: [
    [13, -51],
    [24, -16],
  ],
} as const;

const HAND_ON_HIP = { pose: 'flat', turn: 0 } as const;

export const STANCES = {
  /** Both hands on a weapon that stands in front of the body. */
  guard: {
    waist: [-1, -101],
    hips: 0.07,
    chest: -0.05,
    head: 0.02,
    near_arm: [
      [-28, -113],
      [0, -111],
    ],
    far_arm: [
      [28, -114],
      [3, -100],
    ],
    near_hand: { pose: 'fist', turn: 0 },
    far_hand: { pose: 'fist', turn: 0 },
    far_arm_before: true,
    ...LEGS_EASY,
  },
  /** A staff or spear in the far hand, the near hand on the hip. */
  staff: {
    waist: [-2, -101],
    hips: 0.09,
    chest: -0.06,
    head: -0.02,
    near_arm: [
      [-38, -115],
      [-24, -102],
    ],
    far_arm: [
      [29, -111],
      [31, -126],
    ],
    near_hand: HAND_ON_HIP,
    far_hand: { pose: 'fist', turn: 0 },
    ...LEGS_EASY,
  },
  /** A staff or spear in the far hand, with light floating over the near one. */
  cast: {
    waist: [-1, -101],
    hips: 0.08,
    chest: -0.04,
    head: 0.03,
    near_arm: [
      [-30, -110],
      [-31, -129],
    ],
    far_arm: [
      [29, -111],
      [31, -124],
    ],
    near_hand: { pose: 'open', turn: -0.1 },
    far_hand: { pose: 'fist', turn: 0 },
    ...LEGS_STEP,
  },
  /** A heavy weapon over the near shoulder, the far hand on the hip. */
  shoulder: {
    waist: [0, -101],
    hips: -0.06,
    chest: 0.05,
    head: 0.04,
    near_arm: [
      [-31, -110],
      [-8, -120],
    ],
    far_arm: [
      [37, -116],
      [23, -102],
    ],
    near_hand: { pose: 'fist', turn: -0.44 },
    far_hand: HAND_ON_HIP,
    on_shoulder: true,
    ...LEGS_WIDE,
  },
  /** A blade held slanting in front of the body by the near hand, the far hand on the hip. */
  ready: {
    waist: [0, -101],
    hips: -0.05,
    chest: 0.04,
    head: 0.03,
    near_arm: [
      [-31, -110],
      [-13, -123],
    ],
    far_arm: [
      [37, -116],
      [23, -102],
    ],
    near_hand: { pose: 'fist', turn: -0.7 },
    far_hand: HAND_ON_HIP,
    ...LEGS_WIDE,
  },
  /** A blade raised beside the head, the far hand on the hip. */
  raised: {
    waist: [-1, -101],
    hips: 0.08,
    chest: -0.05,
    head: 0.03,
    near_arm: [
      [-31, -110],
      [-32, -127],
    ],
    far_arm: [
      [37, -116],
      [23, -102],
    ],
    near_hand: { pose: 'fist', turn: -0.06 },
    far_hand: HAND_ON_HIP,
    ...LEGS_STEP,
  },
  /** One blade raised, one lowered. */
  twin: {
    waist: [-1, -101],
    hips: 0.08,
    chest: -0.06,
    head: 0.04,
    near_arm: [
      [-31, -110],
      [-32, -127],
    ],
    far_arm: [
      [29, -110],
      [32, -91],
    ],
    near_hand: { pose: 'fist', turn: -0.06 },
    far_hand: { pose: 'fist', turn: -0.16 },
    ...LEGS_STEP,
  },
  /** The bow upright in the far hand, while the near hand takes an arrow from the back. */
  reach: {
    waist: [-1, -101],
    hips: 0.08,
    chest: -0.07,
    head: 0.03,
    near_arm: [
      [-40, -147],
      [-27, -167],
    ],
    far_arm: [
      [29, -111],
      [32, -122],
    ],
    near_hand: { pose: 'fist', turn: -0.3 },
    far_hand: { pose: 'fist', turn: 0.05 },
    ...LEGS_STEP,
  },
  /** The bow half drawn in front of the chest, ready to shoot. */
  draw: {
    waist: [-1, -101],
    hips: 0.05,
    chest: -0.03,
    head: 0.02,
    near_arm: [
      [-36, -122],
      [-13, -119],
    ],
    far_arm: [
      [25, -117],
      [34, -115],
    ],
    near_hand: { pose: 'fist', turn: 0.1 },
    far_hand: { pose: 'fist', turn: 0.36 },
    ...LEGS_WIDE,
  },
  /** The arms crossed over the chest. */
  crossed: {
    waist: [-1, -101],
    hips: 0.07,
    chest: -0.02,
    head: 0.01,
    near_arm: [
      [-25, -111],
      [4, -119],
    ],
    far_arm: [
      [22, -111],
      [-5, -124],
    ],
    near_hand: { pose: 'fist', turn: 0.5 },
    far_hand: { pose: 'fist', turn: -0.5 },
    far_arm_before: true,
    ...LEGS_EASY,
  },
} satisfies Record<string, Stance>;

export type StanceName = keyof typeof STANCES;
