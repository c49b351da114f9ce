// Two tall ears, a striped cloth, and a long thin muzzle. The head is 140 units long from nape to nose.

import { type Colour, darker, mix } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, read_points, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { clump } from '../shared/clump.ts';
import { plate } from '../shared/desert.ts';
import { blend } from '../shared/hide.ts';
import { pelt } from '../shared/pelt.ts';
import { BLUE, GOLD, gold, LINE, NIGHT, PALE, RED, TAN } from './colours.ts';
import { face, jaw, muzzle } from './face.ts';

function ear(layer: Layer, shape: string, inside: string, colour: Colour, tufts: readonly string[]) {
  pelt(layer, outline(shape), {
    lie: [[0, -60, 268]],
    // The share handed to mix grows from 0 at y -56 to its cap of 0.7 at y -21; at y -30 it is
    // 0.52. The clamp keeps it in that range above and below.
    colour_at: (_x, y) => mix(colour, TAN, Math.min(0.7, Math.max(0, (y + 56) / 50))),
    lock: [12, 3.4],
    shag: 0.4,
    roundness: 8,
    outline: LINE,
  });
  plate(layer, inside, 'skin', '#c98a6a', 7, {
    bulge: -0.7,
    outline: 1.2,
    shadow: 0,
    paint: (pen) => blend(pen, [0, -84], [0, -34], '#5c2c34', 0.85),
  });
  for (const line of tufts) clump(layer, line, 6, PALE, { outline: 0.7 });
}

/**
 * Each height becomes a stripe that sags by 5 in the middle, because y grows downwards. From -80
 * to 6 at height 84 this gives '-80,84 -37,89 6,84'.
 */
const levels = (left: number, right: number, heights: readonly number[]) =>
  heights.map((y) => `${left},${y} ${(left + right) / 2},${y + 5} ${right},${y}`);

/** Paints a piece of the headdress, which is made of striped cloth. */
function stripes(layer: Layer, shape: string, lines: readonly string[], style: Partial<PieceStyle> = {}) {
  // The style is spread last, so a caller can replace any setting here, including relief and
  // paint. Both callbacks use the same lines, and the gold is slightly narrower than the raised
  // fold, 5.4 against 6.
  plate(layer, shape, 'cloth', BLUE, 12, {
    outline: LINE,
    relief_height: 6,
    relief_blur: 0.8,
    relief: (pen) => {
      for (const line of lines) stroke(pen, line, 6, RAISED, 0.6, [1, 1]);
    },
    paint: (pen) => {
      for (const line of lines) stroke(pen, line, 5.4, GOLD, 1, [1, 1]);
    },
    ...style,
  });
}

/**
 * Paints from back to front, and later pieces cover earlier ones: far ear, cloth behind the head,
 * throat, jaw, muzzle, face, near ear, lappet, and the band with its stone. Moving a call changes
 * what hides what.
 */
export function head(layer: Layer) {
  ear(
    layer,
    '10,-30 12,-58 24,-90 38,-112,1 40,-86 37,-58 32,-30',
    '16,-36 19,-60 29,-86 36,-102,1 36,-80 32,-56 27,-36',
    darker(NIGHT, 0.1),
    [],
  );
  stripes(
    layer,
    '0,-40 -26,-38 -44,-20 -54,8 -62,38 -72,70 -78,92,1 -48,100 -14,98,1 -4,50 6,10',
    levels(-80, 6, [84, 68, 52, 36, 20, 4, -12, -28]),
    { exposure: -0.2 },
  );
  // Throat.
  pelt(layer, outline('-6,14 20,26 40,32 44,50 48,72 54,96 20,104 -8,98 -10,50'), {
    lie: [
      [20, 30, 70],
      [30, 90, 95],
    ],
    // The fur grows paler towards the front: the share is 0 up to x 4, 0.5 at x 19, and 1 from x
    // 34 on.
    colour_at: (x) => mix(TAN, PALE, Math.min(1, Math.max(0, (x - 4) / 30))),
    lock: [16, 6],
    shag: 0.7,
    roundness: 18,
    outline: LINE,
  });
  // These locks start inside the throat and end below its lower edge, which breaks up that edge.
  // The widest, in the middle, comes last and lies over its neighbours.
  for (const [points, width] of [
    ['-8,84 -8,96 -4,108', 12],
    ['46,80 50,92 56,104', 12],
    ['4,82 6,96 10,114', 14],
    ['38,80 40,96 42,112', 14],
    ['20,78 24,98 26,120', 16],
  ] as const)
    clump(layer, points, width, mix(TAN, PALE, 0.7), { outline: 1 });
  jaw(layer);
  muzzle(layer);
  // These tufts start near the upper edge of the throat and hang down over it. They wait for the
  // jaw and muzzle, so they also lie over whatever of those reaches this far back.
  for (const [points, width, colour] of [
    ['2,30 -4,42 -4,56', 13, mix(TAN, PALE, 0.5)],
    ['16,28 12,42 14,56', 12, PALE],
    ['0,18 -8,32 -10,46', 13, TAN],
    ['18,18 8,32 4,46', 12, mix(TAN, NIGHT, 0.2)],
  ] as const)
    clump(layer, points, width, colour, { outline: 1 });
  face(layer);
  // The near ear needs the finished face beneath it. Its root reaches down to y -20, where the
  // lappet and the band then cover it. Only this ear has tufts; the far one passes an empty list.
  ear(
    layer,
    '-36,-20 -41,-50 -36,-86 -26,-118,1 -13,-95 -4,-68 2,-36 -14,-24',
    '-26,-30 -30,-54 -28,-84 -24,-106,1 -15,-86 -10,-64 -6,-38',
    NIGHT,
    [
      '-25,-26 -29,-42 -30,-58 -28,-74',
      '-19,-24 -23,-40 -24,-54 -22,-66',
      '-13,-24 -16,-38 -16,-48 -15,-58',
      '-8,-26 -9,-36 -9,-44 -8,-52',
    ],
  );
  // Two earrings at the ear's outer edge. The hole is smaller than the disc, 2.2 by 1.8 within 5
  // by 4.4, which leaves a gold ring.
  for (const [x, y] of read_points<Point>('-38.4,-66 -36,-78'))
    paint_piece(layer, ellipse(x, y, 5, 4.4), {
      ...gold(),
      roundness: 2,
      outline: 1.4,
      holes: [ellipse(x, y, 2.2, 1.8)],
    });
  // The lappet hangs from the ear to the collar; a band holds the cloth.
  stripes(
    layer,
    '-40,-14 -22,-20 -8,-12 -4,4 -8,24 -10,50 -6,76 -4,98,1 -24,104 -46,100,1 -46,70 -46,40 -46,12',
    levels(-50, 2, [88, 72, 56, 40, 24, 8, -6]),
    { shadow: 0.5, shadow_blur: 3 },
  );
  // The groove and the red line repeat the points of this tube without their widths. Change all
  // three together, or the inlay leaves the middle of the band.
  paint_piece(layer, tube('-42,-12,10 -22,-26,11 2,-37,11 22,-34,10 35,-25,6', 8, false), {
    ...gold(),
    roundness: 5,
    bulge: 0.5,
    edge_softness: 0.05,
    outline: LINE * 0.8,
    relief_height: 2.4,
    relief: (pen) => stroke(pen, '-42,-12 -22,-26 2,-37 22,-34 35,-25', 3, SUNK, 0.9, [1, 1]),
    paint: (pen) => stroke(pen, '-42,-12 -22,-26 2,-37 22,-34 35,-25', 2.6, RED, 1, [1, 1]),
  });
  paint_piece(layer, ellipse(17, -35.4, 5.4, 6, 0.2), {
    material: 'bone',
    colour: '#38c8c0',
    roundness: 5,
    gloss: 1,
    outline: 1.6,
  });
}
