// How much of a shot's damage is left after distance, walls and stones in the line of fire.
import { _PVP_DIAGONAL_EVENT } from '../../battle/rules/battle_type_names.ts';
import { battle } from '../../battle/state.ts';
import { checkwall, checkwall2 } from '../line_of_fire.ts';
import type { Blow } from './blow.ts';

export function range_factor({ attacker, a, d, x, y, ax, ay, distance2, is_near }: Blow): number {
  if (is_near || a.hero || !a.shooter) return 1;
  const is_far = attacker.range < Math.sqrt(distance2);
  const spares_stone = a.siegewalls && d.stone && battle.btype !== _PVP_DIAGONAL_EVENT;
  let factor = 1;
  if (is_far || (battle.iswalls && checkwall(x, y, ax, ay))) factor *= 0.5;
  if (battle.iswalls2 && !spares_stone && checkwall2(x, y, ax, ay, attacker.obj_index)) factor *= 0.5;
  return factor;
}
