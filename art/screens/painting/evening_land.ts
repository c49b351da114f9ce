// The land behind the menus: a road that leads to a castle in front of the low sun, mountains on both sides, and an
// army in ranks beside the road. The ground is computed as a height for each place, and the picture column by column.
import { noise } from '../../tools/random.ts';
import type { Picture } from './brush_filter.ts';
import { paint_castle } from './castle.ts';
import { blend, clamp, soft_step, type Tone } from './metal_relief.ts';

export interface View {
  width: number;
  height: number;
  /** Height of the horizon as a share of the picture, from the foot. */
  horizon: number;
  /** Distance of the eye from the picture, in heights of the picture. A larger one shows less land, but larger. */
  focus: number;
}

/** Where the eye stands. */
export const EYE = { height: 2.1, depth: -1 };
const FAR = 420;
const CASTLE_DEPTH = 104;
const SUN_HEIGHT = 0.075;

/** Returns layered noise from 0 to 1. Each layer is turned, so that no direction shows. */
export function clouds(x: number, y: number, layers: number): number {
  let sum = 0;
  let total = 0;
  let weight = 0.5;
  for (let layer = 0; layer < layers; layer++) {
    sum += weight * noise(x, y);
    total += weight;
    weight *= 0.5;
    [x, y] = [(0.8 * x - 0.6 * y) * 2.03, (0.6 * x + 0.8 * y) * 2.03];
  }
  return sum / total;
}

/** Returns the noise for mountains: sharp crests with finer crests on their flanks. */
function crests(x: number, y: number, layers: number): number {
  let sum = 0;
  let total = 0;
  let weight = 0.5;
  let room = 1;
  for (let layer = 0; layer < layers; layer++) {
    const crest = (1 - Math.abs(noise(x, y) * 2 - 1)) ** 2;
    sum += weight * crest * room;
    total += weight;
    room = clamp(crest * 1.5);
    weight *= 0.5;
    [x, y] = [(0.8 * x - 0.6 * y) * 2.07, (0.6 * x + 0.8 * y) * 2.07];
  }
  return sum / total;
}

export const road_at = (depth: number) =>
  1.5 * Math.sin(depth * 0.085 + 0.4) * soft_step(3, 30, depth) +
  2.2 * Math.sin(depth * 0.031) * soft_step(20, 70, depth);

export function ground_height(x: number, depth: number, layers: number): number {
  const aside = Math.abs(x);
  let height = 1.1 * (clouds(x * 0.16 + 3, depth * 0.16 + 3, Math.min(4, layers)) - 0.5);
  height *= soft_step(0.8, 5, Math.abs(x - road_at(depth)));
  height += soft_step(5, 34, aside) * 3.4 * clouds(x * 0.05 + 9, depth * 0.05 + 9, 3);
  const near_range = soft_step(14, 95, aside - depth * 0.06) * soft_step(25, 110, depth);
  if (near_range > 0)
    height += near_range * (62 * crests(x * 0.0125 + 2.7, depth * 0.0125 + 0.4, layers) + 6);
  const far_range = soft_step(150, 300, depth) * soft_step(20, 130, aside + 8);
  if (far_range > 0) height += far_range * 46 * crests(x * 0.0105 + 7.1, depth * 0.0105 + 3, layers);
  // the hill of the castle
  return height + 7.5 * Math.exp(-(x * x + (depth - CASTLE_DEPTH) ** 2) * 0.0016);
}

/**
 * Returns the colour of the sky. `x` and `y` are measured from the middle of the horizon, in heights of the picture,
 * with y upwards.
 */
function sky_tone(x: number, y: number, focus: number): Tone {
  const sun_y = y - SUN_HEIGHT * focus;
  const away = Math.hypot(x * 0.85, sun_y);
  const up = clamp(y / 0.62);
  const aside = Math.abs(x);
  let colour = blend([0.95, 0.5, 0.26], [0.25, 0.21, 0.38], soft_step(0, 0.34, up + aside * 0.2));
  colour = blend(colour, [0.04, 0.085, 0.19], soft_step(0.2, 0.92, up + aside * 0.12));
  const core = 0.9 * Math.exp(-away * 9);
  const halo = 0.42 * Math.exp(-away * 3.2);
  colour = [
    colour[0] + core + 0.9 * halo,
    colour[1] + 0.82 * core + 0.45 * halo,
    colour[2] + 0.5 * core + 0.2 * halo,
  ];

  const at_x = x * 1.5;
  const at_y = y * 4.2 + 0.3 / (Math.max(y, -0.1) + 0.28);
  const drift = clouds(at_x * 1.3 + 7, at_y * 1.3 + 7, 4);
  const cloud_x = at_x * 1.9 + drift * 1.5;
  const cloud_y = at_y * 1.9 + drift * 0.8 + 31;
  const cloud = clouds(cloud_x, cloud_y, 6);
  const cover = soft_step(0.42, 0.64, cloud) * soft_step(0.02, 0.12, y);
  if (cover > 0) {
    const towards_sun = clouds(cloud_x - x * 0.22, cloud_y - sun_y * 0.22, 5);
    const light = clamp((cloud - towards_sun) * 5.5 + 0.42);
    let tone = blend(
      [0.12, 0.12, 0.25],
      blend([1, 0.56, 0.34], [0.6, 0.33, 0.43], soft_step(0.05, 0.55, away)),
      light,
    );
    tone = blend(tone, [1, 0.8, 0.52], light * Math.exp(-away * 4) * 0.9);
    colour = blend(colour, tone, cover * 0.88);
  }
  const beams = soft_step(0.45, 0.8, clouds(Math.atan2(x, sun_y) * 5 + 20, 1.7, 4));
  const beam = beams * Math.exp(-away * 2.8) * 0.2 * soft_step(-0.01, 0.06, y);
  return [colour[0] + beam, colour[1] + 0.62 * beam, colour[2] + 0.32 * beam];
}

/** Returns the colour that the distance lays over everything. */
export function haze_at(x: number, y: number): Tone {
  const away = Math.hypot(x * 0.8, (y - 0.06) * 0.8);
  return blend([0.4, 0.29, 0.44], [1, 0.66, 0.38], Math.exp(-away * 3.4));
}

function ground_tone(x: number, y: number, focus: number, distance: number): Tone {
  const place_x = (x / focus) * distance;
  const depth = EYE.depth + distance;
  const step = 0.005 * distance + 0.006;
  const layers = distance < 60 ? 5 : 6;
  const height = ground_height(place_x, depth, layers);
  const slope_x = (height - ground_height(place_x + step, depth, layers)) / step;
  const slope_depth = (height - ground_height(place_x, depth + step, layers)) / step;
  const steep = Math.hypot(slope_x, 1, slope_depth);
  const normal = [slope_x / steep, 1 / steep, slope_depth / steep];
  // the light comes out of the valley in the middle
  const light = [-place_x * 0.9 - 4 * Math.sign(place_x), 22, 96 - depth * 0.1];
  const light_length = Math.hypot(...light);
  const lit = clamp((normal[0] * light[0] + normal[1] * light[1] + normal[2] * light[2]) / light_length);

  const blades = clouds(place_x * 2.6, depth * 1.2, 5);
  const patches = clouds(place_x * 0.7, depth * 0.7, 4);
  const tufts = 0.6 + 0.8 * soft_step(0.35, 0.7, clouds(place_x * 9, depth * 3, 3));
  let own = blend([0.03, 0.075, 0.085], [0.16, 0.19, 0.095], blades * 0.7 + patches * 0.4);
  own = [own[0] * tufts, own[1] * tufts, own[2] * tufts];
  const rocky = soft_step(6, 13, height + patches * 4);
  if (rocky > 0) {
    own = blend(
      own,
      blend([0.15, 0.14, 0.22], [0.34, 0.28, 0.34], clouds(place_x * 0.35, depth * 0.35, 5)),
      rocky,
    );
    const snow =
      soft_step(13, 24, height + (normal[1] - 0.6) * 16 + patches * 6) * soft_step(0.3, 0.6, normal[1]);
    own = blend(own, [0.88, 0.84, 0.98], snow);
  }
  const from_road = Math.abs(place_x - road_at(depth));
  const ragged = clouds(place_x * 1.7, depth * 1.7, 4) * 0.9;
  const on_road =
    soft_step(1.55 + ragged, 0.95 + ragged * 0.6, from_road) * (1 - rocky) * soft_step(100, 80, depth);
  if (on_road > 0) {
    const ruts = 1 - 0.52 * soft_step(0.16, 0, Math.abs(from_road - 0.62));
    const sand = blend([0.13, 0.125, 0.15], [0.33, 0.29, 0.29], clouds(place_x * 3.5, depth * 1.6, 5));
    own = blend(own, [sand[0] * ruts, sand[1] * ruts, sand[2] * ruts], on_road);
  }

  const aside = Math.abs(x);
  const view_length = Math.hypot(x, y, focus);
  const facing = -(normal[0] * x + normal[1] * y + normal[2] * focus) / view_length;
  const glow = clamp(1 - facing) ** 3 * 0.9 * 0.9 * Math.exp(-aside * 1.5);
  const sun = lit * (0.35 + 0.95 * Math.exp(-aside * 1.4)) + glow;
  const up = normal[1] * 0.6;
  const air = blend([0.22, 0.26, 0.46], [0.46, 0.34, 0.42], up);
  const shine = on_road * 0.3 * Math.exp(-aside * 3) * soft_step(9, 60, distance);
  const near = 0.62 + 0.38 * soft_step(2, 26, distance);
  const colour: Tone = [
    (own[0] * (air[0] * 0.9 + 1.9 * sun) + shine) * near,
    (own[1] * (air[1] * 0.9 + 1.02 * sun) + 0.62 * shine) * near,
    (own[2] * (air[2] * 0.9 + 0.5 * sun) + 0.33 * shine) * near,
  ];
  const fog = 1 - Math.exp(-((distance * 0.0062) ** 1.35));
  const low = Math.exp(-Math.max(height, 0) * 0.09) * soft_step(25, 110, distance) * 0.62;
  return blend(colour, haze_at(x, y), clamp(fog + low * (1 - fog), 0, 0.96));
}

interface Column {
  /** Distance of the ground in each row, counted from the foot up; 0 where the sky begins. */
  distances: Float32Array;
  /** How many rows the ground fills, with a fraction for the last one. */
  skyline: number;
}

function trace_column(x: number, rows: number, row_of: (slope: number) => number, focus: number): Column {
  const distances = new Float32Array(rows);
  let filled = 0;
  let skyline = 0;
  let last_row = 0;
  let last_distance = 0.6;
  for (let distance = 0.6; distance < FAR && filled < rows; distance *= 1.006) {
    const height = ground_height((x / focus) * distance, EYE.depth + distance, distance < 60 ? 5 : 7);
    const row = row_of(((height - EYE.height) / distance) * focus);
    skyline = Math.max(skyline, row);
    for (; filled < Math.min(rows, row); filled++) {
      const share = row > last_row ? clamp((filled - last_row) / (row - last_row)) : 1;
      distances[filled] = last_distance + (distance - last_distance) * share;
    }
    last_row = row;
    last_distance = distance;
  }
  return { distances, skyline };
}

export interface Land extends Picture {
  /** Distance of the ground in each pixel, 0 in the sky. */
  distances: Float32Array;
}

export function compute_evening_land({ width, height, horizon, focus }: View): Land {
  const colours = new Float32Array(width * height * 3);
  const distances = new Float32Array(width * height);
  for (let column = 0; column < width; column++) {
    const x = (column + 0.5 - width / 2) / height;
    const ground = trace_column(x, height, (up) => (up + horizon) * height, focus);
    for (let row = 0; row < height; row++) {
      const from_foot = height - 1 - row;
      const distance = ground.distances[from_foot];
      const covered = clamp(ground.skyline - from_foot);
      const y = 1 - (row + 0.5) / height - horizon;
      const at = row * width + column;
      distances[at] = distance;
      let colour: Tone = [0, 0, 0];
      if (covered < 1) colour = sky_tone(x, y, focus);
      if (covered > 0) colour = blend(colour, ground_tone(x, y, focus, distance), covered);
      if (!distance || distance > CASTLE_DEPTH + 1) colour = paint_castle(colour, x / focus, y / focus);
      colours.set(colour, at * 3);
    }
  }
  return { width, height, colours, distances };
}

/** Lays the glare of the sun over the whole picture, and gives the computed colours the contrast of a painting. */
export function expose({ width, height, colours }: Picture, { horizon, focus }: View) {
  const veil_tone = [1, 0.55, 0.25];
  for (let at = 0; at < width * height; at++) {
    const x = ((at % width) + 0.5 - width / 2) / height;
    const y = 1 - (Math.floor(at / width) + 0.5) / height - horizon;
    const veil = 0.11 * Math.exp(-Math.hypot(x, y - SUN_HEIGHT * focus) * 2.3);
    for (let channel = 0; channel < 3; channel++) {
      const light = colours[at * 3 + channel] + veil * veil_tone[channel];
      const value = clamp((light * (1 + 0.12 * light)) / (1 + light * 0.25));
      colours[at * 3 + channel] = value + (value * value * (3 - 2 * value) - value) * 0.3;
    }
  }
}
