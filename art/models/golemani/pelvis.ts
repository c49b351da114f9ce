// The giant's waist of iron rings, his belt, and the cloth of the tower that built him.
import { rivet } from '../../tools/motifs.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { bar, EDGE, ENAMEL, forge, GOLD, IRON, PLATE, TRIM, VIOLET } from './metal.ts';

export function pelvis(layer: Layer) {
  // Iron rings around a column of light.
  forge(layer, outline('-15,-108 22,-108 23,-90 -18,-90'), { material: 'metal', colour: IRON, roundness: 5 });
  draw_on(layer, (pen) => spot(pen, 4, -100, 26, 12, '#58b4ff', 1), 'source-atop');
  for (const y of [-105, -99, -93])
    paint_piece(
      layer,
      tube([
        [-17, y, 3.4],
        [4, y + 2.6, 4],
        [24, y, 3.4],
      ]),
      { material: 'metal', colour: IRON, roundness: 2, outline: 0.7 },
    );
  forge(layer, outline('-26,-92 0,-88 28,-92 31,-78 20,-67 6,-62 -12,-66 -28,-77'), {
    ...PLATE,
    colour: IRON,
    roundness: 10,
  });
  const cloth = outline('-8,-86 18,-86 22,-66 27,-41 20,-46 14,-34,1 7,-44 0,-36,1 -4,-47 -9,-42,1 -9,-66');
  paint_piece(layer, cloth, {
    material: 'cloth',
    colour: VIOLET,
    roundness: 6,
    relief_height: 7,
    relief_blur: 0.9,
    lip: { width: 0.9, opacity: 0.4, colour: '#c8a8ff' },
    relief: (pen) => {
      stroke(pen, '-3,-86 -4,-66 -5,-44', 4, RAISED, 0.8);
      stroke(pen, '2,-86 3,-66 2,-40', 3.4, SUNK, 0.8);
      stroke(pen, '9,-86 11,-66 14,-38', 5, RAISED, 0.8);
      stroke(pen, '14,-86 17,-66 20,-44', 3, SUNK, 0.8);
    },
    paint: (pen) => {
      stroke(pen, '-13,-52 -5,-54 4,-52 13,-49 28,-52', 2.6, GOLD, 0.95, [1, 1]);
      spot(pen, 4, -82, 26, 10, '#1d0f40', 0.7);
    },
  });
  for (const side of [
    '-29,-92,1 -11,-88,1 -9,-72,1 -20,-60,1 -34,-70,1',
    '18,-88,1 32,-92,1 40,-72,1 31,-62,1 21,-70,1',
  ]) {
    forge(layer, outline(side), { ...PLATE, roundness: 6, lip: { width: 1, opacity: 0.8 } });
  }
  bar(layer, '-30,-92,9 2,-86,9 33,-92,9', 4);
  for (const [x, y] of [
    [-22, -90],
    [-12, -88],
    [18, -88.4],
    [27, -90.4],
  ])
    rivet(layer, x, y, 1.5, EDGE);
  forge(layer, outline('6,-96,1 15,-86,1 6,-76,1 -3,-86,1'), { ...TRIM, roundness: 5 });
  forge(layer, outline('6,-91,1 10.6,-86,1 6,-81,1 1.4,-86,1'), {
    ...PLATE,
    colour: ENAMEL,
    roundness: 3,
    outline: 0.7,
  });
}
