// Records about the whole battle: who plays an army, and how many creatures have died.
import { hide_button, show_button } from '../battle/page/page_elements.ts';
import { _KZS_PVE, _QUESTWAR } from '../battle/rules/battle_type_names.ts';
import { is_tutorial } from '../battle/rules/battle_types.ts';
import { show_fast_battle } from '../battle/server/side_requests.ts';
import { battle } from '../battle/state.ts';
import { tell } from './lines.ts';
import { field, type MagicHandlers, type MagicRecord } from './magic_record.ts';

/** This record comes twice: with the last turn, and again for the result window. */
function count_killed(record: MagicRecord): void {
  const id = field(record, 3, 4);
  battle.mon_rarity[id] = field(record, 15, 1);
  const group = field(record, 14, 1);
  battle.mon_killed[group] ??= {};
  battle.mon_killed[group][id] = field(record, 7, 6);
  battle.win_side = field(record, 13, 1);
}

function offer_fast_battle(record: MagicRecord): void {
  const { playero, battle_ended, btype, demomode } = battle;
  if (field(record, 3, 3) !== playero || battle_ended || demomode) return;
  if (is_tutorial(btype) || btype === _QUESTWAR) return;
  battle.fastbut_ok = true;
  show_button('fastbattle_on');
}

function begin_fast_battle({ caster: hero }: MagicRecord): void {
  if (hero?.owner === battle.playero) {
    if (!battle.battle_ended) show_fast_battle();
    hide_button('fastbattle_on');
  }
  if (battle.btype === _KZS_PVE) return;
  tell([hero], (a) => [
    `Армия Героя ${a} переходит под автоматическое управление.`,
    `${a}\`s troops are placed under automatic control.`,
  ]);
}

/** The player's turn buttons come back when the next turn of his own begins. */
function end_fast_battle({ caster: hero }: MagicRecord): void {
  if (hero?.owner === battle.playero) {
    battle.fast_battle_off = false;
    hide_button('fastbattle_off');
    if (battle.fastbut_ok && !battle.battle_ended) show_button('fastbattle_on');
  }
  if (battle.btype === _KZS_PVE) return;
  tell([hero], (a) => [
    `Армия Героя ${a} возвращается под контроль персонажа.`,
    `${a} recovers control of commanded troops.`,
  ]);
}

export const battle_control_handlers: MagicHandlers = {
  mnk: count_killed,
  at3: offer_fast_battle,
  ato: begin_fast_battle,
  at2: end_fast_battle,
};
