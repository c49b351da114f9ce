// Paints one piece of a picture from its outline, its colour and its relief. This is the heart of the brush.
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { type Colour, css, darker } from './colour.ts';
import { blur, distance_to_edge } from './fields.ts';
import { light_surface } from './light.ts';
import { MATERIALS, type MaterialName } from './materials.ts';
import { type Area, type Layer, pixel_at, scale_of, silhouette, touch, use_units } from './painting.ts';
import type { Point, Polygon } from './shapes.ts';
import { fill, type Pen, trace } from './strokes.ts';

export interface PieceStyle {
  material: MaterialName;
  colour: Colour;
  /**
   * How far from the edge inwards the surface goes on rising: half the width of a limb, 15 for a chest, 3 for a belt.
   */
  roundness?: number;
  /** Height of the surface as a share of its roundness: 1 is fully round, less is flatter. */
  bulge?: number;
  /** Softness of the rounded edge as a share of the roundness; .05 keeps the ridge of a blade. */
  edge_softness?: number;
  /** Details of the colour, painted flat. */
  paint?: (pen: Pen) => void;
  /** Details of the surface, painted with RAISED and SUNK. */
  relief?: (pen: Pen) => void;
  /** Height of a fully raised spot: cloth 5 to 9, leather 3, plate 2, mail 1.2. */
  relief_height?: number;
  relief_blur?: number;
  /** Details painted over the lit piece. The light no longer changes them. */
  glaze?: (pen: Pen) => void;
  holes?: readonly Polygon[];
  /** Neighbouring pieces into which the surface continues, so that bare skin shows no seam. */
  runs_into?: readonly Polygon[];
  /** Bright line along the edges that face the light: white at .7 on steel, `#ffd0a0` at .35 on leather. */
  lip?: { width: number; opacity: number; colour?: Colour };
  /** Fades the piece and its outline out, from one point to another. */
  fade?: { from: Point; to: Point };
  /** Width of the outline, 0 for none: 1.1 for outer pieces, .8 for inner ones, .6 for rivets and fingers. */
  outline?: number;
  outline_colour?: Colour;
  /** Round places where the outline fades, at joints that another piece covers: x, y, radius. */
  open_at?: readonly (readonly [x: number, y: number, radius: number])[];
  /** Darkness of the shadow that the piece throws on what lies below it in the same layer. */
  shadow?: number;
  shadow_blur?: number;
  gloss?: number;
  grain?: number;
  rim?: number;
  brush?: number;
  exposure?: number;
  opacity?: number;
  seed?: number;
}

type Sheet = readonly [canvas: Canvas, pen: Pen];

/** Room around a piece for its outline, in units. */
const MARGIN = 3;

function area_of(layer: Layer, polygon: Polygon): Area {
  const points = polygon.map((point) => pixel_at(layer, point));
  const columns = points.map(([x]) => x);
  const rows = points.map(([, y]) => y);
  const margin = MARGIN * scale_of(layer);
  const left = Math.max(0, Math.floor(Math.min(...columns) - margin));
  const top = Math.max(0, Math.floor(Math.min(...rows) - margin));
  return {
    left,
    top,
    width: Math.min(layer.painting.width, Math.ceil(Math.max(...columns) + margin)) - left,
    height: Math.min(layer.painting.height, Math.ceil(Math.max(...rows) + margin)) - top,
  };
}

/** Paints one piece on a layer, over the pieces that are already there. */
export function paint_piece(layer: Layer, polygon: Polygon, style: PieceStyle) {
  const area = area_of(layer, polygon);
  const { width, height } = area;
  if (width < 2 || height < 2) return;
  touch(layer, area);
  const scale = scale_of(layer);
  const material = MATERIALS[style.material];

  const new_sheet = (ground?: string): Sheet => {
    const canvas = createCanvas(width, height);
    const pen = canvas.getContext('2d');
    if (ground) {
      pen.fillStyle = ground;
      pen.fillRect(0, 0, width, height);
    }
    use_units(pen, layer, area);
    return [canvas, pen];
  };
  const cut_holes = (pen: Pen) => {
    pen.globalCompositeOperation = 'destination-out';
    for (const hole of style.holes ?? []) fill(pen, hole, '#000000');
  };
  const read = (pen: Pen) => pen.getImageData(0, 0, width, height);

  const mask_of = (polygons: readonly Polygon[], with_holes: boolean) => {
    const [, pen] = new_sheet();
    for (const each of polygons) fill(pen, each, '#ffffff');
    if (with_holes) cut_holes(pen);
    const { data } = read(pen);
    const opacities = new Float32Array(width * height);
    for (let index = 0; index < opacities.length; index++) opacities[index] = data[index * 4 + 3] / 255;
    return opacities;
  };
  const mask = mask_of([polygon], true);

  const surface_heights = () => {
    const roundness = (style.roundness ?? 6) * scale;
    const bulge = roundness * (style.bulge ?? 1);
    const body = style.runs_into ? mask_of([polygon, ...style.runs_into], false) : mask;
    const rounded = distance_to_edge(body, width, height);
    for (let index = 0; index < rounded.length; index++) {
      const t = 1 - Math.min(1, rounded[index] / roundness);
      rounded[index] = bulge * Math.sqrt(1 - t * t);
    }
    const heights = blur(rounded, width, height, roundness * (style.edge_softness ?? 0.18));
    if (!style.relief) return heights;
    const [, pen] = new_sheet('#808080');
    style.relief(pen);
    const { data } = read(pen);
    const step = ((style.relief_height ?? 4) * scale) / 127;
    const details = new Float32Array(heights.length);
    for (let index = 0; index < details.length; index++) details[index] = (data[index * 4] - 128) * step;
    const soft = blur(details, width, height, (style.relief_blur ?? 0.35) * scale);
    for (let index = 0; index < details.length; index++) details[index] = heights[index] + soft[index];
    return details;
  };

  const [piece, pen] = new_sheet(css(style.colour));
  style.paint?.(pen);
  const image = read(pen);
  light_surface(
    {
      width,
      height,
      mask,
      heights: surface_heights(),
      colours: image.data,
      left: area.left,
      top: area.top,
      pixels_per_unit: scale,
    },
    material,
    {
      gloss: style.gloss ?? material.gloss,
      grain: style.grain ?? material.grain,
      rim: style.rim ?? 0.35,
      brush: style.brush ?? material.brush,
      exposure: style.exposure ?? 0,
      opacity: style.opacity ?? 1,
      seed: style.seed ?? 0,
    },
  );
  pen.putImageData(image, 0, 0);

  if (style.lip) {
    const { width: lip_width, opacity, colour } = style.lip;
    const [lip, lip_pen] = new_sheet();
    fill(lip_pen, polygon, colour ?? '#ffffff');
    const [shape, shape_pen] = new_sheet();
    fill(shape_pen, polygon, '#000000');
    lip_pen.resetTransform();
    lip_pen.globalCompositeOperation = 'destination-out';
    lip_pen.drawImage(shape, lip_width * scale * 0.62, lip_width * scale * 0.78);
    pen.save();
    pen.resetTransform();
    pen.globalCompositeOperation = 'source-atop';
    pen.globalAlpha = opacity;
    pen.drawImage(lip, 0, 0);
    pen.restore();
  }
  if (style.glaze) {
    pen.save();
    pen.globalCompositeOperation = 'source-atop';
    style.glaze(pen);
    pen.restore();
  }
  const fade_out = (fading: Pen) => {
    if (!style.fade) return;
    const { from, to } = style.fade;
    const gradient = fading.createLinearGradient(from[0], from[1], to[0], to[1]);
    gradient.addColorStop(0, 'rgba(0,0,0,0)');
    gradient.addColorStop(1, 'rgba(0,0,0,1)');
    fading.globalCompositeOperation = 'destination-out';
    fading.fillStyle = gradient;
    fading.fillRect(-9999, -9999, 19998, 19998);
  };
  fade_out(pen);

  const { pen: ground } = layer;
  const shadow_opacity = style.shadow ?? 0.4;
  if (shadow_opacity > 0) {
    const blur_pixels = (style.shadow_blur ?? 1.2) * scale;
    const margin = Math.ceil(blur_pixels * 2.5);
    ground.save();
    ground.globalCompositeOperation = 'source-atop';
    ground.globalAlpha = shadow_opacity;
    ground.drawImage(
      silhouette(piece, blur_pixels, margin),
      area.left - margin + 0.8 * scale,
      area.top - margin + 1.4 * scale,
    );
    ground.restore();
  }

  const line = (style.outline ?? 1.1) * layer.painting.line_weight;
  if (line > 0) {
    // The outline is the same shape in a dark colour, a little larger and shifted away from the light. It shows as a
    // thin line on the lit side and a full one on the other.
    const [dark, dark_pen] = new_sheet();
    const colour = css(style.outline_colour ?? darker(style.colour, 0.78));
    dark_pen.setTransform(1, 0, 0, 1, 0, 0);
    const shifted = { ...area, left: area.left - line * 0.27 * scale, top: area.top - line * 0.36 * scale };
    use_units(dark_pen, layer, shifted);
    trace(dark_pen, polygon);
    dark_pen.lineJoin = 'round';
    dark_pen.lineWidth = line * 1.42;
    dark_pen.strokeStyle = colour;
    dark_pen.stroke();
    dark_pen.fillStyle = colour;
    dark_pen.fill();
    cut_holes(dark_pen);
    for (const [x, y, radius] of style.open_at ?? []) {
      const opening = dark_pen.createRadialGradient(x, y, radius * 0.55, x, y, radius);
      opening.addColorStop(0, 'rgba(0,0,0,1)');
      opening.addColorStop(1, 'rgba(0,0,0,0)');
      dark_pen.fillStyle = opening;
      dark_pen.fillRect(x - radius, y - radius, radius * 2, radius * 2);
    }
    fade_out(dark_pen);
    ground.drawImage(dark, area.left, area.top);
  }
  ground.drawImage(piece, area.left, area.top);
}
