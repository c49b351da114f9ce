import { rivet } from '../../tools/motifs.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, tube } from '../../tools/shapes.ts';
import { RAISED, spot, stroke } from '../../tools/strokes.ts';
import { DWARF_LINE, dwarf_head } from '../shared/dwarf_head.ts';
import { plait } from '../shared/plait.ts';

import { ridge, scratches } from '../shared/war_gear.ts';
import { COPPER, copper, GOLD, SILVER, SKIN, steel } from './iron.ts';

/** Paints a helmet like a tower: straight walls, steps to the top, a comb of copper. */
function helmet(layer: Layer) {
  paint_piece(layer, outline('-4,-62,1 -4,-74,1 4,-74,1 4,-82,1 22,-82,1 22,-74,1 30,-74,1 30,-62,1'), {
    ...copper,
    colour: GOLD,
    roundness: 6,
    outline: DWARF_LINE,
  });
  paint_piece(
    layer,
    outline(
      '-34,-16,1 -36,-46,1 -26,-48,1 -26,-60,1 -12,-66 14,-68 34,-62,1 35,-50,1 45,-46,1 46,-18,1 26,-24 4,-26 -16,-22',
    ),
    {
      ...steel,
      roundness: 12,
      outline: DWARF_LINE,
      relief_height: 7,
      relief_blur: 0.9,
      relief: (pen) => ridge(pen, [-36, -40], [48, -36], 0.62),
      paint: (pen) => {
        spot(pen, -22, -30, 12, 10, '#6a4a40', 0.4);
        scratches(pen, [
          [-18, -50],
          [30, -40],
        ]);
      },
    },
  );
  // Cheek plates.
  paint_piece(layer, outline('-36,-16,1 -16,-20,1 -9,-2 -12,14,1 -6,26,1 -20,34,1 -34,22,1 -38,2'), {
    ...steel,
    roundness: 9,
    outline: DWARF_LINE,
    paint: (pen) => stroke(pen, '-14,-18 -6,0 -10,14 -4,28', 5, COPPER, 1, [1, 1]),
  });
  paint_piece(layer, tube('-39,-18,13 -14,-25,14 14,-28,14 34,-24,13 49,-17,12', 8, false), {
    ...copper,
    roundness: 5,
    outline: DWARF_LINE * 0.9,
  });
  for (const [x, y] of [
    [-28, -21],
    [-8, -26],
    [34, -24],
  ] as const)
    rivet(layer, x, y, 3.2, GOLD);
  rivet(layer, -24, 6, 3.2, GOLD);
  paint_piece(layer, outline('10,-36,1 27,-36,1 27,-14,1 23,4,1 17,4,1 12,-14,1'), {
    ...copper,
    colour: GOLD,
    outline: DWARF_LINE * 0.9,
    relief_height: 3,
    relief: (pen) => stroke(pen, '19,-36 20,-14 20,4', 4, RAISED, 1, [1, 1]),
  });
}

export function head(layer: Layer) {
  dwarf_head(layer, {
    skin: SKIN,
    hair: SILVER,
    iris: ['#1c4a6a', '#58a8cc'],
    nose: '17,-6 23,-6 30,4 40,14 43,21 38,27 30,27 22,27 15,22 15,14 18,4',
    beard:
      '-30,6 -14,14 0,24 14,28 30,28 42,20 50,30 54,54 52,80 44,104 20,112 -4,110 -26,102 -40,80 -44,50 -40,22',
    lie: [
      [-30, 20, 100],
      [10, 30, 92],
      [44, 36, 84],
      [-30, 70, 95],
      [10, 80, 90],
      [46, 80, 88],
    ],
    locks: [
      ['40,40 48,60 48,80 40,100', 16, 0.35],
      ['-28,30 -36,52 -36,76 -28,100', 18, 0.6],
      ['28,44 34,66 32,90 24,112', 17, 0.55],
    ],
    moustache: [
      ['26,27 40,32 50,44 56,62', 15, 0.6],
      ['20,27 6,32 -6,46 -12,68', 17, 0.95],
    ],
    brows: [
      ['24,-1 32,-9 42,-11 54,-6', 10, 0.7],
      ['18,0 8,-10 -8,-10 -26,-2', 12, 1],
    ],
    helmet: () => helmet(layer),
  });
  plait(
    layer,
    SILVER,
    [
      [-18, 52, 17],
      [-20, 70, 18],
      [-18, 84, 15],
    ],
    GOLD,
  );
  plait(
    layer,
    SILVER,
    [
      [9, 50, 18],
      [9, 68, 20],
      [8, 86, 16],
    ],
    COPPER,
  );
}
