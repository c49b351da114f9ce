// The recruit's padded coat, half blue, half cream.
import { rivet } from '../../tools/motifs.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, tube } from '../../tools/shapes.ts';
import { fill, type Pen, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { BLUE, BRASS, CREAM, STEEL } from './colours.ts';

/** Channels of a padded coat: round rolls with a sunken seam between them. */
function channels(pen: Pen, seams: readonly string[], rolls: readonly string[]) {
  for (const roll of rolls) stroke(pen, roll, 5.4, RAISED, 0.75, [0.8, 0.9]);
  for (const seam of seams) stroke(pen, seam, 1.8, SUNK, 1, [1, 1]);
}

const SEAMS = [
  '-10,-140 -13,-118 -8,-98 -16,-64',
  '-3,-144 -6,-118 -1,-98 -8,-62',
  '4,-146 2,-118 5,-98 0,-62',
  '11,-147 11,-118 11,-98 9,-62',
  '25,-142 26,-118 23,-98 26,-62',
  '31,-138 31,-118 28,-98 33,-64',
];

const ROLLS = [
  '-15,-134 -17,-116 -12,-98 -21,-66',
  '-6.4,-142 -9.4,-118 -4.6,-98 -12,-62',
  '0.4,-145 -2,-118 2,-98 -4,-62',
  '7.4,-147 6.4,-118 8,-98 4.4,-62',
  '14.6,-146 15,-118 14.4,-98 13,-62',
  '21.6,-146 22,-118 20,-98 21,-62',
  '28,-140 28.6,-118 25.6,-98 29.6,-62',
];

export function torso(layer: Layer) {
  const coat = outline(
    '0,-147 17,-148 27,-142 31,-130 31,-114 26,-98 28,-84 31,-70,1 26,-74 23,-65,1 16,-71 12,-62,1 5,-67 0,-59,1 -5,-65 -11,-59,1 -15,-64 -20,-61,1 -17,-82 -12,-98 -17,-114 -17,-132 -10,-143',
  );
  paint_piece(layer, coat, {
    material: 'cloth',
    colour: BLUE,
    roundness: 14,
    relief_height: 6,
    relief_blur: 0.6,
    lip: { width: 1.1, opacity: 0.3, colour: '#a8c8ff' },
    relief: (pen) => {
      channels(pen, SEAMS, ROLLS);
      spot(pen, 0, -126, 18, 14, RAISED, 0.35);
      stroke(pen, '-20,-98 6,-94 34,-98', 9, SUNK, 0.8, [1, 1]);
    },
    paint: (pen) => {
      fill(pen, outline('18,-152,1 19,-118 17,-96 17,-52,1 60,-52,1 60,-152,1'), CREAM);
      for (const seam of SEAMS) stroke(pen, seam, 0.8, '#14244e', 0.6, [1, 1]);
      stroke(pen, '18.4,-150 19.4,-118 17.4,-96 17.6,-54', 1.4, '#2a1c30', 0.9, [1, 1]);
      stroke(
        pen,
        '-22,-65 -15,-68 -11,-63 -5,-69 0,-63 5,-71 12,-66 16,-75 23,-69 26,-78 33,-74',
        2.2,
        BRASS,
        1,
        [1, 1],
      );
      spot(pen, -12, -78, 14, 18, '#152a66', 0.5);
      spot(pen, 36, -112, 12, 40, '#5a4468', 0.55);
      spot(pen, -12, -128, 12, 14, '#6a9cf0', 0.35);
    },
  });
  for (const y of [-134, -125, -116, -107]) rivet(layer, 15.4 + (y + 120) * -0.02, y, 1.8);
  belt(layer);
  paint_piece(layer, tube('23,-158,14 20,-149,15 18,-144,16'), {
    material: 'skin',
    colour: '#c07a54',
    roundness: 7,
    outline: 0.8,
  });
  // A roll of padding around the neck.
  paint_piece(
    layer,
    outline('-4,-150 3,-151 13,-145 23,-146 28,-150 31.4,-143 27,-135 15,-133 0,-136 -8,-143'),
    {
      material: 'cloth',
      colour: CREAM,
      roundness: 5,
      relief_height: 3.4,
      relief: (pen) => {
        for (let x = -6; x < 36; x += 4.6) {
          stroke(pen, `${x},-154 ${x + 1.4},-143 ${x + 1},-132`, 1.3, SUNK, 1, [1, 1]);
          stroke(pen, `${x + 2.3},-154 ${x + 3.7},-143 ${x + 3.3},-132`, 2.6, RAISED, 0.7, [1, 1]);
        }
      },
    },
  );
}

function belt(layer: Layer) {
  paint_piece(layer, outline('-13.4,-102,1 6,-98 26.6,-102,1 26.6,-95,1 6,-90.4 -13.4,-95,1'), {
    material: 'leather',
    colour: '#4f2d1d',
    roundness: 3.2,
    outline: 1,
    paint: (pen) => stroke(pen, '-18,-100.6 6,-96 33,-100.6', 0.9, '#c08a50', 0.8, [1, 1]),
  });
  paint_piece(layer, outline('12,-98.6,1 22,-99.2,1 22.4,-89,1 12.4,-88.4,1'), {
    material: 'metal',
    colour: BRASS,
    roundness: 2,
    holes: [outline('14.8,-96,1 19.4,-96.2,1 19.6,-91.6,1 15,-91.4,1')],
  });
}

/** A plate over the breast; the better one has a broader ridge, a golden rim, and two more plates below. */
export function breastplate(layer: Layer, fine: boolean) {
  if (fine)
    for (const y of [-84, -92])
      paint_piece(layer, outline(`-15,${y - 8} 6,${y - 4} 28,${y - 8} 29,${y} 6,${y + 6} -16,${y}`), {
        material: 'metal',
        colour: '#a9b6cc',
        roundness: 4,
        outline: 1,
        paint: (pen) => stroke(pen, `-18,${y} 6,${y + 4.6} 32,${y}`, 2, BRASS, 1, [1, 1]),
      });
  paint_piece(
    layer,
    outline('-11,-138 4,-132 16,-131 28,-136 30,-124 27,-108 24,-101 6,-97 -12,-101 -14,-116'),
    {
      material: 'metal',
      colour: fine ? '#a9b6cc' : STEEL,
      roundness: 13,
      lip: { width: 1, opacity: 0.65 },
      relief_height: 5,
      relief_blur: 0.8,
      relief: (pen) => {
        stroke(pen, '14,-134 18,-116 14,-96', fine ? 6 : 3, RAISED, 1, [0.6, 0.6]);
        if (!fine)
          for (const [x, y] of [
            [-2, -118],
            [8, -108],
          ])
            spot(pen, x, y, 5, 4, SUNK, 0.9);
      },
      paint: (pen) => {
        if (fine) stroke(pen, '-12,-137 4,-131 16,-130 29,-135', 3, BRASS, 1, [1, 1]);
        stroke(pen, '-14,-103 6,-99 26,-103', 2, fine ? BRASS : '#4a546a', 1, [1, 1]);
      },
    },
  );
  for (const [x, y] of [
    [-8, -131],
    [25, -130],
  ])
    rivet(layer, x, y, 1.8);
}
