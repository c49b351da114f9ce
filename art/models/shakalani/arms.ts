// Strong arms bound with linen; the sun is painted on the shoulder.

import { lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, place, tube } from '../../tools/shapes.ts';
import { fill, spot, stroke } from '../../tools/strokes.ts';
import { bare_skin, wound_linen } from '../shared/desert.ts';
import { fingers, palm, thumb } from '../shared/hands.ts';
import { blend } from '../shared/hide.ts';
import { CREAM, gold, SKIN } from './colours.ts';
import { SWORD } from './sword.ts';

const FIST = { colour: lighter(SKIN, 0.14, '#ffc890'), material: 'skin' as const };

export function near_hand(layer: Layer) {
  draw_within(layer, SWORD, () => {
    palm(layer, FIST);
    fingers(layer, FIST);
    thumb(layer, FIST);
  });
}

export function near_upper_arm(layer: Layer) {
  bare_skin(
    layer,
    '-3,-148 -14,-151 -25,-146 -32,-135 -38,-124 -45,-114 -45,-106 -38,-102 -30,-106 -21,-115 -11,-124 -3,-135',
    SKIN,
    '18 .8 -8,-142 -17,-139 -24,-131; 2.6 -.9 -5,-133 -12,-127 -22,-122; 2.4 -.9 -33,-130 -30,-125 -24,-122; 9 .9 -18,-122 -27,-115 -35,-108; 4.4 .8 -34,-126 -39,-119 -43,-111',
    {
      roundness: 9,
      relief_height: 4.6,
      relief_blur: 1.2,
      open_at: [[-40, -107, 8]],
      // The sun, painted on the shoulder.
      paint: (pen) => {
        blend(pen, [-30, -118], [-44, -102], '#7c3c28', 0.4);
        spot(pen, -14, -146, 12, 7, '#d88a54', 0.6);
        fill(pen, ellipse(-19, -135, 4, 4.4), '#f2dcae');
        for (let ray = 0; ray < 10; ray++) {
          const angle = ray * 0.628;
          const [x, y] = [Math.cos(angle), Math.sin(angle)];
          const beam = `${x * 5.4 - 19},${y * 5.8 - 135} ${x * 8.6 - 19},${y * 9 - 135}`;
          stroke(pen, beam, 1.5, '#f2dcae', 0.95, [1, 0.3]);
        }
      },
    },
  );
  paint_piece(layer, tube('-36.6,-124.4,5.4 -30,-118,6 -21,-115.4,5.4', 8, false), {
    ...gold(),
    roundness: 2.6,
    outline: 1,
  });
}

export function near_forearm(layer: Layer) {
  bare_skin(
    layer,
    '-46,-112 -39,-116 -31,-111 -28,-101 -28,-90 -29,-81 -39,-81 -43,-91 -47,-102',
    SKIN,
    '7 .8 -34,-108 -33,-98 -33,-86; 5 .7 -43,-106 -41,-96 -37,-84',
    { roundness: 7 },
  );
  wound_linen(layer, [-37.5, -103], [-34.4, -83], [18, 12], 6, CREAM);
}

export function far_upper_arm(layer: Layer) {
  bare_skin(
    layer,
    '16,-146 28,-147 36,-138 42,-126 47,-114 42,-106 33,-108 26,-118 17,-130',
    SKIN,
    '9 .8 24,-140 32,-130 38,-118',
  );
}

export function far_forearm(layer: Layer) {
  bare_skin(
    layer,
    '35,-117 44,-120 56,-114 68,-110 69,-101 58,-100 44,-103 35,-107',
    SKIN,
    '7 .8 40,-113 52,-109 64,-106',
  );
  wound_linen(layer, [46, -110], [64, -106], [15, 11], 5, CREAM);
}

export const far_hand = (layer: Layer) =>
  draw_within(layer, place(72, -105, 0.15), () => {
    palm(layer, FIST);
    fingers(layer, FIST);
  });
