// The fine, pointed face of elves in three-quarter view, in the units of `face`.
import { type Colour, darker, lighter, mix } from '../../tools/colour.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { type CurvePoint, ellipse, outline, type Point, read_points } from '../../tools/shapes.ts';
import { fill, type Pen, RAISED, SUNK, spot, stroke, trace } from '../../tools/strokes.ts';

export const FINE_LINE = 2.3;

export interface ElfFace {
  skin: Colour;
  blush: Colour;
  lips: Colour;
  brow: Colour;
  /** Colour of the paint on the eyelids. */
  lid: Colour;
  iris: readonly [dark: Colour, light: Colour];
  lines: readonly [dark: Colour, soft: Colour];
  outline?: string;
  /** From 0 (calm) to 1 (furious). */
  fierce?: number;
  /** How far the eyes are open (1 is wide), and how much they slant, in radians. */
  open?: number;
  slant?: number;
  /** Size of the nose; 1 is a small one. */
  nose?: number;
  /** True for a man: heavier brow and jaw, narrow lips. */
  man?: boolean;
  glow?: Colour;
  paint?: (pen: Pen) => void;
  relief?: (pen: Pen) => void;
}

const FACE =
  '2,-49 20,-45 30,-32 34,-16 35.4,-9 33.4,0 35.4,9 34,18 30.6,28 26,37 21,44 15.4,46 7,42.6 -5,34 -15,22 -20,8 -28,-10 -25,-34 -12,-47';

/**
 * Paints a face that looks to the right, in the units of `face.ts`: chin to crown 100, the origin between ear and nose.
 */
export function elf_face(layer: Layer, style: ElfFace) {
  const { skin, blush, lines, fierce = 0, man = false } = style;
  paint_piece(layer, outline(style.outline ?? FACE), {
    material: 'skin',
    colour: skin,
    roundness: 18,
    bulge: man ? 0.9 : 0.7,
    outline: FINE_LINE,
    outline_colour: lines[0],
    grain: 0.01,
    brush: 0.2,
    relief_height: man ? 9 : 5.5,
    relief_blur: 1.3,
    relief: (pen) => {
      stroke(pen, '-13,-10 0,-14 13,-9 18,-5', 6, RAISED, 0.3 + fierce * 0.3);
      stroke(pen, '23,-6 29,-12 35,-11', 5, RAISED, 0.3 + fierce * 0.3);
      spot(pen, 3, 1, 13, 8, SUNK, 0.5);
      spot(pen, 29, 1, 8, 7, SUNK, 0.5);
      spot(pen, -3, 15, 17, 10, RAISED, 0.55, -0.3);
      spot(pen, 33, 14, 6, 8, RAISED, 0.4);
      spot(pen, -5, 31, 14, 9, SUNK, man ? 0.6 : 0.16, -0.7);
      spot(pen, 22, 33, 10, 7, RAISED, 0.5);
      spot(pen, 18, 45, 8, 5, RAISED, 0.5);
      style.relief?.(pen);
    },
    paint: (pen) => {
      spot(pen, 8, -28, 26, 14, lighter(skin, 0.4), 0.5);
      spot(pen, -4, 16, 15, 9, blush, 0.38, -0.3);
      spot(pen, 33, 15, 7, 8, blush, 0.35);
      spot(pen, -12, 34, 18, 12, darker(skin, 0.4, lines[1]), man ? 0.4 : 0.25, -0.6);
      spot(pen, 2, -2, 15, 8.5, style.lid, 0.75, 0.1);
      spot(pen, 30, -2, 8, 7.5, style.lid, 0.75);
      style.paint?.(pen);
    },
  });
  draw_on(layer, (pen) => {
    around(pen, [24, 2], 0, style.nose ?? 1, style.nose ?? 1, () => nose(pen, style));
    mouth(pen, style);
    eye(pen, style, '-9,-2,1 -3,-6.6 5,-7.4 11.4,-3 14.4,3.6,1 8,6 -1,4.8', [4.6, -0.8], 1);
    eye(pen, style, '23,3.4,1 25.4,-3.4 30,-6.8 35.4,-3,1 33.4,3.6 28,5.8', [29.8, -0.8], 0.82);
    const low = fierce * 4;
    const thick = man ? 3.8 : 2.9;
    stroke(
      pen,
      [
        [-12, -11 - low * 0.9],
        [-4, -15 - low * 0.3],
        [6, -12.5 + low * 0.6],
        [16, -6.5 + low * 0.9],
      ],
      thick,
      style.brow,
      1,
      [0.2, 0.8],
    );
    stroke(
      pen,
      [
        [22.6, -6.5 + low * 0.9],
        [28, -12 + low * 0.5],
        [35.4, -14.4],
      ],
      thick * 0.9,
      style.brow,
      1,
      [0.8, 0.2],
    );
  });
}

/** Draws something turned and stretched around a point. */
function around(pen: Pen, [x, y]: Point, turn: number, across: number, down: number, draw: () => void) {
  pen.save();
  pen.translate(x, y);
  pen.rotate(turn);
  pen.scale(across, down);
  pen.translate(-x, -y);
  draw();
  pen.restore();
}

function nose(pen: Pen, { skin, lines, man = false }: ElfFace) {
  // The nose: a light ridge, a shaded far side, a nostril. An outline would make the face look old.
  stroke(pen, '18,-4 20,4 19,13', 5, mix(skin, lines[1], 0.5), 0.4);
  stroke(pen, '21.6,-4 26,4 30.6,13', 2.6, lighter(skin, 0.5), 0.42, [0.1, 0.9]);
  spot(pen, 31, 14.6, 2.6, 2.2, '#ffffff', 0.5);
  stroke(pen, '25,-3 29,5 33.6,13 33,17.6 29,19', man ? 2 : 1.6, lines[1], 0.9, [0.1, 0.3]);
  stroke(pen, '29,19.4 25.6,18.4 22,19.6', 2, lines[0], 0.75);
  stroke(pen, '21.6,19 20.2,16 21,13.6', 1.3, lines[1], 0.7);
  spot(pen, 26, 23, 7, 3, lines[1], 0.4);
}

function mouth(pen: Pen, { lips, lines, fierce = 0, man = false }: ElfFace) {
  if (fierce > 0.6) {
    // A snarl: the lip lifts over the teeth.
    fill(
      pen,
      outline('9,33,1 14,28.6 21,28.4 28,28.6 33,31,1 31,37.4 25,41 17,40.6 11,37'),
      darker(lips, 0.2, lines[0]),
    );
    fill(pen, outline('11.4,33,1 16,30.6 21.6,30.2 28,30.6 31.6,32,1 29,37 24,38.6 17,38'), '#2a0a1c');
    fill(
      pen,
      outline(
        '12.4,32.6,1 17,30.8 22,30.5 28,30.8 31,32,1 30,34,1 27.6,33.4 26.6,36.6,1 25,33.6 18.6,33.8 17,37.2,1 15.4,33.8',
      ),
      '#f6f0f4',
    );
    stroke(pen, '9.6,25 7,30 7.6,36', 1.6, lines[1], 0.8);
    spot(pen, 21, 44, 7, 2.4, lines[1], 0.5);
    return;
  }
  const upper = '11.6,33.4,1 17,30.4 21.6,29.6 24,30.6 26.4,29.6 31.4,32.6,1 24,33.2 18,33.2';
  fill(pen, outline('13.6,34,1 18,33.8 24,34 30,33.4,1 27.4,38.4 22.6,39.8 17,38.4'), lips, man ? 0.45 : 1);
  fill(pen, outline(upper), darker(lips, 0.25, lines[0]), man ? 0.6 : 1);
  stroke(pen, '9.6,31.4 12,33 17,33.8 23,33.3 28,33.8 32,32', 1.7, lines[0], 0.95, [0.3, 0.3]);
  if (!man) stroke(pen, '18,36 22,36.4 26,35.8', 1.6, '#ffffff', 0.55);
  spot(pen, 21, 42.6, 7, 2.4, lines[1], 0.5);
}

function eye(pen: Pen, style: ElfFace, points: string, middle: Point, size: number) {
  const slant = (style.slant ?? 0) * (size === 1 ? 1 : -1);
  around(pen, middle, slant, 1, style.open ?? 1, () => open_eye(pen, style, points, middle, size));
}

function open_eye(pen: Pen, style: ElfFace, points: string, [x, y]: Point, size: number) {
  const { iris, lines, glow } = style;
  const ball = outline(points);
  if (glow) spot(pen, x, y, 15 * size, 10 * size, glow, 0.5);
  fill(pen, ball, glow ? mix(glow, '#ffffff', 0.55) : '#f6ece2');
  pen.save();
  trace(pen, ball);
  pen.clip();
  fill(pen, ellipse(x, y, 4.8 * size, 6), iris[0]);
  fill(pen, ellipse(x, y + 2, 3.4 * size, 3.6), iris[1]);
  fill(pen, ellipse(x, y, 1.8 * size, 2.4), '#0d0a14');
  spot(pen, x, y - 5.6, 11 * size, 4, '#3a1a2a', 0.7);
  pen.restore();
  fill(pen, ellipse(x - 1.6, y - 1.8, 1.2 * size), '#ffffff');
  const corners = read_points<CurvePoint>(points);
  const near = size === 1;
  // The line of lashes: thick, with a wing at the outer corner.
  const lash: Point[] = near
    ? [
        [-14.4, -6.4],
        [-8.6, -2.6],
        [-3, -7.2],
        [5, -8],
        [11.4, -3.8],
        [14.8, 3.6],
      ]
    : [
        [22.8, 3.6],
        [25.2, -3.8],
        [30, -7.4],
        [35.2, -3.6],
        [38.4, -6.4],
      ];
  stroke(pen, lash, 3.6, lines[0], 1, near ? [0.15, 0.3] : [0.3, 0.15]);
  const first = corners[0];
  const end = near ? corners[4] : corners[3];
  stroke(
    pen,
    [
      [first[0], first[1]],
      [x, y + 6],
      [end[0], end[1]],
    ],
    1.1,
    lines[1],
    0.8,
  );
}

/** Paints a long ear that points back; the origin is where it grows from the head. */
export function long_ear(layer: Layer, skin: Colour, blush: Colour, line: Colour) {
  paint_piece(layer, outline('4,7 5,-3 0,-9 -14,-16 -32,-26 -54,-38,1 -43,-20 -29,-6 -13,6 -3,11'), {
    material: 'skin',
    colour: mix(skin, blush, 0.08),
    roundness: 6,
    outline: FINE_LINE * 0.9,
    outline_colour: line,
    relief_height: 6,
    relief_blur: 0.6,
    relief: (pen) => {
      stroke(pen, '1,2 -12,-5 -34,-20', 7, SUNK, 0.9);
      stroke(pen, '0,-7 -16,-14 -44,-29', 3, RAISED, 0.8);
    },
    paint: (pen) => stroke(pen, '2,2 -12,-4 -32,-18', 7, darker(blush, 0.25), 0.55),
  });
}
