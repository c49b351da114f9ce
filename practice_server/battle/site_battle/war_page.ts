// Makes the site's page for a battle, which holds the client and its start parameters.
import { _NEWGROUP } from '../../../src/battle/rules/battle_type_names.ts';
import { type Answer, escape_html } from '../../pages.ts';
import { player_army } from '../fight.ts';
import { columns, rows } from './armies.ts';
import { presets } from './placement.ts';
import { type SiteBattle, turn_time } from './site_battle.ts';

interface View {
  russian: boolean;
  /** The level of the character that fights or watches. */
  level: number;
  /** True for the player of this battle. Other visitors only watch it, from the first turn to the last. */
  is_player: boolean;
}

/**
 * Fills in the language and the start parameters. `frame` is the page `site_battle.html` as the client's build or the
 * development server has it.
 */
export const war_page = (frame: string, number: number, site_battle: SiteBattle, view: View): Answer => ({
  text: frame
    .replace('lang="en"', `lang="${view.russian ? 'ru' : 'en'}"`)
    .replace('data-start=""', `data-start="${escape_html(start_parameters(number, site_battle, view))}"`),
});

function start_parameters(
  number: number,
  { player, armies, leader }: SiteBattle,
  { russian, level, is_player }: View,
): string {
  const skills = [armies.player, armies.enemy].flatMap((army, i) => [i + 1, ...army.skills]);
  const parameters = {
    ...{ gtype: 1, soundeff: 1, soundvol: 50, btype: _NEWGROUP, animspeed: 6, warid: number },
    ...{ timer: turn_time / 1000, defxn: columns + 2, defyn: rows, isshadow: 1, lng: russian ? 0 : 1 },
    ...{
      pl_level: level,
      plid1: leader.id ?? 0,
      plid2: -1,
      umka: skills.map((level) => level.toString(16)).join(''),
    },
    ...(is_player
      ? { player, playero: player_army, lt: -2, fastbut: 1, insertions: presets(armies.player) }
      : { player: 0, playero: 0, lt: -1 }),
  };
  return Object.entries(parameters)
    .map(([name, value]) => `${name}|${value}|`)
    .join('');
}
