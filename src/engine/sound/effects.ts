// Loads and plays sound effects. One sound may be heard several times at once.
import { audio_output, sounding_output } from './audio_context.ts';
import { fetch_sound } from './sound_file.ts';
import { end_voice, start_voice, type Voice } from './voice.ts';

export interface SoundObject {
  id: string;
  volumedef: number; // its own volume, percent
  in_tune: boolean; // it is musical; the pitch of all other sounds varies a little each time
  packed: Promise<ArrayBuffer>;
  loaded: boolean;
  /** Decoding starts as soon as the page may play sound. If it waited for the first play, that play would come late. */
  decoded: Promise<AudioBuffer | undefined>;
  load_start: number; // when the latest of the waiting plays was requested
  waiting: number[]; // volumes of the plays that wait for the load
  playing: Voice[]; // oldest first
}

const MOST_AT_ONCE = 4;
const LATEST = 300; // ms after which a sound no longer fits what is seen

/** The sounds by key. Each is loaded once for the page. */
export const snds: Record<string, SoundObject | undefined> = Object.create(null);

export function load_sound(id: string, address: string, volumedef: number): SoundObject {
  const packed = fetch_sound(address);
  const sound: SoundObject = {
    id,
    volumedef,
    in_tune: /snd\/(other|magic|cast)\//.test(address),
    packed,
    loaded: false,
    decoded: audio_output.then(async (output) => output.decodeAudioData(await packed)).catch(() => undefined),
    load_start: 0,
    waiting: [],
    playing: [],
  };
  snds[id] = sound;
  sound.packed.then(
    () => {
      sound.loaded = true;
      const in_time = is_in_time(sound, sound.load_start);
      for (const volume of sound.waiting.splice(0)) if (in_time) start(sound, volume);
    },
    () => {}, // the sound stays silent
  );
  return sound;
}

/** Plays a sound once at a volume of 0 to 1, as soon as it has loaded. */
export function play_effect(sound: SoundObject, volume: number) {
  if (sound.loaded) {
    start(sound, volume);
    return;
  }
  sound.load_start = performance.now();
  sound.waiting.push(volume);
  if (sound.waiting.length > MOST_AT_ONCE) sound.waiting.shift();
}

const is_in_time = ({ id }: SoundObject, requested: number): boolean =>
  performance.now() - requested < LATEST || id === 'readysound';

async function start(sound: SoundObject, volume: number) {
  const output = sounding_output();
  if (!output) return;
  const requested = performance.now();
  const buffer = await sound.decoded; // after the first touch all sounds and the music are decoded at once
  if (!buffer || !is_in_time(sound, requested)) return;
  while (sound.playing.length >= MOST_AT_ONCE) end_voice(sound.playing.shift()!);
  const rate = sound.in_tune ? 1 : 0.94 + 0.12 * Math.random();
  const voice = start_voice(output, { buffer, volume, rate });
  sound.playing.push(voice);
  voice.source.onended = () => {
    sound.playing = sound.playing.filter((other) => other !== voice);
  };
}
