// A short wide sleeve, a puffed white one below it, and three thick fingers with claws.

import { lighter } from '../../tools/colour.ts';
import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { fold, SUNK, stroke } from '../../tools/strokes.ts';
import { CLAW, cloth, GOLD, HIDE, hide, LILAC, metal, VIOLET } from './materials.ts';
import { FAR_GRIP, GRIP } from './rod.ts';

/** Three thick fingers with claws around the rod, the thumb on top. */
function hand(layer: Layer) {
  paint_piece(layer, outline('-7,-4 -5,-8 3,-8.6 8,-5 8,4 4,8 -4,8 -8,3'), hide({ roundness: 5 }));
  for (const x of [-4.6, 0.4, 5.4]) {
    paint_piece(
      layer,
      tube(
        [
          [x + 0.6, -4.6, 5],
          [x + 1.2, 1, 5.6],
          [x, 6.6, 4.4],
        ],
        7,
      ),
      hide({ colour: lighter(HIDE, 0.08), roundness: 2.6, outline: 0.8, shadow_blur: 0.6 }),
    );
    paint_piece(
      layer,
      outline([
        [x - 1.6, 6.6],
        [x + 1.6, 6.6],
        [x - 0.6, 11, 1],
      ]),
      { material: 'bone', colour: CLAW, roundness: 1.4, outline: 0.6 },
    );
  }
  paint_piece(
    layer,
    tube('-6,-5,5 0,-8,5 6.4,-7.4,3.6', 7),
    hide({ colour: lighter(HIDE, 0.12), roundness: 2.5, outline: 0.8 }),
  );
}

function forearm(layer: Layer, spine: string, cuff: readonly [x: number, y: number, turn: number]) {
  const points = spine.split(' ').map((point) => point.split(',').map(Number));
  paint_piece(layer, tube(spine), {
    ...cloth({ colour: LILAC, roundness: 7, outline_colour: '#3a2a5c', lip: undefined }),
    relief: (pen) => {
      for (const [x, y] of points.slice(0, 2))
        for (const side of [-4, 0, 4])
          stroke(
            pen,
            [
              [x + side - 4, y + side],
              [x + side + 3, y + side * 0.6],
              [x + 12, y + side * 0.3 - 1],
            ],
            1.8,
            SUNK,
            0.7,
          );
    },
  });
  draw_within(layer, place(...cuff), () => {
    paint_piece(layer, outline('-3,-6.6,1 3,-7.6,1 4.6,0 3,7.6,1 -3,6.6,1 -1.6,0'), metal({ roundness: 3 }));
    rivet(layer, 1.4, 0, 1.8, '#2fb4d8');
  });
}

export const near_upper_arm = (layer: Layer) => {
  paint_piece(
    layer,
    outline('-6,-68 -18,-66 -28,-58 -36,-46 -40,-37,1 -30,-33 -17,-36,1 -14,-44 -5,-54 0,-62'),
    {
      ...cloth({ colour: lighter(VIOLET, 0.08, '#b070ff'), roundness: 9 }),
      relief: (pen) => {
        fold(pen, '-12,-62 -24,-54 -32,-42', 4);
        fold(pen, '-6,-60 -15,-50 -21,-39', 3.4);
      },
      paint: (pen) => stroke(pen, '-41,-38.6 -30,-34.8 -16,-37.6', 3.6, GOLD, 1, [1, 1]),
    },
  );
};

export function near_forearm(layer: Layer) {
  forearm(layer, '-29,-41,13 -20,-38,15 -9,-41,10.6', [-8.4, -41.4, -0.25]);
  draw_within(layer, GRIP, () => hand(layer));
}

export const far_upper_arm = (layer: Layer) =>
  paint_piece(layer, outline('6,-66 16,-68 24,-60 29,-49 22,-43 13,-46 8,-54'), {
    ...cloth({ roundness: 8 }),
    paint: (pen) => stroke(pen, '30,-50 24,-44 14,-45', 3.4, GOLD, 1, [1, 1]),
  });

export function far_forearm(layer: Layer) {
  forearm(layer, '19,-51,13 25,-53,13 30,-54,10', [30, -54, -0.2]);
  draw_within(layer, GRIP, () => draw_within(layer, place(FAR_GRIP, 0, 0, 0.94), () => hand(layer)));
}
