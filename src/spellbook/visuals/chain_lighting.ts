// Chain lightning: one picture strikes the first target, and when it starts, one more on each of the others. The
// lightning between them is drawn by the first.
import { battle } from '../../battle/state.ts';
import { free_sprite, has_pictures } from '../sprites/free_sprite.ts';
import { await_caster, place_sprite, play_now } from '../sprites/place_sprite.ts';

const copies = 32;

/** `chain` holds the targets from entry 1 on. Without it, the spell begins. */
export function show_chain_lighting(
  i: number,
  defender: number,
  s_name: string,
  destx: number,
  desty: number,
  track: string,
  chain?: number[],
): 0 | 1 {
  if (!has_pictures(s_name)) return 0;
  const first = { x: destx, y: desty, big: battle.obj[defender]?.big };
  for (const { x, y, big } of chain?.slice(2).map((number) => battle.obj[number]) ?? [first]) {
    const { sprite, slot } = free_sprite(s_name, copies)!;
    const half = big ? 0.5 : 0;
    const in_front = slot / 50 + (chain ? 5.35 + 20 * half : 0);
    const row = chain ? y : battle.defyn + 2; // the first lies above the whole field
    const start_chain = chain ? 0 : 1;
    place_sprite(
      sprite,
      x + half,
      y + half,
      in_front,
      { active_spell: true, slow_spell: true, start_chain },
      row,
    );
    if (chain) play_now(sprite, track);
    else await_caster(sprite, i, track);
  }
  return 1;
}
