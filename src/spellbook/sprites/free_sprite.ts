// Finds an idle sprite for a visual. One model may show several pictures at the same time.
import { battle } from '../../battle/state.ts';
import type { SpellSprite } from '../../engine/figures/figure.ts';
import { set_spell_data } from './set_spell_data.ts';

export interface SpriteInSlot {
  sprite: SpellSprite;
  slot: number; // 0 is the base sprite
}

/** Returns true once the model's base sprite is on the field. Until then the model shows nothing. */
export const has_pictures = (name: string): boolean => Boolean(battle.spells[name]?.inited_show);

/** Returns the sprite of a model in a slot. A copy is made when it is first needed. */
export function sprite_in_slot(name: string, slot: number): SpellSprite {
  const key = slot ? name + slot : name;
  if (!battle.spells[key]) set_spell_data(name, slot, false, 0, 0, true);
  return battle.spells[key];
}

/** Returns an idle sprite. When all are busy, the base sprite or the last copy is used again, as `when_busy` says. */
export function free_sprite(
  name: string,
  copies: number,
  when_busy: 'base' | 'last' = 'last',
): SpriteInSlot | undefined {
  if (!has_pictures(name)) return undefined;
  for (let slot = 0; slot <= copies; slot++) {
    const sprite = sprite_in_slot(name, slot);
    if (sprite.inited_show && !sprite.doing && !sprite.obj_caster) return { sprite, slot };
  }
  const slot = when_busy === 'base' ? 0 : copies;
  return { sprite: sprite_in_slot(name, slot), slot };
}
