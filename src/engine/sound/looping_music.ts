// Plays a theme that loops without a gap, after a start part that is heard once.
import { audio_output } from './audio_context.ts';

export interface LoopingMusic {
  /** Begins, or goes on where it was paused. */
  play(): void;
  pause(): void;
  /** From now on only the theme is heard. */
  leave_start_part(): void;
  set_volume(volume: number): void;
}

interface Parts {
  output: AudioContext;
  theme: AudioBuffer;
  start_part?: AudioBuffer;
  gain: GainNode;
}

/** `wants_start_part` is asked once both files are there. */
export function make_looping_music(
  theme_file: Promise<ArrayBuffer>,
  start_file: Promise<ArrayBuffer>,
  wants_start_part: () => boolean,
  volume: number,
): LoopingMusic {
  let wanted = false;
  let parts: Parts | undefined;
  let sources: AudioBufferSourceNode[] = [];
  let position = 0; // seconds into the theme at the last pause; below 0 in the start part
  let theme_start = 0; // output time at which the theme begins

  async function prepare() {
    const files = [theme_file, start_file.catch(() => undefined)] as const;
    const [output, packed_theme, packed_start] = await Promise.all([audio_output, ...files]);
    const start_part =
      packed_start && wants_start_part()
        ? await output.decodeAudioData(packed_start).catch(() => undefined)
        : undefined;
    const theme = await output.decodeAudioData(packed_theme);
    const gain = new GainNode(output, { gain: volume });
    gain.connect(output.destination);
    position = -(start_part?.duration ?? 0);
    parts = { output, theme, start_part, gain };
    if (wanted) begin(parts);
  }
  // Music that cannot be had is not heard.
  prepare().catch(() => {});

  function begin({ output, theme, start_part, gain }: Parts) {
    const now = output.currentTime;
    const add_source = (buffer: AudioBuffer, loop: boolean) => {
      const source = new AudioBufferSourceNode(output, { buffer, loop });
      source.connect(gain);
      sources.push(source);
      return source;
    };
    theme_start = now - position;
    if (start_part && position < 0) {
      add_source(start_part, false).start(now, start_part.duration + position);
    }
    add_source(theme, true).start(Math.max(now, theme_start), Math.max(0, position) % theme.duration);
  }

  return {
    play() {
      wanted = true;
      if (parts && !sources.length) begin(parts);
    },
    pause() {
      wanted = false;
      if (!parts || !sources.length) return;
      position = parts.output.currentTime - theme_start;
      for (const source of sources) source.stop();
      sources = [];
    },
    leave_start_part() {
      if (!sources.length) position = Math.max(0, position);
    },
    set_volume(value) {
      volume = value;
      parts?.gain.gain.setTargetAtTime(value, parts.output.currentTime, 0.02);
    },
  };
}
