// Plates over the shins.
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, read_points } from '../../tools/shapes.ts';
import { RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { strip } from '../shared/desert.ts';
import { BLUE, gold } from './colours.ts';

/** Paints a shin plate with feathers along the ridge: hammered into bronze, or made of blue glass in gold. */
function greave(
  layer: Layer,
  level: 1 | 2,
  shape: string,
  ridge: string,
  feathers: string,
  straps: readonly string[],
) {
  // The roots are parsed once and serve both callbacks below, so the dents in the metal and the
  // colour on them start from the same points.
  const rows = read_points<Point>(feathers);
  // The straps come first, so the plate painted after them covers their ends where they pass
  // behind the shin.
  for (const strap of straps) strip(layer, strap, 'leather', '#6a3424', 1.6, { outline: 0.8 });
  paint_piece(layer, outline(shape), {
    ...gold(),
    colour: level === 2 ? '#e8b050' : '#a86a3c',
    roundness: 6,
    outline: 1.1,
    relief_height: 2.4,
    relief_blur: 0.25,
    lip: { width: 0.8, opacity: 0.5, colour: '#fff4d0' },
    relief: (pen) => {
      for (const [x, y] of rows)
        for (const side of [-1, 1]) stroke(pen, feather(x, y, side, 1.15), 4.6, SUNK, 0.8, [0.6, 0.2]);
      // The ridge follows the feathers, so it stays raised where their roots run up against it.
      stroke(pen, ridge, 2.4, RAISED, 0.9, [0.8, 0.4]);
    },
    paint: (pen) => {
      // Level 1 stops here and shows its feathers by relief alone, since the relief above is drawn
      // at both levels.
      if (level === 1) return;
      for (const [index, [x, y]] of rows.entries())
        for (const side of [-1, 1])
          stroke(pen, feather(x, y, side, 1), 3.4, index % 2 ? '#2aa9a0' : BLUE, 1, [0.6, 0.2]);
    },
  });
}

/**
 * Runs from beside the root outwards and up, mirrored by side. For -10,-32 with side 1 and size 1
 * it gives -8.6,-32 then -5.6,-35 then -3.4,-39.4. At size 1.15 the tip moves to -2.41,-40.51, so
 * the dent reaches past the colour.
 */
const feather = (x: number, y: number, side: number, size: number) =>
  `${x + side * 1.4},${y} ${x + side * 4.4 * size},${y - 3} ${x + side * 6.6 * size},${y - 7.4 * size}`;

export const near_greave = (layer: Layer, level: 1 | 2) =>
  greave(
    layer,
    level,
    '-9,-52,1 -3,-54 6,-54,1 6,-46 1,-36 -6,-26 -12,-16,1 -17,-14 -23,-17,1 -21,-26 -16,-36 -11,-44',
    '-1,-53 -7,-37 -17,-16',
    '-15.6,-20 -13,-26 -10,-32 -6.6,-38 -3.4,-44',
    ['-31,-36.8,3 -24,-35.4,3.2 -13,-36.6,3', '-30,-23.2,2.8 -26,-22.2,3 -18,-23,2.8'],
  );

export const far_greave = (layer: Layer, level: 1 | 2) =>
  greave(
    layer,
    level,
    '30,-56,1 36,-58 44.6,-56,1 43,-46 40,-34 37.6,-20,1 32,-17 27,-20,1 28,-32 30,-45',
    '38,-57 35,-40 32,-18',
    '32.4,-24 33,-31 34,-38 35.6,-45',
    ['18.4,-39.6,3 24,-38.4,3.2 31,-39.6,3', '22.2,-24.2,2.8 25,-23.4,3 30,-24.2,2.8'],
  );
