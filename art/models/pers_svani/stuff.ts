// What the shaman wears: yellow cloth, hide, bronze, quilted seams, ribbons.
import { type Colour, css, darker } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { type Point, ribbon } from '../../tools/shapes.ts';
import { type Pen, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';

export const SKIN = '#dea06a';
export const HAIR = '#2c2024';
export const FUR = { middle: '#7d6049', tips: '#e0c196', roots: '#30201e' };
export const LINE = 2.6;

export const YELLOW = '#e8a81e';
export const RED = '#bf3a28';
export const BRONZE = '#cf8c3a';
export const DARK = '#3a2620';
export const BOOT = '#7e4a2a';

export const cloth = {
  material: 'cloth',
  colour: YELLOW,
  roundness: 9,
  relief_height: 5,
  relief_blur: 0.6,
  // Little light from behind, because more would turn every fold grey.
  rim: 0.08,
  lip: { width: 1, opacity: 0.4, colour: '#fff0b0' },
} satisfies PieceStyle;

export const hide = {
  material: 'leather',
  colour: BOOT,
  roundness: 7,
  relief_height: 3,
  lip: { width: 0.9, opacity: 0.4, colour: '#ffd0a0' },
} satisfies PieceStyle;

export const bronze = { material: 'metal', colour: BRONZE, roundness: 3, outline: 0.9 } satisfies PieceStyle;

/** Draws seams that cross in lozenges, with a raised field in each. */
export function quilting(pen: Pen, x: number, y: number, reach: number, step: number, turn = 0) {
  pen.save();
  pen.translate(x, y);
  pen.rotate(turn);
  for (let line = -reach; line <= reach; line += step) {
    stroke(pen, `${line - reach},${-reach} ${line + reach},${reach}`, 1.5, SUNK, 0.9, [1, 1]);
    stroke(pen, `${line + reach},${-reach} ${line - reach},${reach}`, 1.5, SUNK, 0.9, [1, 1]);
    for (let other = -reach; other <= reach; other += step)
      spot(pen, (line + other) / 2 + step * 0.5, (line - other) / 2, step * 0.42, step * 0.42, RAISED, 0.55);
  }
  pen.restore();
}

/** Strips of cloth that fly from a sleeve or a drum: root, tip, width, colour. */
export function ribbons(
  layer: Layer,
  strips: readonly (readonly [way: string, width: number, colour: Colour])[],
) {
  for (const [way, width, colour] of strips) {
    const points = way.split(' ').map((point): Point => {
      const [x, y] = point.split(',').map(Number);
      return [x, y];
    });
    const at = ribbon(points, (t) => (width / 2) * (0.7 + 0.5 * t));
    const steps = Array.from({ length: 25 }, (_, step) => step / 24);
    const shape = [...steps.map((t) => at(t, 1)), at(0.87, 0), ...[...steps].reverse().map((t) => at(t, -1))];
    paint_piece(layer, shape, {
      ...cloth,
      colour,
      roundness: width * 0.5,
      outline: 0.9,
      relief_height: 3,
      relief: (pen) => stroke(pen, [at(0.1, 0.2), at(0.5, -0.3), at(0.95, 0.2)], width * 0.3, SUNK, 0.8),
      paint: (pen) => {
        const slope = pen.createLinearGradient(...at(0, 0), ...at(1, 0));
        slope.addColorStop(0, css(darker(colour, 0.45), 0.8));
        slope.addColorStop(0.6, css(colour, 0));
        pen.fillStyle = slope;
        pen.fillRect(-300, -400, 600, 500);
        stroke(pen, [at(0.8, 1), at(0.8, 0), at(0.8, -1)], 1.6, '#ffe08a', 0.9, [1, 1]);
      },
    });
  }
}
