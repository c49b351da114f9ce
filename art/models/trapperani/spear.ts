// An eel spear, bound to a crooked branch. By level it has one blade, a barbed one, or three barbed ones. The grip is
// at the origin.
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { type Point, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { clump } from '../shared/clump.ts';
import { piece } from '../shared/greenskin.ts';
import { rope } from './poacher.ts';

export const GRIP: Point = [-47, -106];
export const LEAN = -0.3;

export function spear(layer: Layer, level: 0 | 1 | 2) {
  paint_piece(layer, tube('1,17,4 0,0,4.4 -1.4,-20,4.2 1,-38,4.4 0,-56,4', 10), {
    material: 'wood',
    colour: '#8a6238',
    roundness: 2.2,
    relief_height: 1.6,
    relief: (pen) => {
      stroke(pen, '0,-12 -1,-24 1,-44', 0.9, SUNK, 0.9);
      spot(pen, -1.6, -21, 2, 2.6, RAISED, 1);
    },
    paint: (pen) => {
      for (let y = 10; y > -9; y -= 2.8) stroke(pen, `-3,${y} 3,${y - 1.6}`, 1.5, '#3c2018', 0.95, [1, 1]);
    },
  });
  const iron = (points: string) =>
    piece(layer, points, {
      material: 'metal',
      colour: '#97a1b4',
      roundness: 2.2,
      edge_softness: 0.08,
      outline: 1,
      lip: { width: 0.6, opacity: 0.6 },
      paint: (pen) => {
        spot(pen, 0, -54, 12, 8, '#8a4e2c', 0.9);
      },
    });
  if (level === 2) {
    iron(
      '-1.6,-50 -5,-54 -11,-58 -12.6,-66 -12,-78 -14,-86,1 -8.4,-80 -7.6,-73,1 -10,-75 -9.4,-66 -8,-61 -2,-57',
    );
    iron('1.6,-50 5,-54 11,-58 12.6,-66 12,-78 14,-86,1 8.4,-80 7.6,-73,1 10,-75 9.4,-66 8,-61 2,-57');
  }
  if (level) iron('-2,-50 -1.8,-74 -5,-78,1 -1.6,-80 0,-93,1 1.6,-80 5,-78,1 1.8,-74 2,-50');
  else iron('-2.4,-50 -5,-60 -4,-74 0,-93,1 4,-74 5,-60 2.4,-50');
  for (const y of [-47, -50.4, -53.8]) rope(layer, `-3.4,${y + 0.6} 0,${y + 1.2} 3.4,${y}`, 3.2);
  if (level === 2)
    clump(layer, '-2,-46 -8,-40 -10,-31 -8,-22', 6, '#c23a2c', {
      tip: '#ff8a5a',
      outline: 0.7,
      fade: undefined,
    });
}
