// Sea green skin over thin bones, rope, and the colours of a fox.
import type { Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { type Point, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { furrow, type Hide, on_limb, piece, skin, weather } from '../shared/greenskin.ts';

export const HIDE: Hide = { colour: '#66a88e', light: '#c6eab0', flush: '#b8627a' };
export const FOX = '#d8682a';
export const CREAM = '#f2e2c4';
export const LEATHER = '#6e4226';
export const ROPE = '#cfae74';
export const RUST = '#8a5f4a';
export const LINE = 2.5;

/** Paints a thin limb: two knots of bone with sinews between them. */
export function thin(layer: Layer, from: Point, to: Point, girth: number, style: Partial<PieceStyle> = {}) {
  on_limb(layer, from, to, girth, () =>
    piece(
      layer,
      '-6.4,-3 0,-8 6.4,-4 6.6,4 5,12 5.8,21 4.4,32 6,39 4.4,46 -4.4,46 -6,39 -4.6,31 -6.6,21 -5,11 -7,4',
      {
        ...skin(HIDE),
        roundness: 6,
        relief_height: 3.6,
        relief_blur: 0.7,
        relief: (pen) => {
          spot(pen, 1, -1, 5, 5, RAISED, 1);
          spot(pen, 0, 41, 4.6, 4, RAISED, 0.8);
          stroke(pen, '3.4,6 3.8,20 2,36', 2.4, RAISED, 0.8);
          stroke(pen, '-3,6 -4,20 -2,36', 2.4, RAISED, 0.7);
          furrow(pen, '0.4,7 0.4,22 0,36', 2, 0.9);
        },
        paint: (pen) => {
          spot(pen, 0, -2, 7, 6, HIDE.flush, 0.55);
          spot(pen, 0, 18, 6, 12, HIDE.light, 0.4);
          weather(pen, [-5, 4, 5, 36], HIDE, 7, 4);
        },
        ...style,
      },
    ),
  );
}

export function rope(layer: Layer, points: string, width = 4.4) {
  const line = points.split(' ').map((point) => point.split(',').map(Number) as [number, number]);
  paint_piece(
    layer,
    tube(
      line.map(([x, y]) => [x, y, width] as const),
      10,
    ),
    {
      material: 'leather',
      colour: ROPE,
      roundness: width / 2,
      outline: 0.9,
      shadow: 0.5,
      relief_height: 1.8,
      relief: (pen) => {
        for (let at = -60; at < 60; at += 3)
          stroke(pen, `${at - 60},-20 ${at + 40},-120`, 1, SUNK, 0.8, [1, 1]);
      },
    },
  );
}
