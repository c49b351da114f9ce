// Finds where the ankle is when a foot stands flat, on its heel or on its toes.
import type { JointPose } from '../rigs/rig.ts';
import type { Point } from '../tools/shapes.ts';

export interface Foot {
  joint: string;
  /** The ankle in the stance. */
  ankle: Point;
  /** The ground under this foot; the far foot stands a little higher on the picture. */
  ground: number;
  /** Height of the ankle above the sole. */
  height: number;
  /** Distances from the point below the ankle: back to the heel, and forward to the ball. */
  heel: number;
  ball: number;
  /** Turn at which the sole lies flat, for a foot whose heel is raised in the stance. */
  flat?: number;
}

/**
 * Returns the pose of a foot on the ground. Its ankle is above `x` when it stands flat. `roll` raises the heel, in
 * degrees, while the foot stays on its ball; below 0 it raises the toes while the foot stays on its heel. `lift` takes
 * the whole foot off the ground.
 */
export function stand(foot: Foot, x: number, roll = 0, lift = 0): JointPose {
  const pivot = roll > 0 ? foot.ball : -foot.heel;
  const angle = (roll * Math.PI) / 180;
  const cos = Math.cos(angle);
  const sin = Math.sin(angle);
  const ankle_x = x + pivot - pivot * cos + foot.height * sin;
  const ankle_y = foot.ground - pivot * sin - foot.height * cos - lift;
  return { x: ankle_x - foot.ankle[0], y: ankle_y - foot.ankle[1], turn: roll + (foot.flat ?? 0) };
}

/**
 * Returns the pose of a foot that stays on its ball and lifts its heel by `roll` degrees, `x` pixels from where it
 * stands in the stance.
 */
export function raise_heel(foot: Foot, roll: number, x = 0): JointPose {
  const standing = -(foot.flat ?? 0);
  const before = stand(foot, 0, standing);
  const after = stand(foot, x, standing + roll);
  return { x: after.x! - before.x!, y: after.y! - before.y!, turn: roll };
}
