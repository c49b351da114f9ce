// The bill, and the hands on its pole.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { fist_on_pole } from '../shared/hands.ts';
import { along } from '../shared/limbs.ts';
import { BLUE, BRASS, CREAM, SKIN, STEEL } from './colours.ts';
import { FAR_HAND, HAND } from './joints.ts';

/** Draws along the pole: x is 0 at the near hand and grows towards the point. */
const on_pole = (layer: Layer, draw: (length: number) => void) => along(layer, HAND, FAR_HAND, draw);

/** Levels 0 to 2: a worn bill, a sharpened one, and the halberd of the guard. */
const BLADES = [
  {
    shape:
      '106,-3.4,1 120,-5,1 125,-8 127,-20,1 133,-7 141,-5.4,1 170,-1.4,1 144,4.6,1 147,12 157,20,1 144,23 133,17.6 121,16.4 112,11,1 106,3.6,1',
    edge: '112,11,1 121,16.4 133,17.6 144,23 157,20,1 146,17 134,12.4 122,11',
    steel: '#a9b2c0',
    rings: '#5d6880',
    rust: 0.8,
  },
  {
    shape:
      '106,-3.4,1 120,-5,1 124,-9 124,-24,1 133,-8 141,-5.4,1 171,-1.4,1 145,4.6,1 148,13 159,21,1 145,25 133,20 121,18 111,12,1 106,3.6,1',
    edge: '111,12,1 121,18 133,20 145,25 159,21,1 146,18 134,14 122,12',
    steel: '#c6d2e4',
    rings: BRASS,
    rust: 0,
  },
  {
    shape:
      '106,-3.4,1 119,-4.4,1 121,-14 115,-25,1 128,-22 135,-10 141,-5,1 172,-1,1 142,4.6,1 141,13 151,28,1 138,31 122,31 108,27,1 117,13 113,4,1',
    edge: '108,27,1 122,31 138,31 151,28,1 138,26 122,26',
    steel: '#d6e0f0',
    rings: BRASS,
    rust: 0,
  },
] as const;

/** The weapon, with the fingers of the far hand around it. */
export function weapon(layer: Layer, level: 0 | 1 | 2) {
  const { shape, edge, steel, rings, rust } = BLADES[level];
  on_pole(layer, (far) => {
    paint_piece(layer, tube('-66,0,5.6 0,0.6,6.2 60,-0.4,6 116,0,5.6'), {
      material: 'wood',
      colour: '#94683c',
      roundness: 3,
      outline: 1.1,
      relief_height: 1.4,
      relief: (pen) => {
        stroke(pen, '-50,-1 0,0 60,-1.4 112,-0.6', 0.8, SUNK, 0.8, [1, 1]);
        stroke(pen, '-20,1.4 30,1 90,1.4', 0.8, SUNK, 0.7);
      },
    });
    paint_piece(layer, tube('-68,0,6.6 -59,0,7.4', 8, false), {
      material: 'metal',
      colour: STEEL,
      roundness: 3.2,
    });
    // A strip of cloth in his lord's colours, knotted below the blade.
    for (const [tail, colour] of [
      ['92,2 99,3 103,16 99,30 104,44,1 98,41 93,47,1 92,30 94,16', CREAM],
      ['88,1 96,1 97,12 90,24 92,38,1 86,33 80,37,1 83,22 88,12', BLUE],
    ] as const)
      paint_piece(layer, outline(tail), {
        material: 'cloth',
        colour,
        roundness: 3.4,
        relief_height: 4.6,
        relief: (pen) => {
          stroke(pen, '90,4 93,16 86,34', 2, SUNK, 0.9, [0.6, 1]);
          stroke(pen, '97,4 99,16 96,42', 2, SUNK, 0.9, [0.6, 1]);
        },
      });
    paint_piece(layer, tube('89,-4,6 91,0,7.4 89.6,5,6'), {
      material: 'cloth',
      colour: BLUE,
      roundness: 3,
      outline: 1,
    });
    paint_piece(layer, outline(shape), {
      material: 'metal',
      colour: steel,
      roundness: 5,
      bulge: 0.7,
      edge_softness: 0.06,
      outline: 1.2,
      lip: { width: 1, opacity: 0.7 },
      relief_height: 2,
      relief: (pen) => stroke(pen, '108,0 128,0 168,-1.4', 3, RAISED, 0.9, [1, 0.4]),
      paint: (pen) => {
        fill(pen, outline(edge), '#f2f6ff');
        for (const x of [118, 126, 133]) stroke(pen, `${x},4 ${x + 3},9`, 0.8, '#5b6680', 0.8);
        spot(pen, 112, 4, 9, 8, '#7a4a34', 0.5);
        if (rust)
          for (const [x, y] of [
            [128, 8],
            [140, 14],
            [150, 0],
          ])
            spot(pen, x, y, 7, 5, '#7a4a34', rust);
        if (level === 2) stroke(pen, '116,20 126,12 138,20', 2.2, BRASS, 1, [1, 1]);
      },
    });
    for (const x of [102, 110])
      paint_piece(layer, tube(`${x},-4,3.6 ${x + 0.6},0,4 ${x},4,3.6`), {
        material: 'metal',
        colour: rings,
        roundness: 1.8,
        outline: 0.8,
      });
    draw_within(layer, place(far, 0), () => fist_on_pole(layer, SKIN, 'skin', 0.92, true));
  });
}

export const near_hand = (layer: Layer) => on_pole(layer, () => fist_on_pole(layer, SKIN, 'skin'));
