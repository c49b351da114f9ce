// The head of the zombie: sunken, gaping, with a bared patch of skull and a few strands of hair.
import { darker } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place, read_points, type SpinePoint, tube } from '../../tools/shapes.ts';
import { fill, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { face, HEAD_LINE } from '../shared/face.ts';
import { DEAD_SKIN, WOUND } from '../shared/palette.ts';
import { cut, flesh, rot } from './flesh.ts';

export const PLACE = place(33, -146, 0.2, 0.262);

const FACE =
  '4,-49 22,-44 31,-30 35,-14 37,-8 33.5,0 37,9 35,18 30,28 31,44 28,52 19,56 6,53 -5,46 -14,32 -21,10 -30,-10 -26,-34 -12,-47';

const SKULL = outline('6,-50 -14,-52 -34,-42 -45,-20 -42,4 -30,18 -16,24 -6,0');

export function head(layer: Layer) {
  paint_piece(layer, SKULL, {
    ...flesh({ colour: darker(DEAD_SKIN, 0.12, '#40304a') }),
    roundness: 18,
    outline: HEAD_LINE,
    grain: 0.1,
    paint: (pen) => rot(pen, -46, -50, 0, 20, 14, 6),
  });
  face(layer, {
    skin: DEAD_SKIN,
    hair: '#4a4a40',
    red: '#6f5c68',
    red_strength: 0.5,
    stubble: '#5c6a50',
    gaunt: 1,
    outline: FACE,
    bald_into: SKULL,
    lines: ['#2e3424', '#241a22', '#4f5a3e'],
    eye_white: '#f2ecb0',
    eye_height: 7.4,
    blind: true,
    without: ['mouth', 'brows'],
    grain: 0.1,
    relief: (pen) => stroke(pen, '-8,10 -2,24 2,44', 4, SUNK, 0.7),
    paint: (pen) => {
      spot(pen, 3, 1, 13, 9, '#2c2030', 0.85);
      spot(pen, 29, 1, 9, 8, '#2c2030', 0.85);
      rot(pen, -26, -44, 34, 50, 22, 4);
    },
  });
  draw_on(layer, (pen) => {
    for (const [x, y, size] of [
      [4, 1, 5],
      [29.4, 1, 4],
    ]) {
      spot(pen, x, y, size * 2.4, size * 1.8, '#ffe870', 0.8);
      fill(pen, ellipse(x + 1, y + 0.3, size * 0.55, size * 0.46), '#fffbd8');
    }
  });
  mouth(layer);
  draw_on(layer, (pen) => {
    fill(
      pen,
      outline(
        '-18,-46,1 -8,-44 -2,-45,1 4,-38 11,-37,1 13,-30 20,-25,1 10,-26 6,-30,1 -1,-32 -5,-37,1 -12,-40',
      ),
      WOUND,
    );
    fill(pen, outline('-9,-42,1 -2,-41.6 4,-35.6 10,-33 12,-29,1 6,-31.6 0,-34.6 -4,-39'), '#f4ecd2');
    cut(pen, '-2,16 2,22 3,30', 3.4);
  });
  for (const [strand, width] of [
    ['6,-50 -14,-56 -36,-46 -50,-18', 6],
    ['-30,-40 -44,-26 -50,-4 -50,14', 7],
    ['-34,-20 -44,-4 -44,12 -50,26', 7],
    ['-26,-4 -34,10 -34,20 -40,30', 6.5],
    ['-22,-14 -26,0 -25,14 -30,28', 5],
    ['14,-49 2,-56 -16,-57 -34,-52', 4.4],
  ] as const) {
    const spine = read_points<readonly [number, number]>(strand);
    const shares = [0.4, 1, 0.8, 0.08];
    paint_piece(
      layer,
      tube(
        spine.map(([x, y], index): SpinePoint => [x, y, width * shares[index]]),
        7,
      ),
      {
        material: 'hair',
        colour: '#5a574a',
        roundness: width * 0.5,
        outline: HEAD_LINE * 0.55,
        shadow: 0.3,
        shadow_blur: 1,
      },
    );
  }
}

function mouth(layer: Layer) {
  draw_on(layer, (pen) => {
    fill(pen, outline('10,33 17,29 26,29.6 31,33 30.5,42 26,49 18,50 12,44'), '#1d0b14');
    stroke(pen, '12,45 18,51 27,49.6 31,43', 2.2, '#6b3c48', 0.9);
    stroke(pen, '10,33 17,28.6 26,29 31.5,33', 2, '#46323c', 0.9);
    spot(pen, 21, 45, 6, 4, '#7a2a34', 0.8);
  });
  const tooth = (x: number, y: number, length: number, width: number) =>
    paint_piece(
      layer,
      tube(
        [
          [x, y, width],
          [x + 0.3, y + length, width * 0.6],
        ],
        4,
      ),
      {
        material: 'bone',
        colour: '#d9cf9a',
        roundness: 1.8,
        outline: HEAD_LINE * 0.35,
        shadow: 0,
      },
    );
  tooth(14, 31.6, 6, 3.8);
  tooth(18.4, 30.6, 4.4, 3.4);
  tooth(23.4, 30.8, 6.4, 3.6);
  tooth(28, 32, 5, 3);
  tooth(16, 48, -5, 3.4);
  tooth(21.6, 49.4, -5.4, 3.6);
  tooth(26.4, 47.6, -4, 3);
}
