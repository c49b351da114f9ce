// A bare belly between a plate above and leather below.
import { darker } from '../../tools/colour.ts';
import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { outline, turn_around } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { furrow, muscle, piece, rows, skin, weather } from '../shared/greenskin.ts';
import { plate, STEEL, wear } from '../shared/ironwork.ts';
import { NEAR_SHOULDER } from './body.ts';
import { HIDE, type Level, PLATES } from './colours.ts';

/** Paints the neck and the hump behind the breastplate. */
export function hump(layer: Layer) {
  piece(layer, '-24,-126 -22,-146 -8,-157 12,-158 28,-151 36,-138 36,-118 6,-110 -18,-114', {
    ...skin(HIDE),
    roundness: 15,
    relief_height: 5,
    relief: (pen) => muscle(pen, '-14,-140 4,-152 24,-146', 12),
    paint: (pen) => spot(pen, -2, -150, 18, 8, HIDE.light, 0.6),
  });
}

function belly(layer: Layer) {
  piece(
    layer,
    '-31,-124 -26,-134 -10,-138 12,-140 30,-138 42,-132 44,-120 50,-106 56,-92 53,-78 42,-68 16,-64 -10,-66 -28,-74 -35,-92 -35,-112',
    {
      ...skin(HIDE),
      roundness: 24,
      relief_height: 8,
      relief_blur: 1.4,
      relief: (pen) => {
        spot(pen, 18, -94, 34, 22, RAISED, 0.8);
        spot(pen, 36, -84, 4, 5, SUNK, 1);
        furrow(pen, '-32,-100 -20,-92 -16,-80', 3, 0.6);
        furrow(pen, '-33,-88 -24,-82 -22,-74', 2.6, 0.6);
        furrow(pen, '30,-90 36,-93 43,-90', 1.8, 0.7);
      },
      paint: (pen) => {
        spot(pen, 10, -100, 26, 12, HIDE.light, 0.65);
        spot(pen, 36, -84, 3.6, 4.4, '#2c2c34', 0.95);
        spot(pen, 40, -74, 26, 9, darker(HIDE.colour, 0.45), 0.6);
        spot(pen, 4, -110, 40, 8, '#23283a', 0.6);
        weather(pen, [-26, -104, 46, -72], HIDE, 30, 5);
        // A sewn wound.
        stroke(pen, '-12,-98 -2,-88 10,-82', 2, '#80404e', 0.95);
        for (let stitch = 0; stitch < 6; stitch++) {
          const x = -10 + stitch * 3.8;
          const y = -96 + stitch * 2.8;
          stroke(pen, `${x - 1},${y + 3} ${x + 3},${y - 3}`, 1, '#241a24', 0.95, [1, 1]);
        }
      },
    },
  );
}

function breastplate(layer: Layer, level: Level) {
  const { colour, hem } = PLATES[level];
  if (level === 2)
    for (const spike of [
      '-24,-140 -34,-154,1 -14,-146',
      '44,-132 58,-140,1 46,-122',
      '20,-146 26,-162,1 32,-146',
    ])
      plate(layer, spike, { colour: STEEL, roundness: 4 });
  plate(
    layer,
    '-33,-116,1 -31,-134 -24,-147 -8,-153 8,-146 22,-146 34,-146 44,-134 48,-116,1 38,-109 26,-101,1 8,-104 -14,-107',
    {
      colour,
      roundness: 13,
      relief_height: 5,
      relief_blur: 0.7,
      outline: 1.2,
      shadow: 0.6,
      shadow_blur: 2,
      relief: (pen) => {
        stroke(pen, '22,-148 25,-128 26,-102', 7, RAISED, 0.9, [1, 1]);
        stroke(pen, '-28,-124 -4,-118 14,-120 26,-114 36,-120 48,-124', 3.4, SUNK, 0.8, [0.8, 0.8]);
        spot(pen, 2, -132, 16, 10, RAISED, 0.6);
        spot(pen, 36, -132, 8, 10, RAISED, 0.5);
      },
      paint: (pen) => {
        wear(pen, [-28, -144, 44, -108], 30, 2);
        // The marks of three claws.
        for (const x of [-14, -7, 0]) {
          stroke(pen, `${x},-143 ${x + 5},-131 ${x + 13},-119`, 2.6, '#1c1e30', 0.95);
          stroke(pen, `${x + 1.6},-143 ${x + 6.6},-131 ${x + 14},-119`, 1.1, '#e6ecf6', 0.9);
        }
        stroke(pen, '-34,-115 -14,-106.6 8,-103.6 26,-100 38,-108.6 49,-116', 4, hem, 1, [1, 1]);
        stroke(
          pen,
          '-33,-117.6 -14,-109.4 8,-106.4 26,-103 38,-111.4 48,-118.4',
          0.9,
          '#2b2233',
          0.9,
          [1, 1],
        );
      },
    },
  );
  for (const [x, y] of rows('-26,-114.4 -14,-109.4 -1,-107.6 12,-106.4 37,-111'))
    rivet(layer, x, y, 1.5, STEEL);
}

/** Paints three spikes on a rim of iron, above the plates of the near arm. */
function shoulder_spikes(layer: Layer) {
  for (const spike of ['-20,-11 -35,-24,1 -12,-18', '-9,-18 -12,-40,1 3,-19', '5,-19 15,-36,1 17,-14'])
    plate(layer, outline(spike), { colour: STEEL, roundness: 4, edge_softness: 0.06 });
  plate(layer, '-24,-4,1 -22,-13 -15,-21,1 -2,-24,1 13,-21,1 22,-11,1 22,2,1 0,6', { roundness: 6 });
}

/** Paints the belly, which hangs out below the breastplate, and the spikes of the near shoulder. */
export function front(layer: Layer, level: Level) {
  draw_within(layer, turn_around(4, -76, 0.05), () => {
    belly(layer);
    breastplate(layer, level);
  });
  draw_within(layer, NEAR_SHOULDER, () => shoulder_spikes(layer));
}
