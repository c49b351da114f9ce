// The warrior's belt, strips of leather, and an apron with the mark of his clan.

import { rivet } from '../../tools/motifs.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, tube } from '../../tools/shapes.ts';
import { fill, fold, spot, stroke } from '../../tools/strokes.ts';
import { WORN_LEATHER } from '../shared/boots.ts';
import { piece, rows } from '../shared/greenskin.ts';
import { BRASS, plate, STEEL } from '../shared/ironwork.ts';
import { LEATHER, OCHRE } from './colours.ts';

function skirt(layer: Layer) {
  for (let strip = 5; strip >= 0; strip--) {
    const x = -31 + strip * 7.6;
    const low = -40 + Math.abs(strip - 2) * 1.6;
    piece(
      layer,
      `${x - 1},-74,1 ${x + 8},-74,1 ${x + 7 - (5 - strip) * 0.5},${low},1 ${x + 2 - (5 - strip) * 0.7},${low + 5},1 ${x - 2.6 - (5 - strip) * 0.9},${low},1`,
      {
        material: 'leather',
        colour: strip % 2 ? LEATHER : '#6e4630',
        roundness: 3.4,
        outline: 0.9,
        lip: WORN_LEATHER,
        shadow: 0.4,
      },
    );
    for (const y of [-60, -51]) rivet(layer, x + 3 - (5 - strip) * 0.3, y, 1.5, STEEL);
  }
  piece(layer, '10,-72,1 48,-72,1 51,-52 50,-30,1 44,-36 40,-24,1 33,-34 27,-22,1 21,-34 13,-28,1 11,-50', {
    material: 'cloth',
    colour: OCHRE,
    roundness: 6,
    relief_height: 6,
    relief_blur: 0.8,
    outline: 1.1,
    lip: WORN_LEATHER,
    shadow: 0.5,
    relief: (pen) => {
      fold(pen, '18,-70 18,-50 16,-30', 4);
      fold(pen, '42,-70 44,-52 45,-34', 4);
      fold(pen, '31,-46 31,-36 29,-26', 3);
    },
    paint: (pen) => {
      // A black tusk moon, the mark of his clan.
      fill(pen, outline('20,-59,1 22,-49 30,-44 39,-48 42,-58,1 37,-52 30,-50.4 24,-53'), '#33202a');
      fill(pen, ellipse(31, -57, 2.6), '#33202a');
      spot(pen, 30, -72, 26, 9, '#5a2a18', 0.7);
      stroke(pen, '12,-37 27,-30 40,-32 52,-39', 2, '#7a2c1c', 0.9, [1, 1]);
    },
  });
}

function belt(layer: Layer) {
  paint_piece(layer, tube('-33,-77,12 -4,-68,13 26,-66,14 50,-74,12', 10, false), {
    material: 'leather',
    colour: '#4a2c20',
    roundness: 5,
    outline: 1.1,
    lip: WORN_LEATHER,
    shadow: 0.55,
    paint: (pen) => {
      stroke(pen, '-33,-81 -4,-72.6 26,-71 53,-79', 0.9, '#d8a060', 0.8, [1, 1]);
      stroke(pen, '-33,-73 -4,-64 26,-61 53,-71', 0.9, '#d8a060', 0.7, [1, 1]);
    },
  });
  for (const [x, y] of rows('-25,-74.6 -15,-71.4 -4,-68.6 7,-67'))
    plate(layer, `${x - 3},${y + 2.6},1 ${x},${y - 4.6},1 ${x + 3},${y + 2.6},1`, {
      colour: STEEL,
      roundness: 2.4,
      outline: 0.7,
    });
  plate(layer, '20,-76,1 31,-80,1 42,-76,1 45,-67,1 42,-58,1 31,-54,1 20,-58,1 17,-67,1', {
    colour: BRASS,
    roundness: 5,
  });
  plate(layer, ellipse(31, -67, 7.4), { roundness: 3, outline: 0.8 });
  plate(layer, '27,-63 26,-69 31,-78,1 34,-68 34,-63', { colour: STEEL, roundness: 4, outline: 0.8 });
}

export function below_the_belt(layer: Layer) {
  skirt(layer);
  belt(layer);
}
