// Sets how fast a battle plays: frames per tick, length of a tick, and whether every tick is a full one.
import { is_tutorial } from '../rules/battle_types.ts';
import { battle } from '../state.ts';

/** Applies the speed setting of the start parameters; 3 is normal speed. */
export function set_animation_speed(setting: number) {
  const speed = is_tutorial(battle.btype) ? 6 : setting === 15 ? 12 : setting;
  battle.animspeed_def = Math.max(1, Math.floor(speed / 3)) || 1;
  battle.animspeed_init = 1;
  battle.animspeed = battle.animspeed_def;
  if (speed === 4 || speed === 5) battle.timer_interval = Math.round((40 / speed) * 3);
}

/** Makes some speeds look smoother: their ticks become shorter, and only every second one is a full tick. */
export function split_fast_ticks() {
  const speed = battle.animspeed_def;
  if (speed === 2) {
    Object.assign(battle, { animspeed_def: 1, animspeed_init: 2, timer_interval: 20, animspeed_was: 2 });
  } else if (speed === 4 || speed === 5) {
    Object.assign(battle, { animspeed_def: 2, animspeed_init: 2, timer_interval: 16, animspeed_was: speed });
  }
  battle.animspeed = battle.animspeed_def2 = battle.animspeed_def;
}
