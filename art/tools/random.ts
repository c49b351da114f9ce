// Seeded random numbers and smooth noise. Both give the same results every time.

export type Random = () => number;

/** Returns a source of random numbers from 0 up to 1. The same seed always gives the same numbers in the same order. */
export function seeded_random(seed: number): Random {
  let state = seed >>> 0 || 1;
  return () => {
    state ^= state << 13;
    state >>>= 0;
    state ^= state >>> 17;
    state ^= state << 5;
    state >>>= 0;
    return state / 4294967296;
  };
}

const SIDE = 256;
const lattice = (() => {
  const random = seeded_random(777);
  return Float32Array.from({ length: SIDE * SIDE }, random);
})();

/** Smooth noise from 0 to 1 with one hill or valley for each unit; repeats after 256 units. */
export function noise(x: number, y: number): number {
  const column = Math.floor(x);
  const row = Math.floor(y);
  let across = x - column;
  let down = y - row;
  across = across * across * (3 - 2 * across);
  down = down * down * (3 - 2 * down);
  const left = column & 255;
  const right = (column + 1) & 255;
  const upper = (row & 255) << 8;
  const lower = ((row + 1) & 255) << 8;
  const a = lattice[upper | left];
  const b = lattice[upper | right];
  const c = lattice[lower | left];
  const d = lattice[lower | right];
  return a + (b - a) * across + (c - a) * down + (a - b - c + d) * across * down;
}

/** Adds finer and finer layers of noise to each other. The result lies between 0 and 1. */
export function layered_noise(x: number, y: number, layers = 3): number {
  let sum = 0;
  let total = 0;
  let weight = 0.5;
  for (let layer = 0; layer < layers; layer++) {
    sum += weight * noise(x, y);
    total += weight;
    weight *= 0.5;
    x = x * 2.03 + 17.1;
    y = y * 2.03 + 5.7;
  }
  return sum / total;
}
