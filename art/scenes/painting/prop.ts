// A single thing of the scenery, painted large with its foot at the origin and set into pictures at any size.
import type { Canvas } from '@napi-rs/canvas';
import { type Layer, new_painting, paint_layer } from '../../tools/painting.ts';
import { reduce } from '../../tools/reduce.ts';
import type { Pen } from '../../tools/strokes.ts';

export interface Prop {
  canvas: Canvas;
  /** The foot of the thing on the canvas, in pixels of the canvas. */
  foot: readonly [x: number, y: number];
  pixels_per_unit: number;
}

const PIXELS_PER_UNIT = 4;

/** Paints a thing. `reach` is how far it extends from its foot to the left, up, right and down, in units. */
export function paint_prop(
  reach: readonly [left: number, up: number, right: number, down: number],
  draw: (layer: Layer) => void,
): Prop {
  const [left, up, right, down] = reach;
  const painting = new_painting(-left, -up, right, down, PIXELS_PER_UNIT);
  const layer = paint_layer(painting, 'prop', { shadow: 0 }, draw);
  return {
    canvas: layer.canvas,
    foot: [left * PIXELS_PER_UNIT - layer.area.left, up * PIXELS_PER_UNIT - layer.area.top],
    pixels_per_unit: PIXELS_PER_UNIT,
  };
}

/** Returns the thing at another size, in whole pixels. */
export function prop_at_size(prop: Prop, pixels_per_unit: number): Prop {
  const scale = pixels_per_unit / prop.pixels_per_unit;
  const width = Math.max(1, Math.round(prop.canvas.width * scale));
  const height = Math.max(1, Math.round(prop.canvas.height * scale));
  return {
    canvas: reduce(prop.canvas, width, height),
    foot: [(prop.foot[0] * width) / prop.canvas.width, (prop.foot[1] * height) / prop.canvas.height],
    pixels_per_unit,
  };
}

/** Draws the thing with its foot on a point; `mirrored` swaps left and right. */
export function place_prop(pen: Pen, prop: Prop, x: number, y: number, mirrored = false) {
  pen.save();
  pen.translate(Math.round(x), Math.round(y));
  if (mirrored) pen.scale(-1, 1);
  pen.drawImage(prop.canvas, Math.round(-prop.foot[0]), Math.round(-prop.foot[1]));
  pen.restore();
}
