// Spells with a picture on each cell of an area.
import { free_sprite, has_pictures } from '../sprites/free_sprite.ts';
import { await_caster, place_sprite } from '../sprites/place_sprite.ts';
import { type Casting, spell_track } from './casting.ts';

const copies = 32;

type Offset = [dx: number, dy: number];

const offsets = (text: string): Offset[] =>
  text.split(' ').map((cell) => cell.split(',').map(Number) as Offset);

const neighbours = '-1,-1 0,-1 1,-1 -1,0 1,0 -1,1 0,1 1,1';

/** The cells of each area, as offsets from the target cell, in the order in which their pictures are placed. */
const patterns: Record<string, Offset[]> = {
  circle_of_winter: offsets(neighbours),
  stonespikes: offsets('0,0 -1,0 0,-1 0,1 1,0'),
  meteor: offsets(`${neighbours} 0,0 2,-1 2,0 2,1 2,2 -1,2 0,2 1,2`),
};

const falls = 4; // ways in which a meteor comes down

export function show_area_magic({ spell, caster, to }: Casting): 0 | 1 {
  if (!has_pictures(spell)) return 0;
  for (const [dx, dy] of patterns[spell]) {
    const { sprite, slot } = free_sprite(spell, copies)!;
    place_sprite(sprite, to.x + dx, to.y + dy, 5.35 + slot / 50, { active_spell: true, slow_spell: true });
    const variant = spell === 'meteor' ? Math.floor(Math.random() * falls) + 1 : '';
    await_caster(sprite, caster, spell_track + variant);
  }
  return 1;
}
