// The heading of every window that describes an object: a hero's faction, name and level, a stack's name and count.
import type { BattleObject } from '../../battle/battle_object.ts';
import { image_ver } from '../../battle/constants.ts';
import { _CRE_TOUR, _NEWCRE_EVENT } from '../../battle/rules/battle_type_names.ts';
import { is_tutorial } from '../../battle/rules/battle_types.ts';
import { effect_value, has_effect } from '../../battle/rules/effect_value.ts';
import { has_any } from '../../battle/rules/has_any.ts';
import { shell } from '../../battle/shell_border.ts';
import { battle } from '../../battle/state.ts';
import { in_language } from '../../battle/texts/in_language.ts';
import { safe_name } from '../../battle/texts/safe_name.ts';
import { scene } from '../../field/scene.ts';
import { combat_races } from './combat_races.ts';

export function get_name_html(i: number): string {
  const object = battle.obj[i];
  return object.traits.hero ? hero_heading(object) : stack_heading(object);
}

const without_level = [346, 541]; // ids of figures that take a hero's place

function hero_heading(hero: BattleObject): string {
  const level = without_level.includes(hero.id) ? '' : hero.maxhealth;
  return (
    `<span class="info_lvl_faction"${faction_picture(hero)}>&nbsp;</span>` +
    `<span class="info_head_name">${linked_name(hero)}</span>&nbsp;<span class="info_lvl">${level}</span>`
  );
}

const egypt = 10;
const first_battle_of_egypt = 1_080_835_000; // in battles with a lower number, faction 10 meant something else

/**
 * Returns the number of a hero's faction, or 0 when it isn't known. The start parameters of tutorial battles have the
 * same factions for every player, so there the faction that the player has chosen in the app counts.
 */
function faction_of({ owner }: BattleObject): number {
  const { btype, playero, umelka, warid } = battle;
  if (is_tutorial(btype)) return owner === playero ? shell.current_race : 0;
  const faction = umelka[owner]?.[0] ?? 0;
  return faction === egypt && warid < first_battle_of_egypt ? 0 : faction;
}

function faction_picture(hero: BattleObject): string {
  const race = combat_races[faction_of(hero)];
  if (!race) return '';
  const hero_class = effect_value(hero, 'cls') ?? 0;
  const file = `faction_${race}${hero_class > 0 ? hero_class + 1 : ''}.png?v=${image_ver}`;
  return ` style="background-image: url('${scene.subpath}combat/factions_icons/${file}')"`;
}

const least_other_id = 1_000_000_000; // a negative id only belongs to a player if its absolute value is below this

/**
 * Returns true for a player who stays anonymous. A star before his name marks him; in battles for castles it stands
 * before the name in the start parameters.
 */
function is_unknown_player({ owner, nametxt }: BattleObject): boolean {
  const { playero, ownername, heroname } = battle;
  const given_name = (owner === playero && ownername) || heroname[owner];
  return [nametxt, given_name].some((name) => name?.startsWith('*'));
}

/** Returns a hero's name. On the site the name of a player links to his page; the app has no such pages. */
function linked_name(hero: BattleObject): string {
  const { owner, nametxt } = hero;
  const name = safe_name(nametxt);
  if (is_unknown_player(hero)) return name;
  const { btype, pl_ids } = battle;
  if ((btype === _CRE_TOUR || btype === _NEWCRE_EVENT) && Math.abs(pl_ids[owner]) < least_other_id) {
    pl_ids[owner] = Math.abs(pl_ids[owner]);
  }
  return pl_ids[owner] > 0 && !shell.kdv_app_client
    ? `<a href="pl_info.php?id=${pl_ids[owner]}" target="_blank">${name}</a>`
    : name;
}

const stack_heading = (stack: BattleObject): string =>
  `<span class="info_head_name">&laquo;${safe_name(stack.nametxt)}&raquo;  ${count_of(stack)}</span>`;

function count_of(stack: BattleObject): string {
  if (has_any(stack, 'stone statix portal warmachine')) return '';
  if (stack.boss > 0) return ` [${stack.boss}${in_language([' ур.', ' lev.'])}]`;
  if (has_effect(stack, 'nnm') || has_effect(stack, 'BLD')) return '';
  const is_summoned_demon = stack.traits.demonic && effect_value(stack, 'sum') === 2;
  return `<span>[${is_summoned_demon ? stack.maxnumber : stack.nownumber}]</span>`;
}
