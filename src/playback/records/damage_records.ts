// Turn records of damage. Most only leave the damage with its target: it lands when the blow does.
import type { BattleObject } from '../../battle/battle_object.ts';
import { addzero } from '../../battle/numbers.ts';
import { covered_cells, nearest } from '../../battle/rules/cells.ts';
import { battle } from '../../battle/state.ts';
import { part_with_pictures } from '../actions/release_damage.ts';
import { calcdamage } from '../damage/calcdamage.ts';
import { leave_damage } from '../damage/leave_damage.ts';
import { take_text } from '../stream/head.ts';
import { amount_at, number_at, type TurnRecord } from '../stream/turn_record.ts';

/** Leaves the record's damage with its target. Returns the target, if it exists. */
function leave_with_target(text: string, magicdam: string): BattleObject | undefined {
  const target: BattleObject | undefined = battle.obj[number_at(text, 4, 7)];
  if (target) leave_damage(target, amount_at(text, 7, 17), number_at(text, 1, 4), magicdam);
  return target;
}

/** Returns true for damage to a further target of the blow that is being struck. */
export const is_further_damage = ({ object, was_v }: TurnRecord): boolean =>
  battle.someactive && object === battle.lastattacker && !was_v;

export function further_damage({ text, object: number, magicdam, calcComs }: TurnRecord): void {
  const target = leave_with_target(text, magicdam);
  const attacker = battle.obj[number];
  if (target && attacker?.chainc) {
    attacker.chain ??= [];
    attacker.chain[attacker.chainc++] = target.obj_index;
  }
  calcComs(magicdam);
}

/** Returns true for damage of a rolling flame wave. It comes while the flames still play, and without a strike. */
export const is_of_wave = ({ text, object }: TurnRecord): boolean =>
  text[0] === 'd' && battle.flamewave_active && Boolean(battle.obj[object]?.flamewave_attack);

export function attack(record: TurnRecord): void {
  const { text, object: number, magicdam, calcComs } = record;
  battle.lastattacker = number;
  battle.someactive = true;
  const target = leave_with_target(text, magicdam);
  const attacker = battle.obj[number];
  // A stack that is hit by the wave feels it in the next tick
  if (target && is_of_wave(record)) target.active = true;
  else if (target && attacker && !attacker.traits.bomb) strike(attacker, target);
  calcComs(magicdam);
}

function strike(attacker: BattleObject, target: BattleObject): void {
  const { x: destx, y: desty } = nearest(covered_cells(target), attacker)!;
  part_with_pictures(attacker, true);
  const yet_to_hit = { attacker: 0, flamewave_attack: false };
  Object.assign(attacker, yet_to_hit, { donow: 'a', destx, desty, active: true });
}

const damage_length = 17;

/** Returns true when the next record is damage that this object deals. */
export const is_damage_of = (attacker: number): boolean =>
  battle.command.startsWith('d') && number_at(battle.command, 1, 4) === attacker;

/** Takes the next record, which must be damage, and leaves it with its target. Returns the target, if it exists. */
export function take_damage(): BattleObject | undefined {
  const text = take_text(damage_length);
  battle.lastattacker = number_at(text, 1, 4);
  return leave_with_target(text, '');
}

/** Plays all damage of one attacker that lands at once, without a strike. Other records may come in between. */
export function damage_group({ object: number, magicdam, was_v, calcComs }: TurnRecord): void {
  const attacker = battle.obj[number];
  const play_between = () => calcComs(magicdam, true);
  if (!battle.command.startsWith('d')) play_between();
  while (is_damage_of(number)) {
    const target = take_damage();
    if (!target) continue;
    attacker.attacker = 0;
    if (!was_v && /^Sra[2l]/.test(battle.command)) play_between();
    calcdamage(target.obj_index);
    const is_end = battle.command.startsWith(`i${addzero(number, 3)}0000`);
    if (!was_v && !battle.command.startsWith('d') && !is_end) play_between();
  }
  attacker.attacker = 0;
  if (!was_v) calcComs(magicdam);
}
