// How loud everything is in a battle, in one table. The engine and the models play many sounds far below full volume,
// so their files are made louder.

/**
 * Each line holds the start of a path below `snd/`, the loudness in decibels that is heard when the player has chosen
 * full volume, and the percentage at which a battle plays the sound. The first line that fits counts. A blow is 4 to 8
 * dB louder than a swing, and a swing 3 to 6 dB louder than a step.
 */
const HEARD: readonly (readonly [path: string, heard: number, played: number])[] = [
  ['udar/armor2', -22, 20],
  ['udar/stone', -15, 100],
  ['udar', -15, 70],
  ['hit/hit_ghost', -20, 50],
  ['hit/hit_cerber', -18, 50],
  ['hit/hit_minotaur', -18, 50],
  ['hit/hit_wolfrider', -18, 50],
  ['hit/', -17, 100],
  ['death/death_cerber', -18, 50],
  ['death/death_minotaur', -18, 50],
  ['death/', -17, 100],
  ['fall/drop_bone', -18, 40],
  ['fall/drop_heavy0', -22, 50],
  ['fall/drop_metal', -16, 100],
  ['fall/', -22, 40],
  ['attack/bowtetiva', -23, 60],
  ['attack/ghost_attack', -22, 50],
  ['attack/', -21, 100],
  ['step/', -25, 50],
  ['run/horse', -22, 75],
  ['run/fairy_fly', -25, 60],
  ['run/levitation', -27, 30],
  ['run/', -21, 100],
  ['cast/monk_cast', -20, 60],
  ['cast/', -18, 100],
  ['magic/res', -18, 70],
  ['magic/clone', -18, 70],
  ['magic/summon', -18, 70],
  ['magic/', -16, 100],
  ['other/readysound', -22, 60],
  ['other/', -20, 70],
  ['music/Battle_Start', -15, 100],
  ['music/Battle_Theme', -16, 100],
];

const line_of = (path: string) => HEARD.find(([start]) => path.startsWith(start))!;

/** Returns the percentage at which the sound is expected to be played. */
export const played_at = (path: string): number => line_of(path)[2];

/** Returns how loud the file must be, in decibels. */
export function file_loudness(path: string): number {
  const [, heard, played] = line_of(path);
  return heard - 20 * Math.log10(played / 100);
}
