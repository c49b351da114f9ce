// Idle animations: now and then a stack at rest moves a little.
import type { BattleObject } from '../../battle/battle_object.ts';
import { battle } from '../../battle/state.ts';

const chance = 0.005; // per tick and stack

/** Effects that keep a stack from moving at all: blinded, frozen, in torpor, turned to stone, paralysed. */
const stillness = ['bld', 'cld', 'tor', 'sta', 'par'];

/** Starts idle animations at random while fewer than `free_cnt_max` are playing; `running` of them play already. */
export function start_idling(running: number): void {
  let count = running;
  for (const number of battle.obj_array) {
    if (count >= battle.free_cnt_max) return;
    const object = battle.obj[number];
    if (!may_idle(object) || Math.random() >= chance) continue;
    object.doing = Math.random() < 0.5 ? 'free1' : 'free2';
    object.was_free = 1;
    object.was_free2 = 1;
    count++;
  }
}

function may_idle(object: BattleObject): boolean {
  const { doing, attach_stone, traits, nownumber, x, y, owner } = object;
  if (doing || attach_stone || traits.rock || nownumber <= 0 || x < 0 || x >= 30 || y < 0) return false;
  const effects = battle.magic[object.obj_index];
  if (!effects || stillness.some((code) => effects[code])) return false;
  return battle.inserted || owner !== battle.playero || Boolean(traits.hero); // stacks to be placed stand still
}
