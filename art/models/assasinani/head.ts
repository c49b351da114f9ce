// The killer's head: a hood with a long ear, and a mask.
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline } from '../../tools/shapes.ts';
import { fill, fold, RAISED, spot, stroke } from '../../tools/strokes.ts';
import { plain } from '../shared/details.ts';
import { face } from '../shared/face.ts';
import { COOL_LIP, SILVER, SKIN } from './colours.ts';
import { hood, LINE } from './hood.ts';

export function head(layer: Layer) {
  // A dark backing goes down before everything else, so any gap between the face and the hood
  // shows shadow.
  plain(
    layer,
    outline('20,-50 -20,-56 -46,-30 -44,30 -20,60 20,58 34,30 36,-20'),
    'cloth',
    '#22142e',
    16,
    LINE,
  );
  // Three features are left out because they come from elsewhere: the eyes are drawn below, the
  // mask hides the mouth, and hood() paints the ear.
  face(layer, {
    skin: SKIN,
    hair: '#e8e4f4',
    red: '#7a3a78',
    red_strength: 0.25,
    stubble: '#5a5088',
    gaunt: 0.8,
    lines: ['#2c1a44', '#2a1438', '#54407c'],
    without: ['ear', 'eyes', 'mouth'],
    seed: 4,
    paint: (pen) => {
      // The shadow of the hood, and war paint down through the eyes.
      spot(pen, 14, -32, 46, 26, '#1c1030', 0.95);
      stroke(pen, '2,-8 3,6 0,24', 6, '#2a1438', 0.7);
    },
  });
  draw_on(layer, (pen) => {
    // Only the glow and the bright core scale with size; the outline is given at its final size.
    // At 0.78 the glow measures 11.7 by 7.02 instead of 15 by 9.
    const eye = (points: string, x: number, size: number) => {
      spot(pen, x, 0.6, 15 * size, 9 * size, '#e02aa8', 0.7);
      fill(pen, outline(points), '#ff58cc');
      spot(pen, x + 1, 0.6, 4.6 * size, 2.8 * size, '#fff0fc', 1);
    };
    eye('-6,-4.4,1 4,-4 12,3,1 3,4.4', 4, 1);
    eye('24,3.4,1 30,-3.4 36,-5,1 33,3.6', 30.4, 0.78);
    // These dark lines follow the eyes so that they cover the upper edge of the glow.
    stroke(pen, '-9,-7 2,-7 14,2', 3.4, '#1c1030', 1, [0.4, 0.6]);
    stroke(pen, '22,2 29,-6.4 38,-8', 3, '#1c1030', 1, [0.6, 0.4]);
  });
  // The mask covers mouth and jaw; silver fangs are sewn on it.
  paint_piece(
    layer,
    outline('-17,10 -4,14 10,18 19,14 27,15,1 36,19 38,23 33,32 31,42 25,51 15,56 2,52 -10,45 -18,32'),
    {
      material: 'leather',
      colour: '#2a1c3e',
      roundness: 12,
      outline: LINE * 0.8,
      relief_height: 7,
      lip: { ...COOL_LIP, width: 2 },
      relief: (pen) => {
        spot(pen, 24, 32, 12, 12, RAISED, 0.7);
        fold(pen, '-12,22 0,26 10,24', 4, 0.6);
        fold(pen, '-10,34 2,38 12,36', 4, 0.6);
      },
      paint: (pen) => {
        // The seam keeps about 2.5 units below the upper edge of the mask: 10,18 there is 10,20.4
        // here.
        stroke(pen, '-17,12.6 -4,16.4 10,20.4 19,16.4 28,17.4 37,21.6', 2.4, SILVER, 1, [1, 1]);
        // Each row is the middle of a fang's root and its length. The first gives 11.6,29 and
        // 16.4,29 with the tip at 14,38.
        for (const [x, y, h] of [
          [14, 29, 9],
          [20, 30, 11],
          [26, 30, 10],
          [31, 29, 7],
        ] as const)
          fill(
            pen,
            [
              [x - 2.4, y],
              [x + 2.4, y],
              [x, y + h],
            ],
            '#d8dcf0',
          );
        // The thread is drawn after the fangs, so it crosses over their roots.
        stroke(pen, '9,28 20,31 33,28', 2, SILVER, 1, [0.6, 0.6]);
      },
    },
  );
  // The hood comes last because its rim and its locks of hair must overlap the face and the mask.
  hood(layer);
}
