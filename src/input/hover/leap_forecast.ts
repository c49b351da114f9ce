// Forecasts the blow at the end of a leap: the longer the leap, the harder the blow.
import type { BattleObject } from '../../battle/battle_object.ts';
import { setmap } from '../../battle/rules/cell_maps.ts';
import { field_distance } from '../../battle/rules/cells.ts';
import { battle } from '../../battle/state.ts';
import { attackmonster, clear_forecast } from '../../forecast/attackmonster.ts';
import { showuron } from '../../forecast/showuron.ts';
import type { Strike } from '../targets/strike.ts';

const left_cell = 1; // code of the cell that the leaper leaves

export function forecast_leap(
  leaper: BattleObject,
  { obj_index: defender }: BattleObject,
  { target, from }: Pick<Strike, 'target' | 'from'>,
): void {
  const { obj_index, x, y, attack, attackaddon, rageattack } = leaper;
  const length = field_distance(from.x - x, from.y - y);
  const blow = [obj_index, target.x, target.y, from.x, from.y, defender, 0] as const;
  clear_forecast();
  setmap(x, y, left_cell);
  if (battle.magicuse === 'leap6') attackmonster(...blow, 1 + length * 0.05, 'lep');
  else {
    leaper.attackaddon += Math.floor((attack + attackaddon + rageattack) * length * 0.1);
    try {
      attackmonster(...blow);
    } finally {
      leaper.attackaddon = attackaddon;
    }
  }
  showuron();
}
