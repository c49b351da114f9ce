// What figures in robes hold: rings around a staff, and a hand that carries a light.
import { type Colour, lighter } from '../../../tools/colour.ts';
import type { Layer } from '../../../tools/painting.ts';
import { paint_piece } from '../../../tools/piece.ts';
import { outline, type Point, tube } from '../../../tools/shapes.ts';
import { RAISED, SUNK, stroke } from '../../../tools/strokes.ts';
import { GOLD } from './cloth.ts';

/** Paints a ring around an upright staff: round like the staff, with straight edges above and below. */
export function ferrule(
  layer: Layer,
  y: number,
  width: number,
  height: number,
  colour: Colour = GOLD,
  x = 0,
) {
  const half = width / 2;
  const box = (reach: number): Point[] => [
    [x - half, y - reach],
    [x + half, y - reach],
    [x + half, y + reach],
    [x - half, y + reach],
  ];
  paint_piece(layer, box(height / 2), {
    material: 'metal',
    colour,
    roundness: half,
    runs_into: [box(height / 2 + width)],
    outline: 0.9,
    lip: { width: 0.6, opacity: 0.5, colour: '#fff4c0' },
  });
}

/**
 * Paints a hand with the palm up and the fingers to the right, curled around something that floats above it. The wrist
 * lies at the origin.
 */
export function carrying_hand(layer: Layer, colour: Colour, claws?: Colour) {
  const finger = (spine: string, light: number) =>
    paint_piece(layer, tube(spine, 6), {
      material: 'skin',
      colour: lighter(colour, light),
      roundness: 1.9,
      outline: 0.7,
      shadow: 0.3,
      shadow_blur: 0.5,
    });
  const nail = (shape: string) =>
    claws &&
    paint_piece(layer, outline(shape), { material: 'bone', colour: claws, roundness: 1, outline: 0.5 });
  const fingers: readonly (readonly [string, string])[] = [
    ['7,-4,3.6 13,-7.4,3.6 16,-13,3 15.6,-18,2', '14,-16.6 17,-16.6 15,-23,1'],
    ['8,-2.6,3.8 15,-5,3.8 19,-10,3.2 19.4,-15.6,2', '17.9,-14 21,-14.4 19.8,-20.4,1'],
    ['8.6,-0.6,3.8 16.4,-2,3.8 21,-6.4,3.2 22.6,-11.6,2', '21,-10.6 24,-11 23.8,-16.6,1'],
    ['7.6,2,3.6 14.6,1.6,3.6 20,-1.8,3 22.4,-6.4,1.9', '21,-5.4 24,-6 24.6,-11,1'],
  ];
  for (const [index, [spine, tip]] of fingers.entries()) {
    finger(spine, index * 0.04);
    nail(tip);
  }
  paint_piece(layer, outline('-4,-3.8 3,-5 9.6,-4.4 12,-0.6 9.6,3.6 4,5.6 -4,4.2'), {
    material: 'skin',
    colour,
    roundness: 4.6,
    outline: 0.9,
    open_at: [
      [-4, 0, 6],
      [11, -1, 5],
    ],
    relief_height: 2,
    relief: (pen) => {
      stroke(pen, '1,-3 6,-1 11,-2', 1.4, SUNK, 0.6);
      stroke(pen, '-2,2 4,3.4 9,2', 2.4, RAISED, 0.5);
    },
  });
  finger('1,-2.4,4.4 3.4,-8,4 8,-12.4,2.8', 0.14);
  nail('6.4,-12.6 9,-10.6 11.6,-16,1');
}
