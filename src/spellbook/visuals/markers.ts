// Traps, mines and storm clouds: they stay on the field until they go off or lift.
import type { BattleObject } from '../../battle/battle_object.ts';
import { effect_value, has_effect } from '../../battle/rules/effect_value.ts';
import { battle } from '../../battle/state.ts';
import { has_pictures, sprite_in_slot } from '../sprites/free_sprite.ts';
import { place_sprite, play_now, show_played } from '../sprites/place_sprite.ts';

const stays = 'magic';
const goes = 'cast';

/** Places the trap or the mine of object `i`; with the track "cast" it goes off. */
export function showsnare(
  i: number,
  s_name: string,
  destx: number,
  desty: number,
  track: string,
  right_now: 0 | 1 = 0,
): 0 | 1 {
  if (!has_pictures(s_name)) return 0;
  const size = s_name === 'magicmine' ? 0.8 : 0.6;
  const sprite = sprite_in_slot(s_name, i);
  place_sprite(sprite, destx, desty, -4.65 + i / 50, {
    ...{ s_x: size, s_y: size, active_spell: true, slow_spell: true },
    ...{ hide_after_use: track === goes, obj_link: i },
  });
  (right_now ? show_played : play_now)(sprite, track);
  return 1;
}

/** Shows one cloud of a storm; a negative width, `xs`, mirrors it. */
export function showstorm(
  i: number,
  s_name: string,
  destx: number,
  desty: number,
  track: string,
  right_now: 0 | 1 = 0,
  xs = 1,
): 0 | 1 {
  if (!has_pictures(s_name)) return 0;
  const sprite = sprite_in_slot(s_name, i);
  place_sprite(sprite, destx, desty, 4.35, {
    ...{ s_x: xs, s_y: 0.8, y_scale: true, active_spell: true, slow_spell: true },
    ...{ hide_after_use: track === goes, obj_link: i },
  });
  (right_now ? show_played : play_now)(sprite, track);
  return 1;
}

/** Gathers the storm of object `i` over a cell and the cells above and below it. */
export function set_storm(i: number, x: number, y: number, right_now: 0 | 1 = 0): 0 | 1 {
  const caster: BattleObject | undefined = battle.obj[i];
  const clouds = [y, y - 1, y + 1].map((row, cloud) => {
    const width = cloud === 0 && !right_now ? -1 : 1;
    return showstorm(i * 10 + cloud + 1, 'stormcaller', x, row, stays, right_now, width);
  });
  if (caster) caster.showstorm = clouds[0];
  return clouds[0];
}

/** Shows the markers that belong to the effects of object `i`, unless they are shown already. */
export function checksnares(i: number): void {
  const stack = battle.obj[i];
  const { setsnares, cripplingtraps, magicmine } = stack.traits;
  const trap =
    magicmine === 1 ? 'magicmine' : setsnares === 1 || cripplingtraps === 1 ? 'setsnares' : undefined;
  const x = effect_value(stack, 'snx');
  const y = effect_value(stack, 'sny');
  if (trap && !stack.showsnare && x !== undefined && y !== undefined && has_effect(stack, 'snr')) {
    stack.showsnare = showsnare(i, trap, x, y, stays, 1);
  }
  const storm_x = effect_value(stack, 'stx');
  const storm_y = effect_value(stack, 'sty');
  if (has_effect(stack, 'stm') && !stack.showstorm && storm_x !== undefined && storm_y !== undefined) {
    set_storm(i, storm_x, storm_y, 1);
  }
}
