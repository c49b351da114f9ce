import { describe, expect, test } from 'vitest';
import { pose_model } from '../../src/engine/figures/model_pose.ts';
import type { Frame } from '../../src/engine/resources/animation_data.ts';
import { type MadeFigure, read_made_figure } from '../tools/made_figure.ts';

type Row = number[];
interface Known {
  /** Length of the main sequence, and the frame of its hit. */
  frames: number;
  hit?: number;
  /** Pictures with a fixed rectangle: x, y, offset x, offset y, width, height. */
  rows?: Record<number, Row>;
}

const SPELLS: Record<string, Known> = {
  icebolt: {
    frames: 17,
    hit: 6,
    rows: {
      3: [206, 0, -29.1, -108.45, 64, 213],
      11: [166, 421, -20.75, -14.45, 51, 30],
      20: [0, 233, -110.75, -23.45, 235, 41],
    },
  },
  stonespikes: {
    frames: 22,
    hit: 6,
    rows: { 6: [197, 415, 77.8, -55.6, 1, 1], 11: [110, 0, -54.2, -181.6, 110, 162] },
  },
  magicfist: {
    frames: 29,
    hit: 21,
    rows: { 1: [48, 45, -21.9, -8.8, 44, 14], 3: [0, 0, -20.75, -28.4, 42, 58] },
  },
  dispel: { frames: 19, hit: 16, rows: { 14: [44, 33, 3.05, -6.35, 44, 15] } },
  swarm: {
    frames: 57,
    hit: 33,
    rows: {
      1: [414, 96, -4.45, -66.85, 46, 45],
      24: [299, 0, -85.1, 16.7, 50, 49],
      275: [384, 383, -9.05, -48.4, 32, 32],
    },
  },
  setsnares: {
    frames: 16,
    rows: { 4: [745, 114, -13.6, -58.1, 28, 128], 13: [511, 0, -89.15, -20.05, 178, 96] },
  },
  demongate: { frames: 11, rows: { 13: [0, 0, -83.85, -58.55, 168, 109] } },
  bless: { frames: 28, hit: 10 },
  blind: { frames: 32, hit: 15 },
  curse: { frames: 30, hit: 8 },
  fast: { frames: 27, hit: 9 },
  fireball: { frames: 50, hit: 21 },
  frenzy: { frames: 28, hit: 10 },
  lighting: { frames: 21, hit: 7 },
  slow: { frames: 30, hit: 7 },
  stoneskin: { frames: 28, hit: 10 },
  suffering: { frames: 31, hit: 6 },
  teleport: { frames: 28, hit: 13 },
};

const visible = (figure: MadeFigure, choice = {}) =>
  pose_model(figure, choice).filter(({ picture }) => (figure.markup[picture] as Row)[7] > 1);

describe.each(Object.entries(SPELLS))('%s', async (name, { frames, hit, rows = {} }) => {
  const figure = await read_made_figure(name);
  const sequence = name === 'demongate' ? 'cast' : 'magic';
  const records = figure.sequences[sequence]!.slice(1) as Frame[];

  test('keeps its fixed rectangles', () => {
    const found = Object.keys(rows).map((index) => {
      const [x, y, left, top, , , , width, height] = figure.markup[Number(index)] as Row;
      return [x, y, left, top, width, height];
    });
    expect(found).toEqual(Object.values(rows));
  });

  test('hits once, in time', () => {
    expect(records).toHaveLength(frames);
    expect(records.flatMap((frame, index) => (frame.attacker ? [index + 1] : []))).toEqual(hit ? [hit] : []);
  });

  test('is seen only while it plays', () => {
    expect(visible(figure)).toEqual([]);
    expect(visible(figure, { sequence, frame: hit ?? 5 })).not.toEqual([]);
    const stays = name === 'setsnares' || name === 'demongate';
    expect(visible(figure, { sequence, frame: frames }).length > 0).toBe(stays);
  });

  test('never shows one picture in two parts: the battle has one node for it', () => {
    for (let frame = 1; frame <= frames; frame++) {
      const shown = visible(figure, { sequence, frame }).map(({ picture }) => picture);
      expect(new Set(shown).size).toBe(shown.length);
    }
  });
});
