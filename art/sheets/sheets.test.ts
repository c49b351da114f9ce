import { createCanvas } from '@napi-rs/canvas';
import { describe, expect, test } from 'vitest';
import { read_made_figure } from '../tools/made_figure.ts';

type Row = number[];
/** Rectangles that are built into older clients and servers: x, y, offset x, offset y, width, height. */
const FIXED: Record<string, Record<number, Row>> = {
  land_snow: { 1: [0, 0, -124.35, -64.7, 326, 179], 38: [0, 757, -96.5, -154.95, 201, 164] },
  land_grass: {
    1: [0, 1815, -29.3, -31.4, 70, 46],
    5: [0, 0, -203.3, -86, 531, 221],
    26: [0, 1368, -67.6, -127.9, 134, 152],
    45: [289, 669, -115, -148.95, 201, 161],
  },
  war_images: {
    3: [256, 121, 0, 0, 90, 90],
    14: [358, 0, -65, -60.05, 130, 120],
    19: [383, 184, -17.85, 0, 36, 80],
    27: [428, 251, 0, 0, -1, -1],
  },
  effs_demo: { 14: [748, 2125, -16.4, -34.4, 34, 77] },
};

describe.each(Object.keys(FIXED))('%s', async (name) => {
  const { markup, atlas, sequences } = await read_made_figure(name);
  const rows = markup
    .slice(1)
    .map((row, at) => ({ index: at + 1, row: row as Row }))
    .filter(({ row }) => row && row[7] > 0);

  test('keeps its fixed rectangles', () => {
    for (const [index, fixed] of Object.entries(FIXED[name])) {
      const [x, y, left, top, , , , width, height] = markup[Number(index)] as Row;
      expect([x, y, left, top, width, height]).toEqual(fixed);
    }
  });

  test('shows something in each rectangle, and no rectangle reaches into another', () => {
    const canvas = createCanvas(atlas.width, atlas.height);
    const pen = canvas.getContext('2d');
    pen.drawImage(atlas, 0, 0);
    const owner = new Uint16Array(atlas.width * atlas.height);
    for (const { index, row } of rows) {
      const [x, y, , , , , , width, height] = row;
      expect(x + width <= atlas.width && y + height <= atlas.height, `${index} lies inside`).toBe(true);
      for (let line = y; line < y + height; line++) {
        const taken = owner.subarray(line * atlas.width + x, line * atlas.width + x + width);
        expect(taken.find(Boolean), `${index} overlaps`).toBeUndefined();
        taken.fill(index);
      }
      const { data } = pen.getImageData(x, y, width, height);
      const painted = data.filter((value, at) => at % 4 === 3 && value > 20).length;
      expect(painted, `${index} is painted`).toBeGreaterThan(width * height * 0.04);
    }
  });

  test('has every picture that a frame shows', () => {
    const shown = Object.values(sequences ?? {}).flatMap((sequence) =>
      (sequence ?? []).flatMap((frame) => (Array.isArray(frame) ? frame.slice(1).map((key) => key[9]) : [])),
    );
    const indices = new Set(rows.map(({ index }) => index));
    expect(shown.filter((picture) => picture && !indices.has(picture))).toEqual([]);
  });
});
