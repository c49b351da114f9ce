// Damage waits with its target until the blow lands, which the damager's hit flag `attacker` tells.
import type { BattleObject } from '../../battle/battle_object.ts';
import { battle } from '../../battle/state.ts';
import { procceddamage } from '../damage/procceddamage.ts';

const objects = (): BattleObject[] => battle.obj_array.map((number) => battle.obj[number]);

/** Returns whether some damage still waits. */
export function release_damage(): boolean {
  if (is_all_over()) land_forgotten_blows();
  const is_cut = release_what_is_due();
  const waiting = objects().filter((object) => object.damaged);
  for (const object of objects()) {
    if (!object.attacker) continue;
    // A chain has kept others from being struck in this tick
    if (is_cut && waiting.some(({ damaged }) => damaged === object.obj_index)) continue;
    if (object.traits.flamewave) object.flamewave_attack = true;
    object.attacker = 0;
  }
  return waiting.length > 0;
}

/** True when a chain lightning struck: the rest waits for the next tick. */
function release_what_is_due(): boolean {
  for (const object of objects()) {
    if (!object.damaged || !is_due(object)) continue;
    const damager = battle.obj[object.damaged];
    if (!damager?.chainc) {
      procceddamage(object.obj_index);
      continue;
    }
    const struck = damager.chain!.slice(1, damager.chainc);
    damager.chainc = 0;
    for (const number of new Set(struck)) if (battle.obj[number]?.damaged) procceddamage(number);
    return true;
  }
  return false;
}

/** Who is no object, or none any more, strikes no blow that could be waited for. */
function is_due({ damaged, magicdamage }: BattleObject): boolean {
  const damager = battle.obj[damaged];
  if (!damager || magicdamage === 'fireshield') return true;
  return Boolean(damager.attacker || damager.flamewave_attack || damager.traits.bomb);
}

export const are_all_idle = (): boolean =>
  objects().every(({ active, donow, doing }) => !active && !donow && (!doing || doing.startsWith('free')));

/**
 * Pictures of earlier spells that still play release no damage of what an object does next. With `also_waiting` neither do
 * those that have yet to start: they came with a blow, and the next blow lands by itself.
 */
export function part_with_pictures({ obj_index }: BattleObject, also_waiting = false): void {
  for (const sprite of Object.values(battle.spells)) {
    if (sprite.obj_attacker === obj_index && (sprite.doing || also_waiting)) sprite.obj_attacker = 0;
  }
}

const is_all_over = (): boolean => !battle.spellactive && are_all_idle();

/** Some sequences tell of no hit: their damage lands when all have come to rest. */
function land_forgotten_blows(): void {
  for (const { damaged } of objects()) if (battle.obj[damaged]) battle.obj[damaged].attacker = 1;
}
