// Spells that fly from the caster's hand to their target.
import { object_at } from '../../battle/rules/cell_maps.ts';
import { battle } from '../../battle/state.ts';
import { get_scaleX, get_scaleY, set_scaleX, set_scaleY } from '../../engine/draw/node_place.ts';
import { setshoot } from '../../engine/figures/shots.ts';
import { getxa } from '../../field/geometry.ts';
import { free_sprite } from '../sprites/free_sprite.ts';
import { await_caster, place_sprite } from '../sprites/place_sprite.ts';
import { type Casting, spell_track } from './casting.ts';

const copies = 3;
const hand = 140; // how high the caster holds the spell, in pixels of the model

export function show_direct_magic({ spell, caster: number, target, to }: Casting): 0 | 1 {
  const caster = battle.obj[number];
  const found = caster && free_sprite(spell, copies);
  if (!found) return 0;
  const { sprite, slot } = found;
  const struck = battle.obj[target] ?? object_at(to.x, to.y); // some spells are aimed at a cell
  const big = struck?.big && struck.y === to.y ? 1 : 0;
  place_sprite(
    sprite,
    caster.x,
    caster.y,
    5.35 + 10 * big + slot / 50,
    { add_y: -hand * caster.size_scale, active_spell: true },
    to.y,
  );
  const { xc, yc, p } = getxa(to.x, to.y);
  // Drawn at the scale of the place where it strikes, so that its flames there cover whole cells
  const size = p / getxa(caster.x, caster.y).p;
  set_scaleX(sprite.mobject, get_scaleX(sprite.mobject) * size);
  set_scaleY(sprite.mobject, get_scaleY(sprite.mobject) * size);
  setshoot(sprite, xc - sprite.scr_x!, -(yc - sprite.scr_y!), target);
  await_caster(sprite, number, spell_track);
  return 1;
}
