// Bare arms with bracers, stout legs in boots with fur.

import { fur, rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Points, place, read_points, type SpinePoint, tube } from '../../tools/shapes.ts';
import { fold, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { boot } from '../shared/boots.ts';
import { fist } from '../shared/hands.ts';

import { GOLD, PELT, skin, TEAL, WORN } from './colours.ts';
/**
 * Measures of one leg, so that the same painters serve both. The foot's three numbers are spread
 * straight into place, which makes their order matter.
 */
export interface Leg {
  thigh: Points<SpinePoint>;
  shin: Points<SpinePoint>;
  foot: readonly [x: number, y: number, turn: number];
}
/**
 * The thigh ends at -24.5,-25.5 and the shin starts at -23.5,-27.5. They turn on joints of their
 * own, and this overlap keeps the knee closed when it bends.
 */
export const NEAR_LEG: Leg = {
  thigh: '-8,-46,25 -17,-35,23 -24.5,-25.5,18',
  shin: '-23.5,-27.5,17 -33,-21,17 -41,-12,13',
  foot: [-42, 0, 0],
};
export const FAR_LEG: Leg = {
  thigh: '12,-48,24 26,-42,23 36,-33,18',
  shin: '37,-34,17 38,-24,16 36,-13,13',
  foot: [36, -4, 0],
};

/**
 * The boot is drawn around its own origin; place moves it to the foot and enlarges it by 1.12.
 */
export const foot = (layer: Layer, { foot }: Leg) =>
  draw_within(layer, place(...foot, 1.12), () => boot(layer, '#6b4028'));

/** Paints the shin in its leather, with two straps and the fur that covers the knee. */
export function shin(layer: Layer, { shin }: Leg) {
  // Takes the first two points of the spine: the knee, and the middle of the shin rather than its
  // end. A spine with fewer than two points would fail here.
  const [[knee_x, knee_y], [x, y]] = read_points(shin);
  paint_piece(layer, tube(shin), {
    material: 'leather',
    colour: '#6b4028',
    roundness: 8,
    relief_height: 3,
    lip: WORN,
  });
  // The offsets set the straps seven units apart. On the near leg, whose middle lies at -21, their
  // centres come to -20.4 and -13.4.
  for (const down of [-1, 6]) {
    const strap = [
      [x - 9, y + down - 2, 4],
      [x, y + down + 1.6, 4],
      [x + 8, y + down - 1, 4],
    ] as const;
    const style = { material: 'leather', colour: '#c08a50', roundness: 1.8, outline: 0.8 } as const;
    paint_piece(layer, tube(strap, 6, false), style);
  }
  // The line sags in the middle, 6 below the knee against 3 at its ends, so the fur hangs around
  // the leg like a cuff.
  const line = [
    [knee_x - 10, knee_y + 3],
    [knee_x - 1, knee_y + 6],
    [knee_x + 9, knee_y + 3],
  ] as const;
  // Comes last, or the leather would lie over the fur.
  fur(layer, [{ line, count: 6, length: 11, width: 8, from: 2, to: 1.1 }], PELT, 9);
}

export const thigh = (layer: Layer, { thigh }: Leg) =>
  paint_piece(layer, tube(thigh), {
    material: 'cloth',
    colour: '#57506a',
    roundness: 10,
    relief_height: 5,
    // The fold follows the thigh's own spine, moved 2 across and 3 down and stripped of its
    // widths; the near thigh's first point -8,-46 becomes -6,-43. A changed thigh takes its fold
    // along.
    relief: (pen) =>
      fold(
        pen,
        read_points(thigh).map(([x, y]) => [x + 2, y + 3] as const),
        3,
      ),
  });

/**
 * Has to be called after the forearm's skin is painted, since it lies on top of it.
 */
function bracer(layer: Layer, points: string) {
  paint_piece(layer, outline(points), {
    material: 'leather',
    colour: '#5c3520',
    roundness: 5,
    lip: WORN,
    outline: 1,
  });
}

export function far_upper_arm(layer: Layer) {
  paint_piece(layer, tube('26,-101,19 37,-97,18 44,-91,13'), {
    ...skin,
    roundness: 9,
    relief_height: 4,
    relief: (pen) => spot(pen, 36, -99, 11, 6, RAISED, 0.8, 0.4),
  });
}

export function far_forearm(layer: Layer) {
  paint_piece(layer, tube('42,-93,14 50,-88,14 55,-86,10'), { ...skin, roundness: 7 });
  bracer(layer, '43,-100 53,-97,1 54,-80,1 43,-81');
}

export function near_upper_arm(layer: Layer) {
  paint_piece(layer, tube('-10,-99,22 -26,-90,21 -36,-78,16'), {
    ...skin,
    roundness: 11,
    relief_height: 5,
    // Relief shapes the muscle by raising and sinking the surface, while paint below only lays
    // colour on it.
    relief: (pen) => {
      spot(pen, -22, -94, 13, 8, RAISED, 0.9, -0.6);
      stroke(pen, '-14,-88 -24,-81 -32,-73', 3, SUNK, 0.8);
    },
    paint: (pen) => {
      stroke(pen, '-30,-104 -22,-94 -12,-86', 4, TEAL, 0.9, [1, 1]);
      stroke(pen, '-37,-98 -28,-87 -19,-80', 3, TEAL, 0.9, [1, 1]);
    },
  });
}

export function near_forearm(layer: Layer) {
  paint_piece(layer, tube('-37,-79,17 -29,-70,18 -18,-65,12'), {
    ...skin,
    roundness: 9,
    relief_height: 4,
    relief: (pen) => stroke(pen, '-36,-82 -28,-74 -18,-68', 4, RAISED, 0.7),
  });
  bracer(layer, '-32,-80 -19,-73,1 -17,-58,1 -29,-59');
  rivet(layer, -24, -71, 1.5, GOLD);
  rivet(layer, -23, -64, 1.5, GOLD);
}

export const far_hand = (layer: Layer) =>
  draw_within(layer, place(52, -80.5, 1.3, 1.08), () => fist(layer, skin));
/**
 * The fist's origin lies 7 units beyond the end of the forearm's spine at -18,-65. It is drawn
 * larger than the far one, 1.16 against 1.08.
 */
export const near_hand = (layer: Layer) =>
  draw_within(layer, place(-11, -65, 1.33, 1.16), () => fist(layer, skin));
