// Writes the themes of the battles and the calls that lead into them.
import { compose_call } from '../sound_tools/composing/battle_call.ts';
import { compose } from '../sound_tools/composing/composer.ts';
import { perform, perform_once } from '../sound_tools/composing/performance.ts';
import { file_loudness } from '../sound_tools/heard_in_battle.ts';
import { even_loop, level_piece } from '../sound_tools/loudness.ts';
import { mp3_file, mp3_loop_file } from '../sound_tools/mp3_file.ts';
import type { Sound } from '../sound_tools/signal.ts';
import type { ArtTask } from '../tools/art_task.ts';
import { THEMES } from './themes.ts';

/**
 * Handed to even_loop for the looping themes only; the calls go through perform_once and skip that
 * step.
 */
const EVENED = 0.45;

/**
 * Describes one MP3 without making it: perform_piece is a function, so composing and performing
 * wait until make runs, and listing the tasks stays light. The write argument decides whether the
 * file is written as a loop or as a piece that ends.
 */
function music_task(
  name: string,
  index: number,
  perform_piece: () => Sound[],
  write: typeof mp3_file,
): ArtTask {
  // The path without folder and ending is also the key for file_loudness, for example
  // music/Battle_Theme_1.
  const path = `music/${name}`;
  // One string serves both as the declared output and as the key of the result of make, so the two
  // can't drift apart.
  const output = `snd/${path}.mp3`;
  // Only index 0 counts as false, so the first theme and its call get stage 'first' and the rest
  // get 'later'.
  return {
    name: `music ${name}`,
    outputs: [output],
    stage: index ? 'later' : 'first',
    make: async () => ({ [output]: await write(level_piece(perform_piece(), file_loudness(path)), 112) }),
  };
}

/**
 * Numbers follow the place in THEMES, counted from 1. Reordering that list renames the files, so
 * new themes belong at its end if the existing names are to stay.
 */
export const tasks: ArtTask[] = THEMES.flatMap((theme, index) => {
  const name = `Battle_Theme_${index + 1}`;
  const call = `Battle_Start_${index + 1}`;
  return [
    music_task(name, index, () => even_loop(perform(name, compose(theme)), EVENED), mp3_loop_file),
    music_task(call, index, () => perform_once(call, compose_call(theme)), mp3_file),
  ];
});
