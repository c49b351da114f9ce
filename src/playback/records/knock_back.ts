// The turn record of a stack that its attacker pushes away or pulls closer.
import type { BattleObject } from '../../battle/battle_object.ts';
import { operations } from '../../battle/operations.ts';
import { battle } from '../../battle/state.ts';
import { html } from '../../battle/texts/html.ts';
import type { Words } from '../../battle/texts/in_language.ts';
import { showatb } from '../../turn_order/bar/showatb.ts';
import { calcinitiative } from '../../turn_order/turn_opening.ts';
import { add_line } from '../log_line.ts';
import { take_text } from '../stream/head.ts';
import { cell_of, type TurnRecord } from '../stream/turn_record.ts';
import { act_after } from './initiative.ts';

type Line = (damager: string, object: string) => Words;

/** What the log says, by the attacker's ability. If it has several of them, the first one counts. */
const lines: Record<string, Line> = {
  forcearrow: (d, a) => [`${d} - отбрасывающий выстрел по ${a}.`, `${d} perform knockback at ${a}.`],
  pawstrike: (d, a) => [`${d} - отбрасывающий удар лапой по ${a}.`, `${d} perform knockback at ${a}.`],
  harpoonstrike: (d, a) => [`${d} притягивают к себе ${a}.`, `${d} pull ${a} towards themselves.`],
  powerstrike: (d, a) => [`${d} - отбрасывающий удар по ${a}.`, `${d} perform knockback at ${a}.`],
};

const follow_length = 8;

export function knock_back({ text, object: number, magicdam, was_v, calcComs }: TurnRecord): void {
  const object = battle.obj[number];
  const [x, y] = cell_of(text);
  if (object.damaged > 0) tell_how(object, battle.obj[object.damaged]);
  operations.showtext?.();
  object.destx = x;
  object.desty = y;
  const order_changed = battle.command.startsWith('I');
  if (order_changed) act_after(take_text(follow_length));
  if (object.x !== x || object.y !== y) push(object, x, y);
  calcComs(magicdam, was_v);
  if (order_changed) {
    calcinitiative(-1);
    operations.showmap?.(true);
    showatb();
  }
  calcComs(magicdam, was_v);
}

function tell_how(object: BattleObject, damager: BattleObject | undefined): void {
  const ability = Object.keys(lines).find((name) => damager?.traits[name]);
  if (!damager || !ability) return;
  if (ability === 'pawstrike') damager.at = 1;
  add_line(lines[ability](html('name', damager.obj_index), html('name', object.obj_index)));
}

/** Makes a stack slide to a cell as soon as it has felt the blow. */
function push(object: BattleObject, destxx: number, destyy: number): void {
  battle.someactive = true;
  Object.assign(object, { destxx, destyy, otbroshen: true, donow2: 1, donow2c: 0, active: true });
}
