// A crooked hat with stars.
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, tube } from '../../tools/shapes.ts';
import { fill, fold, type Pen, RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { BLUE, cloth, GOLD, LINE, metal, spots } from './materials.ts';

/** A crooked hat between the ears, its tip falling back. */
export function hat(layer: Layer) {
  paint_piece(
    layer,
    outline(
      '-26,-36 -20,-58 -16,-78 -26,-92 -44,-96 -58,-88,1 -50,-106 -28,-114 -6,-104 12,-82 26,-58 34,-38 4,-32',
    ),
    {
      ...cloth({ roundness: 14, outline: LINE }),
      relief_height: 9,
      relief: (pen) => {
        fold(pen, '-14,-76 0,-72 16,-74', 6);
        fold(pen, '-22,-92 -10,-94 2,-88', 5);
        stroke(pen, '18,-44 8,-62 2,-84 -10,-100', 8, RAISED, 0.5);
      },
      paint: (pen) => {
        for (const [x, y, size] of spots('10,-58,6.4 -12,-60,4 -8,-98,4 -2,-84,3')) star(pen, x, y, size);
      },
    },
  );
  paint_piece(layer, tube('-32,-31,12 -12,-38,13 12,-41,13 38,-36,11'), {
    ...cloth({ colour: BLUE, roundness: 6, outline: LINE }),
    relief_height: 3,
    relief: (pen) => stroke(pen, '-32,-28 -10,-35 14,-38 38,-33', 3, SUNK, 0.6, [1, 1]),
  });
  paint_piece(
    layer,
    tube('-30,-37,4 -12,-44,4.4 12,-47,4.4 36,-42,4'),
    metal({ roundness: 2.2, outline: 1.4 }),
  );
  paint_piece(layer, ellipse(-60, -85, 6.4), metal({ roundness: 5, outline: LINE * 0.8 }));
}

export function star(pen: Pen, x: number, y: number, size: number) {
  const points = Array.from({ length: 10 }, (_, index): Point => {
    const reach = index % 2 ? size * 0.42 : size;
    const angle = (index / 10) * Math.PI * 2 - 1.4;
    return [x + Math.cos(angle) * reach, y + Math.sin(angle) * reach];
  });
  fill(pen, points, GOLD);
}
