// An old face that has seen worse, under a hat of straw.
import { darker, lighter } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import { outline } from '../../tools/shapes.ts';
import { fill, type Pen, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { face, HEAD_LINE } from '../shared/face.ts';
import { nose } from '../shared/features.ts';
import { tuft } from '../shared/hair.ts';
import { GREY, SKIN, STRAW } from './colours.ts';

/**
 * The order does the work here. Hair behind the head comes first, so the face hides its roots. The
 * face leaves out nose, mouth and brows, because they are painted afterwards: the mouth with the
 * beard, then the nose over the roots of the moustache, then the brows. The hat comes last and
 * covers the top of it all.
 */
export function head(layer: Layer) {
  for (const [points, width] of [
    ['-22,-18 -32,-6 -38,8 -44,16', 14],
    ['-20,-14 -32,4 -34,16 -40,28', 13],
    ['-16,-10 -26,8 -26,24 -32,38', 11],
  ] as const)
    tuft(layer, points, width, darker(GREY, 0.15), GREY);
  face(layer, {
    skin: SKIN,
    hair: GREY,
    red: '#b5402e',
    red_strength: 0.6,
    stubble: '#8a6a58',
    eye_height: 4.6,
    iris: ['#3c2a1c', '#7a5a34'],
    without: ['nose', 'mouth', 'brows'],
    gaunt: 0.55,
    relief: (pen) => {
      for (const line of ['-16,-2 -11,1 -17,6', '-17,3 -11,3 -15,10', '-6,8 2,10 9,7', '-2,12 4,13.6 10,10'])
        stroke(pen, line, 1.8, SUNK, 0.9);
    },
  });
  beard(layer);
  nose(
    layer,
    '15,-6 20,-9 25,-3 31,3 42,9 46,17 41,25 32,26 24,25 18,18 19,6',
    '20,-5 26,4 36,12',
    [37, 17, 9],
    '#dc8a5c',
    0.75,
  );
  draw_on(layer, (pen) => {
    // These two lines trace the tip and underside of the nose, within half a unit of its outline.
    // Whoever reshapes the nose must move them too.
    stroke(pen, '25,-2 32,3 42.4,9 46.4,17.6 41,25.4', 1.8, '#6b2620', 0.95);
    stroke(pen, '41,25.4 32,25.4 25,26', 2.2, '#5a2222', 0.9);
    spot(pen, 38, 13, 4, 3, '#ffd8c0', 0.7);
  });
  // Brows like brushes.
  for (const [points, width] of [
    ['-14,-4 -6,-11 4,-11 17,-3', 8],
    ['-8,-8 -4,-14 -10,-18 -16,-17', 6],
    ['2,-9 4,-14 0,-19 -5,-20', 6],
    ['39,-9 33,-12 28,-8 23,-3', 7],
  ] as const)
    tuft(layer, points, width, lighter(GREY, 0.35, '#ffffff'), GREY);
  straw_hat(layer);
}

/**
 * Builds the beard from the edges inwards, then opens the mouth in it, then lays the moustache
 * over the upper lip.
 */
function beard(layer: Layer) {
  // The last number is the share of white. It grows from 0 at the sides to 0.4 in the middle, and
  // the palest tufts are painted last, so they lie on top.
  const tufts: [string, number, number][] = [
    ['-20,8 -20,20 -16,33 -19,46', 11, 0],
    ['-15,16 -14,30 -8,41 -10,53', 12, 0.1],
    ['34,34 36,42 36,50 31,58', 10, 0],
    ['-9,24 -6,38 0,48 0,59', 12, 0.2],
    ['27,38 30,47 27,55 23,62', 12, 0.15],
    ['-2,32 2,43 8,52 8,62', 12, 0.3],
    ['8,38 12,47 16,55 16,64', 13, 0.4],
    ['18,40 21,48 22,55 20,63', 11, 0.4],
  ];
  for (const [points, width, light] of tufts)
    tuft(layer, points, width, lighter(GREY, light, '#ffffff'), GREY);
  draw_on(layer, (pen) => {
    // The dark hollow must come before the teeth. They leave it bare between x 22 and 27, which
    // reads as a gap.
    fill(pen, outline('11,36 18,32 30,33 33,38 26,43 15,42'), '#3a1418');
    fill(pen, outline('17,33.6,1 22,33,1 22,37.4 18,37.6'), '#e8d8a8');
    fill(pen, outline('27,33,1 31,34,1 30,38 27,37.6'), '#e8d8a8');
    stroke(pen, '13,42 21,44.6 30,42', 2.8, '#b5604c', 0.9);
  });
  // The roots at y 24 and 25 are still open here. The nose, which `head` paints next, covers them
  // with its lower edge.
  for (const [points, width, light] of [
    ['29,25 20,28 10,34 0,46', 11, 0.3],
    ['32,25 38,29 42,36 42,46', 9, 0.25],
    ['30,24 22,25 13,29 2,37', 9, 0.5],
  ] as const)
    tuft(layer, points, width, lighter(GREY, light, '#ffffff'), GREY);
}

/** Plaited straw: rings around the crown, stalks across the brim, a bite out of its edge. */
function straw_hat(layer: Layer) {
  const plait = (pen: Pen, rows: readonly string[]) => {
    for (const row of rows) stroke(pen, row, 2.4, SUNK, 1, [1, 1]);
  };
  // Crown, band and brim are painted in this order: the band hides the foot of the crown, and the
  // brim hides the lower edge of the band.
  paint_piece(layer, outline('-33,-20 -30,-40 -21,-60 -6,-71,1 6,-72 18,-68,1 32,-50 39,-32 40,-18 2,-12'), {
    material: 'bone',
    colour: STRAW,
    roundness: 20,
    outline: HEAD_LINE,
    relief_height: 6,
    relief_blur: 1,
    relief: (pen) => {
      // The rings run past the crown on both sides, the lowest from x -40 to 46, so that no groove
      // stops short of the edge.
      plait(pen, [
        '-40,-32 -10,-25 20,-26 46,-34',
        '-38,-42 -10,-35 18,-36 42,-44',
        '-34,-52 -8,-45 16,-46 37,-54',
        '-28,-61 -6,-55 14,-56 30,-62',
      ]);
      // A fixed seed gives the same straw at each run. Every stalk takes two numbers, x between
      // -38 and 42, then y between -70 and -20; another call in between would shift all that
      // follow.
      const random = seeded_random(3);
      for (let stalk = 0; stalk < 40; stalk++) {
        const x = -38 + 80 * random();
        const y = -70 + 50 * random();
        stroke(pen, `${x},${y} ${x + 5},${y + 8}`, 1.8, RAISED, 0.7);
      }
    },
    paint: (pen) => spot(pen, 28, -40, 24, 40, '#8a5a24', 0.5),
  });
  paint_piece(layer, outline('-34,-33,1 -10,-26 20,-27 41,-35,1 42,-24 20,-16 -10,-15 -35,-22'), {
    material: 'cloth',
    colour: '#2f5fb4',
    roundness: 5,
    outline: HEAD_LINE * 0.7,
  });
  // The corners at 60,-9 and 50,-7 with 54,-15 between them cut the bite out of the edge.
  const brim = outline(
    '-51,6,1 -50,-7 -41,-18 -14,-23 18,-24 42,-28 56,-21 60,-9,1 54,-15 50,-7,1 45,-13 36,-13 28,-10,1 12,-12 -6,-9 -14,-4,1 -20,-7 -30,-4 -37,4,1 -41,-2 -46,-1',
  );
  paint_piece(layer, brim, {
    material: 'bone',
    colour: lighter(STRAW, 0.12),
    roundness: 5,
    outline: HEAD_LINE,
    shadow: 0.55,
    shadow_blur: 4,
    relief_height: 5,
    relief_blur: 0.8,
    relief: (pen) => {
      stroke(pen, '-60,2 -44,-11 -10,-16 20,-17 46,-20 66,-12', 2.6, SUNK, 0.7, [1, 1]);
      // The stalks spread like a fan from x 4. One that starts at -58 ends near -66.7, one that
      // starts at 52 near 58.7, and those close to 4 stay almost upright.
      for (let x = -58; x < 68; x += 5)
        stroke(pen, `${x},-28 ${x + (x - 4) * 0.08},-14 ${x + (x - 4) * 0.14},4`, 1.8, SUNK, 0.55, [1, 1]);
    },
  });
}
