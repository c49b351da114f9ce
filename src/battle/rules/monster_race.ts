// The faction of each creature type: 1 to 9, 0 for none. Some heroes' armies take less damage from one faction.

/** Creature types by faction, single ones and ranges. */
const creatures: Record<number, string> = {
  1: '2-4 10 34 37 42 71 90 117 132 145 234 249 254 257 260 493-496',
  2: '1 5 11 15 28-29 40 68 91 118 133 146 235 267 270 300 341 512-515',
  3: '8-9 12 16 32 39 44 69 93 104-108 253 256 259 578-581',
  4: '17 19 25-26 31 38 41 72 92 100 103 120 147 238 255 258 261 587-590',
  5: '14 18 23-24 30 33 43 73 89 119 131 148 237 301 314 318 534-538 544-546',
  6: '49-53 55-56 70 94 101-102 121 149 239 315-317 696 745-747',
  7: '74-83 122 150 236 281 288-293 485',
  8: '114 157-169 339 378',
  9: '309-311 319-320 329-337 386 397 399 433 436',
};

export const monster_race: number[] = new Array(777).fill(0);
for (const [race, types] of Object.entries(creatures)) {
  for (const range of types.split(' ')) {
    const [first, last = first] = range.split('-').map(Number);
    monster_race.fill(Number(race), first, last + 1);
  }
}
