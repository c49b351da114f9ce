// The giant's head: a small helmet with slits of light under a golden brow, and a lower jaw like a grate.
import { rivet } from '../../tools/motifs.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { fill, RAISED, spot, stroke } from '../../tools/strokes.ts';
import { forge, GOLD, PLATE, TRIM } from './metal.ts';

/** The head has its own units: 100 from chin to crown. */
export function head(layer: Layer) {
  draw_within(layer, place(28, -153, 0.1, 0.231), () => {
    // Line widths are in head units too, so they look thick here: at a scale of 0.231 a line of 3
    // comes out at about 0.7.
    const line = 3;
    forge(layer, outline('-40,10 -42,-16 -30,-38 -8,-48 16,-46 34,-34 42,-16 40,6 30,26 -20,30'), {
      ...PLATE,
      colour: '#8a96b6',
      roundness: 15,
      outline: line,
      lip: { width: 3, opacity: 0.8 },
      exposure: 0.08,
    });
    // The dark hollow of the face, against which the slits of light stand out.
    forge(layer, outline('-14,-10 16,-8 42,-12 42,16 20,24 -12,20'), {
      material: 'metal',
      colour: '#1c2138',
      roundness: 6,
      outline: 1,
    });
    draw_on(layer, (pen) => {
      for (const [shape, x, w] of [
        ['-11,-5,1 12,7,1 11,13 -7,9', 1, 24],
        ['25,7,1 42,-5,1 41,8 27,13', 33, 16],
      ] as const) {
        // The blue glow comes before its slit, so that the slit keeps a sharp, nearly white edge.
        spot(pen, x, 6, w, 15, '#2f8cf0', 1);
        fill(pen, outline(shape), '#dcf8ff');
      }
    });
    // Painted after the eyes, so that the jaw cuts off the lower part of their glow.
    forge(
      layer,
      outline('-38,6 -18,12,1 2,18 18,14 30,18 43,10,1 48,26 42,46 28,58,1 6,60,1 -20,50 -36,30'),
      {
        ...PLATE,
        colour: '#8a96b6',
        roundness: 9,
        outline: line,
        exposure: 0.1,
        lip: { width: 2.6, opacity: 0.9 },
      },
    );
    // Dark slots make the grate. All begin at 27, and the middle two reach 46 against 44 for the
    // outer ones, in line with the curve of the chin.
    for (const [x, height] of [
      [0, 17],
      [10, 19],
      [20, 19],
      [30, 17],
    ])
      paint_piece(
        layer,
        tube(
          [
            [x, 27, 5],
            [x + 1, 27 + height, 4],
          ],
          4,
        ),
        { material: 'metal', colour: '#10203c', roundness: 2, outline: 0.8, shadow: 0 },
      );
    for (const [x, y] of [
      [-24, 24],
      [-18, 38],
    ])
      rivet(layer, x, y, 4, GOLD);
    const brow = outline(
      '-46,-18,1 -24,-22 0,-17 19,0,1 32,-15 46,-24,1 46,-12 32,0 19,13,1 2,0 -20,-7 -40,-4,1',
    );
    // The brow comes after the eyes so that its strong shadow falls on them.
    paint_piece(layer, brow, { ...TRIM, roundness: 6, outline: line * 0.8, shadow: 0.9, shadow_blur: 3 });
    // The crest is last because its lower tip laps over the middle of the brow.
    forge(layer, outline('9,-8 4,-36 -4,-50 -22,-58,1 0,-59 21,-48 27,-28 25,-8 18,4,1'), {
      ...TRIM,
      roundness: 6,
      outline: line * 0.8,
      relief_height: 5,
      relief_blur: 1,
      relief: (pen) => stroke(pen, '18,0 15,-34 -6,-58', 5, RAISED, 1),
    });
  });
}
