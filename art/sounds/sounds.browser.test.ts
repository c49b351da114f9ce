// Checks the finished sounds as the app hears them. Every sound that the engine and the models name must exist and be
// heard in time, and the first battle's theme must loop without a seam.
import { expect, test } from 'vitest';
import type { Frame } from '../../src/engine/resources/animation_data.ts';
import { read_data_file } from '../../src/engine/resources/read_data_file.ts';
import { named_sounds, sound_sources } from '../../src/engine/sound/sound_ids.ts';
import { FRAME } from '../sound_tools/frames.ts';
import { played_at } from '../sound_tools/heard_in_battle.ts';
import type { ModelFacts } from '../tools/model_facts.ts';

const GROUNDS = ['grass', 'snow'].map((stepSound) => ({ stepSound, horseSound: 'trava' }));
const STEPS = ['step', 'step1', 'step2', 'step3', 'step4'];

/** Limits for sounds, by the start of their path; the first line that fits counts. Times are in seconds. */
const LIMITS: [path: string, shortest: number, longest: number, latest_start: number][] = [
  ['step/', 0.1, 0.7, 0.01],
  ['udar', 0.15, 2, 0.01],
  ['fall/', 0.3, 2.5, 0.01],
  ['', 0.15, 4.5, 0.15],
];

const BARS = 40;

const models = import.meta.glob<ModelFacts>('../models/*/facts.json', { eager: true, import: 'default' });
/** Only their names are needed: the programs that paint the spells don't run in a browser. */
const spells = import.meta.glob(['../spells/*.ts', '!../spells/*.test.ts'], { query: '?url' });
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

test('every sound that the engine, the models and the spells name is heard in time', async () => {
  const files = [...new Set([...needed_files(), ...cues.keys()])];
  expect(files.length).toBeGreaterThan(100);
  expect((await Promise.all(files.map(faults_of))).flat()).toEqual([]);
});

interface Cue {
  /** Percent of full volume. */
  volume: number;
  /** Frames until the next visible moment of the attack: the arrow leaves, or the blow or the spell lands. */
  time?: number;
}

const is_attack = (sound: unknown) => /^(attack|cast|magic)\//.test(String(sound));

/** Returns, for each sound file, how the figures and the spells on the field play it. */
async function cues_of_figures(): Promise<Map<string, Cue[]>> {
  const names = [
    ...Object.keys(models).map((path) => path.split('/').at(-2)),
    ...Object.keys(spells).map((path) => path.split('/').at(-1)!.replace('.ts', '')),
  ];
  const texts = await Promise.all(
    names.map(async (name) => (await fetch(`/i/anim_data40/${name}.js`)).text()),
  );
  const cues = new Map<string, Cue[]>();
  for (const { table, value } of texts.flatMap(read_data_file)) {
    if (table !== 'anim') continue;
    for (const sequence of Object.values(value as Record<string, Frame[]>)) {
      sequence.forEach((frame, at) => {
        if (!frame.sound) return;
        const later = sequence.slice(at + 1);
        const next = later.findIndex(({ attacker, sound }) => attacker || sound === 'attack/arrow');
        const [{ file, volumedef }] = sound_sources(frame.sound, GROUNDS[0]);
        const volume = ((frame.sound_vol ?? 100) * volumedef) / 100;
        cues.set(file, [...(cues.get(file) ?? []), { volume, time: next < 0 ? undefined : next + 1 }]);
      });
    }
  }
  return cues;
}

const middle = (values: number[]) => values.toSorted((one, other) => one - other)[values.length >> 1];
const cues = await cues_of_figures();

test('files are levelled for the volume at which most figures play them', () => {
  expect(cues.size).toBeGreaterThan(80);
  const wrong = [...cues]
    .map(([file, list]) => ({ file, played: middle(list.map(({ volume }) => volume)) }))
    .filter(({ file, played }) => Math.abs(20 * Math.log10(played / played_at(file))) > 3.1);
  expect(wrong).toEqual([]);
});

/** Returns the time at which the loudest hundredth of a second is over, in seconds. */
async function loudest_moment(file: string): Promise<number> {
  const buffer = await decode(file);
  const size = buffer.sampleRate / 100;
  const samples = buffer.getChannelData(0);
  const power = (from: number) => samples.subarray(from, from + size).reduce((sum, x) => sum + x * x, 0);
  const powers = Array.from({ length: samples.length / size }, (_, part) => power(part * size));
  return (powers.indexOf(Math.max(...powers)) + 1) / 100;
}

test('an attack or a spell is loudest before its blow is seen to land', async () => {
  const late: string[] = [];
  for (const [file, list] of cues) {
    const times = list.flatMap(({ time }) => time ?? []);
    if (!is_attack(file) || !times.length) continue;
    const loudest = await loudest_moment(file);
    const lands = middle(times) * FRAME;
    if (loudest > lands + FRAME) late.push(`${file}: loudest after ${loudest} s, lands after ${lands} s`);
  }
  expect(late).toEqual([]);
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
