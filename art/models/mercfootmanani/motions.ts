import { between } from '../../motions/key_poses.ts';
import type { Motion } from '../../tools/figure.ts';

const still = (n: number): Motion => ({ poses: between({ 3: { chest: 5 } }, n) });
export const motions: Record<string, Motion> = {
  die: still(22),
  back: still(11),
  free2: still(39),
  free1: still(30),
  stopwalk: still(5),
  walk: still(20),
  attack: { ...still(20), events: { 10: { attacker: 1 } } },
};
