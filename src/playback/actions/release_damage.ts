// Releases damage. Damage waits with its target until the blow lands. From then on the flag `attacker` is set on the
// object that deals it.
import type { BattleObject } from '../../battle/battle_object.ts';
import { battle } from '../../battle/state.ts';
import { procceddamage } from '../damage/procceddamage.ts';

const objects = (): BattleObject[] => battle.obj_array.map((number) => battle.obj[number]);

/** Releases all damage that is due. Returns true if some still waits. */
export function release_damage(): boolean {
  if (is_all_over()) land_forgotten_blows();
  const is_cut = release_what_is_due();
  const waiting = objects().filter((object) => object.damaged);
  for (const object of objects()) {
    if (!object.attacker) continue;
    // This object's other damage lands in the next tick, because chain lightning has struck in this one
    if (is_cut && waiting.some(({ damaged }) => damaged === object.obj_index)) continue;
    if (object.traits.flamewave) object.flamewave_attack = true;
    object.attacker = 0;
  }
  return waiting.length > 0;
}

/** Returns true when chain lightning has struck. The remaining damage then waits for the next tick. */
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

/** Returns true when damage can land. If no object deals it, or that object is gone, there is no blow to wait for. */
function is_due({ damaged, magicdamage }: BattleObject): boolean {
  const damager = battle.obj[damaged];
  if (!damager || magicdamage === 'fireshield') return true;
  return Boolean(damager.attacker || damager.flamewave_attack || damager.traits.bomb);
}

export const are_all_idle = (): boolean =>
  objects().every(({ active, donow, doing }) => !active && !donow && (!doing || doing.startsWith('free')));

/**
 * Separates an object from the pictures of its earlier spells that still play, so that they don't release the damage of
 * its next action. With `also_waiting` this includes pictures that have yet to start: they came with a blow, and the
 * next blow lands by itself.
 */
export function part_with_pictures({ obj_index }: BattleObject, also_waiting = false): void {
  for (const sprite of Object.values(battle.spells)) {
    if (sprite.obj_attacker === obj_index && (sprite.doing || also_waiting)) sprite.obj_attacker = 0;
  }
}

const is_all_over = (): boolean => !battle.spellactive && are_all_idle();

/**
 * Makes all remaining blows land. Some sequences have no frame that hits, so their damage lands once all are at rest.
 */
function land_forgotten_blows(): void {
  for (const { damaged } of objects()) if (battle.obj[damaged]) battle.obj[damaged].attacker = 1;
}
