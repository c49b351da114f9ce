// Paints a figure in its stance, part by part from the back to the front.
import type { Figure, StancePart } from './figure.ts';
import { type Layer, new_painting, type Painting, paint_layer } from './painting.ts';

export interface PaintedFigure {
  painting: Painting;
  /** By part number; parts without a picture are missing. */
  layers: Map<number, Layer>;
}

export interface FigureView {
  room: readonly [number, number, number, number];
  pixels_per_unit: number;
  line_weight?: number;
  without?: readonly string[];
}

export function paint_figure(figure: Figure, stance: readonly StancePart[], view: FigureView): PaintedFigure {
  const { facts } = figure;
  const painting = new_painting(...view.room, view.pixels_per_unit, view.line_weight);
  const layers = new Map<number, Layer>();
  for (const id of facts.depths.slice(1, facts.c_length + 1).reverse()) {
    const { part, name } = stance[id];
    if (!part.draw || view.without?.includes(name)) continue;
    // A part that is hidden at rest must not throw a shadow on the others.
    const style = facts.parts[id].visible ? part : { ...part, shadow: 0 };
    layers.set(id, paint_layer(painting, name, style, part.draw));
    if (part.unshaded) painting.layers.pop();
  }
  return { painting, layers };
}
