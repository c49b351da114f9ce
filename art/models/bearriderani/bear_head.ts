// The bear's head: a ruff, round ears far apart, and all his teeth.

import { type Colour, darker, lighter, mix } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, turn_around } from '../../tools/shapes.ts';
import { SUNK, spot, stroke } from '../../tools/strokes.ts';
import { clump } from '../shared/clump.ts';
import { hairy, type Lie, pelt } from '../shared/pelt.ts';
import { tooth } from '../shared/tooth.ts';
import { BROWN, CREAM, coat, HONEY, LINE, UMBER } from './bear_coat.ts';
import { eye, muzzle, nose, skull } from './bear_face.ts';

function ear(layer: Layer, x: number, y: number, turn: number, colour: Colour) {
  draw_within(layer, place(x, y, turn), () => {
    const lie: Lie = [[0, 0, -90]];
    pelt(layer, hairy(outline('-13,6 -15,-8 -9,-19 2,-22 12,-16 15,-4 12,8'), lie, 5, 5, 3), {
      lie,
      colour_at: (_, at) => mix(colour, UMBER, Math.max(0, (at + 4) / 14)),
      lock: [8, 4],
      roundness: 7,
      outline: LINE,
      shag: 0.4,
    });
    paint_piece(layer, outline('-6,6 -8,-5 -4,-13 3,-14.6 9,-9 9,4 2,8'), {
      material: 'skin',
      colour: '#8a5048',
      roundness: 6,
      bulge: -0.8,
      outline: 0,
      shadow: 0,
      paint: (pen) => spot(pen, 1, 1, 13, 14, '#2c1620', 0.95),
    });
  });
}

function lower_jaw(layer: Layer) {
  paint_piece(layer, outline('0,16 24,6 52,8 66,14 62,36 40,46 12,44 -4,34'), {
    material: 'skin',
    colour: '#4c0f1e',
    roundness: 8,
    outline: 0,
  });
  // The tongue hangs a little over the teeth.
  paint_piece(layer, outline('8,34 22,25 40,23 54,26 60,32 54,38 36,39 16,42'), {
    material: 'skin',
    colour: '#d8606a',
    roundness: 6,
    outline: 1,
    gloss: 0.6,
    relief_height: 3,
    relief: (pen) => stroke(pen, '14,36 32,30 56,31', 2, SUNK, 0.9),
  });
  for (const [x, y, long, lean] of [
    [62, 40, 6, 0],
    [55, 42, 16, 3],
    [45, 43, 6, 0],
    [36, 44, 7, 0],
    [27, 45, 7.6, 0],
    [18, 45, 7, 0],
  ] as const)
    tooth(layer, x, y, -long, 3.6 + long * 0.16, lean);
  const lie: Lie = [
    [50, 50, 150],
    [0, 50, 135],
  ];
  const chin = '-26,24 -6,36 14,43 34,42.4 50,39.6 62,38 67,42 64,50 52,56 32,59 8,60 -16,54 -32,42';
  pelt(layer, hairy(outline(chin), lie, 9, 8, 5, [[66, 44, 16]]), {
    lie,
    colour_at: (x, y) =>
      mix(mix(HONEY, CREAM, x > 30 ? 0.5 : 0.1), BROWN, Math.min(0.8, Math.max(0, (y - 44) / 16))),
    lock: [10, 4.6],
    roundness: 10,
    outline: LINE,
    shag: 0.4,
    relief_height: 4,
    paint: (pen) => stroke(pen, '0,38 18,43.4 38,42 66,39', 4.4, '#2c1420', 0.95, [0.6, 0.9]),
  });
}

const NECK_LIE: Lie = [
  [110, -118, 185],
  [80, -126, 182],
  [52, -128, 178],
  [100, -90, 150],
  [94, -66, 115],
  [70, -60, 120],
  [64, -92, 150],
];

/** The ruff between hump and head. It is part of the head's picture. */
export function neck(layer: Layer) {
  const shape = outline('54,-112 70,-119 90,-118 110,-110 122,-94 116,-70 102,-54 84,-48 69,-57 56,-80');
  pelt(layer, hairy(shape, NECK_LIE, 11, 9, 11, [[48, -98, 26]]), {
    lie: NECK_LIE,
    colour_at: coat,
    lock: [19, 8.5],
    roundness: 28,
    bulge: 0.75,
    shag: 0.5,
    relief_height: 8,
    outline: 1.3,
    fade: { from: [76, -90], to: [56, -98] },
  });
}

export const BEAR_HEAD = [118, -88, 0.05, 0.76] as const;

export function bear_head(layer: Layer) {
  draw_within(layer, place(...BEAR_HEAD), () => {
    ear(layer, 12, -48, 0.3, darker(BROWN, 0.15));
    draw_within(layer, turn_around(-4, 24, 0.1), () => lower_jaw(layer));
    paint_piece(layer, outline('70,12 60,10 49,5 38,7 27,12 16,22 20,28 29,21 39,16.6 50,16 62,19 71,18'), {
      material: 'skin',
      colour: '#a8343e',
      roundness: 3,
      outline: 0.8,
      gloss: 0.5,
    });
    for (const [x, y, long] of [
      [71, 14, 5.4],
      [67, 16, 5.4],
      [58.6, 14, 19],
      [49, 13, 6.6],
      [41, 14, 8],
      [33, 17, 8.6],
      [25.6, 21, 7.6],
    ] as const)
      tooth(layer, x, y, long, 3.6 + long * 0.18, long > 12 ? -2 : 0);
    skull(layer);
    muzzle(layer);
    nose(layer);
    draw_within(layer, place(-2, 1, 0, 1.06), () => eye(layer));
    ear(layer, -24, -44, -0.35, BROWN);
    for (const [points, width, colour] of [
      ['-30,26 -40,36 -52,44 -64,48', 15, BROWN],
      ['-16,34 -24,44 -36,54 -48,58', 15, mix(BROWN, HONEY, 0.2)],
      ['0,28 -6,42 -16,54 -28,62', 14, mix(BROWN, HONEY, 0.5)],
      ['-36,4 -48,12 -60,20 -72,22', 15, mix(BROWN, UMBER, 0.2)],
      ['-20,14 -32,24 -44,32 -58,36', 15, mix(BROWN, HONEY, 0.2)],
      ['-4,14 -14,28 -26,38 -40,44', 14, mix(BROWN, HONEY, 0.55)],
    ] as const)
      clump(layer, points, width, colour, { outline: 1.1, tip: lighter(colour, 0.22) });
  });
}
