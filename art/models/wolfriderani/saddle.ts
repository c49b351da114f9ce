// Blanket and saddle, reins, and the iron of a wolf whose rider can pay.
import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { fill, fold, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { WORN_LEATHER } from '../shared/boots.ts';
import { BRASS, IRON, LEATHER, ORANGE } from './gear.ts';

export function saddle(layer: Layer) {
  paint_piece(layer, tube('8,-80,7 11,-66,7 14,-54,6'), {
    material: 'leather',
    colour: LEATHER,
    roundness: 2.4,
    lip: WORN_LEATHER,
    outline: 0.9,
  });
  paint_piece(
    layer,
    outline(
      '-30,-107 -8,-108 16,-109 29,-106 33,-90 31,-74,1 25,-79 20,-68,1 13,-75 7,-64,1 0,-73 -7,-63,1 -13,-73 -21,-65,1 -25,-76 -34,-72,1 -36,-92',
    ),
    {
      material: 'cloth',
      colour: ORANGE,
      roundness: 9,
      relief_height: 6,
      relief_blur: 0.8,
      outline: 1.2,
      lip: { ...WORN_LEATHER, opacity: 0.3 },
      shadow: 0.55,
      shadow_blur: 2.4,
      relief: (pen) => {
        fold(pen, '-22,-104 -26,-88 -27,-72', 4);
        fold(pen, '26,-104 27,-90 25,-76', 4);
        fold(pen, '-10,-100 -12,-84 -14,-70', 3.4);
      },
      paint: (pen) => {
        stroke(pen, '-37,-83 -20,-79 0,-80 20,-81 34,-84', 4.4, '#ead2aa', 1, [1, 1]);
        for (let x = -34; x < 34; x += 7)
          fill(
            pen,
            [
              [x, -84.4 + Math.abs(x) * 0.02],
              [x + 3.5, -77.4],
              [x + 7, -84.4],
            ],
            '#5c1c14',
          );
        spot(pen, 4, -104, 40, 12, '#5a1a1c', 0.5);
      },
    },
  );
  paint_piece(
    layer,
    outline(
      '-27,-116 -20,-118 -14,-110 2,-106 18,-110 24,-119 30,-118 30,-108 24,-100 4,-97 -20,-100 -28,-106',
    ),
    {
      material: 'leather',
      colour: LEATHER,
      roundness: 6,
      relief_height: 3,
      lip: WORN_LEATHER,
      relief: (pen) => {
        fold(pen, '-20,-112 -16,-106 -14,-99', 2.4);
        stroke(pen, '-24,-103 4,-99.6 26,-103', 1.2, SUNK, 0.9, [1, 1]);
      },
      paint: (pen) => stroke(pen, '-25,-101.6 4,-98.4 27,-102', 0.9, '#e0b070', 0.8, [1, 1]),
    },
  );
  rivet(layer, -22, -110, 1.9);
  rivet(layer, 26, -111, 1.9);
}

/** Paints the reins, from the far fist down to the corner of the wolf's mouth. */
export function reins(layer: Layer) {
  paint_piece(layer, tube('56,-131,2.8 64,-121,2.8 76,-110,2.8 92,-100,2.6'), {
    material: 'leather',
    colour: '#8a5430',
    roundness: 1.2,
    outline: 0.8,
    shadow: 0.5,
  });
}

/** Paints iron scales over rump and shoulder. The better ones are coloured, with spikes along the spine. */
export function wolf_armour(layer: Layer, level: 1 | 2) {
  const colour = level === 2 ? ORANGE : IRON;
  if (level === 2)
    for (const [x, y, turn] of [
      [-60, -99, -0.6],
      [-48, -104, -0.25],
      [-36, -106, -0.1],
    ])
      draw_within(layer, place(x, y, turn), () =>
        paint_piece(layer, outline('-4,2,1 0,-15,1 5,2,1'), {
          material: 'bone',
          colour: '#efe3b6',
          roundness: 3,
          outline: 1,
        }),
      );
  for (const [y, from, to] of [
    [-86, -62, -38],
    [-93, -64, -36],
    [-100, -60, -36],
  ])
    for (let x = from; x <= to; x += 8)
      paint_piece(
        layer,
        outline(
          `${x - 5},${y - 5},1 ${x + 5},${y - 5},1 ${x + 4.6},${y + 3} ${x},${y + 8},1 ${x - 4.6},${y + 3}`,
        ),
        {
          material: 'metal',
          colour,
          roundness: 3,
          outline: 0.9,
          lip: { width: 0.8, opacity: 0.5 },
        },
      );
}

/** Paints the iron over the wolf's brow, in the units of his head. */
export function wolf_brow(layer: Layer, level: 1 | 2) {
  const colour = level === 2 ? ORANGE : IRON;
  if (level === 2)
    for (const horn of ['-8,-32 -12,-50 -4,-70,1 0,-50 2,-34', '12,-28 12,-44 22,-60,1 22,-42 20,-28'])
      paint_piece(layer, outline(horn), { material: 'bone', colour: '#efe3b6', roundness: 5, outline: 1.8 });
  paint_piece(
    layer,
    outline('-22,-32,1 0,-36 16,-31 30,-25 46,-22,1 44,-14,1 28,-15 16,-19,1 2,-23 -16,-20,1'),
    {
      material: 'metal',
      colour,
      roundness: 5,
      outline: 1.8,
      lip: { width: 1.4, opacity: 0.6 },
      relief_height: 4,
      relief: (pen) => stroke(pen, '-18,-28 4,-30 24,-22 44,-18', 3.4, RAISED, 1, [1, 1]),
    },
  );
  for (const [x, y] of [
    [-12, -27],
    [6, -28],
    [22, -21],
  ])
    rivet(layer, x, y, 2.4, BRASS);
}
