// The face, the crown of thorns, and a mane like a white flame.
import { darker, lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place } from '../../tools/shapes.ts';
import { type Pen, stroke } from '../../tools/strokes.ts';
import { thorn } from '../shared/details.ts';
import { elf_face, FINE_LINE, long_ear } from '../shared/fine_face.ts';
import { tress } from '../shared/hair.ts';
import { limb } from '../shared/limbs.ts';
import { BLUSH, DARK_STEEL, GLOW, HAIR, LINE, plate, SKIN, skin, TIPPED } from './colours.ts';

/** A mane that stands up and streams back like a white flame. */
export function mane(layer: Layer) {
  const cool = { light: '#ffffff', dark: '#a497d2', exposure: 0.14 };
  const locks: readonly (readonly [string, number])[] = [
    ['-10,10 -40,26 -72,22 -106,38', 17],
    ['-14,0 -50,6 -86,-6 -126,4', 19],
    ['-12,-16 -48,-18 -84,-34 -128,-28', 20],
    ['-8,-30 -38,-46 -72,-60 -116,-62', 20],
    ['0,-40 -22,-64 -52,-82 -92,-92', 19],
    ['10,-46 -4,-72 -26,-92 -58,-110', 17],
    ['20,-46 14,-68 0,-84 -22,-100', 14],
  ];
  for (const [points, width] of locks) tress(layer, points, width + 5, darker(HAIR, 0.2, '#8a70c0'), cool);
  for (const [index, [points, width]] of locks.entries())
    draw_within(layer, place(2, 4, 0.07, 0.8), () =>
      tress(layer, points, width, lighter(HAIR, 0.05 * (index % 3), '#ffffff'), cool),
    );
}

/** The head without the mane, in the units of `face`. The neck moves with the head, and the trunk hides its root. */
export function face(layer: Layer) {
  paint_piece(layer, limb('-2,30,15,14 -14,56,15,15 -24,78,18,18'), {
    ...skin,
    colour: darker(SKIN, 0.25),
    roundness: 16,
    outline: FINE_LINE,
  });
  paint_piece(layer, outline('26,-46 8,-56 -16,-52 -36,-36 -38,-8 -26,20 -14,12 -8,-20 10,-34 30,-36'), {
    material: 'hair',
    colour: '#9a8cc8',
    roundness: 14,
    outline: FINE_LINE,
  });
  elf_face(layer, {
    skin: SKIN,
    blush: BLUSH,
    lips: '#a01c64',
    brow: '#f0ecfa',
    lid: '#7a1c60',
    iris: ['#c01a80', '#ff8ae0'],
    lines: [LINE, '#5c3478'],
    fierce: 1,
    open: 0.74,
    slant: 0.16,
    nose: 1.06,
    glow: GLOW,
    outline:
      '2,-49 20,-45 30,-32 34,-16 35.4,-9 33,0 36,8 33,18 29,29 25,40 20,47.6 15,48.6 7,42 -6,31 -16,19 -20,6 -28,-10 -25,-34 -12,-47',
    // War paint: two claw marks down the cheek.
    paint: (pen: Pen) => {
      stroke(pen, '-6,9 -3,18 1,29', 4, '#7a1458', 0.95, [0.8, 0]);
      stroke(pen, '2,10 5,17 7,25', 3.4, '#7a1458', 0.95, [0.8, 0]);
    },
  });
  const cool = { light: '#ffffff', dark: '#9486c4', root: 0.35, exposure: 0.14 };
  tress(layer, '-20,20 -28,8 -38,2 -54,4', 13, darker(HAIR, 0.12, '#7a60b0'), cool);
  tress(layer, '-18,8 -27,-6 -38,-14 -56,-16', 14, HAIR, cool);
  tress(layer, '33,-24 27,-42 12,-56 -10,-68', 15, darker(HAIR, 0.08, '#7a60b0'), cool);
  tress(layer, '27,-29 16,-44 -2,-56 -28,-62', 16, HAIR, cool);
  tress(layer, '14,-30 2,-40 -16,-48 -42,-50', 16, HAIR, cool);
  tress(layer, '0,-27 -10,-32 -24,-36 -48,-34', 16, HAIR, cool);
  draw_within(layer, place(-18, 0, 0.34), () => long_ear(layer, SKIN, BLUSH, LINE));
  for (const [x, y] of [
    [-37, -12],
    [-43, -18],
  ] as const)
    paint_piece(layer, ellipse(x, y, 4.4), {
      ...plate,
      roundness: 1.6,
      outline: 1.2,
      holes: [ellipse(x, y, 2)],
    });
  // A crown of thorns, higher on one side.
  thorn(layer, '4,-33 -4,-48 -6,-72', 9, DARK_STEEL, { ...TIPPED, outline: FINE_LINE * 0.7 });
  thorn(layer, '15,-36 14,-50 20,-66', 8, DARK_STEEL, { ...TIPPED, outline: FINE_LINE * 0.7 });
  thorn(layer, '26,-34 30,-44 38,-54', 7, DARK_STEEL, { ...TIPPED, outline: FINE_LINE * 0.7 });
  paint_piece(layer, outline('-20,-18,1 -8,-30 8,-36 24,-36 34,-28,1 26,-29 20,-18,1 12,-28 -2,-23'), {
    ...plate,
    colour: '#6a62a0',
    roundness: 4,
    outline: FINE_LINE * 0.8,
  });
  paint_piece(layer, ellipse(20, -28, 3, 4.6), { ...plate, colour: GLOW, roundness: 3, outline: 1 });
}
