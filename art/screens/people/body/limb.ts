// A whole arm or leg as one piece, so that skin and sleeves run over elbow and knee without a seam.
import type { Layer } from '../../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../../tools/piece.ts';
import { ellipse, type Matrix, move_point, type Polygon } from '../../../tools/shapes.ts';
import { type Pen, trace } from '../../../tools/strokes.ts';

interface Bone {
  space: Matrix;
  shape: Polygon;
}

/**
 * Paints a limb. `joint` is half the width of the elbow or the knee. `paint` and `relief` of the style draw in the
 * space of each bone; `open_at` is in the space of the upper bone.
 */
export function paint_limb(layer: Layer, upper: Bone, lower: Bone, joint: number, style: PieceStyle) {
  const in_place = ({ space, shape }: Bone) => shape.map((point) => move_point(space, point));
  const knob = { space: lower.space, shape: ellipse(0, 0, joint).reverse() };
  const parts = [upper, knob, lower].map(in_place);
  // One line around all three shapes, which returns to its start after each of them. Filled, they are a single shape.
  const start = parts[0][0];
  const whole = parts.flatMap((part) => [...part, part[0], start]);
  const on_each_bone = (draw: ((pen: Pen) => void) | undefined) =>
    draw &&
    ((pen: Pen) => {
      for (const { space, shape } of [upper, lower]) {
        pen.save();
        pen.transform(...space);
        trace(pen, shape);
        pen.clip();
        draw(pen);
        pen.restore();
      }
    });
  paint_piece(layer, whole, {
    ...style,
    relief: on_each_bone(style.relief),
    paint: on_each_bone(style.paint),
    open_at: style.open_at?.map(([x, y, radius]) => [...move_point(upper.space, [x, y]), radius]),
  });
}
