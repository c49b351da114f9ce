import type { Foot } from '../../motions/feet.ts';
import { between, merge_keys } from '../../motions/key_poses.ts';
import { breathe, fall_back, recoil } from '../../motions/man.ts';
import { walk_motions } from '../../motions/walk.ts';
import type { Motion } from '../../tools/figure.ts';

const FAR_FOOT: Foot = { joint: 'far_foot', ankle: [33, -20], ground: -4, height: 16, heel: 9, ball: 13 };
const NEAR_FOOT: Foot = { joint: 'near_foot', ankle: [-38, -16], ground: 3, height: 19, heel: 9, ball: 14 };
const still = (n: number): Motion => ({ poses: between({ 3: { chest: 5 } }, n) });

export const motions: Record<string, Motion> = {
  die: {
    poses: between(
      fall_back({
        landed: 9,
        frames: 16,
        near_foot: NEAR_FOOT,
        far_foot: FAR_FOOT,
        depth: 74,
        leg_length: 78,
      }),
      16,
      { stays: true },
    ),
  },
  back: { poses: between(recoil(4, 11), 11) },
  free2: still(47),
  free1: { poses: between(merge_keys(breathe(45)), 45) },
  attack: { ...still(20), events: { 10: { attacker: 1 } } },
  shoot: { ...still(20), events: { 10: { attacker: 1 } } },
  ...walk_motions({
    feet: [FAR_FOOT, NEAR_FOOT],
    speed: 12,
    cycle: 12,
    reach: [34, -42],
    lift: 16,
    carriage: { hips: { x: 2, y: 5 }, chest: 9, head: -5 },
    bounce: { hips: { y: -4 } },
  }),
};
