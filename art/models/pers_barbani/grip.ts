// Keeps both hands on the axe: where the far one can't reach its place on the shaft, it slides towards the near one.
import { type Pose, pose_rig } from '../../rigs/rig.ts';
import { AXE_LEAN, LEAN, rig } from './rig.ts';

/** How far down the shaft the far hand can slide before it touches the near one, in pixels. */
const FURTHEST = 40;
const SHAFT = AXE_LEAN + Math.atan2(LEAN[1], LEAN[0]);

const slid = (pose: Pose, down: number): Pose => ({
  ...pose,
  far_hand: { x: -Math.sin(SHAFT) * down, y: Math.cos(SHAFT) * down },
});

function missing(pose: Pose): number {
  const posed = pose_rig(rig, pose);
  posed.joint('far_hand');
  return posed.out_of_reach.far_hand ?? 0;
}

/** Keeps the far hand on the shaft in all poses, for motions in which it never lets go. */
export const with_both_hands = (poses: readonly Pose[]): Pose[] =>
  poses.map((pose) => {
    let down = 0;
    while (down < FURTHEST && missing(slid(pose, down)) > 0) down++;
    return down ? slid(pose, down) : pose;
  });
