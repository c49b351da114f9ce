// The trap, jaws wide open; its hinge lies at the origin.

import { type Colour, darker, lighter } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { ellipse, type Point, type Polygon, tube } from '../../tools/shapes.ts';
import { piece, rows } from '../shared/greenskin.ts';
import { RUST } from './poacher.ts';

export function trap(layer: Layer) {
  const iron = (wishes: Partial<PieceStyle> = {}): PieceStyle => ({
    material: 'rust',
    colour: RUST,
    roundness: 2.4,
    outline: 1,
    lip: { width: 0.7, opacity: 0.5 },
    shadow: 0.4,
    ...wishes,
  });
  const jaw = (side: number, colour: Colour) => {
    const arc: Point[] = [
      [0, side * 1.5],
      [5, side * 14],
      [17, side * 21],
      [30, side * 19],
    ];
    const inwards: Point = [19, 0];
    for (let tooth = 0; tooth < 4; tooth++) {
      const t = 0.3 + tooth * 0.21;
      const at = t * 3;
      const index = Math.min(2, Math.floor(at));
      const share = at - index;
      const x = arc[index][0] + (arc[index + 1][0] - arc[index][0]) * share;
      const y = arc[index][1] + (arc[index + 1][1] - arc[index][1]) * share;
      const long = Math.hypot(inwards[0] - x, inwards[1] - y);
      const [dx, dy] = [(inwards[0] - x) / long, (inwards[1] - y) / long];
      const fang: Polygon = [
        [x - dy * 3.6, y + dx * 3.6],
        [x + dx * 10, y + dy * 10],
        [x + dy * 3.6, y - dx * 3.6],
      ];
      paint_piece(layer, fang, {
        material: 'metal',
        colour: '#c6d0de',
        roundness: 2.4,
        edge_softness: 0.06,
        outline: 0.9,
      });
    }
    paint_piece(
      layer,
      tube(
        arc.map(([x, y]) => [x, y, 5] as const),
        10,
      ),
      iron({ colour }),
    );
  };
  // Chain and ring hang from the hinge.
  for (const [x, y, wide, high] of rows('3,8,2.2,3.6 3.6,13.4,1.3,3.6 4,19.6,3.6,4'))
    paint_piece(
      layer,
      ellipse(x, y, wide, high),
      iron({
        colour: '#8a94a8',
        material: 'metal',
        roundness: 1.2,
        holes: wide > 2 ? [ellipse(x, y, wide - 1.5, high - 1.7)] : [],
      }),
    );
  jaw(-1, RUST);
  jaw(1, darker(RUST, 0.1));
  paint_piece(layer, tube('-2,0,4.4 8,0,4 16,0,4', 6), iron());
  paint_piece(layer, ellipse(19, 0, 5.6, 6.6), iron({ roundness: 3, colour: lighter(RUST, 0.2) }));
  // Bait.
  paint_piece(layer, tube('18,0,2.6 25,-3,2.4 28,-4,3.6', 6), {
    material: 'bone',
    colour: '#f2e6c0',
    roundness: 1.6,
    outline: 0.8,
  });
  piece(layer, '13,-1 16,-4.6 21,-4 23,-0.6 20,3.6 15,3.4', {
    material: 'skin',
    colour: '#c2593c',
    roundness: 3,
    outline: 0.8,
    gloss: 0.8,
  });
}
