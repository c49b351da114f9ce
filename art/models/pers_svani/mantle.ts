// Dark fur around the shoulders, a bronze mirror, a string of claws.
import { fur } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place, tube } from '../../tools/shapes.ts';
import { SUNK, stroke } from '../../tools/strokes.ts';
import { bronze, FUR } from './stuff.ts';

const BONE = '#efe2c0';

/** Dark fur around the shoulders; on it the bronze mirror that turns curses back, and a string of claws. */
export function mantle(layer: Layer) {
  paint_piece(layer, outline('-20,-152 -13,-167 8,-176 30,-170 40,-154 26,-146 6,-142 -14,-144'), {
    material: 'fur',
    colour: FUR.roots,
    roundness: 9,
  });
  const row = { length: 15, width: 10 };
  fur(
    layer,
    [
      { ...row, line: '-12,-147 -4,-144 14,-142 36,-151', count: 13, from: 2.3, to: 0.7 },
      { ...row, line: '-11,-155 -2,-151 14,-149 36,-158', count: 12, from: 2.5, to: 0.6 },
      { ...row, line: '-9,-163 -1,-158 14,-156 32,-165', count: 10, from: 2.6, to: 0.5 },
      { ...row, length: 13, line: '-6,-170 4,-165 14,-163 26,-170', count: 8, from: 2.6, to: 0.5 },
    ],
    { ...FUR, outline: 0.6 },
    11,
  );
  for (const [x, y, turn] of [
    [-4, -150, 0.4],
    [4, -145, 0.2],
    [27, -146, -0.24],
    [34, -151, -0.5],
  ])
    draw_within(layer, place(x, y, turn), () =>
      paint_piece(layer, tube('0,0,4.6 1.4,5,4.8 1,10,3 -2,15,0.6', 6), {
        material: 'bone',
        colour: BONE,
        roundness: 2.4,
        outline: 0.9,
      }),
    );
  paint_piece(layer, ellipse(16, -138, 10, 10.4), {
    ...bronze,
    colour: '#e0a848',
    roundness: 3,
    outline: 1.1,
    relief_height: 2,
    relief: (pen) => {
      for (let ray = 0; ray < 12; ray++) {
        const [x, y] = [Math.cos((ray * Math.PI) / 6), Math.sin((ray * Math.PI) / 6)];
        stroke(
          pen,
          `${16 + x * 6.4},${-138 + y * 6.6} ${16 + x * 9},${-138 + y * 9.4}`,
          1.4,
          SUNK,
          1,
          [1, 1],
        );
      }
    },
  });
  paint_piece(layer, ellipse(16, -138, 5.8, 6.2), {
    ...bronze,
    colour: '#fff0b8',
    roundness: 12,
    bulge: 0.6,
    shadow: 0.2,
    outline: 0.8,
  });
}

export function plecho(layer: Layer) {
  fur(
    layer,
    [
      { line: '-30,-158 -22,-150 -12,-145 -2,-146', count: 7, length: 14, width: 10, from: 2.9, to: 1.5 },
      { line: '-26,-166 -17,-158 -8,-153 4,-154', count: 7, length: 14, width: 10, from: 3, to: 1.4 },
      { line: '-16,-170 -8,-164 2,-161', count: 5, length: 13, width: 10, from: 3, to: 1.5 },
    ],
    { ...FUR, outline: 0.6 },
    7,
  );
}
