// The trunk: a bare chest under straps, a cloth, and a mane over hump and neck.

import { rivet } from '../../tools/motifs.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, tube } from '../../tools/shapes.ts';
import { fold, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { thorn } from '../shared/details.ts';
import { blend, hide, shaggy_fur, short_hair } from '../shared/hide.ts';
import { DEEP_PINK, FUR, GLOW, HIDE, SHORT, SILVER } from './colours.ts';

/**
 * Paints the minotaur's torso and what he wears, piece upon piece onto one layer, so the order of
 * calls decides what covers what. The trunk starts with the crest, goes on to the hide, whose
 * function also puts on the straps and the loincloth, and ends with the mane. The breastplate
 * stands apart: the trunk does not call it, and its level changes the colours and adds thorns.
 * Shapes are strings of points in shared coordinates, with y more negative higher up, so a piece
 * that moves must take along whatever lies on it.
 */
function body(layer: Layer) {
  const shape =
    '-8,-96 -9,-112 -20,-134 -27,-156 -24,-178 -14,-193 4,-203 22,-202 40,-190 55,-174 65,-160 62,-144 54,-128 46,-112 42,-94 16,-86';
  hide(layer, shape, HIDE, {
    roundness: 24,
    relief_height: 8,
    relief_blur: 1.2,
    ridges: [
      ['6,-164 18,-154 34,-156', 20, 0.9],
      ['44,-156 54,-156 62,-164', 15, 0.9],
      ['2,-148 18,-142 36,-146 58,-147', 4, -1],
      ['40,-176 39,-156 37,-140', 4, -0.9],
      ['24,-134 30,-132 35,-134', 10, 0.8],
      ['23,-121 29,-119 34,-121', 10, 0.8],
      ['22,-108 28,-106 33,-108', 9, 0.7],
      ['42,-134 46,-133 50,-136', 8, 0.7],
      ['41,-121 44,-120 48,-123', 8, 0.7],
      ['39,-138 37,-120 36,-100', 3.4, -0.9],
      ['16,-142 15,-124 18,-104', 4, -0.8],
      ['20,-127.6 30,-125.6 50,-129', 2.4, -0.8],
      ['20,-114.6 30,-112.6 46,-115', 2.4, -0.8],
      ['-12,-146 -4,-134 6,-128', 6, 0.6],
      ['-8,-134 0,-122 8,-118', 5, 0.5],
    ],
    paint: (pen) => {
      spot(pen, 34, -124, 22, 34, '#c08a68', 0.5);
      // Brings the hide towards the colour of mane and crest near the top, so that the fur does
      // not end in a hard change of colour.
      blend(pen, [0, -172], [-8, -200], FUR, 0.8);
      // The box reaches from x -30 to 68, just beyond the outline's -27 to 65. The callback
      // ignores y and falls evenly with x, from 2.2 at the left side of the box to 1.22 at the
      // right.
      short_hair(pen, [-30, -204, 68, -86], (x, _y) => 1.9 - x * 0.01, SHORT, { count: 700, length: 5 });
    },
  });
  harness(layer);
  // Comes after the straps because the belt has to cover the lower end of the one that hangs down
  // to y -98.
  loincloth(layer);
}

function harness(layer: Layer) {
  const strap = (spine: string) =>
    paint_piece(layer, tube(spine, 10, false), {
      material: 'leather',
      colour: '#3c2430',
      roundness: 3,
      outline: 0.9,
      lip: { width: 0.9, opacity: 0.4, colour: '#e0b0c0' },
      relief_height: 1.5,
      relief: (pen) =>
        stroke(
          pen,
          spine.split(' ').map((point) => point.split(',').slice(0, 2).map(Number) as unknown as Point),
          1,
          SUNK,
          0.8,
          [1, 1],
        ),
    });
  strap('-10,-186,8 8,-164,8 30,-146,7 ');
  strap('60,-166,6.6 50,-156,7 36,-146,7');
  strap('33,-146,7 34,-124,7 34,-98,7');
  // The three straps end at x 30, 36 and 33 on y -146, all well inside this disc of radius 8.6.
  // Painted after them, it hides the place where they meet.
  paint_piece(layer, ellipse(34, -146, 8.6, 8.6), {
    material: 'metal',
    colour: SILVER,
    roundness: 4,
    outline: 1,
  });
  // Smaller than the disc below, so a silver rim stays visible: 4 wide at the sides and 3.6 above
  // and below.
  paint_piece(layer, ellipse(34, -146, 4.6, 5), {
    material: 'bone',
    colour: '#c0207a',
    roundness: 4,
    outline: 0.8,
    gloss: 0.8,
  });
}

/**
 * The cloth goes first, so that the belt can hide its straight upper edge at y -100. Rivets, clasp
 * and stone follow on top of the belt.
 */
function loincloth(layer: Layer) {
  const cloth = (shape: string, folds: readonly (readonly [string, number, number])[], hem: string) =>
    paint_piece(layer, outline(shape), {
      material: 'cloth',
      colour: DEEP_PINK,
      roundness: 8,
      relief_height: 7,
      relief_blur: 0.8,
      lip: { width: 1, opacity: 0.35, colour: '#ff9ad0' },
      relief: (pen) => {
        for (const [line, width, side] of folds) fold(pen, line, width, 0.7, side);
      },
      // The hem follows the zigzag of the lower edge a little higher up: at x 27 the cloth ends at
      // y -36 and the silver runs at -43. A change to the points of the shape needs the same
      // change here.
      paint: (pen) => stroke(pen, hem, 2.4, SILVER, 0.95, [1, 1]),
    });
  cloth(
    '6,-100 44,-100 48,-82 52,-64 54,-50,1 46,-56 42,-42,1 34,-54 27,-36,1 20,-52 12,-46,1 9,-66 4,-84',
    [
      ['14,-98 14,-78 16,-54', 5, 1],
      ['25,-98 27,-76 28,-46', 5, 1],
      ['36,-98 40,-78 44,-54', 5, 1],
    ],
    '10,-50 20,-57 27,-43 34,-59 42,-48 47,-61 54,-55',
  );
  paint_piece(layer, tube('-13,-100,15 16,-93,16 46,-100,14', 10, false), {
    material: 'leather',
    colour: '#4a2a34',
    roundness: 6,
    relief_height: 2.4,
    lip: { width: 1, opacity: 0.4, colour: '#e0b0c0' },
    // Two seams, each 5 away from the middle line of the belt: at x 16 the middle is at y -93 and
    // the seams at -98 and -88.
    relief: (pen) => {
      stroke(pen, '-14,-105 16,-98 47,-105', 1.2, SUNK, 0.9, [1, 1]);
      stroke(pen, '-13,-95 16,-88 46,-95', 1.2, SUNK, 0.9, [1, 1]);
    },
  });
  // The rivets sit near the middle line of the belt and leave out x 12 to 42, which the clasp
  // covers.
  for (const [x, y] of [
    [-6, -98],
    [4, -95.4],
    [44, -99.4],
  ])
    rivet(layer, x, y, 2.4, SILVER);
  // A barbed clasp.
  paint_piece(
    layer,
    outline(
      '27,-108,1 33,-103 42,-106,1 38,-97 42,-87,1 32,-90 27,-80,1 22,-90 12,-87,1 16,-97 12,-106,1 21,-103',
    ),
    {
      material: 'metal',
      colour: SILVER,
      roundness: 5,
      edge_softness: 0.06,
      outline: 1,
    },
  );
  paint_piece(layer, ellipse(27, -96.6, 4.2, 4.6), {
    material: 'bone',
    colour: '#d02a86',
    roundness: 4,
    outline: 0.8,
    gloss: 0.8,
  });
}

/** The mane over hump and neck, behind the head. */
function mane(layer: Layer) {
  // Length and width are the same for all five rows; they differ in line, count and the values
  // from and to. From the lowest row to the highest the span between those two grows from 0.8 to
  // 2.
  const size = { length: 25, width: 10.2 };
  shaggy_fur(
    layer,
    [
      { ...size, line: '-12,-172 0,-164 16,-162 32,-168', count: 13, from: 2, to: 1.2 },
      { ...size, line: '-20,-182 -4,-174 14,-172 36,-176', count: 14, from: 2.2, to: 1.1 },
      { ...size, line: '-20,-190 -2,-184 16,-182 38,-184', count: 14, from: 2.4, to: 1 },
      { ...size, line: '-16,-196 0,-193 18,-192 40,-190', count: 14, from: 2.6, to: 0.9 },
      { ...size, line: '-8,-202 6,-203 22,-202 38,-197', count: 12, from: 2.8, to: 0.8 },
    ],
    FUR,
    { seed: 12 },
  );
}

/** The crest that stands up along the hump and breaks the outline. It lies behind the trunk. */
function crest(layer: Layer) {
  // The line keeps close to the upper left edge of the trunk, which is painted afterwards and
  // hides the roots, so that the tufts show beyond the outline.
  shaggy_fur(
    layer,
    [{ line: '-20,-178 -12,-189 5,-199 26,-200', count: 18, length: 19, width: 10.2, from: 2.9, to: 3.8 }],
    FUR,
    { seed: 21 },
  );
}

/** The crest lies behind the trunk, the mane over it. */
export function trunk(layer: Layer) {
  crest(layer);
  body(layer);
  mane(layer);
}

const EDGE = { width: 1, opacity: 0.5 };

/** Plates over breast and ribs, held by the straps. */
export function breastplate(layer: Layer, level: 1 | 2) {
  const colour = level === 1 ? '#a8743c' : '#5a5088';
  // The thorns come before the plates, which then cover their roots.
  if (level === 2)
    for (const spine of ['2,-136 -6,-140 -14,-137', '54,-146 62,-152 66,-160', '8,-124 0,-126 -8,-121'])
      thorn(layer, spine, 9, SILVER);
  // The lower plate is painted first, the next one overlaps its top, and the breast piece further
  // down overlaps both in turn, so the order must run upwards.
  for (const lame of [
    '6,-124,1 28,-118 50,-126,1 47,-112 28,-106 10,-110,1',
    '2,-140,1 26,-132 55,-141,1 52,-124 28,-116 5,-122,1',
  ])
    paint_piece(layer, outline(lame), { material: 'metal', colour, roundness: 6, lip: EDGE });
  paint_piece(
    layer,
    outline('-2,-160,1 16,-160 32,-155,1 48,-160 62,-162,1 62,-148 52,-136 30,-130 6,-136 -4,-150'),
    {
      material: 'metal',
      colour,
      roundness: 12,
      lip: EDGE,
      relief_height: 4,
      relief: (pen) => {
        stroke(pen, '32,-156 32,-144 30,-130', 3, RAISED, 1, [1, 1]);
        stroke(pen, '0,-146 28,-138 58,-146', 2.6, RAISED, 0.8);
      },
      // A line of light 2 below the upper edge, point for point: the edge dips to y -155 at x 32
      // and the line to -153.
      paint: (pen) =>
        stroke(
          pen,
          '-2,-158 16,-158 32,-153 48,-158 62,-160',
          3,
          level === 1 ? '#fff0b8' : GLOW,
          0.9,
          [1, 1],
        ),
    },
  );
}
