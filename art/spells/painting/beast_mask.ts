// The beast that breaks out of who goes berserk: a horned head that roars, its jaw, its mane of red fire.
import { css } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import { type Polygon, type SpinePoint, tube } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { apart } from '../shared/light.ts';
import { both_halves } from '../shared/stars.ts';

const DARK = '#2a0410';
const HIDE: PieceStyle = {
  ...{ material: 'leather', colour: '#c21c30', roundness: 12, outline: 2.2, outline_colour: DARK },
  ...{ gloss: 0.45, brush: 0.7 },
};
const FANG: PieceStyle = {
  ...{ material: 'bone', colour: '#fff0cc', roundness: 4, outline: 1.7, outline_colour: DARK, brush: 0.3 },
};

const SIDES = [-1, 1] as const;
const on_side = (side: number, spine: readonly SpinePoint[]) =>
  tube(spine.map(([x, y, width]): SpinePoint => [x * side, y, width]));

/** Points of fire all round, longest above. */
export const mane = (layer: Layer) =>
  apart(layer, { glows: [{ colour: '#ff2a3a', reach: 16, opacity: 0.7 }] }, (own) => {
    const random = seeded_random(14);
    const tongues = Array.from({ length: 23 }, (_, index) => {
      const angle = ((index + 0.5) / 23) * Math.PI * 2 + Math.PI / 2;
      const up = 0.5 - 0.5 * Math.sin(angle);
      const far = (90 + 30 * up) * (index % 2 ? 1 : 0.8) * (0.92 + random() * 0.16);
      const bend = Math.cos(angle) * -0.22;
      return (long: number, wide: number): SpinePoint[] => [
        [Math.cos(angle) * 30, Math.sin(angle) * 30, 42 * wide],
        [
          Math.cos(angle + bend * 0.2) * far * 0.6 * long,
          Math.sin(angle + bend * 0.2) * far * 0.6 * long,
          29 * wide,
        ],
        [Math.cos(angle + bend) * far * long, Math.sin(angle + bend) * far * long, 0.8],
      ];
    });
    draw_on(own, (pen) => {
      for (const [colour, long, wide] of [
        ['#4a0414', 1.06, 1.3],
        ['#b80c28', 1, 1],
        ['#f0302c', 0.88, 0.74],
        ['#ff7a2a', 0.74, 0.46],
      ] as const)
        for (const tongue of tongues) fill(pen, tube(tongue(long, wide)), colour);
    });
    // Open in the middle: there the head covers it, and at the end the stack looks through.
    draw_on(
      own,
      (pen) => {
        const gap = pen.createRadialGradient(0, 0, 22, 0, 0, 70);
        gap.addColorStop(0, css('#000000', 1));
        gap.addColorStop(0.5, css('#000000', 0.75));
        gap.addColorStop(1, css('#000000', 0));
        pen.fillStyle = gap;
        pen.fillRect(-70, -70, 140, 140);
      },
      'destination-out',
    );
  });

function horn(layer: Layer, side: number) {
  const spine: SpinePoint[] = [
    [36, -32, 32],
    [78, -32, 30],
    [116, -50, 22],
    [131, -84, 13],
    [122, -120, 0.8],
  ];
  paint_piece(layer, on_side(side, spine), {
    ...{ material: 'bone', colour: '#ecd9a8', roundness: 12, outline: 2.2, outline_colour: DARK, gloss: 0.3 },
    paint: (pen) => {
      spot(pen, side * 44, -36, 32, 28, '#7a2a20', 0.95);
      spot(pen, side * 125, -112, 20, 26, '#5a2018', 0.75);
    },
    relief_height: 4,
    relief: (pen) => {
      for (const [x, y, dx, dy] of [
        [60, -32, 1, 17],
        [78, -33, 4, 16],
        [96, -39, 8, 14],
        [112, -50, 12, 9],
        [124, -67, 13, 3],
      ])
        stroke(
          pen,
          [
            [(x - dx) * side, y - dy],
            [(x + dx) * side, y + dy],
          ],
          3.4,
          SUNK,
          0.9,
          [0.8, 0.8],
        );
    },
  });
}

/** Down to the upper fangs; its origin lies between the eyes. */
export function beast_head(layer: Layer) {
  for (const side of SIDES) horn(layer, side);
  // Torn ears.
  for (const side of SIDES)
    paint_piece(
      layer,
      on_side(side, [
        [46, -14, 22],
        [70, -14, 17],
        [98, -24, 0.8],
      ]),
      { ...HIDE, colour: '#9c1228' },
    );
  // Bristles on its cheeks.
  for (const side of SIDES)
    for (const [x, y, dx, dy] of [
      [50, 4, 36, 10],
      [50, 20, 34, 26],
      [44, 36, 22, 34],
    ])
      paint_piece(
        layer,
        on_side(side, [
          [x - 8, y - 4, 17],
          [x + dx * 0.5, y + dy * 0.36, 13],
          [x + dx, y + dy, 0.8],
        ]),
        {
          ...{ ...HIDE, colour: '#7c0c22', roundness: 5, outline: 1.8 },
          lip: { width: 1.4, opacity: 0.4, colour: '#ff7a5a' },
        },
      );
  for (const [x, y, long, wide] of [
    [-26, 42, 36, 15],
    [26, 42, 36, 15],
    [-11, 46, 17, 10],
    [11, 46, 17, 10],
    [-40, 36, 18, 11],
    [40, 36, 18, 11],
  ])
    paint_piece(
      layer,
      tube([
        [x, y - 8, wide],
        [x * 1.02, y + long * 0.4, wide * 0.8],
        [x * 0.94, y + long, 0.8],
      ]),
      FANG,
    );
  paint_piece(
    layer,
    both_halves([
      [0, -56],
      [30, -54],
      [53, -36],
      [61, -8],
      [53, 16],
      [54, 38],
      [36, 53],
      [17, 45],
      [0, 49],
    ]),
    {
      ...HIDE,
      roundness: 26,
      relief_height: 9,
      relief_blur: 1.2,
      relief: (pen) => {
        // Cheeks, snout, and the skin that the roar pushes up between the eyes.
        for (const side of SIDES) {
          spot(pen, side * 42, 12, 17, 14, RAISED, 0.9);
          spot(pen, side * 21, 39, 18, 12, RAISED, 0.8);
          stroke(
            pen,
            [
              [side * 18, 14],
              [side * 38, 26],
              [side * 50, 44],
            ],
            7,
            SUNK,
            0.9,
            [0.3, 0.4],
          );
          stroke(
            pen,
            [
              [side * 12, -44],
              [side * 26, -40],
              [side * 40, -44],
            ],
            5,
            SUNK,
            0.6,
          );
        }
        spot(pen, 0, 18, 17, 24, RAISED, 0.9);
        for (const y of [-22, -12, -2])
          stroke(
            pen,
            [
              [-14, y - 5],
              [0, y + 2],
              [14, y - 5],
            ],
            5,
            SUNK,
            0.9,
            [0.4, 0.4],
          );
      },
      paint: (pen) => {
        spot(pen, 0, -44, 56, 24, '#ff5a3a', 0.55);
        spot(pen, 0, 46, 50, 16, '#6a0a20', 0.7);
        for (const side of SIDES) spot(pen, side * 30, -10, 24, 15, '#4a0416', 1);
      },
    },
  );
  // Nostrils.
  paint_piece(
    layer,
    both_halves([
      [0, 13],
      [13, 14],
      [21, 24],
      [12, 32],
      [0, 34],
    ]),
    { ...HIDE, colour: '#7a0e22', roundness: 9, outline: 1.6 },
  );
  draw_on(layer, (pen) => {
    for (const side of SIDES) {
      fill(
        pen,
        on_side(side, [
          [6, 27, 3],
          [11, 23, 7],
          [16, 25, 2],
        ]),
        '#16020a',
      );
      // Eyes like cracks in a furnace.
      spot(pen, side * 31, -9, 26, 17, '#ff8a1a', 0.95);
      const eye = (grow: number): Polygon => [
        [side * (12 - grow), 1 + grow],
        [side * (50 + grow), -21 - grow],
        [side * (45 + grow * 0.5), -3 + grow * 0.4],
        [side * (29 + grow * 0.3), 6 + grow],
      ];
      fill(pen, eye(2.4), DARK);
      fill(pen, eye(0), '#ffc22a');
      fill(pen, eye(-3.6), '#fffbd0');
    }
  });
  // Brows that press down on them.
  for (const side of SIDES)
    paint_piece(
      layer,
      on_side(side, [
        [5, 0, 10],
        [24, -14, 17],
        [46, -29, 17],
        [64, -46, 1],
      ]),
      {
        ...{ ...HIDE, colour: '#8a0e24', roundness: 8, outline: 2 },
        lip: { width: 1.6, opacity: 0.5, colour: '#ff9a6a' },
      },
    );
}

/** The lower jaw with tongue and fangs; its hinge is the origin, and the throat is painted on it. */
export function beast_jaw(layer: Layer) {
  const throat = both_halves([
    [0, -34],
    [40, -34],
    [46, -4],
    [36, 26],
    [0, 40],
  ]);
  draw_on(layer, (pen) => {
    fill(pen, throat, '#1c0208');
    const glow = pen.createLinearGradient(0, -34, 0, 30);
    glow.addColorStop(0, css('#ff5a1a', 0.95));
    glow.addColorStop(0.5, css('#a8101c', 0.9));
    glow.addColorStop(1, css('#3a0410', 0.6));
    fill(pen, throat, '#000000', 0);
    pen.fillStyle = glow;
    pen.fill();
  });
  paint_piece(
    layer,
    both_halves([
      [0, -6],
      [15, -4],
      [23, 14],
      [18, 32],
      [0, 36],
    ]),
    {
      ...{ ...HIDE, colour: '#f0607a', roundness: 10, outline: 1.8 },
      relief_height: 6,
      relief: (pen) =>
        stroke(
          pen,
          [
            [0, -4],
            [0, 32],
          ],
          5,
          SUNK,
          1,
          [0.5, 0.5],
        ),
    },
  );
  for (const side of SIDES)
    for (const [x, long, wide] of [
      [31, 34, 14],
      [15, 15, 9],
      [5, 13, 8],
    ])
      paint_piece(
        layer,
        on_side(side, [
          [x, 34 - x * 0.12, wide],
          [x * 1.04, 26 - long * 0.4, wide * 0.8],
          [x * 0.98, 32 - long, 0.8],
        ]),
        FANG,
      );
  // A beard of bristles below the bone.
  for (const [x, y, dx, dy] of [
    [34, 34, 18, 22],
    [20, 46, 10, 28],
    [0, 50, 0, 38],
  ])
    for (const side of x ? SIDES : [1])
      paint_piece(
        layer,
        on_side(side, [
          [x - dx * 0.2, y - 6, 18],
          [x + dx * 0.4, y + dy * 0.45, 13],
          [x + dx, y + dy, 0.8],
        ]),
        {
          ...{ ...HIDE, colour: '#7c0c22', roundness: 5, outline: 1.8 },
        },
      );
  paint_piece(
    layer,
    both_halves([
      [0, 30],
      [22, 27],
      [39, 6],
      [43, -28, 1],
      [54, -32, 1],
      [57, -6],
      [50, 20, 1],
      [43, 26],
      [36, 43, 1],
      [22, 46],
      [9, 56, 1],
      [0, 55],
    ]),
    {
      ...{ ...HIDE, roundness: 9, colour: '#b0162c', relief_height: 5 },
      lip: { width: 1.4, opacity: 0.45, colour: '#ff9a6a' },
      relief: (pen) => {
        for (const side of SIDES)
          for (const [x, y] of [
            [46, 4],
            [38, 24],
            [22, 38],
          ])
            stroke(
              pen,
              [
                [side * (x - 6), y - 3],
                [side * (x + 7), y + 6],
              ],
              4,
              SUNK,
              0.8,
              [0.3, 0.5],
            );
      },
    },
  );
}
