// Makes spell sprites: the pictures of spells, traps and badges on the field. Each is made once, hidden after use, and
// used again. A model's first sprite, the base sprite, loads its files; the numbered copies are ready at once.
import { spells_version } from '../../battle/constants.ts';
import { operations } from '../../battle/operations.ts';
import { is_tutorial } from '../../battle/rules/battle_types.ts';
import { battle } from '../../battle/state.ts';
import { get_obj_z } from '../../battle_objects/depth_key.ts';
import { set_pole_pos } from '../../battle_objects/set_pole_pos.ts';
import { set_visible } from '../../engine/draw/node_place.ts';
import { add_obj } from '../../engine/figures/add_obj.ts';
import type { SpellSprite } from '../../engine/figures/figure.ts';
import { show_obj } from '../../engine/figures/show_obj.ts';
import { add_sounds } from '../../engine/sound/playsound.ts';
import { add_to_depth_order } from '../../field/depth_order.ts';
import { scene } from '../../field/scene.ts';
import { field } from '../../field/state.ts';

/**
 * Makes the sprite of a spell in the slot `cc` ("" for the base sprite). If there is one already, it gets the new cell,
 * and with `isvisible` it is shown again.
 */
export function set_spell_data(
  spellname: string,
  cc: number | '',
  isvisible: boolean,
  spell_x: number,
  spell_y: number,
  hide_after_use: boolean,
): void {
  const known = battle.spells[spellname + cc];
  if (known) {
    Object.assign(known, { mvisible: isvisible, x: spell_x, y: spell_y });
    if (isvisible) show_again(known);
    return;
  }
  const sprite = {
    ...{ magic_spell: true, spellname, container: battle.war_scr, x: spell_x, y: spell_y, hide_after_use },
    ...{ mvisible: isvisible, active_spell: spellname === 'firewall', scaling: field.scaling2 },
  } as SpellSprite;
  battle.spells[spellname + cc] = sprite;
  add_obj(sprite, {
    name: spellname + spellname + cc,
    model: spellname === 'effs' && is_tutorial(battle.btype) ? 'effs_demo' : spellname,
    version: spells_version,
    subpath: scene.subpath,
    not_unit: true,
    shadow: false,
    layer: scene.unit_layer,
    callback: () => spell_inited(sprite),
  });
  set_visible(sprite.layer, isvisible);
}

/** Makes a sprite visible again. The caller has to place it. */
function show_again(sprite: SpellSprite): void {
  set_visible(sprite.layer, true);
  if (sprite.spellname !== 'firewall' || !sprite.inited_show) return;
  sprite.doing = next_fire();
  show_obj(sprite);
}

/** Brings a sprite onto the field once its files are there. */
function spell_inited(sprite: SpellSprite): void {
  if (sprite.inited_show) return;
  sprite.scaling = field.scaling2;
  set_pole_pos(sprite, sprite.x, sprite.y);
  sprite.stage = 0;
  sprite.inited_show = true;
  sprite.z = get_obj_z(sprite, sprite.y);
  add_to_depth_order(sprite);
  add_sounds(sprite.filename);
  set_visible(sprite.layer, sprite.mvisible);
  if (sprite.mvisible) sprite.doing = sprite.spellname === 'firewall' ? next_fire() : 'cast';
  else Object.assign(sprite, { doing: '', need_cache: 1 });
  show_obj(sprite);
  if (sprite === battle.spells[sprite.spellname]) show_what_waited();
}

/** Shows the gates, traps and clouds that had to wait until the pictures of their model were loaded. */
function show_what_waited(): void {
  for (const number of battle.obj_array) {
    operations.checkdemonic?.(number);
    operations.checksnares?.(number);
  }
}

let firewallcount = 1;

/** Fire walls burn in four ways, so that neighbours look different. */
const next_fire = (): string => `cast${(++firewallcount % 4) + 1}`;
