// The centaur's arms, and the plates on his shoulder.

import { draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place, tube } from '../../tools/shapes.ts';
import { SUNK, spot, stroke } from '../../tools/strokes.ts';
import { fingers, palm, thumb } from '../shared/hands.ts';
import { muscles } from '../shared/hide.ts';
import { BRONZE, HAND, SKIN } from './colours.ts';

/**
 * Draws the bare skin of each of the four arm segments. The spine lists points as x, y and width,
 * so one string sets both the line of the limb and its taper. The ridges go into the relief, not
 * into the colour. `open_at` holds circles at a joint: the near upper arm has one beside its elbow
 * end, the far forearm one beside its elbow start.
 */
function arm_piece(
  layer: Layer,
  spine: string,
  ridges: readonly (readonly [string, number, number])[],
  roundness = 8,
  open_at: PieceStyle['open_at'] = [],
) {
  paint_piece(layer, tube(spine), {
    material: 'skin',
    colour: SKIN,
    open_at,
    roundness,
    relief_height: 4,
    relief_blur: 0.8,
    relief: (pen) => muscles(pen, ridges),
  });
}

/**
 * Must follow `arm_piece`, since the leather hides the skin beneath it. The straps come last and
 * are separate metal pieces, so they lie on the leather.
 */
function bracer(layer: Layer, spine: string, straps: readonly string[]) {
  paint_piece(layer, tube(spine, 10, false), {
    material: 'leather',
    colour: '#6e3c26',
    roundness: 6,
    relief_height: 2,
    lip: { width: 0.9, opacity: 0.4, colour: '#ffd0a0' },
  });
  for (const strap of straps)
    paint_piece(layer, tube(strap), { material: 'metal', colour: BRONZE, roundness: 1.6, outline: 0.8 });
}

export function near_forearm(layer: Layer) {
  // The spine starts at -20,-150, the very point where the one in `near_upper_arm` ends, with
  // nearly the same width (15 against 14.6). Move one and the elbow breaks.
  arm_piece(
    layer,
    '-20,-150,15 -25,-138,15 -25,-124,10',
    [
      ['-24,-150 -29,-138 -27,-126', 5, 0.6],
      ['-18,-146 -21,-136 -22,-126', 3, -0.5],
    ],
    7,
  );
  bracer(layer, '-24.6,-142,16 -25.6,-133,14.6 -25,-124,11.6', [
    '-32.6,-140,2.8 -25,-138.6,3 -17,-141,2.8',
    '-31,-126,2.6 -25,-124.6,2.8 -19,-126,2.6',
  ]);
  draw_within(layer, place(-25, -117, 0.6, 1.05), () => {
    palm(layer, HAND);
    fingers(layer, HAND);
    thumb(layer, HAND);
  });
}

export function near_upper_arm(layer: Layer) {
  arm_piece(
    layer,
    '12,-163,23 -4,-158,19.6 -20,-150,14.6',
    [
      ['14,-170 -2,-165 -14,-156', 9, 0.7],
      ['8,-157 -6,-153 -16,-148', 6, 0.4],
      ['10,-163 -4,-158 -14,-152', 2.4, -0.8],
    ],
    10,
    [[-22, -148, 11]],
  );
  lamellar(layer);
}

const PLATES = 11;
/** Lacquered plates in a circle around a bronze boss, so that the shoulder looks the same however the arm is lifted. */
function lamellar(layer: Layer) {
  draw_within(layer, place(12, -163), () => {
    // The outer ring comes first, so that the inner one overlaps it like scales. Plates reach from
    // y -4 to y 9, so the outer ring covers radii 7.0 to 18.7 and the inner 2.4 to 12.8. The boss,
    // of radius 7.6, hides the inner ends.
    for (const [reach, size] of [
      [10.6, 0.9],
      [5.6, 0.8],
    ]) {
      for (let plate = 0; plate < PLATES; plate++) {
        // Angles run clockwise from the top. Plate 0 of the outer ring gets 10.6 / 11 of a turn,
        // which puts it at about -2.4,-10.3, just left of the top.
        const turn = ((plate + reach) / PLATES) * Math.PI * 2;
        // The extra half turn points the long end of the plate, at y 9, away from the boss.
        draw_within(layer, place(Math.sin(turn) * reach, -Math.cos(turn) * reach, turn + Math.PI, size), () =>
          paint_piece(layer, outline('-4.4,-4,1 4.4,-4,1 5,6 2.8,9 -2.8,9 -5,6'), {
            material: 'leather',
            colour: plate % 2 ? '#a03a26' : '#b0452c',
            roundness: 3,
            outline: 0.8,
            gloss: 0.5,
            lip: { width: 0.8, opacity: 0.5, colour: '#ffc0a0' },
            paint: (pen) => {
              spot(pen, 0, 6, 1.5, 1.5, '#ffd890', 1);
              stroke(pen, '-4,8.4 0,9.4 4,8.4', 1, BRONZE, 0.9, [1, 1]);
            },
          }),
        );
      }
    }
    paint_piece(layer, ellipse(0, 0, 7.6), {
      material: 'metal',
      colour: BRONZE,
      roundness: 8,
      lip: { width: 0.9, opacity: 0.5 },
      relief_height: 2,
      relief: (pen) => {
        for (const radius of [2.4, 5.2]) stroke(pen, ellipse(0, 0, radius), 1.2, SUNK, 0.9, [1, 1]);
      },
    });
  });
}

export const far_upper_arm = (layer: Layer) =>
  arm_piece(layer, '54,-164,19 64,-157,17 74,-154,13.6', [['54,-170 66,-163 74,-160', 7, 0.6]], 8);

export function far_forearm(layer: Layer) {
  arm_piece(layer, '72,-154,14 82,-157,13.4 91,-158,9.6', [['72,-158 82,-161 90,-161', 4, 0.5]], 7, [
    [68, -152, 12],
  ]);
  bracer(layer, '74,-155,15 82,-157,14.4 89,-158,11.4', [
    '76,-163,2.6 77.4,-156,2.8 76,-148,2.6',
    '87,-164,2.4 88.4,-158,2.6 87,-152,2.4',
  ]);
  // Only the palm belongs here. `far_fingers` repeats this placement exactly, so a layer painted
  // between the two appears to be held in the hand.
  draw_within(layer, place(93, -158, 0.12, 0.94), () => palm(layer, HAND));
}

export const far_fingers = (layer: Layer) =>
  draw_within(layer, place(93, -158, 0.12, 0.94), () => {
    fingers(layer, HAND);
    thumb(layer, HAND);
  });
