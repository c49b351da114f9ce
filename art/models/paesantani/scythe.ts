import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place, read_points, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { fist_on_pole } from '../shared/hands.ts';
import { along } from '../shared/limbs.ts';
import { SKIN } from './colours.ts';
import { FAR_HAND, HAND } from './joints.ts';

/**
 * Draws along the shaft: x is 0 at the near hand and grows towards the blade, y is positive on the side of its edge.
 */
const on_shaft = (layer: Layer, draw: (length: number) => void) => along(layer, HAND, FAR_HAND, draw);

export function scythe(layer: Layer, level: 0 | 1 | 2) {
  on_shaft(layer, (far) => {
    const size = [1.05, 1.07, 1.12][level];
    draw_within(layer, [size, 0, 0, size, 2, 0], () => blade_and_shaft(layer, level));
    draw_within(layer, place(far, 0), () => fist_on_pole(layer, SKIN, 'skin', 0.88, true));
  });
}

/** By level: old iron with rust on it, new steel, a blade for parades. */
const BLADES = ['#e2e9f4', '#f2f6ff', '#f4cc66'];
const SHAFTS = ['#8a6238', '#7a3e24', '#43304e'];

function blade_and_shaft(layer: Layer, level: 0 | 1 | 2) {
  const blade = outline('96,-5,1 109,-6,1 114,8 116,30 110,54 96,76,1 102,54 104,32 101,14 96,5,1');
  paint_piece(layer, blade, {
    material: 'metal',
    colour: BLADES[level],
    exposure: 0.1,
    roundness: 4,
    bulge: 0.6,
    edge_softness: 0.14,
    outline: 1.2,
    lip: { width: 0.9, opacity: 0.7 },
    relief_height: 2.4,
    relief: (pen) => stroke(pen, '107,-4 112,12 113,32 107,54 97,75', 2.8, RAISED, 1, [1, 0.3]),
    paint: (pen) => {
      stroke(pen, '96,4 101,14 103.6,32 101.6,54 96,76', 3.6, '#ffffff', 0.95, [1, 0.4]);
      if (level) return;
      for (const [x, y] of read_points<Point>('108,4 110,26 106,46')) spot(pen, x, y, 3.4, 5, '#9c6238', 0.7);
    },
  });
  paint_piece(layer, tube('-46,2,5.6 0,0,6.4 52,0,6 106,-1,5.4'), {
    material: 'wood',
    colour: SHAFTS[level],
    roundness: 3,
    outline: 1.1,
    relief_height: 1.6,
    relief: (pen) => {
      stroke(pen, '-44,1 0,-1 60,-1.2 104,-2', 0.9, SUNK, 0.8, [1, 1]);
      for (const x of [-24, 22, 74]) spot(pen, x, 0.6, 3, 2, SUNK, 0.9);
    },
  });
  for (const x of [90, 99])
    paint_piece(layer, outline(`${x},-4,1 ${x + 3.4},-4,1 ${x + 4},0 ${x + 3.4},4,1 ${x},4,1 ${x + 0.6},0`), {
      material: 'metal',
      colour: '#5d6880',
      roundness: 2,
      outline: 0.9,
    });
  paint_piece(layer, outline('104,-3.6,1 110,-3,1 110,3,1 104,3.6,1'), {
    material: 'wood',
    colour: '#b98a54',
    roundness: 2,
    outline: 0.8,
  });
}

export const near_hand = (layer: Layer) => on_shaft(layer, () => fist_on_pole(layer, SKIN, 'skin', 0.96));
