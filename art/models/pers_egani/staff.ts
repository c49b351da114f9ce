// The staff: a golden cobra rears on an open flower and carries the sun. The staff stands upright with the fist at the
// origin, its foot at y 110 and the middle of the sun at y -91.

import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, tube } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { plain } from '../shared/details.ts';
import { GOLD } from '../shared/elf_hero/stuff.ts';
import { GOLDEN } from '../shared/robes/cloth.ts';
import { ferrule } from '../shared/robes/hands.ts';
import { TURQUOISE } from './colours.ts';

export function sun_staff(layer: Layer) {
  paint_piece(layer, tube('0,107,5.6 0,60,6.4 0,0,6.6 0,-30,6.8', 10, false), {
    material: 'leather',
    colour: '#2468a8',
    roundness: 3.4,
    outline: 1.2,
    gloss: 0.5,
    lip: { width: 0.7, opacity: 0.5, colour: '#9ad0ff' },
  });
  for (const y of [84, 66, 48, 30, 14, -13]) ferrule(layer, y, 8.4, 7);
  plain(layer, outline('-4.2,97,1 4.2,97,1 4.4,103 1.6,110,1 -1.6,110,1 -4.4,103'), 'metal', GOLD, 3, 1);
  cobra(layer);
}

/** The snake rears on an open flower, the sun on its head. */
function cobra(layer: Layer) {
  paint_piece(layer, outline('-4,-18,1 4,-18,1 6,-26 13,-33,1 6,-31 0,-33 -6,-31 -13,-33,1 -6,-26'), {
    ...GOLDEN,
    roundness: 4,
    relief_height: 2,
    relief: (pen) => {
      for (const x of [-6, -2, 2, 6]) stroke(pen, `${x * 0.4},-19 ${x * 1.3},-32`, 1, SUNK, 0.9, [1, 1]);
    },
  });
  paint_piece(layer, ellipse(0, -91, 13.4), { ...GOLDEN, roundness: 3, outline: 1.2 });
  paint_piece(layer, ellipse(0, -91, 10.4), {
    material: 'skin',
    colour: '#38cfc4',
    roundness: 10,
    bulge: 0.6,
    outline: 0.8,
    outline_colour: '#0e5a64',
    gloss: 0.9,
    glaze: (pen) => spot(pen, 3, -87, 8, 8, '#a8fff2', 0.6),
  });
  // Hood: wide, thin at the rim, the throat raised in the middle.
  paint_piece(
    layer,
    outline('-3,-29 -6,-36 -13,-44 -17,-55 -15,-66 -8,-74 0,-76 8,-74 15,-66 17,-55 13,-44 6,-36 3,-29'),
    {
      ...GOLDEN,
      roundness: 6,
      outline: 1.2,
      relief_height: 3,
      relief: (pen) => {
        stroke(pen, '-12,-64 -13,-54 -8,-42', 1.6, SUNK, 0.9, [0.4, 0.4]);
        stroke(pen, '12,-64 13,-54 8,-42', 1.6, SUNK, 0.9, [0.4, 0.4]);
      },
    },
  );
  for (const [x, turn] of [
    [-10.4, 0.25],
    [10.4, -0.25],
  ] as const)
    paint_piece(layer, ellipse(x, -57, 3, 5.6, turn), {
      material: 'leather',
      colour: '#2a74b8',
      roundness: 2,
      outline: 0.6,
      gloss: 0.7,
    });
  for (let row = 0; row < 7; row++) {
    const y = -33 - row * 5.4;
    const half = [3, 3.8, 5, 5.8, 6, 5.4, 4.4][row];
    const scute = `${-half},${y - 2},1 0,${y - 1} ${half},${y - 2},1 ${half},${y + 2},1 0,${y + 3.2} ${-half},${y + 2},1`;
    paint_piece(layer, outline(scute, 4), {
      material: 'leather',
      colour: row % 2 ? TURQUOISE : '#f2d48a',
      roundness: 2,
      outline: 0.6,
      gloss: 0.6,
    });
  }
  // A blunt head, seen from the side; the jaw hangs open.
  draw_on(layer, (pen) => fill(pen, outline('2,-70 10,-71 16,-70 13,-64 5,-63'), '#8c1420'));
  paint_piece(layer, outline('-4,-68 3,-66.4 10,-65 14.6,-63,1 10,-60.6 3,-61 -3,-63'), {
    ...GOLDEN,
    colour: '#c88a2c',
    roundness: 2,
  });
  paint_piece(layer, tube('13,-71,2.2 13.4,-67.6,1.6 12.6,-64.6,0.5', 5), {
    material: 'bone',
    colour: '#fff8e4',
    roundness: 1,
    outline: 0.5,
  });
  paint_piece(
    layer,
    outline('-9,-68 -10,-75 -5,-81 3,-82.4 11,-80 17,-76 18.4,-71.6 15,-69.6 8,-70.4 1,-67 -4,-65'),
    {
      ...GOLDEN,
      roundness: 5,
      outline: 1.2,
      relief_height: 3,
      relief: (pen) => stroke(pen, '-2,-79 7,-79 14,-75', 2.2, RAISED, 0.9),
    },
  );
  draw_on(layer, (pen) => {
    fill(pen, outline('4,-77.6,1 9,-77.4 11.6,-74.4,1 6.6,-73.8'), '#7a1018');
    fill(pen, ellipse(8, -75.6, 1.7, 1.2), '#ff7a4a');
    stroke(pen, '2,-78.6 8,-78.8 13,-75.4', 1.1, '#5a3410', 1);
    stroke(pen, '13,-66 19,-66.6 24,-64', 1.2, '#c02430', 1, [1, 0.3]);
    stroke(pen, '19,-66.6 24,-68.6', 1, '#c02430', 1, [1, 0.3]);
  });
}
