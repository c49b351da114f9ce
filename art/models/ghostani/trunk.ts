// The spirit's chest: cloth over a cold light.
import { draw_on, type Layer } from '../../tools/painting.ts';
import { outline } from '../../tools/shapes.ts';
import { spot } from '../../tools/strokes.ts';
import { cloth, LIGHT, vanish } from './shroud.ts';

export const CHEST = outline(
  '4,-150 -16,-142 -30,-124 -30,-104 -24,-86,1 -12,-94 -2,-82,1 10,-92 22,-82,1 30,-94 40,-88,1 42,-110 44,-130 34,-146',
);

export function trunk(layer: Layer) {
  cloth(layer, CHEST, {
    roundness: 17,
    folds: [
      ['-14,-136 -22,-118 -20,-96', 6],
      ['36,-134 36,-116 32,-98', 6],
      ['-4,-132 -8,-112 -4,-96', 4],
    ],
  });
  // With source-atop the light lands only where cloth is already painted, so the cloth has to come
  // first and nothing spills past the edge of the chest.
  draw_on(layer, (pen) => spot(pen, 24, -126, 30, 22, LIGHT, 0.5), 'source-atop');
  // Comes last, so that it works on the light as well as on the cloth.
  vanish(layer, [10, -120], [6, -80], 0.7);
}
