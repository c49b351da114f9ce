// The demon's near upper arm under iron lames with thorns.
import { darker, lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { ellipse, outline, place, read_points, tube } from '../../tools/shapes.ts';
import { RAISED, stroke } from '../../tools/strokes.ts';
import { horn } from '../shared/claws.ts';
import { flesh, flesh_limb } from '../shared/flesh.ts';
import { metal } from '../shared/steel.ts';
import { NEAR_ARM } from './arms.ts';
import { BRONZE, CLAW, IRON, RED } from './colours.ts';

/**
 * Paints the near upper arm and the armour on it, from the skin outwards. The thorns go on before
 * the lames, so that the iron hides their roots. The lames then run from the lowest to the
 * highest, each covering the upper edge of the one below, and the rivets come last.
 */
export function rarm1(layer: Layer) {
  flesh(layer, flesh_limb(NEAR_ARM.upper), {
    colour: RED,
    roundness: 12,
    runs_into: [flesh_limb(NEAR_ARM.fore)],
    open_at: [[-47, -126, 12]],
    muscles: ['-16,-150,5 -32,-146,18 -48,-130,5', '-14,-140,4 -26,-132,13 -42,-122,5'],
    furrows: [['-18,-143 -30,-136 -42,-126', 1.8]],
  });
  // Three iron lames with thorns; the highest is the brightest.
  for (const [x, y, turn, size] of read_points<readonly number[]>(
    '-37,-158,-0.95,0.9 -24,-169,-0.5,1.15 -8,-173,0.02,1',
  ))
    draw_within(layer, place(x, y, turn, size), () =>
      horn(layer, '0,6,10 -1,-5,7 -4,-17,0.6', { ...CLAW, colour: '#7a6a74', tip: '#f0e0d0', outline: 1 }),
    );
  for (const [shape, hem, colour] of [
    [
      '-6,-141 -20,-134 -40,-130 -52,-135,1 -50,-147 -30,-150 -8,-154',
      '-6,-141 -20,-134.6 -40,-131 -51,-135',
      darker(IRON, 0.3),
    ],
    [
      '2,-146 -12,-140 -32,-138 -47,-144,1 -44,-156 -26,-158 0,-160',
      '2,-146 -12,-140.6 -32,-139 -46,-144',
      darker(IRON, 0.12),
    ],
    [
      '9,-153 -2,-147 -20,-146 -41,-152,1 -38,-163 -25,-172 -8,-175 6,-169',
      '9,-153 -2,-147.6 -20,-147 -40,-152',
      lighter(IRON, 0.12),
    ],
  ] as const) {
    metal(layer, outline(shape), colour, 6, {
      edge_softness: 0.1,
      shadow: 0.55,
      relief_height: 2.4,
      // All five ridges fan out from -13,-178, just above the highest lame. Each lame draws the
      // same five, so they run on in line from plate to plate.
      relief: (pen) => {
        for (const end of ['6,-152', '-4,-146', '-16,-145', '-28,-147', '-40,-152'])
          stroke(pen, `-13,-178 ${end}`, 2.6, RAISED, 0.9, [0.1, 0.9]);
      },
    });
    // `tube` needs a width at each point, so '9,-153 -2,-147.6' becomes '9,-153,3 -2,-147.6,3'.
    // The hem follows the lower edge of its lame by hand: change both together.
    const edge = hem.split(' ').map((point) => `${point},3`);
    metal(layer, tube(edge.join(' ')), BRONZE, 1.6, { outline: 0.8 });
  }
  for (const [x, y] of read_points<readonly number[]>('-1,-153 -13,-151 -27,-152.6'))
    metal(layer, ellipse(x, y, 2), BRONZE, 2, { outline: 0.6 });
}
