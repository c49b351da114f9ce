// Small growth: tufts of grass, and thorn shrubs with berries.
import { type Colour, mix } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import { type CurvePoint, ellipse, outline, type Point, type SpinePoint, tube } from '../../tools/shapes.ts';
import { paint_drift, paint_snow_cap } from './snow.ts';

export interface TuftWishes {
  blades?: number;
  length?: number;
  /** In the light and in the shade. */
  colours?: readonly [Colour, Colour];
}

/** Tapered blades from one foot, the outer ones behind. */
export function paint_tuft(layer: Layer, x: number, y: number, seed: number, wishes: TuftWishes = {}) {
  const { blades = 22, length = 24, colours = ['#e3c884', '#7c6a3c'] } = wishes;
  const random = seeded_random(Math.imul(seed, 0x9e3779b1));
  const grown = Array.from({ length: blades }, (_, index) => {
    const lean = ((index + 0.5) / blades - 0.5) * 1.9 + (random() - 0.5) * 0.3;
    return { lean, long: length * (0.62 + 0.72 * random() * (1 - Math.abs(lean) * 0.3)), light: random() };
  });
  grown.sort((a, b) => Math.abs(b.lean) - Math.abs(a.lean));
  const scale = length / 24;
  for (const { lean, long, light } of grown) {
    const foot = x + (lean * 6 + (random() - 0.5) * 6) * scale;
    const blade = tube(
      [
        [foot, y + 1, 2.8 * scale],
        [foot + Math.sin(lean * 0.6) * long * 0.5, y - long * 0.55, 2.3 * scale],
        [foot + Math.sin(lean) * long * 1.05 + 2, y - long * Math.cos(lean * 0.75), 0.3],
      ],
      6,
    );
    paint_piece(layer, blade, {
      material: 'wood',
      colour: mix(colours[1], colours[0], light),
      roundness: 1.3,
      outline: 0.55,
      outline_colour: mix(colours[1], '#1c1420', 0.6),
      shadow: 0.15,
      brush: 0,
    });
  }
}

/** A shrub of thorny twigs with leathery leaves, red berries and snow on top. */
export function paint_thorn_shrub(layer: Layer, size: number, seed: number) {
  const random = seeded_random(Math.imul(seed, 0x9e3779b1));
  const unit = size / 50;
  for (let twig = 0; twig < 26; twig++) {
    const angle = -Math.PI * (0.08 + (0.84 * twig) / 25) + (random() - 0.5) * 0.2;
    const long = (34 + random() * 22) * unit;
    const end: Point = [Math.cos(angle) * long * 1.05, -4 + Math.sin(angle) * long];
    const spine: SpinePoint[] = [
      [Math.cos(angle) * 5, -2, 3.4 * unit],
      [end[0] * 0.55 + (random() - 0.5) * 6, end[1] * 0.5, 2.4 * unit],
      [...end, 0.7],
    ];
    paint_piece(layer, tube(spine, 6), {
      material: 'wood',
      colour: random() < 0.5 ? '#6a4636' : '#52382f',
      roundness: 1.4,
      outline: 0.6,
      shadow: 0.2,
    });
  }
  const leaves = Array.from({ length: 130 }, (): Point => {
    const angle = -Math.PI * random();
    const away = random() ** 0.45 * 44 * unit;
    return [Math.cos(angle) * away * 1.12, -3 + Math.sin(angle) * away * 0.98];
  });
  leaves.sort((a, b) => a[1] - b[1]);
  for (const [x, y] of leaves) {
    const turn = -Math.PI / 2 + (x / (40 * unit)) * 0.9 + (random() - 0.5) * 1.6;
    const long = (9 + random() * 5) * unit;
    const side = (angle: number, reach: number, is_corner = 0): CurvePoint => [
      x + Math.cos(turn + angle) * long * reach,
      y + Math.sin(turn + angle) * long * reach,
      is_corner,
    ];
    const is_low = y > -14 * unit;
    paint_piece(layer, outline([[x, y, 1], side(-0.6, 0.6), side(0, 1, 1), side(0.6, 0.6)], 5), {
      material: 'cloth',
      colour: mix(
        random() < 0.72 ? '#3f6f56' : '#9a5a36',
        is_low ? '#1c3040' : '#6f9a5a',
        is_low ? 0.45 : random() * 0.35,
      ),
      roundness: 2.5,
      outline: 0.5,
      shadow: 0.3,
      shadow_blur: 0.6,
      brush: 0,
      grain: 0,
    });
  }
  for (let berry = 0; berry < 13; berry++) {
    const angle = -Math.PI * random();
    const away = (18 + random() * 22) * unit;
    paint_piece(layer, ellipse(Math.cos(angle) * away, -6 + Math.sin(angle) * away * 0.85, 2.5), {
      material: 'skin',
      colour: '#c62f33',
      roundness: 2.4,
      outline: 0.6,
      gloss: 0.7,
      rim: 0,
    });
  }
  const caps: CurvePoint[][] = [
    [
      [-36, -28],
      [-31, -39],
      [-18, -42],
      [-12, -37],
      [-14, -30],
      [-24, -27],
      [-30, -23],
    ],
    [
      [-14, -44],
      [-4, -53],
      [10, -53],
      [20, -46],
      [17, -39],
      [8, -42],
      [1, -37],
      [-7, -41],
    ],
    [
      [21, -33],
      [30, -39],
      [40, -31],
      [43, -23],
      [34, -25],
      [27, -28],
    ],
  ];
  for (const cap of caps) {
    paint_snow_cap(
      layer,
      cap.map(([x, y]): CurvePoint => [x * unit, y * unit]),
      6,
    );
  }
  paint_drift(layer, size, 1);
}
