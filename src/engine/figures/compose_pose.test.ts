import { describe, expect, test } from 'vitest';
import type { AtlasMarkup, Skeleton, SkeletonPart } from '../resources/animation_data.ts';
import { pose_model } from './model_pose.ts';
import { stone_skeleton } from './rest_pose.ts';

const part = (name: string, parent: number, changes: Partial<SkeletonPart> = {}): SkeletonPart => ({
  ...{ name, parent, a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0, sdx: 0, sdy: 0 },
  ...{ bxscale: 100, byscale: 100, _visible: 1, _alpha: 100 },
  ...changes,
});

const cos = Math.cos(Math.PI / 6);
const skeleton: Skeleton = {
  4: part('image_mc', 0, { a: 0.4, d: 0.4, bxscale: 40, byscale: 40 }),
  3: part('all', 4, { a: 0.95, d: 0.95, tx: -1.3, ty: 3.2, bxscale: 95, byscale: 95 }),
  2: part('head', 3, { a: cos, b: 0.5, c: -0.5, d: cos, tx: 10, ty: -20, sdx: -13, sdy: -23.55 }),
  1: part('eye', 2, { _alpha: 50 }),
  c_length: 4,
  depths: [4, 4, 3, 2, 1],
  nano_arts: { w: [[0, 1, 0]] },
  walkspeed: 1,
  obj_scale: 40,
};
const picture = (sdx: number, sdy: number, scale = 0, factor?: number) => [
  ...[0, 0, sdx, sdy, scale, scale, 40, 10, 10],
  ...(factor ? [factor] : []),
];
const markup: AtlasMarkup = [
  6,
  picture(0, 0),
  picture(-13, -23.55),
  0,
  0,
  picture(-5, -6, 38),
  picture(1, 2),
];

const shown = (frame: number[][], arts = {}, atlas = markup) => {
  const sequences = { change: [0, [[frame.length], ...frame]] as never };
  return pose_model({ skeleton, sequences, markup: atlas }, { sequence: 'change', arts }).map(
    ({ picture, alpha, matrix: { a, b, c, d, tx, ty } }) => ({
      picture,
      alpha,
      matrix: [a, b, c, d, tx, ty].map((value) => Math.round(value * 1000) / 1000),
    }),
  );
};

describe('a composed pose', () => {
  test('stands pictures on their joints at stored size', () => {
    const [head] = shown([]);
    expect(head).toEqual({ picture: 2, alpha: 1, matrix: [0.866, 0.5, -0.5, 0.866, 3.797, -33.215] });
  });

  const head_shows = (image: number) => [2, 1, 0, 0, 1, 10, -20, 1, 60, image];
  test.each([
    ['a replacement picture hides the parts on it', [head_shows(5)], { w: 1 }, [[5, 0.6, 1]]],
    ['without a scale of its own it keeps the part’s', [head_shows(6)], {}, [[6, 0.6, 1]]],
    ['a replacement that the atlas lacks draws nothing', [head_shows(9)], {}, []],
    [
      'opacity passes on to children',
      [head_shows(0)],
      { w: 1 },
      [
        [1, 0.6, 1],
        [2, 0.6, 1],
      ],
    ], // prettier-ignore
    ['a forced part stays hidden under a hidden parent', [[2, 0, 0, 0, 0, 0, 0, 0]], { w: 1 }, []],
    ['other art levels hide the part', [], { w: 2 }, [[2, 1, 0.866]]],
  ])('%s', (_, frame, arts, expected) => {
    expect(shown(frame, arts).map(({ picture, alpha, matrix }) => [picture, alpha, matrix[0]])).toEqual(
      expected,
    );
  });
});

test.each([
  [6, 8, 'stone3'],
  [6, 6, 'stone1'],
  [1, 8, 'stone1'],
])('of %i kinds of stone, number %i is %s', (numstones, attach_stone, expected) => {
  const stones = ['stone3', 'stone1'].flatMap((name) => [
    part('picture', 0),
    part('group', 0),
    part(name, 0),
  ]);
  const terrain = { ...skeleton, ...Object.fromEntries(stones.map((stone, index) => [index + 1, stone])) };
  const stone = stone_skeleton({ ...terrain, c_length: 6, numstones }, attach_stone, 0.5);
  expect(stone).toMatchObject({ 1: { name: expected, parent: 0 }, 3: { parent: 2 }, obj_scale: 200 });
  expect(stone[3].curframe).toBe(expected === 'stone3' ? 1 : 4);
});
