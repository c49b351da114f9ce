// The land around the canvases. It shows above and below them in a tall window, and wherever they don't cover a window
// that is being turned. The tutorial's terrains have a second picture for it; in its middle is the square of which the
// canvases show a part. Around all other terrains it is dark.
import { ground_ver } from '../../battle/constants.ts';
import { is_tutorial } from '../../battle/rules/battle_types.ts';
import { battle } from '../../battle/state.ts';
import { get_stage_height, get_stage_width } from '../../engine/draw/stages.ts';
import type { ImageEntry } from '../../engine/resources/load_images.ts';
import type { Ground } from './ground.ts';

const beyond = 0.625; // height of the picture above the square, in sides of the square; the same below it
/**
 * CSS px over which the land above the canvases fades out on top of them. Otherwise their upper edge would cut trees
 * off straight.
 */
export const land_overlap = 14;

const land_picture = (background: ImageEntry) =>
  `${background.link.replace('.jpg', '_tall.jpg')}?v=${ground_ver}`;

/** Loads the picture into the browser's cache before the battle begins. Only tall windows show it from the start. */
export function load_surround({ ground_im }: Partial<Ground>): void {
  if (ground_im && window.innerHeight > window.innerWidth) new Image().src = land_picture(ground_im);
}

/**
 * Shows the land around the canvases, which begin at `battle.combat_top`. When they reach the top of the window, this
 * can wait until the battle is ready.
 */
export function show_surround({ ground_im }: Ground): void {
  const area = document.getElementById('area_battlefield');
  const top = Math.floor(battle.combat_top);
  if (!area || !(top || battle.initialized)) return;
  const { war_scr, MainPixelRatio } = battle;
  const side = Math.max(get_stage_width(war_scr), get_stage_height(war_scr)) / MainPixelRatio;
  const place = `0 ${top - beyond * side}px / 100% ${(1 + 2 * beyond) * side}px`;
  // Without the empty layer one browser engine squeezes the whole picture into the strip above the field, which repeats
  // this background.
  area.style.background = is_tutorial(battle.btype)
    ? `linear-gradient(#0000, #0000), url("${land_picture(ground_im!)}") ${place} no-repeat`
    : 'var(--night)';
  area.style.setProperty('--above_field', top ? `${top + land_overlap}px` : '0px');
  area.style.setProperty('--overlap', `${land_overlap}px`);
}
