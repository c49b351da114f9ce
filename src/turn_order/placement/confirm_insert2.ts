// Sends the placement of the army to the server.

import { mathrandom } from '../../battle/numbers.ts';
import { hide_groups } from '../../battle/page/control_groups.ts';
import { confirm_ins_data } from '../../battle/page/placement_record.ts';
import { loader, post_load } from '../../battle/server/orders.ts';
import { battle } from '../../battle/state.ts';
import { _CONST_BATTLE_INS_WARNING } from '../../battle/texts/battle_texts.ts';
import { in_language } from '../../battle/texts/in_language.ts';
import { set_warning_text } from '../../field/status_texts.ts';
import { filled_slots, is_on_field } from './placement_slots.ts';

/** Sends the placement when every stack has its place. With `defmode` the army only defends itself. */
export function confirm_insert2(defmode: '' | '&defmode=1' = ''): void {
  if (loader.loading || !battle.initialized) return;
  const stacks = filled_slots();
  const is_complete = stacks.every(is_on_field);
  set_warning_text(is_complete ? '' : in_language(_CONST_BATTLE_INS_WARNING));
  if (!is_complete || !stacks.length || confirm_ins_data.pixel_ratio === undefined) return;
  post_load(placement_request() + defmode);
  hide_groups('placement');
}

/** Returns the parameters of the request. Their values aren't encoded, because the server takes them as they are. */
export function placement_request(): string {
  const { warid, player, player2, lastturn, lastmess, lastmess2 } = battle;
  const setinsertion = filled_slots()
    .map(({ id, count, x, y }) => `${id}|${count}|${x}|${y}|`)
    .join('');
  const pl_id = player2 > 0 ? player2 : player;
  return [
    `warid=${warid}&showinsertion=1&setinsertion=${setinsertion}&pl_id=${pl_id}`,
    `insert_data=${JSON.stringify(confirm_ins_data)}`,
    `lastturn=${lastturn}&lastmess=${lastmess}&lastmess2=${lastmess2}&lastdata=0&rand=${mathrandom()}`,
  ].join('&');
}
