// Short upright ears, and the jaws of something that has not been fed.

import { type Colour, darker, mix } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place, turn_around } from '../../tools/shapes.ts';
import { SUNK, spot, stroke } from '../../tools/strokes.ts';
import { clump } from '../shared/clump.ts';
import { hairy, type Lie, pelt } from '../shared/pelt.ts';
import { tooth } from '../shared/tooth.ts';
import { CREAM, DARK, GREY, LINE, PALE } from './wolf_coat.ts';
import { eye, nose, skull } from './wolf_face.ts';

export const WOLF_HEAD = [96, -93, 0.1, 0.62] as const;

function ear(layer: Layer, points: string, inner: string, colour: Colour, root: Point) {
  const lie: Lie = [[-20, -40, -100]];
  pelt(layer, outline(points), {
    lie,
    colour_at: (_, y) => mix(colour, '#232539', Math.max(0, (-44 - y) / 20)),
    lock: [11, 3.6],
    roundness: 6,
    outline: LINE,
    shag: 0.4,
    relief_height: 4,
    fade: { from: [root[0], root[1] - 7], to: root },
  });
  paint_piece(layer, outline(inner), {
    material: 'skin',
    colour: '#7a5258',
    roundness: 5,
    bulge: -0.7,
    outline: 0,
    shadow: 0,
    paint: (pen) => spot(pen, root[0] + 2, root[1] - 14, 10, 20, '#2c1a2c', 0.75),
    fade: { from: [root[0], root[1] - 9], to: [root[0], root[1] - 1] },
  });
}

function jaws(layer: Layer) {
  // The mouth: dark throat, tongue, lower jaw with its teeth.
  paint_piece(layer, outline('6,14 30,2 54,0 60,10 56,28 28,35 6,33'), {
    material: 'skin',
    colour: '#4a1020',
    roundness: 8,
    outline: 0,
  });
  paint_piece(layer, outline('10,27 26,21 44,19 55,20 57,24 44,28 22,32'), {
    material: 'skin',
    colour: '#d0505a',
    roundness: 4,
    outline: 0.8,
    gloss: 0.5,
    relief_height: 2,
    relief: (pen) => stroke(pen, '14,27 32,23 54,22', 1.5, SUNK, 0.8),
  });
  for (const [x, y, long, lean] of [
    [60, 28, 5, 0],
    [55.5, 28.4, 13, 2],
    [47, 29, 5, 0],
    [40, 30, 6, 0],
    [33, 31, 7, 0],
    [25, 33, 7, 0],
    [18, 34, 5, 0],
  ] as const)
    tooth(layer, x, y, -long, 3 + long * 0.12, lean);
  const lie: Lie = [
    [40, 34, 190],
    [0, 34, 190],
  ];
  pelt(
    layer,
    hairy(
      outline('-14,21 2,29 18,32 38,29 52,26.4 61,27 63,31 56,37 42,42 20,46 -4,47 -20,38'),
      lie,
      5,
      6,
      5,
      [[62, 32, 16]],
    ),
    {
      lie,
      colour_at: (x) => mix(CREAM, PALE, x > 30 ? 0.2 : 0.6),
      lock: [9, 4],
      roundness: 8,
      outline: LINE,
      shag: 0.35,
      relief_height: 4,
      paint: (pen) => stroke(pen, '4,30 20,33.4 40,30 62,28', 3.4, '#2c1624', 0.95, [0.6, 0.8]),
    },
  );
}

export function wolf_head(layer: Layer) {
  draw_within(layer, place(...WOLF_HEAD), () => {
    ear(
      layer,
      '-12,-26 -9,-42 -1,-57,1 9,-46 13,-34 12,-22',
      '-3,-26 -3,-40 0,-51,1 6,-43 8,-28',
      darker(GREY, 0.35),
      [0, -24],
    );
    draw_within(layer, turn_around(2, 22, 0.05), () => jaws(layer));
    const gum = outline('66,7 58,5 50,-1 41,-1 31,2 21,7 11,14 14,19 21,16.6 31,12.4 41,9.6 50,10 60,12');
    paint_piece(layer, gum, { material: 'skin', colour: '#a23440', roundness: 3, outline: 0.8, gloss: 0.5 });
    for (const [x, y, long] of [
      [66.5, 10, 5],
      [62, 10, 5.6],
      [53, 7, 17],
      [44.5, 7, 6.4],
      [37.6, 8, 7.4],
      [30.4, 10, 8.6],
      [22.6, 13, 7.6],
    ] as const)
      tooth(layer, x, y, long, 3.4 + long * 0.16, long > 10 ? -1.6 : 0);
    skull(layer);
    nose(layer);
    // Larger than in nature, or the eye would be lost at game size.
    draw_within(layer, place(-2.6, 1.2, 0, 1.22), () => eye(layer));
    ear(
      layer,
      '-40,-18 -39,-42 -31,-67,1 -18,-55 -7,-38 -3,-20 -20,-14',
      '-26,-18 -29,-40 -28.5,-58,1 -19,-49 -11,-36 -8,-20',
      GREY,
      [-20, -17],
    );
    const locks: [string, number, Colour][] = [
      ['-30,24 -40,32 -50,42 -64,46', 14, mix(GREY, PALE, 0.5)],
      ['-16,28 -24,38 -34,48 -48,54', 15, mix(PALE, CREAM, 0.5)],
      ['-2,24 -6,36 -14,48 -26,56', 14, CREAM],
      ['-34,4 -46,10 -58,18 -72,20', 14, GREY],
      ['-20,12 -32,20 -42,30 -56,36', 15, mix(GREY, PALE, 0.6)],
      ['-6,12 -14,24 -24,34 -38,42', 14, mix(PALE, CREAM, 0.6)],
      ['-32,-14 -46,-10 -58,-4 -72,-2', 13, mix(DARK, GREY, 0.5)],
    ];
    for (const [points, width, colour] of locks) clump(layer, points, width, colour, { outline: 1.1 });
    for (const points of [
      '-22,-16 -27,-28 -28,-40 -29,-50',
      '-15,-16 -20,-27 -22,-37 -23,-45',
      '-9,-17 -13,-26 -15,-33 -17,-39',
    ])
      clump(layer, points, 7, PALE, { outline: 0.6 });
    for (const [points, colour] of [
      ['4,-26 -8,-30 -20,-26 -34,-16', mix(DARK, GREY, 0.5)],
      ['-2,-16 -14,-20 -26,-16 -38,-6', mix(DARK, GREY, 0.8)],
    ] as const)
      clump(layer, points, 12, colour, { outline: 0.8 });
  });
}
