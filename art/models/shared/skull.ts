// A skull that looks to the right in three-quarter view, in the units of `face.ts`: chin to crown 100, the origin
// between ear and nose.
import { type Colour, darker, mix } from '../../tools/colour.ts';
import { FACTIONS } from '../../tools/factions.ts';
import { draw_on, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, tube } from '../../tools/shapes.ts';
import { fill, type Pen, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { HEAD_LINE } from './face.ts';
import { BONE } from './palette.ts';

export interface SkullStyle {
  colour?: Colour;
  glow?: Colour;
  /** How far the jaw hangs open, in head units. */
  gape?: number;
  /** Teeth that are gone, counted from the back. */
  missing_teeth?: readonly number[];
  paint?: (pen: Pen) => void;
}

const CRANIUM =
  '4,-50 23,-45 35,-30 39,-13 38,-6 35,-2 39,6 38,13 33,17 34,27 30,31 10,31 5,25 0,18 -10,15 -20,16 -33,12 -44,-6 -44,-26 -32,-43 -14,-50';
/** Eye sockets, lower towards the nose and under a heavy brow. Round ones would look like goggles. */
const SOCKETS = [
  '-5,-4 0,-10 9,-8 18,-2,1 17.4,6 11,12 2,11 -4,5',
  '24.6,-2,1 30,-7.6 36,-9 37,1 33.4,9 27,9 24.6,5',
];
const NOSE = '22,6 26,10 29,18 25,19 23,17 20,19 17.5,17';
const DARK = '#1c0f1c';

export function skull(layer: Layer, style: SkullStyle = {}) {
  const { colour = BONE, glow = FACTIONS.necromancer.glow, gape = 0, missing_teeth = [] } = style;
  const jaw: Point[] = (
    [
      [-12, 8],
      [-3, 8],
      [3, 28],
      [14, 38],
      [31, 37],
      [33, 45],
      [26, 53],
      [10, 52],
      [-5, 42],
      [-13, 24],
    ] as Point[]
  ).map(([x, y]) => [x - gape * 0.25 * (y / 53), y + gape * (y / 53)]);
  paint_piece(layer, outline(jaw), {
    material: 'bone',
    colour: darker(colour, 0.12, '#7a5a50'),
    roundness: 9,
    outline: HEAD_LINE,
  });
  const tooth = (spine: string, light: Colour) =>
    paint_piece(layer, tube(spine, 5), {
      material: 'bone',
      colour: light,
      roundness: 2,
      outline: HEAD_LINE * 0.45,
      shadow: 0.22,
    });
  const kept = [0, 1, 2, 3, 4, 5].filter((index) => !missing_teeth.includes(index));
  for (const index of kept) {
    const x = 9 + index * 4.1 - gape * 0.17;
    tooth(
      `${x},${41 - index * 0.35 + gape * 0.75},4.4 ${x + 0.2},${34 - index * 0.2 + gape * 0.7},3.6`,
      '#efe3c0',
    );
  }
  draw_on(layer, (pen) => {
    fill(
      pen,
      outline([
        [4, 24],
        [32, 25],
        [32, 33 + gape * 0.66],
        [10 - gape * 0.1, 34 + gape * 0.66],
      ]),
      '#1a1018',
      gape ? 1 : 0,
    );
  });
  paint_piece(layer, outline(CRANIUM), {
    material: 'bone',
    colour,
    roundness: 22,
    outline: HEAD_LINE,
    relief_height: 10,
    relief_blur: 0.9,
    relief: (pen) => {
      stroke(pen, '-6,-12 6,-15 18,-10', 7, RAISED, 0.6);
      stroke(pen, '24,-11 31,-14 38,-11', 6, RAISED, 0.6);
      stroke(pen, '-22,6 -8,11 8,14 16,13', 6, RAISED, 0.8);
      stroke(pen, '-20,13 -6,18 6,21', 5, SUNK, 0.7);
      spot(pen, -16, -6, 12, 14, SUNK, 0.45);
      spot(pen, 12, 20, 10, 6, SUNK, 0.4);
      spot(pen, 20, 23, 12, 6, RAISED, 0.4);
    },
    paint: (pen) => {
      spot(pen, 0, 24, 40, 14, '#a8865e', 0.5);
      spot(pen, -34, 0, 16, 20, '#a8865e', 0.45);
      style.paint?.(pen);
    },
  });
  draw_on(layer, (pen) => {
    for (const hollow of [...SOCKETS, NOSE]) fill(pen, outline(hollow), DARK);
    stroke(pen, '-3,4 4,11.5 14,9.5', 1.6, '#fff3cf', 0.7);
    stroke(pen, '26,7 31,9.4 36,5', 1.3, '#fff3cf', 0.6);
    ember(pen, [8, 1.6], 4.6, glow);
    ember(pen, [31, 1.2], 3.6, glow);
  });
  for (const index of kept) {
    const x = 9.5 + index * 4.2;
    tooth(`${x},26,4.6 ${x + 0.5 - index * 0.1},${33.5 - Math.abs(index - 3) * 0.3},3.8`, '#f3e8c8');
  }
}

/** Draws the light in an eye socket, with a halo that can still be seen at game size. */
function ember(pen: Pen, [x, y]: Point, radius: number, glow: Colour) {
  spot(pen, x, y, radius * 2.4, radius * 1.9, glow, 0.7);
  fill(pen, ellipse(x, y, radius * 0.68, radius * 0.55), mix(glow, '#ffffff', 0.5));
  fill(pen, ellipse(x, y, radius * 0.32), '#ffffff');
}

/** Draws cracks that run from the side of the crown. */
export function crack(pen: Pen) {
  stroke(pen, '-17,-30 -14,-22 -20,-16 -17,-8', 1.7, '#5c4030', 0.9, [1, 0.2]);
  stroke(pen, '-12,-38 -3,-36 2,-30', 1.5, '#5c4030', 0.8);
}
