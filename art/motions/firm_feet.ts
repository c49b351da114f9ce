// For legs whose foot and shin are one piece, like those of skeletons. The foot rolls when the shin leans, and hip and
// knee turn so that the sole neither leaves the ground nor slides.
import { fields_of, type JointPose, type Pose, pose_rig, type Rig } from '../rigs/rig.ts';
import type { Point } from '../tools/shapes.ts';
import { add } from './blend.ts';
import { type Foot, stand } from './feet.ts';

export interface FirmLeg {
  hip: string;
  knee: string;
  /** The name of its joint is only used by poses, to say where the foot is. No part is attached to it. */
  foot: Foot;
}

const DEGREE = Math.PI / 180;
const way = (from: Point, to: Point) => Math.atan2(to[1] - from[1], to[0] - from[0]) / DEGREE;
const distance = (from: Point, to: Point) => Math.hypot(to[0] - from[0], to[1] - from[1]);
const wrap = (degrees: number) => degrees - 360 * Math.round(degrees / 360);

/** Returns where the hip is in a pose, and how far its carrier leans (degrees). */
function find_hip(rig: Rig, pose: Pose, hip: string) {
  const { at, on } = rig.joints[hip];
  const { a, b, c, d, tx, ty } = pose_rig(rig, pose).joint(on!);
  const point: Point = [a * at[0] + c * at[1] + tx, b * at[0] + d * at[1] + ty];
  return { point, lean: Math.atan2(b, a) / DEGREE };
}

/** Returns the turns of thigh and shin, as seen on the picture, that bring the ankle to a point. */
function reach(rig: Rig, { hip, knee, foot: { ankle } }: FirmLeg, from: Point, to: Point) {
  const [root, middle] = [rig.joints[hip].at, rig.joints[knee].at];
  const [thigh, shin] = [distance(root, middle), distance(middle, ankle)];
  const away = Math.min(distance(from, to), thigh + shin - 0.01);
  const angle = Math.acos((thigh ** 2 + away ** 2 - shin ** 2) / (2 * thigh * away)) / DEGREE;
  // A knee always bends towards the front, however straight it is in the stance.
  const thigh_way = way(from, to) - angle;
  const bent: Point = [
    from[0] + thigh * Math.cos(thigh_way * DEGREE),
    from[1] + thigh * Math.sin(thigh_way * DEGREE),
  ];
  return { thigh: wrap(thigh_way - way(root, middle)), shin: wrap(way(bent, to) - way(middle, ankle)) };
}

/** Reads from the pose of a foot above which point of the ground it is, and how high. */
function ground_point(foot: Foot, { x = 0, y = 0, turn = 0 }: JointPose) {
  const flat = stand(foot, 0, turn - (foot.flat ?? 0));
  return { x: x - flat.x!, lift: flat.y! - y };
}

/**
 * Returns the turns of thigh and shin, as seen on the picture, that point the leg at a place for the ankle while the
 * knee keeps this bend.
 */
function aim(rig: Rig, { hip, knee, foot: { ankle } }: FirmLeg, from: Point, to: Point, bend: number) {
  const [root, middle] = [rig.joints[hip].at, rig.joints[knee].at];
  const shin = distance(middle, ankle);
  const shin_way = (way(middle, ankle) + bend) * DEGREE;
  const bent: Point = [middle[0] + shin * Math.cos(shin_way), middle[1] + shin * Math.sin(shin_way)];
  const thigh = wrap(way(from, to) - way(root, bent));
  return { thigh, shin: wrap(thigh + bend) };
}

/**
 * Turns hip and knee so that the foot is where the pose puts it. With a `bend` the knee keeps that turn, and the foot
 * comes as near to its place as it can.
 */
function bend_leg(rig: Rig, pose: Pose, leg: FirmLeg, bend?: number): Pose {
  const { hip, knee, foot } = leg;
  const { [foot.joint]: wanted = {}, ...others } = pose;
  const { x, lift } = ground_point(foot, fields_of(wanted));
  const { point, lean } = find_hip(rig, pose, hip);
  let turns = { thigh: 0, shin: 0 };
  let roll = -(foot.flat ?? 0);
  for (let step = 0; step < 30; step++) {
    const { x: right = 0, y: down = 0 } = stand(foot, x, roll, lift);
    const ankle: Point = [foot.ankle[0] + right, foot.ankle[1] + down];
    turns = bend === undefined ? reach(rig, leg, point, ankle) : aim(rig, leg, point, ankle, bend);
    roll += (turns.shin - (foot.flat ?? 0) - roll) * 0.5;
  }
  return { ...others, [hip]: turns.thigh - lean, [knee]: wrap(turns.shin - turns.thigh) };
}

/**
 * Returns the point of the sole on which a foot rests in the stance: below the ankle, or the ball when the heel is up.
 */
function resting_point({ ankle, height, ball, flat = 0 }: Foot): Point {
  const turn = -flat * DEGREE;
  const forward = turn > 0.1 ? ball : 0;
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  return [ankle[0] + forward * cos - height * sin, ankle[1] + forward * sin + height * cos];
}

/**
 * Like `on_firm_feet`, for legs whose knees stay as they are. The legs only turn at the hip, and the body sinks or
 * rises until the feet on which it rests reach their places.
 */
export function on_stiff_legs(
  rig: Rig,
  legs: readonly FirmLeg[],
  poses: readonly Pose[],
  resting_on = legs,
): Pose[] {
  const carrier = rig.joints[legs[0].hip].on!;
  return poses.map((pose) => {
    let stood = pose;
    const places = legs.map(({ hip, foot }) => {
      const { x = 0, y = 0 } = fields_of(pose[foot.joint]);
      const rest = resting_point(foot);
      return { hip, rest, goal: [rest[0] + x, rest[1] + y] as Point, root: rig.joints[hip].at };
    });
    const bearing = places.filter(({ hip }) => resting_on.some((leg) => leg.hip === hip));
    for (let step = 0; step < 8; step++) {
      const too_far = bearing.map(({ hip, rest, goal, root }) => {
        const { point } = find_hip(rig, stood, hip);
        return (
          ((distance(point, goal) - distance(root, rest)) * distance(point, goal)) / (goal[1] - point[1])
        );
      });
      const down = too_far.reduce((sum, each) => sum + each, 0) / bearing.length;
      stood = add(stood, { [carrier]: { y: down } });
    }
    const turns = places.map(({ hip, rest, goal, root }) => {
      const { point, lean } = find_hip(rig, stood, hip);
      return [hip, wrap(way(point, goal) - way(root, rest)) - lean];
    });
    const kept = Object.entries(stood).filter(([joint]) => !legs.some(({ foot }) => foot.joint === joint));
    return { ...Object.fromEntries(kept), ...Object.fromEntries(turns) };
  });
}

/**
 * Converts poses that say where the feet stand into poses of hips and knees. Feet that a pose doesn't name stand as
 * painted. `stiff` lists, for each knee, the frames in which it stays as it was in the frame before.
 */
export function on_firm_feet(
  rig: Rig,
  legs: readonly FirmLeg[],
  poses: readonly Pose[],
  stiff: Record<string, readonly number[]> = {},
): Pose[] {
  let before: Pose = {};
  return poses.map((pose, index) => {
    const last = before;
    before = legs.reduce((bent, leg) => {
      const is_stiff = stiff[leg.knee]?.includes(index + 1);
      return bend_leg(rig, bent, leg, is_stiff ? (fields_of(last[leg.knee]).turn ?? 0) : undefined);
    }, pose);
    return before;
  });
}
