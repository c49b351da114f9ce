// The materials of a beast's head and jaw: hide, fangs and bristles, the same on both sides.
import type { Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { type Points, read_points, type SpinePoint, tube } from '../../tools/shapes.ts';

export const DARK = '#2a0410';
export const HIDE: PieceStyle = {
  ...{ material: 'leather', colour: '#c21c30', roundness: 12, outline: 2.2, outline_colour: DARK },
  ...{ gloss: 0.45, brush: 0.7 },
};
export const FANG: PieceStyle = {
  ...{ material: 'bone', colour: '#fff0cc', roundness: 4, outline: 1.7, outline_colour: DARK, brush: 0.3 },
};

export const SIDES = [-1, 1] as const;

/** A tube on the right side (`side` 1), or its mirror image on the left (-1). */
export const on_side = (side: number, spine: Points<SpinePoint>) =>
  tube(read_points(spine).map(([x, y, width]): SpinePoint => [x * side, y, width]));

export const bristle = (layer: Layer, side: number, spine: Points<SpinePoint>, lip?: PieceStyle['lip']) =>
  paint_piece(layer, on_side(side, spine), { ...HIDE, colour: '#7c0c22', roundness: 5, outline: 1.8, lip });
