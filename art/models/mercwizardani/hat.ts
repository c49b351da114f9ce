// A bent hat; candles burn on its brim.

import { lighter } from '../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { fill, fold, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { WORN_LEATHER } from '../shared/boots.ts';
import { CRIMSON, DARK, GOLD, LINE, WARM_LIP } from './cloth.ts';

function candle(layer: Layer, x: number, y: number, height: number) {
  draw_within(layer, place(x, y), () => {
    paint_piece(layer, outline(`-6,${-height},1 6,${-height},1 6.4,-4 11,3 2,5 -9,4 -6.4,-4`), {
      material: 'bone',
      colour: '#f6e8c4',
      roundness: 6,
      outline: LINE * 0.8,
      relief_height: 5,
      relief: (pen) => {
        stroke(pen, `-3,${-height} -3.4,${-height * 0.5} -4,-2`, 4, RAISED, 0.9, [1, 1]);
        stroke(pen, `3,${-height} 3,${-height * 0.6}`, 3.4, RAISED, 0.9, [1, 0.6]);
      },
    });
    draw_on(layer, (pen) => {
      spot(pen, 0, -height - 9, 26, 28, '#ffb040', 0.6);
      stroke(pen, `0,${-height + 1} 0.6,${-height - 4}`, 1.8, '#3a2018', 1, [1, 1]);
      fill(
        pen,
        outline(
          `0,${-height - 1} -5.4,${-height - 7} -3,${-height - 14} -4,${-height - 23},1 4,${-height - 15} 5.4,${-height - 7}`,
        ),
        '#ff9a28',
      );
      fill(
        pen,
        outline(`0,${-height - 2} -3,${-height - 7} -1.4,${-height - 16},1 3,${-height - 7}`),
        '#fff2a8',
      );
    });
  });
}

export function hat(layer: Layer) {
  const cone = outline(
    '-33,-22 -28,-44 -20,-66 -14,-86 -24,-102 -44,-108 -66,-100,1 -52,-118 -26,-124 -2,-116 14,-96 26,-70 36,-46 42,-24 6,-16',
  );
  paint_piece(layer, cone, {
    material: 'cloth',
    colour: CRIMSON,
    roundness: 18,
    outline: LINE,
    relief_height: 10,
    relief_blur: 1,
    lip: { ...WARM_LIP, width: 2.4 },
    relief: (pen) => {
      fold(pen, '-22,-62 0,-54 28,-62', 6, 0.5);
      fold(pen, '-14,-84 4,-76 18,-86', 5.6, 0.55);
      fold(pen, '-20,-104 -6,-98 2,-108', 5, 0.5);
      stroke(pen, '14,-80 20,-58 24,-34', 6, SUNK, 0.6);
    },
    paint: (pen) => {
      spot(pen, 24, -50, 20, 50, '#4a0c28', 0.55);
      // A patch, sewn on in the field.
      fill(pen, outline('-12,-56,1 6,-54,1 4,-38,1 -15,-40,1', 2), '#8a5a3c');
      for (const [x, y] of [
        [-12, -57],
        [-5, -57],
        [3, -55.6],
        [-16, -50],
        [-17, -43],
        [7, -49],
        [6, -42],
      ] as const)
        stroke(pen, `${x - 2},${y - 1.4} ${x + 2},${y + 1.4}`, 1.4, '#f4dca0', 1, [1, 1]);
    },
  });
  candle(layer, -34, -25, 16);
  paint_piece(layer, tube('-33,-27,11 -8,-33,12 18,-34,12 41,-28,11', 8, false), {
    material: 'leather',
    colour: DARK,
    roundness: 5,
    outline: LINE * 0.7,
    lip: { ...WORN_LEATHER, width: 2 },
  });
  draw_within(layer, place(22, -33, 0.05, 1.3), () =>
    paint_piece(layer, outline('-7,-6,1 7,-6,1 7,6,1 -7,6,1', 2), {
      material: 'metal',
      colour: GOLD,
      roundness: 2.6,
      outline: 1.6,
      holes: [outline('-3,-2.4,1 3,-2.4,1 3,2.4,1 -3,2.4,1', 2)],
    }),
  );
  paint_piece(
    layer,
    outline(
      '-70,-20,1 -52,-28 -24,-28 4,-29 30,-28 54,-33 72,-31,1 62,-18 40,-12 12,-13 -14,-9 -40,-8 -60,-12',
    ),
    {
      material: 'cloth',
      colour: lighter(CRIMSON, 0.05),
      roundness: 8,
      outline: LINE,
      shadow: 0.65,
      shadow_blur: 3.4,
      relief_height: 6,
      lip: { ...WARM_LIP, width: 2.4 },
      relief: (pen) => {
        fold(pen, '-44,-27 -40,-18 -42,-9', 4);
        fold(pen, '44,-30 42,-22 44,-13', 4);
      },
      paint: (pen) =>
        stroke(pen, '-68,-18 -42,-11 -14,-12 12,-16 40,-15 62,-21 70,-30', 2.6, GOLD, 1, [1, 1]),
    },
  );
  candle(layer, -12, -20, 24);
  candle(layer, 50, -24, 17);
}
