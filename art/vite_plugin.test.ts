import { expect, test } from 'vitest';
import { path_of } from './vite_plugin.ts';

test.each([
  ['/i/png40/a%20b.png?v=6', '/i/png40/a b.png'],
  ['/%', undefined],
  ['/i/png40/%00.png', undefined],
])('%s', (address, path) => {
  expect(path_of(address)).toBe(path);
});
