// Hands that rest on something, and hands that hold light. The fist around a grip is the one of the battle's figures.
import { fist } from '../../models/shared/hands.ts';
import { type Colour, lighter } from '../../tools/colour.ts';
import type { MaterialName } from '../../tools/materials.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { type Matrix, outline, type Point, place, tube } from '../../tools/shapes.ts';
import type { Hand } from './body/stance.ts';

export interface Glove {
  colour: Colour;
  material?: MaterialName;
}

function finger(layer: Layer, points: string, { colour, material = 'leather' }: Glove) {
  paint_piece(layer, tube(points, 6), {
    material,
    colour: lighter(colour, 0.08),
    roundness: 2,
    outline: 0.7,
    shadow: 0.3,
    shadow_blur: 0.5,
  });
}

/** Paints a hand with the fingers laid forward, in the space of the forearm with the wrist at the origin. */
function flat_hand(layer: Layer, glove: Glove) {
  const { colour, material = 'leather' } = glove;
  for (const points of [
    '-3.4,6,3.6 -4.6,11,3.5 -3.4,14.6,2.8',
    '-0.8,7,3.8 -1.4,12.4,3.6 -0.2,16,2.9',
    '2,6.6,3.7 2,12,3.5 3,15,2.8',
    '4.4,5.4,3.4 5,10,3.2 5.6,12.6,2.6',
  ])
    finger(layer, points, glove);
  paint_piece(layer, outline('-4,-2 -5.6,3 -5,8.4 0,9.8 5,8 6,3 4,-2'), {
    material,
    colour,
    roundness: 5,
    outline: 0.9,
  });
  finger(layer, '5,2,4 8.4,5.4,3.6 8.6,9.4,2.8', glove);
}

/** Paints a palm turned up, with the fingers bent around what floats above it. The hand stands upright. */
function open_hand(layer: Layer, glove: Glove) {
  const { colour, material = 'leather' } = glove;
  for (const points of [
    '-5,0,4 -9,-4,3.6 -9.4,-9.4,2.6',
    '6,0,3.8 10.4,-3.4,3.4 11.6,-8.4,2.4',
    '3.4,-1,4 7,-6,3.6 7.6,-11.6,2.6',
  ])
    finger(layer, points, glove);
  paint_piece(layer, outline('-6,-2.6 0,-1 6.4,-2.4 7,2 4,7 -3.6,7 -6.6,2.6'), {
    material,
    colour,
    roundness: 5,
    outline: 0.9,
  });
  finger(layer, '-1,0,4 1.4,-5,3.8 1.6,-10.4,2.6', glove);
}

/** Paints the hand at the end of an arm. A flat hand follows the direction of the arm. */
export function paint_hand(
  layer: Layer,
  glove: Glove,
  size: number,
  { pose, turn }: Hand,
  { lower, end }: { lower: Matrix; end: Point },
) {
  if (pose === 'flat') {
    const arm_turn = Math.atan2(lower[3], lower[2]) - Math.PI / 2;
    draw_within(layer, place(...end, arm_turn, size), () => flat_hand(layer, glove));
  } else if (pose === 'open') draw_within(layer, place(...end, turn, size), () => open_hand(layer, glove));
  else draw_within(layer, place(...end, turn, size), () => fist(layer, glove));
}
