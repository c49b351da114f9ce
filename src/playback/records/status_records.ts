// Turn records that make a small change to a stack's state, or only write into the battle log.
import type { BattleObject } from '../../battle/battle_object.ts';
import { operations } from '../../battle/operations.ts';
import { battle } from '../../battle/state.ts';
import { html } from '../../battle/texts/html.ts';
import type { Words } from '../../battle/texts/in_language.ts';
import { set_number } from '../../battle_objects/count_label.ts';
import { set_pole_pos } from '../../battle_objects/set_pole_pos.ts';
import { showmitnv } from '../../field/mini_info.ts';
import { addself } from '../../turn_order/addself.ts';
import { add_line, log_line } from '../log_line.ts';
import { amount_at, type TurnRecord } from '../stream/turn_record.ts';

const never_ends = 100000;

export function tell_score({ text, magicdam, calcComs }: TurnRecord): void {
  battle.tnvscore = amount_at(text, 1, 11);
  battle.tnvwave = amount_at(text, 11, 14);
  showmitnv();
  calcComs(magicdam);
}

/** `a` and `b` are the names of the record's two objects. */
const blow_lines: Record<string, (a: string, b: string, object: BattleObject) => Words> = {
  o: (a) => [`${a} - оглушающий удар.`, `${a} perform stun.`],
  p: (a) => [`${a} - оглушающий выстрел.`, `${a} perform stunning shot.`],
  T: (a, b, { traits }) =>
    traits.wardingarrows
      ? [`${a} - останавливающий выстрел по ${b}.`, `${a} perform knocking shot at ${b}.`]
      : [`${a} - тяжёлый удар по ${b}.`, `${a} performs stunning blow at ${b}.`],
  F: (a, b) => [`${b} - бегут в страхе от ${a}.`, `${b} flee in fear of ${a}.`],
  A: (a, b) => [`${b} отвлекают удар, направленный на ${a}.`, `${b} get the strike destined for ${a}.`],
};

/** Writes into the log what was special about a blow. */
export function tell_blow({ text, object, second }: TurnRecord): void {
  const line = blow_lines[text[0]];
  battle.lastattacker = -1;
  log_line(line(html('name', object), html('name', second), battle.obj[object]));
}

export function wait({ object }: TurnRecord): void {
  const a = html('name', object);
  battle.lastattacker = -1;
  operations.showdefwait?.(object, 'wait', -1);
  log_line(
    battle.obj[object].traits.hero ? [`${a} - ожидает.`, `${a} waits.`] : [`${a} - ожидают.`, `${a} wait.`],
  );
}

/**
 * Moves a stack to another army. It joins that army's side, or the side in the record if the army has no other stack.
 */
export function change_side({ text, object: number }: TurnRecord): void {
  const object = battle.obj[number];
  const owner = amount_at(text, 4, 7);
  const comrade = battle.obj_array.find((i) => i !== number && battle.obj[i].owner === owner);
  object.side = comrade === undefined ? amount_at(text, 7, 10) : battle.obj[comrade].side;
  object.owner = owner;
  set_pole_pos(object, object.x, object.y); // turns it towards its new enemies
  set_number(object);
  const a = html('name', number);
  log_line([`${a} - перешли на другую сторону.`, `${a} switch sides treacherously.`]);
}

export function restore_health({ text, object: number }: TurnRecord): void {
  const amount = amount_at(text, 4, 7);
  battle.obj[number].nowhealth += amount;
  const a = html('name', number);
  const h = html('bold', String(amount));
  add_line([`${a} восстанавливают ${h} здоровья.`, `${a} restore ${h} health.`]);
}

export function weaken({ object, second }: TurnRecord): void {
  const target = battle.obj[second];
  const { perseverance, armoured, organicarmor } = target.traits;
  if (!perseverance) target.attack = Math.max(0, target.attack - 4);
  if (!armoured && !organicarmor) target.defence = Math.max(0, target.defence - 4);
  const a = html('name', object);
  add_line([`${a} - ослабляющий удар.`, `${a} perform infected strike.`]);
}

export function speed_up({ object }: TurnRecord): void {
  battle.obj[object].speed++;
}

/** Sets how many runes of one kind a hero has, or how many runes of any kind a stack has. */
export function count_runes({ text, object }: TurnRecord): void {
  const code = battle.obj[object].traits.hero ? `rs${amount_at(text, 4, 6)}` : 'run';
  const count = amount_at(text, 6, 8);
  addself(object, code, never_ends, count);
}
