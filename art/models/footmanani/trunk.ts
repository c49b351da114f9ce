// The red coat with the tower of his lord over the mail, the belt, and the blue cloak.
import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { BLUE, CRIMSON, GOLD, mail, TRIM, tower } from './colours.ts';

/** The better one is of darker velvet, with a broad hem and golden towers. */
export function cloak(layer: Layer, precious = false) {
  const shape = outline(
    '14,-148 -6,-150 -20,-138 -31,-112 -46,-86 -68,-66 -88,-54,1 -78,-49 -82,-31,1 -66,-37 -64,-17,1 -49,-26 -40,-8,1 -29,-22 -14,-14,1 -8,-46 4,-90 20,-140',
  );
  paint_piece(layer, shape, {
    material: 'cloth',
    colour: precious ? '#2a4a9c' : BLUE,
    roundness: 13,
    bulge: 0.75,
    relief_height: 9,
    relief_blur: 1.2,
    lip: { width: 1.3, opacity: 0.3, colour: '#a8c8ff' },
    relief: (pen) => {
      for (const [ridge, valley] of [
        ['-10,-142 -32,-100 -76,-58', '-8,-138 -26,-92 -72,-44'],
        ['-4,-136 -20,-86 -62,-36', '-2,-132 -14,-82 -52,-30'],
        ['2,-130 -8,-78 -38,-22', '5,-126 -3,-74 -26,-24'],
      ]) {
        stroke(pen, ridge, 9, RAISED, 0.75, [0.2, 0.7]);
        stroke(pen, valley, 5, SUNK, 0.95, [0.1, 0.7]);
      }
    },
    paint: (pen) => {
      stroke(pen, '-92,-49 -74,-43 -64,-30 -46,-18 -30,-16 -10,-22', precious ? 8 : 3.4, GOLD, 0.95, [1, 1]);
      if (precious) stroke(pen, '-92,-49 -74,-43 -64,-30 -46,-18 -30,-16 -10,-22', 2.6, CRIMSON, 1, [1, 1]);
      spot(pen, 4, -80, 26, 70, '#101c4a', 0.8);
      spot(pen, -54, -66, 26, 16, '#5f92e8', 0.35);
    },
  });
  if (precious)
    for (const [x, y, turn] of [
      [-60, -56, 0.5],
      [-38, -40, 0.35],
      [-36, -78, 0.5],
      [-16, -44, 0.2],
      [-18, -104, 0.45],
    ])
      draw_within(layer, place(x, y, turn, 0.42), () => tower(layer, 1));
}

export function torso(layer: Layer) {
  // Mail shows below the surcoat.
  paint_piece(
    layer,
    outline('-13,-98 22,-98 27,-82 30,-68 18,-70 6,-66 -8,-62 -15,-60 -15,-78'),
    mail(2, -78, 42, 4.2, 0.05),
  );
  const surcoat = outline(
    '-3,-146 17,-148 27,-141 30.6,-126 29,-110 25,-98 27,-84 30.2,-68,1 25,-66 20,-58,1 14,-66 9,-72,1 3,-62 -4,-54,1 -10,-60 -16.4,-58,1 -15.6,-78 -12.4,-98 -16,-114 -16,-134',
  );
  paint_piece(layer, surcoat, {
    material: 'cloth',
    colour: CRIMSON,
    roundness: 15,
    relief_height: 7,
    relief_blur: 0.9,
    lip: { width: 1.1, opacity: 0.3, colour: '#ffb0a0' },
    relief: (pen) => {
      spot(pen, 0, -126, 15, 13, RAISED, 0.45);
      spot(pen, 25, -126, 9, 12, RAISED, 0.45);
      stroke(pen, '-20,-97 6,-93 34,-98', 8, SUNK, 0.7, [1, 1]);
      for (const [ridge, valley] of [
        ['-10,-94 -16,-78 -19,-58', '-5,-92 -10,-78 -12,-56'],
        ['1,-92 -2,-76 -5,-56', '8,-92 9,-80 10,-68'],
        ['15,-92 19,-78 23,-60', '21,-94 26,-80 30,-66'],
      ]) {
        stroke(pen, ridge, 5, RAISED, 0.85, [0.2, 1]);
        stroke(pen, valley, 3.6, SUNK, 0.9, [0.2, 1]);
      }
      stroke(pen, '-16,-108 -6,-104 4,-106', 3, SUNK, 0.7);
      stroke(pen, '32,-110 24,-105 16,-106', 3, SUNK, 0.7);
    },
    paint: (pen) => {
      stroke(
        pen,
        '-28,-62.6 -12,-65 -4,-59 5,-66 10,-76.6 17,-70 22,-63 30,-71.6 40,-72',
        2.8,
        GOLD,
        1,
        [1, 1],
      );
      spot(pen, -12, -76, 14, 20, '#56101e', 0.6);
      spot(pen, 26, -112, 12, 22, '#56101e', 0.35);
    },
  });
  draw_within(layer, [0.62, 0.04, 0, 0.72, 14.4, -119], () => tower(layer, 1));
  belt(layer);
}

export function belt(layer: Layer) {
  paint_piece(layer, outline('-14,-101.4,1 6,-97 26,-101.4,1 26,-94.4,1 6,-89.6 -14,-94.4,1'), {
    material: 'leather',
    colour: '#4a2a1c',
    roundness: 3.2,
    outline: 1,
  });
  for (const x of [-10, -4, 2, 21.4]) rivet(layer, x, -94 - Math.abs(x - 6) * 0.17, 1.4);
  paint_piece(layer, ellipse(12.4, -93.6, 6, 6.4), { ...TRIM, roundness: 4, outline: 1 });
  paint_piece(layer, ellipse(12.4, -93.6, 3, 3.2), {
    material: 'metal',
    colour: BLUE,
    roundness: 3,
    outline: 0.6,
  });
}
