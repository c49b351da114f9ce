// Tests what is actually heard. Each sound is a constant level, so the level shows how many sounds play and how loud,
// and a gap would show as a drop. Time only passes for the sounds when a test lets it, however slow the machine is.
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';

vi.hoisted(() => {
  class Output extends OfflineAudioContext {
    constructor({ sampleRate }: { sampleRate: number }) {
      super(1, 60 * sampleRate, sampleRate);
      Object.defineProperty(this, 'state', { value: 'running' });
    }
  }
  vi.stubGlobal('AudioContext', Output);
});

import { userEvent } from 'vitest/browser';
import { battle } from '../../battle/state.ts';
import { audio_output } from './audio_context.ts';
import { snds } from './effects.ts';
import { check_active_music, play_music, preload_music, stop_music, update_music_volume } from './music.ts';
import { initsound, playsound } from './playsound.ts';

const RATE = 48000;
let output: OfflineAudioContext;
let ear: AnalyserNode;

// Replaces the common output, so that the levels are measured before it raises them.
vi.mock('./common_output.ts', () => ({ common_output: () => ear }));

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

/** Lets time pass, and returns the lowest and the highest level of its last two thirds of a second. */
async function heard_after(seconds: number) {
  const over = output.suspend(output.currentTime + seconds);
  await output.resume();
  await over;
  const samples = new Float32Array(ear.fftSize);
  ear.getFloatTimeDomainData(samples);
  return [Math.min(...samples), Math.max(...samples)].map((level) => Math.round(level * 100) / 100);
}

const starts = vi.spyOn(AudioBufferSourceNode.prototype, 'start');
const begun = (count: number) => expect.poll(() => starts.mock.calls.length).toBe(count);

const FILES: [name: string, level: number, seconds: number, delay: number][] = [
  ['Battle_Start', 0.1, 2, 0],
  ['Battle_Theme', 0.2, 0.25, 0],
  ['short', 0.1, 1.8, 0],
  ['slow', 0.3, 1.8, 100],
  ['late', 0.4, 1.8, 400],
  ['hard', 0.5, 1.8, 0],
];

beforeAll(async () => {
  vi.stubGlobal('fetch', async (address: string) => {
    const file = FILES.find(([name]) => address.includes(name));
    if (!file) return new Response('', { status: 404 });
    const [, level, seconds, delay] = file;
    if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
    return new Response(constant_sound(level, seconds));
  });
  await userEvent.click(document.body);
  output = (await audio_output) as unknown as OfflineAudioContext;
  ear = new AnalyserNode(output, { fftSize: 32768 });
  ear.connect(output.destination);
  const at_start = output.suspend(0);
  void output.startRendering();
  await at_start;
});

beforeEach(() => {
  starts.mockClear();
  Object.assign(battle, { soundeff: 1, sound_volume: 100, music_volume: 100, btype: 86, reg_dalee: 1 });
});

test('one sound is heard four times at once, at most', async () => {
  initsound('short');
  await snds.short!.decoded;
  for (let play = 0; play < 6; play++) playsound(0, 'short', 50);
  await begun(6);
  expect(await heard_after(1)).toEqual([0.2, 0.2]);
  expect(await heard_after(2)).toEqual([0, 0]);
});

test('a sound that is ready soon is heard once, at its volume; a late or missing one is not', async () => {
  vi.useFakeTimers({ toFake: ['performance', 'setTimeout'] });
  playsound(0, 'hard', 100);
  await snds.hard!.packed;
  vi.advanceTimersByTime(300);
  await snds.hard!.decoded;
  playsound(0, 'slow', 50);
  playsound(0, 'late', 100);
  playsound(0, 'missing', 100);
  vi.advanceTimersByTime(100);
  await snds.slow!.packed;
  await snds.slow!.decoded;
  vi.advanceTimersByTime(300);
  await snds.late!.packed; // the real clock may show less than 300 ms, and the sound would be in time
  vi.useRealTimers();
  await snds.late!.decoded;
  await begun(1);
  expect(await heard_after(1)).toEqual([0.15, 0.15]);
  expect(await heard_after(2)).toEqual([0, 0]);
});

test('the theme follows its start part and loops without a gap, and can be paused', async () => {
  preload_music();
  await begun(2);
  expect(await heard_after(1)).toEqual([0.1, 0.1]);
  expect(await heard_after(0.6)).toEqual([0.1, 0.1]);
  expect(await heard_after(0.6)).toEqual([0.1, 0.2]);
  expect(await heard_after(0.7)).toEqual([0.2, 0.2]);

  battle.music_volume = 50;
  update_music_volume();
  expect(await heard_after(1)).toEqual([0.05, 0.05]);
  stop_music();
  expect(await heard_after(1)).toEqual([0, 0]);
  play_music();
  expect(await heard_after(1)).toEqual([0.05, 0.05]);

  const is_hidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(true);
  check_active_music();
  play_music(); // as the next battle does, which may have loaded meanwhile
  expect(await heard_after(1)).toEqual([0, 0]);
  is_hidden.mockRestore();
  check_active_music();
  expect(await heard_after(1)).toEqual([0.05, 0.05]);
  stop_music();
  check_active_music(); // music that the player has stopped stays silent
  expect(await heard_after(1)).toEqual([0, 0]);
});
