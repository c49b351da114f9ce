// For tests: plays turn commands without figures. Every sequence takes ten steps, and a blow lands at the fifth.
import { action_values, type BattleObject } from '../battle/battle_object.ts';
import { battle } from '../battle/state.ts';
import type { Changes } from '../battle_objects/object_fixture.ts';
import { Make_Sprite } from '../engine/draw/make_nodes.ts';
import { set_pole_data } from '../field/geometry.ts';
import { add_stack, open_field } from '../turn_order/army_fixture.ts';
import { calcComs } from './calc_coms.ts';
import { doComs } from './do_coms.ts';

export const pace = 10; // ticks per cell

export function open_quiet_field(columns = 9, rows = 8): void {
  open_field(columns, rows);
  battle.lang = 1;
  battle.currentTip = 1;
  set_pole_data(1600, 800, 1, 0.65);
}

/** Gives an object the fields that it would get from its figure. */
export function ready_to_act(object: BattleObject): BattleObject {
  const nodes = { layer: Make_Sprite(), under_layer3: Make_Sprite(), mobject: Make_Sprite() };
  const figure = {
    frame: 0,
    stage: 0,
    next_doing: '',
    walkspeed: pace,
    lastb: 0,
    attacker: 0,
    spells: object.spells ?? {},
  };
  return Object.assign(object, action_values(), nodes, figure);
}

/** Adds a stack of `count` living creatures with `health` each. Its name is "S" and the stack's number. */
export function add(changes: Changes & { count?: number; health?: number } = {}): BattleObject {
  const { count = 5, health = 10, ...rest } = changes;
  const numbers = { nownumber: count, maxnumber: count, nowhealth: health, maxhealth: health };
  const object = add_stack({ ...numbers, id: 1, shots: 5, nowmanna: 10, attack: 5, defence: 5, ...rest });
  object.nametxt = `S${object.obj_index}`;
  return ready_to_act(object);
}

function animate(object: BattleObject): void {
  if (!object.doing || object.attach_stone) return;
  object.frame++;
  if (object.doing === 'walk') {
    if (object.frame % 5) return;
    object.stage = 2;
    if (object.next_doing) Object.assign(object, { doing: object.next_doing, next_doing: '', frame: 0 });
    return;
  }
  object.arrow_fly = object.doing === 'shoot' && object.frame < 5;
  if (object.frame === 5 && /^(attack|shoot|cast)$/.test(object.doing)) object.attacker = 1;
  if (object.frame === 10) Object.assign(object, { doing: '', frame: 0, stage: 0, at: 0 });
}

export function tick(): void {
  doComs();
  calcComs();
  for (const number of battle.obj_array) animate(battle.obj[number]);
}

/** Plays the stream until everything is at rest. Returns how many ticks that took. */
export function play(stream: string, most_ticks = 500): number {
  battle.command += stream;
  battle.completed = false;
  for (let ticks = 1; ticks <= most_ticks; ticks++) {
    tick();
    if (battle.completed) return ticks;
  }
  throw new Error(`Still playing: ${battle.command}`);
}

/** Returns the lines that the log has got since the last call, without markup. */
export function log_lines(): string[] {
  const lines = battle.htmllog.replace(/<(?!br)[^>]*>/g, '').split('<br>');
  battle.htmllog = '';
  return lines.slice(0, -1);
}
