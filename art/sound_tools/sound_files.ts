// Turns recipes for sounds into tasks of the workshop: every sound of a family is made, levelled and written as MP3.
import type { ArtTask } from '../tools/art_task.ts';
import { high_pass } from './filters.ts';
import { file_loudness } from './heard_in_battle.ts';
import { level_blow } from './loudness.ts';
import { mp3_file } from './mp3_file.ts';
import { type Random, random_from } from './random.ts';
import { peak_of, RATE, type Sound } from './signal.ts';

/** Makes one sound. The same name gives the same `random`, so the result never changes. */
export type Recipe = (random: Random) => Sound;

/** Where a sound begins and where it is over, as shares of its peak. */
const ONSET = 0.004;
const OVER = 0.0025;
const RELEASE = 0.04;

/** Cuts silence off both ends and fades the end out, so that nothing clicks and a blow sounds at once. */
function trimmed(sound: Sound): Sound {
  const peak = peak_of(sound);
  let first = 0;
  while (first < sound.length && Math.abs(sound[first]) < peak * ONSET) first++;
  let last = sound.length - 1;
  while (last > first && Math.abs(sound[last]) < peak * OVER) last--;
  const cut = sound.slice(first, last + 1);
  const release = Math.min(cut.length, Math.round(RELEASE * RATE));
  for (let i = 0; i < release; i++) cut[cut.length - 1 - i] *= i / release;
  for (let i = 0; i < 24 && i < cut.length; i++) cut[i] *= i / 24;
  return cut;
}

function finished_sound(path: string, recipe: Recipe): Sound {
  const sound = high_pass(recipe(random_from(path)), 55);
  return level_blow(trimmed(sound), file_loudness(path));
}

/** Makes a task of a family of sounds. `recipes` are keyed by the path below `snd/`, without its ending. */
export function sound_task(name: string, stage: ArtTask['stage'], recipes: Record<string, Recipe>): ArtTask {
  const file_of = (path: string) => `snd/${path}.mp3`;
  return {
    name: `sounds ${name}`,
    outputs: Object.keys(recipes).map(file_of),
    stage,
    async make() {
      const files: Record<string, Uint8Array> = {};
      for (const [path, recipe] of Object.entries(recipes)) {
        files[file_of(path)] = await mp3_file([finished_sound(path, recipe)], 80);
      }
      return files;
    },
  };
}
