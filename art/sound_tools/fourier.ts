// Fast Fourier transform in place, and the convolution that uses it.
import type { Sound } from './signal.ts';

const turns = new Map<number, { cos: Float64Array; sin: Float64Array }>();

function turns_of(size: number) {
  let table = turns.get(size);
  if (!table) {
    table = { cos: new Float64Array(size / 2), sin: new Float64Array(size / 2) };
    for (let i = 0; i < size / 2; i++) {
      table.cos[i] = Math.cos((2 * Math.PI * i) / size);
      table.sin[i] = Math.sin((2 * Math.PI * i) / size);
    }
    turns.set(size, table);
  }
  return table;
}

/**
 * Transforms in place. The length of the arrays must be a power of two. To transform back, swap the two arrays, then
 * divide by their length.
 */
export function transform(real: Float64Array, imaginary: Float64Array) {
  const size = real.length;
  for (let i = 1, j = 0; i < size; i++) {
    let bit = size >> 1;
    for (; j & bit; bit >>= 1) j ^= bit;
    j ^= bit;
    if (i < j) {
      const r = real[i];
      real[i] = real[j];
      real[j] = r;
      const m = imaginary[i];
      imaginary[i] = imaginary[j];
      imaginary[j] = m;
    }
  }
  const { cos, sin } = turns_of(size);
  for (let half = 1; half < size; half *= 2) {
    const step = size / (2 * half);
    for (let start = 0; start < size; start += 2 * half) {
      for (let k = 0, at = start; k < half; k++, at++) {
        const c = cos[k * step];
        const s = sin[k * step];
        const far = at + half;
        const r = real[far] * c + imaginary[far] * s;
        const m = imaginary[far] * c - real[far] * s;
        real[far] = real[at] - r;
        imaginary[far] = imaginary[at] - m;
        real[at] += r;
        imaginary[at] += m;
      }
    }
  }
}

/**
 * Convolves one sound with two impulse responses of equal length at once. Both results are
 * `sound.length + left.length - 1` long.
 */
export function fold(sound: Sound, [left, right]: readonly [Sound, Sound]): [Sound, Sound] {
  let size = 1024;
  while (size < 2 * left.length) size *= 2;
  const block = size - left.length + 1;
  const answer_real = new Float64Array(size);
  const answer_imaginary = new Float64Array(size);
  answer_real.set(left);
  answer_imaginary.set(right);
  transform(answer_real, answer_imaginary);
  const length = sound.length + left.length - 1;
  const result: [Sound, Sound] = [new Float32Array(length), new Float32Array(length)];
  for (let start = 0; start < sound.length; start += block) {
    const real = new Float64Array(size);
    const imaginary = new Float64Array(size);
    real.set(sound.subarray(start, start + block));
    transform(real, imaginary);
    for (let i = 0; i < size; i++) {
      const r = real[i] * answer_real[i] - imaginary[i] * answer_imaginary[i];
      imaginary[i] = real[i] * answer_imaginary[i] + imaginary[i] * answer_real[i];
      real[i] = r;
    }
    transform(imaginary, real);
    const end = Math.min(size, length - start);
    for (let i = 0; i < end; i++) {
      result[0][start + i] += real[i] / size;
      result[1][start + i] += imaginary[i] / size;
    }
  }
  return result;
}
