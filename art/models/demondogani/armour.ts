// What the hound wears on back and paws: by nature a ridge of horn, at better levels plates of bronze or black steel.
import { darker } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { RAISED, stroke } from '../../tools/strokes.ts';
import { thorn } from '../shared/details.ts';
import type { Leg } from './legs.ts';

/**
 * Indexed by level. The `as const` keeps the keys as 1 and 2, matching the type that `plate`,
 * `saddle` and `cuff` accept.
 */
const METAL = { 1: '#b87a3c', 2: '#5a5468' } as const;

/**
 * The common look of saddle and cuff. Callers spread it and add their own relief; the saddle asks
 * for a roundness of 9, the cuff keeps 7.
 */
const plate = (level: 1 | 2, roundness = 7): PieceStyle => ({
  material: 'metal',
  colour: METAL[level],
  roundness,
  outline: 1.2,
  outline_colour: '#1c0e14',
  lip: { width: 1, opacity: 0.5, colour: level === 1 ? '#ffe0a0' : '#e8e0ff' },
});

/** The plates of horn that his spikes grow from. */
export function ridge(layer: Layer) {
  // x, y, turn and size of each plate. They stand 13 to 15 apart but are about 20 wide, so each
  // overlaps the one before it.
  for (const [x, y, turn, size] of [
    [-2, -104, -0.02, 0.8],
    [11, -108, -0.3, 0.9],
    [25, -114, -0.34, 1],
    [40, -118, -0.2, 1.05],
  ] as const)
    draw_within(layer, place(x, y, turn, size), () =>
      paint_piece(layer, outline('-10,-4,1 -2,-7 8,-5,1 10,3 4,9,1 -4,5 -10,4'), {
        material: 'bone',
        colour: '#6a4a46',
        roundness: 6,
        outline: 1.1,
        outline_colour: '#1c0e14',
        relief_height: 3,
        relief: (pen) => stroke(pen, '-6,-4 2,0 5,7', 3, RAISED, 0.9),
      }),
    );
}

/** Plates that overlap like a crab's. Those of black steel have spikes where a rider might sit. */
export function saddle(layer: Layer, level: 1 | 2) {
  // y grows downwards, so the plates of level 2 reach 16 units further down the flanks.
  const low = level === 1 ? -84 : -68;
  // Each plate spans x - 9 to x + 13, which is 22 units at a spacing of 16, so it covers 6 units
  // of the one before. The list of tops below needs one entry for each x.
  for (const [index, x] of [-14, 2, 18, 34].entries()) {
    const top = [-103, -106, -112, -118][index];
    // The spike is painted before its plate, whose upper edge then hides the foot of the thorn.
    if (level === 2)
      thorn(layer, `${x},${top + 3} ${x - 6},${top - 14} ${x - 16},${top - 26}`, 11, '#d8dce8');
    paint_piece(
      layer,
      outline([
        [x - 9, top + 1, 1],
        [x + 4, top - 4],
        [x + 11, top - 3, 1],
        [x + 13, (top + low) / 2],
        [x + 9, low + 4],
        [x + 1, low + 9, 1],
        [x - 8, low],
        [x - 6, (top + low) / 2],
      ]),
      {
        ...plate(level, 9),
        relief_height: 4,
        // Raises a rib down the right side, the edge that the next plate partly covers. For the
        // first plate at level 1, its middle point is at y = (-103 - 84) / 2 = -93.5.
        relief: (pen) =>
          stroke(pen, `${x + 8},${top} ${x + 9},${(top + low) / 2} ${x + 3},${low + 5}`, 3, RAISED, 1),
        paint: (pen) =>
          stroke(
            pen,
            `${x - 9},${low} ${x + 1},${low + 7} ${x + 10},${low + 2}`,
            3.4,
            level === 1 ? darker(METAL[1], 0.5) : '#ff7a2a',
            0.9,
            [1, 1],
          ),
      },
    );
  }
}

/** A cuff above the paw. */
export function cuff(layer: Layer, { joint: [x, y], paw: [px, py] }: Leg, level: 1 | 2) {
  // A point 40% of the way from joint to paw: a joint at (0,-40) and a paw at (10,0) would give
  // (4,-24).
  const [mx, my] = [x * 0.6 + px * 0.4, y * 0.6 + py * 0.4];
  // The factor `side` mirrors one thorn to the left and right. Both start 5 units from the middle,
  // inside the tube that is painted next, so their feet are hidden.
  if (level === 2)
    for (const side of [-1, 1])
      thorn(
        layer,
        `${mx + 5 * side},${my} ${mx + 12 * side},${my - 4} ${mx + 17 * side},${my - 13}`,
        7,
        '#d8dce8',
      );
  // Runs from 4 below the joint to 14 above the paw, so the paw has to lie more than 18 below the
  // joint or the tube would double back.
  paint_piece(layer, tube(`${x + 1},${y + 4},16 ${mx + 1},${my + 4},14 ${px},${py - 14},17`, 8, false), {
    ...plate(level),
    relief_height: 2.4,
    // Three raised bands, 6 units apart, each sagging 3 units in the middle so that the cuff looks
    // round.
    relief: (pen) => {
      for (const down of [0, 6, 12])
        stroke(
          pen,
          `${mx - 12},${my - 3 + down} ${mx},${my + down} ${mx + 13},${my - 3 + down}`,
          2,
          RAISED,
          1,
          [1, 1],
        );
    },
  });
}
