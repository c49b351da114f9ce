// The spirit's hood, and the skull of light in it.
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { cloth, LIGHT } from './shroud.ts';

/** Width of the outlines, in the units that the face is painted in: 100 from chin to crown. */
const LINE = 2.2;

/**
 * Paints from back to front: the hollow of the hood, the skull, then the cloth around it. All of
 * it is drawn in the large units of the face and scaled by 0.56, which brings `LINE` to about 1.2,
 * the outline that `cloth` uses elsewhere.
 */
export function head(layer: Layer) {
  draw_within(layer, place(26, -160, 0.12, 0.56), () => {
    paint_piece(layer, outline('-14,-34 14,-46 38,-36 50,-10 48,22 34,46 8,50 -14,30 -20,0'), {
      material: 'cloth',
      colour: '#141c38',
      roundness: 18,
      bulge: -1,
      outline: LINE,
      // A wide glow lies under a smaller, brighter one, so the light seems to come from behind the
      // skull.
      glaze: (pen) => {
        spot(pen, 20, 10, 40, 46, '#2cb8b4', 0.9);
        spot(pen, 20, 12, 26, 30, LIGHT, 0.7);
      },
    });
    face(layer);
    // The outline runs round the outside of the hood and returns along the inner edge, which
    // leaves an opening at the front. Since the cloth is painted after the skull, this inner edge
    // covers the back of it.
    cloth(
      layer,
      outline(
        '44,-40 20,-57 -10,-64 -38,-66 -66,-76 -102,-84,1 -78,-62 -56,-42 -47,-14 -50,14 -46,38 -54,60,1 -34,56 -22,72,1 -6,62 14,74,1 24,60 46,58,1 40,48 22,52 2,48 -13,34 -19,12 -15,-12 -4,-30 14,-38 32,-35 48,-22,1',
      ),
      {
        roundness: 13,
        relief_height: 13,
        relief_blur: 1.6,
        outline: LINE,
        lip: { width: 2, opacity: 0.5, colour: '#e4fff8' },
        folds: [
          ['-84,-74 -44,-56 -20,-40 -12,-22', 12],
          ['-60,-74 -16,-58 18,-48', 8],
          ['-44,-24 -36,8 -40,46', 11],
          ['-24,6 -24,34 -18,58', 9],
        ],
        glaze: (pen) => {
          // The light flickers over the inner edge.
          stroke(
            pen,
            '46,-26 16,-37 -4,-29 -16,-10 -18,14 -12,34 4,47 24,51 42,48',
            9,
            LIGHT,
            0.4,
            [0.3, 0.5],
          );
          stroke(
            pen,
            '46,-25 16,-36 -4,-28 -15,-10 -17,14 -11,33 4,46 24,50 42,47',
            3.4,
            '#ffffff',
            0.55,
            [0.3, 0.5],
          );
        },
      },
    );
  });
}

/** A skull of light. The brow stays in the dark of the hood. */
function face(layer: Layer) {
  // The fade starts at the height of the eyes and ends near the crown, so the hollow painted
  // earlier shows through above them.
  paint_piece(
    layer,
    outline('-4,-20 12,-34 32,-32 44,-16 44,0 41,10,1 38,18 36,36 28,46 16,45 8,34 4,20 -4,10,1 -8,-4'),
    {
      material: 'snow',
      colour: '#a6f0e0',
      roundness: 10,
      outline: LINE * 0.6,
      outline_colour: '#0c4450',
      relief_height: 9,
      relief_blur: 1,
      fade: { from: [20, -10], to: [18, -33] },
      // Brows and cheekbone are raised and the cheeks below them sunk. Eyes, nose and mouth are
      // not modelled here but painted on top as flat dark shapes.
      relief: (pen) => {
        stroke(pen, '-6,-12 8,-14 22,-3', 7, RAISED, 1);
        stroke(pen, '26,-3 36,-13 44,-12', 6, RAISED, 1);
        stroke(pen, '-3,8 8,12 16,10', 7, RAISED, 1);
        stroke(pen, '6,18 11,26 11,36', 6, SUNK, 1);
        stroke(pen, '39,16 36,24 36,34', 4, SUNK, 1);
      },
    },
  );
  // The order matters: first the dark holes, then the teeth over the mouth and the lights over the
  // sockets. Painted last, the holes would swallow both.
  draw_on(layer, (pen) => {
    const dark = '#082434';
    fill(pen, outline('-3,-9,1 8,-9 21,1,1 18,9 8,9 -1,3'), dark);
    fill(pen, outline('28,1,1 36,-8 43,-9,1 43,1 36,8 29,7'), dark);
    fill(pen, outline('21,15 24,6,1 28,14 25,17'), dark);
    fill(pen, outline('9,22,1 22,19 38,21,1 36,32 29,42 18,41 11,32'), dark);
    // Long teeth, each a little different.
    for (const [x, long] of [
      [11.6, 5],
      [15.6, 7],
      [20, 7.6],
      [24.4, 7.4],
      [28.6, 7.6],
      [32.6, 6.4],
      [36, 4.6],
    ] as const)
      fill(
        pen,
        outline([
          [x - 1.9, 19.6, 1],
          [x + 1.9, 19.4, 1],
          [x + 1.2, 20 + long],
          [x - 1, 20 + long],
        ]),
        '#e4fff8',
      );
    // The lower teeth stand on y = 41.6 and grow upwards, so their length is subtracted: 7 gives a
    // tip at 34. The upper tooth above it ends at 27.4, and the gap between them keeps the mouth
    // open. Their duller colour sets them back.
    for (const [x, long] of [
      [15.6, 5],
      [19.6, 6.6],
      [23.8, 7],
      [28, 5.4],
    ] as const)
      fill(
        pen,
        outline([
          [x - 1.8, 41.6, 1],
          [x + 1.8, 41.6, 1],
          [x + 1, 41 - long],
          [x - 1, 41 - long],
        ]),
        '#9fe4d8',
      );
    // Both points lie inside the sockets filled above and must move with them. The second eye is
    // on the side turned away, so its size of 0.85 shrinks the glow from 17 to about 14.5.
    for (const [x, y, size] of [
      [10, 1, 1],
      [36.4, 0.6, 0.85],
    ] as const) {
      spot(pen, x, y, 17 * size, 13 * size, '#66fff0', 0.7);
      spot(pen, x, y, 9 * size, 8 * size, '#ffffff', 1);
      fill(pen, ellipse(x, y, 3.6 * size), '#ffffff');
    }
  });
}
