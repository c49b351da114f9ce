// Short legs in baggy trousers, gathered over the boots.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { type Point, place, tube, turn_around } from '../../tools/shapes.ts';
import { fold, spot, stroke } from '../../tools/strokes.ts';
import { boot, WORN_LEATHER } from '../shared/boots.ts';
import { on_limb, piece } from '../shared/greenskin.ts';
import { COPPER, LEATHER, STEEL, ware } from './kitchen.ts';

interface Leg {
  hip: Point;
  knee: Point;
  ankle: Point;
  size: number;
}
export const NEAR_LEG: Leg = { hip: [-12, -48], knee: [-31, -34], ankle: [-33, -15], size: 1 };
export const FAR_LEG: Leg = { hip: [18, -48], knee: [36, -36], ankle: [34, -19], size: 0.94 };

const TROUSERS = { material: 'cloth', colour: '#7a4a34', relief_height: 5, relief_blur: 0.7 } as const;

/** The boot, with the baggy trousers gathered over it. */
export const lower_leg =
  ({ knee, ankle, size }: Leg, level: 0 | 1 | 2) =>
  (layer: Layer) => {
    draw_within(layer, place(ankle[0], ankle[1] + 15 * size, 0.04, size * 1.02), () =>
      boot(layer, ['#5a3a2a', '#6a4a34', '#a83a2c'][level]),
    );
    if (level) spurs(layer, ankle, size, level);
    draw_within(layer, place((knee[0] + ankle[0]) / 2, (knee[1] + ankle[1]) / 2, 0.05, size), () => {
      piece(layer, '-10,-12 0,-15 11,-11 13,0 9,9 0,11 -10,9 -13,0', {
        ...TROUSERS,
        roundness: 9,
        relief: (pen) => {
          fold(pen, '-12,2 0,6 12,1', 3);
          fold(pen, '-11,-6 2,-3 12,-7', 2.6);
        },
        paint: (pen) => {
          for (const x of [-9, -3, 3, 9])
            stroke(pen, `${x * 0.8},-14 ${x},0 ${x * 0.8},11`, 2.2, '#c8a050', 0.85, [1, 1]);
        },
      });
      paint_piece(layer, tube('-9,9,5 0,11,5.4 9,9,5', 6), {
        material: 'leather',
        colour: LEATHER,
        roundness: 2.4,
        outline: 0.9,
        lip: WORN_LEATHER,
      });
      if (level) grater(layer, level);
    });
  };

export const upper_leg =
  ({ hip, knee, size }: Leg) =>
  (layer: Layer) =>
    on_limb(layer, hip, knee, size * 0.86, () =>
      piece(layer, '-15,-8 0,-14 15,-8 18,16 16,40 0,49 -16,40 -18,16', {
        ...TROUSERS,
        roundness: 11,
        relief: (pen) => {
          fold(pen, '-14,10 0,16 16,8', 4);
          fold(pen, '-14,28 0,34 15,28', 4);
        },
        paint: (pen) => {
          for (const x of [-12, -4, 4, 12])
            stroke(pen, `${x * 0.8},-10 ${x},14 ${x * 0.9},46`, 2.6, '#c8a050', 0.85, [1, 1]);
        },
      }),
    );

const _LEANING = { transform: turn_around(2, -46, 0.08) };

/** Forks tied on behind as spurs, to make him faster: one at level 1, two at level 2. */
function spurs(layer: Layer, [x, y]: Point, size: number, level: 1 | 2) {
  draw_within(layer, place(x - 8 * size, y, 0, size), () => {
    for (const turn of level === 2 ? [-0.5, 0.15] : [-0.2])
      draw_within(layer, place(0, 0, turn), () => {
        ware(layer, tube('2,0,3 -8,0,2.6 -14,0,5', 6), { colour: '#dfe6f0', roundness: 1.4, outline: 0.9 });
        for (const tine of [-2.6, 0, 2.6])
          ware(
            layer,
            [
              [-13, tine - 1],
              [-24, tine * 1.2],
              [-13, tine + 1],
            ],
            {
              colour: '#dfe6f0',
              roundness: 1,
              outline: 0.8,
            },
          );
      });
  });
}

/** A kitchen grater over the shin. */
function grater(layer: Layer, level: 1 | 2) {
  ware(layer, '-6,-12,1 9,-13,1 11,9,1 -7,9,1', {
    colour: level === 2 ? COPPER : STEEL,
    roundness: 4,
    outline: 1,
    lip: { width: 0.9, opacity: 0.6 },
    paint: (pen) => {
      for (let y = -9; y < 8; y += 4)
        for (let px = -3; px < 9; px += 4) spot(pen, px + (y % 8 ? 1 : 0), y, 1.6, 1.3, '#1c1a2c', 1);
    },
  });
}
