// Plays real sounds and listens to them. Each sound is a constant level, so what is heard says how many play and how
// loud, and a gap would show as a fall of the level.
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { battle } from '../../battle/state.ts';
import { snds } from './effects.ts';
import { check_active_music, play_music, preload_music, stop_music, update_music_volume } from './music.ts';
import { initsound, playsound } from './playsound.ts';

const RATE = 48000;
let ear: AnalyserNode;

// The levels are those before all sounds are raised together.
vi.mock('./common_output.ts', () => ({
  common_output(context: AudioContext) {
    if (!ear) {
      ear = new AnalyserNode(context, { fftSize: 32768 });
      ear.connect(context.destination);
    }
    return ear;
  },
}));

function constant_sound(level: number, seconds: number): ArrayBuffer {
  const samples = new Int16Array(RATE * seconds).fill(level * 32767);
  const header = new DataView(new ArrayBuffer(44));
  const text = (at: number, letters: string) => {
    for (let i = 0; i < 4; i++) header.setUint8(at + i, letters.charCodeAt(i));
  };
  text(0, 'RIFF');
  header.setUint32(4, 36 + samples.byteLength, true);
  text(8, 'WAVE');
  text(12, 'fmt ');
  header.setUint32(16, 16, true);
  header.setUint16(20, 1, true);
  header.setUint16(22, 1, true);
  header.setUint32(24, RATE, true);
  header.setUint32(28, RATE * 2, true);
  header.setUint16(32, 2, true);
  header.setUint16(34, 16, true);
  text(36, 'data');
  header.setUint32(40, samples.byteLength, true);
  return new Uint8Array([...new Uint8Array(header.buffer), ...new Uint8Array(samples.buffer)]).buffer;
}

/** The last two thirds of a second, from its lowest to its highest level. */
function heard() {
  const samples = new Float32Array(ear.fftSize);
  ear.getFloatTimeDomainData(samples);
  return [Math.min(...samples), Math.max(...samples)].map((level) => Math.round(level * 100) / 100);
}

/** Every level that was heard, one after the other. It is noted where sound is made: a busy page misses nothing. */
const levels: number[] = [];

async function note_levels(): Promise<void> {
  const code = `registerProcessor('levels', class extends AudioWorkletProcessor {
    process([[samples = [0]]]) {
      for (const sample of samples) {
        const level = Math.round(sample * 100) / 100;
        if (level !== this.level) this.port.postMessage(level);
        this.level = level;
      }
      return true;
    }
  })`;
  const address = URL.createObjectURL(new Blob([code], { type: 'text/javascript' }));
  await ear.context.audioWorklet.addModule(address);
  const noter = new AudioWorkletNode(ear.context, 'levels');
  noter.port.onmessage = ({ data }) => levels.push(data);
  ear.connect(noter);
}

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
const hear = (lowest: number, highest: number) =>
  vi.waitFor(() => expect(heard()).toEqual([lowest, highest]), { timeout: 8000, interval: 30 });

const FILES: [name: string, level: number, seconds: number, delay: number][] = [
  ['Battle_Start', 0.1, 2, 0],
  ['Battle_Theme', 0.2, 0.25, 0],
  ['short', 0.1, 1.8, 0],
  ['slow', 0.3, 1.8, 100],
  ['late', 0.4, 1.8, 400],
];

beforeAll(async () => {
  vi.stubGlobal('fetch', async (address: string) => {
    const file = FILES.find(([name]) => address.includes(name));
    if (!file) return new Response('', { status: 404 });
    const [, level, seconds, delay] = file;
    await wait(delay);
    return new Response(constant_sound(level, seconds));
  });
  await userEvent.click(document.body);
});

beforeEach(() => {
  Object.assign(battle, { soundeff: 1, sound_volume: 100, music_volume: 100, btype: 86, reg_dalee: 1 });
});

test('one sound is heard four times at once, at most', async () => {
  initsound('short');
  await snds.short!.packed; // on a busy machine it might load too late to be played
  for (let play = 0; play < 6; play++) playsound(0, 'short', 50);
  await hear(0.2, 0.2);
  await hear(0, 0);
});

test('a sound that loads soon is heard once, at its volume; a late or missing one is not', async () => {
  playsound(0, 'slow', 50);
  playsound(0, 'late', 100);
  playsound(0, 'missing', 100);
  await hear(0.15, 0.15);
  await hear(0, 0);
});

test.each([
  ['a touch', () => userEvent.click(document.body)],
  ['the return to the page', () => document.dispatchEvent(new Event('visibilitychange'))],
])('%s wakes the sound after the phone has suspended it', async (_, wake) => {
  const output = ear.context as AudioContext;
  await output.suspend();
  await wake();
  await vi.waitFor(() => expect(output.state).toBe('running'));
});

test('the theme follows its start part and loops without a gap, and can be paused', async () => {
  await note_levels();
  preload_music();
  await hear(0.2, 0.2);
  await wait(900);
  expect(levels.slice(levels.indexOf(0.1))).toEqual([0.1, 0.2]);

  battle.music_volume = 50;
  update_music_volume();
  await hear(0.05, 0.05);
  stop_music();
  await hear(0, 0);
  play_music();
  await hear(0.05, 0.05);

  const is_hidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(true);
  check_active_music();
  await hear(0, 0);
  is_hidden.mockRestore();
  check_active_music();
  await hear(0.05, 0.05);
  stop_music();
  check_active_music(); // silenced by the player, it stays so
  await hear(0, 0);
});
