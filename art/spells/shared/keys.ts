// What a frame says about a part: where it stands, how visible it is, and which picture it shows.
import type { Frame } from '../../../src/engine/resources/animation_data.ts';
import type { Matrix } from '../../tools/shapes.ts';

const round = (value: number, decimals: number) => Math.round(value * 10 ** decimals) / 10 ** decimals + 0;

/** Without a picture the part shows its own. */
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

/** Leaves everything as it is; at the end of a sequence it ends it. */
export const HOLD: Frame = [[0]];

/** Upright and unturned at a point. */
export const at = (x: number, y: number, size = 1, height = size): Matrix => [size, 0, 0, height, x, y];

/** Turned by so many degrees, clockwise on the screen. */
export function turned(degrees: number, x: number, y: number, width = 1, height = width): Matrix {
  const angle = (degrees * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  return [cos * width, sin * width, -sin * height, cos * height, x, y];
}

/** The numbers from 1 to `count`, each turned into something. */
export const each = <T>(count: number, make: (number: number) => T): T[] =>
  Array.from({ length: count }, (_, index) => make(index + 1));
