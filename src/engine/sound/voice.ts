// Plays decoded sounds. A voice is one playing of a sound.
import { common_output } from './common_output.ts';

export interface Voice {
  source: AudioBufferSourceNode;
  gain: GainNode;
}

export interface VoiceOptions {
  buffer: AudioBuffer;
  volume: number; // 0 to 1
  loop?: boolean;
  start?: number; // output time; now when absent
  offset?: number; // seconds into the sound
  rate?: number; // playing speed; 1.06 is half a tone higher
}

export function start_voice(output: BaseAudioContext, options: VoiceOptions): Voice {
  const { buffer, volume, loop, start, offset, rate } = options;
  const source = new AudioBufferSourceNode(output, { buffer, loop, playbackRate: rate });
  const gain = new GainNode(output, { gain: volume });
  source.connect(gain).connect(common_output(output));
  source.start(start, offset);
  return { source, gain };
}

/** Ends a sound with a short fade, because a sound that is cut off clicks. */
export function end_voice({ source, gain }: Voice) {
  const now = source.context.currentTime;
  gain.gain.setTargetAtTime(0, now, 0.005);
  source.stop(now + 0.03);
}
