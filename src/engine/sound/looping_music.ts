// Plays a theme that loops without a gap, after a start part that is heard once.
import { audio_output } from './audio_context.ts';
import { end_voice, start_voice, type Voice } from './voice.ts';

export interface LoopingMusic {
  /** Starts the music, or continues it where it was paused. */
  play(): void;
  pause(): void;
  /** Makes paused music continue with the theme instead of the rest of the start part. */
  leave_start_part(): void;
  set_volume(volume: number): void;
}

/** How many seconds ahead the parts are scheduled. On a busy phone "now" has passed before the sound is started. */
const LEAD = 0.1;

interface Parts {
  output: AudioContext;
  theme: AudioBuffer;
  start_part?: AudioBuffer;
}

/** Prepares the music. `wants_start_part` is only called once both files have loaded. */
export function make_looping_music(
  theme_file: Promise<ArrayBuffer>,
  start_file: Promise<ArrayBuffer>,
  wants_start_part: () => boolean,
  volume: number,
): LoopingMusic {
  let wanted = false;
  let parts: Parts | undefined;
  const voices: Voice[] = [];
  let position = 0; // seconds into the theme at the last pause; below 0 during the start part
  let theme_start = 0; // output time at which the theme begins

  async function prepare() {
    const files = [theme_file, start_file.catch(() => undefined)] as const;
    const [output, packed_theme, packed_start] = await Promise.all([audio_output, ...files]);
    const start_part =
      packed_start && wants_start_part()
        ? await output.decodeAudioData(packed_start).catch(() => undefined)
        : undefined;
    const theme = await output.decodeAudioData(packed_theme);
    parts = { output, theme, start_part };
    position = -(start_part?.duration ?? 0);
    if (wanted) begin(parts);
  }
  // If the theme can't be loaded or decoded, there is no music.
  prepare().catch(() => {});

  function begin(parts: Parts) {
    const { output, theme, start_part } = parts;
    const start = output.currentTime + LEAD;
    theme_start = start - position;
    if (start_part && position < 0) {
      const voice = start_voice(output, {
        buffer: start_part,
        volume,
        start,
        offset: Math.max(0, start_part.duration + position),
      });
      voices.push(voice);
      // Once it has played to its end, the start part is never heard again, and it takes megabytes.
      voice.source.onended = () => {
        if (output.currentTime >= theme_start) parts.start_part = undefined;
      };
    }
    const offset = Math.max(0, position) % theme.duration;
    voices.push(
      start_voice(output, { buffer: theme, volume, loop: true, start: Math.max(start, theme_start), offset }),
    );
  }

  return {
    play() {
      wanted = true;
      if (parts && !voices.length) begin(parts);
    },
    pause() {
      wanted = false;
      if (!parts || !voices.length) return;
      position = parts.output.currentTime - theme_start;
      for (const voice of voices.splice(0)) end_voice(voice);
    },
    leave_start_part() {
      if (!voices.length) position = Math.max(0, position);
    },
    set_volume(value) {
      volume = value;
      for (const { gain } of voices) gain.gain.setTargetAtTime(value, gain.context.currentTime, 0.02);
    },
  };
}
