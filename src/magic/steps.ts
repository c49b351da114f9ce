// Steps that the handlers of magic records share: the cast, its cost, its picture, and the effects that it leaves. Each
// step does nothing when its object is missing.
import type { BattleObject } from '../battle/battle_object.ts';
import { type Cell, covered_cells, nearest } from '../battle/rules/cells.ts';
import { battle } from '../battle/state.ts';
import { part_with_pictures } from '../playback/actions/release_damage.ts';
import { is_damage_of, take_damage } from '../playback/records/damage_records.ts';
import type { Casting } from '../spellbook/visuals/casting.ts';
import { showmagic } from '../spellbook/visuals/showmagic.ts';
import { addself } from '../turn_order/addself.ts';
import type { MagicRecord, Someone } from './magic_record.ts';

/** The remaining time of an effect that never runs out. */
export const endless = 100000;

const turn = 100; // units of the initiative clock

/** In a record, 0 turns mean half a turn. */
export const at_least_half = (turns: number): number => turns || 0.5;

/** Returns the time of an effect whose turns count from the next turn of these objects, whichever comes first. */
export const lasting = (turns: number, ...counts_from: Someone[]): number =>
  turns * turn + Math.min(...counts_from.map((object) => object?.nowinit ?? 0));

/** Puts an effect on an object, in place of an earlier one with the same code. A time of 0 only ends that one. */
export function give_effect(
  object: Someone,
  code: string,
  time: number,
  value: number,
  caster?: number,
): void {
  if (object) addself(object.obj_index, code, time, value, caster);
}

export const end_effect = (object: Someone, code: string): void => give_effect(object, code, 0, 0);

export function face(caster: Someone, { x, y }: Cell): void {
  if (caster) Object.assign(caster, { destx: x, desty: y });
}

/** Turns the caster towards the nearest cell of its target. */
export function aim(caster: Someone, target: Someone): void {
  if (caster && target) face(caster, nearest(covered_cells(target), caster)!);
}

/** Clears what an earlier cast or blow has left, so that it can't release the damage of the caster's next action. */
export function setmagic(caster: Someone): void {
  if (!caster) return;
  Object.assign(caster, { attacker: 0, cast_start: 0 });
  part_with_pictures(caster);
}

/** Lets the spell's picture start without waiting for a cast, because the spell came with a blow. */
export function cast_at_once(caster: Someone): void {
  if (caster) caster.cast_start = 1;
}

/**
 * Makes the caster cast as soon as its current animation is over. One that has fallen stays down. What would wait for
 * its gesture then comes at once: the spell's picture, or its damage if there is no picture.
 */
export function start_casting(caster: Someone): void {
  if (!caster) return;
  caster.active = true;
  if (caster.nownumber > 0) {
    Object.assign(caster, { attacker: 0, flamewave_attack: false, donow: 'c' });
    return;
  }
  if (caster.no_magic) caster.attacker = 1;
  else cast_at_once(caster);
  battle.someactive = true; // otherwise the damage in the next record would be a blow that the dead stack has to strike
}

/** Like `start_casting`, but the following records wait until the cast is over. */
export function cast(caster: Someone): void {
  start_casting(caster);
  if (caster) battle.someactive = true;
}

/** Shows the picture of a spell on a stack or a cell. Without a target there is none, and the cast itself strikes. */
export function show_spell(
  spell: string,
  caster: Someone,
  to: Someone | Cell,
  more: Partial<Casting> = {},
): void {
  setmagic(caster);
  if (!to) {
    if (caster) caster.no_magic = true;
    return;
  }
  const target = (to as Partial<BattleObject>).obj_index ?? 0;
  showmagic({ spell, caster: caster?.obj_index ?? 0, target, to, ...more });
}

export function pay(caster: Someone, cost: number): void {
  if (caster) caster.nowmanna -= cost;
}

/** Takes the mana for a spell on many stacks. It comes as a run of records, and only the first one costs mana. */
export function pay_once({ caster, counter }: MagicRecord, cost: number): void {
  if (counter <= 1) pay(caster, cost);
}

/**
 * Takes the next record off the stream if it is damage dealt by this stack, which lands when the stack's cast, leap or
 * dive strikes. Returns false when another record comes next.
 */
export function take_blow(striker: BattleObject): boolean {
  if (!is_damage_of(striker.obj_index)) return false;
  take_damage();
  striker.attacker = 0;
  return true;
}

/** Plays a sequence at once, in place of the object's current one. The following records wait for it. */
export function act_at_once(object: Someone, doing: string): void {
  if (!object || object.nownumber <= 0) return;
  object.doing = doing;
  battle.someactive = true;
}
