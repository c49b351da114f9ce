// The hunter's jerkin of leather scales, its skirt of long leaves, and the quiver at his hip.

import { darker } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { leaf_scales } from '../shared/details.ts';
import { limb } from '../shared/limbs.ts';
import { AUTUMN, BLUSH, DARK, GOLD, hide, LEAF, SKIN, skin } from './colours.ts';

export function trunk(layer: Layer) {
  paint_piece(layer, limb('14,-156,6,6.4 11,-146,6.4,7 8,-138,10,10'), {
    ...skin,
    colour: darker(SKIN, 0.16, BLUSH),
    roundness: 7,
  });
  const jerkin = outline(
    '-16,-140 -4,-146 8,-141,1 18,-146 27,-140 30,-128 26,-114 21,-100 22,-90 4,-84 -15,-88 -14,-102 -18,-116 -20,-130',
  );
  paint_piece(layer, jerkin, { ...hide, colour: DARK, roundness: 13 });
}

/** Levels 0 to 2: the colours of the scales, and of the metal on belt and clasp. */
const COATS = [
  { scale: '#b07a40', shade: '#4a2420', metal: GOLD, material: 'leather' },
  { scale: '#d89a3c', shade: '#5a2c18', metal: '#ffd060', material: 'metal' },
  { scale: '#6fc070', shade: '#123c3c', metal: '#ffe08a', material: 'metal' },
] as const;

/** Scales like leaves, the belt, and the collar of the cloak with its clasp. */
export function scale_coat(layer: Layer, level: 0 | 1 | 2) {
  const { scale, shade, metal, material } = COATS[level];
  leaf_scales(layer, {
    x: 5,
    top: -134,
    rows: 7,
    half: (row) => 20 - Math.abs(row - 1) * 0.9,
    scale,
    shade,
    material,
  });
  paint_piece(layer, outline('-17,-95,1 3,-91 23,-95,1 24,-86,1 3,-81.6 -18,-86,1'), {
    ...hide,
    colour: '#5c3520',
    roundness: 3.6,
    paint: (pen) => {
      stroke(pen, '-17,-93.6 3,-89.6 23,-93.6', 1.2, metal, 1, [1, 1]);
      stroke(pen, '-18,-87.4 3,-83 24,-87.4', 1.2, metal, 1, [1, 1]);
    },
  });
  draw_within(layer, place(7, -86.6), () =>
    paint_piece(layer, outline('0,-8,1 5.4,-3 5,4 0,9,1 -5,4 -5.4,-3'), {
      material: 'metal',
      colour: metal,
      roundness: 4,
      relief_height: 2,
      relief: (pen) => stroke(pen, '0,-7 0,8', 1.6, SUNK, 1),
    }),
  );
  paint_piece(layer, outline('-10,-146 0,-152,1 10,-143 18,-151,1 25,-144 18,-139 10,-136 0,-138'), {
    material: 'cloth',
    colour: LEAF,
    roundness: 4,
    lip: { width: 1, opacity: 0.4, colour: '#e8ff9a' },
  });
  draw_within(layer, place(10, -140, 3.14, 0.7), () =>
    paint_piece(layer, outline('0,7,1 6,2 6,-5 0,-12,1 -6,-5 -6,2'), {
      material: 'metal',
      colour: GOLD,
      roundness: 4,
    }),
  );
}

function quiver(layer: Layer) {
  for (const [x, y, turn, colour] of [
    [-25, -136, -0.75, '#f4ecd0'],
    [-20, -140, -0.55, AUTUMN],
    [-29, -131, -0.95, AUTUMN],
    [-23, -134, -0.85, '#f4ecd0'],
  ] as const)
    draw_within(layer, place(x, y, turn), () => {
      paint_piece(layer, tube('0,6,2 0,-22,2'), {
        material: 'wood',
        colour: '#a87844',
        roundness: 1,
        outline: 0.7,
      });
      paint_piece(layer, outline('0,-5,1 3.6,-9 3.9,-22,1 0,-19 -3.9,-22,1 -3.6,-9'), {
        material: 'cloth',
        colour,
        roundness: 3,
        outline: 0.8,
        relief_height: 1.6,
        relief: (pen) => stroke(pen, '0,-5 0,-22', 1.5, SUNK, 1, [1, 1]),
      });
    });
  paint_piece(layer, tube('-27,-138,14 -16,-116,13 -6,-96,10', 10, false), {
    ...hide,
    paint: (pen) => {
      stroke(pen, '-34,-133 -26,-131 -18,-140', 4, GOLD, 1, [1, 1]);
      stroke(pen, '-16,-101 -8,-100 0,-106', 3, GOLD, 1, [1, 1]);
      stroke(pen, '-25,-130 -16,-116 -8,-104', 1.4, '#e0b070', 0.9);
    },
  });
}

/** The skirt of the jerkin: long leaves of leather under a belt. */
export function skirt(layer: Layer) {
  draw_within(layer, place(-4, 42, -0.16), () => quiver(layer));
  for (const [x, y, turn, size, colour] of [
    [-12, -92, 0.35, 1, '#55802c'],
    [20, -92, -0.3, 1, '#4c7428'],
    [12, -92, -0.12, 1.1, '#66962e'],
    [-4, -92, 0.18, 1.15, '#6fa032'],
    [4, -92, 0.02, 1.25, '#80b03a'],
  ] as const)
    draw_within(layer, place(x, y, turn, size), () =>
      paint_piece(layer, outline('-7,0,1 7,0,1 8.6,14 6,26 0,38,1 -6,26 -8.6,14'), {
        ...hide,
        colour,
        roundness: 6,
        relief: (pen) => {
          stroke(pen, '0,2 0,36', 2, RAISED, 1, [1, 0.2]);
          for (const down of [8, 16, 24])
            for (const side of [-1, 1]) stroke(pen, `0,${down} ${side * 7},${down + 5}`, 1.3, SUNK, 0.8);
        },
        paint: (pen) => stroke(pen, '-7.6,4 -8,14 -5.6,26 0,37 5.6,26 8,14 7.6,4', 1.5, GOLD, 1, [1, 1]),
      }),
    );
}
