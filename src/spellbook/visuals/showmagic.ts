// Shows the picture of a spell that is cast. Who casts waits with the damage until the picture strikes; a spell without
// a picture must not keep it waiting for ever.
import type { BattleObject } from '../../battle/battle_object.ts';
import { battle } from '../../battle/state.ts';
import { set_pole_pos } from '../../battle_objects/set_pole_pos.ts';
import { show_area_magic } from './area_magic.ts';
import { show_chain_lighting } from './chain_lighting.ts';
import { show_direct_magic } from './direct_magic.ts';
import { set_storm, showsnare } from './markers.ts';
import { type PictureKind, picture_kinds } from './picture_kinds.ts';
import { show_simple_magic } from './simple_magic.ts';

const track = 'magic';

type Visual = (
  i: number,
  defender: number,
  s_name: string,
  destx: number,
  desty: number,
  track: string,
  destx2: number,
  desty2: number,
  stage_wave: number,
) => 0 | 1;

const visuals: Partial<Record<PictureKind, Visual>> = {
  on_target: show_simple_magic,
  area: show_area_magic,
  flying: show_direct_magic,
  chain: (i, defender, name, x, y) => show_chain_lighting(i, defender, name, x, y, track),
  trap: (i, _, name, x, y) => showsnare(i, name, x, y, track),
  storm: (i, _, __, x, y) => set_storm(i, x, y),
};

/**
 * (`fromx`, `fromy`) is the caster's cell, of a teleport its destination; `defender` is 0 for a spell aimed at a cell.
 * `stage_wave` counts the stages of a flame wave. Returns 1 when a picture will be shown.
 */
export function showmagic(
  mname: string,
  fromx: number,
  fromy: number,
  destx: number,
  desty: number,
  defender: number,
  _mc?: number | string,
  _anyway?: number,
  attacker = 0,
  stage_wave = 0,
): 0 | 1 {
  const name = /^(setsnares|magicmine)/.exec(mname)?.[0] ?? mname; // the caster's number may follow
  const visual = visuals[picture_kinds.get(name) ?? 'fire_wall'];
  const shown = visual?.(attacker, defender, name, destx, desty, track, fromx, fromy, stage_wave) ?? 0;
  const caster: BattleObject | undefined = battle.obj[attacker];
  if (caster) caster.no_magic = !shown;
  if (!shown && name === 'teleport') arrive(battle.obj[defender], fromx, fromy);
  return shown;
}

/** Otherwise the picture takes the stack along. */
function arrive(stack: BattleObject | undefined, x: number, y: number): void {
  if (!stack) return;
  Object.assign(stack, { x, y });
  set_pole_pos(stack, x, y);
}
