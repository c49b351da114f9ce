// Listens to what is made as the app does: every sound that the engine and the models name must be there and be heard
// in time, and the first battle's theme must run on over its own end.
import { expect, test } from 'vitest';
import { named_sounds, sound_sources } from '../../src/engine/sound/sound_ids.ts';
import type { ModelFacts } from '../tools/model_facts.ts';

const GROUNDS = ['grass', 'snow'].map((stepSound) => ({ stepSound, horseSound: 'trava' }));
const STEPS = ['step', 'step1', 'step2', 'step3', 'step4'];

/** What a sound must be like, by the start of its path; the first line that fits counts. Times in seconds. */
const LIMITS: [path: string, shortest: number, longest: number, latest_start: number][] = [
  ['step/', 0.1, 0.7, 0.01],
  ['udar', 0.15, 2, 0.01],
  ['fall/', 0.3, 2.5, 0.01],
  ['', 0.15, 4.5, 0.15],
];

const BARS = 40;

const models = import.meta.glob<ModelFacts>('../models/*/facts.json', { eager: true, import: 'default' });
const output = new OfflineAudioContext(2, 1, 48000);

async function decode(file: string): Promise<AudioBuffer> {
  const response = await fetch(`/snd/${file}.mp3`);
  return output.decodeAudioData(await response.arrayBuffer());
}

function needed_files(): Set<string> {
  const ids = new Set([...named_sounds(), ...STEPS, 'horse', 'udar']);
  for (const { cues, sequences } of Object.values(models)) {
    for (const cue of cues ?? []) ids.add(cue);
    for (const { events } of Object.values(sequences)) {
      for (const { sound } of Object.values(events ?? {})) if (sound) ids.add(sound);
    }
  }
  const sources = [...ids].flatMap((id) => GROUNDS.flatMap((grounds) => sound_sources(id, grounds)));
  return new Set(sources.map(({ file }) => file));
}

async function faults_of(file: string): Promise<string[]> {
  const buffer = await decode(file).catch(() => undefined);
  if (!buffer) return [`${file}: no sound file`];
  const [, shortest, longest, latest_start] = LIMITS.find(([path]) => file.startsWith(path))!;
  const samples = buffer.getChannelData(0);
  const peak = samples.reduce((highest, sample) => Math.max(highest, Math.abs(sample)), 0);
  const start = samples.findIndex((sample) => Math.abs(sample) > peak / 20) / buffer.sampleRate;
  const faults: string[] = [];
  if (!(peak > 0.2 && peak <= 1)) faults.push(`${file}: peak ${peak}`);
  if (buffer.duration < shortest || buffer.duration > longest)
    faults.push(`${file}: ${buffer.duration} s long`);
  if (start > latest_start) faults.push(`${file}: begins after ${start} s`);
  return faults;
}

test('every sound that the engine and the models name is heard in time', async () => {
  const files = [...needed_files()];
  expect(files.length).toBeGreaterThan(100);
  expect((await Promise.all(files.map(faults_of))).flat()).toEqual([]);
});

test('the theme of the first battle loops without a gap or a click', async () => {
  const theme = await decode('music/Battle_Theme_1');
  expect(theme.duration).toBeGreaterThan(60);
  const samples = theme.getChannelData(0);
  const at = (i: number) => samples[(i + samples.length) % samples.length];
  const loudness = (from: number, to: number) => {
    let sum = 0;
    for (let i = from; i < to; i++) sum += at(i) ** 2;
    return Math.sqrt(sum / (to - from));
  };
  expect(loudness(-480, 0)).toBeGreaterThan(loudness(-9600, 0) / 4);
  expect(loudness(0, 480)).toBeGreaterThan(loudness(0, 9600) / 4);

  // Drums begin at bar lines, so the wave bends there; at the seam it may bend no more than at an average bar line.
  const sharpest_bend = (middle: number) => {
    let sharpest = 0;
    for (let i = middle - 300; i < middle + 300; i++) {
      sharpest = Math.max(sharpest, Math.abs(at(i - 1) - 2 * at(i) + at(i + 1)));
    }
    return sharpest;
  };
  const bars = Array.from({ length: BARS }, (_, bar) =>
    sharpest_bend(Math.round((bar * samples.length) / BARS)),
  );
  expect(bars[0]).toBeLessThan(bars.reduce((sum, bend) => sum + bend) / BARS);
});
