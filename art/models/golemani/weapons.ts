// The giant's weapons: a mace in place of the near hand, a cleaver with a line of light in place of the far one.
import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { SUNK, stroke } from '../../tools/strokes.ts';
import { FAR_ARM, NEAR_ARM } from './arms.ts';
import { BLADE, bar, EDGE, ENAMEL, forge, GOLD, IRON, PLATE, ridge, TRIM } from './metal.ts';

const ON_NEAR_WRIST = place(...NEAR_ARM.wrist, 1.8);
const ON_FAR_WRIST = place(...FAR_ARM.wrist, -0.92);

/** Levels 0 to 2: iron thorns, long golden thorns, thorns of the crystal that feeds him. */
const SPIKES = [
  { shape: '-5,-6,1 15,0,1 -5,6,1', colour: BLADE },
  { shape: '-5,-6.6,1 18,0,1 -5,6.6,1', colour: GOLD },
  { shape: '-5,-7,1 19,0,1 -5,7,1', colour: '#6ab8ff' },
] as const;

function gem(layer: Layer, x: number, y: number, size: number, level: 1 | 2) {
  draw_within(layer, place(x, y, 0, size / 10), () => {
    forge(layer, outline('0,-12,1 11,0,1 0,12,1 -11,0,1'), { ...TRIM, roundness: 4 });
    forge(layer, outline('0,-8,1 7,0,1 0,8,1 -7,0,1'), {
      ...PLATE,
      colour: level === 2 ? '#4aa4f0' : ENAMEL,
      roundness: 4,
      outline: 0.9,
    });
  });
}

export function mace(layer: Layer, level: 0 | 1 | 2) {
  draw_within(layer, ON_NEAR_WRIST, () => {
    const spikes: [number, number, number][] = [
      [22, -18, -1.25],
      [35, -14, -0.65],
      [41, 0, 0],
      [35, 14, 0.65],
      [22, 18, 1.25],
    ];
    for (const [x, y, a] of spikes) {
      draw_within(layer, place(x, y, a), () =>
        forge(layer, outline(SPIKES[level].shape), {
          ...PLATE,
          colour: SPIKES[level].colour,
          roundness: 3,
          outline: 1,
          relief_height: 3,
          relief: (pen) => ridge(pen, 6, 0.5),
        }),
      );
    }
    paint_piece(layer, tube('7,0,14 12,0,14', 6), { ...PLATE, colour: IRON, roundness: 7 });
    forge(layer, outline('7,-14 18,-20,1 32,-18,1 42,-7,1 43,6,1 34,18,1 19,20,1 7,14'), {
      ...PLATE,
      colour: '#5c6684',
      roundness: 7,
      bulge: 0.8,
      outline: 1.3,
      relief_height: 4,
      relief_blur: 0.6,
      relief: (pen) => {
        ridge(pen, 20, 0.5);
      },
      paint: (pen) => stroke(pen, '27,-24 31,0 27,24', 4, GOLD, 1, [1, 1]),
    });
    if (level) gem(layer, 21, 0, 7, level);
    for (const y of [-11, 0, 11]) if (y || !level) rivet(layer, y ? 20 : 22, y, 2, EDGE);
  });
}

/** A cleaver as long as a man's arm, with a line of light in its fuller. */
export function blade(layer: Layer, level: 0 | 1 | 2) {
  draw_within(layer, ON_FAR_WRIST, () => {
    forge(
      layer,
      outline(
        '2,-9,1 10,-11,1 14,-16,1 21,-12,1 54,-15,1 80,-5,1 70,9 50,16 28,14 17,10,1 13,15,1 8,10,1 2,9,1',
      ),
      {
        ...PLATE,
        colour: '#dfe8f6',
        exposure: 0.2,
        roundness: 4,
        bulge: 0.6,
        edge_softness: 0.05,
        outline: 1.25,
        relief_height: 4,
        relief_blur: 0.4,
        relief: (pen) => {
          const edge = pen.createLinearGradient(0, 3, 0, 16);
          edge.addColorStop(0, '#808080');
          edge.addColorStop(1, SUNK);
          pen.fillStyle = edge;
          pen.fillRect(14, 3, 80, 20);
          stroke(pen, '12,-5 34,-6 62,-6', 4, SUNK, 0.8, [1, 0.3]);
        },
        paint: (pen) => {
          stroke(pen, '16,3.4 46,4.6 78,-3', 1, '#4a5474', 0.9, [1, 1]);
          if (level) stroke(pen, '20,-12 54,-15 80,-5', 5, GOLD, 1, [1, 0.4]);
          for (const x of [28, 41, 58])
            stroke(
              pen,
              [
                [x, 15],
                [x + 3, 9],
              ],
              1.2,
              '#39415c',
              0.9,
            );
        },
        glaze: (pen) => {
          if (level === 2) stroke(pen, '22,12 50,13 69,7 78,-3', 2.4, '#9fe4ff', 1, [0.4, 0.4]);
          for (const [width, colour] of [
            [5, '#123a8c'],
            [3, '#3f9cf0'],
            [1.5, '#e6faff'],
          ] as const)
            stroke(pen, '14,-5 34,-6 62,-6', width, colour, 1, [0.8, 0.1]);
        },
      },
    );
  });
}

/** The golden cuffs that hold the weapons. */
export const near_cuff = (layer: Layer) =>
  draw_within(layer, ON_NEAR_WRIST, () => bar(layer, '8,-16,6 12,0,6 8,16,6', 3));

export const far_cuff = (layer: Layer) =>
  draw_within(layer, ON_FAR_WRIST, () => bar(layer, '1,-15,7 5,0,9 1,15,7', 4));
