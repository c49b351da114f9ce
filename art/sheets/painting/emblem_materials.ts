// The materials of the interface's emblems.
import type { Colour } from '../../tools/colour.ts';
import type { PieceStyle } from '../../tools/piece.ts';
import type { CurvePoint } from '../../tools/shapes.ts';

export const STEEL: PieceStyle = { material: 'metal', colour: '#b9c4d4', roundness: 4, outline: 1.5 };

export const GOLD: PieceStyle = { material: 'metal', colour: '#eeaa42', roundness: 4, outline: 1.5 };

export const GRIP: PieceStyle = { material: 'leather', colour: '#6b4028', roundness: 3, outline: 1.4 };

/** Polished stone or enamel. */
export const enamel = (colour: Colour, roundness = 5): PieceStyle => ({
  material: 'leather',
  colour,
  roundness,
  outline: 1.5,
  gloss: 0.5,
  brush: 0.3,
  grain: 0,
});

export const mirrored = (points: readonly CurvePoint[]): CurvePoint[] => [
  ...points,
  ...[...points].reverse().flatMap(([x, y, corner = 0]): CurvePoint[] => (x ? [[-x, y, corner]] : [])),
];
