// A great trident with fire in its fork.
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { horn } from '../shared/claws.ts';
import { flames } from '../shared/flames.ts';
import { metal } from '../shared/steel.ts';
import { BRONZE, CLAW, STEEL, WARM_LIP } from './colours.ts';
import { TRIDENT } from './rig.ts';

/**
 * Paints the trident in its own space, where the shaft lies along x and the near hand is at the
 * origin; `TRIDENT` then puts it into his hands. `weapon` lays down the glow and the shaft, then
 * the side prongs, the flames and the middle prong, so the fire burns between the blades. `prong`
 * gives all three the same hot light near the fork, which leaves their points cold steel.
 */
const prong = (layer: Layer, shape: string, ridge: string) =>
  metal(layer, outline(shape), STEEL, 5, {
    edge_softness: 0.08,
    outline: 1.2,
    relief_height: 2,
    relief: (pen) => stroke(pen, ridge, 1.8, RAISED, 1, [0.8, 0.2]),
    glaze: (pen) => {
      spot(pen, 126, 0, 26, 24, '#ff5a14', 0.85);
      spot(pen, 122, 0, 14, 14, '#ffd060', 0.8);
    },
  });

export function weapon(layer: Layer) {
  draw_within(layer, TRIDENT, () => {
    // The glow is centred on 146,0, the same point from which the rig derives `FORK`. Move both
    // together, or the fire leaves the prongs.
    draw_on(layer, (pen) => spot(pen, 146, 0, 30, 26, '#ff7a20', 0.35));
    paint_piece(layer, tube('-34,0,6.4 40,0,6.8 122,0,6.4'), {
      material: 'wood',
      colour: '#5c3432',
      roundness: 3.4,
      lip: WARM_LIP,
      relief_height: 1.6,
      relief: (pen) => {
        for (let x = 34; x < 78; x += 4.4) stroke(pen, `${x},-4 ${x + 3},4`, 1.2, SUNK, 0.9, [1, 1]);
      },
    });
    horn(layer, '-33,0,7 -40,0,6 -50,0,0.6', { ...CLAW, colour: '#8a7a84', tip: '#f0e8e0' });
    for (const x of [-30, 24, 82])
      metal(layer, tube(`${x},-4.4,4 ${x},4.4,4`, 4), BRONZE, 2, { outline: 0.9 });
    // Two side prongs like horns, a leaf between them.
    for (const side of [-1, 1]) {
      // Mirrors y and keeps a third number as it is: for side -1, '118,2,1' becomes '118,-2,1'.
      const at = (points: string) =>
        points.replace(/([\d.-]+),([\d.-]+)/g, (_, x, y) => `${x},${Number(y) * side}`);
      prong(
        layer,
        at('118,2,1 122,12 130,21 142,25 158,24 178,19,1 162,16 156,11,1 153,16 143,17 135,13 130,5,1'),
        at('124,9 134,19 146,21 166,20'),
      );
    }
    flames(layer, ['128,4,9 140,10,6 152,9,0.6', '128,-4,9 140,-10,6 151,-9,0.6'], 1);
    prong(layer, '122,-4,1 138,-4 150,-8 162,-7 190,0,1 162,7 150,8 138,4 122,4,1', '124,0 150,0 186,0');
    metal(layer, outline('112,-5,1 118,-9 126,-9,1 130,0 126,9,1 118,9 112,5,1'), BRONZE, 4.4);
    paint_piece(layer, ellipse(121, 0, 4.4), {
      material: 'metal',
      colour: '#ff8a20',
      roundness: 4,
      outline: 0.8,
      glaze: (pen) => spot(pen, 120, -1, 4, 4, '#fff0b0', 1),
    });
  });
}
