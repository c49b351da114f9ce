// Plays the spell sprites. A sprite that belongs to a cast or a blow waits until the caster's gesture has reached the
// frame that releases it.
import type { BattleObject } from '../../battle/battle_object.ts';
import { operations } from '../../battle/operations.ts';
import { battle } from '../../battle/state.ts';
import { animate_continue } from '../../engine/figures/animate_continue.ts';
import type { ChainPoint, SpellSprite } from '../../engine/figures/figure.ts';
import { set_data } from '../../engine/figures/set_data.ts';
import { show_obj } from '../../engine/figures/show_obj.ts';
import { getxa } from '../geometry.ts';

export function animate_spells(): void {
  battle.spellactive = false;
  for (const key in battle.spells) {
    const sprite = battle.spells[key];
    const caster = sprite.obj_caster ? battle.obj[sprite.obj_caster] : undefined;
    if (caster && has_come_so_far(caster)) start(sprite, caster);
    if (!sprite.doing || !sprite.inited_image) continue;
    battle.need_sort = true;
    if (sprite.active_spell) battle.spellactive = true;
    animate_continue(sprite);
    set_data(sprite);
  }
}

/**
 * Returns true once the caster's gesture has reached the frame that releases its spell or blow. It also returns true
 * for a caster at rest, which will not cast any more, and for one that is about to walk on, but not while its cast or
 * blow has yet to begin.
 */
export const has_come_so_far = ({ attacker, cast_start, doing, donow }: BattleObject): boolean =>
  Boolean(attacker || cast_start || !(doing || (donow && donow !== 'm')));

function start(sprite: SpellSprite, caster: BattleObject): void {
  if (sprite.start_chain) {
    const chain = caster.chain ?? [];
    operations.show_chain_lighting?.(undefined, chain);
    sprite.start_chain = 0;
    const [first, ...next] = chain.slice(1).map(centre_of);
    if (next.length) sprite.draw_chain = next.map(({ x, y }) => ({ x: x - first.x, y: y - first.y }));
  }
  sprite.obj_caster = 0;
  sprite.doing = sprite.doing_next ?? '';
  sprite.mvisible = true;
  show_obj(sprite);
}

function centre_of(number: number): ChainPoint {
  const { x, y, big } = battle.obj[number];
  const half = big ? 0.5 : 0;
  const { xc, yc } = getxa(x + half, y + half);
  return { x: xc, y: yc };
}

/**
 * Makes the many sprites of a meteor shower and of a flame wave before they are needed, one of each every two ticks.
 */
export function preload_spells(): void {
  if (!battle.initialized || battle.total_frames % 2) return;
  if (battle.meteor_preload) battle.meteor_preload = make_next('meteor', 15, false);
  if (battle.flamewave_preload) battle.flamewave_preload = make_next('flamestrike', 25, true);
}

/** Makes the first missing sprite. Returns false when none is missing. */
function make_next(name: string, count: number, visible: boolean): boolean {
  for (let slot = 1; slot <= count; slot++) {
    if (battle.spells[name + slot]) continue;
    operations.set_spell_data?.(name, slot, visible, 0, 0, visible);
    return true;
  }
  return false;
}
