// Shows spells whose picture stands on their target.
import { battle } from '../../battle/state.ts';
import { set_pole_pos } from '../../battle_objects/set_pole_pos.ts';
import { set_angle } from '../../engine/draw/node_place.ts';
import type { SpellSprite } from '../../engine/figures/figure.ts';
import { getxa } from '../../field/geometry.ts';
import { free_sprite } from '../sprites/free_sprite.ts';
import { await_caster, place_sprite, play_now } from '../sprites/place_sprite.ts';
import { type Casting, spell_track } from './casting.ts';

const copies = 25;

/** How far above its cell a picture stands, in design pixels: `small` over any stack, and `big` more over a big one. */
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

/** How far pictures reach up from where they stand, in pixels of the models. */
const reach: Record<string, number | undefined> = {
  lighting: 380,
  frenzy: 300,
  teleport: 290,
  suffering: 245,
  curse: 230,
  bless: 220,
};
const usual_reach = 180;

/** Makes a picture smaller and lower if it would stick out above the stage in one of the rows where it is seen. */
function keep_in_sight(sprite: SpellSprite, spell: string, rows: number[]): void {
  const { x, y, size_scale, s_x = 1, s_y = 1, add_y = 0 } = sprite;
  const height = (reach[spell] ?? usual_reach) * size_scale * s_y - add_y;
  const here = getxa(x, y).p;
  const shares = rows.map((row) => {
    const { yc, p } = getxa(x, row);
    return (yc / height) * (here / p);
  });
  const share = Math.min(...shares);
  if (share >= 1) return;
  Object.assign(sprite, { s_x: s_x * share, s_y: s_y * share, add_y: add_y * share });
  set_pole_pos(sprite, x, y, 0, true);
}

/** These come with a blow or a wave, so they don't wait for a cast. */
const starts_at_once = new Set(['storm', 'flamestrike']);

/** These strike, so the rest of the turn waits for them. */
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
  const rows = leads_to && leads_to.y > 0 ? [to.y, leads_to.y] : [to.y];
  const middles = rows.map((row) => row + 0.5 * big);
  keep_in_sight(sprite, spell, middles);
  if (spell === 'flamestrike') set_angle(sprite.mobject, Math.random() * 360);
  if (at_once || !caster) play_now(sprite, spell_track);
  else await_caster(sprite, caster, spell_track);
  return 1;
}
