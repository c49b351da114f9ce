// A barrel of steel, and the cape that flies behind it.
import { darker } from '../../tools/colour.ts';
import { rivet } from '../../tools/motifs.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline } from '../../tools/shapes.ts';
import { spot, stroke } from '../../tools/strokes.ts';
import { drape, dusk, GOLD, hem, plate, scratches } from '../shared/war_gear.ts';
import { COPPER, DARK_STEEL, STEEL } from './colours.ts';

function cape(layer: Layer) {
  // Runs just inside the scalloped lower edge of the outline below, so the two must be changed
  // together. It is stroked twice, 5.4 wide in gold and then 1 wide in a darker tone, which leaves
  // a seam along the middle of the trim.
  const edge = '-92,-44 -82,-38 -78,-24 -66,-26 -56,-13 -44,-22 -34,-14';
  paint_piece(
    layer,
    outline(
      '0,-112 -26,-108 -44,-92 -60,-72 -78,-56 -94,-46,1 -83,-39 -79,-23,1 -67,-26 -57,-12,1 -45,-22 -34,-13,1 -20,-50 0,-90',
    ),
    {
      material: 'cloth',
      colour: COPPER,
      roundness: 12,
      bulge: 0.75,
      outline: 1.25,
      relief_height: 8,
      relief_blur: 1.2,
      lip: { width: 1.3, opacity: 0.35, colour: '#ffc890' },
      relief: (pen) => {
        // The three folds start close together at the shoulder and fan out to y -46, -32 and -20.
        drape(pen, [
          ['-24,-104 -48,-72 -86,-46', 6],
          ['-20,-100 -40,-64 -72,-32', 6.4],
          ['-14,-98 -30,-58 -52,-20', 6.4],
        ]);
      },
      paint: (pen) => {
        // Darkens the cape where it passes behind the barrel. It comes before the gold so that the
        // trim is not dulled.
        spot(pen, -8, -64, 36, 50, '#3a1420', 0.75);
        stroke(pen, edge, 5.4, GOLD, 1, [1, 1]);
        stroke(pen, edge, 1, darker(GOLD, 0.6), 0.9, [1, 1]);
      },
    },
  );
}

/**
 * Builds from back to front: the cape, the barrel over its inner part, two bands of steel, their
 * rivets, and the collar over the top of the barrel.
 */
export function tors(layer: Layer) {
  cape(layer);
  const barrel =
    '-37,-90 -28,-104 -8,-111 20,-111 38,-103 47,-86 49,-68 43,-52 12,-46 -22,-48 -38,-56 -42,-74';
  plate(layer, barrel, STEEL, [[-38, -82], [50, -76], 0.64], {
    roundness: 15,
    outline: 1.3,
    relief_height: 7,
    paint: (pen) => {
      scratches(pen, [
        [-22, -88],
        [36, -82],
      ]);
      dusk(pen, 16, -90, 26, 26, 0.45);
    },
  });
  // The lower band comes first. The upper one ends along the very points of the lower gold line,
  // such as -18,-57, so it covers the upper half of that line and leaves no gap.
  for (const [points, edge] of [
    [
      '-42,-66,1 -18,-58 16,-57 49,-65,1 45,-50,1 12,-43 -22,-44 -39,-52,1',
      '-42,-65,3.4 -18,-57,3.8 16,-56,3.8 49,-64,3.4',
    ],
    [
      '-42,-80,1 -18,-72 16,-71 50,-79,1 49,-64,1 16,-56 -18,-57 -42,-65,1',
      '-42,-79,3.4 -18,-71,3.8 16,-70,3.8 50,-78,3.4',
    ],
  ] as const) {
    plate(layer, points, STEEL, [[-42, -66], [50, -62], 0.64], { relief_height: 6 });
    hem(layer, edge);
  }
  // Two rivets to a band, one near each end; they come after the loop because the second band
  // would otherwise paint over some of the first.
  for (const [x, y] of [
    [-35, -70],
    [42, -70],
    [-35, -57],
    [41, -56],
  ] as const)
    rivet(layer, x, y, 1.9, GOLD);
  // The collar.
  plate(layer, '-24,-104 -8,-112 22,-112 36,-104 30,-94 6,-89 -18,-95', DARK_STEEL, undefined, {
    roundness: 5,
  });
  // Traces the lower edge of the collar, with ends one pixel beyond the plate.
  hem(layer, '-25,-102,3.2 -16,-94,3.4 6,-88.6,3.6 30,-94,3.4 37,-102,3.2');
}
