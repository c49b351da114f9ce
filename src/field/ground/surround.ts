// The land goes on around the canvases: above and below them on a tall window, and wherever a window that is being
// turned shows more than they cover. The tutorial's terrains have a second picture for this, with the square that the
// canvases show a part of in its middle; all others stand in the dark.
import { ground_ver } from '../../battle/constants.ts';
import { is_tutorial } from '../../battle/rules/battle_types.ts';
import { battle } from '../../battle/state.ts';
import { get_stage_height, get_stage_width } from '../../engine/draw/stages.ts';
import type { Ground } from './ground.ts';

const beyond = 0.625; // sides of the square above it in the picture, and as many below
/** CSS px in which it fades out over the canvases: their upper edge would cut trees off straight. */
export const land_overlap = 14;

/** `battle.combat_top` tells where the canvases begin. What they cover can wait until the battle is ready. */
export function show_surround({ ground_im }: Ground): void {
  const area = document.getElementById('area_battlefield');
  const top = Math.floor(battle.combat_top);
  if (!area || !(top || battle.initialized)) return;
  const { war_scr, MainPixelRatio } = battle;
  const side = Math.max(get_stage_width(war_scr), get_stage_height(war_scr)) / MainPixelRatio;
  const picture = `${ground_im!.link.replace('.jpg', '_tall.jpg')}?v=${ground_ver}`;
  const place = `0 ${top - beyond * side}px / 100% ${(1 + 2 * beyond) * side}px`;
  // The empty layer keeps one engine from squeezing the whole picture into the strip that shows it again.
  area.style.background = is_tutorial(battle.btype)
    ? `linear-gradient(#0000, #0000), url("${picture}") ${place} no-repeat`
    : 'var(--night)';
  area.style.setProperty('--above_field', top ? `${top + land_overlap}px` : '0px');
  area.style.setProperty('--overlap', `${land_overlap}px`);
}
