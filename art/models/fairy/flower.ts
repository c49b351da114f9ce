// White flowers with a golden heart.
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse } from '../../tools/shapes.ts';

export const GOLD = '#e0ac48';

/**
 * The whole flower grows with `size`, outlines and blur included, so it keeps its look at any
 * scale.
 */
export function flower(layer: Layer, x: number, y: number, size: number) {
  for (let petal = 0; petal < 5; petal++) {
    // Petals stand 72 degrees apart, and the first points up and a little to the right. The same
    // angle turns the ellipse, so its long side points outwards.
    const angle = (petal / 5) * Math.PI * 2 - 1.2;
    paint_piece(
      layer,
      ellipse(
        x + Math.cos(angle) * size * 0.7,
        y + Math.sin(angle) * size * 0.7,
        size * 0.62,
        size * 0.46,
        angle,
      ),
      {
        material: 'cloth',
        colour: '#fff2dc',
        roundness: size * 0.4,
        outline: size * 0.12,
        outline_colour: '#8a4a5c',
        shadow: 0.25,
        shadow_blur: size * 0.1,
      },
    );
  }
  // Painted last, to cover the place where the petals meet.
  paint_piece(layer, ellipse(x, y, size * 0.4), {
    material: 'metal',
    colour: GOLD,
    roundness: size * 0.4,
    outline: size * 0.1,
  });
}
