// The hound's trunk with fire between its ribs, and his tail.
import type { Layer } from '../../tools/painting.ts';
import { outline, tube } from '../../tools/shapes.ts';
import { RAISED, spot, stroke } from '../../tools/strokes.ts';
import { end_at } from '../shared/hide.ts';
import { bulge } from '../shared/pelt.ts';
import { crust, fiery_line } from './crust.ts';
import { horn, spikes } from './horns.ts';

const TRUNK =
  '70,-84 62,-108 44,-121 22,-118 0,-109 -22,-106 -46,-106 -64,-98 -73,-82 -70,-68 -48,-66 -28,-71 -8,-64 14,-52 40,-45 60,-52 72,-66';

const body_heat = (x: number, y: number) => -0.26 + Math.max(0, (y + 104) / 50) * 0.62 + Math.max(0, x / 260);

const RIBS = [
  [-18, 34],
  [-7, 39],
  [4, 43],
  [15, 46],
] as const;

function trunk(layer: Layer) {
  // Hackles of horn.
  spikes(layer, [
    [-44, -104, 10, 205],
    [-30, -105, 13, 208],
    [-16, -106, 17, 212],
    [-1, -108, 21, 216],
    [14, -113, 25, 220],
    [30, -118, 28, 226],
  ]);
  crust(layer, outline(TRUNK), {
    size: 17,
    stretch: 1.5,
    turn: 0.15,
    heat: body_heat,
    roundness: 29,
    bulge: 0.85,
    seed: 4,
    outline: 1.3,
    form: (pen) => {
      bulge(pen, 36, -92, 24, 26, 0.5, 0.3);
      bulge(pen, -26, -84, 12, 26, -0.5, 0.3);
    },
    relief: (pen) => {
      for (const [x, long] of RIBS)
        stroke(
          pen,
          [
            [x + 4, -99],
            [x - 3, -84],
            [x - 1, -99 + long],
          ],
          6.4,
          RAISED,
          0.4,
          [0.3, 0.2],
        );
    },
    glaze: (pen) => {
      spot(pen, 4, -52, 60, 18, '#ff5a14', 0.28);
      // Fire shows between the ribs.
      for (const [x, long] of RIBS)
        fiery_line(
          pen,
          [
            [x + 8, -90, 0],
            [x + 2.6, -80, 0.55],
            [x + 2.8, -90 + long * 0.6, 0.9],
            [x + 6, -97 + long, 0],
          ],
          3.6,
        );
    },
  });
}

/** Both halves are cut from the same trunk and overlap, so that no seam shows. */
export function fore_half(layer: Layer) {
  trunk(layer);
  end_at(layer, [8, -80], [-6, -80]);
}
export function hind_half(layer: Layer) {
  trunk(layer);
  end_at(layer, [16, -80], [30, -80]);
}

export function tail(layer: Layer) {
  crust(layer, tube('-62,-92,17 -80,-92,11 -98,-84,8 -112,-88,6.4 -119,-102,5 -115,-116,4'), {
    size: 8,
    heat: () => -0.1,
    roundness: 6,
    seed: 9,
    outline: 1.1,
  });
  spikes(layer, [
    [-80, -97, 9, 220],
    [-95, -88, 8, 235],
    [-109, -91, 8, 200],
  ]);
  horn(layer, '-116,-112,6 -113,-124,8.4 -102,-134,0.6', 1);
  horn(layer, '-116,-112,5 -121,-122,6 -122,-134,0.6', 0.9);
}
