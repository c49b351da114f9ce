// The gremlin's head with two bat ears, nearly a third of his size. From chin to crown it is about 100 units high.

import { type Colour, darker } from '../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, place } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { brows_and_whiskers, eye, loupe, mouth } from './face.ts';
import { hat } from './hat.ts';
import { DARK_HIDE, HIDE, hide, LINE, metal, ROSE, spots } from './materials.ts';

function ear(layer: Layer, shape: string, ribs: readonly string[], colour: Colour, inner: Point) {
  paint_piece(layer, outline(shape), {
    ...hide({ colour, roundness: 8, outline: LINE }),
    relief_height: 8,
    relief_blur: 0.8,
    relief: (pen) => {
      spot(pen, ...inner, 42, 22, SUNK, 0.8, inner[0] < 0 ? 0.6 : -0.6);
      for (const rib of ribs) stroke(pen, rib, 4.4, RAISED, 0.8, [1, 0.2]);
    },
    paint: (pen) => {
      spot(pen, ...inner, 46, 23, ROSE, 1, inner[0] < 0 ? 0.6 : -0.6);
      spot(pen, inner[0] * 0.62, inner[1] * 0.5, 16, 12, '#5a1c44', 0.85, inner[0] < 0 ? 0.6 : -0.6);
      for (const rib of ribs) stroke(pen, rib, 2, '#7c2c50', 0.55, [1, 0]);
    },
  });
}

export function head(layer: Layer) {
  ear(
    layer,
    '20,-30 38,-54 62,-74 92,-84,1 88,-66 92,-54,1 80,-44 78,-32,1 58,-20 38,-12',
    ['30,-26 52,-50 84,-76', '34,-22 58,-38 86,-56', '34,-18 54,-26 74,-34'],
    darker(HIDE, 0.22),
    [54, -42],
  );
  // The neck ends behind the collar.
  paint_piece(layer, outline('-24,24 16,30 20,62 -30,62'), {
    ...hide({ colour: darker(HIDE, 0.3, DARK_HIDE), roundness: 12, outline: LINE }),
  });
  paint_piece(
    layer,
    outline(
      '-38,-8 -34,-30 -18,-44 6,-48 26,-43 38,-28 41,-12 40,-2 47,8 49,20 42,34 26,44 4,47 -18,43 -36,30 -42,10',
    ),
    {
      ...hide({ roundness: 22, outline: LINE }),
      relief_height: 10,
      relief_blur: 1,
      relief: (pen) => {
        spot(pen, 3, -6, 18, 15, SUNK, 0.7);
        spot(pen, 33, -6, 9, 11, SUNK, 0.7);
        spot(pen, -18, 14, 16, 11, RAISED, 0.8, -0.4);
        spot(pen, 26, 9, 14, 9, RAISED, 0.6);
        spot(pen, 16, 42, 20, 7, RAISED, 0.8);
        stroke(pen, '-30,4 -34,16 -28,30', 3.4, SUNK, 0.8);
        stroke(pen, '-18,16 -8,20 4,20', 2.6, SUNK, 0.7);
        stroke(pen, '-16,40 4,43 24,40', 2.4, SUNK, 0.6);
      },
      paint: (pen) => {
        spot(pen, 4, -34, 30, 14, '#a8d8a8', 0.5);
        spot(pen, 27, 2, 14, 14, '#c8707c', 0.7);
        spot(pen, 10, 44, 36, 13, '#b8d0a0', 0.45);
        spot(pen, 3, -4, 20, 16, DARK_HIDE, 0.8);
        spot(pen, 33, -4, 11, 13, DARK_HIDE, 0.8);
        for (const [x, y, size] of spots('-30,-12,3.4 -34,2,2.6 -24,-20,2.4 -28,12,2'))
          spot(pen, x, y, size, size, DARK_HIDE, 0.7);
      },
    },
  );
  draw_on(layer, mouth);
  // A snub nose with wide nostrils.
  paint_piece(layer, outline('18,2 23,-7 29,-9 35,-5 41,1 45,7 43,13 37,16 29,14.6 21,14 16,9'), {
    ...hide({ colour: '#bd7480', exposure: 0.1, roundness: 7, outline: LINE * 0.7 }),
    fade: { from: [30, -1], to: [27, -9] },
    gloss: 0.6,
    relief_height: 4,
    relief: (pen) => spot(pen, 29, 6, 8, 5, RAISED, 0.8),
  });
  draw_on(layer, (pen) => {
    fill(pen, ellipse(25.4, 10, 3, 2, -0.4), '#2c1424');
    fill(pen, ellipse(38, 11, 2.6, 1.9, 0.4), '#2c1424');
    spot(pen, 31, 2, 6, 4, '#ffe0d8', 0.6);
    eye(pen, 33.6, -7, 7.4, 8.4, 35);
    stroke(pen, '25,-12 33,-16 42,-11', 3.4, '#1c1024', 1, [0.7, 0.4]);
  });
  loupe(layer);
  brows_and_whiskers(layer);
  draw_within(layer, place(0, -6, 0.03), () => hat(layer));
  ear(
    layer,
    '-27,-20 -44,-46 -72,-69 -114,-82,1 -104,-64 -108,-52,1 -94,-40 -97,-27,1 -80,-17 -78,-7,1 -58,-1 -42,5 -30,2 -25,-8',
    ['-32,-8 -62,-44 -106,-76', '-32,-8 -66,-30 -101,-52', '-32,-8 -62,-18 -90,-28', '-32,-8 -52,-8 -72,-8'],
    HIDE,
    [-62, -30],
  );
  draw_within(layer, place(-90, -19), () =>
    paint_piece(
      layer,
      ellipse(0, 4, 7, 8),
      metal({ roundness: 2.4, outline: 1.6, holes: [ellipse(0, 4, 3.6, 4.6)] }),
    ),
  );
}
