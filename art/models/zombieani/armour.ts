// What a better armed zombie wears over his smock: a barrel, or what a knight has left behind.
import { FACTIONS } from '../../tools/factions.ts';
import { pits, rivet } from '../../tools/motifs.ts';
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type SpinePoint, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { BRASS, RUST, STEEL } from '../shared/palette.ts';

const SIGN = FACTIONS.necromancer.second;

/** Paints an arrow that nobody has pulled out of his back. */
function stuck_arrow(layer: Layer, x: number, y: number, tail_x: number, tail_y: number) {
  paint_piece(
    layer,
    tube([
      [x, y, 2.4],
      [tail_x, tail_y, 2.4],
    ]),
    {
      material: 'wood',
      colour: '#b08a58',
      roundness: 1.1,
      outline: 0.9,
    },
  );
  const [right, down] = [(x - tail_x) / 34, (y - tail_y) / 34];
  const at = (along: number, aside: number, corner = 1) =>
    [tail_x + right * along - down * aside, tail_y + down * along + right * aside, corner] as const;
  paint_piece(layer, outline([at(0, -3.4), at(2, 0), at(0, 3.4), at(9, 3), at(12, 0), at(9, -3)]), {
    material: 'cloth',
    colour: '#d8cdb0',
    roundness: 2.4,
    outline: 0.9,
  });
}

/** Paints a barrel of staves and two hoops, with two arrows in its back. */
export function barrel(layer: Layer) {
  stuck_arrow(layer, -22, -122, -54, -137);
  stuck_arrow(layer, -24, -108, -57, -113);
  const shape =
    '-22,-135,1 -8,-138 10,-138 24,-134,1 28,-120 28,-104 22,-86,1 4,-82 -12,-83 -25,-88,1 -28,-104 -27,-122';
  paint_piece(layer, outline(shape), {
    material: 'wood',
    colour: '#8a6238',
    roundness: 15,
    relief_height: 3,
    relief_blur: 0.3,
    lip: { width: 1, opacity: 0.4, colour: '#ffd8a0' },
    relief: (pen) => {
      for (const [top, middle, foot] of [
        [-14, -19, -16],
        [-5, -8, -7],
        [4, 3, 2],
        [13, 14, 11],
      ])
        stroke(pen, `${top},-138 ${middle},-110 ${foot},-83`, 1.8, SUNK, 1, [1, 1]);
    },
    paint: (pen) => {
      spot(pen, 14, -96, 14, 18, '#4a2c1c', 0.5);
      spot(pen, -12, -124, 12, 10, '#b08a58', 0.4);
    },
  });
  for (const hoop of ['-28,-123,6 -4,-119,6.6 28,-121,6', '-27,-96,6 -4,-92,6.6 25,-95,6']) {
    paint_piece(layer, tube(hoop), {
      material: 'rust',
      colour: RUST,
      roundness: 3,
      outline: 1,
      lip: { width: 0.9, opacity: 0.5, colour: '#ffd8b0' },
    });
  }
  for (const [x, y] of [
    [-10, -119.6],
    [12, -119.6],
    [-10, -92.8],
    [12, -92.8],
  ])
    rivet(layer, x, y, 1.6, '#c08a5a');
}

/** Paints a pole on the back with the rag of a banner, a breastplate with spikes, and a skirt of plates. */
export function harness(layer: Layer) {
  paint_piece(layer, tube('-20,-96,4 -27,-130,4 -34,-170,3.4'), {
    material: 'wood',
    colour: '#4a3326',
    roundness: 2,
    outline: 1,
  });
  paint_piece(
    layer,
    outline(
      '-34,-169,1 -48,-166 -62,-169,1 -58,-160 -66,-152,1 -56,-148 -63,-138,1 -50,-140 -52,-128,1 -41,-137 -29,-138,1',
    ),
    {
      material: 'cloth',
      colour: SIGN,
      roundness: 6,
      relief_height: 6,
      relief_blur: 0.8,
      relief: (pen) => {
        stroke(pen, '-38,-168 -42,-152 -38,-138', 4, RAISED, 0.8);
        stroke(pen, '-46,-167 -50,-152 -47,-138', 4, SUNK, 0.8);
      },
      paint: (pen) => {
        stroke(pen, '-46,-158 -40,-148 -48,-144', 3, '#d8fff0', 0.8, [1, 1]);
        spot(pen, -58, -150, 10, 16, '#0f2c28', 0.6);
      },
    },
  );
  for (const plate of [
    '-27,-86,1 -14,-84,1 -16,-62 -27,-60,1 -31,-72',
    '-15,-84,1 -1,-83,1 -2,-60 -15,-60,1',
    '0,-83,1 13,-84,1 14,-62 1,-60,1',
    '12,-84,1 22,-88,1 27,-72 25,-63 14,-62,1',
  ]) {
    paint_piece(layer, outline(plate), {
      material: 'metal',
      colour: '#7f8aa2',
      roundness: 6,
      outline: 1,
      lip: { width: 0.9, opacity: 0.5 },
    });
  }
  const breast =
    '-22,-133,1 -8,-138 8,-138 22,-134,1 29,-120 28,-104 22,-87,1 4,-84 -12,-84 -24,-88,1 -26,-104 -27,-122';
  paint_piece(layer, outline(breast), {
    material: 'metal',
    colour: STEEL,
    roundness: 16,
    relief_height: 4,
    lip: { width: 1.1, opacity: 0.6 },
    relief: (pen) => {
      stroke(pen, '8,-139 13,-112 6,-84', 3.4, RAISED, 1, [0.6, 0.6]);
      pits(pen, -26, -136, 52, 50, 10, 1.8, 9);
    },
    paint: (pen) => {
      stroke(pen, '-24,-90 -4,-86.4 23,-90', 4, BRASS, 1, [1, 1]);
      spot(pen, -14, -104, 10, 14, '#6a4034', 0.5);
    },
  });
  const spikes: SpinePoint[][] = [
    [
      [-14, -135, 8],
      [-20, -141, 5],
      [-24, -147, 0.8],
    ],
    [
      [-1, -138, 8],
      [-3, -145, 5],
      [-5, -152, 0.8],
    ],
  ];
  for (const spike of spikes) {
    paint_piece(layer, tube(spike), { material: 'bone', colour: '#efe2bd', roundness: 3.4, outline: 1 });
  }
  paint_piece(layer, ellipse(12, -112, 4.4, 5.2), {
    material: 'metal',
    colour: SIGN,
    roundness: 6,
    outline: 1,
    outline_colour: '#4a3a1c',
    glaze: (pen) => spot(pen, 10.8, -114, 3, 3, FACTIONS.necromancer.glow, 0.95),
  });
}
