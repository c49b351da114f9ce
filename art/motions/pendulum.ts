// What hangs on a chain: it lags behind, swings through and comes to rest again, whatever carries it.
import { type Pose, pose_rig, type Rig } from '../rigs/rig.ts';
import type { Point } from '../tools/shapes.ts';
import { ease } from './blend.ts';

export interface Pendulum {
  /** Where it hangs. */
  joint: string;
  /** The weight at its end, in the stance. */
  weight: Point;
  /** Frames that it takes to swing to and fro. */
  period?: number;
  /** Share of its speed that it loses with each frame. */
  drag?: number;
  /** Frames at the end in which it comes back to its place. */
  settle?: number;
}

/** The poses, with the turn of the joint in each. It starts and ends as it hangs in the stance. */
export function let_swing(rig: Rig, poses: readonly Pose[], pendulum: Pendulum): Pose[] {
  const { joint, weight, period = 15, drag = 0.06, settle = 8 } = pendulum;
  const { at, on } = rig.joints[joint];
  const length = Math.hypot(weight[0] - at[0], weight[1] - at[1]);
  const pull = (2 * Math.PI) / period;
  const carriers = [{}, ...poses].map((pose) => {
    const { a, b, c, d, tx, ty } = pose_rig(rig, pose).joint(on!);
    return { x: a * at[0] + c * at[1] + tx, y: b * at[0] + d * at[1] + ty, turn: Math.atan2(b, a) };
  });
  /** How far the weight is to the right of where it hangs, in radians. */
  let away = 0;
  let speed = 0;
  /** Turns of the carrier add up, also beyond half a circle. */
  let carried = 0;
  return poses.map((pose, index) => {
    const [before, now] = [carriers[index], carriers[index + 1]];
    const next = carriers[index + 2] ?? now;
    const turned = now.turn - before.turn;
    carried += turned - 2 * Math.PI * Math.round(turned / (2 * Math.PI));
    // Small steps, or a fast blow would fling it around.
    for (let step = 0; step < 8; step++) {
      const [right, down] = [next.x - 2 * now.x + before.x, next.y - 2 * now.y + before.y];
      const fall = pull ** 2 * Math.sin(away) - (down / length) * Math.sin(away);
      speed += (-fall - (right / length) * Math.cos(away)) / 8;
      speed *= 1 - drag / 8;
      away += speed / 8;
    }
    const left = ease((poses.length - index - 1) / settle);
    return { ...pose, [joint]: ((-away * left - carried) * 180) / Math.PI };
  });
}
