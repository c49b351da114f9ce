// Swings what hangs on a chain: it lags behind whatever carries it, swings past and comes to rest again.
import { type Pose, pose_rig, type Rig } from '../rigs/rig.ts';
import type { Point } from '../tools/shapes.ts';
import { ease } from './blend.ts';

export interface Pendulum {
  /** The joint on which it hangs and swings. */
  joint: string;
  /** The weight at its end, in the stance. */
  weight: Point;
  /** Frames that it takes to swing to and fro once. */
  period?: number;
  /** Share of its speed that it loses with each frame. */
  drag?: number;
  /** Frames at the end of the motion, in which it returns to its place. */
  settle?: number;
}

/**
 * Returns the poses with the turn of the swinging joint added to each. The weight starts and ends as it hangs in the
 * stance.
 */
export function let_swing(rig: Rig, poses: readonly Pose[], pendulum: Pendulum): Pose[] {
  const { joint, weight, period = 15, drag = 0.06, settle = 8 } = pendulum;
  const { at, on } = rig.joints[joint];
  const length = Math.hypot(weight[0] - at[0], weight[1] - at[1]);
  const pull = (2 * Math.PI) / period;
  const carriers = [{}, ...poses].map((pose) => {
    const { a, b, c, d, tx, ty } = pose_rig(rig, pose).joint(on!);
    return { x: a * at[0] + c * at[1] + tx, y: b * at[0] + d * at[1] + ty, turn: Math.atan2(b, a) };
  });
  /** How far the weight has swung to the right of where it hangs at rest, in radians. */
  let away = 0;
  let speed = 0;
  /** Sum of the carrier's turns, in radians. It goes on counting beyond half a circle. */
  let carried = 0;
  return poses.map((pose, index) => {
    const [before, now] = [carriers[index], carriers[index + 1]];
    const next = carriers[index + 2] ?? now;
    const turned = now.turn - before.turn;
    carried += turned - 2 * Math.PI * Math.round(turned / (2 * Math.PI));
    // Each frame is calculated in small steps, or a fast blow would fling the weight around.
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
