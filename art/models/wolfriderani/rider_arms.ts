// Thin green arms, one with an iron plate and two spikes on the shoulder.
import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { WORN_LEATHER } from '../shared/boots.ts';
import { fist } from '../shared/hands.ts';
import { IRON, LEATHER, skin } from './gear.ts';

export function near_forearm(layer: Layer) {
  paint_piece(layer, tube('-20,-26,10.5 -26,-36,12 -28,-48,7.6'), {
    ...skin,
    roundness: 6,
    relief_height: 3,
    relief: (pen) => {
      stroke(pen, '-22,-28 -29,-38 -30,-48', 3, RAISED, 0.7);
      stroke(pen, '-18,-30 -24,-40 -27,-48', 2, SUNK, 0.6);
    },
  });
  paint_piece(layer, outline('-33,-34 -21,-39 -22,-49 -33,-47'), {
    material: 'leather',
    colour: LEATHER,
    roundness: 5,
    lip: WORN_LEATHER,
    outline: 0.9,
    relief: (pen) => {
      stroke(pen, '-34,-38 -21,-42', 1.4, SUNK, 0.9, [1, 1]);
      stroke(pen, '-34,-43 -21,-46', 1.4, SUNK, 0.9, [1, 1]);
    },
  });
}

export function near_upper_arm(layer: Layer) {
  paint_piece(layer, tube('6,-30,13 -7,-31,13.6 -20,-26,10'), {
    ...skin,
    roundness: 7,
    relief_height: 4,
    relief: (pen) => {
      spot(pen, -7, -33, 9, 5, RAISED, 0.8, -0.1);
      stroke(pen, '2,-26 -8,-26 -17,-23', 2, SUNK, 0.7);
    },
  });
  // An iron shoulder plate with spikes.
  for (const points of ['-4,-40 -9,-50,1 2,-41', '5,-42 5,-53,1 11,-40'])
    paint_piece(
      layer,
      outline(points.split(' ').map((p) => p.split(',').map(Number) as [number, number, number?])),
      { material: 'bone', colour: '#e6dab0', roundness: 2.4, outline: 0.8 },
    );
  paint_piece(layer, outline('-9,-34 -4,-42 6,-44 15,-38 17,-28 11,-24,1 4,-27 -5,-26,1'), {
    material: 'metal',
    colour: IRON,
    roundness: 8,
    relief_height: 2,
    lip: { width: 0.9, opacity: 0.6 },
    relief: (pen) => {
      stroke(pen, '4,-43 4,-34 3,-27', 2.4, RAISED, 0.8);
      stroke(pen, '10,-40 11,-32 10,-26', 2.2, RAISED, 0.6);
    },
    paint: (pen) => {
      spot(pen, -2, -30, 7, 4, '#7a4428', 0.6);
      spot(pen, 13, -30, 4, 5, '#7a4428', 0.5);
    },
  });
  rivet(layer, -3, -30, 1.5);
  rivet(layer, 11, -28, 1.5);
}

export function far_upper_arm(layer: Layer) {
  paint_piece(layer, tube('18,-32,12 29,-25,12 37,-18,8.6'), {
    ...skin,
    roundness: 6,
    relief_height: 3,
    relief: (pen) => spot(pen, 28, -28, 8, 4, RAISED, 0.8, 0.5),
  });
}

export function far_forearm(layer: Layer) {
  paint_piece(layer, tube('36,-19,9 44,-20,10 53,-25,7'), { ...skin, roundness: 5 });
  paint_piece(layer, outline('40,-26 49,-29,1 53,-21,1 43,-15'), {
    material: 'leather',
    colour: LEATHER,
    roundness: 4.4,
    lip: WORN_LEATHER,
    outline: 0.9,
  });
  draw_within(layer, place(57, -27, 0.5, 0.86), () => fist(layer, { ...skin }));
}
