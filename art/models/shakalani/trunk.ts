// A bare brown trunk, and the collar of those who guard a king.
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, line_through, outline } from '../../tools/shapes.ts';
import { fill, SUNK, stroke } from '../../tools/strokes.ts';
import { bare_skin, cord } from '../shared/desert.ts';
import { BLUE, gold, RED, SKIN } from './colours.ts';

/**
 * The belly reaches up to y -132, well past the lower edge of the breast at about -115, so there
 * is skin behind that edge.
 */
export function belly(layer: Layer) {
  bare_skin(
    layer,
    '-14,-90 -14,-104 -16,-118 -14,-132 26,-132 25,-118 22,-106 21,-90',
    SKIN,
    '3.6 -1 9,-126 9,-110 8,-94; 8 .9 2,-123 3,-121.4 5,-123; 8 .9 1,-113 3,-111.4 5,-113; 8 .8 1,-103 3,-101.4 5,-103; 8 .9 13,-123 15,-121.4 17,-123; 8 .9 13,-113 15,-111.4 17,-113; 8 .8 12,-103 14,-101.4 16,-103; 3.6 -.8 -4,-126 -4,-112 -4,-98; 6 .7 -12,-124 -10,-112 -9,-98',
    { roundness: 13, exposure: 0.08 },
  );
}

export function breast(layer: Layer) {
  bare_skin(
    layer,
    '-15,-116 -21,-127 -23,-140 -15,-150 2,-155 20,-152 32,-142 34,-130 29,-119 22,-114 8,-117 -6,-115',
    SKIN,
    '14 1 -12,-130 0,-122 9,-128; 12 1 14,-129 22,-124 30,-131; 3.6 -1 -17,-121 -4,-115.4 9,-121; 3.6 -1 12,-121 21,-117.4 30,-123; 3.4 -.9 11,-142 11,-130 10,-119; 5 .6 -20,-132 -17,-124 -13,-116',
    { roundness: 16, relief_height: 6, shadow: 0.3, exposure: 0.08 },
  );
}

/** Paints the broad collar, with rows of beads that follow its outer edge. The better one has a winged sun below it. */
export function collar(layer: Layer, level: 1 | 2) {
  // The sun goes first because its disc reaches up to y -124.4, just past the collar's lower edge,
  // and the collar has to cover that part.
  if (level === 2) winged_sun(layer);
  // Four lines enclose three bands of beads, and the same lines are sunk into the gold as grooves.
  // Each has seven points; keep the counts equal, because the beads pair the lines point by point.
  const rows = [
    '-25,-141 -18,-132 -5,-126.4 8,-125 21,-128 30,-135 35,-142',
    '-24,-144 -16,-135.6 -4,-130 8,-128.8 20,-131.6 28,-138 33,-144',
    '-22,-147 -14,-139.4 -3,-134 8,-132.8 19,-135.4 26,-141 31,-146',
    '-20,-149.4 -12,-143 -2,-138 8,-136.8 18,-139 24,-144 29,-148',
  ];
  const shape = outline(
    '-22,-140,1 -17,-130.6 -5,-124.6 8,-123.2 22,-126.4 32,-134 37,-142,1 32,-150 20,-155 4,-156 -8,-150 -17,-146',
  );
  paint_piece(layer, shape, {
    ...gold(),
    roundness: 4,
    outline: 1.1,
    shadow: 0.5,
    shadow_blur: 1.8,
    relief_height: 1.6,
    relief_blur: 0.2,
    relief: (pen) => {
      for (const row of rows) stroke(pen, row, 1.1, SUNK, 1, [1, 1]);
    },
    paint: (pen) => {
      // Band number index lies between rows index and index + 1, so there must be one more row
      // than there are colours.
      for (const [index, colour] of [BLUE, '#2aa9a0', BLUE].entries()) {
        const [a, b] = [line_through(rows[index], 8), line_through(rows[index + 1], 8)];
        // Stops one short of the last point, so no bead sits on the end of the line.
        for (let bead = 0; bead < a.length - 1; bead++) {
          // Leaves out beads 3, 7, 11 and so on, which sets the rest in groups of three with gold
          // between them.
          if (bead % 4 === 3) continue;
          // A bead sits midway between its two lines: points -25,-141 and -24,-144 put it at
          // -24.5,-142.5.
          const [x, y] = [(a[bead][0] + b[bead][0]) / 2, (a[bead][1] + b[bead][1]) / 2];
          fill(pen, ellipse(x, y, 1.25, 1.9), colour);
        }
      }
    },
  });
}

/**
 * Mirrors three feathers about x 8. The uppermost runs from 14 to 34 on the right and from 2 to
 * -18 on the left. The growing factors on y spread the tips further apart than the roots, and only
 * the feather with y 0 is green.
 */
function winged_sun(layer: Layer) {
  for (const side of [-1, 1])
    for (const [x, y, long] of [
      [6, 0, 20],
      [5, 3.4, 17],
      [4, 6.6, 13],
    ])
      cord(
        layer,
        `${8 + side * x},${-120 + y},4 ${8 + side * (x + long * 0.5)},${-122 + y * 1.2},5 ${8 + side * (x + long)},${-127 + y * 1.4},1.4`,
        'metal',
        y ? BLUE : '#2aa9a0',
        2,
        { outline: 0.8 },
      );
  // The disc comes after the wings and is wide enough to hide the roots of all the feathers.
  paint_piece(layer, ellipse(8, -118, 6.4, 6.4), { ...gold(), roundness: 5, outline: 1 });
  paint_piece(layer, ellipse(8, -118, 3.8, 3.8), {
    material: 'bone',
    colour: RED,
    roundness: 3,
    gloss: 0.9,
    outline: 0.7,
  });
}
