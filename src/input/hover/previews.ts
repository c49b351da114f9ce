// Forecasts change what the initiative bar shows: each look begins by taking them back.
import { operations } from '../../battle/operations.ts';
import { battle } from '../../battle/state.ts';
import { delays_its_target } from '../../forecast/calcmagic.ts';
import { reset_temp_magic } from '../../forecast/temp_magic.ts';

export function end_previews(): void {
  const acting = battle.obj[battle.activeobj];
  if (!acting || !(acting.was_atb || delays_its_target(acting, battle.magicuse))) return;
  reset_temp_magic();
  operations.showatb?.();
  acting.was_atb = 0;
}
