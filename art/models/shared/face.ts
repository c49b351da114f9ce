// A face that looks to the right in three-quarter view. It has units of its own: chin to crown 100, the origin between
// ear and nose. `draw_within(layer, place(x, y, turn, 0.36), ...)` brings it to the size of a man.
import { type Colour, darker, lighter, mix } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import {
  type CurvePoint,
  ellipse,
  line_through,
  outline,
  type Point,
  type Points,
  type Polygon,
} from '../../tools/shapes.ts';
import { fill, type Pen, RAISED, SUNK, spot, stroke, trace } from '../../tools/strokes.ts';

/** Width of the outlines in head units, thick enough to be seen at game size. */
export const HEAD_LINE = 2.6;

const FACE =
  '4,-49 22,-44 31,-30 35,-14 37,-8 34.5,0 37,9 36,18 32,28 30,38 25,48 15,52 4,49 -8,42 -17,30 -21,10 -30,-10 -26,-34 -12,-47';

export interface FaceStyle {
  skin: Colour;
  hair: Colour;
  /** The red of cheeks and nose, and how strong it is. */
  red?: Colour;
  red_strength?: number;
  /** Colour of the stubble on the jaw. */
  stubble?: Colour;
  /** Outer and inner colour of the iris. */
  iris?: readonly [Colour, Colour];
  /** How gaunt the face is: 0 is well fed, 1 is hollow. */
  gaunt?: number;
  outline?: Points<CurvePoint>;
  /** Colours of the darkest lines, of those of the mouth, and of those in half shade. */
  lines?: readonly [Colour, Colour, Colour];
  eye_white?: Colour;
  /** Height of the open eye. */
  eye_height?: number;
  blind?: boolean;
  without?: readonly ('nose' | 'mouth' | 'eyes' | 'brows' | 'ear')[];
  /** Outline of the back of a bald head. The skin of the face runs on into it without a line. */
  bald_into?: Polygon;
  relief?: (pen: Pen) => void;
  paint?: (pen: Pen) => void;
  grain?: number;
  seed?: number;
}

const DEFAULTS = {
  red: '#b84c36',
  red_strength: 0.3,
  stubble: '#6d5648',
  iris: ['#27405a', '#5f8fb0'],
  gaunt: 0,
  outline: FACE,
  lines: ['#5a2222', '#4a1a1c', '#8c4434'],
  eye_white: '#dcc9b2',
  eye_height: 4.9,
  blind: false,
  without: [],
  grain: 0.04,
  seed: 5,
} satisfies Partial<FaceStyle>;

type Face = FaceStyle & Required<Omit<FaceStyle, 'relief' | 'paint' | 'bald_into'>>;

export function face(layer: Layer, wishes: FaceStyle) {
  const style: Face = { ...DEFAULTS, ...wishes };
  const has = (feature: 'nose' | 'mouth' | 'eyes' | 'brows' | 'ear') => !style.without.includes(feature);
  flesh(layer, style);
  if (has('nose')) nose(layer, style);
  if (has('mouth')) draw_on(layer, (pen) => mouth(pen, style));
  if (has('eyes')) {
    draw_on(layer, (pen) => eye(pen, style, [3, 1.2], 13.5, 5.8, 1));
    draw_on(layer, (pen) => eye(pen, style, [29.2, 1.2], 8, 31, 0.94));
  }
  if (has('brows')) draw_on(layer, (pen) => brows(pen, style));
  if (has('ear')) ear(layer, style);
}

/** Where the face and the back of the head meet: x, y, radius. */
const SEAM = [
  [-8, -48, 22],
  [-27, -30, 22],
  [-29, -8, 16],
] as const;

function flesh(layer: Layer, style: Face) {
  const { skin, red, red_strength, stubble, gaunt, lines, bald_into } = style;
  paint_piece(layer, outline(style.outline), {
    material: 'skin',
    colour: skin,
    roundness: 20,
    outline: HEAD_LINE,
    ...(bald_into && { runs_into: [bald_into], open_at: SEAM }),
    grain: style.grain,
    relief_height: 11,
    relief_blur: 0.9,
    relief: (pen) => {
      stroke(pen, '-14,-9 0,-13 14,-9 19,-6', 7, RAISED, 0.55);
      stroke(pen, '22,-7 30,-11 36,-9', 6, RAISED, 0.5);
      spot(pen, 2, 1, 13, 8, SUNK, 0.75);
      spot(pen, 29, 1, 8, 7, SUNK, 0.75);
      spot(pen, 15, -2, 5, 7, SUNK, 0.35);
      spot(pen, -4, 13, 18, 11, RAISED, 0.4 + gaunt * 0.4, -0.25);
      spot(pen, 34, 13, 7, 8, RAISED, 0.5);
      spot(pen, -1, 31, 16, 13, SUNK, 0.3 + gaunt * 0.6, -0.4);
      spot(pen, 22, 31, 13, 11, RAISED, 0.45);
      spot(pen, 19, 46, 10, 6, RAISED, 0.5);
      stroke(pen, '12,20 8,27 9,36', 2.5, SUNK, 0.5);
      spot(pen, -14, -16, 10, 12, SUNK, 0.3 + gaunt * 0.3);
      stroke(pen, '19,-16 18,-8', 2, SUNK, 0.5);
      stroke(pen, '0,-27 12,-29 26,-26', 1.6, SUNK, 0.35);
      stroke(pen, '2,-21 13,-23 27,-20', 1.6, SUNK, 0.3);
      style.relief?.(pen);
    },
    paint: (pen) => {
      spot(pen, -2, 16, 16, 11, red, red_strength);
      spot(pen, 34, 14, 8, 10, red, red_strength);
      spot(pen, 10, -30, 30, 16, lighter(skin, 0.3, '#ffd8a0'), 0.5);
      spot(pen, 14, 44, 30, 18, stubble, 0.5);
      spot(pen, -8, 34, 16, 14, stubble, 0.35);
      spot(pen, 2, 0, 14, 8, lines[2], 0.45);
      spot(pen, 29, 0, 9, 7, lines[2], 0.45);
      style.paint?.(pen);
    },
  });
}

function nose(layer: Layer, { skin, red, red_strength, lines }: Face) {
  const shape = outline('16,-7 20,-9 24,-4 30,6 37,15 37.5,19 33,22.5 27,23 22,22 20,17 19,6');
  paint_piece(layer, shape, {
    material: 'skin',
    colour: mix(skin, red, 0.08),
    roundness: 7,
    outline: 0,
    shadow: 0,
    relief_height: 5,
    relief: (pen) => {
      stroke(pen, '20,-6 26,4 33,15', 4, RAISED, 0.7);
      spot(pen, 24, 19, 4, 4, RAISED, 0.6);
    },
    paint: (pen) => {
      spot(pen, 33, 16, 9, 8, red, red_strength);
      spot(pen, 18, -6, 7, 10, skin, 1);
    },
  });
  draw_on(layer, (pen) => {
    stroke(pen, '25,-3 31,6 37.6,14.5 38,19 33.5,22.6', 1.7, lines[0], 0.9);
    stroke(pen, '33.5,22.6 28,22.2 24,23.5', 1.8, lines[1], 0.9);
    stroke(pen, '24,23.4 20.5,22 20.6,17', 1.3, lines[2], 0.8);
    spot(pen, 29, 26, 9, 4, lines[1], 0.5);
  });
}

function mouth(pen: Pen, { lines }: Face) {
  stroke(pen, '11,34 16,32.6 22,33.2 27,32.6 31,33.6', 2.2, lines[1], 0.95);
  stroke(pen, '14,36.6 21,37.6 29,36.4', 3.2, '#b5604c', 0.7);
  stroke(pen, '15,30.6 22,30.4 29,30.8', 2, '#a04c40', 0.6);
  spot(pen, 21, 41.5, 8, 3, lines[1], 0.4);
}

/** Draws an eye. `gaze` is the x of the iris; `size` makes the far eye smaller. */
function eye(pen: Pen, style: Face, [x, y]: Point, width: number, gaze: number, size: number) {
  const { iris, lines, blind } = style;
  const height = style.eye_height * size;
  const left = x - width / 2;
  const right = x + width / 2;
  const ball = outline([
    [left, y + 0.6, 1],
    [x - width * 0.15, y - height * 0.5],
    [x + width * 0.28, y - height * 0.42],
    [right, y + 1, 1],
    [x + width * 0.2, y + height * 0.42],
    [x - width * 0.2, y + height * 0.46],
  ]);
  fill(pen, ball, style.eye_white);
  pen.save();
  trace(pen, ball);
  pen.clip();
  spot(pen, x, y - height * 0.5, width * 0.7, height * 0.6, '#5a3a3a', 0.7);
  if (!blind) {
    const near = size === 1;
    fill(pen, ellipse(gaze, y, near ? 3.1 : 2.4, 3.3), iris[0]);
    fill(pen, ellipse(gaze, y + 0.9, near ? 2.2 : 1.7, 2), iris[1]);
    fill(pen, ellipse(gaze, y, 1.4, 1.6), '#0d0a14');
  }
  pen.restore();
  if (!blind) fill(pen, ellipse(gaze - 1.1, y - 1.2, 0.75), '#ffffff', 0.95);
  const upper_lid: Point[] = [
    [left - 1.5, y + 1.4],
    [x - width * 0.2, y - height * 0.56],
    [x + width * 0.28, y - height * 0.5],
    [right + 0.6, y + 1.2],
  ];
  stroke(pen, upper_lid, 2.4, '#2a1014', 1, [0.5, 0.4]);
  stroke(
    pen,
    [
      [left + 1, y + 1.6],
      [x, y + height * 0.56],
      [right - 0.5, y + 1.6],
    ],
    1,
    lines[2],
    0.8,
  );
  stroke(
    pen,
    [
      [left - 1, y - 2.5],
      [x, y - height * 0.95],
      [right, y - height * 0.5],
    ],
    1,
    lines[2],
    0.6,
  );
  stroke(
    pen,
    [
      [left + 1, y + 5],
      [x + 1, y + height * 0.5 + 3.4],
      [right, y + 4],
    ],
    1.1,
    lines[2],
    0.5,
  );
}

/** Draws the brows, low and slanting towards the nose: that turns a doll into a fighter. */
function brows(pen: Pen, { hair, seed }: Face) {
  const random = seeded_random(seed);
  const brow = (points: string, width: number) => {
    stroke(pen, points, width, darker(hair, 0.45), 1, [0.3, 0.8]);
    const line = line_through(points, 6);
    line.forEach(([x, y], index) => {
      const t = index / (line.length - 1);
      const length = 0.5 + 0.5 * Math.sin(Math.PI * Math.min(1, t * 0.9 + 0.1));
      const single: Point[] = [
        [x + width * 0.28, y + width * 0.42 * length],
        [x, y],
        [x - width * 0.42, y - width * 0.55 * length],
      ];
      stroke(
        pen,
        single,
        width * 0.2,
        random() < 0.55 ? lighter(hair, 0.12, '#c87a3a') : darker(hair, 0.65),
        0.9,
      );
    });
  };
  brow('-13,-5.5 -5,-9.4 6,-7.6 15,-2.6', 4.8);
  brow('22.5,-2.8 28,-7.2 35.8,-7.4', 4.2);
}

function ear(layer: Layer, { skin, red }: Face) {
  paint_piece(layer, outline('-22,-6 -15,-7 -13,2 -16,14 -21,16 -25,6'), {
    material: 'skin',
    colour: mix(skin, red, 0.15),
    roundness: 4,
    outline: HEAD_LINE * 0.8,
    relief_height: 5,
    relief: (pen) => stroke(pen, '-20,-3 -16.5,0 -18,9', 2.4, SUNK, 0.8),
  });
}
