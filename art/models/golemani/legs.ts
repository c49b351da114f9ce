// The giant's legs: like pillars, with a ball of light in the knee.
import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { outline, type Point, place } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { along } from '../shared/limbs.ts';
import { between, EDGE, ENAMEL, forge, GOLD, IRON, joint, PLATE, ridge, shine, TRIM } from './metal.ts';

/**
 * Ground is the height at which the foot stands, apart from the ankle. The knee_turn, in radians,
 * tilts only the knee plate.
 */
interface Leg {
  hip: Point;
  knee: Point;
  ankle: Point;
  ground: number;
  knee_turn: number;
}
export const NEAR_LEG: Leg = {
  hip: [-14, -80],
  knee: [-29, -46.5],
  ankle: [-46, -17],
  ground: 0,
  knee_turn: 0.25,
};
/**
 * The far foot stands 5 higher on the picture, which sets it further back. Its ankle is raised by
 * the same 5, so both ankles are 17 above their ground.
 */
export const FAR_LEG: Leg = {
  hip: [20, -80],
  knee: [46, -54],
  ankle: [46, -22],
  ground: -5,
  knee_turn: -0.1,
};

function thigh_plate(layer: Layer, hip: Point, knee: Point) {
  // Here x runs from the hip towards the knee. The plate begins at -8, behind the hip, so that no
  // gap opens there.
  along(layer, hip, knee, (length) => {
    forge(
      layer,
      outline([
        [-8, -13],
        [length * 0.3, -16],
        [length * 0.84, -13.5, 1],
        [length * 0.92, 0],
        [length * 0.84, 13, 1],
        [length * 0.3, 14.5],
        [-8, 13],
      ]),
      {
        ...PLATE,
        roundness: 9,
        bulge: 0.8,
        relief_height: 4.5,
        relief_blur: 0.7,
        relief: (pen) => ridge(pen, 16, 0.55),
        // The band is drawn wider than the plate, 17 against at most 16, so that it meets both
        // edges.
        paint: (pen) =>
          stroke(
            pen,
            [
              [length * 0.76, -17],
              [length * 0.84, 0],
              [length * 0.76, 17],
            ],
            4,
            GOLD,
            1,
            [1, 1],
          ),
      },
    );
    for (const y of [-9, 0, 9]) rivet(layer, length * 0.58, y, 1.4, EDGE);
  });
}

/** A greave that widens like a bell down to a golden hem. */
function greave(layer: Layer, knee: Point, ankle: Point, level: 0 | 1 | 2) {
  // Here x runs from the knee to the ankle, and the hem reaches up to 7 past the ankle to cover
  // the top of the foot.
  along(layer, knee, ankle, (length) => {
    forge(
      layer,
      outline([
        [2, -10],
        [length * 0.35, -15],
        [length * 0.7, -14.5],
        [length + 3, -19, 1],
        [length + 7, 0],
        [length + 3, 18, 1],
        [length * 0.6, 13],
        [2, 10],
      ]),
      {
        ...PLATE,
        roundness: 8,
        bulge: 0.8,
        relief_height: 5,
        relief_blur: 0.7,
        relief: (pen) => ridge(pen, 18, 0.56),
        paint: (pen) => {
          stroke(
            pen,
            [
              [length + 0.4, -21],
              [length + 4, 0],
              [length + 0.4, 21],
            ],
            5.4,
            GOLD,
            1,
            [1, 1],
          );
          // A dark groove that runs parallel to the golden hem, 4.4 nearer to the knee.
          stroke(
            pen,
            [
              [length - 4, -21],
              [length - 0.4, 0],
              [length - 4, 21],
            ],
            1.2,
            '#1d2038',
            0.9,
            [1, 1],
          );
        },
      },
    );
    // Level 0 has a bare greave, level 1 an enamelled lozenge, and level 2 a blue one with wings
    // at the sides.
    if (level)
      forge(
        layer,
        outline([
          [length * 0.14, 0, 1],
          [length * 0.4, -7, 1],
          [length * 0.72, 0, 1],
          [length * 0.4, 7, 1],
        ]),
        {
          ...PLATE,
          colour: level === 2 ? '#4aa4f0' : ENAMEL,
          roundness: 3,
          outline: 1,
        },
      );
    if (level === 2)
      for (const y of [-17, 17]) {
        const side = Math.sign(y);
        // The sign of y places the wing on its side. With 17 the corners lie at about 13.3, 22.1
        // and 16, so the middle one juts out past the greave.
        const wing = outline([
          [length * 0.28, y * 0.78, 1],
          [length * 0.1, y * 1.3, 1],
          [length * 0.62, y * 0.94, 1],
        ]);
        // Mirroring a shape turns its corners the other way round. Reversing the list for the
        // negative side gives both wings the same direction. The copy is there because reverse
        // changes a list in place.
        forge(layer, side > 0 ? wing : [...wing].reverse(), { ...TRIM, roundness: 2.4 });
      }
    // The square of y bends the row like the hem: the rivet at 4 moves only 0.13 towards the knee,
    // the one at -12 moves 1.15.
    for (const y of [-12, -5, 4, 11]) rivet(layer, length * 0.76 + y * y * -0.008, y, 1.3, EDGE);
  });
}

function knee_plate(layer: Layer, [x, y]: Point, turn: number) {
  draw_within(layer, place(x, y, turn), () => {
    forge(layer, outline('-14,-9,1 -7,-13 1,-18,1 9,-13 15,-8,1 14,3 7,9,1 1,21,1 -6,9,1 -13,2'), {
      ...PLATE,
      colour: GOLD,
      roundness: 3.4,
      relief_height: 4.6,
      relief_blur: 0.5,
      lip: { width: 1.1, opacity: 0.8 },
      relief: (pen) => {
        // The right half sinks, and the raised stroke on the border makes a keel down the middle
        // of the plate. The last stroke cuts a groove across it.
        fill(pen, outline('1,-20,1 30,-20,1 30,30,1 1,30,1'), SUNK, 0.6);
        stroke(pen, '1,-18 1.5,0 1,21', 3.4, RAISED, 1, [0.6, 0.4]);
        stroke(pen, '-16,2 -6,8 1,9 8,8 17,2', 1.6, SUNK, 0.9, [1, 1]);
      },
    });
    forge(layer, outline('0.6,-8,1 6,-1,1 1,7,1 -5,-1,1'), {
      ...PLATE,
      colour: ENAMEL,
      roundness: 3,
      outline: 0.9,
    });
  });
}

/** Three plates that slide over each other, from the toes up to the ankle. */
function plated_foot(layer: Layer, x: number, y: number) {
  // The origin is on the ground below the ankle, so negative y is height above the ground.
  draw_within(layer, place(x, y), () => {
    forge(
      layer,
      outline(
        '-19,-4,1 -6,-5 34,-4,1 36.6,-1.2 32,1.4,1 12,1.4,1 9,-0.4,1 1,-0.4,1 -2,1.4,1 -16,1.4,1 -21,-1',
      ),
      { ...PLATE, colour: IRON, roundness: 2.4, outline: 1 },
    );
    // Shared by the three plates. What a plate sets after the spread wins, such as the rounder
    // shape at the ankle.
    const lame = { ...PLATE, roundness: 6, exposure: 0.08, lip: { width: 1.1, opacity: 0.9 } };
    forge(layer, outline('12,-12 24,-11 33,-6 36.6,-1.4,1 10,-1.4,1'), {
      ...lame,
      colour: GOLD,
      relief_height: 3,
      relief: (pen) => stroke(pen, '16,-8 26,-6 37,-1', 1.8, SUNK, 1, [0.6, 1]),
    });
    forge(layer, outline('2,-17 14,-16.4 22,-12 27,-1.4,1 2,-1.4,1'), lame);
    // The ankle plate comes last, because each plate overlaps the one in front of it.
    forge(layer, outline('-17,-18 0,-23 11,-20 16,-13 18,-1.4,1 -20,-1.4,1 -21,-8'), {
      ...lame,
      roundness: 9,
    });
    for (const [px, py] of [
      [12, -5],
      [21.6, -4.6],
      [-14, -6],
    ])
      rivet(layer, px, py, 1.4);
  });
}

/** The thigh, with the plate that hides the knee joint. The light of the joint falls on the plate. */
export function thigh(layer: Layer, { hip, knee, knee_turn }: Leg) {
  thigh_plate(layer, hip, between(knee, hip, 0.1));
  // The plate sits 3 to the right of the knee and the light 9 to its left. For the near knee at
  // -29 that gives -26 and -38, so the light catches the plate from the side.
  knee_plate(layer, [knee[0] + 3, knee[1]], knee_turn);
  shine(layer, knee[0] - 9, knee[1] + 2, 13, 0.4);
}

export function shin(layer: Layer, { knee, ankle }: Leg, level: 0 | 1 | 2) {
  // The glowing ball belongs to the shin, while the plate in front of it belongs to the thigh. It
  // is painted before the greave, which begins below the knee and leaves the ball showing.
  joint(layer, knee[0] - 4, knee[1] + 2, 13);
  greave(layer, between(knee, ankle, 0.16), ankle, level);
}

/**
 * Only x is taken from the ankle; the height comes from ground, so the sole stays put when the
 * ankle is raised or lowered.
 */
export const foot = (layer: Layer, { ankle, ground }: Leg) => plated_foot(layer, ankle[0], ground);
