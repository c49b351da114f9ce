// The icons of a hero's perks, a line for each group.
import { host_page } from '../../battle/host_page.ts';
import { fit_to_font } from '../../battle/page/base_font_size.ts';
import { type Perk, perk_groups, perk_table } from '../../battle/rules/perks.ts';
import { battle } from '../../battle/state.ts';
import { in_language } from '../../battle/texts/in_language.ts';
import { safe_name } from '../../battle/texts/safe_name.ts';

/** All groups but the battle cries, which have no icons. */
const shown_groups = perk_groups.filter((group) => group !== 'shout');

/** Shows the perks of an army's hero, with pictures below `path`. */
export function make_perks_html(owner: number, path: string): void {
  const holder = document.getElementById('hero_info_perks');
  if (!holder) return;
  // When several perks share a picture, only the last of them is shown
  const shown = [...new Map(held_perks(owner).map((perk) => [perk.key, perk])).values()];
  const lines = shown_groups.map((group) =>
    shown
      .filter((perk) => perk.group === group)
      .map((perk) => icon(perk, path))
      .join(''),
  );
  holder.innerHTML = lines
    .filter(Boolean)
    .map((icons) => `<div class="war_perk_line">${icons}</div>`)
    .join('');
  holder.style.display = 'flex';
  fit_to_font('hero_info_perks');
  host_page.kdv_hints_init?.();
}

const bits = 32;

function held_perks(owner: number): Perk[] {
  const words = battle.perks[owner] ?? [];
  return perk_table.filter((perk, number): perk is Perk =>
    Boolean(perk && (words[Math.floor(number / bits)] >>> (number % bits)) & 1),
  );
}

const icon = ({ key, names }: Perk, path: string): string =>
  `<div class="war_perk_one show_hint" hint_delay="0" hint_click="1" hint="${safe_name(in_language(names))}">` +
  `<img class="war_perk_img" order="0" src="${path}perks/2x${key}.png" alt=""></div>`;
