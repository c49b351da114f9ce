// Chooses the sound of a stack that is struck. It depends on the attacker's action and on its weapon or shot.

export interface Damager {
  doing: string; // the sequence it plays
  by_spell?: boolean; // it struck with a spell, which may have landed while it was already doing something else
  weapontip?: number;
  arrowtip?: number;
}

const SILENT = 2; // a kind of weapon or shot
const SWORD = 'udar1';
const BLUNT = 'udar2';
const ARROW = 'udar3';
const MAGIC = 'udar4';

const SHOTS: Record<number, string | undefined> = { 1: ARROW, 3: SWORD, 4: BLUNT };

/** Returns the sound to play for the cue `id` of a stack that was struck, or '' for none. */
export function blow_sound(id: string, damager: Damager | undefined): string {
  if (!damager || damager.doing === 'cast' || damager.doing === 'waiting') return '';
  const { doing, by_spell, weapontip = 0, arrowtip = 0 } = damager;
  if (id !== 'udar') return arrowtip === SILENT ? '' : id;
  if (by_spell) return '';
  // Blows and shots come in variants, such as "attack2" and "shootup"
  if (doing.startsWith('attack')) return weapontip === SILENT ? '' : weapontip === 1 ? BLUNT : SWORD;
  if (doing.includes('shoot')) return arrowtip === SILENT ? '' : (SHOTS[arrowtip] ?? MAGIC);
  return '';
}
