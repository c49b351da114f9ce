// The window with a hero's values. A hero's record keeps them in the fields of a stack: the level as health, the
// knowledge as speed.

import type { BattleObject } from '../../battle/battle_object.ts';
import { host_page } from '../../battle/host_page.ts';
import { show_button, write_markup } from '../../battle/page/page_elements.ts';
import { getspellpower } from '../../battle/rules/spell_power.ts';
import { battle } from '../../battle/state.ts';
import { has_hero_card } from '../hero_card/hero_card.ts';
import { hide_windows } from '../windows.ts';
import { get_name_html } from './get_name_html.ts';
import { to_tenth } from './value_notes.ts';

export function showheroinfo(i: number): void {
  battle.cur_unit_info = i;
  prepare_hero_info(i);
  hide_windows();
  show_button('win_InfoHero');
}

export function prepare_hero_info(i: number): void {
  const hero = battle.obj[i];
  const values = {
    attack: Math.round(hero.attack),
    defence: Math.round(hero.defence),
    damage: damage_of(hero),
    power: getspellpower(i, ''),
    knowledge: Math.round(hero.speed),
    init: to_tenth(hero.maxinit),
    mana: mana_of(hero),
    morale: hero.morale + hero.moraleaddon,
    luck: hero.luck,
    head: get_name_html(i),
    head2: get_name_html(i), // heading of the full card
  };
  for (const [name, value] of Object.entries(values)) write_markup(`hero_info_${name}`, value);
  const { loc_effects_button, loc_more_info_button = '' } = host_page;
  if (!loc_effects_button) return;
  const next = has_hero_card(hero.owner) ? loc_more_info_button : loc_effects_button;
  write_markup('btn_effects_info_hero', `<span>${next}</span>`);
}

// Ids of figures that take a hero's place
const harmless = 541;
const strikes_by_power = 346;

function damage_of({ id, maxnumber, mindam, maxdam }: BattleObject): string | number {
  if (id === harmless) return '';
  if (id === strikes_by_power) return 20 + 20 * Math.round(maxnumber);
  return `${Math.round(mindam)} - ${Math.round(maxdam)}`;
}

const mana_of = ({ nowmanna, maxmanna, traits }: BattleObject): string =>
  traits.repair || (maxmanna === 0 && nowmanna <= 0) ? '-' : `${nowmanna}/${maxmanna}`;
