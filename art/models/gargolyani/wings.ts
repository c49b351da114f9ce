// The gargoyle's ribbed wings of stone: an arm, four fingers, and sheets between them.

import { lighter, mix } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { type CurvePoint, outline, type Point, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { between, bone, carve, claw, GLOW, SHEET, STONE } from './stone.ts';

/** Colours of the skin and the bones at levels 0 to 2: grey, bronze, blue. */
const SKINS = [SHEET, '#8a6a58', '#4a5c9c'] as const;
const BONES = [STONE, '#c89a5c', '#b8c4e0'] as const;

export interface Wing {
  shoulder: Point;
  elbow: Point;
  wrist: Point;
  /** The bend and the tip of each finger, from the top finger down to the one nearest the body. */
  fingers: readonly (readonly [bend: Point, tip: Point])[];
  /** Where the last sheet ends at the back. */
  back: Point;
  side: 1 | -1;
  size: number;
}

/** One of the four sheets between two fingers. The last one ends at the body. The best wings glow in the folds. */
function sheet_of_skin(layer: Layer, w: Wing, sheet: number, level: 0 | 1 | 2) {
  const { wrist, shoulder, fingers, back } = w;
  const borders: (readonly [Point, Point])[] = [...fingers, [between(wrist, back, 0.5), back]];
  const [upper_bend, upper_tip] = borders[sheet];
  const [lower_bend, lower_tip] = borders[sheet + 1];
  const last = sheet === borders.length - 2;
  const sag = (t: number, pull: number) => between(between(upper_tip, lower_tip, t), wrist, pull);
  const arm: CurvePoint[] = last
    ? [
        [...shoulder, 1],
        [...w.elbow, 1],
      ]
    : [[...lower_bend, 0]];
  const shape = outline(
    [
      [...wrist, 1],
      [...upper_bend, 0],
      [...upper_tip, 1],
      [...sag(0.2, 0.14), 0],
      [...sag(0.5, 0.24), 0],
      [...sag(0.8, 0.15), 0],
      [...lower_tip, 1],
      ...arm,
    ],
    14,
  );
  const crack_from = sag(0.4, 0.22);
  const [hole_x, hole_y] = between(sag(0.55, 0.2), wrist, 0.16);
  const broken = [
    [-9, -2],
    [-3, -7],
    [4, -4],
    [9, -6],
    [7, 2],
    [2, 7],
    [-5, 5],
  ].map(([x, y]): Point => [hole_x + x * w.size, hole_y + y * w.size]);
  carve(layer, shape, {
    colour: mix(mix(SHEET, '#9a93a0', 0.3 - 0.1 * sheet), SKINS[level], 0.55),
    roundness: 5,
    bulge: 0.7,
    relief_height: 6,
    relief_blur: 0.7,
    shadow: 0.5,
    chips: 7,
    chip_size: 4.5,
    holes: sheet === 1 ? [broken] : [],
    cracks: [
      [
        crack_from,
        between(crack_from, wrist, 0.18),
        between(between(crack_from, wrist, 0.3), upper_bend, 0.15),
        between(crack_from, wrist, 0.52),
      ]
        .map((p) => p.join(','))
        .join(' '),
    ],
    relief: (pen) => {
      // Folds that run from the wrist to the edge, like those of a skin that has turned to stone.
      for (const t of [0.3, 0.7]) {
        const end = sag(t, 0.06);
        const middle = between(between(wrist, end, 0.55), between(upper_bend, lower_bend, t), 0.4);
        stroke(pen, [between(wrist, end, 0.1), middle, end], 8, SUNK, 0.6, [0.1, 0.9]);
        const [dx, dy] = [3, -6];
        stroke(
          pen,
          [between(wrist, end, 0.1), [middle[0] + dx, middle[1] + dy], [end[0] + dx, end[1] + dy]],
          6,
          RAISED,
          0.6,
          [0.1, 0.9],
        );
      }
    },
    glaze: (pen) => {
      if (level < 2) return;
      for (const t of [0.3, 0.7]) {
        const end = sag(t, 0.12);
        const middle = between(between(wrist, end, 0.55), between(upper_bend, lower_bend, t), 0.4);
        for (const [colour, width] of [
          ['#2c8fd0', 5],
          [GLOW, 2.6],
          ['#f4ffff', 1],
        ] as const)
          stroke(pen, [between(wrist, end, 0.2), middle, end], width, colour, 0.8, [0.1, 0.5]);
      }
    },
    paint: (pen) => {
      spot(pen, ...between(wrist, sag(0.5, 0.2), 0.25), 50 * w.size, 40 * w.size, '#2c2c50', 0.55);
      spot(pen, ...sag(0.5, 0.12), 34 * w.size, 26 * w.size, '#b8b0a4', 0.4);
    },
  });
}

function finger_bone(layer: Layer, w: Wing, finger: number, level: 0 | 1 | 2) {
  const { wrist, fingers } = w;
  const [bend, tip] = fingers[finger];
  const s = w.size;
  const end = between(bend, tip, 1.04);
  carve(
    layer,
    tube(
      [
        [...wrist, 10 * s],
        [...between(wrist, bend, 0.5), 7 * s],
        [...bend, 9.5 * s],
        [...between(bend, tip, 0.5), 6 * s],
        [...end, 2.2 * s],
      ],
      8,
    ),
    {
      colour: BONES[level],
      roundness: 4 * s,
      outline: 1,
      shadow: 0.5,
      chips: 3,
      chip_size: 1.6,
      green: finger < 2 ? [[...between(wrist, bend, 0.7), 12 * s, 4 * s]] : [],
    },
  );
  claw(layer, [
    [...between(bend, tip, 0.94), 4.4 * s],
    [...between(bend, tip, 1.06), 3.4 * s],
    [...between(bend, [tip[0], tip[1] + 5], 1.17), 0.6],
  ]);
}

/** An arm like a bat's: short and thick to the elbow, long to the wrist, with a thumb like a hook. */
export function wing_arm(layer: Layer, w: Wing) {
  const { wrist, shoulder } = w;
  const { elbow, size, side } = w;
  claw(
    layer,
    [
      [wrist[0], wrist[1] - 2, 9 * size],
      [wrist[0] + 9 * side, wrist[1] - 17, 7 * size],
      [wrist[0] + 20 * side, wrist[1] - 22, 0.8],
    ],
    '#55536a',
  );
  const reach = (t: number): Point => between(elbow, wrist, t);
  carve(
    layer,
    bone(
      elbow,
      wrist,
      [
        [-0.1, 6],
        [0.06, 10],
        [0.28, 11],
        [0.6, 6.5],
        [0.9, 7],
        [1.06, 8],
      ],
      [
        [-0.1, 6],
        [0.08, 8],
        [0.3, 8],
        [0.62, 5.5],
        [0.9, 7],
        [1.06, 8],
      ],
      size,
    ),
    {
      roundness: 8 * size,
      chips: 4,
      chip_size: 2,
      relief_height: 5,
      relief: (pen) => {
        stroke(pen, [reach(0.02), reach(0.3), reach(0.62)], 5, RAISED, 0.8);
        stroke(pen, [reach(0.5), reach(0.75), reach(0.98)], 3, SUNK, 0.5);
      },
      cracks: [
        [reach(0.5), [reach(0.54)[0] + 4, reach(0.54)[1]], [reach(0.6)[0] - 6, reach(0.6)[1]]]
          .map((q) => q.join(','))
          .join(' '),
      ],
      green: [[...reach(0.96), 8 * size, 7 * size]],
    },
  );
  carve(
    layer,
    bone(
      shoulder,
      elbow,
      [
        [-0.66, 1],
        [-0.36, 8],
        [0, 14],
        [0.35, 15],
        [0.75, 11],
        [1.1, 8],
      ],
      [
        [-0.66, 1],
        [-0.36, 7],
        [0, 12],
        [0.35, 13],
        [0.75, 10],
        [1.1, 8],
      ],
      size,
    ),
    {
      colour: lighter(STONE, 0.08),
      exposure: 0.14,
      roundness: 12 * size,
      chips: 3,
      relief_height: 6,
      relief_blur: 0.6,
      relief: (pen) => {
        const [x, y] = shoulder;
        stroke(
          pen,
          [
            [x + 10 * side, y + 14],
            between([x + 8 * side, y], elbow, 0.3),
            between([x + 4 * side, y], elbow, 0.9),
          ],
          5,
          SUNK,
          0.5,
        );
        stroke(pen, [[x - 2 * side, y + 4], between([x - 4 * side, y - 4], elbow, 0.9)], 7, RAISED, 0.4);
      },
    },
  );
  claw(
    layer,
    [
      [elbow[0], elbow[1], 8 * size],
      [elbow[0] - 9 * side, elbow[1] + 5, 6 * size],
      [elbow[0] - 19 * side, elbow[1] + 4, 0.8],
    ],
    '#55536a',
  );
}

/** A sheet with the finger below it. The first sheet also has the finger above it. */
export function wing_piece(layer: Layer, w: Wing, sheet: number, level: 0 | 1 | 2 = 0) {
  sheet_of_skin(layer, w, sheet, level);
  if (sheet < 3) finger_bone(layer, w, sheet + 1, level);
  if (!sheet) finger_bone(layer, w, 0, level);
}

/** The skin in front of the arm, which only shows in flight. */
export function wing_front(layer: Layer, { shoulder, elbow, wrist, side, size }: Wing) {
  const [x, y] = between(shoulder, wrist, 0.5);
  carve(
    layer,
    outline([
      [...shoulder, 1],
      [...elbow, 0],
      [...wrist, 1],
      [x + 12 * side * size, y, 0],
    ]),
    { colour: SHEET, roundness: 5, relief_height: 5 },
  );
}

export const NEAR_WING: Wing = {
  shoulder: [-8, -108],
  elbow: [-38, -142],
  wrist: [-40, -230],
  fingers: [
    [
      [-98, -266],
      [-152, -262],
    ],
    [
      [-112, -226],
      [-182, -196],
    ],
    [
      [-102, -184],
      [-170, -130],
    ],
    [
      [-82, -156],
      [-128, -92],
    ],
  ],
  back: [-40, -86],
  side: 1,
  size: 1,
};

export const FAR_WING: Wing = {
  shoulder: [16, -116],
  elbow: [40, -150],
  wrist: [38, -236],
  fingers: [
    [
      [80, -272],
      [126, -268],
    ],
    [
      [92, -236],
      [150, -212],
    ],
    [
      [84, -200],
      [134, -162],
    ],
    [
      [62, -168],
      [92, -136],
    ],
  ],
  back: [34, -112],
  side: -1,
  size: 0.88,
};
