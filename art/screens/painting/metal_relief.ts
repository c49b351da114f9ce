// Raised metal for arms, lettering and fittings. Each point has the colour that the surface mirrors there.
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { blur, distance_to_edge } from '../../tools/fields.ts';
import { layered_noise } from '../../tools/random.ts';
import type { Pen } from '../../tools/strokes.ts';

/** Red, green and blue from 0 to 1. */
export type Tone = [red: number, green: number, blue: number];
export type Metal = 'gold' | 'silver' | 'black_iron';

const METALS: Record<Metal, readonly [dark: Tone, middle: Tone, bright: Tone]> = {
  gold: [
    [0.2, 0.075, 0.02],
    [0.8, 0.5, 0.15],
    [1, 0.93, 0.66],
  ],
  silver: [
    [0.1, 0.13, 0.19],
    [0.58, 0.64, 0.72],
    [1, 1, 1],
  ],
  black_iron: [
    [0.03, 0.04, 0.07],
    [0.2, 0.23, 0.3],
    [0.66, 0.72, 0.82],
  ],
};

export const clamp = (value: number, low = 0, high = 1) => Math.min(high, Math.max(low, value));
export const soft_step = (from: number, to: number, value: number) => {
  const t = clamp((value - from) / (to - from));
  return t * t * (3 - 2 * t);
};
export const blend = (from: Tone, to: Tone, share: number): Tone => [
  from[0] + (to[0] - from[0]) * share,
  from[1] + (to[1] - from[1]) * share,
  from[2] + (to[2] - from[2]) * share,
];
export const times = ([red, green, blue]: Tone, factor: number): Tone => [
  red * factor,
  green * factor,
  blue * factor,
];
export const tone = (hex: string): Tone => {
  const value = Number.parseInt(hex.slice(1), 16);
  return [(value >> 16) / 255, ((value >> 8) & 255) / 255, (value & 255) / 255];
};
/** Cloud-like noise around 0. */
export const uneven = (x: number, y: number, layers = 3) => layered_noise(x, y, layers) - 0.5;

/** Returns what metal shows where its surface faces (x, y, z): x to the right, y up, z to the viewer. */
export function metal_tone(metal: Metal, x: number, y: number, z: number, grain = 0): Tone {
  const length = Math.hypot(x, y, z);
  const up = y / length;
  const front = z / length;
  // the metal mirrors dark ground, a bright horizon and the sky above it
  const seen = front * up + 0.5 + grain * 0.05;
  const glint = clamp((x * -0.451 + y * 0.622 + z * 0.642) / length) ** 22;
  const light =
    soft_step(0.3, 0.52, seen) * 0.55 +
    soft_step(0.52, 0.6, seen) * 0.35 -
    soft_step(0.62, 0.86, seen) * 0.3 +
    soft_step(0.86, 1, seen) * 0.35 +
    0.14 +
    glint * 0.85;
  const [dark, middle, bright] = METALS[metal];
  return light < 0.5 ? blend(dark, middle, clamp(light * 2)) : blend(middle, bright, clamp(light * 2 - 1));
}

/** Returns the distance of each pixel to the edge of the painted shape: positive inside, negative outside. */
function signed_distance(canvas: Canvas): Float32Array {
  const { width, height } = canvas;
  const { data } = canvas.getContext('2d').getImageData(0, 0, width, height);
  const inside = Float32Array.from({ length: width * height }, (_, at) => data[at * 4 + 3] / 255);
  const outside = inside.map((value) => 1 - value);
  const to_edge = distance_to_edge(inside, width, height);
  const from_edge = distance_to_edge(outside, width, height);
  return to_edge.map((distance, at) => {
    const share = inside[at];
    if (share > 0 && share < 1) return share - 0.5;
    return distance > 0 ? distance - 0.5 : 0.5 - from_edge[at];
  });
}

/** Returns the signed distance to the edge of what `draw` paints, smoothed so that slanting edges show no steps. */
export function silhouette(width: number, height: number, draw: (pen: Pen) => void): Float32Array {
  const canvas = createCanvas(width, height);
  const pen = canvas.getContext('2d');
  pen.fillStyle = '#ffffff';
  pen.strokeStyle = '#ffffff';
  draw(pen);
  return blur(signed_distance(canvas), width, height, 0.9);
}

/** Returns the height of a rounded edge that is `width` wide. */
export const bevel = (distance: number, width: number) => {
  const t = 1 - clamp(distance / width);
  return Math.sqrt(1 - t * t) * width;
};
