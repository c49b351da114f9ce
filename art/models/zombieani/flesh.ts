// Dead flesh: its colour, its rot and its wounds.
import type { PieceStyle } from '../../tools/piece.ts';
import { seeded_random } from '../../tools/random.ts';
import { type Pen, spot, stroke } from '../../tools/strokes.ts';
import { DEAD_SKIN, WOUND } from '../shared/palette.ts';

export const flesh = (wishes: Partial<PieceStyle>): PieceStyle => ({
  material: 'skin',
  colour: DEAD_SKIN,
  ...wishes,
});

/** Draws dark and violet spots between two corners. */
export function rot(
  pen: Pen,
  left: number,
  top: number,
  right: number,
  bottom: number,
  count: number,
  seed: number,
) {
  const random = seeded_random(seed);
  for (let each = 0; each < count; each++) {
    const x = left + random() * (right - left);
    const y = top + random() * (bottom - top);
    const size = 1.5 + random() * 3;
    spot(pen, x, y, size * 1.5, size, random() < 0.5 ? '#4e5a48' : '#6c4a60', 0.75, random() * 3);
  }
}

/** Draws an open cut, raw inside. */
export function cut(pen: Pen, points: string, width: number) {
  stroke(pen, points, width, WOUND, 0.95);
  stroke(pen, points, width * 0.4, '#c46a5c', 0.9);
}
