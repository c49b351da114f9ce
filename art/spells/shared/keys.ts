// The records of a frame: where a part stands, how visible it is, and which picture it shows.
import type { Frame } from '../../../src/engine/resources/animation_data.ts';
import type { Matrix } from '../../tools/shapes.ts';

const round = (value: number, decimals: number) => Math.round(value * 10 ** decimals) / 10 ** decimals + 0;

/** The record of a visible part. Without `picture` the part shows its own picture. */
export function shown(part: number, matrix: Matrix, alpha?: number, picture?: number): number[] {
  const place = matrix.map((value, index) => round(value, index < 4 ? 3 : 1));
  const key = [part, ...place, 1];
  if (alpha !== undefined) key.push(alpha);
  if (picture) key.push(picture);
  return key;
}

export const hidden = (part: number): number[] => [part, 0, 0, 0, 0, 0, 0, 0];

export function frame(keys: readonly number[][], events?: Omit<Frame, number>): Frame {
  const record = [[keys.length] as [number], ...keys];
  return events ? { ...record, ...events } : record;
}

/** A frame that changes nothing. At the end of a sequence it closes the sequence. */
export const HOLD: Frame = [[0]];

/** Places something at a point, upright and unturned. */
export const at = (x: number, y: number, size = 1, height = size): Matrix => [size, 0, 0, height, x, y];

/** Places something at a point, turned by `degrees` clockwise on the screen. */
export function turned(degrees: number, x: number, y: number, width = 1, height = width): Matrix {
  const angle = (degrees * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  return [cos * width, sin * width, -sin * height, cos * height, x, y];
}

/** Calls `make` with the numbers from 1 to `count` and returns the results. */
export const each = <T>(count: number, make: (number: number) => T): T[] =>
  Array.from({ length: count }, (_, index) => make(index + 1));
