// What the elven heroes wear: green and cream cloth, hide, gold, and green stones.
import type { Layer } from '../../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../../tools/piece.ts';
import { outline } from '../../../tools/shapes.ts';
import { spot } from '../../../tools/strokes.ts';

export const GREEN = '#2a9150';

export const DEEP = '#14573c';

export const CREAM = '#efe3bd';

export const GOLD = '#e2ae46';

export const HIDE = '#875530';

export const DARK_HIDE = '#4b2d1d';

export const GLOVE = { colour: '#84552f' };

export const MOSS = '#717a45';

const WORN = { width: 0.9, opacity: 0.4, colour: '#ffd0a0' };

export const hide = {
  material: 'leather',
  colour: HIDE,
  roundness: 7,
  relief_height: 3,
  lip: WORN,
} satisfies PieceStyle;

export const gilt = { material: 'metal', colour: GOLD, roundness: 2.4, outline: 0.8 } satisfies PieceStyle;

export const cloth = {
  material: 'cloth',
  colour: GREEN,
  roundness: 8,
  relief_height: 6,
  relief_blur: 0.7,
  // Little light from behind, or every fold would turn grey.
  rim: 0.1,
  lip: { width: 1, opacity: 0.35, colour: '#d8ffb0' },
} satisfies PieceStyle;

/** Paints a smooth green stone in gold. */
export function gem(layer: Layer, x: number, y: number, size: number, line = 0.8) {
  const stone = (scale: number) =>
    outline(
      `${x},${y - size * 1.5 * scale},1 ${x + size * scale},${y} ${x},${y + size * 1.5 * scale},1 ${x - size * scale},${y}`,
    );
  paint_piece(layer, stone(1.5), { ...gilt, roundness: size * 0.5, outline: line });
  paint_piece(layer, stone(0.85), {
    material: 'leather',
    colour: '#4fd06a',
    roundness: size * 0.8,
    gloss: 1,
    outline: line * 0.6,
    shadow: 0,
    paint: (pen) => spot(pen, x + size * 0.3, y + size * 0.6, size, size, '#e8ffb0', 0.8),
  });
}
