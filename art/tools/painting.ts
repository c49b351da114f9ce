// A painting consists of layers in one coordinate system. Each layer is a canvas that is cut to what is painted on it.
import { setImmediate } from 'node:timers/promises';
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { type Colour, css } from './colour.ts';
import { combine, type Matrix, move_point, type Point, UNCHANGED } from './shapes.ts';
import type { Pen } from './strokes.ts';

/** The colour of all our shadows. */
export const SHADOW = '#160d28';

/**
 * Lets the memory of canvases that are no longer used go. It is only freed between two events, so that a task with many
 * pictures would otherwise pile up gigabytes. Await it after each picture.
 */
export const free_canvases = () => setImmediate();

/** Part of a painting, in pixels of the painting. */
export interface Area {
  left: number;
  top: number;
  width: number;
  height: number;
}

export interface Painting {
  /** The upper left corner, in units. */
  left: number;
  top: number;
  /** Size in pixels. */
  width: number;
  height: number;
  pixels_per_unit: number;
  /** Factor for the width of all outlines. Portraits, which show a figure enlarged, halve it. */
  line_weight: number;
  /** From the back to the front. */
  layers: Layer[];
}

export interface Layer {
  name: string;
  painting: Painting;
  canvas: Canvas;
  pen: Pen;
  /** Where the canvas lies in the painting. */
  area: Area;
  /** Converts the units in which the layer is drawn to those of the painting. */
  transform: Matrix;
  /** The area in which something may have been painted so far. Only this area is searched for painted pixels. */
  touched?: Area;
}

export interface LayerStyle {
  transform?: Matrix;
  /** Strength of the cool, dark tint that covers a far limb, from 0 to 1; usually about .3. */
  dimmed?: number;
  dimmed_with?: Colour;
  /** Darkness of the shadow that the whole layer throws on the layers below it. Use 0 for the hindmost layer. */
  shadow?: number;
  shadow_blur?: number;
  shadow_shift?: Point;
}

/**
 * Creates an empty painting between two corners, given in units. Paint at four pixels for each unit or more, then
 * reduce.
 */
export function new_painting(
  left: number,
  top: number,
  right: number,
  bottom: number,
  pixels_per_unit = 4,
  line_weight = 1,
): Painting {
  return {
    left,
    top,
    width: Math.ceil((right - left) * pixels_per_unit),
    height: Math.ceil((bottom - top) * pixels_per_unit),
    pixels_per_unit,
    line_weight,
    layers: [],
  };
}

/** Makes a pen draw in the units of a layer, on a canvas that shows this area of the painting. */
export function use_units(pen: Pen, { painting, transform }: Layer, area: Area) {
  const scale = painting.pixels_per_unit;
  pen.setTransform(scale, 0, 0, scale, -painting.left * scale - area.left, -painting.top * scale - area.top);
  pen.transform(...transform);
}

/** Returns the number of pixels for each of the units in which the layer is drawn. */
export const scale_of = ({ painting, transform: [a, b, c, d] }: Layer) =>
  painting.pixels_per_unit * Math.sqrt(Math.abs(a * d - b * c));

/** Paints in a space of its own on the layer, for example a head in its own units: `place(22, -170, 0.1, 0.36)`. */
export function draw_within(layer: Layer, space: Matrix, draw: () => void) {
  const { transform } = layer;
  layer.transform = combine(transform, space);
  draw();
  layer.transform = transform;
}

/**
 * Draws on a layer, in its units, without relief or shading: eyes, lines, glow. `source-atop` draws only over what is
 * already painted.
 */
export function draw_on(
  layer: Layer,
  draw: (pen: Pen) => void,
  operation: 'source-over' | 'source-atop' | 'destination-out' | 'lighter' = 'source-over',
) {
  if (operation === 'source-over' || operation === 'lighter') touch(layer, layer.area);
  layer.pen.save();
  use_units(layer.pen, layer, layer.area);
  layer.pen.globalCompositeOperation = operation;
  draw(layer.pen);
  layer.pen.restore();
}

/** Notes that something may have been painted in an area. */
export function touch(layer: Layer, { left, top, width, height }: Area) {
  const before = layer.touched;
  if (!before) {
    layer.touched = { left, top, width, height };
    return;
  }
  const right = Math.max(before.left + before.width, left + width);
  const bottom = Math.max(before.top + before.height, top + height);
  before.left = Math.min(before.left, left);
  before.top = Math.min(before.top, top);
  before.width = right - before.left;
  before.height = bottom - before.top;
}

/**
 * Returns the smallest area that holds all painted pixels, or undefined when there are none. The second argument limits
 * the search to a part of the canvas.
 */
export function painted_area(
  canvas: Canvas,
  { left: from, top: above, width, height }: Area = {
    left: 0,
    top: 0,
    width: canvas.width,
    height: canvas.height,
  },
): Area | undefined {
  const { data } = canvas.getContext('2d').getImageData(from, above, width, height);
  const pixels = new Uint32Array(data.buffer);
  const is_empty = (start: number, stride: number, count: number) => {
    for (let index = 0; index < count; index++) if (pixels[start + index * stride]) return false;
    return true;
  };
  let top = 0;
  while (top < height && is_empty(top * width, 1, width)) top++;
  if (top === height) return undefined;
  let bottom = height - 1;
  while (is_empty(bottom * width, 1, width)) bottom--;
  let left = 0;
  while (is_empty(left, width, height)) left++;
  let right = width - 1;
  while (is_empty(right, width, height)) right--;
  return { left: from + left, top: above + top, width: right - left + 1, height: bottom - top + 1 };
}

/** Copies an area of a canvas to a new canvas. What lies outside the old canvas is clear. */
function cut_out(canvas: Canvas, area: Area): Canvas {
  const piece = createCanvas(area.width, area.height);
  piece.getContext('2d').drawImage(canvas, -area.left, -area.top);
  return piece;
}

/** Returns the blurred silhouette of a canvas in the colour of shadows, with `margin` pixels of room around it. */
export function silhouette(canvas: Canvas, blur_pixels: number, margin: number): Canvas {
  const shadow = createCanvas(canvas.width + 2 * margin, canvas.height + 2 * margin);
  const pen = shadow.getContext('2d');
  if (blur_pixels > 0) pen.filter = `blur(${blur_pixels.toFixed(2)}px)`;
  pen.drawImage(canvas, margin, margin);
  pen.filter = 'none';
  pen.globalCompositeOperation = 'source-in';
  pen.fillStyle = SHADOW;
  pen.fillRect(0, 0, shadow.width, shadow.height);
  return shadow;
}

function shade_layers_below(layer: Layer, style: LayerStyle) {
  const { painting, area } = layer;
  const scale = painting.pixels_per_unit;
  const blur = (style.shadow_blur ?? 2.2) * scale;
  const margin = Math.ceil(blur * 2.5);
  const [right, down] = style.shadow_shift ?? [1.6, 2.6];
  const shadow = silhouette(layer.canvas, blur, margin);
  for (const below of painting.layers) {
    below.pen.save();
    below.pen.globalCompositeOperation = 'source-atop';
    below.pen.globalAlpha = style.shadow ?? 0.42;
    below.pen.drawImage(
      shadow,
      area.left - below.area.left - margin + right * scale,
      area.top - below.area.top - margin + down * scale,
    );
    below.pen.restore();
  }
}

/** Adds a layer in front of the others; `draw` paints its pieces. A layer on which nothing is painted is left out. */
export function paint_layer(
  painting: Painting,
  name: string,
  style: LayerStyle,
  draw: (layer: Layer) => void,
): Layer {
  const canvas = createCanvas(painting.width, painting.height);
  const area = { left: 0, top: 0, width: painting.width, height: painting.height };
  const layer: Layer = {
    name,
    painting,
    canvas,
    pen: canvas.getContext('2d'),
    area,
    transform: style.transform ?? UNCHANGED,
  };
  draw(layer);
  const painted = layer.touched && painted_area(canvas, layer.touched);
  if (!painted) return layer;
  layer.canvas = cut_out(canvas, painted);
  layer.pen = layer.canvas.getContext('2d');
  layer.area = painted;
  if (style.dimmed) {
    layer.pen.save();
    layer.pen.globalCompositeOperation = 'source-atop';
    layer.pen.fillStyle = css(style.dimmed_with ?? '#1c2340', style.dimmed);
    layer.pen.fillRect(0, 0, painted.width, painted.height);
    layer.pen.restore();
  }
  if (style.shadow !== 0) shade_layers_below(layer, style);
  painting.layers.push(layer);
  return layer;
}

/** Merges all layers, or only the named ones, into one picture. */
export function merge_layers(painting: Painting, names?: readonly string[]): Canvas {
  const canvas = createCanvas(painting.width, painting.height);
  const pen = canvas.getContext('2d');
  for (const { name, canvas: picture, area } of painting.layers) {
    if (!names || names.includes(name)) pen.drawImage(picture, area.left, area.top);
  }
  return canvas;
}

/** Returns the pixel of the painting that lies at a point of the layer. */
export function pixel_at({ painting, transform }: Layer, point: Point): Point {
  const [x, y] = move_point(transform, point);
  const scale = painting.pixels_per_unit;
  return [(x - painting.left) * scale, (y - painting.top) * scale];
}
