// The crossbow: at rest, and in eleven pictures from the slack string to the bolt on its way.

import { FACTIONS } from '../../tools/factions.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, tube } from '../../tools/shapes.ts';
import { fill, fold, RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { BRASS, STEEL } from '../shared/palette.ts';

export interface Stage {
  /**
   * How far the string is drawn, from 0 to 1. Just after the shot it is a little below 0: the string still trembles.
   */
  drawn: number;
  /** How far the bolt has slid into its place, from 0 to 1. */
  bolt?: number;
}

const PROD_AT = 46;
/** x of the string on the stock, slack and drawn. */
const SLACK = 31;
const DRAWN = 6;
const AXIS = -6;

/** Paints the crossbow. The stock lies along x, with the hand at the origin. */
export function crossbow(layer: Layer, { drawn, bolt }: Stage) {
  const far_tip: Point = [PROD_AT - 8 - drawn * 7, AXIS - 24 + drawn * 1.5];
  const near_tip: Point = [PROD_AT - 12 - drawn * 7, AXIS + 23.4 - drawn * 1.5];
  const string_at: Point = [SLACK + (DRAWN - SLACK) * drawn, AXIS - 3];
  const string = (from: Point) =>
    draw_on(layer, (pen) => {
      stroke(pen, [from, string_at], 2.6, '#33261f', 1, [1, 1]);
      stroke(pen, [from, string_at], 1.5, '#efe4ca', 1, [1, 1]);
    });
  const prod = (tip: Point, bend: number) =>
    paint_piece(
      layer,
      tube([
        [PROD_AT, AXIS, 7],
        [PROD_AT + 2 - drawn * 2, (AXIS + tip[1]) / 2 + bend, 6],
        [tip[0], tip[1], 3],
      ]),
      { material: 'metal', colour: STEEL, roundness: 3, outline: 1.1, lip: { width: 0.8, opacity: 0.5 } },
    );

  prod(far_tip, -1);
  string(far_tip);
  paint_piece(
    layer,
    outline('-17.6,-12,1 -4,-10.4 14,-10 54,-10,1 55,-3,1 20,-2.4 4,-1 -8,3 -17.6,5,1 -18.4,-4'),
    {
      material: 'wood',
      colour: '#7a4e2c',
      roundness: 4.4,
      outline: 1.15,
      lip: { width: 0.9, opacity: 0.45, colour: '#ffd8a0' },
      relief_height: 2,
      relief: (pen) => {
        stroke(pen, '-16,-6 4,-6 56,-6', 1, SUNK, 0.8, [1, 1]);
        fold(pen, '-14,-1 -8,-3 0,-4', 1.4);
      },
      paint: (pen) => stroke(pen, '14,-9.4 57,-9.4', 1.6, '#c8a068', 0.8, [1, 1]),
    },
  );
  // Stirrup, trigger and nut.
  paint_piece(layer, outline('52,-12 58.4,-11 58.4,-1 52,-1'), {
    material: 'rust',
    colour: '#6f6a72',
    roundness: 2,
    outline: 1,
    holes: [outline('54,-9.4 56.8,-9 56.8,-3.4 54,-3.4')],
  });
  paint_piece(layer, tube('6,-3,2.6 -1,3,2.4 -8,6,2'), {
    material: 'rust',
    colour: '#6f6a72',
    roundness: 1.2,
    outline: 0.8,
  });
  paint_piece(layer, ellipse(DRAWN - 1, AXIS - 4, 3, 2.6), {
    material: 'metal',
    colour: BRASS,
    roundness: 2,
    outline: 0.8,
  });
  if (bolt !== undefined) lay_bolt(layer, bolt);
  string(near_tip);
  prod(near_tip, 1);
  paint_piece(layer, outline('42,-12,1 50,-12,1 50,0,1 42,0,1'), {
    material: 'leather',
    colour: '#8c2a2c',
    roundness: 3,
    outline: 0.9,
    relief_height: 2,
    relief: (pen) => {
      stroke(pen, '42,-11 50,-1', 1.4, RAISED, 0.9, [1, 1]);
      stroke(pen, '50,-11 42,-1', 1.4, RAISED, 0.9, [1, 1]);
    },
  });
}

function lay_bolt(layer: Layer, laid: number) {
  const x = DRAWN + 2 - (1 - laid) * 26;
  const y = AXIS - 4.6 - (1 - laid) * 3;
  paint_piece(
    layer,
    tube([
      [x, y, 2.2],
      [x + 62, y, 2.2],
    ]),
    { material: 'wood', colour: '#d8b478', roundness: 1, outline: 0.8 },
  );
  paint_piece(
    layer,
    outline([
      [x + 60, y - 3, 1],
      [x + 72, y, 1],
      [x + 60, y + 3, 1],
    ]),
    {
      material: 'metal',
      colour: '#aab6c8',
      roundness: 2,
      outline: 0.8,
    },
  );
  draw_on(layer, (pen) =>
    fill(
      pen,
      outline([
        [x + 2, y, 1],
        [x + 5, y - 3.2, 1],
        [x + 14, y - 2.6, 1],
        [x + 16, y, 1],
      ]),
      FACTIONS.necromancer.second,
    ),
  );
}

/** One stage for each picture, from picture 33 on: the crossbow is spanned, loaded and shot. */
export const STAGES: readonly Stage[] = [
  { drawn: 0.2 },
  { drawn: 0.45 },
  { drawn: 0.7 },
  { drawn: 0.9 },
  { drawn: 1 },
  { drawn: 1, bolt: 0.08 },
  { drawn: 1, bolt: 0.42 },
  { drawn: 1, bolt: 0.7 },
  { drawn: 1, bolt: 1 },
  { drawn: -0.12 },
  { drawn: 0.08 },
];
