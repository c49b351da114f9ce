// A round button of dyed enamel in a golden rim, with a raised golden sign on it.
import type { Canvas } from '@napi-rs/canvas';
import { lighter } from '../../tools/colour.ts';
import { type Layer, merge_layers, new_painting, paint_layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { reduce } from '../../tools/reduce.ts';
import { type CurvePoint, ellipse, outline, type Polygon } from '../../tools/shapes.ts';
import { spot } from '../../tools/strokes.ts';
import { GOLD } from './emblem_materials.ts';

/** Signs lie in a square of 48 units around the origin. */
export const SIGNS = {
  back: [
    [
      [-13, 0],
      [-1.5, -12],
      [2.5, -8],
      [-2, -3.4],
      [13.5, -3.4],
      [13.5, 3.4],
      [-2, 3.4],
      [2.5, 8],
      [-1.5, 12],
    ],
  ],
  close: [
    [
      [-10.5, -7.4],
      [-7.4, -10.5],
      [0, -3.2],
      [7.4, -10.5],
      [10.5, -7.4],
      [3.2, 0],
      [10.5, 7.4],
      [7.4, 10.5],
      [0, 3.2],
      [-7.4, 10.5],
      [-10.5, 7.4],
      [-3.2, 0],
    ],
  ],
} satisfies Record<string, Polygon[]>;

/** Returns the outline of a gear with eight teeth. */
export function gear_shape(radius: number): Polygon {
  const points = Array.from({ length: 8 }, (_, tooth) =>
    [
      [-0.32, 0.76],
      [-0.2, 1],
      [0.2, 1],
      [0.32, 0.76],
    ].map(([turn, away]): CurvePoint => {
      const angle = ((tooth + turn) / 8) * Math.PI * 2;
      return [Math.cos(angle) * away * radius, Math.sin(angle) * away * radius, 1];
    }),
  );
  return outline(points.flat(), 2);
}

/** A circle that stays smooth at any size. */
const disc = (radius: number) => outline(ellipse(0, 0, radius).filter((_, index) => index % 3 === 0));

export function paint_medallion(
  pixels: number,
  draw_sign?: (layer: Layer) => void,
  enamel = '#2c4684',
): Canvas {
  const painting = new_painting(-24, -24, 24, 24, 12);
  paint_layer(painting, 'medallion', { shadow: 0 }, (layer) => {
    paint_piece(layer, disc(19.4), {
      material: 'leather',
      colour: enamel,
      roundness: 12,
      bulge: 0.32,
      outline: 0,
      gloss: 0.25,
      brush: 0.3,
      grain: 0,
      paint: (pen) => {
        spot(pen, 0, -14, 20, 12, lighter(enamel, 0.4, '#9fc0ff'), 0.75);
        spot(pen, 0, 16, 22, 12, '#0c1430', 0.7);
      },
    });
    paint_piece(layer, disc(22.4), {
      ...GOLD,
      holes: [disc(18.4)],
      roundness: 2.4,
      outline: 1.1,
      outline_colour: '#1b0c05',
      shadow: 0.6,
    });
    draw_sign?.(layer);
  });
  return reduce(merge_layers(painting), pixels, pixels);
}

export const raised_sign =
  (polygons: readonly Polygon[], holes: readonly Polygon[] = []) =>
  (layer: Layer) => {
    for (const polygon of polygons) {
      paint_piece(layer, polygon, {
        material: 'leather',
        colour: '#ffe6a0',
        gloss: 0.4,
        grain: 0,
        brush: 0.3,
        holes,
        roundness: 1.8,
        outline: 0.8,
        outline_colour: '#1b0c05',
        shadow: 0.7,
        shadow_blur: 0.8,
      });
    }
  };
