// Small growth: tufts of grass, and holly under the snow.
import { type Colour, mix } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import { type CurvePoint, ellipse, tube } from '../../tools/shapes.ts';
import { paint_shrub } from './foliage.ts';
import { paint_drift, paint_snow_cap } from './snow.ts';

/**
 * Grows small plants as pieces painted straight onto a layer that the caller hands in, so nothing
 * is returned. Shapes vary through a random generator made afresh from the seed in each call, and
 * the numbers are drawn in a fixed order, which makes a tuft or bush repeatable. A tuft is worked
 * out in full before its first blade is painted, because the blades must be sorted. Holly is built
 * from back to front: shrub, berries, snow.
 */
export interface TuftWishes {
  blades?: number;
  length?: number;
  /** Blades in the light and in the shade. */
  colours?: readonly [Colour, Colour];
}

/** Paints tapered blades that grow from one foot, the outer ones behind. */
export function paint_tuft(layer: Layer, x: number, y: number, seed: number, wishes: TuftWishes = {}) {
  const { blades = 22, length = 24, colours = ['#e3c884', '#7c6a3c'] } = wishes;
  const random = seeded_random(Math.imul(seed, 0x9e3779b1));
  const grown = Array.from({ length: blades }, (_, index) => {
    // Spreads the blades evenly and then jitters them by up to 0.15. With 22 blades the first
    // leans (0.5 / 22 - 0.5) * 1.9, about -0.91, and the last about 0.91.
    const lean = ((index + 0.5) / blades - 0.5) * 1.9 + (random() - 0.5) * 0.3;
    return { lean, long: length * (0.62 + 0.72 * random() * (1 - Math.abs(lean) * 0.3)), light: random() };
  });
  // The feet below draw further random numbers in this sorted order, so another order would also
  // move the blades.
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

/** Paints a heap of dark leaves with red berries and snow on top. */
export function paint_holly(layer: Layer, size: number, seed: number) {
  const random = seeded_random(Math.imul(seed, 0x9e3779b1));
  const unit = size / 50;
  paint_shrub(layer, 50 * unit, seed, { colours: ['#4f8458', '#23504c'], spread: 1.75, leaf_size: 6 });
  for (let bunch = 0; bunch < 9; bunch++) {
    // Rows grow downwards, so these negative angles point up: the bunches lie in an arc from about
    // 14 to 166 degrees above the foot.
    const angle = -Math.PI * (0.08 + 0.84 * random());
    const away = (14 + random() * 20) * unit;
    for (const [x, y] of [
      [-2.2, 0],
      [2.2, -0.6],
      [0.2, 3],
    ]) {
      // Only the place of the bunch grows with the unit; the radius and the spacing of its three
      // berries stay the same at any size.
      paint_piece(layer, ellipse(Math.cos(angle) * away * 1.15 + x, -6 + Math.sin(angle) * away + y, 2.4), {
        material: 'skin',
        colour: '#cf3034',
        roundness: 2.4,
        outline: 0.6,
        gloss: 0.7,
        rim: 0,
      });
    }
  }
  const caps: CurvePoint[][] = [
    [
      [-32, -24],
      [-28, -34],
      [-17, -38],
      [-10, -34],
      [-12, -28],
      [-21, -26],
      [-27, -20],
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
      [16, -34],
      [24, -37],
      [33, -30],
      [36, -22],
      [28, -24],
      [21, -28],
    ],
  ];
  // The outlines are drawn for a size of 50 and do not depend on the seed.
  for (const cap of caps) {
    paint_snow_cap(
      layer,
      cap.map(([x, y]): CurvePoint => [x * unit, y * unit]),
      6,
    );
  }
  paint_drift(layer, size, 1);
}
