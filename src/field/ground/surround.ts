// On a window taller than the field the land goes on above and below the canvases. The tutorial's terrains have a
// second picture for this, with the square that the canvases show in its middle.
import { is_tutorial } from '../../battle/rules/battle_types.ts';
import { battle } from '../../battle/state.ts';
import type { Ground } from './ground.ts';

/** Heights of the square above it in the picture, and as many below. */
const beyond = 0.625;

/** `height` of the canvases in CSS px; `battle.combat_top` tells where they begin. */
export function show_surround({ ground_im }: Ground, height: number): void {
  const area = document.getElementById('area_battlefield');
  if (!area) return;
  const top = Math.floor(battle.combat_top);
  const picture = ground_im!.link.replace('.jpg', '_tall.jpg');
  const place = `0 ${top - beyond * height}px / 100% ${(1 + 2 * beyond) * height}px`;
  area.style.background = top && is_tutorial(battle.btype) ? `url("${picture}") ${place} no-repeat` : '';
  area.style.setProperty('--field_top', `${top}px`);
}
