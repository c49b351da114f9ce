// A roaring face under a mane in the wind.

import { tress } from '../../people/hair/tress.ts';
import { type Person, paint_head } from '../../people/head.ts';
import { darker, lighter } from '../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { HAIR, IRON, SKIN } from './colours.ts';

const FACE: Person = {
  sex: 'man',
  skin: SKIN,
  hair: HAIR,
  hair_style: 'shaggy',
  beard: 'braided',
  rings: IRON,
  brows: -1,
  lid: 0.2,
  age: 0.9,
  // This goes onto the shared face, before the brows are added. The near brow then crosses the
  // scar at about y -11, so the scar shows above and below it.
  paint: (pen) => {
    // A scar through the brow, the blue of his clan below the eyes.
    for (const line of [
      '-15,13 -4,15 8,13',
      '-13,19 -4,21.4 6,20',
      '27,13.4 31,14.6 36,12.6',
      '27,19.6 31,20.4 35,18.4',
    ])
      stroke(pen, line, 3.4, '#2c6a9a', 0.85, [0.5, 0.3]);
    stroke(pen, '-6,-20 -1,-8 3,9', 2, '#f4c4a0', 0.9);
  },
};

/** The mane, blown back by the wind of his own charge. */
const MANE: readonly (readonly [points: string, width: number, light: number])[] = [
  ['8,-50 42,-46 50,-16 40,8 44,22', 20, -0.3],
  ['-4,-44 -40,-30 -54,0 -60,34 -88,54', 36, -0.35],
  ['-4,-40 -26,-14 -34,20 -34,50 -56,84', 34, -0.35],
  ['-10,-50 -46,-52 -70,-32 -104,-34', 22, -0.1],
  ['-12,-40 -50,-34 -72,-8 -108,0', 24, 0],
  ['-14,-26 -48,-12 -66,16 -98,34', 22, 0.06],
  ['-16,-8 -40,10 -50,40 -76,66', 20, 0.1],
];

/** A broad, broken nose and brows like thatch. They distinguish his face from the shared one. */
function nose_and_brows(layer: Layer) {
  // The outline is left open around 18,-7, and the spot of plain skin below has the same centre.
  // Together they let the bridge run into the forehead without a seam; move one and the other has
  // to follow.
  paint_piece(layer, outline('14,-6 20,-8 25,-3 31,3 30,9 36,15 37,20 31,24 23,24.6 16,23 12.6,17 16,6'), {
    material: 'skin',
    colour: SKIN,
    roundness: 8,
    outline: 1.1,
    outline_colour: '#5a2420',
    open_at: [[18, -7, 12]],
    relief_height: 5,
    relief: (pen) => {
      stroke(pen, '19,-8 26,2 26,8 31,16', 6, RAISED, 0.7);
      stroke(pen, '18,11 22,15 21,22', 2, SUNK, 0.8);
    },
    paint: (pen) => {
      spot(pen, 30, 17, 10, 9, '#b0442c', 0.4);
      spot(pen, 18, -7, 8, 8, SKIN, 1);
      stroke(pen, '22,24 26,21.6 31,23', 2, '#3a1014', 0.9);
    },
  });
  // The far brow first, then the near one. Both start beside the bridge of the nose and sweep
  // outwards over its upper end.
  for (const [points, width] of [
    ['22,0 28,-8 35,-10 43,-7', 8],
    ['18,1 9,-8 -4,-11 -19,-5', 9],
  ] as const)
    tress(layer, points, width, { colour: HAIR, base: HAIR, line: 1 });
}

/** The roaring mouth. It lies over the beard, and the moustache hangs over it. */
function roar(layer: Layer) {
  // Flat fills from the back to the front: the dark of the mouth, the tongue, then the upper
  // teeth. The three short lines from y 31 to 37 stay within the band of teeth and divide it.
  draw_on(layer, (pen) => {
    fill(pen, outline('8,33 14,29.6 21,30 28,30 31.6,33 31,43 26,50 17,51 10,45'), '#330a14');
    fill(pen, outline('12,46 18,41.6 25,42 28.6,45 25,49 18,50'), '#b9485a');
    fill(pen, outline('11,32.6 20,30.6 29.4,32.4 28.6,36.6 20,37.6 12,37'), '#f1e7cc');
    for (const x of [15.6, 20.4, 25])
      stroke(
        pen,
        [
          [x, 31],
          [x, 37],
        ],
        0.9,
        '#9a7a62',
        0.8,
        [1, 1],
      );
  });
  // The two halves start almost together under the nose, at x 20 and y 26.4, and fall to y 68 on
  // either side of the mouth. Painted before the fills, they would vanish where they cross it.
  for (const [points, width, light] of [
    ['20,26.4 10,27 1,36 -5,52 -4,68', 10, 0.2],
    ['20.6,26.4 30,28 36,40 39,56 36,68', 9, 0.12],
  ] as const)
    tress(layer, points, width, { colour: lighter(HAIR, light, '#f0b878'), base: HAIR });
}

export function head(layer: Layer) {
  // The head is drawn in units of 0.4 pixels and then placed at 21,-174. The lock of the mane that
  // ends at x -108 so reaches about 43 pixels to the left of that point.
  draw_within(layer, place(21, -174, 0.04, 0.4), () => {
    // The sign of light picks the function: -0.35 darkens the hair by 0.35, while 0 and above
    // lighten it. The three darkest locks stand first in MANE and so lie underneath.
    for (const [points, width, light] of MANE)
      tress(layer, points, width, {
        colour: light < 0 ? darker(HAIR, -light) : lighter(HAIR, light, '#f0b878'),
        base: HAIR,
      });
    // The mane must come before the face, and the face before the other two: the nose covers the
    // shared one, and the mouth needs the beard already there to lie over it.
    paint_head(layer, FACE);
    nose_and_brows(layer);
    roar(layer);
  });
}
