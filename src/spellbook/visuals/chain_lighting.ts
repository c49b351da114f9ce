// Shows chain lightning. One picture strikes the first target. When it starts, each of the other targets gets a picture
// of its own. The first one also draws the lightning between them.
import { battle } from '../../battle/state.ts';
import { free_sprite, has_pictures } from '../sprites/free_sprite.ts';
import { await_caster, place_sprite, play_now } from '../sprites/place_sprite.ts';
import { type Casting, spell_track } from './casting.ts';

const copies = 32;

const model = 'chainlighting';

/** Starts the spell, or continues it along a `chain`, which holds the targets from entry 1 on. */
export function show_chain_lighting(begins?: Casting, chain?: number[]): 0 | 1 {
  if (!has_pictures(model)) return 0;
  const first = begins && (battle.obj[begins.target] ?? begins.to);
  for (const { x, y, big } of chain?.slice(2).map((number) => battle.obj[number]) ?? [first!]) {
    const { sprite, slot } = free_sprite(model, copies)!;
    const half = big ? 0.5 : 0;
    const in_front = slot / 50 + (chain ? 5.35 + 20 * half : 0);
    const row = chain ? y : battle.defyn + 2; // the first picture lies above the whole field
    const start_chain = chain ? 0 : 1;
    place_sprite(
      sprite,
      x + half,
      y + half,
      in_front,
      { active_spell: true, slow_spell: true, start_chain },
      row,
    );
    if (begins) await_caster(sprite, begins.caster, spell_track);
    else play_now(sprite, spell_track);
  }
  return 1;
}
