// The hound's neck, and the collar with what is left of a chain.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { combine, ellipse, outline, place, tube } from '../../tools/shapes.ts';
import { type Pen, RAISED, spot, stroke } from '../../tools/strokes.ts';
import { crust } from './crust.ts';
import { spikes } from './horns.ts';

/** By level: the metal, and the colour, length and width of its spikes. */
const COLLARS = [
  { metal: '#b87a3c', spike: '#8f96a6', long: 1, width: 1 },
  { metal: '#d8a03c', spike: '#c8d2e4', long: 1.35, width: 1.1 },
  { metal: '#4c4658', spike: '#e8ecf6', long: 1.7, width: 1.25 },
] as const;

/**
 * The hackles come first, so the hide covers their roots. Their angles, between 180 and 270
 * degrees, make them point up and backwards.
 */
export function neck(layer: Layer) {
  spikes(layer, [
    [44, -119, 29, 232],
    [58, -120, 28, 240],
    [71, -118, 24, 250],
  ]);
  crust(layer, outline('38,-116 52,-123 74,-120 94,-106 102,-86 98,-64 86,-50 68,-45 50,-52 40,-70 34,-92'), {
    size: 14,
    stretch: 1.6,
    turn: 0.9,
    // Cold at -0.3 down to y = -100, then warmer by 0.7 for every 50 units: 0.05 at -75 and 0.4 at
    // -50, with 0.1 more beyond x = 80. Without the maximum the top would grow colder still.
    heat: (x, y) => -0.3 + Math.max(0, (y + 100) / 50) * 0.7 + (x > 80 ? 0.1 : 0),
    roundness: 24,
    bulge: 0.85,
    seed: 6,
    outline: 1.2,
    open_at: [[36, -92, 26]],
  });
}

/** Runes that glow in the black steel. */
function runes(pen: Pen) {
  for (const sign of ['41,-107 45,-102 40,-101', '36,-86 41,-84 36,-80', '42,-66 46,-63 43,-59']) {
    // The wide orange stroke has to come first, as the thin pale one lies on it and makes the sign
    // look hot in the middle.
    stroke(pen, sign, 4, '#ff5a12', 0.7, [1, 1]);
    stroke(pen, sign, 1.6, '#ffe08a', 1, [1, 1]);
  }
}

/** Metal around the neck, spikes on it, and what is left of a chain. */
export function collar(layer: Layer, level: 0 | 1 | 2) {
  // The level picks a row of COLLARS, and level 2 also gets the runes.
  const { metal, spike, long, width } = COLLARS[level];
  paint_piece(layer, tube('52,-126,12 42,-108,14 38,-86,15 43,-64,14 56,-46,12', 10, false), {
    material: 'metal',
    colour: metal,
    roundness: 6.5,
    outline: 1.3,
    relief_height: 2,
    lip: { width: 1, opacity: 0.5, colour: '#ffe0a0' },
    shadow: 0.5,
    shadow_blur: 2.4,
    relief: (pen) => {
      // Two raised rims, about 5 units to either side of the tube's middle line; they must be
      // moved with it.
      stroke(pen, '47,-127 37,-109 32.6,-86 38,-62 52,-42', 1.8, RAISED, 0.9, [1, 1]);
      stroke(pen, '57,-125 47,-107 43.4,-86 48,-66 60,-50', 1.8, RAISED, 0.9, [1, 1]);
    },
    paint: (pen) => {
      for (const [x, y] of [
        [41, -98],
        [40, -74],
        [49, -55],
      ] as const)
        spot(pen, x, y, 7, 6, '#5c2a1c', 0.6);
    },
    ...(level === 2 && { glaze: runes }),
  });
  // The last number shortens the two lower spikes. At level 2 they get 1.7 * 0.45 = 0.765 of the
  // drawn length, so their tips reach about 17 units instead of 37.
  for (const [x, y, degrees, share] of [
    [44, -113, 215, 1],
    [39, -94, 195, 1],
    [42, -73, 176, 0.45],
    [49, -56, 150, 0.45],
  ] as const) {
    draw_within(
      layer,
      combine(place(x, y, (degrees * Math.PI) / 180), [long * share, 0, 0, width, 0, 0]),
      () =>
        paint_piece(layer, outline('-2,-6.4 3,-5.6 12,-2.6 22,0,1 12,2.6 3,5.6 -2,6.4 -4,0'), {
          material: 'metal',
          colour: spike,
          roundness: 5,
          outline: 1,
          lip: { width: 0.7, opacity: 0.5 },
          edge_softness: 0.1,
        }),
    );
  }
  // The first link shows its hole, the second is seen from the edge. They overlap a little, so the
  // later one seems to hang in the first.
  for (const [x, y, turn, is_open] of [
    [57, -45, 0.15, true],
    [58.5, -36, 0.1, false],
  ] as const) {
    draw_within(layer, place(x, y, turn), () =>
      paint_piece(layer, is_open ? ellipse(0, 0, 4.6, 6.2) : ellipse(0, 0, 1.9, 5.6), {
        material: 'rust',
        colour: '#6f6a78',
        roundness: 1.9,
        outline: 0.9,
        shadow: 0.4,
        ...(is_open && { holes: [ellipse(0, 0, 1.9, 3.4)] }),
      }),
    );
  }
}
