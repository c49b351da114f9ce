// The full card of a hero: equipment, faction skills, values, army and clan. Without data from the site, only the
// computer's armies have a card, which shows what the battle itself says about them.
import type { BattleObject } from '../../battle/battle_object.ts';
import { image_ver } from '../../battle/constants.ts';
import { host_page } from '../../battle/host_page.ts';
import { fit_to_font } from '../../battle/page/base_font_size.ts';
import { hide_button, show_button, write_markup } from '../../battle/page/page_elements.ts';
import { getspellpower } from '../../battle/rules/spell_power.ts';
import { battle } from '../../battle/state.ts';
import { safe_name } from '../../battle/texts/safe_name.ts';
import { scene } from '../../field/scene.ts';
import { combat_races } from '../info/combat_races.ts';
import { type HeroCard, hero_cards } from './card_data.ts';

const element = (id: string) => document.getElementById(id);

/** Returns true for a computer's army that has a faction skill. */
function hero_anti_umka(owner: number): boolean {
  const { pl_ids, umelka } = battle;
  return owner > 0 && !(pl_ids[owner] > 0) && Boolean(umelka[owner]?.slice(1, 11).some((level) => level > 0));
}

/** Returns what the site tells about an army's hero. For some armies it only has an empty entry. */
function card_of(owner: number): HeroCard | undefined {
  const card = hero_cards[owner];
  return card?.hero_kukla ? card : undefined;
}

export const has_hero_card = (owner: number): boolean =>
  card_of(owner) !== undefined || hero_anti_umka(owner);

export function showheroinfo2(i: number): void {
  const hero = battle.obj[i];
  const card = card_of(hero.owner);
  show_figure(hero, card);
  show_skills(hero.owner);
  show_values(battle.obj[battle.heroes[hero.owner]] ?? hero, card);
  show_army(card);
  show_clan(card);
  host_page.kdv_hints_init?.();
  fit_to_font('war_hero_info_div');
  hide_button('win_InfoHero');
  show_button('win_InfoHero2');
}

function show_figure({ filename }: BattleObject, card?: HeroCard): void {
  const doll = element('hero_info_kukla');
  if (!doll) return;
  doll.style.height = card ? '' : '210px';
  const picture = safe_name(`${scene.subpath}statics/${filename}_stat100.png?v=2`);
  doll.innerHTML =
    card?.hero_kukla ??
    `<div class="art_doll_inside"><img src="${picture}" alt="" style="max-width: 100%; max-height: 100%; transform: scaleX(-1)"></div>`;
}

function show_skills(owner: number): void {
  const levels = battle.umelka[owner] ?? [];
  const items = combat_races.slice(1).map((race, i) => {
    const level = levels[i + 1] ?? 0;
    const icon = `${scene.subpath}combat/factions_icons/faction_${race}.png?v=${image_ver}`;
    return (
      `<div class="inv_stat_data_war"><img class="war_img18px" src="${icon}" alt="">` +
      `<span class="war_stat_text war_add_stat_text">${i + 1 === levels[0] ? `<b>${level}</b>` : level}</span></div>`
    );
  });
  write_markup('hero_info_umelka', items.join(''));
}

function show_values(hero: BattleObject, card?: HeroCard): void {
  const values = {
    war_pa: Math.round(hero.attack),
    war_pd: Math.round(hero.defence),
    war_pp: getspellpower(hero.obj_index, ''),
    war_pk: Math.round(hero.speed),
    war_pl: hero.luck,
    war_pm: hero.morale,
    war_pi: hero.maxinit,
  };
  for (const [id, value] of Object.entries(values)) write_markup(id, value);
  const of_site = { war_sc: card?.hero_special_arts_c, war_ap: card?.hero_ap, war_pi2: card?.hero_init };
  for (const [id, value] of Object.entries(of_site)) {
    write_markup(id, value ?? '');
    const row = element(id)?.parentElement;
    if (row) row.style.display = card ? 'block' : 'none';
  }
  if (card) element('war_spec_row')?.setAttribute('hint', card.hero_special_arts);
}

const slots = 7;
const frame = '<img src="i/ramka108x90.png" alt="">';

function show_army(card?: HeroCard): void {
  const army = element('hero_info_army');
  if (!army) return;
  army.style.display = card ? 'flex' : 'none';
  if (!card) return;
  const stacks = card.hero_army.map(
    ([portrait, count, version, hint]) =>
      `<div class="castle_creature54 war_creature_pic show_hint" hint_delay="0" hint_click="1" hint="${safe_name(hint)}">` +
      `<img class="home_mon_image1" src="${scene.subpath}portraits/${portrait}p60.png?v=${version}" alt="">${frame}` +
      `<div class="cre_amount72 homecss_cre_amount72">${count}</div></div>`,
  );
  const empty = `<div class="castle_creature54 war_creature_pic">${frame}</div>`;
  const rest = '<div class="home_css_cre_zaglushka" style="flex: 1.5"></div>';
  army.innerHTML = stacks.join('') + empty.repeat(Math.max(0, slots - stacks.length)) + rest;
}

function show_clan(card?: HeroCard): void {
  const clan = element('hero_info_clan');
  if (!clan) return;
  clan.style.display = card ? 'block' : 'none';
  const [id = 0, name = '', icon_version = 0] = card?.hero_clan ?? [];
  const icon = `<img src="${battle.dcdn_path}i_clans/l_${id}.gif?v=${icon_version}" width="20" height="15" alt="">&nbsp;`;
  clan.innerHTML =
    id > 0
      ? `${icon_version > 0 ? icon : ''}#${id} <a class="pi" href="clan_info.php?id=${id}"><b>${safe_name(name)}</b></a>`
      : '';
}
