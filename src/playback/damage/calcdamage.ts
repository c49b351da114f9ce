// What happens when damage lands: losses, the number that rises, a line in the log, and death.
import type { BattleObject } from '../../battle/battle_object.ts';
import { operations } from '../../battle/operations.ts';
import { setmap } from '../../battle/rules/cell_maps.ts';
import { covered_cells } from '../../battle/rules/cells.ts';
import { has_effect } from '../../battle/rules/effect_value.ts';
import { battle } from '../../battle/state.ts';
import { html } from '../../battle/texts/html.ts';
import type { Words } from '../../battle/texts/in_language.ts';
import { set_number } from '../../battle_objects/count_label.ts';
import { setrage } from '../../battle_objects/setrage.ts';
import { def_pos } from '../../engine/figures/def_pos.ts';
import { showatb } from '../../turn_order/bar/showatb.ts';
import { calcinitiative } from '../../turn_order/turn_opening.ts';
import { minus } from '../floating_number/minus.ts';
import { log_line } from '../log_line.ts';
import { begin_to_stop } from '../walking/moveit.ts';
import { blow_line, type Outcome } from './blow_lines.ts';
import { is_damage_source, source_line } from './damage_sources.ts';
import { lose_health } from './losses.ts';

/** Applies the damage that waits for object `i`. */
export function calcdamage(i: number): void {
  const object = battle.obj[i];
  const { nownumber, magicdamage, damaged } = object;
  const figure = object.damage;
  object.damage = 0;
  const is_blow = !magicdamage;
  if (figure > 0 && is_blow && has_effect(object, 'bld')) showatb();

  const left = lose_health(object, figure);
  const losses = nownumber - left;
  const comes_from_source = !is_blow && is_damage_source(damaged);
  const outcome = outcome_of(object, figure);
  if (is_blow) strike_lightning(object);
  minus(i, losses, figure, outcome === 'miss' && !comes_from_source);
  const line = comes_from_source ? source_line(object, figure) : blow_line(object, figure, outcome);
  log_line(with_losses(line, losses));
  if (object.traits.onekill && losses > 0) {
    const text = `Two strikes in head, now ${html('name', i)} is dead! :)`;
    log_line([text, text]);
  }

  object.nownumber = left;
  object.ldamaged = damaged;
  object.last_blow = is_blow ? battle.obj[damaged]?.doing : '';
  object.damaged = 0;
  if (left > 0 && object.coming_rage) setrage(i, object.coming_rage);
  object.coming_rage = 0;
  set_number(object);
  const may_be_reborn = battle.lastmagic === 'paa' && object.traits.rebirth;
  if (left === 0 && may_be_reborn) calcinitiative(-1);
  if (left > 0) return;
  die(object);
  if (comes_from_source) calcinitiative(-1);
}

function outcome_of(object: BattleObject, figure: number): Outcome {
  if (figure === -1) return object.magicdamage ? 'evasion' : 'miss';
  const { incorporeal, runaway } = object.traits;
  const can_be_missed = incorporeal || runaway || has_effect(object, 'phm') || has_effect(object, 'rn6');
  return figure === 0 && can_be_missed ? 'miss' : 'hit';
}

function with_losses([russian, english]: Words, losses: number): Words {
  if (losses <= 0) return [russian, english];
  const count = html('bold', String(losses));
  return [`${russian} Погибло ${count}.`, `${english} ${count} perish.`];
}

/** Shows the lightning of attackers that strike with it, whether the blow hurts or not. */
function strike_lightning(target: BattleObject): void {
  const damager = battle.obj[target.damaged];
  if (!damager?.traits.stormstrike && !damager?.traits.lightningbreath) return;
  operations.showmagic?.({ spell: 'storm', caster: damager.obj_index, target: target.obj_index, to: target });
}

/** Frees the stack's cells at once. The stack falls when its current animation has ended. */
function die(object: BattleObject): void {
  if (object.doing.startsWith('walk')) {
    object.x = object.destxx ?? object.x;
    object.y = object.destyy ?? object.y;
    object.stage = 0;
    object.was_walk = true;
    begin_to_stop(object);
  }
  if (object.doing === 'stopwalk') def_pos(object);
  const anchor = { x: Math.round(object.x), y: Math.round(object.y) };
  for (const { x, y } of covered_cells(object, anchor)) setmap(x, y, 0);
  object.donow = 'd';
  object.active = true;
}
