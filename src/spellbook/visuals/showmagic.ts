// Shows the picture of a spell. The caster's damage waits until the picture strikes. Without a picture that would never
// happen, so `no_magic` lets the cast itself strike.
import type { BattleObject } from '../../battle/battle_object.ts';
import { battle } from '../../battle/state.ts';
import { show_area_magic } from './area_magic.ts';
import { type Casting, spell_track } from './casting.ts';
import { show_chain_lighting } from './chain_lighting.ts';
import { show_direct_magic } from './direct_magic.ts';
import { set_storm, showsnare } from './markers.ts';
import { type PictureKind, picture_kinds } from './picture_kinds.ts';
import { show_simple_magic } from './simple_magic.ts';

type Visual = (casting: Casting) => 0 | 1;

const visuals: Record<PictureKind, Visual> = {
  on_target: show_simple_magic,
  area: show_area_magic,
  flying: show_direct_magic,
  chain: show_chain_lighting,
  trap: ({ spell, caster, to }) => showsnare(caster, spell, to.x, to.y, spell_track),
  storm: ({ caster, to }) => set_storm(caster, to.x, to.y),
  fire_wall: () => 0, // its effect shows it, see `turn_order/fire_walls.ts`
};

/** Returns 1 when a picture will be shown. */
export function showmagic(casting: Casting): 0 | 1 {
  const { spell, target, leads_to } = casting;
  const kind = picture_kinds.get(spell);
  const shown = kind ? visuals[kind](casting) : 0;
  const caster: BattleObject | undefined = battle.obj[casting.caster];
  if (caster) caster.no_magic = !shown;
  const stack: BattleObject | undefined = battle.obj[target];
  if (!shown && leads_to && stack) stack.sent = { by: casting.caster, to: leads_to };
  return shown;
}
