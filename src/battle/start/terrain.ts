// Finds the name of a battle's terrain files from the terrain code in the start parameters.
import { battle } from '../state.ts';

/** Terrain names by number, from 100 on. */
export const altWinters = `
  grass autumn swamp dirt desert beach lava necr night snow
  spring tajga cave ng road fleurs heath mist geysir crypt
  conflux dragon magi thicket treasure 2ship necrship arena1 arena2 arena3
  trail necrotrail ereb 3ship arena8 monk barb pit castle bridge
  2bridges egypt gnomos ship bridge2 mech ship2beach desp grib`
  .trim()
  .split(/\s+/);

/** Terrain numbers of the short codes. Other codes below 100 stand for grass. */
const short_codes: Record<number, number> = {
  1: 100,
  2: 109,
  4: 112,
  5: 103,
  6: 108,
  7: 106,
  8: 104,
  9: 107,
  10: 111,
  11: 105,
  12: 102,
  14: 300,
  15: 110,
  16: 100,
  17: 104,
  18: 101,
  27: 113,
  31: 125,
};

/** Codes with a terrain of their own, whatever number they convert to. */
const special_codes: Record<number, { gtype: number; winter: string }> = {
  20: { gtype: 105, winter: 'beach' },
  33: { gtype: 140, winter: '2bridges' },
  37: { gtype: 126, winter: 'inship' },
};

/** Converts a terrain code to a terrain number. A field of 24 rows or more gets a larger arena. */
export function landconvert(code: number): number {
  if (code >= 100) return code;
  if (code === 3 || code === 23) return battle.defyn < 24 ? 127 : 129;
  return short_codes[code] ?? 100;
}

/** Applies the terrain code of the start parameters. */
export function set_terrain(code: number) {
  const terrain = landconvert(code);
  battle.gtype = code;
  battle.winter = terrain >= 300 ? 'arena_tnv' : (altWinters[terrain - 100] ?? 'grass');
  Object.assign(battle, special_codes[code]);
  battle.land_id = `land_${battle.winter}`;
}
