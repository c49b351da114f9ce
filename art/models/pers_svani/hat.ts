// A pointed hat of red felt with a rim of fur and three feathers of an eagle.
import { fur } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { bronze, cloth, FUR, LINE, RED } from './stuff.ts';

export function hat(layer: Layer) {
  draw_within(layer, place(-1, -6, -0.05), () => felt_hat(layer));
}

function felt_hat(layer: Layer) {
  for (const [x, y, turn, length] of [
    [-34, -44, -1.35, 62],
    [-30, -52, -1.02, 72],
    [-22, -58, -0.7, 66],
  ])
    draw_within(layer, place(x, y, turn), () => feather(layer, length, 17, 2));
  paint_piece(layer, outline('-36,-30 -31,-54 -18,-76 -10,-98 -2,-108 8,-100 20,-74 33,-52 37,-32 0,-26'), {
    ...cloth,
    colour: RED,
    roundness: 20,
    outline: LINE,
    relief_height: 9,
    relief_blur: 0.8,
    relief: (pen) => {
      for (const x of [-21, 1, 22])
        stroke(pen, `${x * 1.4},-28 ${x},-60 ${x * 0.2 - 1},-102`, 3.4, SUNK, 0.9, [1, 0.2]);
    },
    paint: (pen) => {
      stroke(pen, '-36,-52 0,-46 36,-54', 5, '#f0b848', 1, [1, 1]);
      stroke(pen, '-30,-64 -20,-58 -10,-66 0,-59 10,-66 20,-60 30,-66', 3.4, '#f0b848', 1, [1, 1]);
    },
  });
  paint_piece(layer, ellipse(-1, -109, 7), {
    ...bronze,
    colour: '#e8b448',
    roundness: 6,
    outline: LINE * 0.8,
  });
  const row = { count: 13, length: 17, width: 15 };
  fur(
    layer,
    [
      { ...row, line: '-44,-20 -20,-28 10,-31 41,-27', from: 2.3, to: 0.8 },
      { ...row, line: '-42,-30 -18,-38 12,-41 40,-37', from: 2.7, to: 0.4 },
    ],
    { ...FUR, outline: 1.5 },
    5,
  );
}

/** An eagle's feather, white with a black tip. It points up, with its quill at the origin. */
export function feather(layer: Layer, length: number, width: number, line = 0.9) {
  const half = width / 2;
  paint_piece(
    layer,
    outline(
      `0,0 ${half * 0.7},${-length * 0.2} ${half},${-length * 0.55} ${half * 0.8},${-length * 0.8} 0,${-length},1 ${-half * 0.7},${-length * 0.82} ${-half},${-length * 0.5} ${-half * 0.6},${-length * 0.2}`,
    ),
    {
      material: 'cloth',
      colour: '#f6eedc',
      roundness: half * 0.9,
      outline: line,
      relief_height: width * 0.2,
      relief_blur: 0.2,
      relief: (pen) => {
        for (let y = 0.15; y < 0.95; y += 0.09)
          for (const side of [-1, 1])
            stroke(
              pen,
              `0,${-length * y} ${half * side},${-length * (y + 0.1)}`,
              width * 0.08,
              SUNK,
              0.6,
              [1, 1],
            );
        stroke(pen, `0,0 0,${-length}`, width * 0.12, RAISED, 1, [1, 0.3]);
      },
      paint: (pen) => {
        fill(
          pen,
          outline(
            `${-width},${-length * 0.66},1 0,${-length * 0.74},1 ${width},${-length * 0.66},1 ${width},${-length * 1.1},1 ${-width},${-length * 1.1},1`,
          ),
          '#2a2028',
        );
        stroke(pen, `0,0 0,${-length}`, width * 0.1, '#c89858', 1, [1, 0.3]);
      },
    },
  );
}
