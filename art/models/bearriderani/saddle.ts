// What the bear carries on his back: a blanket with a stepped edge, the saddle, and the cask that is never left behind.

import { fur } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place, tube } from '../../tools/shapes.ts';
import { fill, fold, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { WORN_LEATHER } from '../shared/boots.ts';
import { COPPER, GOLD, LEATHER, STEEL, TEAL } from './gear.ts';

/**
 * Paints the bear's load and, separately, the armour that goes with it. This function works from
 * back to front: strap, blanket, seat, then the cask. The functions barding and hem_plates do not
 * call it or each other; they only share its coordinates, so their plates must be moved by hand
 * when the blanket or seat changes. Their level chooses between steel at 1 and gold at 2.
 */
export function saddle(layer: Layer) {
  // The strap goes under the blanket, whose hem ends at y -66. It fades between -58 and -41, just
  // short of its end at -40.
  paint_piece(layer, tube('4,-84,9 8,-64,9 6,-40,8'), {
    material: 'leather',
    colour: '#4e2e22',
    roundness: 3,
    lip: WORN_LEATHER,
    fade: { from: [7, -58], to: [6, -41] },
  });
  // The hem drops in steps of 8, from y -82 to -74 to -66. The points of the steps carry a
  // trailing 1, unlike the curved ones at the top.
  const steps =
    '-28,-120 -8,-120 22,-128 30,-124 32,-82,1 25,-82,1 25,-74,1 16,-74,1 16,-66,1 -10,-66,1 -10,-74,1 -19,-74,1 -19,-82,1 -27,-82,1';
  // This is a closed band, not a line: it runs out along y -88, -80 and -72 and back along -92,
  // -84 and -76, which makes a stripe 4 units thick. It keeps 6 units above the hem and must be
  // changed with the steps.
  const inner =
    '-40,-88,1 -16,-88,1 -16,-80,1 -7,-80,1 -7,-72,1 13,-72,1 13,-80,1 22,-80,1 22,-88,1 40,-88,1 40,-92,1 18,-92,1 18,-84,1 9,-84,1 9,-76,1 -3,-76,1 -3,-84,1 -12,-84,1 -12,-92,1 -40,-92,1';
  paint_piece(layer, outline(steps), {
    material: 'cloth',
    colour: TEAL,
    roundness: 8,
    outline: 1.3,
    shadow: 0.55,
    shadow_blur: 2.4,
    relief_height: 5,
    lip: { width: 1, opacity: 0.3 },
    relief: (pen) => {
      fold(pen, '-30,-116 -34,-100 -32,-84', 4);
      fold(pen, '24,-120 26,-104 24,-88', 4);
    },
    paint: (pen) => {
      fill(pen, outline(inner), GOLD);
      // The dark spot reaches down to y -98 and the seat only to about -105, so a shaded rim shows
      // on the blanket below the seat.
      spot(pen, -6, -112, 40, 14, '#0c2c3c', 0.5);
    },
  });
  paint_piece(
    layer,
    outline(
      '-32,-128 -24,-131 -16,-122 0,-118 16,-123 24,-136 32,-134 32,-120 24,-110 2,-105 -22,-108 -32,-116',
    ),
    {
      material: 'leather',
      colour: LEATHER,
      roundness: 7,
      relief_height: 3,
      lip: WORN_LEATHER,
      paint: (pen) => stroke(pen, '-30,-113 0,-107.6 28,-114', 1, '#e0b070', 0.8, [1, 1]),
    },
  );
  cask(layer);
}

/**
 * The cask is drawn around its own centre, so one call to place moves all its parts together.
 */
function cask(layer: Layer) {
  draw_within(layer, place(-54, -122), () => {
    paint_piece(layer, ellipse(0, 0, 18, 18), {
      material: 'metal',
      colour: '#8d98aa',
      roundness: 4,
      outline: 1.3,
      shadow: 0.55,
    });
    // The wood has a radius of 14.4 inside a metal disc of 18, which leaves a hoop 3.6 units wide.
    paint_piece(layer, ellipse(0, 0, 14.4, 14.4), {
      material: 'wood',
      colour: '#b47a40',
      roundness: 3,
      bulge: -0.8,
      outline: 0.9,
      relief_height: 2,
      // The grooves between the staves run to y 16 either way, past the wood's radius, so they
      // meet its edge.
      relief: (pen) => {
        for (const x of [-9, -3, 3, 9])
          stroke(
            pen,
            [
              [x, -16],
              [x, 16],
            ],
            1.2,
            SUNK,
            1,
            [1, 1],
          );
      },
      // The dark lines use the same x values as the grooves and are narrower, 0.9 against 1.2.
      // Change both lists together, or the colour leaves the groove.
      paint: (pen) => {
        for (const x of [-9, -3, 3, 9])
          stroke(
            pen,
            [
              [x, -16],
              [x, 16],
            ],
            0.9,
            '#4a2a1a',
            0.9,
            [1, 1],
          );
      },
    });
    paint_piece(layer, tube('0,4,5 1,10,4.6 1,16,4'), {
      material: 'metal',
      colour: GOLD,
      roundness: 2.2,
      outline: 0.9,
    });
    paint_piece(layer, tube('-5,4,3.6 6,3.4,3.6'), {
      material: 'metal',
      colour: GOLD,
      roundness: 1.8,
      outline: 0.8,
    });
  });
}

/** Plates along the spine: steel, or gold on the better armour. */
export function barding(layer: Layer, level: 1 | 2) {
  const colour = level === 2 ? GOLD : STEEL;
  // Each row is a place on the back and a turn that follows its slope. Nothing stands between x
  // -80 and 38, where the cask and the saddle are.
  for (const [x, y, turn] of [
    [-90, -101, -0.7],
    [-80, -111, -0.45],
    [38, -128, 0.02],
    [52, -128, 0.16],
  ])
    draw_within(layer, place(x, y, turn), () => {
      // The spike comes first and its foot at y -6 goes under the plate, whose top is at -8.
      paint_piece(layer, outline('-4,-6,1 0,-22,1 5,-6,1'), {
        material: 'metal',
        colour: '#dfe6f0',
        roundness: 3,
        outline: 1.1,
      });
      paint_piece(layer, outline('-10,-8,1 10,-8,1 10,6,1 0,12,1 -10,6,1'), {
        material: 'metal',
        colour,
        roundness: 5,
        outline: 1.2,
        lip: { width: 1, opacity: 0.6 },
        paint: (pen) => stroke(pen, '-10,-5 10,-5', 3, level === 2 ? TEAL : COPPER, 1, [1, 1]),
      });
    });
}

/** Plates that hang from the hem of the blanket. The better armour adds the fur of a white bear. */
export function hem_plates(layer: Layer, level: 1 | 2) {
  // Each plate is 10.8 wide and ends in a point 13 below its centre. The lower three stand 11
  // apart, leaving a gap of 0.2.
  for (const [x, y] of [
    [-23, -70],
    [-13, -62],
    [-2, -62],
    [9, -62],
  ])
    paint_piece(
      layer,
      outline(
        `${x - 5.4},${y - 5},1 ${x + 5.4},${y - 5},1 ${x + 5.4},${y + 8},1 ${x},${y + 13},1 ${x - 5.4},${y + 8},1`,
      ),
      {
        material: 'metal',
        colour: level === 2 ? GOLD : STEEL,
        roundness: 3.4,
        outline: 1.1,
        lip: { width: 0.9, opacity: 0.6 },
      },
    );
  // The fur exists only at level 2 and comes after the plates, so it lies over them wherever they
  // meet.
  if (level === 2)
    fur(
      layer,
      [{ line: '-34,-113 -10,-108 14,-110 34,-116', count: 16, length: 14, width: 9, from: 2, to: 1.2 }],
      { middle: '#d8d4dc', tips: '#ffffff', roots: '#8a8698' },
      5,
    );
}
