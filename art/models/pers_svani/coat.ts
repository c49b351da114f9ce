// A quilted yellow coat with a red hem, a sash, a drum on the hip.
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, type Polygon, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { drum } from './drum.ts';
import { mantle } from './mantle.ts';
import { cloth, quilting, RED } from './stuff.ts';

/** A skirt of the coat: quilted, with a red hem. */
function coat_skirt(layer: Layer, shape: Polygon, hem: string, folds: readonly string[]) {
  paint_piece(layer, shape, {
    ...cloth,
    roundness: 10,
    relief_height: 8,
    relief_blur: 0.9,
    relief: (pen) => {
      for (const fold of folds) {
        stroke(pen, fold, 8, RAISED, 0.8, [0.2, 0.8]);
        const beside = fold.split(' ').map((point): Point => {
          const [x, y] = point.split(',').map(Number);
          return [x + 6, y + 1];
        });
        stroke(pen, beside, 4, SUNK, 0.95, [0.1, 0.7]);
      }
    },
    paint: (pen) => {
      spot(pen, 4, -102, 46, 14, '#6a2410', 0.7);
      stroke(pen, hem, 8, RED, 1, [1, 1]);
      const above = hem.split(' ').map((point): Point => {
        const [x, y] = point.split(',').map(Number);
        return [x, y - 6.4];
      });
      stroke(pen, above, 1.6, '#ffe48a', 1, [1, 1]);
    },
  });
}

export function tors(layer: Layer) {
  coat_skirt(
    layer,
    outline('0,-112 27,-112 38,-95 49,-80 58,-70,1 44,-64 28,-65 14,-71,1 10,-92'),
    '60,-70 44,-65 28,-66 12,-72',
    ['18,-106 26,-86 34,-60', '24,-108 38,-88 50,-66'],
  );
  paint_piece(
    layer,
    outline(
      '-20,-152 -8,-164 10,-167 28,-162 36,-148 35,-130 29,-114 27,-102 2,-98 -18,-102 -18,-118 -23,-136',
    ),
    {
      ...cloth,
      roundness: 15,
      relief_height: 3.4,
      relief: (pen) => quilting(pen, 6, -130, 48, 10.4, 0.06),
      paint: (pen) => {
        spot(pen, 30, -116, 14, 34, '#7a3210', 0.6);
        // The coat closes over the breast with a red edge.
        stroke(pen, '-8,-150 12,-136 24,-122 26,-100', 6.4, RED, 1, [1, 1]);
        stroke(pen, '-10,-146 9,-132 20.6,-119 22,-100', 1.4, '#ffe48a', 1, [1, 1]);
      },
    },
  );
  mantle(layer);
}

export function belt(layer: Layer) {
  coat_skirt(
    layer,
    outline('-19,-112 10,-112 12,-94 7,-78 2,-63,1 -14,-59 -32,-57 -50,-61 -66,-71,1 -45,-85 -30,-97'),
    '3,-63 -14,-60 -32,-58 -50,-62 -68,-72',
    ['-14,-106 -32,-88 -54,-68', '-7,-106 -18,-84 -32,-59', '2,-106 -2,-86 -12,-61'],
  );
  // The sash, and its end that flies back.
  for (const [shape, line] of [
    ['4,-106 14,-106 20,-92 20,-76 25,-62,1 16,-65 9,-60,1 10,-78 6,-92', '11,-102 15,-84 17,-64'],
    ['12,-106 20,-107 29,-96 31,-82 38,-72,1 29,-72 22,-68,1 21,-84 16,-96', '16,-103 25,-88 30,-72'],
  ])
    paint_piece(layer, outline(shape), {
      ...cloth,
      colour: RED,
      roundness: 4,
      relief: (pen) => stroke(pen, line, 3, SUNK, 0.9),
    });
  paint_piece(layer, tube('-20,-111,11 4,-106,12 29,-111,11', 8, false), {
    ...cloth,
    colour: RED,
    roundness: 5,
    relief: (pen) => {
      stroke(pen, '-20,-113 4,-108 29,-113', 2, SUNK, 0.9, [1, 1]);
      stroke(pen, '-20,-108 4,-103 29,-109', 2, SUNK, 0.7, [1, 1]);
    },
  });
  for (const [loop, crease] of [
    ['10,-107 18,-116 28,-117 30,-110 22,-104 12,-103', '13,-107 20,-112 27,-113'],
    ['10,-107 2,-115 -7,-114 -8,-107 0,-102 9,-103', '7,-107 0,-110 -5,-110'],
    ['5,-112 12,-113 16,-107 13,-100 7,-99 4,-105', '7,-111 10,-106 9,-101'],
  ])
    paint_piece(layer, outline(loop), {
      ...cloth,
      colour: RED,
      roundness: 4.4,
      relief_height: 4,
      relief: (pen) => stroke(pen, crease, 2.2, SUNK, 1),
    });
  drum(layer);
}
