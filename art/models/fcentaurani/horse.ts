// The barrel and the tail of the horse.

import { type Colour, darker, lighter } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import { ellipse, outline, tube } from '../../tools/shapes.ts';
import { type Pen, spot, stroke } from '../../tools/strokes.ts';
import { blend, hide, long_lock, short_hair } from '../shared/hide.ts';
import { BAY, BRONZE, COAT_HAIRS, MANE } from './colours.ts';

/**
 * legs.ts reads this outline too, moved up by `LIFT`, where the thigh and the shoulder run into
 * the body. Reshaping it therefore affects both of those joints.
 */
export const BODY =
  '44,-116 50,-102 53,-87 51,-70 41,-60 22,-56 2,-57 -16,-61 -34,-68 -60,-74 -72,-86 -68,-98 -57,-107 -43,-111 -28,-108 -10,-105 4,-108 14,-116 30,-122';

/** Dapples: the soft light spots of a well-fed coat. */
export function dapples(
  pen: Pen,
  [left, top, right, bottom]: readonly [number, number, number, number],
  count: number,
  seed: number,
) {
  // A generator of its own makes the same spots on every call with the same seed. Each spot draws
  // three numbers, in the order size, x, y, so another call inside the loop would shift all the
  // spots after it.
  const random = seeded_random(seed);
  for (let each = 0; each < count; each++) {
    // Gives 2.4 up to just under 4.2, and the spot is 1.2 times as wide as that. The box limits
    // only the centres, so a spot may reach over its edge.
    const size = 2.4 + random() * 1.8;
    spot(
      pen,
      left + random() * (right - left),
      top + random() * (bottom - top),
      size * 1.2,
      size,
      '#e08a52',
      0.38,
    );
  }
}

export function barrel(layer: Layer) {
  hide(layer, BODY, BAY, {
    roundness: 27,
    relief_height: 7,
    relief_blur: 1.6,
    ridges: [
      ['34,-116 46,-100 50,-84', 16, 0.7],
      ['18,-112 16,-94 20,-74', 9, -0.7],
      ['4,-100 -2,-82 4,-64', 20, 0.35],
      ['12,-98 7,-82 11,-66', 3, -0.25],
      ['3,-99 -2,-82 3,-64', 3, -0.25],
      ['-6,-98 -11,-82 -7,-66', 3, -0.25],
      ['-26,-98 -28,-84 -22,-72', 14, -0.75],
      ['-34,-108 -30,-100 -34,-92', 9, 0.6],
      ['-10,-106 -26,-109 -40,-111', 6, 0.5],
      ['40,-68 30,-60 14,-57', 8, 0.4],
    ],
    paint: (pen) => {
      // The two broad tints go on first. Dapples and then hairs follow, so that they stay visible
      // on top.
      blend(pen, [0, -84], [0, -54], '#d98a4a', 0.5);
      blend(pen, [0, -100], [0, -114], darker(BAY, 0.5, '#4a1c26'), 0.35);
      dapples(pen, [-30, -104, 30, -66], 34, 2);
      // The value falls towards the belly and the chest: 2.7 at 0,-85, about 3.7 in the upper left
      // corner of the box and 1.8 in the lower right.
      short_hair(pen, [-75, -118, 60, -52], (x, y) => 2.7 - (y + 85) * 0.02 - x * 0.004, COAT_HAIRS, {
        count: 900,
      });
    },
  });
}

/** The tail, in two halves that swing separately: the dark one behind, the light locks in front of it. */
export function tail(layer: Layer, half: 'back' | 'front') {
  const warm = lighter(MANE, 0.16, '#b0603a');
  if (half === 'back')
    paint_piece(
      layer,
      outline(
        '-64,-102 -80,-104 -92,-92 -98,-72 -108,-50,1 -99,-54 -103,-34,1 -94,-42 -92,-20,1 -85,-36 -82,-24,1 -78,-46 -75,-70 -66,-90',
      ),
      {
        material: 'hair',
        colour: darker(MANE, 0.3),
        roundness: 12,
      },
    );
  // The order matters twice: later locks cover earlier ones, and the first four belong to the back
  // half, the other five to the front. A lock inserted among the first four pushes the fourth into
  // the front half.
  const locks: [string, number, Colour][] = [
    ['-68,-98 -86,-97 -95,-72 -107,-48', 8, MANE],
    ['-68,-96 -82,-90 -88,-62 -93,-18', 9, MANE],
    ['-67,-95 -77,-84 -79,-56 -82,-26', 8, MANE],
    ['-68,-96 -84,-94 -92,-66 -102,-34', 9, warm],
    ['-67,-96 -79,-88 -83,-60 -87,-34', 8, warm],
    ['-67,-99 -88,-102 -98,-78 -110,-60', 7, warm],
    ['-66,-98 -84,-98 -91,-74 -96,-44', 7, lighter(warm, 0.14, '#d08050')],
    ['-65,-98 -78,-94 -83,-76 -84,-50', 6, lighter(warm, 0.14, '#d08050')],
    ['-64,-101 -80,-104 -92,-92 -98,-70', 6, lighter(warm, 0.2, '#d08050')],
  ];
  for (const [points, width, colour] of half === 'back' ? locks.slice(0, 4) : locks.slice(4))
    long_lock(layer, points, width, colour, { taper: [0.7, 1, 0.9, 0.05], line: 0.45, strands: 6 });
}

export function girth(layer: Layer) {
  paint_piece(layer, tube('-4,-100,5 -7,-80,5.6 -1,-57.6,5', 10, false), {
    material: 'leather',
    colour: '#5c3020',
    roundness: 2.4,
    outline: 0.9,
    shadow: 0.5,
    lip: { width: 0.8, opacity: 0.4, colour: '#ffd0a0' },
    // The stitching follows the strap about 1.5 to the right of its middle. Half the strap is at
    // least 2.5 wide, so the line stays on the leather.
    paint: (pen) => stroke(pen, '-2.6,-98 -5.4,-80 0.4,-58', 0.7, '#e0b070', 0.8, [1, 1]),
  });
  // The hole leaves an even ring 2.4 wide, through which the strap shows.
  paint_piece(layer, ellipse(-6, -76, 4.4, 4.8), {
    material: 'metal',
    colour: BRONZE,
    roundness: 1.8,
    outline: 0.8,
    holes: [ellipse(-6, -76, 2, 2.4)],
  });
}
