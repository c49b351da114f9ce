// Opens the windows of a beginner's battle when they are due. The two tutorial battles greet the player once; other
// battles explain the game in six hints.
import { mathrandom } from '../../battle/numbers.ts';
import { is_visible_element } from '../../battle/page/page_elements.ts';
import { _REGWAR2 } from '../../battle/rules/battle_type_names.ts';
import { fastloadmy } from '../../battle/server/side_requests.ts';
import { battle } from '../../battle/state.ts';
import { hint_text } from '../../battle/texts/hints.ts';
import { in_language } from '../../battle/texts/in_language.ts';
import { fit_mission_text } from '../../field/layout/page_layout.ts';
import { hint_header, second_battle, welcome } from './task_texts.ts';
import { interrupt_with_task } from './task_window.ts';

const tutorial_level = 2; // value of `firstbattle` in the two tutorial battles

export function open_due_windows(): void {
  if (battle.firstbattle === tutorial_level) greet();
  else {
    const due = hint_moments.find(({ hint, is_now }) => !battle.showed_hint[hint] && is_now());
    if (due) showhint(due.hint);
  }
}

/** Returns true when it is the turn of a stack of the viewer's and no task window is open. */
const is_turn = () =>
  battle.inserted && !battle.finished && battle.activeobj > 0 && !is_visible_element('win_Mission');

/** Greets the player once. Its request tells the server how far new players get. */
function greet(): void {
  const { showed_hint, btype, no_reg_stat, player, warid } = battle;
  if (showed_hint[2] || !is_turn()) return;
  const is_second = btype === _REGWAR2;
  if (is_second || !no_reg_stat) {
    const step = is_second ? 'reg_loaded=2' : 'reg_anim_finish=1';
    fastloadmy(`battle.php?${step}&pl_id=${player}&warid=${warid}&rand=${mathrandom()}`);
  }
  showed_hint[2] = 1;
  const { header, text } = is_second ? second_battle : welcome;
  interrupt_with_task(in_language(header), in_language(text));
  fit_mission_text();
}

const was_shown = (hint: number) => battle.showed_hint[hint] === 1;

/**
 * Returns what kind of stack acts, once hint 3 has explained the order of turns. Demonstration battles don't wait for
 * that hint.
 */
function acting(): 'hero' | 'shooter' | 'fighter' | undefined {
  if (!is_turn() || !(battle.demomode || was_shown(3))) return undefined;
  const { hero, shooter } = battle.obj[battle.activeobj].traits;
  return hero ? 'hero' : shooter ? 'shooter' : 'fighter';
}

const hint_moments: { hint: number; is_now: () => boolean }[] = [
  { hint: 1, is_now: () => !battle.inserted },
  { hint: 2, is_now: is_turn },
  { hint: 3, is_now: () => is_turn() && !battle.demomode && was_shown(2) },
  { hint: 4, is_now: () => acting() === 'fighter' && !battle.demomode },
  { hint: 5, is_now: () => acting() === 'hero' },
  { hint: 6, is_now: () => acting() === 'shooter' },
];

/** Shows hint 1 to 6 in the task window. */
export function showhint(hint: number): void {
  battle.showed_hint[hint] = 1;
  interrupt_with_task(in_language(hint_header), hint_text(hint));
}
