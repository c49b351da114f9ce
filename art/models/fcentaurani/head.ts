// The centaur's head: a felt hat with a fur brim, and the ears of a horse. Drawn in the units of `face`.

import { darker, lighter, mix } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline } from '../../tools/shapes.ts';
import { SUNK, stroke } from '../../tools/strokes.ts';
import { face, HEAD_LINE } from '../shared/face.ts';
import { tuft } from '../shared/hair.ts';
import { long_lock, shaggy_fur } from '../shared/hide.ts';
import { BRONZE, FUR_TIPS, GOLD, MANE, RED, SKIN, TRIM } from './colours.ts';

/**
 * Paints from back to front: the loose hair behind the head, the face, the tufts over it, then the
 * ear, the hat with its knob, and the fur. Each step hides the roots or the edges of the one
 * before, so the order can't be changed freely.
 */
export function head(layer: Layer) {
  const back: [string, number, number][] = [
    ['-18,-20 -40,0 -50,34 -74,62', 15, -0.2],
    ['-16,-10 -32,10 -38,44 -52,78', 15, -0.1],
    ['-20,-26 -46,-16 -62,10 -92,30', 14, 0],
    ['-16,-4 -26,16 -28,44 -34,74', 13, 0.1],
    ['-18,-18 -38,-2 -52,24 -76,44', 13, 0.14],
    ['-17,-10 -32,8 -40,32 -56,60', 11, 0.2],
  ];
  // The sign of the third number picks the direction: -0.2 darkens the mane by 0.2, while 0.14
  // lightens it by 0.14. Zero takes the lighter branch with an amount of 0. The darkest locks
  // stand first, so they lie undermost.
  for (const [points, width, light] of back)
    long_lock(layer, points, width, light < 0 ? darker(MANE, -light) : lighter(MANE, light, '#a06040'), {
      line: HEAD_LINE * 0.6,
      strands: 6,
      taper: [0.6, 1, 0.8, 0.05],
    });
  // The face leaves out its own ear because the ear of a horse is painted further down.
  face(layer, {
    skin: SKIN,
    hair: '#2c1c20',
    stubble: '#6a4438',
    iris: ['#3a2412', '#a8702c'],
    gaunt: 0.4,
    seed: 9,
    without: ['ear'],
  });
  const hair = '#33222a';
  const lit = lighter(hair, 0.14, '#a06040');
  tuft(layer, '-16,2 -15,16 -12,30 -6,42', 10, hair, hair);
  tuft(layer, '20,27 13,29 8,38 6,54', 6, lit, hair);
  tuft(layer, '23,27 30,29 34,38 34,52', 5.4, hair, hair);
  tuft(layer, '15,44 15,50 18,58 21,68', 8, hair, hair);
  tuft(layer, '23,44 24,51 23,59 22,70', 8, lit, hair);
  // ear of a horse
  paint_piece(layer, outline('-15,-6 -26,-14 -54,-24,1 -44,-6 -26,8 -15,9'), {
    material: 'skin',
    colour: mix(SKIN, '#b84c36', 0.15),
    roundness: 6,
    outline: HEAD_LINE * 0.9,
    relief_height: 6,
    relief: (pen) => stroke(pen, '-18,1 -30,-6 -46,-17', 6, SUNK, 0.9),
  });
  // felt hat
  paint_piece(layer, outline('-31,-34 -25,-56 -9,-74 1,-100,1 14,-76 30,-58 38,-36 4,-30'), {
    material: 'cloth',
    colour: RED,
    roundness: 17,
    outline: HEAD_LINE,
    relief_height: 8,
    relief_blur: 0.9,
    lip: { width: 2, opacity: 0.3, colour: '#ff9a70' },
    // These two seams and the gold lines in `paint` follow the same points. The groove is 4 wide
    // and the gold 2, so the gold lies in the middle of the groove. Change both together.
    relief: (pen) => {
      stroke(pen, '1,-98 -8,-64 -12,-36', 4, SUNK, 0.8, [0.3, 1]);
      stroke(pen, '2,-98 14,-64 20,-36', 4, SUNK, 0.8, [0.3, 1]);
    },
    paint: (pen) => {
      stroke(pen, '1,-98 -8,-64 -12,-36', 2, GOLD, 0.9, [0.5, 1]);
      stroke(pen, '2,-98 14,-64 20,-36', 2, GOLD, 0.9, [0.5, 1]);
    },
  });
  // Sits on the peak of the hat outline, which is at 1,-100, and covers the point.
  paint_piece(layer, ellipse(1, -100, 6), {
    material: 'metal',
    colour: BRONZE,
    roundness: 5,
    outline: HEAD_LINE * 0.8,
  });
  const brim = { length: 23, width: 15 };
  // Comes last so that the fur hides the lower edge of the hat, which lies between y -30 and -36
  // or so. The three rows climb from about y -30 to -46.
  shaggy_fur(
    layer,
    [
      { ...brim, line: '-30,-30 -12,-29 8,-32 26,-33 38,-32', count: 15, from: 2.5, to: 0.6 },
      { ...brim, line: '-34,-38 -12,-37 8,-40 26,-41 40,-38', count: 16, from: 2.9, to: 0.3 },
      { ...brim, line: '-33,-46 -12,-46 8,-49 26,-49 38,-46', count: 16, from: 3.2, to: 0 },
    ],
    TRIM,
    { seed: 5, line: HEAD_LINE * 0.45, tips: FUR_TIPS },
  );
}
