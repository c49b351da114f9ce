// Which runes the acting stack may use, and the buttons that offer them.
import type { BattleObject } from '../battle/battle_object.ts';
import { desktop_runes } from '../battle/constants.ts';
import { operations } from '../battle/operations.ts';
import { hide_groups } from '../battle/page/control_groups.ts';
import { show_button } from '../battle/page/page_elements.ts';
import { getowner } from '../battle/rules/army_control.ts';
import { registered_hero } from '../battle/rules/army_heroes.ts';
import { effect_value } from '../battle/rules/effect_value.ts';
import { battle } from '../battle/state.ts';

/** Fills `runes_enable` for a stack and shows its runes, or hides them. */
export function checkrune(number: number): void {
  if (battle.battle_ended || !number || !has_runes(battle.obj[number])) {
    hide_groups('runes');
    return;
  }
  operations.prepare_runes?.();
  if (battle.android || !desktop_runes) {
    if (!battle.buttons_visible.scroll_runes) show_button('rune_button'); // an open scroll has a button to close it
  } else {
    operations.hide_windows?.(false);
    show_button('win_RunesDesktop');
  }
}

const rune_numbers = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];

function has_runes(stack: BattleObject): boolean {
  const hero = registered_hero(stack.owner);
  const is_above_0 = (bearer: BattleObject, code: string) => (effect_value(bearer, code) ?? 0) > 0;
  if (!hero || !is_above_0(stack, 'run')) return false;
  if (stack.owner !== battle.playero || getowner(stack) !== stack.owner) return false;
  battle.runes_enable = rune_numbers.map((rune) =>
    has_use_for(stack, rune) && is_above_0(hero, `rs${rune}`) ? 1 : 0,
  );
  return battle.runes_enable.includes(1);
}

/** Returns true when a rune is of use to the stack. 1 and 7 bring back the fallen, 0 gives a fire shield. */
function has_use_for({ traits, nownumber, maxnumber }: BattleObject, rune: number): boolean {
  if (rune === 1) return nownumber !== maxnumber;
  if (rune === 7) return Math.trunc(0.4 * (maxnumber - nownumber)) > 0;
  return rune !== 0 || !(traits.magmashield || traits.fireshield);
}
