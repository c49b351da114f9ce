// The dancer's bare arms, with bracelets and bracers.

import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { place, tube } from '../../tools/shapes.ts';
import { stroke } from '../../tools/strokes.ts';
import { slim_fist } from '../shared/hands.ts';
import { limb } from '../shared/limbs.ts';
import { FAR_GRIP, FAR_LEAN, NEAR_GRIP, NEAR_LEAN } from './blades.ts';
import { GOLD, LEATHER, SKIN, skin } from './colours.ts';
import { BODY } from './trunk.ts';

export function bracelet(layer: Layer, points: string) {
  paint_piece(layer, tube(points, 8, false), {
    material: 'metal',
    colour: GOLD,
    roundness: 1.8,
    outline: 0.8,
    lip: { width: 0.6, opacity: 0.6 },
  });
}

export const NEAR_UPPER = limb('-10,-142,6,6.4 -20,-149,6,5.6 -34,-158,4.6,5');
const NEAR_LOWER = limb('-35,-158,5,4.6 -32,-170,5.2,4.6 -24,-186,3.4,3.4');

export function near_upper_arm(layer: Layer) {
  paint_piece(layer, NEAR_UPPER, {
    ...skin,
    roundness: 6,
    runs_into: [NEAR_LOWER, BODY],
    // A crease in place of an outline, where the shoulder meets the breast.
    glaze: (pen) => stroke(pen, '-10,-149 -6.6,-144 -7.4,-137', 1.5, '#a04c3c', 0.75),
    open_at: [[-5, -138, 11]],
  });
  bracelet(layer, '-17,-154.6,3.6 -19,-149,4 -24,-144,3.6');
}

export function near_forearm(layer: Layer) {
  paint_piece(layer, NEAR_LOWER, {
    ...skin,
    roundness: 5,
    runs_into: [NEAR_UPPER],
    open_at: [[-33, -154.6, 6]],
  });
  paint_piece(layer, tube('-32.6,-167,11 -28,-177,10 -24.6,-184,8', 8, false), {
    material: 'leather',
    colour: LEATHER,
    roundness: 5,
    outline: 0.9,
    paint: (pen) => stroke(pen, '-37,-170 -30,-172 -26,-166', 1.6, GOLD, 1, [1, 1]),
  });
  draw_within(layer, place(...NEAR_GRIP, NEAR_LEAN), () => slim_fist(layer, SKIN));
}

const FAR_UPPER = limb('19,-138,6,6 31,-129,5.4,5 44,-123,4.4,4.6');
const FAR_LOWER = limb('44,-123,4.6,4.8 56,-128,4.8,4.6 68,-136,3.2,3.2');

export const far_upper_arm = (layer: Layer) => {
  paint_piece(layer, FAR_UPPER, { ...skin, roundness: 5, runs_into: [FAR_LOWER] });
  bracelet(layer, '33,-133,3 35,-128,3.4 35,-121,3');
};

export function far_forearm(layer: Layer) {
  paint_piece(layer, FAR_LOWER, {
    ...skin,
    roundness: 5,
    runs_into: [FAR_UPPER],
    open_at: [[40.6, -124, 6]],
  });
  paint_piece(layer, tube('51,-125.6,10.4 59,-130,9.6 66,-135,7.6', 8, false), {
    material: 'leather',
    colour: LEATHER,
    roundness: 5,
    outline: 0.9,
    paint: (pen) => stroke(pen, '50,-132 53,-126 55,-120', 1.6, GOLD, 1, [1, 1]),
  });
  draw_within(layer, place(...FAR_GRIP, FAR_LEAN), () => slim_fist(layer, SKIN));
}
