// Takes back what forecasts have changed on the initiative bar. Each look begins with that.
import { battle } from '../../battle/state.ts';
import { delays_its_target } from '../../forecast/spell_delays.ts';
import { reset_temp_magic } from '../../forecast/temp_magic.ts';
import { showatb } from '../../turn_order/bar/showatb.ts';

export function end_previews(): void {
  const acting = battle.obj[battle.activeobj];
  if (!acting || !(acting.was_atb || delays_its_target(acting, battle.magicuse))) return;
  reset_temp_magic();
  showatb();
  acting.was_atb = 0;
}
