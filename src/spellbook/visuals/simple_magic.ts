// Spells whose picture stands on their target.
import { battle } from '../../battle/state.ts';
import { set_angle } from '../../engine/draw/node_place.ts';
import { free_sprite } from '../sprites/free_sprite.ts';
import { await_caster, place_sprite, play_now } from '../sprites/place_sprite.ts';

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

/** They come with a blow or a wave, not with a cast. */
const starts_at_once = new Set(['storm', 'flamestrike']);

/** These strike: what follows in the turn waits for them. */
const strikes = new Set(['magicfist', 'icebolt', 'lighting', 'implosion', 'storm', 'flamestrike']);

/** (`destx2`, `desty2`) is where a teleport leads. */
export function show_simple_magic(
  i: number,
  defender: number,
  s_name: string,
  destx: number,
  desty: number,
  track: string,
  destx2 = 0,
  desty2 = 0,
  stage_wave = 0,
): 0 | 1 {
  const found = free_sprite(s_name, copies, 'base');
  if (!found) return 0;
  const { sprite, slot } = found;
  if (stage_wave > 0) battle.flame_stages[stage_wave] = sprite;
  const big = battle.obj[defender]?.big ? 1 : 0;
  const at_once = starts_at_once.has(s_name);
  const is_teleport = s_name === 'teleport';
  const size = (at_once ? 1.4 : 1) + (at_once || !strikes.has(s_name) ? 0.4 * big : 0);
  const [small = 0, more = 0] = raised[s_name] ?? [];
  const waits = strikes.has(s_name) || is_teleport;
  const in_front = is_teleport ? -0.35 : 6.35 + slot / 50;
  Object.assign(sprite, { big, to_obj: defender, dest_x: destx2, dest_y: desty2 });
  place_sprite(
    sprite,
    destx + 0.5 * big,
    desty + 0.5 * big,
    in_front + 10 * big,
    {
      ...{ s_x: size, s_y: size, add_y: -(small + more * big) * sprite.scaling },
      ...{ active_spell: waits, slow_spell: waits, obj_attacker: i },
    },
    desty,
  );
  if (s_name === 'flamestrike') set_angle(sprite.mobject, Math.random() * 360);
  if (at_once) play_now(sprite, track);
  else await_caster(sprite, i, track);
  return 1;
}
