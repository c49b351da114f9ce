// The belt with its horned buckle, and the rags below it.
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, tube } from '../../tools/shapes.ts';
import { fold, RAISED, spot, stroke } from '../../tools/strokes.ts';
import { horn } from '../shared/claws.ts';
import { BRONZE } from './skin.ts';

export function loincloth(layer: Layer) {
  paint_piece(
    layer,
    outline('5,-98 30,-98 34,-80 33,-54,1 27,-62 21,-42,1 14,-56 7,-36,1 3,-56 -2,-52,1 2,-78'),
    {
      material: 'cloth',
      colour: '#54343f',
      roundness: 6,
      relief_height: 7,
      outline_colour: '#1c0c16',
      relief: (pen) => {
        fold(pen, '2,-98 -1,-78 2,-48', 5);
        fold(pen, '18,-98 20,-76 19,-50', 5);
      },
      paint: (pen) => stroke(pen, '-10,-66 4,-56 18,-62 36,-70', 3, '#e06a34', 0.9, [1, 1]),
    },
  );
  paint_piece(layer, tube('-29,-104,11 2,-97,12.4 33,-104,11', 8, false), {
    material: 'leather',
    colour: '#5c3828',
    roundness: 4.4,
    lip: { width: 0.9, opacity: 0.4, colour: '#ffd0a0' },
  });
  for (const [x, y, radius] of [
    [-20, -102.4, 3.6],
    [-8, -99.4, 3.6],
    [28, -102.6, 3.2],
  ] as const)
    paint_piece(layer, ellipse(x, y, radius), {
      material: 'metal',
      colour: BRONZE,
      roundness: radius * 0.6,
      outline: 0.9,
      relief_height: 2,
      relief: (pen) => spot(pen, x, y, radius * 0.6, radius * 0.6, RAISED, 1),
    });
  // The buckle: a horned ring around a dark stone.
  for (const spine of [
    '8,-98,5 0,-103,4 -3,-111,0.5',
    '18,-98,5 26,-103,4 29,-111,0.5',
    '13,-92,6 13,-84,4 13,-77,0.5',
  ])
    horn(layer, spine, { colour: BRONZE, root: '#6a3a20', tip: '#f0c080', outline: 0.9 });
  paint_piece(layer, ellipse(13, -97, 8.4), {
    material: 'metal',
    colour: BRONZE,
    roundness: 3.4,
    outline: 1,
  });
  paint_piece(layer, ellipse(13, -97, 4.6), {
    material: 'metal',
    colour: '#7a1024',
    roundness: 4.4,
    outline: 0.8,
  });
}
