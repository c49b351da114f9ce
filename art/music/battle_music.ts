// Writes the themes of the battles and the calls that lead into them.
import { compose_call } from '../sound_tools/composing/battle_call.ts';
import { compose } from '../sound_tools/composing/composer.ts';
import { perform, perform_once } from '../sound_tools/composing/performance.ts';
import { level_piece } from '../sound_tools/loudness.ts';
import { mp3_file, mp3_loop_file } from '../sound_tools/mp3_file.ts';
import type { ArtTask } from '../tools/art_task.ts';
import { THEMES } from './themes.ts';

const LOUDNESS = -21;

function music_task(name: string, index: number, make_file: () => Promise<Uint8Array>): ArtTask {
  const output = `snd/music/${name}.mp3`;
  return {
    name: `music ${name}`,
    outputs: [output],
    stage: index ? 'later' : 'first',
    make: async () => ({ [output]: await make_file() }),
  };
}

export const tasks: ArtTask[] = THEMES.flatMap((theme, index) => {
  const name = `Battle_Theme_${index + 1}`;
  const call = `Battle_Start_${index + 1}`;
  return [
    music_task(name, index, () => mp3_loop_file(level_piece(perform(name, compose(theme)), LOUDNESS), 112)),
    music_task(call, index, () =>
      mp3_file(level_piece(perform_once(call, compose_call(theme)), LOUDNESS + 1), 112),
    ),
  ];
});
