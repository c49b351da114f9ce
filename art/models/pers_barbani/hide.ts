// The hide of a bear down the barbarian's back, its head on his shoulder.

import { mix } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { layered_noise } from '../../tools/random.ts';
import { ellipse, outline } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { hairy, type Lie, pelt } from '../shared/pelt.ts';

/**
 * The two ends of the mix for back, ears and head, so that they look like one animal.
 */
const BEAR = { dark: '#38261f', light: '#80583a' };

/**
 * Each entry is a place and the direction of the hair there. The list goes both to the ragged edge
 * and to the hair inside, so that the two agree.
 */
const HIDE_LIE: Lie = [
  [-10, -140, 140],
  [-40, -110, 120],
  [-60, -80, 112],
  [-20, -80, 95],
];

/** The hide hangs from both shoulders and flies a little. */
export function hide(layer: Layer) {
  // Given in the figure's own coordinates, while bear_head draws around an origin of its own.
  const back = outline(
    '4,-150 -18,-150 -36,-140 -50,-118 -66,-96 -84,-80 -80,-66 -62,-62 -46,-54 -30,-56 -16,-64 0,-100',
  );
  pelt(layer, hairy(back, HIDE_LIE, 12, 9, 4), {
    lie: HIDE_LIE,
    // Lighter towards the flying end on the left. With a noise of 0.5, x -30 gives 0.25 and x -75
    // gives 0.75, while x 0 falls below zero and is held at the dark colour. The noise is
    // stretched along y, so the patches are longer than wide.
    colour_at: (x, y) =>
      mix(
        BEAR.dark,
        BEAR.light,
        Math.min(1, Math.max(0, 0.25 - (x + 30) / 90 + layered_noise(x / 9, y / 14) * 0.6 - 0.3)),
      ),
    lock: [24, 8],
    roundness: 13,
    shag: 0.85,
    outline: 1.3,
  });
}

/** The head of the bear whose hide he wears lies on his shoulder. */
export function bear_head(layer: Layer) {
  // The hair runs from the muzzle on the left back over the skull.
  const lie: Lie = [
    [-20, 0, 10],
    [0, -6, 0],
    [16, -4, 20],
    [10, 8, 40],
    [-14, 8, 25],
  ];
  // The ears are painted before the head, whose fur then covers their roots.
  for (const [x, y, size] of [
    [15, -15, 0.95],
    [1, -16, 1.1],
  ] as const) {
    // Gives the furry ear and its dark inside one centre and one shape: at size 1.1, 6.4 becomes
    // 7.04 across and about 7.4 high, measured from the centre.
    const ear = (half: number) => ellipse(x, y, half * size, half * size * 1.05);
    pelt(layer, hairy(ear(6.4), [[x, y, -70]], 2, 3), {
      lie: [[x, y, -60]],
      colour_at: () => mix(BEAR.dark, BEAR.light, 0.6),
      lock: [6, 3],
      roundness: 4,
      outline: 1.1,
      glaze: (pen) => fill(pen, ear(3.4), '#20110e', 0.85),
    });
  }
  pelt(
    layer,
    hairy(
      outline('-28,1 -24,-5 -15,-7 -9,-13 2,-16 14,-14 23,-5 24,6 14,12 2,10 -8,9.6 -20,10 -28,7'),
      lie,
      6,
      5,
      3,
      [[-22, 2, 13]],
    ),
    {
      lie,
      // Left of x -11 is the muzzle. Its 1.15 asks for slightly more than the full light colour,
      // to set it off from the skull.
      colour_at: (x) => mix(BEAR.dark, BEAR.light, x < -11 ? 1.15 : 0.5),
      lock: [8, 4],
      roundness: 9,
      shag: 0.6,
      outline: 1.2,
      form: (pen) => {
        stroke(pen, '-12,-8 -6,-4 2,-6', 5, RAISED, 0.7);
        stroke(pen, '-26,6 -14,4 -4,7', 2, SUNK, 0.7);
      },
    },
  );
  // The line of the mouth lies below the teeth, which hang from it.
  draw_on(layer, (pen) => stroke(pen, '-26,7 -20,9 -12,9.4 -2,8', 3, '#2a0d12', 1, [0.4, 0.2]));
  // Long fangs at both ends, short teeth between. Each is a triangle 4 wide with its tip 0.6 to
  // the right: the first goes from y 7 to 16.
  for (const [x, y, long] of [
    [-22, 7, 9],
    [-16.6, 8, 5],
    [-12, 8.4, 5],
    [-6.6, 8.4, 8],
  ] as const)
    paint_piece(
      layer,
      outline([
        [x - 2, y, 1],
        [x + 2, y, 1],
        [x + 0.6, y + long, 1],
      ]),
      { material: 'bone', colour: '#efe2c2', roundness: 2, outline: 0.8 },
    );
  paint_piece(layer, outline('-30,1 -27,-4 -22,-4 -21,0 -25,3 -29,4'), {
    material: 'leather',
    colour: '#1e1416',
    roundness: 3,
    gloss: 0.9,
    outline: 0.8,
  });
  // The dark socket first, then the slit of the eye, and the heavy brow last, which shades it from
  // above.
  draw_on(layer, (pen) => {
    spot(pen, -6, -3, 6, 4, '#140a0c', 0.9);
    stroke(pen, '-9.6,-3.4 -6,-1.6 -2.4,-3.6', 1.5, '#e8b04a', 0.95, [0.3, 0.3]);
    stroke(pen, '-11,-6 -6,-4.6 -1,-7', 2.2, '#22130f', 0.95, [0.4, 0.4]);
  });
}
