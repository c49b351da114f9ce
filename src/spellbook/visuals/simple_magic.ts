// Spells whose picture stands on their target.
import { battle } from '../../battle/state.ts';
import { set_angle, set_Y } from '../../engine/draw/node_place.ts';
import type { SpellSprite } from '../../engine/figures/figure.ts';
import { free_sprite } from '../sprites/free_sprite.ts';
import { await_caster, place_sprite, play_now } from '../sprites/place_sprite.ts';
import { type Casting, spell_track } from './casting.ts';

const copies = 25;

/** How much higher than its cell a picture stands, in design pixels: over a small stack, and the rest over a big one. */
const raised: Record<string, [small: number, big: number] | undefined> = {
  bless: [70, 20],
  slow: [30, 20],
  curse: [30, 20],
  stoneskin: [30, 20],
  deflect_missile: [30, 20],
  confusion: [30, 20],
  angerofhorde: [30, 20],
  spiritlink: [30, 20],
  sorrow: [30, 20],
  poison: [40, 10],
  suffering: [20, 10],
  blind: [80, 40],
  storm: [50, 20],
};

/** How far the pictures that hang over a stack reach up, in pixels of the models. */
const headroom = 180;

/** Where the stage ends too soon above the upper rows, a raised picture comes down again, at most to its cell. */
function keep_in_sight({ layer, scr_y = 0, size_scale, s_y = 1, add_y = 0 }: SpellSprite): void {
  const missing = headroom * size_scale * s_y - scr_y;
  set_Y(layer, Math.max(0, Math.min(missing, -add_y)));
}

/** They come with a blow or a wave, not with a cast. */
const starts_at_once = new Set(['storm', 'flamestrike']);

/** These strike: what follows in the turn waits for them. */
const strikes = new Set(['magicfist', 'icebolt', 'lighting', 'implosion', 'storm', 'flamestrike']);

export function show_simple_magic({ spell, caster, target, to, leads_to, stage = 0 }: Casting): 0 | 1 {
  const found = free_sprite(spell, copies, 'base');
  if (!found) return 0;
  const { sprite, slot } = found;
  if (stage > 0) battle.flame_stages[stage] = sprite;
  const big = battle.obj[target]?.big ? 1 : 0;
  const at_once = starts_at_once.has(spell);
  const is_teleport = spell === 'teleport';
  const size = (at_once ? 1.4 : 1) + (at_once || !strikes.has(spell) ? 0.4 * big : 0);
  const [small = 0, more = 0] = raised[spell] ?? [];
  const waits = strikes.has(spell) || is_teleport;
  const in_front = is_teleport ? -0.35 : 6.35 + slot / 50;
  Object.assign(sprite, { big, to_obj: target, dest_x: leads_to?.x ?? 0, dest_y: leads_to?.y ?? 0 });
  place_sprite(
    sprite,
    to.x + 0.5 * big,
    to.y + 0.5 * big,
    in_front + 10 * big,
    {
      ...{ s_x: size, s_y: size, add_y: -(small + more * big) * sprite.scaling },
      ...{ active_spell: waits, slow_spell: waits, obj_attacker: caster },
    },
    to.y,
  );
  keep_in_sight(sprite);
  if (spell === 'flamestrike') set_angle(sprite.mobject, Math.random() * 360);
  if (at_once) play_now(sprite, spell_track);
  else await_caster(sprite, caster, spell_track);
  return 1;
}
