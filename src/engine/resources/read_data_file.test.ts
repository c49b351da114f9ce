import { expect, test } from 'vitest';
import { anim, razmetka, sounds, statix } from './animation_data.ts';
import { read_data_file, store_entries } from './read_data_file.ts';

const opening = `if (typeof razmetka == 'undefined') razmetka = {};
if (typeof statix == 'undefined') statix = {};
if (typeof anim == 'undefined') anim = {};
`;

test('a data file fills the four tables and runs nothing', () => {
  const model = '2014/wolfani';
  store_entries(
    read_data_file(`${opening}
statix['${model}'] = {"c_length": 1,
  "1": {"name": "a;b"}};
window.x=1;
anim['${model}'] = {"die": [0, {"0": [1], "1": [1, 0], "sound": "death/wolf"}, [[0]]]};
sounds['${model}'] = ["step", "udar"];
other.statix['${model}'] = {"c_length": 2};
razmetka['${model}'] = [3, [0, 378, -14.4, -12.25, 0, 0, 40, 30, 25],
  {"xs": 7, "ys": 8, "x": 1, "y": 2, "sdx": -3, "sdy": -4, "scale": 40}, 0];`),
  );
  expect(statix[model]).toEqual({ c_length: 1, 1: { name: 'a;b' } });
  expect(anim[model]?.die?.[1]).toEqual({ 0: [1], 1: [1, 0], sound: 'death/wolf' });
  expect(sounds[model]).toEqual(['step', 'udar']);
  expect(razmetka[model]).toEqual([
    3,
    [0, 378, -14.4, -12.25, 0, 0, 40, 30, 25],
    [1, 2, -3, -4, 0, 0, 40, 7, 8, 0],
    0,
  ]);
  expect('x' in globalThis).toBe(false);
});

test.each([
  ['an error page', '<!doctype html><title>Not found</title>'],
  ['no entries', opening],
  ['a cut file', `statix['a'] = {"c_length": 1};\nanim['a'] = {"die": [0, [[7`],
  ['an empty skeleton', `statix['a'] = {};`],
  ['a skeleton without its last part', `statix['a'] = {"c_length": 2, "1": {"name": "all"}};`],
  ['no JSON', `statix['a'] = make_skeleton();`],
])('%s is no data file', (_, text) => {
  expect(() => read_data_file(text)).toThrow();
});
