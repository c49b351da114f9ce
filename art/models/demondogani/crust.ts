// The hide of the hound: cooled lava with fire in its cracks.
import { type Colour, darker, lighter, mix } from '../../tools/colour.ts';
import type { Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { layered_noise, seeded_random } from '../../tools/random.ts';
import { type Polygon, tube } from '../../tools/shapes.ts';
import { fill, type Pen, spot } from '../../tools/strokes.ts';
import { heart_of, plates, shrunk } from './plates.ts';

export const HIDE = '#5d3a3e';

/** Draws a crack of fire along the points in red, orange and yellow. It is wider where `heat` is higher. */
export function fiery_line(
  pen: Pen,
  points: readonly (readonly [x: number, y: number, heat: number])[],
  width: number,
) {
  for (const [share, colour, least] of [
    [1.5, '#b81f0c', 0.02],
    [0.95, '#ff5a12', 0.12],
    [0.55, '#ffa62a', 0.3],
    [0.26, '#fff0a0', 0.5],
  ] as const) {
    const spine = points.map(([x, y, heat]) => [x, y, Math.max(0, heat - least) * width * share] as const);
    if (spine.some(([, , wide]) => wide > 0.05)) fill(pen, tube(spine, 3), colour, share > 1 ? 0.55 : 1);
  }
}

export interface CrustStyle extends Partial<PieceStyle> {
  /** Size of the plates, how much longer than wide they are, and which way they lie. */
  size: number;
  stretch?: number;
  turn?: number;
  /** Heat at a point: at 0 or less the crust is cold, at 1 fire breaks through. */
  heat: (x: number, y: number) => number;
  form?: (pen: Pen) => void;
  colour_at?: (x: number, y: number) => Colour;
}

/**
 * Paints a piece whose surface has burst into plates. The light shades the plates, but the cracks glow by themselves.
 */
export function crust(layer: Layer, polygon: Polygon, style: CrustStyle) {
  const { size, stretch = 1.35, turn = 0, heat, form, colour_at = crust_colour, ...piece } = style;
  const cells = plates(polygon, size, style.seed ?? 1, stretch, turn);
  const random = seeded_random((style.seed ?? 1) * 7 + 3);
  const tones = cells.map(() => random());
  const heat_at = (x: number, y: number) =>
    Math.min(1, heat(x, y) + (layered_noise(x / 13 + 40, y / 13, 2) - 0.5) * 1.5);
  paint_piece(layer, polygon, {
    material: 'leather',
    colour: HIDE,
    relief_height: 8,
    relief_blur: 0.5,
    gloss: 0.12,
    outline_colour: '#1c1018',
    ...piece,
    relief: (pen) => {
      for (const cell of cells) {
        fill(pen, cell, '#686868');
        fill(pen, shrunk(cell, size * 0.07), '#7c7c7c');
        fill(pen, shrunk(cell, size * 0.2), '#868686');
      }
      form?.(pen);
      piece.relief?.(pen);
    },
    paint: (pen) => {
      cells.forEach((cell, index) => {
        const [x, y] = heart_of(cell);
        const colour = mix(
          colour_at(x, y),
          tones[index] < 0.5 ? '#24161f' : '#a0705c',
          Math.abs(tones[index] - 0.5) * 0.3,
        );
        fill(pen, cell, darker(colour, 0.35));
        fill(pen, shrunk(cell, size * 0.08), colour);
        spot(
          pen,
          x - size * 0.12,
          y - size * 0.16,
          size * 0.5,
          size * 0.4,
          lighter(colour, 0.2, '#e0a080'),
          0.35,
        );
      });
      piece.paint?.(pen);
    },
    glaze: (pen) => {
      for (const cell of cells) {
        for (let index = 0; index < cell.length; index += 3) {
          const border = [0, 1, 2, 3].map((step) => {
            const [x, y] = cell[(index + step) % cell.length];
            return [x, y, heat_at(x, y)] as const;
          });
          if (border.some(([, , warmth]) => warmth > 0.05)) fiery_line(pen, border, size * 0.3);
        }
      }
      piece.glaze?.(pen);
    },
  });
}

const crust_colour = (_: number, y: number) =>
  mix('#4f404d', '#73352f', Math.max(0, Math.min(1, (y + 112) / 70)) ** 0.8);
