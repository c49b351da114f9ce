// For a weapon that both hands hold: takes one hand off it.
import type { JointPose } from '../rigs/rig.ts';
import type { Point } from '../tools/shapes.ts';

const DEGREE = Math.PI / 180;

/**
 * Returns the pose that puts a hand at a given point, although it is attached to a weapon that turns around its grip.
 * The first argument is the pose of that weapon. All points are those of the stance.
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
