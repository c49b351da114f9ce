// The goblin's head: a lower jaw like a drawer, a nose like a red potato, and two eyes that don't match.

import { darker, lighter } from '../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { ellipse, outline, place } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { furrow, piece, rows, skin, weather } from '../shared/greenskin.ts';
import { HIDE, LINE } from './kitchen.ts';
import { saucepan } from './saucepan.ts';

/**
 * The order of painting builds the face: the far ear goes behind the skull, the jaw over the grin
 * and the roots of the tusks, the nose over the eyes and brow, the near ear over the side of the
 * head, and the saucepan over everything before it.
 */
export function head(layer: Layer) {
  // The far ear is darkened by 0.25, the near one by 0, which sets it further back.
  ear(layer, '34,-10 48,-16 66,-10 76,4,1 64,6 52,4 40,8', '40,-4 54,-8 68,0', 0.25);
  piece(layer, '-30,-22 0,-30 32,-27 45,-14 47,0 51,14 53,28 48,44 32,54 6,54 -18,46 -33,28 -37,4', {
    ...skin(HIDE),
    roundness: 20,
    outline: LINE,
    relief_height: 12,
    relief_blur: 1,
    // The two hollows are the eye sockets. The paint below darkens the same centres, 6,-2 and
    // 34,-4, and eyes() fills them later, so the three must move together.
    relief: (pen) => {
      spot(pen, 6, -2, 12, 10, SUNK, 0.9);
      spot(pen, 34, -4, 8, 8, SUNK, 0.8);
      spot(pen, -12, 15, 17, 13, RAISED, 0.95, -0.2);
      spot(pen, 48, 16, 7, 8, RAISED, 0.8);
      furrow(pen, '11,13 -1,20 -12,30', 3.4, 0.9);
      furrow(pen, '-2,9 7,11 14,8', 1.8, 0.8);
      furrow(pen, '-20,-2 -26,10 -24,24', 2.4, 0.5);
    },
    paint: (pen) => {
      spot(pen, -14, 12, 16, 10, HIDE.flush, 0.55);
      spot(pen, 6, -2, 13, 9, '#5a3626', 0.7);
      spot(pen, 34, -4, 9, 8, '#5a3626', 0.7);
      spot(pen, 4, -18, 40, 10, '#3a2a22', 0.7);
      weather(pen, [-28, 4, 4, 40], HIDE, 14, 8);
    },
  });
  // The grin: a dark gap, blunt teeth above, then a jaw that shuts over it like a drawer.
  draw_on(layer, (pen) => {
    fill(pen, outline('-16,24,1 2,27 24,28 42,26 55,19,1 54,36 34,44 12,44 -8,38'), '#32101a');
    spot(pen, 24, 40, 20, 8, '#a8404a', 0.9);
    // Rows hold x, y, width and height. Teeth narrow downwards and end in a slant: 26,28,7,8 runs
    // from 22.5 to 29.5 at y 27, and ends at 23.5,35 and 28.9,36. That tooth is picked out by its
    // x of 26 for the yellower colour, so moving it means changing the test too.
    for (const [x, y, wide, high] of rows('0,26,6,7 9,27,7,6 26,28,7,8 35,27,6,5 45,24.6,6,7'))
      fill(
        pen,
        outline(
          `${x - wide / 2},${y - 1},1 ${x + wide / 2},${y - 1},1 ${x + wide / 2 - 0.6},${y + high} ${x - wide / 2 + 1},${y + high - 1}`,
        ),
        x === 26 ? '#f0c04a' : '#e6d9a0',
      );
    // The lip line comes after the teeth and hides their square tops.
    stroke(pen, '-20,20 -8,25.6 6,28 24,29 42,27 50,21', 2.8, '#3a2a18', 1, [0.4, 0.4]);
  });
  // Tusks that point up from the lower jaw. The number beside the outline is the x of the brown
  // stain at the root, which must follow the tusk if it moves.
  for (const [points, x] of [
    ['-6,38 -7,30 -2,18,1 3,30 3,40', -2],
    ['13,42 11,34 15,26,1 20,34 19,43', 15],
    ['37,42 37,30 43,14,1 47,28 46,40', 42],
  ] as const)
    piece(layer, points, {
      material: 'bone',
      colour: '#f2e6b4',
      roundness: 3,
      outline: 1.4,
      shadow: 0.4,
      paint: (pen) => spot(pen, x, 42, 7, 9, '#8a5a34', 0.8),
    });
  // Covers the lower part of the grin and the tusk roots, which lie around y 38 to 43. The outline
  // stays open near -27,32, where the jaw runs into the cheek, so no line cuts across the skin.
  piece(layer, '-27,28 -16,33 -4,38 12,41 28,41 44,37 57,27 62,38 56,54 38,64 10,65 -14,57 -27,42', {
    ...skin(HIDE, { colour: lighter(HIDE.colour, 0.05) }),
    roundness: 12,
    outline: LINE,
    relief_height: 7,
    open_at: [[-27, 32, 12]],
    relief: (pen) => {
      stroke(pen, '-12,40 12,45 32,45 54,36', 5, RAISED, 0.8);
      spot(pen, 34, 57, 15, 7, RAISED, 0.9);
      furrow(pen, '0,50 22,52 48,47', 2.4, 0.6);
    },
    paint: (pen) => {
      stroke(pen, '-14,38 12,42.6 30,42.6 54,34', 5, HIDE.flush, 0.7, [0.3, 0.3]);
      spot(pen, 10, 60, 34, 10, '#6a6a2c', 0.7);
      weather(pen, [-10, 48, 50, 62], HIDE, 12, 4);
      // Bristles on the chin: short strokes that go 2 right and 4 down, such as 10,59 to 12,63.
      for (const [x, y] of rows('4,56 10,59 17,57 23,60 45,55'))
        stroke(pen, `${x},${y} ${x + 2},${y + 4}`, 0.9, '#2c2418', 0.9);
    },
  });
  // Must come before the nose, whose open top edge then grows out of the brow between the eyes.
  eyes(layer);
  // A potato of a nose, with a wart.
  draw_within(layer, place(3.4, 5.4, 0, 0.86), () =>
    piece(layer, '20,-10 29,-11 35,-3 47,1 55,10 54,21 44,28 32,27 22,25 15,17 17,5', {
      ...skin(HIDE, { colour: '#bd7a40' }),
      roundness: 12,
      outline: LINE * 0.8,
      open_at: [[23, -11, 13]],
      relief_height: 7,
      shadow: 0.5,
      gloss: 0.6,
      // The dents at 28,22 and 46,23 are the nostrils and the bump at 31,6 is the wart; the paint
      // puts its dark colours on nearly the same points.
      relief: (pen) => {
        furrow(pen, '18,-2 26,0 33,-3', 2, 0.8);
        furrow(pen, '30,25 33,19 38,20', 2.2, 0.8);
        spot(pen, 28, 22, 4, 3, SUNK, 1);
        spot(pen, 46, 23, 3.6, 2.6, SUNK, 1);
        spot(pen, 31, 6, 3, 3, RAISED, 1);
      },
      paint: (pen) => {
        spot(pen, 44, 14, 16, 13, '#c23a2c', 0.75);
        // Brings the colour of the hide back at the top of the nose, so it blends into the brow
        // where the outline is open.
        spot(pen, 24, -8, 9, 9, HIDE.colour, 1);
        fill(pen, ellipse(28, 23, 3.4, 2), '#351318');
        fill(pen, ellipse(46, 23.6, 3, 1.7), '#351318');
        spot(pen, 31, 6, 2.4, 2.4, '#7a3a2c', 0.8);
      },
    }),
  );
  ear(
    layer,
    '-24,-8 -36,-12 -54,-4 -68,14 -74,34,1 -62,28 -58,34,1 -52,24 -42,20 -34,22 -25,14',
    '-28,2 -44,4 -62,22',
    0,
  );
  draw_within(layer, place(-2, -9, -0.05), () => saucepan(layer));
}

/** One eye squints, the other stares. */
function eyes(layer: Layer) {
  // The near eye is built from large to small: dark rim, yellow ball, shaded lid, iris, pupil and
  // glint. Its iris sits at x 9.6 in a ball centred on 7, so it looks forward. The far eye is a
  // narrow pointed shape, which makes the squint.
  draw_on(layer, (pen) => {
    fill(pen, ellipse(7, -2, 9.4, 8.4), '#4c3018');
    fill(pen, ellipse(7, -1.6, 8, 7.2), '#fff0a8');
    spot(pen, 7, -8, 10, 5, '#8a5a2c', 0.8);
    fill(pen, ellipse(9.6, -0.8, 3.6, 3.8), '#c8541c');
    fill(pen, ellipse(10, -0.8, 1.7, 2.1), '#160a10');
    fill(pen, ellipse(8.2, -2.8, 1.3), '#ffffff');
    fill(pen, outline('29,-1,1 36,-7 45,-6,1 43.6,1 36,3'), '#ffe88a');
    fill(pen, ellipse(38, -2, 3, 3.2), '#c8541c');
    fill(pen, ellipse(38.6, -2, 1.5, 2), '#160a10');
    fill(pen, ellipse(37, -3.6, 1), '#ffffff');
    stroke(pen, '-5,2 6,8 17,3', 2, '#6a4a22', 0.9);
  });
  // A single brow spans both eyes and is painted after them, so it cuts off their tops. Its
  // outline is open in three places along the upper edge, where it runs into the forehead.
  piece(layer, '-12,-8 -4,-17 10,-18 20,-10 25,-4 31,-10 46,-16 49,-7 36,-6 26,0 18,-3 8,-9 -6,-6', {
    ...skin(HIDE, { colour: darker(HIDE.colour, 0.1) }),
    roundness: 6,
    outline: LINE * 0.5,
    open_at: [
      [-10, -12, 10],
      [6, -20, 12],
      [42, -16, 8],
    ],
    shadow: 0.6,
    relief_height: 4,
    relief: (pen) => furrow(pen, '22,-12 23,-2', 2.2, 0.9),
  });
}

/** Ears that hang down like wet cloth. */
function ear(layer: Layer, points: string, hollow: string, dark: number) {
  piece(layer, points, {
    ...skin(HIDE, { colour: darker(HIDE.colour, dark) }),
    roundness: 6,
    outline: LINE,
    relief_height: 7,
    shadow: 0.5,
    // The same line is first pressed into the relief and then tinted; the tint is narrower, 11
    // against 13, so it stays inside the hollow.
    relief: (pen) => stroke(pen, hollow, 13, SUNK, 0.9, [0.4, 0]),
    paint: (pen) => stroke(pen, hollow, 11, HIDE.flush, 0.7, [0.4, 0]),
  });
}
