// Decides by chance when luck and morale strike. Each point adds a chance of one in ten. The tutorial battles have
// neither luck nor morale.
import type { BattleObject } from '../../src/battle/battle_object.ts';
import { is_tutorial } from '../../src/battle/rules/battle_types.ts';
import { battle } from '../../src/battle/state.ts';
import { getmorale } from '../../src/forecast/getmorale.ts';

const chance = 0.1;
const most_points = 5;

/** Returns 1 for good fortune, -1 for bad fortune, and mostly 0. */
function roll(points: number): -1 | 0 | 1 {
  const happens = Math.random() < chance * Math.min(most_points, Math.abs(points));
  return happens && !is_tutorial(battle.btype) ? (Math.sign(points) as -1 | 1) : 0;
}

export const roll_luck = ({ luck, luckaddon }: BattleObject) => roll(luck + luckaddon);

/** Morale never strikes heroes, nor undead and mechanical creatures, which have no will of their own. */
export const roll_morale = (stack: BattleObject) => {
  const { hero, undead, mechanical } = stack.traits;
  return hero || undead || mechanical ? 0 : roll(getmorale(stack.obj_index) + stack.moraleaddon);
};
