// The wizard's face, white beard, and the hat with stars.

import { type Colour, lighter } from '../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { fill, fold, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { plain } from '../shared/details.ts';
import { GOLD } from '../shared/elf_hero/stuff.ts';
import { face } from '../shared/face.ts';
import { lock, tuft } from '../shared/hair.ts';
import { star } from '../shared/robes/cloth.ts';
import { GREY, HAIR, HAIR_LINE, LINE, PURPLE, SKIN } from './colours.ts';
import { HEAD, SIZE } from './rig.ts';

/**
 * Paints from the back forwards: the grey mass, seven locks over it, the mouth, and last the two
 * locks of the moustache. Later paint covers earlier paint, so the order of the calls decides what
 * stays visible.
 */
function beard(layer: Layer) {
  plain(
    layer,
    outline('-18,6,1 -14,24 -2,34 20,30 35,30 38,50 40,84 50,118 66,146,1 40,138 14,112 -6,82 -19,44'),
    'hair',
    GREY,
    12,
    LINE,
  );
  // Ordered from dark to light: grey at the edges, then the hair colour, then two nearly white
  // locks in the middle. A pale lock moved to the front of the list would be partly hidden by the
  // darker ones.
  const locks: readonly (readonly [string, number, Colour])[] = [
    ['-17,10 -20,38 -10,66 8,96', 12, GREY],
    ['35,34 40,60 42,90 56,124', 12, GREY],
    ['-12,24 -12,56 2,88 26,124', 14, HAIR],
    ['29,42 34,74 42,106 64,142', 14, HAIR],
    ['-2,36 0,70 16,104 46,140', 15, HAIR],
    ['21,44 24,80 34,112 62,150', 15, '#f8f6fa'],
    ['10,42 11,76 24,108 54,148', 13, '#f8f6fa'],
  ];
  for (const [points, width, colour] of locks) lock(layer, points, width, colour, HAIR_LINE);
  // The face is drawn without a mouth, so this is the one he has. It has to follow the locks
  // above, because they would paint over the lips.
  draw_on(layer, (pen) => {
    fill(pen, outline('13,34 20,32 29,34 27,39 20,40.6 14,39'), '#9c5a4e');
    stroke(pen, '12,34.6 20,34 30,34.6', 1.6, '#3a1418', 1, [0.4, 0.4]);
  });
  // Both locks start just above the upper lip, near x 22, and sweep down to either side. Coming
  // after the mouth, they lie over it where they meet it.
  lock(layer, '22,26 8,27 -8,40 -16,66', 11, '#f8f6fa', HAIR_LINE);
  lock(layer, '23,26 33,27 42,42 46,64', 10, HAIR, HAIR_LINE);
}

/**
 * Coordinates here belong to the head's own space, which head() sets up. The mane goes first
 * because it hangs behind the face, and the hat goes last so that its brim covers the roots of the
 * hair.
 */
function whole_head(layer: Layer) {
  // The mane streams back.
  plain(
    layer,
    outline('0,-40 -28,-36 -42,-12 -46,14 -62,40 -78,54,1 -54,54 -58,72,1 -36,58 -24,66,1 -12,40 -6,10'),
    'hair',
    GREY,
    13,
    LINE,
  );
  // The const assertion keeps every entry a pair of a string and a number. Without it both values
  // would have the type of either, and lock() could not take them.
  for (const [points, width] of [
    ['-20,-20 -36,0 -46,24 -76,50', 14],
    ['-16,-16 -30,6 -38,34 -58,66', 14],
    ['-14,-12 -22,10 -24,34 -30,62', 12],
    ['-13,-14 -18,4 -18,24 -16,44', 8],
  ] as const)
    lock(layer, points, width, HAIR, HAIR_LINE);
  // Mouth and brows are left out because beard() and the tufts below draw them in the colours of
  // the hair. Putting them back here would draw them twice.
  face(layer, {
    skin: SKIN,
    hair: HAIR,
    red_strength: 0.26,
    stubble: '#a08478',
    iris: ['#244e9c', '#7cc4ff'],
    gaunt: 0.5,
    without: ['mouth', 'brows'],
    seed: 21,
    relief: (pen) => {
      for (const line of ['-12,3 -18,6 -22,12', '-12,1 -19,1 -24,4', '3,9 10,10 16,7'])
        stroke(pen, line, 1.8, SUNK, 0.7);
    },
  });
  beard(layer);
  // The first two tufts run to the left from the root of the nose, the third to the right over the
  // other eye.
  for (const [points, width] of [
    ['17,-4 9,-10 -2,-13 -14,-11', 7],
    ['15,-2 6,-6 -6,-8 -16,-5', 5.4],
    ['22,-4 28,-9 34,-11 41,-10', 6],
  ] as const)
    tuft(layer, points, width, HAIR, HAIR_LINE);
  hat(layer);
}

function hat(layer: Layer) {
  // Shared by the cone and the brim. Both spread it first and then add their own values, so the
  // brim's lighter purple replaces this one; spreading it last would undo that.
  const felt = {
    material: 'cloth',
    colour: PURPLE,
    outline: LINE,
    relief_blur: 1,
    lip: { width: 2.4, opacity: 0.4, colour: '#c8a8ff' },
  } as const;
  paint_piece(
    layer,
    outline(
      '-36,-24 -34,-48 -29,-68 -34,-84 -54,-94 -88,-88,1 -62,-112 -30,-114 -6,-102 10,-82 24,-58 38,-40 42,-24 4,-16',
    ),
    {
      ...felt,
      roundness: 18,
      relief_height: 10,
      relief: (pen) => {
        fold(pen, '-30,-58 -6,-50 22,-58', 6, 0.5);
        fold(pen, '-31,-78 -12,-70 8,-80', 6, 0.6);
        fold(pen, '-44,-97 -26,-88 -14,-102', 5, 0.6);
        stroke(pen, '8,-84 18,-58 26,-34', 6, SUNK, 0.6);
      },
      paint: (pen) => {
        spot(pen, 24, -50, 20, 50, '#24104e', 0.55);
      },
      glaze: (pen) => {
        star(pen, -9, -68, 9, '#ffd672');
        star(pen, -34, -102, 6.4, '#ffd672');
      },
    },
  );
  // The band lies over the foot of the cone and is painted before the brim, which then covers its
  // lower edge.
  paint_piece(layer, tube('-36,-30,12 -10,-36,13 18,-37,13 40,-32,12', 8, false), {
    material: 'metal',
    colour: GOLD,
    roundness: 5,
    outline: LINE * 0.7,
  });
  paint_piece(
    layer,
    outline('-74,-10 -58,-24 -28,-29 4,-30 32,-30 58,-36 74,-38 64,-22 40,-13 12,-13 -14,-9 -42,-4 -64,-4'),
    {
      ...felt,
      colour: lighter(PURPLE, 0.06),
      roundness: 8,
      relief_height: 6,
      shadow: 0.65,
      shadow_blur: 3.4,
      relief: (pen) => {
        fold(pen, '-46,-25 -42,-16 -44,-6', 4);
        fold(pen, '46,-32 44,-24 46,-14', 4);
      },
      // This gold line follows the lower edge of the brim from tip to tip, a little inside it. If
      // the outline above changes, these points have to be moved with it.
      paint: (pen) =>
        stroke(pen, '-70,-9 -42,-7.6 -14,-12.6 12,-16.6 40,-16.6 62,-24 72,-35', 3, GOLD, 1, [1, 1]),
    },
  );
  // A moon of silver in front.
  draw_within(layer, place(22, -40, 0.3, 1.5), () =>
    plain(layer, outline('3,-8,1 -5,-5 -7,2 -2,8 6,7,1 0,3 -1.4,-3'), 'metal', '#e4ecf8', 2, 1.2),
  );
}

export const head = (layer: Layer) => draw_within(layer, HEAD, () => whole_head(layer));

/**
 * The area of the face alone, without what may hang over its edges: left, top, right, bottom in pixels of the figure.
 */
const FACE = [-12.4, -205.6, 13.5, -167.8] as const;

/**
 * Paints the complete head and then rubs out what lies outside a rectangle, so the face matches
 * the one on the figure exactly, cut off at the four sides.
 */
export function face_alone(layer: Layer) {
  head(layer);
  // The sides are given in pixels of the enlarged figure, while drawing happens before the
  // enlargement, so they are divided by 1.1: the left side -12.4 becomes about -11.3 and the top
  // -205.6 about -186.9.
  const [left, top, right, bottom] = FACE.map((side) => side / SIZE);
  draw_on(
    layer,
    (pen) => {
      // With destination-out the colour does not matter, just its opacity: full black removes what
      // is beneath it.
      pen.fillStyle = '#000000';
      // Four strips around the face: left, right, above and below. The left one is 300 - 11.3 =
      // 288.7 wide and so ends at the left side of the face. They overlap at the corners, which
      // does no harm, since erasing twice changes nothing.
      for (const [x, y, width, height] of [
        [-300, -400, 300 + left, 500],
        [right, -400, 300, 500],
        [-300, -400, 600, 400 + top],
        [-300, bottom, 600, 300],
      ])
        pen.fillRect(x, y, width, height);
    },
    'destination-out',
  );
}
