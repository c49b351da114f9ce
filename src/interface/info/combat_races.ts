/** Factions by their number, as the names of their pictures have them. */
export const combat_races = [
  '',
  'knight',
  'necromancer',
  'mage',
  'elveon',
  'barbarian',
  'darkelves',
  'demon',
  'dwarf',
  'steppebarbarian',
  'egypt',
];
