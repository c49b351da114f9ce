import { expect, it } from 'vitest';
import { getHexColor, getrot, to6hex } from './colour_and_angle.ts';

it('writes colours in six digits', () => {
  expect([0, 255, 0xffffff].map(to6hex)).toEqual(['000000', '0000ff', 'ffffff']);
  expect([-1, 0x1234567, 12.9].map(getHexColor)).toEqual(['#ffffff', '#234567', '#00000c']);
});

it.each([
  [1, 0, -90],
  [0, 1, 0],
  [-1, 0, 90],
  [1, 1, 90],
])('turns the vector (%i, %i) into %i degrees', (x, y, degrees) => {
  expect(getrot(x, y)).toBeCloseTo(degrees);
  expect(getrot(0, 0)).toBeNaN();
});
