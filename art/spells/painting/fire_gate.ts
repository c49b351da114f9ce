// A round gate in the ground: a ring of black stones with horns, around a shaft in which fire whirls.
import { flames } from '../../models/shared/flames.ts';
import { type Colour, mix } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { layered_noise, seeded_random } from '../../tools/random.ts';
import { ellipse, type Point, type Polygon, type SpinePoint, tube } from '../../tools/shapes.ts';
import { fill, spot, stroke } from '../../tools/strokes.ts';
import { field } from '../shared/clouds.ts';
import { apart, between, on_ramp, type Ramp, smooth } from '../shared/light.ts';
import { crack } from '../shared/prism.ts';

const FIRE: Ramp = [
  [0, '#1c0610', 1],
  [0.2, '#5a0e12', 1],
  [0.4, '#c92a0c', 1],
  [0.6, '#ff7a12', 1],
  [0.8, '#ffd040', 1],
  [1, '#fffbe0', 1],
];

/** The ring lies on the ground, so in the picture it is `FLAT` times as high as it is wide. */
const FLAT = 0.35;
const at = (angle: number, far: number, up = 0): Point => [
  Math.cos(angle) * far,
  Math.sin(angle) * far * FLAT - up,
];
const OUTER = 76;
const INNER = 53;

const stone = (layer: Layer, shape: Polygon, colour: Colour, style: Partial<PieceStyle> = {}) =>
  paint_piece(layer, shape, {
    material: 'stone',
    colour,
    roundness: 3,
    bulge: 0.7,
    outline: 1.2,
    outline_colour: '#0e0812',
    rim: 0,
    shadow: 0.5,
    ...style,
  });

/** Paints the shaft: its far wall glows, and the fire turns deep inside it. `open` runs from 0 to 1. */
function shaft(layer: Layer, open: number) {
  const half = (INNER + 4) * open;
  field(layer, [-half, -half * FLAT, half, half * FLAT], (x, y) => {
    const edge = Math.hypot(x / half, y / (half * FLAT));
    if (edge > 1) return undefined;
    // The bottom lies deeper, so its middle is lower in the picture.
    const [deep_x, deep_y] = [x / (half * 0.78), (y - half * 0.1) / (half * FLAT * 0.72)];
    const distance = Math.hypot(deep_x, deep_y);
    const angle = Math.atan2(deep_y, deep_x);
    const turn = angle + 2.6 * Math.log(distance + 0.12);
    const arms = 0.5 + 0.5 * Math.sin(turn * 3);
    const torn = layered_noise(Math.cos(turn) * 2.4 + 20, Math.sin(turn) * 2.4 + distance * 3, 3);
    const heat =
      distance < 1
        ? 0.34 + arms * 0.34 + (torn - 0.5) * 0.7 + (1 - distance) ** 2 * 0.75
        : 0.42 - (distance - 1) * 0.8 + (torn - 0.5) * 0.5;
    const [colour] = on_ramp(FIRE, between(heat));
    return [colour, 1 - smooth(0.96, 1, edge)];
  });
}

/** Paints one wedge of the ring: the side that faces the viewer, then the top with a glowing sign. */
function block(layer: Layer, index: number, count: number, lit: number) {
  const random = seeded_random(index * 31 + 7);
  const gap = 0.035;
  const from = (index / count) * Math.PI * 2 + gap;
  const to = ((index + 1) / count) * Math.PI * 2 - gap;
  const middle = (from + to) / 2;
  const outer = OUTER - 3 + random() * 6;
  const inner = INNER - 2 + random() * 5;
  const high = 4.5 + random() * 3.5;
  const top = [
    at(from, inner, high),
    at(middle, inner - 1, high),
    at(to, inner, high),
    at(to, outer, high),
    at(middle, outer + 3, high),
    at(from, outer, high),
  ];
  const depth = Math.sin(middle);
  // The wall below the top. On the near half it is the outside, on the far half the inside, which the fire lights.
  const far = depth > 0 ? outer : inner;
  const wall = [
    at(from, far, high),
    at(middle, far, high),
    at(to, far, high),
    at(to, far, -3),
    at(middle, far, -4),
    at(from, far, -3),
  ];
  stone(layer, wall, depth > 0 ? '#342a3a' : mix('#5a2420', '#ff7a1c', 0.45 * lit));
  stone(layer, top, mix('#4d4255', '#62536a', random()), {
    paint: (pen) => {
      const [x, y] = at(middle, inner, high);
      spot(pen, x, y, 17, 8, '#ff6a1c', 0.75 * lit);
      // A sign cut into every stone, hot at its bottom.
      const sign = (share: number, along: number) =>
        at(middle + along * 0.13, inner + (outer - inner) * share, high);
      const line =
        index % 3 === 0
          ? [sign(0.3, -1), sign(0.75, 0), sign(0.3, 1)]
          : index % 3 === 1
            ? [sign(0.25, 0), sign(0.5, -0.8), sign(0.5, 0.8), sign(0.8, 0)]
            : [sign(0.75, -0.9), sign(0.35, 0), sign(0.75, 0.9)];
      stroke(pen, line, 3, '#b01808', lit, [0.6, 0.6]);
      stroke(pen, line, 1.5, '#ffc040', lit, [0.5, 0.5]);
    },
  });
}

/** Paints a horn of black glass that bends over the fire and is hot at its point. */
function horn(layer: Layer, angle: number, long: number) {
  const foot = at(angle, OUTER - 6, 4);
  const way = -Math.cos(angle);
  const spine: SpinePoint[] = [
    [foot[0], foot[1] + 2, 11],
    [foot[0] - way * long * 0.2, foot[1] - long * 0.34, 9],
    [foot[0] - way * long * 0.06, foot[1] - long * 0.7, 5.6],
    [foot[0] + way * long * 0.36, foot[1] - long, 0.6],
  ];
  const tip = spine[3];
  stone(layer, tube(spine), '#3a2c46', {
    roundness: 4.5,
    gloss: 0.6,
    rim: 0.4,
    paint: (pen) => {
      spot(pen, tip[0], tip[1], long * 0.4, long * 0.5, '#ff6a18', 1);
      spot(pen, tip[0], tip[1], long * 0.2, long * 0.26, '#ffe08a', 1);
      for (const share of [0.16, 0.34, 0.52])
        stroke(
          pen,
          [
            [foot[0] - 9, foot[1] - long * share],
            [foot[0] + 9, foot[1] - long * share - way * 2],
          ],
          1.3,
          '#120a1a',
          0.8,
          [0.8, 0.8],
        );
    },
  });
}

const HORNS = [0.28, 0.98, 2.16, 2.86, 3.62, 4.28, 5.14, 5.8];

/** Paints the tongues that the whirl throws up. They are few and bend its way, so that it stays in sight. */
function fire(layer: Layer, heat: number, seed: number) {
  const random = seeded_random(seed);
  const tongues = [-43, -31, -17, 3, 19, 33, 44].map((x) => {
    const y = -INNER * FLAT * Math.sqrt(1 - (x / 56) ** 2) * 0.62 + 3;
    const high = (15 + random() * 9) * heat * (1 - Math.abs(x) / 120);
    const lean = 5 + random() * 5;
    return `${x},${y},7 ${x + lean * 0.8},${y - high * 0.3},7.4 ${x + lean * 0.2},${y - high * 0.66},4.4 ${x + lean * 1.2},${y - high},0.5`;
  });
  apart(layer, { opacity: 0.95, glows: [{ colour: '#ff7a1c', reach: 6, opacity: 0.6 }] }, (own) =>
    flames(own, tongues, 0.8),
  );
  // The roots of the flames melt into the glow.
  draw_on(layer, (pen) => spot(pen, 0, -4, 54, 9, '#ffa42c', 0.85));
}

function embers(layer: Layer, count: number, seed: number) {
  const random = seeded_random(seed);
  draw_on(layer, (pen) => {
    for (let each = 0; each < count; each++) {
      const [x, y] = [(random() * 2 - 1) * 58, 6 - random() * 38];
      const size = 0.8 + random() * 1.2;
      spot(pen, x, y, size * 2.6, size * 2.6, '#ff5a10', 0.9);
      fill(pen, ellipse(x, y, size * 0.6, size * 0.9, 0.4), '#fff0a0');
    }
  });
}

/** Paints the gate as it lies on a cell. `open` and `heat`, that of its fire, run from 0 to 1. */
export function fire_gate(layer: Layer, open: number, heat: number, seed = 3) {
  draw_on(layer, (pen) => {
    spot(pen, 0, 3, 84, 33, '#1a0a14', 0.8);
    for (let each = 0; each < 13; each++) {
      const angle = (each / 13) * Math.PI * 2 + 0.2;
      crack(pen, at(angle, OUTER - 6), at(angle + 0.12, OUTER + 7), 2, '#3a0c10', 1, seeded_random(each + 2));
    }
    fill(pen, ellipse(0, 0, INNER + 8, (INNER + 8) * FLAT), '#150a12');
  });
  shaft(layer, open);
  const count = 14;
  const order = Array.from({ length: count }, (_, index) => index).sort(
    (a, b) => Math.sin(((a + 0.5) / count) * Math.PI * 2) - Math.sin(((b + 0.5) / count) * Math.PI * 2),
  );
  const back = order.filter((index) => Math.sin(((index + 0.5) / count) * Math.PI * 2) < 0);
  for (const index of back) block(layer, index, count, heat);
  for (const angle of HORNS.filter((each) => Math.sin(each) < 0)) horn(layer, angle, 12);
  if (heat > 0.6) fire(layer, heat, seed);
  for (const index of order.filter((each) => !back.includes(each))) block(layer, index, count, heat);
  for (const angle of HORNS.filter((each) => Math.sin(each) > 0)) horn(layer, angle, 21);
  embers(layer, Math.round(14 * heat), seed + 5);
}
