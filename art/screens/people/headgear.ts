// What the heroes wear on their heads, in the units of `face`.

import { FACE_LINE } from '../../people/faces/face.ts';
import { type Colour, darker, lighter } from '../../tools/colour.ts';
import { fur } from '../../tools/motifs.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place, tube } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';

const metal = (colour: Colour): PieceStyle => ({
  material: 'metal',
  colour,
  roundness: 4,
  outline: FACE_LINE * 0.8,
});
const cloth = (colour: Colour): PieceStyle => ({
  material: 'cloth',
  colour,
  roundness: 14,
  outline: FACE_LINE,
  relief_height: 8,
  relief_blur: 0.9,
});

/** A band around the brow with a stone in the middle. */
export const circlet = (colour: Colour, stone: Colour) => (layer: Layer) => {
  paint_piece(layer, tube('-45,-8,2 -34,-21,4.6 -12,-30,6 12,-33.6,6.4 28,-32,5.6 38,-25,3'), metal(colour));
  paint_piece(layer, outline('17,-43,1 22.4,-33 17,-21,1 11.6,-33'), {
    ...metal(stone),
    material: 'leather',
    gloss: 0.7,
  });
};

/** A circlet with slender thorns on its band. */
export const tiara = (colour: Colour, stone: Colour) => (layer: Layer) => {
  for (const [x, y, lean, height] of [
    [-22, -25, -0.5, 16],
    [-8, -30, -0.28, 22],
    [32, -29, 0.3, 15],
    [24, -32, 0.16, 21],
    [10, -33, -0.06, 31],
  ])
    draw_within(layer, place(x, y, lean), () =>
      paint_piece(
        layer,
        outline(`-4.4,3,1 -1.8,${-height * 0.5} 0,${-height},1 1.8,${-height * 0.5} 4.4,3,1`),
        {
          ...metal(colour),
          roundness: 3,
        },
      ),
    );
  circlet(colour, stone)(layer);
};

/** A deep hood that leaves the face free. */
export const hood = (colour: Colour, trim: Colour) => (layer: Layer) => {
  const shape =
    '41,-22,1 37,-42 24,-58 2,-66 -22,-64 -44,-50 -56,-24 -58,8 -56,40 -50,72 -6,76 24,70 12,58 2,44 -8,28 -12,8 -11,-10 -4,-24 9,-33 26,-34';
  paint_piece(layer, outline(shape), {
    ...cloth(colour),
    relief: (pen) => {
      stroke(pen, '34,-36 14,-47 -12,-40 -26,-14 -26,16 -14,46', 7, RAISED, 0.7, [0.5, 0.6]);
      stroke(pen, '24,-46 0,-56 -28,-46 -42,-14 -42,30', 6, SUNK, 0.8, [0.2, 0.2]);
      stroke(pen, '-46,10 -36,36 -24,66', 5, SUNK, 0.7);
    },
    paint: (pen) => {
      stroke(pen, '41,-24 26,-35 8,-34 -6,-24 -12,-8 -12,10 -7,30 4,46 16,60', 5, trim, 1, [0.8, 0.8]);
      spot(pen, -36, 20, 30, 50, darker(colour, 0.5), 0.6);
    },
  });
};
export const hood_behind = (colour: Colour) => (layer: Layer) =>
  paint_piece(layer, outline('10,-60 -20,-60 -46,-40 -54,0 -52,60 30,66 42,20 40,-30'), {
    ...cloth(darker(colour, 0.55)),
    roundness: 18,
  });

/** A pointed felt hat with a broad brim of fur. */
export const fur_hat = (colour: Colour, trim: Colour) => (layer: Layer) => {
  paint_piece(layer, outline('-38,-28 -30,-52 -12,-76 4,-98,1 18,-74 32,-52 38,-32 0,-26'), {
    ...cloth(colour),
    relief: (pen) => {
      for (const x of [-20, 0, 20])
        stroke(pen, `${x * 1.4},-28 ${x},-56 ${x * 0.2 + 4},-94`, 3, SUNK, 0.8, [1, 0.2]);
    },
    paint: (pen) => stroke(pen, '-34,-48 0,-42 34,-50', 5, trim, 1, [1, 1]),
  });
  paint_piece(layer, ellipse(4, -98, 5), { ...metal('#c4873a'), roundness: 4 });
  const row = { count: 13, length: 20, width: 15 };
  fur(
    layer,
    [
      { ...row, line: '-44,-22 -20,-30 10,-33 40,-30', from: 2.2, to: 0.9 },
      { ...row, line: '-42,-32 -18,-40 12,-43 40,-40', from: 2.6, to: 0.5 },
    ],
    { middle: '#5c4638', tips: '#a58a6c', roots: '#241a1c', outline: 1.4 },
    5,
  );
};

/** The striped headcloth of the pharaohs, with a rearing snake. */
export const nemes = (colour: Colour, stripe: Colour, gold: Colour) => (layer: Layer) => {
  const striped = (points: string, lines: readonly string[]) =>
    paint_piece(layer, outline(points), {
      ...cloth(colour),
      roundness: 10,
      paint: (pen) => {
        for (const line of lines) stroke(pen, line, 6, stripe, 1, [1, 1]);
      },
      relief: (pen) => {
        for (const line of lines) stroke(pen, line, 6, SUNK, 0.6, [1, 1]);
      },
    });
  striped(
    '38,-26,1 36,-42 22,-58 0,-64 -24,-58 -44,-38 -54,-6 -60,30 -56,70,1 -30,80,1 -16,60 -12,30 -12,6 -9,-12 0,-25 16,-31',
    [
      '-58,36 -36,40 -12,34',
      '-59,54 -36,60 -14,52',
      '-56,18 -36,20 -12,14',
      '-52,0 -34,0 -11,-4',
      '-46,-20 -28,-18 -8,-18',
      '-38,-40 -16,-38 4,-28',
      '-20,-58 0,-50 22,-34',
      '8,-62 22,-52 34,-38',
      '-50,70 -34,76 -20,68',
    ],
  );
  paint_piece(layer, tube('-14,-8,7 0,-25,7.6 18,-32,7.6 37,-28,7'), metal(gold));
  paint_piece(layer, tube('27,-31,6 31,-44,7 28,-54,9 35,-58,6', 8), metal(gold));
  draw_on(layer, (pen) => fill(pen, ellipse(32, -57, 1.6), '#b02730'));
};

/** An open helmet with a ridge and a nose guard. */
export const helmet = (colour: Colour, trim: Colour, plume?: Colour) => (layer: Layer) => {
  if (plume) {
    for (const [points, width] of [
      ['4,-62 -22,-84 -50,-70 -70,-34', 24],
      ['6,-62 -12,-92 -44,-88 -66,-62', 22],
      ['8,-62 4,-90 -18,-102 -44,-94', 18],
    ] as const) {
      const [a, b, c, d] = points.split(' ');
      paint_piece(layer, tube(`${a},6 ${b},${width} ${c},${width * 0.8} ${d},1`), {
        ...cloth(plume),
        material: 'hair',
        roundness: 9,
      });
    }
  }
  paint_piece(
    layer,
    outline(
      '40,-20,1 38,-40 24,-58 2,-64 -22,-58 -38,-40 -42,-16 -40,10 -30,22 -18,20,1 -14,0 -8,-14 10,-22 28,-22',
    ),
    {
      ...metal(colour),
      roundness: 20,
      relief_height: 4,
      relief: (pen) => {
        stroke(pen, '34,-44 14,-60 -12,-60 -34,-40', 5, RAISED, 0.8, [0.4, 0.4]);
        stroke(pen, '-36,-8 -14,-22 14,-28 38,-26', 3, SUNK, 0.8, [1, 1]);
      },
      paint: (pen) => stroke(pen, '-17,20 -14,0 -8,-13 10,-21 28,-21 40,-20', 6, trim, 1, [1, 1]),
    },
  );
  paint_piece(layer, outline('15,-26,1 23,-26,1 24.6,-6 28,9,1 21,9,1 18.6,-5'), {
    ...metal(colour),
    roundness: 3,
  });
};

/** A crown with points of bone or iron. */
export const crown = (colour: Colour, stone: Colour) => (layer: Layer) => {
  const shape =
    '-40,-14,1 -54,-46,1 -32,-38,1 -28,-72,1 -10,-48,1 4,-84,1 16,-50,1 34,-72,1 33,-42,1 46,-50,1 38,-24,1 20,-28 -10,-24';
  paint_piece(layer, outline(shape, 4), { ...metal(colour), roundness: 5 });
  for (const [x, y] of [
    [-22, -30],
    [2, -38],
    [24, -38],
  ]) {
    paint_piece(layer, ellipse(x, y, 4.4, 5.4), {
      material: 'leather',
      colour: lighter(stone, 0.1),
      roundness: 4,
      gloss: 0.7,
      outline: 1.2,
    });
  }
};

/** A pointed hat with a broad brim. */
export const pointed_hat = (colour: Colour, band: Colour) => (layer: Layer) => {
  const felt: PieceStyle = {
    material: 'cloth',
    colour,
    roundness: 12,
    outline: FACE_LINE,
    relief_height: 7,
    relief_blur: 0.8,
  };
  paint_piece(layer, outline('-36,-32 -24,-66 -26,-92 -48,-112,1 -10,-104 10,-76 34,-36 0,-26'), {
    ...felt,
    relief: (pen) => {
      stroke(pen, '-18,-70 -4,-74 6,-70', 5, SUNK, 0.8);
      stroke(pen, '-22,-90 -12,-92 -4,-88', 5, SUNK, 0.8);
    },
    paint: (pen) => stroke(pen, '-36,-38 0,-34 36,-42', 11, band, 1, [1, 1]),
  });
  paint_piece(layer, outline('-70,-18 -36,-36 0,-31 34,-38 62,-34 46,-23 10,-18 -30,-14'), {
    ...felt,
    roundness: 5,
  });
};
