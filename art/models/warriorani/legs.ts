// Short legs in greaves, boots with iron toes.
import { lighter } from '../../tools/colour.ts';
import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { type Point, place } from '../../tools/shapes.ts';
import { fold, RAISED, stroke } from '../../tools/strokes.ts';
import { boot } from '../shared/boots.ts';
import { on_limb, piece } from '../shared/greenskin.ts';
import { BRASS, plate, STEEL, wear } from '../shared/ironwork.ts';
import { J } from './body.ts';
import { type Level, PLATES } from './colours.ts';

export interface Leg {
  hip: Point;
  knee: Point;
  ankle: Point;
  size: number;
}

export const NEAR_LEG: Leg = { hip: J.near_hip, knee: J.near_knee, ankle: J.near_ankle, size: 1.2 };
export const FAR_LEG: Leg = { hip: J.far_hip, knee: J.far_knee, ankle: J.far_ankle, size: 1.13 };

export const thigh_of =
  ({ hip, knee, size }: Leg) =>
  (layer: Layer) =>
    on_limb(layer, hip, knee, size, () =>
      piece(layer, '-14,-8 0,-14 14,-8 17,8 15,24 12,36 9,46 -10,46 -12,32 -15,14', {
        material: 'cloth',
        colour: '#54403c',
        roundness: 12,
        relief_height: 6,
        relief_blur: 0.8,
        relief: (pen) => {
          fold(pen, '-12,8 0,14 14,8', 3.4);
          fold(pen, '-12,24 0,28 13,22', 3.4);
          fold(pen, '2,-8 6,10 4,30', 3);
        },
      }),
    );

/** Paints the greave and the knee plate. */
export const shin_of =
  ({ knee, ankle, size }: Leg, level: Level) =>
  (layer: Layer) =>
    on_limb(layer, knee, ankle, size, () => {
      plate(layer, '-9,0,1 10,0,1 10,14 8,42,1 0,46 -8,42,1 -11,22', {
        colour: PLATES[level].colour,
        roundness: 8,
        relief_height: 4,
        relief: (pen) => stroke(pen, '3,2 3,44', 4.4, RAISED, 0.9, [1, 1]),
        paint: (pen) => {
          wear(pen, [-9, 6, 8, 40], 10, 9);
          stroke(pen, '-9,38 0,42 9,38', 3.4, PLATES[level].hem, 1, [1, 1]);
        },
      });
      plate(layer, '-9,-9 0,-14 10,-9 12.4,0 8,9 0,14,1 -8,9 -11,0', {
        roundness: 7,
        relief_height: 3,
        colour: lighter(PLATES[level].colour, 0.14, '#c6d0de'),
        relief: (pen) => stroke(pen, '1,-14 3,0 0,14', 3, RAISED, 1, [1, 1]),
      });
      rivet(layer, -6, 0, 1.5, BRASS);
      if (level === 2) plate(layer, '8,-4 22,-12,1 9,6', { colour: STEEL, roundness: 4 });
    });

export const foot_of =
  ({ ankle: [x, y], size }: Leg, level: Level) =>
  (layer: Layer) =>
    draw_within(layer, place(x, y + 15 * size, 0.03, size), () => {
      boot(layer, '#4a3026');
      plate(layer, '-8.6,-21,1 0,-18.6 6.6,-21,1 7.6,-15,1 0,-12.4 -9,-15,1', {
        colour: level ? PLATES[level].colour : '#7d869b',
        roundness: 2.6,
      });
      plate(layer, '12,-12.4,1 19,-9 25,-5 26,-1,1 13,-1,1 10,-6', {
        colour: PLATES[level].colour,
        roundness: 5,
      });
      rivet(layer, 14.4, -8.4, 1, BRASS);
      rivet(layer, 14, -3.6, 1, BRASS);
    });
