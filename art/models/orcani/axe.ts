// The axes.

import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, tube } from '../../tools/shapes.ts';
import { fill, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { piece, rows } from '../shared/greenskin.ts';

/**
 * Paints the axe at one of three levels, which differ in the colours of the steel and in the width
 * of the blade, while the shape stays the same. The pieces go on from back to front: haft, spike,
 * blade, then the socket that covers the inner ends of both, and its rivets. The origin lies in
 * the grip, so a caller can turn and scale the axe about the hand.
 */
export type Level = 0 | 1 | 2;
/** Scale of the axe, small enough for the size of its pictures. */
export const AXE_SIZE = 0.86;
/** By level: the steel, the flat of the blade, and how far the edge reaches. */
const LOOKS = [
  { steel: '#aeb9c9', flat: '#76849c', wide: 1 },
  { steel: '#d0a860', flat: '#8a6a3c', wide: 1.04 },
  { steel: '#8a94b4', flat: '#8c2a24', wide: 1.08 },
] as const;

/** An axe with the grip at the origin, its head up and its edge to the right. */
export function axe(layer: Layer, level: Level) {
  // The steel's colour is renamed because the name steel is needed below for the options that
  // spike and blade share.
  const { steel: colour, flat, wide } = LOOKS[level];
  paint_piece(layer, tube('0.6,17,5 0,0,4.6 -0.4,-26,5 0,-46,5', 8), {
    material: 'wood',
    colour: '#7a5230',
    roundness: 2.4,
    relief_height: 1.4,
    relief: (pen) => stroke(pen, '0.6,-14 0,-40', 0.9, SUNK, 0.8),
    paint: (pen) => {
      // Winds the grip in eight slanting turns, from y 15 down to -7.4 in steps of 3.2. The groove
      // in the wood starts at -14, clear of them.
      for (let y = 15; y > -10; y -= 3.2) stroke(pen, `-3,${y} 3,${y - 2}`, 1.6, '#3a1d16', 0.95, [1, 1]);
    },
  });
  const steel = {
    material: 'metal',
    colour,
    roundness: 6,
    edge_softness: 0.06,
    bulge: 0.5,
    lip: { width: 0.8, opacity: 0.6 },
  } as const;
  piece(layer, '-2,-41,1 -10,-42 -18,-47,1 -14,-35 -2,-30,1', { ...steel, roundness: 4 });
  // Stretches x alone: at level 2 the edge moves from 31.6 to about 34.1, while the inner side at
  // x 1 hardly shifts and stays under the socket.
  draw_within(layer, [wide, 0, 0, 1, 0, 0], () =>
    piece(layer, '1,-43,1 10,-44 19,-49 25,-57,1 30,-46 31.6,-34 29,-20 22,-9,1 18,-19 11,-26 1,-29,1', {
      ...steel,
      relief_height: 2,
      relief: (pen) => stroke(pen, '8,-42 12,-35 8,-28', 2, SUNK, 0.7),
      paint: (pen) => {
        // The flat ends at x 25.4 and leaves the strip out to 31.6 in the colour of the steel, as
        // the ground edge.
        fill(pen, outline('-2,-46,1 18,-50,1 24,-46 25.4,-34 22.6,-21 17,-15,1 -2,-24,1'), flat, 0.95);
        stroke(pen, '18.6,-49 24,-45 25.4,-34 22.6,-21 18,-15', 1, '#3a4460', 0.9, [1, 1]);
        spot(pen, 7, -30, 7, 5, '#7a4a34', 0.6);
        for (const [x, y] of rows('29,-41 30,-28 26,-16'))
          stroke(pen, `${x - 3},${y + 1} ${x + 3},${y - 1}`, 0.8, '#5c6880', 0.9);
      },
      glaze: (pen) => {
        spot(pen, 28, -24, 5, 9, '#8c1a1a', 0.7);
        spot(pen, 26, -15, 3, 6, '#8c1a1a', 0.6);
      },
    }),
  );
  // Lies outside the stretched drawing, so it fits the haft at every level.
  piece(layer, '-4.6,-46,1 4.6,-46,1 5,-27,1 -4.8,-27,1', {
    material: 'metal',
    colour: '#6b7487',
    roundness: 3,
    outline: 0.9,
    lip: { width: 0.7, opacity: 0.5 },
  });
  rivet(layer, 0, -41, 1.3);
  rivet(layer, 0, -32, 1.3);
}
