// What the bear wears: a collar with copper plates and the rein, and a plate on the brow if his rider can pay for it.

import { darker } from '../../tools/colour.ts';
import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { RAISED, stroke } from '../../tools/strokes.ts';
import { WORN_LEATHER } from '../shared/boots.ts';
import { COPPER, GOLD, LEATHER, STEEL, TEAL } from './gear.ts';

export function collar(layer: Layer) {
  // This end of the rein lies in the fur. The loose end is in the dwarf's hand, which moves on its own.
  paint_piece(layer, tube('49,-115,2 55,-117,3.4 62,-117,3.4 70,-115,3'), {
    material: 'leather',
    colour: darker(LEATHER, 0.1),
    roundness: 1.4,
  });
  paint_piece(layer, tube('76,-123,13 63,-104,14 59,-82,14 66,-60,13 78,-47,12', 8, false), {
    material: 'leather',
    colour: '#4e2e22',
    roundness: 4,
    outline: 1.2,
    lip: WORN_LEATHER,
    shadow: 0.5,
  });
  for (const [x, y, turn] of [
    [68, -113, 0.55],
    [61, -97, 0.3],
    [59, -80, -0.05],
    [64, -64, -0.45],
  ] as const)
    draw_within(layer, place(x, y, turn), () => {
      paint_piece(layer, outline('-5.4,-5.8,1 5.4,-5.8,1 5.4,5.8,1 -5.4,5.8,1'), {
        material: 'metal',
        colour: COPPER,
        roundness: 3,
        outline: 1,
        lip: { width: 0.9, opacity: 0.5, colour: '#ffd0a0' },
      });
      rivet(layer, 0, 0, 2, GOLD);
    });
}

/**
 * A plate between the ears and down the bridge of the nose: steel, or gold with a horn. Drawn in the units of the
 * bear's head.
 */
export function brow_plate(layer: Layer, level: 1 | 2) {
  const colour = level === 2 ? GOLD : STEEL;
  if (level === 2)
    paint_piece(layer, outline('12,-34 20,-38 24,-50 36,-70,1 36,-48 30,-32 20,-28'), {
      material: 'bone',
      colour: '#f0e4c4',
      roundness: 6,
      outline: 1.9,
    });
  paint_piece(
    layer,
    outline('-18,-46,1 4,-46 20,-38 30,-27 44,-23 58,-22,1 56,-15,1 42,-15 28,-17,1 16,-22 4,-30 -14,-34,1'),
    {
      material: 'metal',
      colour,
      roundness: 6,
      outline: 1.9,
      lip: { width: 1.6, opacity: 0.6 },
      relief_height: 4,
      relief: (pen) => stroke(pen, '-14,-42 12,-36 32,-22 56,-18', 4, RAISED, 1, [1, 1]),
      paint: (pen) => stroke(pen, '-14,-36 4,-32 16,-24 28,-19 44,-16.6 56,-16.6', 3, COPPER, 1, [1, 1]),
    },
  );
  for (const [x, y] of [
    [-8, -40],
    [10, -37],
    [24, -28],
    [42, -20],
  ])
    rivet(layer, x, y, 2.6, level === 2 ? TEAL : COPPER);
}
