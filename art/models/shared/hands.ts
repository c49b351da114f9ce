// Hands. A fist holds a grip that stands upright at the origin; put it there with `draw_within`.
import { type Colour, lighter } from '../../tools/colour.ts';
import type { MaterialName } from '../../tools/materials.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, tube } from '../../tools/shapes.ts';

export interface FistStyle {
  colour: Colour;
  material?: MaterialName;
}

/** The block of the hand: what one sees of it behind the grip. */
export function palm(layer: Layer, { colour, material = 'leather' }: FistStyle) {
  const shape = outline('-6,6.5 -6,-6.5 1,-7 6,-5 6,5 1,7');
  paint_piece(layer, shape, { material, colour, roundness: 5, outline: 1 });
}

/** Four fingers around the grip. */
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
