// Ends an effect, and takes back the permanent changes that it made when it began.
import type { BattleObject } from '../battle/battle_object.ts';
import { operations } from '../battle/operations.ts';
import { effect_value } from '../battle/rules/effect_value.ts';
import { battle } from '../battle/state.ts';
import { convertfromselfmagic } from './effect_statistics.ts';
import { end_fire_wall } from './fire_walls.ts';

/** `eff` is the effect's value. Some effects have raised the attack by it. */
export function dispelmagic(i: number, mname: string, eff: number): void {
  const effects = battle.magic[i];
  if (!effects) return;
  const stack = battle.obj[i];
  const entry = effects[mname];
  if (mname === 'stm') end_storm(stack);
  if (mname.startsWith('F') && entry) end_fire_wall(entry);
  effects[mname] = 0;
  convertfromselfmagic(i);
  aftermaths[mname]?.(stack, eff, entry ? entry.effect : 0);
}

type Aftermath = (stack: BattleObject, eff: number, value: number) => void;

const lower_attack: Aftermath = (stack, eff) => {
  stack.attack -= eff;
};

const aftermaths: Record<string, Aftermath> = {
  dua: take_first_form,
  le2: end_leadership,
  hy3: (_, __, hypnotist) => {
    if (hypnotist > 0) dispelmagic(hypnotist, 'hy2', 0);
  },
  hyp: (stack) => {
    if (stack.traits.waterflowsfreely !== 1) stack.dispel_hy3 = effect_value(stack, 'hy3') ?? 0;
  },
  brf: (stack) => {
    stack.nowhealth = without_tenth(stack.nowhealth);
    stack.maxhealth = without_tenth(stack.maxhealth);
  },
  // The stack gets its colours back
  sta: (stack) => operations.init_filters(stack),
  inv: (stack) => {
    stack.setInvis = 0;
    operations.init_filters(stack);
  },
  enr: lower_attack,
  blt: lower_attack,
};

/** Takes back a rise by a tenth. */
const without_tenth = (health: number) => Math.ceil((health * 10) / 11);

function take_first_form(stack: BattleObject): void {
  const { traits } = stack;
  stack.mindam -= 10;
  stack.maxdam -= 10;
  stack.defence += 8;
  stack.maxinit -= 1;
  stack.range = 0;
  Object.assign(traits, { formset: 0, venomoustouch: 0, balefulgaze: 1, shooter: 0, norangepenalty: 0 });
  if (traits.upgrade === 1) Object.assign(traits, { freezingweb: 0, danceofdecay: 1 });
}

/** Takes from the whole army what its leader gave it. */
function end_leadership({ owner }: BattleObject): void {
  for (const number of battle.obj_array) {
    if (battle.obj[number].owner !== owner || !battle.magic[number]) continue;
    battle.magic[number].lea = 0;
    convertfromselfmagic(number, 1);
  }
}

/** Makes the clouds of a storm caller lift. The effects that hold their place may have ended before the storm. */
function end_storm(stack: BattleObject): void {
  stack.showstorm = 0;
  for (const cloud of [1, 2, 3]) {
    const slot = stack.obj_index * 10 + cloud;
    const sprite = battle.spells[`stormcaller${slot}`];
    if (sprite?.mvisible) operations.showstorm?.(slot, 'stormcaller', sprite.x, sprite.y, 'cast', 1);
  }
}
