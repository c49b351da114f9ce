// The legs of the horse.

import { darker } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place } from '../../tools/shapes.ts';
import { SUNK, stroke } from '../../tools/strokes.ts';
import { blend, end_at, hide, hoof, round_end, shaggy_fur, short_hair } from '../shared/hide.ts';
import { BRONZE } from '../shared/palette.ts';
import { BAY, COAT_HAIRS, FEATHER, GOLD, LEG_HAIRS, POINTS, RED } from './colours.ts';
import { BODY, dapples } from './horse.ts';

/** Lifts everything above the legs, which is painted 9 units too low. */
export const LIFT = -9;

/**
 * The thigh and the seat. The lower end fades out over the gaskin, and the edge towards the belly keeps a soft crease.
 */
export function thigh(layer: Layer) {
  hide(
    layer,
    '-42,-120 -57,-116.4 -68,-107.4 -73,-96 -72.6,-86 -69.4,-76 -62,-67 -50,-64 -39,-70 -28,-78 -23.4,-87 -25,-99 -31,-112',
    BAY,
    {
      roundness: 22,
      relief_height: 5.5,
      relief_blur: 1.7,
      runs_into: [outline(BODY).map(([x, y]): Point => [x, y + LIFT]), outline(HIND_SHANK)],
      fade: { from: [-46, -82], to: [-57, -65] },
      open_at: [
        [-28, -112, 20],
        [-42, -120, 14],
      ],
      shadow: 0.2,
      ridges: [
        ['-40,-110 -38,-94 -31,-82', 13, 0.5],
        ['-55,-114 -58,-98 -56,-80', 14, 0.6],
        ['-47,-110 -46,-94 -48,-74', 7, -0.75],
        ['-66,-104 -66,-90 -61,-74', 5, -0.6],
        ['-71,-96 -70,-86 -66,-74', 5, 0.4],
        ['-27,-92 -29,-82 -36,-76', 6, 0.5],
      ],
      paint: (pen) => {
        blend(pen, [-50, -111], [-54, -123], darker(BAY, 0.5, '#4a1c26'), 0.3);
        dapples(pen, [-70, -114, -30, -82], 30, 5);
        short_hair(pen, [-75, -122, -22, -60], (x) => 1.9 + (x + 48) * 0.012, COAT_HAIRS, { count: 460 });
      },
    },
  );
}

/**
 * Gaskin, hock, cannon and fetlock in one outline, so that the light runs through them. The parts are cut out of it
 * later.
 */
const HIND_SHANK =
  '-73,-92 -72.4,-85 -69.6,-76 -67.6,-68 -70,-61.4 -76.6,-55 -76,-47.6 -73,-41 -72,-32 -71.6,-24 -73.6,-18 -72,-12 -66,-9 -59,-10 -57.6,-15.5 -60,-21 -62.6,-28 -62.6,-38 -60.4,-46 -55.4,-54 -47.4,-61 -37.4,-67.6 -27.4,-75 -24,-85 -40,-98';

function hind_shank(layer: Layer) {
  hide(layer, HIND_SHANK, BAY, {
    roundness: 7.5,
    relief_height: 4,
    relief_blur: 0.7,
    ridges: [
      ['-40,-74 -52,-64 -62,-54', 9, 0.7],
      ['-56,-78 -61,-68 -68,-58', 5, 0.5],
      ['-50,-76 -58,-65 -68,-54', 3.4, -0.8],
      ['-68,-72 -70,-62 -75,-55', 2.6, 0.8],
      ['-74,-54 -72,-46 -70,-38', 3.6, 0.7],
      ['-63,-52 -62,-46 -64,-40', 5, 0.8],
      ['-69,-52 -67,-46 -68,-40', 2.6, -0.9],
      ['-68,-40 -67.6,-30 -67.6,-21', 2, -1],
      ['-65,-39 -65,-30 -64,-22', 2.2, 0.7],
      ['-62,-19 -60.4,-15 -62,-11', 3, 0.7],
    ],
    paint: (pen) => {
      blend(pen, [-56, -70], [-70, -48], POINTS, 0.95);
      short_hair(pen, [-74, -92, -24, -50], () => 2.3, COAT_HAIRS, { count: 200, length: 5 });
      short_hair(pen, [-78, -50, -56, -8], () => 1.6, LEG_HAIRS, { count: 130, length: 4 });
    },
  });
}

/** Forearm, knee, cannon and fetlock in one outline. */
const FORE_SHANK =
  '22.6,-85 22.8,-77 25,-66 29.4,-57 30.4,-51.4 28.4,-46 29.4,-40 32,-34 31.6,-24 28.4,-18 29.6,-12 35,-9 42,-10 43.8,-15.5 41.6,-21 40.4,-28 40.8,-35 44,-40 45.4,-47 43.4,-53.6 46.4,-63 51.4,-74 53,-83 46,-89 32,-89';

function fore_shank(layer: Layer) {
  hide(layer, FORE_SHANK, BAY, {
    roundness: 7,
    relief_height: 4,
    relief_blur: 0.7,
    ridges: [
      ['45,-80 43,-68 39,-55', 8, 0.7],
      ['30,-78 31,-66 34,-55', 5, 0.5],
      ['36,-80 36,-68 36.4,-56', 3, -0.85],
      ['38,-52 41,-46 38,-41', 6.6, 1],
      ['31,-52 32.6,-46 31,-41', 2.6, -0.9],
      ['41,-40 37,-38 33,-39.4', 1.8, -0.45],
      ['35.4,-38 35.6,-30 35.4,-21', 2, -1],
      ['38.4,-36 38.2,-30 38.4,-22', 2.2, 0.7],
      ['39.6,-19 41.6,-15 40,-11', 3, 0.7],
    ],
    paint: (pen) => {
      blend(pen, [36, -68], [36, -46], POINTS, 0.95);
      short_hair(pen, [20, -100, 56, -50], () => 1.7, COAT_HAIRS, { count: 200, length: 5 });
      short_hair(pen, [28, -52, 46, -8], () => 1.6, LEG_HAIRS, { count: 130, length: 4 });
    },
  });
}

/**
 * The shoulder and the upper arm. The lower end fades out over the forearm; `sooner` fades it higher up, where a raised
 * leg would bare it.
 */
export function shoulder(layer: Layer, sooner = 0) {
  hide(layer, '28,-103 40,-105 51,-102 56,-94 51.6,-76 45,-62 37,-57 29,-61 23.4,-74 20.6,-88 22,-100', BAY, {
    roundness: 16,
    relief_height: 5.5,
    relief_blur: 1.7,
    runs_into: [outline(BODY).map(([x, y]): Point => [x, y + LIFT]), outline(FORE_SHANK)],
    fade: { from: [36, -82 - sooner], to: [36, -65 - sooner * 2.3] },
    open_at: [
      [24, -104, 18],
      [42, -109, 18],
      [57, -97, 12],
    ],
    shadow: 0.15,
    ridges: [
      ['40,-104 48,-92 47,-80', 11, 0.55],
      ['32,-102 37,-90 38,-74', 5, -0.6],
      ['25,-98 28,-86 31,-72', 10, 0.5],
      ['45,-84 41,-76 36,-68', 6, 0.4],
    ],
    paint: (pen) => short_hair(pen, [16, -108, 56, -58], () => 1.9, COAT_HAIRS, { count: 300 }),
  });
}

/** The far foreleg, which is lifted to paw the ground. */
function lifted_shank(layer: Layer) {
  hide(
    layer,
    '34,-96 50,-103 63,-97 74,-90 82,-88 89,-83 90,-75.6 85.6,-69 82.4,-61 80,-53 81.6,-47 78.6,-41 72,-38 66.6,-41.6 66.4,-47.6 69.4,-53 72,-61 73,-68 70,-73 62,-74 52,-74 42,-76',
    BAY,
    {
      roundness: 7.5,
      ridges: [
        ['46,-95 60,-92 74,-84', 9, 0.8],
        ['46,-85 60,-83 72,-79', 3.4, -0.9],
        ['80,-86 86,-80 84,-72', 7, 1],
        ['74,-80 78,-76 77,-70', 2.6, -0.9],
        ['77,-68 75.6,-58 74.4,-48', 2.2, -1],
        ['80.6,-66 78.6,-58 77.6,-48', 2.4, 0.8],
      ],
      paint: (pen) => blend(pen, [56, -90], [80, -74], POINTS, 0.95),
    },
  );
}

/** Long hair around the fetlock, which is at the origin. The ground is at y 15. */
function feathers(layer: Layer) {
  shaggy_fur(
    layer,
    [
      { line: '-6,-4 0,-1 5,-3', count: 6, length: 12, width: 6.6, from: 2.3, to: 0.9 },
      { line: '-4,-9 0,-6 3,-8', count: 5, length: 14, width: 6.6, from: 2.3, to: 1.05 },
      { line: '-2.4,-14 0,-12 1.6,-13', count: 5, length: 13, width: 5, from: 2.1, to: 1.3 },
    ],
    FEATHER,
    { seed: 9, line: 0.25, tips: '#fff6e4' },
  );
}

function foot(layer: Layer, fetlock: Point, turn = 0) {
  draw_within(layer, place(...fetlock, turn, 1.14), () =>
    hoof(layer, { colour: '#7a6660', shoe: '#5c6074' }),
  );
}

/** The middle of the hock, where it is widest, and the direction of the bone below it, in radians. */
const HOCK: readonly [Point, number] = [[-66.6, -51], 1.46];

/**
 * Each bone is cut out of the whole leg, with a round end half its width beyond the joint, so that the light runs on.
 */
export function gaskin(layer: Layer) {
  hind_shank(layer);
  round_end(layer, HOCK[0], HOCK[1], 10.4);
  end_at(layer, [-50, -84], [-46, -96]);
}
export function hind_cannon(layer: Layer) {
  hind_shank(layer);
  round_end(layer, HOCK[0], HOCK[1] + Math.PI, 10.4);
  draw_within(layer, place(-65, -15), () => feathers(layer));
}
export const hind_hoof = (layer: Layer) => foot(layer, [-65, -15]);

export function forearm(layer: Layer) {
  fore_shank(layer);
  round_end(layer, [37, -46], 1.6, 8.2);
}
export function fore_cannon(layer: Layer) {
  fore_shank(layer);
  round_end(layer, [37, -46], 1.6 + Math.PI, 8.2);
  draw_within(layer, place(36, -15), () => feathers(layer));
}
export const fore_hoof = (layer: Layer) => foot(layer, [36, -15]);

export function lifted_forearm(layer: Layer) {
  lifted_shank(layer);
  round_end(layer, [81, -78], 1.85, 9);
}
export function lifted_cannon(layer: Layer) {
  lifted_shank(layer);
  round_end(layer, [81, -78], 3.6, 9);
  round_end(layer, [81, -78], 5, 9);
  draw_within(layer, place(73, -44, 0.4), () => feathers(layer));
}
export const lifted_hoof = (layer: Layer) => foot(layer, [73, -44], 0.5);

/** A band around the cannon of a hind leg: red cloth, or bronze with better equipment. */
export function leg_band(layer: Layer, plated: boolean) {
  paint_piece(layer, outline('-75,-46,1 -68,-44 -60,-47,1 -61,-26,1 -67,-24 -73,-26,1'), {
    material: plated ? 'metal' : 'cloth',
    colour: plated ? BRONZE : RED,
    roundness: 6,
    outline: 1,
    relief_height: 2.4,
    relief: (pen) => {
      for (const y of [-42, -37, -32, -27])
        stroke(pen, `-77,${y} -68,${y + 2} -58,${y - 1}`, 1.4, SUNK, 1, [1, 1]);
    },
    paint: (pen) => stroke(pen, '-76,-44 -68,-42 -59,-45', 2, GOLD, 1, [1, 1]),
  });
}
