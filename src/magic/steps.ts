// What the handlers of magic records have in common: a cast, its price, its picture, the effects it leaves.
// Each step does nothing for objects that are not there.
import type { BattleObject } from '../battle/battle_object.ts';
import { type Cell, covered_cells, nearest } from '../battle/rules/cells.ts';
import { battle } from '../battle/state.ts';
import { part_with_pictures } from '../playback/actions/release_damage.ts';
import { is_damage_of, take_damage } from '../playback/records/damage_records.ts';
import type { Casting } from '../spellbook/visuals/casting.ts';
import { showmagic } from '../spellbook/visuals/showmagic.ts';
import { addself } from '../turn_order/addself.ts';
import type { MagicRecord, Someone } from './magic_record.ts';

/** An effect with so much time left never runs out. */
export const endless = 100000;

const turn = 100; // units of the initiative clock

/** 0 turns in a record stand for half a turn. */
export const at_least_half = (turns: number): number => turns || 0.5;

/** How long an effect lasts that counts from the next turn of one of these on, whichever comes first. */
export const lasting = (turns: number, ...counts_from: Someone[]): number =>
  turns * turn + Math.min(...counts_from.map((object) => object?.nowinit ?? 0));

/** An earlier effect of that code ends first; a time of 0 only ends it. */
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

/** A caster turns to a cell. */
export function face(caster: Someone, { x, y }: Cell): void {
  if (caster) Object.assign(caster, { destx: x, desty: y });
}

/** It turns to the nearest cell of its target. */
export function aim(caster: Someone, target: Someone): void {
  if (caster && target) face(caster, nearest(covered_cells(target), caster)!);
}

/** The moments of an earlier cast or blow no longer count. */
export function setmagic(caster: Someone): void {
  if (!caster) return;
  Object.assign(caster, { attacker: 0, cast_start: 0 });
  part_with_pictures(caster);
}

/** Its picture need not wait for a cast: the spell came with a blow. */
export function cast_at_once(caster: Someone): void {
  if (caster) caster.cast_start = 1;
}

/** The caster casts as soon as it is done with what it plays. */
export function start_casting(caster: Someone): void {
  if (caster) {
    Object.assign(caster, { attacker: 0, flamewave_attack: false, donow: 'c', active: true });
  }
}

/** The same, and the records behind it wait for the end. */
export function cast(caster: Someone): void {
  start_casting(caster);
  if (caster) battle.someactive = true;
}

/** The picture of a spell on its way from the caster to a stack, or to a cell. */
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

/** A spell on many stacks comes as a run of records, of which the first one costs. */
export function pay_once({ caster, counter }: MagicRecord, cost: number): void {
  if (counter <= 1) pay(caster, cost);
}

/**
 * Takes the next record if it is damage of this stack, which lands when its cast, its leap or its dive strikes. False when
 * something else follows.
 */
export function take_blow(striker: BattleObject): boolean {
  if (!is_damage_of(striker.obj_index)) return false;
  take_damage();
  striker.attacker = 0;
  return true;
}

/** Plays a sequence at once, in place of what the object plays now; the records behind it wait. */
export function act_at_once(object: Someone, doing: string): void {
  if (!object) return;
  object.doing = doing;
  battle.someactive = true;
}
