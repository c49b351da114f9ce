// Felt boots whose toes turn up, trousers over their tops.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place } from '../../tools/shapes.ts';
import { SUNK, spot, stroke } from '../../tools/strokes.ts';
import { into_foot, limb } from '../shared/limbs.ts';
import { cloth, DARK, hide, RED } from './stuff.ts';

export interface Leg {
  hip: Point;
  knee: Point;
  ankle: Point;
  size: number;
}

export function thigh(layer: Layer, { hip, knee, size }: Leg) {
  const [x, y] = knee;
  const at = (share: number, front: number, back: number) =>
    [hip[0] + (x - hip[0]) * share, hip[1] + (y - hip[1]) * share, front * size, back * size] as const;
  paint_piece(layer, limb([at(0, 14, 15), at(0.45, 13.6, 13.6), at(0.85, 11, 11), at(1.08, 9, 9)]), {
    ...cloth,
    colour: '#8e3226',
    roundness: 11,
    relief: (pen) => {
      for (const up of [0, 8, 17])
        stroke(pen, `${x - 14},${y - up - 4} ${x},${y - up} ${x + 13},${y - up - 5}`, 3, SUNK, 0.8);
    },
    paint: (pen) => spot(pen, hip[0], hip[1] + 14, 26, 24, '#2a1030', 0.6),
  });
}

/** Felt boots with a red pattern; trousers hang over their tops. */
export function shin(layer: Layer, { knee, ankle, size }: Leg) {
  const at = (share: number, front: number, back: number) =>
    [
      knee[0] + (ankle[0] - knee[0]) * share,
      knee[1] + (ankle[1] - knee[1]) * share,
      front * size,
      back * size,
    ] as const;
  const turn = Math.atan2(knee[0] - ankle[0], ankle[1] - knee[1]);
  paint_piece(layer, limb([at(0.05, 9, 9.6), at(0.3, 8.8, 10.6), at(0.7, 7.6, 8.6), at(1, 6.4, 6.8)]), {
    ...hide,
    ...into_foot(knee, ankle),
    relief: (pen) => {
      for (const share of [0.72, 0.86]) {
        const [px, py] = at(share, 0, 0);
        stroke(pen, `${px - 9},${py - 3} ${px},${py} ${px + 9},${py - 4}`, 2.6, SUNK, 0.7);
      }
    },
    paint: (pen) => {
      const [px, py] = at(0.46, 0, 0);
      pen.save();
      pen.translate(px, py);
      pen.rotate(turn);
      stroke(pen, '-13,5 -9,-2 -3,5 3,-2 9,5 13,-2', 2.8, '#f0b848', 1, [1, 1]);
      stroke(pen, '-12,10 0,11.4 12,10', 2.2, RED, 1, [1, 1]);
      pen.restore();
    },
  });
  draw_within(
    layer,
    place(knee[0] + (ankle[0] - knee[0]) * 0.12, knee[1] + (ankle[1] - knee[1]) * 0.12, turn, size),
    () => {
      paint_piece(layer, outline('-11,-8 0,-10 11,-8 12.4,2 11,9,1 0,12 -11.6,9,1 -12.4,1'), {
        ...hide,
        colour: RED,
        roundness: 6,
        relief: (pen) => stroke(pen, '-12,3 0,6 12,3', 1.8, SUNK, 0.9, [1, 1]),
        paint: (pen) => {
          stroke(pen, '-12,8 0,11 12,8', 2.4, '#f0b848', 1, [1, 1]);
          stroke(pen, '-12,-5 0,-7 12,-5', 1.6, '#f0b848', 1, [1, 1]);
        },
      });
    },
  );
}

/** The boot's toe turns up, so that it doesn't crush the herbs. */
export const foot = (layer: Layer, { ankle: [x, y], size }: Leg) =>
  draw_within(layer, place(x, y + 18 * size, 0, size), () => {
    paint_piece(
      layer,
      outline(
        '-7.4,-21 7,-21 8.4,-13 14,-10.4 22,-9.4 28,-13 30,-18,1 32.4,-9 28,-1.6 20,0.6 -8,0.8 -10.4,-6',
      ),
      {
        ...hide,
        roundness: 6,
        open_at: [[0, -21, 8]],
        relief: (pen) => {
          stroke(pen, '4,-16 10,-9 10,-2', 2, SUNK, 0.8);
          stroke(pen, '-8,-14 0,-11 8,-14', 2, SUNK, 0.6);
        },
        paint: (pen) => {
          stroke(pen, '12,-11 17,-6 24,-5 31,-9', 2.4, '#f0b848', 1, [1, 1]);
          spot(pen, 28, -13, 6, 8, RED, 0.9);
        },
      },
    );
    paint_piece(layer, outline('-10.4,-2,1 20,-2 28,-4 32,-8,1 30,0 21,3 -10,3,1'), {
      ...hide,
      colour: DARK,
      roundness: 2,
      outline: 0.9,
    });
  });
