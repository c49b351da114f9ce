// A notched old knife, point to the right; the grip lies at the origin.
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, tube } from '../../tools/shapes.ts';
import { spot } from '../../tools/strokes.ts';
import { RUST } from './palette.ts';

export function knife(layer: Layer) {
  paint_piece(layer, outline('4,-3.4,1 20,-3 29,2,1 18,3.4 4,3,1'), {
    material: 'metal',
    colour: '#9aa3b3',
    roundness: 3,
    edge_softness: 0.06,
    outline: 1,
    lip: { width: 0.8, opacity: 0.5 },
    paint: (pen) => spot(pen, 14, 1, 6, 3, '#8a4e2c', 0.7),
  });
  paint_piece(layer, tube('4,-5,3 4.6,5,3'), {
    material: 'rust',
    colour: RUST,
    roundness: 1.6,
    outline: 0.9,
  });
  paint_piece(layer, tube('-6,0,4 4,0,4.4'), {
    material: 'leather',
    colour: '#3c2820',
    roundness: 2,
    outline: 0.9,
  });
}
