// The killer's legs, in soft boots with silver plates.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place, tube } from '../../tools/shapes.ts';
import { fold, RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { plain } from '../shared/details.ts';
import { COOL_LIP, HIDE, NIGHT, SILVER } from './colours.ts';

/** A soft boot with a pointed toe and a silver plate; the origin lies on the ground below the ankle. */
export function foot(layer: Layer) {
  paint_piece(
    layer,
    outline('-6.4,-21 5,-21 6.4,-14 11,-10 18,-7.4 24,-5 30,-2.6,1 25,0.6 10,0 3,-1 0,1,1 -7.6,1,1 -9,-7'),
    {
      material: 'leather',
      colour: HIDE,
      roundness: 6,
      relief_height: 3,
      lip: COOL_LIP,
      open_at: [[-1, -20, 9]],
      relief: (pen) => {
        fold(pen, '1,-17 7,-12 7,-4', 2);
        fold(pen, '6,-13 12,-9 13,-3', 1.6);
      },
    },
  );
  // The toe plate reaches 30.6, just past the toe of the boot at 30, so no leather shows in front
  // of it.
  plain(layer, outline('17,-7.8 24,-5.4 30.6,-2.8,1 25,0.8 18,0.4 20,-3.6'), 'metal', SILVER, 3, 0.8);
}

/**
 * The shin is drawn upright with the knee at the origin, then turned and scaled into place, so one
 * drawing serves any pair of joints.
 */
export function shin(layer: Layer, knee: Point, ankle: Point, size: number) {
  const [kx, ky] = knee;
  const [ax, ay] = ankle;
  const length = Math.hypot(ax - kx, ay - ky);
  // The turn swings the downward axis from the knee towards the ankle; with the ankle straight
  // below the knee it is 0.
  draw_within(layer, place(kx, ky, Math.atan2(kx - ax, ay - ky), size), () => {
    // Everything inside is scaled by size, so the length is divided by it first: a shin of 40 at
    // size 0.8 is drawn 50 long and ends at 40 again. A size of 0 would break this.
    const l = length / size;
    paint_piece(layer, tube(`0,-2,15 -2.4,${l * 0.36},15.4 0,${l},12`), {
      material: 'leather',
      colour: HIDE,
      roundness: 7,
      lip: COOL_LIP,
      relief_height: 3,
      open_at: [[0, l + 5, 8]],
      // These creases are measured back from the ankle in fixed units, so they stay there however
      // long the shin is, while the greave stretches with l.
      relief: (pen) => {
        fold(pen, `-6,${l - 8} 0,${l - 5} 7,${l - 9}`, 2.2);
        fold(pen, `-7,${l - 15} 0,${l - 12} 7,${l - 16}`, 2);
      },
    });
    // The greave runs up into a barb over the knee.
    paint_piece(
      layer,
      outline(`-5,2 -3,-5 4,-13,1 8,-4 7.4,${l * 0.4} 5,${l * 0.78},1 1,${l * 0.62} -3.6,${l * 0.34}`),
      {
        material: 'metal',
        colour: SILVER,
        roundness: 5.6,
        outline: 1,
        lip: { width: 0.8, opacity: 0.6 },
        relief_height: 2.4,
        relief: (pen) => {
          // The ridge stops at 0.76 of the length, just short of the lower tip of the greave at
          // 0.78.
          stroke(pen, `4,-12 3.4,${l * 0.3} 5,${l * 0.76}`, 2.4, RAISED, 1, [0.4, 0.2]);
          stroke(pen, '-6,3 2,7 9,3', 1.6, SUNK, 1, [1, 1]);
        },
      },
    );
  });
}

export function thigh(layer: Layer, spine: string, creases: readonly string[]) {
  paint_piece(layer, tube(spine), {
    material: 'cloth',
    colour: NIGHT,
    roundness: 10,
    relief_height: 5,
    lip: COOL_LIP,
    relief: (pen) => {
      // An empty list of creases leaves the thigh smooth.
      for (const line of creases) fold(pen, line, 3);
    },
  });
}
