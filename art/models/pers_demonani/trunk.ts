// A chest with fire in its cracks.
import { darker } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { outline, tube } from '../../tools/shapes.ts';
import { spot } from '../../tools/strokes.ts';
import { warm_light } from '../shared/flames.ts';
import { flesh } from '../shared/flesh.ts';
import { embers, RED } from './colours.ts';

/**
 * Paints the neck and then the trunk over its lower end, with burning cracks in the chest. `NECK`
 * is used twice: as a piece of its own and as the shape that the trunk runs into, so a change to
 * it moves the joint as well.
 */
const TRUNK = outline(
  '14,-170 -6,-168 -22,-160 -28,-144 -24,-124 -20,-104 -14,-94 8,-92 28,-95 32,-108 38,-124 50,-138 53,-152 46,-164 30,-170',
);

const NECK = tube('14,-158,30 24,-168,25 30,-180,22');

export function tors(layer: Layer) {
  flesh(layer, NECK, {
    colour: darker(RED, 0.16, '#5a0c24'),
    muscles: ['10,-160,4 20,-170,9 26,-182,4', '26,-158,4 32,-168,8 36,-178,3'],
  });
  flesh(layer, TRUNK, {
    colour: RED,
    roundness: 20,
    relief_height: 8,
    brawn: 0.8,
    runs_into: [NECK],
    open_at: [
      [26, -170, 18],
      [8, -170, 16],
    ],
    muscles: [
      '-16,-152,8 8,-145,29 30,-138,12',
      '32,-138,8 42,-147,22 50,-156,8',
      '-22,-162,5 -4,-168,12 18,-168,5',
      '-26,-140,4 -18,-124,15 -10,-106,5',
      '8,-126,4 17,-125,10 25,-126,4',
      '6,-115,4 15,-114,10 24,-115,4',
      '28,-126,3 33,-126,9 38,-128,4',
      '27,-115,3 30,-115,8 34,-116,3',
    ],
    furrows: [['-16,-136 4,-129 26,-131 44,-136', 2.2]],
    paint: (pen) => {
      spot(pen, -24, -130, 14, 50, '#5a1028', 0.5);
      spot(pen, 30, -104, 30, 14, '#4a0c28', 0.6);
      spot(pen, 20, -148, 28, 14, '#f07a48', 0.35);
    },
    // The first line is the main crack. Each of the other four starts at one of its points, such
    // as 30,-150, so move those starts along with it.
    glaze: (pen) =>
      embers(pen, [
        '31,-164 27,-157 30,-150 25,-143 27,-136 22,-128 25,-119',
        '30,-150 38,-147 42,-140',
        '25,-143 16,-144 9,-139 2,-140',
        '27,-157 19,-159 14,-155',
        '22,-128 14,-126 11,-119',
      ]),
  });
  // Painted after the flesh to spill light over the skin; its centre lies close to the bend of the
  // main crack at 25,-143.
  warm_light(layer, 26, -144, 24, 0.22);
}
