// The archangel's arms in steel, and his shoulder plate of steel feathers.

import type { Colour } from '../../tools/colour.ts';
import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place, tube } from '../../tools/shapes.ts';
import { fold, RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { fist } from '../shared/hands.ts';
import { GOLD, INNER, PLATE, STEEL } from './colours.ts';

/**
 * The near hand closes exactly here, and the far hand is placed by an offset from it, so moving
 * this point moves both hands together.
 */
export const GRIP: Point = [51, -126];

/**
 * In radians, as `place` takes it. The model file turns it back into degrees for the sword.
 */
export const LEAN = (56 * Math.PI) / 180;

/**
 * The fist is drawn around its own origin, then moved to the grip plus the offset, turned by LEAN
 * and reduced to 0.9.
 */
const hand = (layer: Layer, x: number, y: number, colour: Colour) =>
  draw_within(layer, place(GRIP[0] + x, GRIP[1] + y, LEAN, 0.9), () =>
    fist(layer, { colour, material: 'metal' }),
  );

export function far_upper_arm(layer: Layer) {
  // Each point of the tube is x, y and width. The sleeve ends at -124, four units below the start
  // of the forearm, and this overlap covers the elbow when the arm bends.
  paint_piece(layer, tube('36,-157,18 45,-142,17 44,-124,13'), {
    material: 'cloth',
    colour: '#e9dfca',
    roundness: 7,
  });
  paint_piece(layer, outline('28,-163 40,-165 51,-156 53,-143 44,-138 34,-142'), {
    ...PLATE,
    colour: STEEL,
    roundness: 9,
  });
}

export const far_forearm = (layer: Layer) =>
  paint_piece(layer, tube('45,-128,14 43,-120,13 41,-114,10'), { ...PLATE, colour: STEEL, roundness: 6 });

export function near_upper_arm(layer: Layer) {
  // Ends at 8,-121, the very point where the forearm starts, so the two sleeves meet at the elbow.
  paint_piece(layer, tube('-14,-153,20 -6,-137,19 8,-121,16'), {
    material: 'cloth',
    colour: '#efe4cc',
    roundness: 9,
    relief_height: 4,
    relief: (pen) => {
      fold(pen, '-16,-134 -6,-129 6,-134', 3);
      fold(pen, '-8,-126 2,-121 12,-128', 3);
    },
  });
}

export function near_forearm(layer: Layer) {
  paint_piece(layer, tube('8,-121,17 26,-123,16 47,-125,11'), {
    material: 'cloth',
    colour: '#efe4cc',
    roundness: 7,
  });
  paint_piece(layer, outline('15,-132,1 30,-132 46,-131.4,1 47,-119,1 32,-114.6 15,-112,1 12,-122'), {
    ...PLATE,
    colour: STEEL,
    roundness: 7,
    relief_height: 2,
    relief: (pen) => {
      stroke(pen, '13,-124 30,-125 47,-126', 2.4, RAISED, 1, [1, 1]);
    },
    paint: (pen) => {
      // The golden bands start and end about a unit beyond the plate, so that they cross it from
      // edge to edge.
      for (const line of ['18,-133 15.6,-122 18,-111', '44,-133 42.6,-125 44.6,-117'])
        stroke(pen, line, 2.6, GOLD, 1, [1, 1]);
    },
  });
  // Drawn last to cover the elbow and the back end of the steel plate. It stays golden because it
  // keeps the colour of PLATE.
  paint_piece(layer, outline('0,-121 -9,-119,1 -3,-113 3,-111 10,-110 15,-116 15,-124 9,-129 3,-127'), {
    ...PLATE,
    roundness: 7,
    relief_height: 2,
    relief: (pen) => stroke(pen, '-8,-118 3,-118 14,-121', 2, RAISED, 1, [0.2, 0.6]),
  });
}

/** Metal feathers on the shoulder; the better ones are golden. */
export function shoulder_feathers(layer: Layer, colour: Colour) {
  // The lower row comes first, so that the upper one overlaps it like tiles. The steel and the
  // golden feathers both come from these numbers and differ only in colour, so they match in
  // shape.
  for (const [y, length, width, half] of [
    [-146, 20, 11.5, 13],
    [-155, 18, 11.5, 15],
  ]) {
    // The outer feathers go first and the two middle ones lie on top.
    for (const index of [0, 3, 1, 2]) {
      // Runs from -0.5 to 0.5 across the row. At -0.5 the angle is about 1.84, down and to the
      // left; at 0.5 it is about 0.74, down and to the right, so the row fans out.
      const t = index / 3 - 0.5;
      draw_within(
        layer,
        place(-13 + t * 2 * half * 0.9 + (y + 155) * 0.5, y + Math.abs(t) * 6, Math.PI / 2 - 0.28 - t * 1.1),
        () =>
          paint_piece(
            layer,
            outline([
              [0, -width * 0.42],
              [length * 0.55, -width * 0.56],
              [length, 0, 1],
              [length * 0.55, width * 0.56],
              [0, width * 0.42],
            ]),
            {
              ...INNER,
              outline: 1,
              colour,
              roundness: width * 0.5,
              relief_height: 2,
              relief: (pen) =>
                stroke(
                  pen,
                  [
                    [0, 0],
                    [length * 0.5, 0],
                    [length, 0],
                  ],
                  1.6,
                  RAISED,
                  1,
                  [1, 0.3],
                ),
            },
          ),
      );
    }
  }
}

/** The golden cap over the metal feathers. */
export function shoulder_cap(layer: Layer) {
  paint_piece(
    layer,
    outline('-30,-148,1 -31,-159 -23,-169 -9,-171 2,-164 6,-153,1 -3,-155 -10,-149,1 -20,-154'),
    {
      ...PLATE,
      roundness: 10,
      relief_height: 2,
      relief: (pen) => {
        stroke(pen, '-29,-154 -20,-159 -11,-154 -3,-159 4,-158', 1.6, SUNK, 0.9, [1, 1]);
      },
    },
  );
  rivet(layer, -25, -154, 1.3, '#f4d27c');
  rivet(layer, 0.5, -158, 1.3, '#f4d27c');
}

export const near_hand = (layer: Layer) => hand(layer, 0, 0, STEEL);
/**
 * The offset is about 14 units at right angles to LEAN (56 + 90 = 146 degrees). It is typed in, so
 * a new LEAN needs a new offset.
 */
export const far_hand = (layer: Layer) => hand(layer, -11.6, 8, '#75839c');
