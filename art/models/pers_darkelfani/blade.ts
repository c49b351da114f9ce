// A blade as long as its owner is tall.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { combine, ellipse, outline, read_points, tube } from '../../tools/shapes.ts';
import { fill, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { metal } from '../shared/steel.ts';
import { COOL_LIP, GLOW, glowing, SILVER, VIOLET_STEEL } from './colours.ts';
import { BLADE } from './rig.ts';

export function weapon(layer: Layer) {
  draw_within(layer, combine(BLADE, [0.96, 0, 0, 0.9, 0.6, 0]), () => {
    metal(layer, outline('-31,-4,1 -40,-9,1 -37,0 -40,9,1 -31,4,1'), SILVER, 3);
    paint_piece(layer, tube('-32,0,5.6 -10,0.6,6 14,0,6.4'), {
      material: 'leather',
      colour: '#3a2448',
      roundness: 3,
      lip: COOL_LIP,
      relief_height: 1.6,
      relief: (pen) => {
        for (let x = -30; x < 12; x += 4.6) stroke(pen, `${x},-4 ${x + 3},4`, 1.2, SUNK, 0.9, [1, 1]);
      },
    });
    const blade =
      '14,-6,1 44,-1.6 78,0.4 112,-2 126,-5 130,-14,1 139,-6 152,-9 171,-19.4,1 166,-4 152,7 132,14 104,17 70,16 40,11 14,6,1';
    // The blade lies along the light, which would make both bevels equally grey, so each gets a colour of its own.
    metal(layer, outline(blade), '#dfe3f4', 5, {
      edge_softness: 0.07,
      outline: 1.25,
      exposure: 0.14,
      relief_height: 2,
      relief: (pen) => stroke(pen, '22,-1 60,3 104,4 140,-4', 2, SUNK, 0.9, [0.8, 0.3]),
      paint: (pen) => {
        fill(
          pen,
          outline('14,0,1 60,3.6 104,4.6 140,0 158,-8 173,-21,1 190,0 134,30 40,30 14,10,1'),
          '#7d7fae',
        );
        spot(pen, 20, 0, 26, 14, '#4a3a78', 0.8);
      },
      glaze: (pen) => {
        stroke(pen, '15,4.4 40,9.4 70,14 104,15 132,12 150,5 164,-6', 2.6, '#ffffff', 0.85, [0.5, 0.3]);
        for (const [x, y, turn] of read_points<readonly number[]>('50,7.4,0.08 116,9.6,-0.2'))
          spot(pen, x, y, 24, 6, '#f4f4ff', 0.85, turn);
        glowing(pen, '22,-0.6 60,3.4 104,4.4 138,-3', 2);
      },
    });
    // Guard: two thorns and a stone.
    metal(layer, outline('10,-4,1 12,-12 22,-19,1 21,-10 19,0 22,9 30,17,1 16,15 10,5,1'), VIOLET_STEEL, 4, {
      edge_softness: 0.1,
    });
    paint_piece(layer, ellipse(15, 0, 3.2), { material: 'metal', colour: GLOW, roundness: 3, outline: 0.8 });
  });
}
