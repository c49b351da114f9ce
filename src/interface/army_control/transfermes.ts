// Handles the server's messages about who commands an army: its owner has handed it over, or taken it back.
import { hide_button, show_button } from '../../battle/page/page_elements.ts';
import {
  hide_atb_buttons,
  hide_ins_buttons,
  show_ins_buttons,
} from '../../battle/page/placement_controls.ts';
import { battle } from '../../battle/state.ts';
import { html } from '../../battle/texts/html.ts';
import { in_language } from '../../battle/texts/in_language.ts';
import { safe_name } from '../../battle/texts/safe_name.ts';
import { resized_war_scr } from '../../field/layout/layout.ts';
import { showmap } from '../../input/marks/showmap.ts';
import { doComs } from '../../playback/do_coms.ts';
import { reset_pace } from '../../playback/replay_controls.ts';
import { showatb } from '../../turn_order/bar/showatb.ts';
import { insert_show } from '../../turn_order/placement/insert_show.ts';
import { setactivestek } from '../../turn_order/placement/setactivestek.ts';
import { calcinitiative } from '../../turn_order/turn_opening.ts';

interface Transfer {
  hero: string;
  owner: number; // the player who owns the army
  to: string; // name of the new commander; '' when the owner has taken it back
  commander: number; // the player who got the command, or had it
}

/** Applies a message "transfer=HERO|OWNER|NAME|PLAYER|" and returns its line for the log. */
export function transfermes(message: string): string {
  const [hero, owner, to, commander] = message.slice(message.indexOf('=') + 1).split('|');
  const transfer = { hero, owner: Number(owner), to, commander: Number(commander) };
  const number = battle.obj_array.findLast((index) => battle.obj[index].nametxt === hero);
  if (number !== undefined) change_command(number, transfer);
  return transfer_line(number === undefined ? safe_name(hero) : html('name', number), transfer) + html('end');
}

function transfer_line(name: string, { to }: Transfer): string {
  const hero = html('bold', name);
  const commander = html('bold', safe_name(to));
  return in_language(
    to
      ? [
          `${hero} передал управление своей армией Герою ${commander}.`,
          `${hero} transfers control of commanded troops to ${commander}.`,
        ]
      : [`${hero} вернул управление своей армией.`, `${hero} regains control of commanded troops.`],
  );
}

/** Changes the army's commander. Only the two players involved get or lose their buttons. */
function change_command(number: number, { owner, to, commander }: Transfer): void {
  const hero = battle.obj[number];
  const { player } = battle;
  hero.rulename = to;
  if (player !== owner && player !== commander) return;
  const commands = player === (to ? commander : owner);
  // This comes before `playero` changes, because the bar is only drawn for a player who commands the army
  if (!commands && !battle.inserted) setactivestek(0);
  battle.playero = commands ? hero.owner : 0;
  battle.player2 = commands && to ? owner : 0;
  if (to && player === owner) hide_button('win_BattleControl');
  if (!battle.battle_ended) reset_pace(player === commander && !to); // whoever commands has to keep up with the battle
  if (battle.inserted) go_on_with_battle();
  else go_on_with_placement(commands);
}

function go_on_with_battle(): void {
  const { completed } = battle;
  battle.lastobj = -1;
  calcinitiative(-1);
  showmap(false);
  showatb();
  doComs(true);
  battle.completed = completed; // turns that are still playing end as always, and open the next one
}

function go_on_with_placement(commands: boolean): void {
  if (!commands) {
    hide_ins_buttons();
    hide_atb_buttons();
  } else if (!battle.inssubmit) show_ins_buttons();
  else show_button('info_on');
  insert_show();
  if (commands) resized_war_scr(1);
}
