// Arms of the zombie, and the pitchfork that he took with him.
import { FACTIONS } from '../../tools/factions.ts';
import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { ellipse, move_point, outline, type Point, place, tube } from '../../tools/shapes.ts';
import { fold, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { grasping_hand } from '../shared/grasping_hand.ts';
import { fist } from '../shared/hands.ts';
import { BRASS, DEAD_SKIN, RUST, STEEL } from '../shared/palette.ts';
import { SMOCK } from './body.ts';
import { cut, flesh, rot } from './flesh.ts';

const GLOW = FACTIONS.necromancer.glow;
const DEGREE = Math.PI / 180;

export const SHOULDER: Point = [4, -130];
export const ELBOW: Point = [3, -98];
export const HAND: Point = [31, -87];
export const FAR_SHOULDER: Point = [29, -126];
export const FAR_ELBOW: Point = [47, -112];
export const FAR_HAND: Point = [69.8, -110.4];
/** Degrees by which the fork droops. If he held it up, it would stand in the air when he lies dead. */
export const FORK_LEAN = 7;
const FORK = place(...HAND, FORK_LEAN * DEGREE);
/**
 * Degrees by which the facts turn the space in which fork and hand lie, and the point from which they place the fork.
 */
export const GRIP_TURN = -17.5;
export const GRIP_AT = move_point(place(...move_point(FORK, [12, 0]), GRIP_TURN * DEGREE), [-33.58, -27.31]);
const lean_of = (from: Point, to: Point) => Math.atan2(from[0] - to[0], to[1] - from[1]);
const along = (from: Point, to: Point) => Math.atan2(to[1] - from[1], to[0] - from[0]);

const TORN_SLEEVE = '-12,-4 -4,-10 7,-9.6 13,0 13,12,1 8,9 7,20,1 1,13 -3,22,1 -7,13 -14,17,1 -13,4';

function sleeve(layer: Layer) {
  paint_piece(layer, outline(TORN_SLEEVE), {
    material: 'cloth',
    colour: SMOCK,
    roundness: 9,
    relief_height: 4.4,
    relief_blur: 1,
    lip: { width: 0.9, opacity: 0.3 },
    relief: (pen) => {
      fold(pen, '-4,-12 -6,0 -8,12', 3.6, 0.55);
      fold(pen, '5,-11 6,0 4,10', 3, 0.5);
    },
    paint: (pen) => {
      spot(pen, 0, 16, 16, 8, '#5a4636', 0.7);
      spot(pen, -6, 2, 4, 3, '#5b2a2a', 0.5);
    },
  });
}

export function near_upper_arm(layer: Layer) {
  draw_within(layer, place(...SHOULDER, lean_of(SHOULDER, ELBOW)), () => {
    paint_piece(layer, tube('0,0,17 0,14,15.4 0,29,13.4'), {
      ...flesh({ roundness: 8, fade: { from: [0, 26], to: [0, 35] } }),
      runs_into: [tube('0,30,14 10,38,13')],
      paint: (pen) => rot(pen, -8, 10, 8, 32, 7, 13),
    });
    sleeve(layer);
  });
}

export function near_forearm(layer: Layer) {
  draw_within(layer, place(...ELBOW, along(ELBOW, HAND)), () =>
    paint_piece(layer, tube('1.4,0,13 13,1,13 24.4,0,10.4'), {
      ...flesh({ roundness: 7, relief_height: 3, open_at: [[-1, -3, 11]] }),
      runs_into: [tube('-8,-14,15 0,0,14'), tube('25,0,10 36,0,12')],
      relief: (pen) => stroke(pen, '4,-2 14,-2.4 26,-1', 2, RAISED, 0.6),
      paint: (pen) => {
        rot(pen, 0, -7, 28, 8, 12, 11);
        cut(pen, '9,3 14,6 21,3', 3.4);
      },
    }),
  );
}

export const near_hand = (layer: Layer) =>
  draw_within(layer, place(...HAND, (FORK_LEAN - 90) * DEGREE, 1.12), () =>
    fist(layer, { colour: DEAD_SKIN, material: 'skin' }),
  );

function shaft(layer: Layer, from: number, to: number, colour: string) {
  paint_piece(
    layer,
    tube([
      [from, 0.6, 4],
      [(from + to) / 2, -0.6, 4.4],
      [to, 0, 4],
    ]),
    {
      material: 'wood',
      colour,
      roundness: 2.2,
      outline: 1.1,
      lip: { width: 0.8, opacity: 0.45, colour: '#ffd8a0' },
      paint: (pen) => {
        for (let knot = from + 12; knot < to; knot += 23) spot(pen, knot, 0.6, 4, 2, '#5a3418', 0.6);
      },
    },
  );
}

const ring = (layer: Layer, x: number) =>
  paint_piece(layer, tube(`${x},0,7 ${x + 6},0,7`, 6), {
    material: 'metal',
    colour: BRASS,
    roundness: 3,
    outline: 1,
  });

/** Paints three tines that begin at `x` and end at `tip`. The outer ones are bent. */
function tines(layer: Layer, x: number, tip: number, spread: number, style: Partial<PieceStyle>) {
  const metal = { roundness: 2, outline: 1, ...style } as PieceStyle;
  for (const side of [-1, 1]) {
    paint_piece(
      layer,
      tube([
        [x, 0, 4.4],
        [x + 3, side * spread * 0.7, 4.2],
        [x + 11, side * spread, 4],
        [tip - 4, side * spread * 0.86, 1],
      ]),
      metal,
    );
  }
  paint_piece(
    layer,
    tube([
      [x - 4, 0, 5],
      [x + 14, 0, 4],
      [tip, 0, 1],
    ]),
    metal,
  );
}

/** Paints a pitchfork of wood and rusty iron. */
export const pitchfork = (layer: Layer) =>
  draw_within(layer, FORK, () => {
    shaft(layer, -39.2, 36, '#8a6238');
    tines(layer, 37, 65, 12, { material: 'rust', colour: '#8d6a58' });
    paint_piece(layer, tube('28,0,7 34,0,7', 6), {
      material: 'rust',
      colour: RUST,
      roundness: 3,
      outline: 1,
    });
  });

/** Paints a fork that was forged for war and bound with iron. */
export const war_fork = (layer: Layer) =>
  draw_within(layer, FORK, () => {
    shaft(layer, -39.2, 36, '#5e3b26');
    tines(layer, 35, 65, 12.4, { material: 'metal', colour: STEEL });
    for (const x of [-34, -6, 24]) ring(layer, x);
    rivet(layer, 34, 0, 2.2);
  });

/** Paints a trident with barbs and a green fire between the tines. */
export const trident = (layer: Layer) =>
  draw_within(layer, FORK, () => {
    paint_piece(layer, ellipse(54, 0, 16, 11), {
      material: 'cloth',
      colour: GLOW,
      roundness: 6,
      outline: 0,
      shadow: 0,
      opacity: 0.3,
    });
    shaft(layer, -39.2, 40, '#33313c');
    tines(layer, 39, 75, 12.2, { material: 'metal', colour: '#93a2bc' });
    for (const side of [-1, 1]) {
      paint_piece(
        layer,
        outline([
          [61, side * 12.4, 1],
          [55, side * 14.6, 1],
          [63, side * 9, 1],
        ]),
        {
          material: 'metal',
          colour: '#93a2bc',
          roundness: 2,
          outline: 0.9,
        },
      );
    }
    for (const x of [-35, -8, 25]) ring(layer, x);
    paint_piece(layer, ellipse(40, 0, 4.4, 4.4), {
      material: 'metal',
      colour: FACTIONS.necromancer.second,
      roundness: 4,
      outline: 1,
      glaze: (pen) => spot(pen, 39, -1.4, 3, 3, GLOW, 1),
    });
  });

const BRACER_MIDDLE: Point = [17, -92.4];
/** The point from which the facts place the bracer. */
export const BRACER_AT: Point = [BRACER_MIDDLE[0] - 15.5, BRACER_MIDDLE[1] - 26.1];

function bracer(layer: Layer, style: Partial<PieceStyle>) {
  draw_within(layer, place(...BRACER_MIDDLE, along(ELBOW, HAND)), () =>
    paint_piece(layer, outline('-8.2,-7,1 0,-6.6 7.4,-6.2,1 7.4,6,1 0,6.8 -8.2,7.2,1'), {
      material: 'rust',
      colour: RUST,
      roundness: 6,
      relief_height: 2,
      relief: (pen) => {
        stroke(pen, '-5,-9 -5,9', 1.4, SUNK, 1, [1, 1]);
        stroke(pen, '4,-9 4,9', 1.4, SUNK, 1, [1, 1]);
      },
      ...style,
    }),
  );
}
export const rusty_bracer = (layer: Layer) =>
  bracer(layer, { lip: { width: 1, opacity: 0.5, colour: '#ffd8b0' } });
export function spiked_bracer(layer: Layer) {
  bracer(layer, { material: 'metal', colour: STEEL, lip: { width: 1, opacity: 0.6 } });
  draw_within(layer, place(...BRACER_MIDDLE, along(ELBOW, HAND)), () => {
    for (const x of [-5, 3]) {
      paint_piece(
        layer,
        outline([
          [x - 2.6, -3, 1],
          [x, -8.2, 1],
          [x + 2.6, -3, 1],
        ]),
        {
          material: 'metal',
          colour: BRASS,
          roundness: 2,
          outline: 0.8,
        },
      );
    }
  });
}

export function far_upper_arm(layer: Layer) {
  draw_within(layer, place(...FAR_SHOULDER, lean_of(FAR_SHOULDER, FAR_ELBOW), 0.86), () => {
    paint_piece(layer, tube('0,0,15 0,13,14 0,26,12'), flesh({ roundness: 7 }));
    sleeve(layer);
  });
}

export function far_forearm(layer: Layer) {
  paint_piece(
    layer,
    tube([
      [FAR_ELBOW[0], FAR_ELBOW[1], 11.6],
      [60, -113.4, 11],
      [FAR_HAND[0], FAR_HAND[1], 8],
    ]),
    {
      ...flesh({ roundness: 6 }),
      paint: (pen) => rot(pen, 48, -120, 74, -104, 8, 2),
    },
  );
  draw_within(layer, place(FAR_HAND[0] - 1, FAR_HAND[1], -0.2, 0.68), () => grasping_hand(layer, DEAD_SKIN));
}
