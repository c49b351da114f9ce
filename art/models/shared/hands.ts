// Hands. A fist holds a grip that stands upright at the origin; put it there with `draw_within`.

import { type Colour, lighter, mix } from '../../tools/colour.ts';
import type { MaterialName } from '../../tools/materials.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';

export interface FistStyle {
  colour: Colour;
  material?: MaterialName;
}

/** Paints the block of the hand, which shows behind the grip. */
export function palm(layer: Layer, { colour, material = 'leather' }: FistStyle) {
  const shape = outline('-6,6.5 -6,-6.5 1,-7 6,-5 6,5 1,7');
  paint_piece(layer, shape, { material, colour, roundness: 5, outline: 1 });
}

/** Paints four fingers around the grip. */
export function fingers(layer: Layer, { colour, material = 'leather' }: FistStyle) {
  for (let finger = 0; finger < 4; finger++) {
    const y = 5 - finger * 3.3;
    paint_piece(
      layer,
      tube(
        [
          [-1.5, y, 3.6],
          [3, y, 4],
          [6.4, y + 0.3, 3.2],
        ],
        6,
      ),
      {
        material,
        colour: lighter(colour, 0.08),
        roundness: 2,
        outline: 0.7,
        shadow: 0.3,
        shadow_blur: 0.5,
      },
    );
  }
}

export function thumb(layer: Layer, { colour, material = 'leather' }: FistStyle) {
  paint_piece(layer, tube('-6,-4,4.4 -2,-7.5,4.2 2.5,-7.6,3.4', 6), {
    material,
    colour: lighter(colour, 0.12),
    roundness: 2.2,
    outline: 0.7,
  });
}

export function fist(layer: Layer, style: FistStyle) {
  palm(layer, style);
  fingers(layer, style);
  thumb(layer, style);
}

/**
 * Paints a fist around a pole that runs along x at the origin: back of the hand, four bent fingers, thumb over them.
 * Only the fingers of a far hand are painted.
 */
export function fist_on_pole(
  layer: Layer,
  colour: Colour,
  material: 'skin' | 'leather',
  size = 1,
  far = false,
) {
  draw_within(layer, [size, 0, 0, size, 0, 0], () => {
    const line = material === 'skin' ? '#5a2a26' : undefined;
    if (!far) {
      paint_piece(layer, outline('-8.4,-4 -6,-8.4 1,-9.4 7,-7.6 8.4,-3 7,2 -7,3'), {
        material,
        colour,
        roundness: 5,
        outline: 1,
        ...(line && { outline_colour: line }),
        relief_height: 2,
        relief: (pen) => {
          for (const x of [-5, -1.4, 2.2, 5.6]) spot(pen, x, -5.6, 2, 2.4, RAISED, 0.8);
        },
      });
    }
    for (let finger = 0; finger < 4; finger++) {
      const x = 6 - finger * 3.7;
      paint_piece(layer, tube(`${x},-5.6,3.9 ${x + 0.7},-0.6,4.5 ${x - 0.4},4.6,3.5`, 6), {
        material,
        colour: mix(lighter(colour, 0.1), material === 'skin' ? '#b84c36' : colour, 0.1),
        roundness: 2.2,
        outline: 0.7,
        ...(line && { outline_colour: line }),
        shadow: 0.3,
        shadow_blur: 0.5,
        relief_height: 1,
        relief: (pen) => stroke(pen, `${x - 2},0.8 ${x + 0.6},1.6 ${x + 3},0.8`, 0.9, SUNK, 0.7, [1, 1]),
      });
    }
    if (!far) {
      paint_piece(layer, tube('-7.4,-5,4.8 -8.6,0,4.6 -6,4.4,3.8', 6), {
        material,
        colour: lighter(colour, 0.12),
        roundness: 2.4,
        outline: 0.7,
        ...(line && { outline_colour: line }),
      });
    }
  });
}

/** Paints a bare or gloved hand around a grip that stands upright at the origin. */
export const slim_fist = (layer: Layer, colour: Colour, material: MaterialName = 'skin', size = 0.78) =>
  draw_within(layer, place(0, 0, 0, size), () => fist(layer, { colour, material }));

/** Paints a hand that points up with its fingers spread, the palm at the origin. A `spread` of 1 is a wide fan. */
export function open_hand(
  layer: Layer,
  colour: Colour,
  spread = 1,
  material: PieceStyle['material'] = 'skin',
) {
  const finger = (root: Point, angle: number, length: number, width: number, light: number) => {
    const at = (share: number, bend: number): Point => [
      root[0] + Math.sin(angle + bend) * length * share,
      root[1] - Math.cos(angle + bend) * length * share,
    ];
    const [mx, my] = at(0.5, -0.16);
    const [ex, ey] = at(1, 0.1);
    paint_piece(
      layer,
      tube(
        [
          [...root, width],
          [mx, my, width * 1.05],
          [ex, ey, width * 0.62],
        ],
        6,
      ),
      {
        material,
        colour: lighter(colour, light),
        roundness: width * 0.5,
        outline: 0.7,
        shadow: 0.3,
        shadow_blur: 0.5,
      },
    );
  };
  finger([4.4, -3.4], 0.42 * spread, 9.6, 3.2, 0);
  finger([1.8, -5], 0.16 * spread, 11.4, 3.4, 0.04);
  finger([-1.2, -5], -0.14 * spread, 11, 3.4, 0.08);
  finger([-3.8, -3.6], -0.46 * spread, 9, 3.1, 0.08);
  paint_piece(layer, outline('-5.4,-4 0,-6.4 5.6,-4 5.4,3 3,7 -3,7 -5.6,2'), {
    material,
    colour,
    roundness: 4.6,
    outline: 0.9,
    open_at: [
      [0, -6, 5],
      [0, 7, 5],
    ],
    relief_height: 2,
    relief: (pen) => stroke(pen, '-3,-2 1,1 2,5', 1.4, SUNK, 0.7),
  });
  finger([-4, 2], -1.15 * spread, 9, 3.8, 0.12);
}
