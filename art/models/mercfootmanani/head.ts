// The swordsman's head: long brown hair combed back, a full beard, a scar. In the units of `face`.

import { darker, lighter } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import { outline, type Point } from '../../tools/shapes.ts';
import { fill, type Pen, RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { face, HEAD_LINE } from '../shared/face.ts';
import { lock, tuft } from '../shared/hair.ts';
import { BROWN_HAIR, SKIN } from '../shared/palette.ts';

/**
 * A warm tint for strands that catch the light; a larger share goes further towards the orange.
 */
const lit = (share: number) => lighter(BROWN_HAIR, share, '#c87a3a');

/**
 * Painted from back to front. The scar needs the skin beneath it, and the top hair comes last so
 * that its locks cover the upper end of the beard at the temple.
 */
export function head(layer: Layer) {
  hair_behind(layer);
  face(layer, { skin: SKIN, hair: BROWN_HAIR });
  draw_on(layer, scar);
  beard(layer);
  hair_on_top(layer);
}

function hair_behind(layer: Layer) {
  const shape = outline(
    '-6,-50 -34,-42 -47,-14 -46,16 -52,40,1 -38,36 -40,52,1 -26,42 -20,48,1 -10,20 0,-20',
  );
  paint_piece(layer, shape, {
    material: 'hair',
    colour: darker(BROWN_HAIR, 0.25),
    roundness: 14,
    outline: HEAD_LINE,
    relief_height: 6,
    relief: (pen) => {
      // The generator is created inside the callback with a fixed seed, so each painting gives the
      // same strands. A strand takes five numbers in a fixed order; one more call would change all
      // the strands after it.
      const random = seeded_random(5);
      for (let strand = 0; strand < 26; strand++) {
        // Runs from 0 to 1 over the 26 strands, so their roots spread evenly from (-2, -46) to
        // (-28, -16). Only the middle and the end of a strand are left to chance.
        const t = strand / 25;
        const points: Point[] = [
          [-2 - 26 * t, -46 + 30 * t],
          [-34 - 10 * random(), -4 + 10 * random()],
          [-22 - 28 * random(), 44 + 8 * random()],
        ];
        stroke(pen, points, 2.2, random() < 0.5 ? RAISED : SUNK, 0.6);
      }
    },
  });
}

function scar(pen: Pen) {
  stroke(pen, '-3,9 0,17 1,26', 1.8, '#f0bd9a', 0.9);
  // The thin dark cut lies about 1.2 to the right of the broad pale stroke, which leaves a light
  // rim along one side.
  stroke(pen, '-1.8,9 1.3,17 2.2,26', 0.9, '#7c2c28', 0.8);
}

/**
 * The base has an opening for the mouth. Tufts break up its flat surface, the lips then fill the
 * opening and lap slightly over its edge, and the two halves of the moustache come last, over the
 * upper lip.
 */
function beard(layer: Layer) {
  const shape = outline(
    '-19,10,1 -13,16 -10,27 0,34 9,30 13,27 22,27.5 31,28 34,32 33,40 31,52 24,61 19,66,1 14,61 8,62,1 2,56 -6,56,1 -10,48 -18,36',
  );
  paint_piece(layer, shape, {
    material: 'hair',
    colour: darker(BROWN_HAIR, 0.15),
    roundness: 8,
    outline: HEAD_LINE * 0.8,
    outline_colour: darker(BROWN_HAIR, 0.72),
    holes: [outline('11,34.5 16,32.6 24,33 30,34 28,38 21,39.6 14,38.4')],
    shadow: 0.25,
  });
  // Each entry holds the path, the width and the share of light. The lightest tufts come last and
  // so lie on top, at the middle of the chin.
  const tufts: [string, number, number][] = [
    ['-15,22 -13,32 -7,42 0,52', 8, 0],
    ['-9,29 -6,38 2,48 7,59', 9, 0.12],
    ['31,40 32,46 29,53 24,60', 7, 0],
    ['-1,35 2,43 8,52 11,62', 9, 0.12],
    ['25,42 26,49 23,56 19,64', 9, 0.12],
    ['8,39 10,46 13,55 15,66', 9.5, 0.22],
    ['17,41 18,48 18,57 17,67', 9, 0.22],
  ];
  for (const [points, width, light] of tufts) tuft(layer, points, width, lit(light), BROWN_HAIR);
  draw_on(layer, lips);
  tuft(layer, '21,28 14,29.4 8,35 5,43', 6.6, lit(0.22), BROWN_HAIR);
  tuft(layer, '22,28 28,29.2 32,34 32.5,41', 5.6, lit(0.12), BROWN_HAIR);
}

function lips(pen: Pen) {
  fill(pen, outline('11,34 15,30.6 21,30 27,30.4 31,33.6 29,38.4 21,40 13,38.8'), '#a9604a');
  stroke(pen, '14,31.6 21,31 28,31.6', 2.2, '#b87058', 0.8);
  stroke(pen, '13,37 21,38.2 29,36.6', 2.6, '#d28a6c', 0.95);
  stroke(pen, '14,40.4 21,41.4 28,40', 1.6, '#4a2018', 0.6);
  // The dark line between the lips has to follow the lighter strokes, or they would cover it.
  stroke(pen, '11,34.6 16,33.8 22,34.6 27,33.8 31,34.4', 1.3, '#40141a', 0.95, [0.4, 0.4]);
}

function hair_on_top(layer: Layer) {
  const cap = outline(
    '35,-28,1 26,-32 12,-31 0,-24 -8,-13 -12,0 -17,8 -24,14 -38,18 -45,2 -44,-24 -32,-43 -12,-52 8,-53 26,-46 34,-38',
  );
  paint_piece(layer, cap, {
    material: 'hair',
    colour: darker(BROWN_HAIR, 0.35),
    roundness: 13,
    outline: HEAD_LINE,
  });
  // Listed from the temple up to the brow, so that each lock overlaps the one below it; the thin
  // last one hangs in front of the ear. The third number is a share of light, and a negative one
  // means darker.
  const locks: [string, number, number][] = [
    ['-14,-4 -22,4 -30,18 -36,40', 11, -0.2],
    ['-10,-12 -24,-8 -36,8 -44,34', 13, 0],
    ['-6,-20 -24,-22 -41,-4 -52,22', 14, 0],
    ['2,-27 -16,-36 -38,-22 -50,4', 15, 0.14],
    ['12,-31 -4,-46 -30,-40 -46,-14', 15, 0.14],
    ['22,-32 10,-50 -14,-53 -38,-34', 14, 0.14],
    ['31,-29 26,-46 6,-56 -20,-50', 12, 0.14],
    ['35,-26 36,-40 24,-52 4,-56', 8, 0],
    ['-13,-8 -16,2 -17,12 -21,22', 5, 0.14],
  ];
  for (const [points, width, light] of locks) {
    // The sign picks the function: -0.2 becomes `darker` by 0.2, while 0.14 goes to `lit`.
    lock(layer, points, width, light < 0 ? darker(BROWN_HAIR, -light) : lit(light), BROWN_HAIR);
  }
}
