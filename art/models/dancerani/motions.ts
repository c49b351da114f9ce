// How the dancer moves: on her toes, with blades that are never still for long.
import { on_stiff_legs } from '../../motions/firm_feet.ts';
import { between, merge_keys } from '../../motions/key_poses.ts';
import { lunge, with_stiff_back } from '../../motions/man.ts';
import { walk_motions } from '../../motions/walk.ts';
import { type JointPose, type Pose, pose_rig } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';
import { move_point } from '../../tools/shapes.ts';
import { relative } from '../../tools/skeleton_data.ts';
import { FAR_FOOT, NEAR_FOOT, rig, STIFF_LEGS, WHIRL } from './rig.ts';

/**
 * Leans back from the hips, furthest in frame 5, and returns by frame 10. Braid and skirt swing
 * past their rest to -8 and -6 in frame 8 before they settle. A bare number for a joint is a turn
 * in degrees; the object form adds shifts or sizes.
 */
const back: Motion = {
  poses: on_stiff_legs(
    rig,
    STIFF_LEGS,
    between(
      {
        3: { hips: { turn: -20, x: -10 }, head: -10, near_upper_arm: 18 },
        5: {
          hips: { turn: -30, x: -16 },
          head: -4,
          braid: 30,
          skirt: 30,
          near_upper_arm: 34,
          near_forearm: 18,
          near_blade: -84,
          far_upper_arm: -26,
        },
        7: { hips: { turn: -14, x: -8 }, head: 8, braid: 6, skirt: 8 },
        8: { braid: -8, skirt: -6, near_upper_arm: 4 },
      },
      10,
    ),
    [STIFF_LEGS[0]],
  ),
};

/** Sinks to her knees, then falls forward on her face; the blades slide away. */
const die: Motion = {
  poses: between(
    {
      3: {
        hips: { x: -4, y: 4, turn: -8 },
        head: -16,
        near_upper_arm: 14,
        near_blade: -50,
        far_upper_arm: 12,
      },
      7: {
        hips: { x: 0, y: 22, turn: 2 },
        near_foot: { x: -4, y: 2, turn: 16 },
        far_foot: { x: -30, y: -4, turn: 20 },
        skirt: { turn: -4, height: 0.85 },
      },
      10: {
        hips: { x: 8, y: 42, turn: 12 },
        head: 12,
        braid: -30,
        near_upper_arm: -46,
        near_forearm: 20,
        near_blade: -40,
        far_upper_arm: 36,
        far_forearm: 10,
        near_foot: { x: -8, y: 9, turn: 40 },
        far_foot: { x: -64, y: 13, turn: 50 },
        skirt: { turn: -6, height: 0.6 },
      },
      13: {
        skirt: { turn: -20, height: 0.6 },
        hips: { x: 10, y: 44, turn: 24 },
        head: 24,
        near_foot: { x: -10, y: 9, turn: 46 },
      },
      17: {
        hips: { x: 24, y: 78, turn: 89 },
        head: -24,
        braid: -64,
        near_upper_arm: 40,
        near_forearm: -60,
        near_blade: -40,
        far_upper_arm: -84,
        far_forearm: 30,
        near_foot: { x: -44, y: 8, turn: 66 },
        far_foot: { x: -110, y: 12, turn: 66 },
        skirt: { turn: -84, width: 0.9, height: 0.8 },
      },
      19: { hips: { x: 24, y: 75, turn: 85 }, head: -12, skirt: { turn: -76, width: 0.9 } },
      22: {
        hips: { x: 24, y: 79, turn: 89 },
        head: -14,
        braid: -76,
        near_upper_arm: 56,
        near_forearm: -76,
        near_blade: -52,
        far_upper_arm: -104,
        far_forearm: 36,
        far_blade: -4,
        near_foot: { x: -46, y: 10, turn: 70 },
        far_foot: { x: -114, y: 15, turn: 70 },
        skirt: { turn: -88, width: 0.9 },
      },
    },
    22,
    { stays: true },
  ),
};

/**
 * The middle of the S-curve in `twirl`, where its slope is steepest. Moving it shifts the peak of
 * the speed, while the whole turn stays 720 degrees.
 */
const FASTEST = 17;
/** Returns how far a twirled blade has turned by a frame, in degrees: twice around in all, fastest in frame 17. */
const twirl = (frame: number) => {
  // An S-shaped curve that is 0 at the fastest frame and flattens on both sides. The divisor 6.4
  // sets how long the blade takes to gather speed and lose it: a larger one spreads the turn more
  // evenly.
  const way = (at: number) => Math.atan(Math.tanh((at - FASTEST) / 6.4));
  // Rescales the curve to run from 0 at frame 0 to 1 at frame 32. Frame 17 gives about 0.501, or
  // 361 degrees. The curve still creeps upwards after frame 32, so the minimum holds the blade at
  // 720, which looks the same as no turn at all.
  return 720 * Math.min(1, (way(frame) - way(0)) / (way(32) - way(0)));
};

/** Lifts her arms and twirls both blades in opposite directions. */
const free2: Motion = {
  poses: between(
    {
      10: { near_upper_arm: -34, near_forearm: 20, far_upper_arm: -79, far_forearm: 24 },
      33: { near_upper_arm: -34, near_forearm: 20, far_upper_arm: -79, far_forearm: 24 },
    },
    45,
  ).map((pose, index) => ({
    ...pose,
    near_blade: twirl(index + 1),
    far_blade: -twirl(index + 1),
  })),
};

/** A figure of her dance: a step up, both arms in a great circle, and back with a bow. */
const free1: Motion = {
  poses: between(
    {
      6: { hips: { x: 3, y: 3, turn: 3 }, far_upper_arm: -110, near_upper_arm: -46 },
      12: {
        hips: { x: 14, y: -3, turn: -5 },
        head: -8,
        braid: 16,
        near_upper_arm: -100,
        near_forearm: 30,
        near_blade: -70,
        far_upper_arm: -233,
        far_forearm: 20,
        far_blade: -70,
        near_foot: { x: -16, y: -26, turn: 40 },
        far_foot: { x: 0, y: 0, turn: 0 },
      },
      17: { hips: { x: 14, y: -1, turn: -2 }, near_foot: { x: -12, y: -22, turn: 34 } },
      25: { hips: { x: 2, y: 6, turn: 9 }, head: 10, braid: -12, near_foot: { x: 0, y: 0, turn: 0 } },
      30: { far_upper_arm: -30, near_upper_arm: -8 },
    },
    36,
  ),
};

/** Whirls one blade in front of her like a shield of light, and strikes over it with the other. */
const strike = between(
  merge_keys(with_stiff_back(lunge({ hit: 12, front_foot: FAR_FOOT, rear_foot: NEAR_FOOT, reach: 36 })), {
    5: { near_upper_arm: -24, near_forearm: -14, far_upper_arm: -30, braid: -8, skirt: -6 },
    9: { near_upper_arm: -30, near_forearm: -30, near_blade: -20, far_upper_arm: -12, skirt: 6 },
    11: { near_upper_arm: 60, near_forearm: 0, near_blade: -30, braid: 24 },
    12: { near_upper_arm: 112, near_forearm: -16, near_blade: -34, far_upper_arm: 10, skirt: 22 },
    14: { near_upper_arm: 128, near_forearm: -10, near_blade: -20, far_upper_arm: 16, skirt: 14, braid: 8 },
    18: { near_upper_arm: 70, near_forearm: 0, near_blade: 0, skirt: -5 },
    22: { near_upper_arm: -10, braid: -4 },
  }),
  25,
);
/**
 * The blade is at rest in frame 5 and again in frame 12, the frame of the hit; the disc takes its
 * place in frames 6 to 11. The turn, the hiding of the weapon and the pictures are all derived
 * from these two numbers, but the hit passed to `lunge` and the events are written out separately
 * and must be kept in step.
 */
const WHIRLING = { from: 5, to: 12 };
/** Poses the disc that is shown in place of the whirling blade: around her hand, as wide as the blade is long. */
function disc_on_hand(pose: Pose): JointPose {
  // Poses the entire rig, because the place of the hand depends on the hips and both joints of the
  // arm.
  const { joint } = pose_rig(rig, pose);
  // The disc's joint hangs on the hips, so the hand is needed relative to them. Taken in the
  // figure's own space, the lean of the hips would count twice.
  const { a, b, c, d, tx, ty } = relative(joint('hips'), joint('far_blade'));
  // Carries the blade joint's point from the drawing to where this pose puts it.
  const [x, y] = move_point([a, b, c, d, tx, ty], rig.joints.far_blade.at);
  // A pose holds shifts from the rest position, hence the subtraction of WHIRL, the joint's own
  // point. A hand exactly there would give a shift of 0,0.
  return { x: x - WHIRL[0], y: y - WHIRL[1], size: 1.9 };
}
/**
 * Takes the poses of `strike` and replaces the far blade's turn and the disc's pose in each. The
 * weapon is hidden from frame 6 and back in frame 12. Meanwhile the pictures alternate between 46
 * and 47 in frames 6 to 11 and go to 0 in frame 12, the last of the seven entries.
 */
const attack: Motion = {
  poses: strike.map((pose, index) => {
    // Frames count from 1 but the index from 0, hence the + 1. Frame 5 gives 0, frame 8 gives 3/7
    // and frame 12 gives 1; the limits hold the share at 0 before and at 1 after.
    const share = Math.min(1, Math.max(0, (index + 1 - WHIRLING.from) / (WHIRLING.to - WHIRLING.from)));
    // Strictly between the ends, so frames 5 and 12 already have an empty pose and the disc is
    // placed only while it stands in for the blade.
    const disc = share > 0 && share < 1 ? disc_on_hand(pose) : {};
    // Three full turns backwards: frame 8 has about -463 degrees. Ending on a multiple of 360 lets
    // the blade reappear in its resting direction without a jump.
    return { ...pose, far_blade: -1080 * share, whirl: disc };
  }),
  shown: {
    [WHIRLING.from + 1]: { 'lhand/downhand/weapon': 0 },
    [WHIRLING.to]: { 'lhand/downhand/weapon': 1 },
  },
  pictures: Object.fromEntries(
    Array.from({ length: WHIRLING.to - WHIRLING.from }, (_, index) => [
      WHIRLING.from + 1 + index,
      { fire: index === WHIRLING.to - WHIRLING.from - 1 ? 0 : 46 + (index % 2) },
    ]),
  ),
  events: { 5: { sound: 'attack/bladedancer_attack' }, 12: { attacker: 1 } },
};

/**
 * The walking motions are spread last, so one that shares a name with an entry above would replace
 * it.
 */
export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  attack,
  // Each step is a leap of a whole cell.
  ...walk_motions({
    feet: [FAR_FOOT, NEAR_FOOT],
    speed: 5,
    cycle: 10,
    reach: [46, -30],
    lift: 30,
    roll: [4, 46],
    carriage: {
      hips: { x: 2, y: 0, turn: 12 },
      head: -8,
      near_upper_arm: -30,
      near_blade: -40,
      far_upper_arm: 26,
      braid: 18,
      skirt: 20,
    },
    swing: { near_upper_arm: 10, far_upper_arm: -10 },
    bounce: { hips: { y: -9 }, braid: 10, skirt: 12 },
  }),
};
