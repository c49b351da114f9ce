/** Factions by number, spelled as in the file names of their pictures. */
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
