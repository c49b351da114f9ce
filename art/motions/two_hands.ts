// A weapon that both hands hold: how one of them lets go of it.
import type { JointPose } from '../rigs/rig.ts';
import type { Point } from '../tools/shapes.ts';

const DEGREE = Math.PI / 180;

/**
 * The pose of a hand that hangs on a weapon and is at a point of its own, while the weapon turns around its grip as
 * `weapon` says. All points are those of the stance.
 */
export function free_hand(
  { x: right = 0, y: down = 0, turn: lean = 0 }: JointPose,
  grip: Point,
  hand: Point,
  [x, y]: Point,
  turn = 0,
): JointPose {
  const [across, below] = [x - grip[0] - right, y - grip[1] - down];
  const [cos, sin] = [Math.cos(lean * DEGREE), Math.sin(lean * DEGREE)];
  return {
    x: across * cos + below * sin + grip[0] - hand[0],
    y: below * cos - across * sin + grip[1] - hand[1],
    turn: turn - lean,
  };
}
