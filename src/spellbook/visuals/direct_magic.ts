// Spells that fly from the caster's hand to their target.
import { battle } from '../../battle/state.ts';
import { setshoot } from '../../engine/figures/shots.ts';
import { getxa } from '../../field/geometry.ts';
import { free_sprite } from '../sprites/free_sprite.ts';
import { await_caster, place_sprite } from '../sprites/place_sprite.ts';

const copies = 3;
const hand = 140; // how high a caster holds it, in pixels of the model

export function show_direct_magic(
  i: number,
  defender: number,
  s_name: string,
  destx: number,
  desty: number,
  track: string,
): 0 | 1 {
  const caster = battle.obj[i];
  const found = caster && free_sprite(s_name, copies);
  if (!found) return 0;
  const { sprite, slot } = found;
  const big = battle.obj[defender]?.big ? 1 : 0;
  place_sprite(
    sprite,
    caster.x,
    caster.y,
    5.35 + 10 * big + slot / 50,
    { add_y: -hand * caster.size_scale, active_spell: true },
    desty,
  );
  const { xc, yc } = getxa(destx, desty);
  setshoot(sprite, xc - sprite.scr_x!, -(yc - sprite.scr_y!), defender);
  await_caster(sprite, i, track);
  return 1;
}
