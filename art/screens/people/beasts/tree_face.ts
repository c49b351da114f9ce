// A tree with a face.
import { type Colour, darker, lighter } from '../../../tools/colour.ts';
import { fur } from '../../../tools/motifs.ts';
import { draw_on, type Layer } from '../../../tools/painting.ts';
import { paint_piece } from '../../../tools/piece.ts';
import { ellipse, outline, tube } from '../../../tools/shapes.ts';
import { fill, type Pen, RAISED, SUNK, spot, stroke } from '../../../tools/strokes.ts';
import { body } from './beast.ts';

/**
 * Paints a tree with a face in three colours, on a layer that is handed over later. The work goes
 * from back to front: branches, trunk, nose, then mouth and eyes, brows, and at the end the
 * leaves. The trunk covers the lower ends of the branches, and the leaves cover its upper edge, so
 * this order has to stay. Trunk and nose share the function `grooves`, which ties their bark
 * together.
 */
export const tree_face = (bark: Colour, leaves: Colour, glow: Colour) => (layer: Layer) => {
  for (const branch of [
    '36,40,14 20,20,10 4,12,5 -6,-4,2',
    '74,36,13 92,18,10 108,12,5 120,-2,2',
    '54,30,12 56,8,9 48,-10,4',
  ])
    paint_piece(layer, tube(branch), body(bark, 5, 'wood'));
  const grooves = (pen: Pen) => {
    for (let groove = 0; groove < 13; groove++) {
      // The grooves spread towards the roots: the first runs from x 28 at the top to 19 at the
      // bottom, the last from 95.2 to 95.8. The remainder by 3 bends the middle by -2, 0 or 2, so
      // that neighbours don't run parallel.
      const x = 24 + groove * 5.6;
      stroke(
        pen,
        `${x + 4},20 ${x + (groove % 3) * 2 - 2},56 ${x - 5 + groove * 0.8},104`,
        2.4,
        groove % 2 ? RAISED : SUNK,
        0.9,
        [0.6, 0.9],
      );
    }
  };
  paint_piece(layer, outline('12,106 22,82 26,56 32,34 48,24 68,24 82,36 86,58 90,84 102,106'), {
    ...body(bark, 18, 'wood'),
    relief: grooves,
  });
  // The nose uses the same grooves at the same coordinates as the trunk, so the lines of the bark
  // run on across it. Only its lighter colour and its own edge set it apart.
  paint_piece(layer, outline('56,46 64,44 72,62 76,72 66,76 58,72 56,60'), {
    ...body(lighter(bark, 0.1), 7, 'wood'),
    relief: grooves,
  });
  draw_on(layer, (pen) => {
    fill(pen, outline('46,82 58,79 70,80 84,78 80,86 66,89 54,88'), '#24161a');
    for (const [x, y] of [
      [45, 53],
      [81, 52],
    ]) {
      fill(pen, outline(`${x - 10},${y + 1} ${x},${y - 7} ${x + 9},${y - 1} ${x},${y + 6}`), '#1e1218');
      // The glow reaches 12 by 9 from the centre, further than the dark socket of about 10 by 7,
      // so some light falls on the bark around it. The pale pupil has to follow, or the glow would
      // tint it.
      spot(pen, x, y, 12, 9, glow, 0.9);
      fill(pen, ellipse(x, y, 3, 2.4), lighter(glow, 0.7, '#ffffff'));
    }
  });
  // Painted after the eyes, so that the brows overlap the upper rims of the sockets.
  for (const brow of ['32,46,5 44,40,8 57,48,4', '70,47,4 82,40,7 92,46,4'])
    paint_piece(layer, tube(brow), body(darker(bark, 0.1), 4, 'wood'));
  const tufts = { count: 13, length: 17, width: 13 };
  // The first line runs below the mouth like a beard; the other two cross the top of the trunk, at
  // y 22 and y 10, as its crown.
  fur(
    layer,
    [
      { ...tufts, line: '24,92 44,98 70,98 96,92', from: 1.9, to: 1.2 },
      { ...tufts, line: '16,22 40,26 72,26 104,20', from: 3.6, to: 5.8 },
      { ...tufts, line: '10,10 40,14 72,14 108,8', from: 3.8, to: 5.6 },
    ],
    {
      middle: leaves,
      tips: lighter(leaves, 0.35, '#e8f08a'),
      roots: darker(leaves, 0.5, '#12303a'),
      outline: 0.9,
    },
    17,
  );
};
