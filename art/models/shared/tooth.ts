// The teeth of beasts.
import type { Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { outline } from '../../tools/shapes.ts';

/**
 * Paints a tooth that hangs from its root at (`x`, `y`). With a length below 0 it stands up from the lower jaw. `lean`
 * moves its tip sideways.
 */
export const tooth = (
  layer: Layer,
  x: number,
  y: number,
  long: number,
  width: number,
  lean = 0,
  style: Partial<PieceStyle> = {},
) =>
  paint_piece(
    layer,
    outline(
      [
        [x - width / 2, y],
        [x + width / 2, y],
        [x + width * 0.32 + lean * 0.5, y + long * 0.55],
        [x + lean, y + long, 1],
        [x - width * 0.32 + lean * 0.4, y + long * 0.5],
      ],
      6,
    ),
    {
      material: 'bone',
      colour: '#f5ecd1',
      roundness: width * 0.5,
      outline: 1,
      outline_colour: '#4a2024',
      shadow: 0.3,
      shadow_blur: 0.8,
      rim: 0,
      ...style,
    },
  );
