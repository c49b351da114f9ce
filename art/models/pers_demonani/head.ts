// The demon's head: horns like a lyre, long ears, a goatee.
import { darker } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, tube } from '../../tools/shapes.ts';
import { fill, type Pen, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { horn } from '../shared/claws.ts';
import { clump } from '../shared/clump.ts';
import { face } from '../shared/face.ts';
import { flesh } from '../shared/flesh.ts';
import { HAIR, HORN, LINE, RED } from './colours.ts';
import { crest, SKULL } from './crest.ts';

/**
 * Paints the demon's head from back to front, each piece covering part of the one before. The far
 * horn and the crest come first, then the shared face, which is told to leave out ear, eyes, brows
 * and mouth. `look`, `brows` and the ear piece fill those gaps, so they must follow `face` or its
 * skin would cover them. The near horn goes on near the end, and a last strip of flesh hides where
 * its foot meets the skull.
 */
export function head(layer: Layer) {
  horn(layer, '24,-36,17 42,-56,15 50,-82,10 40,-108,1', { ...HORN, rings: 7, outline: LINE });
  crest(layer);
  face(layer, {
    skin: RED,
    hair: HAIR,
    red: '#7a1018',
    red_strength: 0.3,
    stubble: '#6a1c24',
    gaunt: 0.9,
    lines: ['#4a0c14', '#3a0810', '#7a1c1c'],
    outline:
      '4,-49 22,-44 32,-30 36,-15 39,-9 35,0 38,9 37,18 32,28 30,38 26,50 18,55 6,50 -8,40 -18,28 -22,10 -30,-10 -26,-34 -12,-47',
    without: ['ear', 'eyes', 'brows', 'mouth'],
    bald_into: SKULL,
    seed: 7,
  });
  draw_on(layer, look);
  brows(layer);
  beard(layer);
  paint_piece(layer, outline('-13,12 -20,16 -27,8 -40,-6 -66,-26,1 -42,-24 -26,-15 -14,-3'), {
    material: 'skin',
    colour: RED,
    roundness: 6,
    outline: LINE,
    relief_height: 6,
    // The groove stops at -54,-20, short of the ear's tip at -66,-26, so the tip keeps its full
    // thickness.
    relief: (pen) => stroke(pen, '-18,6 -28,-5 -54,-20', 5, SUNK, 0.9),
  });
  horn(layer, '-6,-34,21 -28,-54,19 -42,-82,13 -28,-112,1', { ...HORN, outline: LINE });
  flesh(layer, outline('-22,-40 -12,-32 0,-30 7,-40,1 10,-28 0,-21 -14,-23 -25,-32'), {
    colour: darker(RED, 0.08, '#5a0c24'),
    roundness: 5,
    outline: LINE * 0.6,
  });
}

function look(pen: Pen) {
  // The far eye is scaled by 0.75 to suit the turned head: its dark socket is 11.25 by 6.75, where
  // the near one is 15 by 9.
  for (const [points, x, size] of [
    ['-6,-3,1 3,-3 13,3.4,1 3,5', 4, 1],
    ['24,3.4,1 30,-2.6 36,-4,1 33,4', 30, 0.75],
  ] as const) {
    spot(pen, x, 1, 15 * size, 9 * size, '#3a0412', 0.95);
    fill(pen, outline(points), '#ffc430');
    spot(pen, x + 1, 1, 6 * size, 3.4 * size, '#fffbe0', 1);
  }
  // He shows his teeth.
  fill(pen, outline('9,35,1 16,31.4 22,32.6 28,30.6 33,31,1 30,37.6 21,40 14,39.4'), '#3a0410');
  // The teeth stay inside the dark mouth painted just before, from 12 to 31.4 across against 9 to
  // 33, so a dark rim is left all around them.
  fill(pen, outline('12,34.6 17,32.4 22,33.4 28,31.8 31.4,32 30,35 22,36.6 15,36.6'), '#f2dcb8');
  for (const x of [17, 21.6, 26]) stroke(pen, `${x},32 ${x},37`, 0.9, '#6a3028', 0.9, [1, 1]);
}

function brows(layer: Layer) {
  for (const [spine, size] of [
    ['37,-13,5 30,-10,8 22,-1,5', 0.8],
    ['-15,-11,6 0,-12,10 17,0,6', 1],
  ] as const)
    paint_piece(layer, tube(spine), {
      material: 'skin',
      colour: darker(RED, 0.12, '#5a0c24'),
      roundness: 5 * size,
      outline: LINE * 0.6,
      shadow: 0.6,
      shadow_blur: 1.6,
    });
}

function beard(layer: Layer) {
  // The first three locks hang from the chin. The last two start side by side under the nose and
  // part to the left and right, so they are painted over the others.
  for (const [points, width] of [
    ['12,50 8,60 12,76 22,92', 11],
    ['26,48 30,58 28,74 26,92', 10],
    ['18,46 18,62 20,78 27,98', 14],
    ['21,28 13,30 7,38 3,52', 7],
    ['24,28 31,28 35,34 38,44', 6],
  ] as const)
    clump(layer, points, width, HAIR, { outline: LINE * 0.5, tip: '#6a4048' });
}
