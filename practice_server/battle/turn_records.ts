// Writes turn records, in which the server reports what happens in a battle. The server also applies them to its own
// armies, so that these change in the same way as those of the clients.
import type { BattleObject } from '../../src/battle/battle_object.ts';
import { addzero } from '../../src/battle/numbers.ts';
import { battle } from '../../src/battle/state.ts';
import { usemagic } from '../../src/magic/usemagic.ts';
import { lose_health } from '../../src/playback/damage/losses.ts';
import { first_record } from '../../src/playback/record_kinds.ts';
import { amount_at, cell_of, number_at } from '../../src/playback/stream/turn_record.ts';
import { mark_field } from '../../src/turn_order/occupancy.ts';
import { distance_between } from './distance.ts';

const number = (object: number) => addzero(object, 3);

export const record = {
  move: (object: number, x: number, y: number) => `m${number(object)}${addzero(x, 2)}${addzero(y, 2)}`,
  damage: (attacker: number, target: number, damage: number) =>
    `d${number(attacker)}${number(target)}${addzero(Math.round(damage), 10)}`,
  /** The stack has acted; its next turn comes `amount` later. With 0 the record only separates two blows. */
  initiative: (object: number, amount: number) => `i${number(object)}${addzero(amount, 4)}`,
  /** Luck or morale has struck the stack. `name` says which of them, and whether it is good or bad. */
  event: (object: number, name: string) => `l${number(object)}${name}^`,
  waits: (object: number) => `w${number(object)}`,
  /** The stack defends itself. Until its next turn its defence is `percent` higher. */
  defends: (object: number, percent: number) =>
    `Sdef${number(object)}${addzero(100, 6)}${addzero(percent, 6)}`,
  falls: (object: number) => `k${number(object)}`,
  hero_falls: (object: number) => `h${number(object)}`,
  /** Sets the initiative counters of these objects. */
  counters: (counters: [object: number, counter: number][]) => {
    const entries = counters.map(([object, counter]) => number(object) + addzero(counter, 7)).join('');
    return `U${addzero(entries.length + 4, 3)}${entries}`;
  },
};

const named_first = (text: string) => battle.obj[number_at(text, 1, 4)];

function lose_and_shoot(text: string): void {
  const attacker = named_first(text);
  const target = battle.obj[number_at(text, 4, 7)];
  const is_new_blow = battle.lastattacker !== attacker.obj_index;
  const { shooter, hero } = attacker.traits;
  const is_shot = distance_between(attacker, target) > 2;
  if (is_new_blow && is_shot && shooter && !hero) attacker.shots--;
  battle.lastattacker = attacker.obj_index;
  target.nownumber = lose_health(target, amount_at(text, 7, 17));
}

function fall(text: string): void {
  named_first(text).nownumber = 0;
}

const effects: Record<string, ((text: string) => void) | undefined> = {
  m: (text) => {
    const [x, y] = cell_of(text);
    Object.assign(named_first(text), { x, y });
    battle.lastattacker = -1;
  },
  d: lose_and_shoot,
  i: (text) => {
    named_first(text).nowinit += amount_at(text, 4, 8);
    battle.lastattacker = -1;
  },
  k: fall,
  h: fall,
  S: play_magic,
};

/**
 * Plays a magic record with the client's own handlers. They may also take the damage that follows the record off the
 * stream. What they leave to the client's playback, to happen during a cast, a leap or a flight, happens here at once.
 */
function play_magic(text: string): void {
  const [first] = battle.obj_array;
  battle.someactive = battle.obj[first].active = true; // keeps the handlers from playing the records that follow
  usemagic(text.slice(1), 1);
  for (const number of battle.obj_array) settle(battle.obj[number]);
  battle.someactive = false;
  battle.htmllog = '';
}

function settle(object: BattleObject): void {
  if (object.damaged) object.nownumber = lose_health(object, object.damage);
  Object.assign(object, object.sent?.to, { sent: undefined });
  Object.assign(object, { damage: 0, damaged: 0, magicdamage: '', donow: '', doing: '', active: false });
}

/** Applies turn records to the server's armies, and returns them. */
export function take(records: string): string {
  battle.command = records;
  while (battle.command) {
    const text = first_record(battle.command)!;
    battle.command = battle.command.slice(text.length);
    effects[text[0]]?.(text);
  }
  mark_field();
  return records;
}
