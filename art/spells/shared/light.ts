// Shapes made of light. They are painted like solid things; then their brightness is turned into colour and opacity.
import { createCanvas } from '@napi-rs/canvas';
import { type Colour, css, mix, type Rgb } from '../../tools/colour.ts';
import { type Layer, paint_layer, scale_of, touch } from '../../tools/painting.ts';

/** Brightness of the painted form (0 to 1), and the colour and opacity that it turns into. */
export type Ramp = readonly (readonly [brightness: number, colour: Colour, opacity: number])[];

export const between = (value: number, low = 0, high = 1) => Math.min(high, Math.max(low, value));
/** 0 below `from`, 1 above `to`, soft on the way. */
export function smooth(from: number, to: number, value: number) {
  const t = between((value - from) / (to - from));
  return t * t * (3 - 2 * t);
}

export function on_ramp(ramp: Ramp, value: number): readonly [colour: Rgb, opacity: number] {
  let next = 1;
  while (next < ramp.length - 1 && value > ramp[next][0]) next++;
  const [from, to] = [ramp[next - 1], ramp[next]];
  const t = between((value - from[0]) / (to[0] - from[0]));
  return [mix(from[1], to[1], t), from[2] + (to[2] - from[2]) * t];
}

export interface Glow {
  colour: Colour;
  /** In units. */
  reach: number;
  opacity: number;
}

export interface ApartStyle {
  ramp?: Ramp;
  /** Soft light around the silhouette, the widest glow first. */
  glows?: readonly Glow[];
  /** Light that gathers inside the edge and makes a body look clear and charged. */
  inside?: Glow;
  opacity?: number;
}

/** Paints something on its own sheet and lays that down as a whole: as light, with a glow, or half transparent. */
export function apart(layer: Layer, style: ApartStyle, draw: (layer: Layer) => void) {
  const { ramp, glows = [], inside, opacity = 1 } = style;
  const painting = { ...layer.painting, layers: [] };
  const sheet = paint_layer(painting, 'apart', { transform: layer.transform, shadow: 0 }, draw);
  if (!painting.layers.length) return;
  const { canvas, pen, area } = sheet;
  const { width, height } = canvas;
  const ground = layer.pen;
  touch(layer, glows.length ? layer.area : area);
  ground.save();
  for (const { colour, reach, opacity: strength } of glows) {
    const blur = (reach * scale_of(layer)) / 2;
    const margin = Math.ceil(blur * 2.5);
    const halo = createCanvas(width + 2 * margin, height + 2 * margin);
    const halo_pen = halo.getContext('2d');
    halo_pen.filter = `blur(${blur.toFixed(1)}px)`;
    halo_pen.drawImage(canvas, margin, margin);
    halo_pen.filter = 'none';
    halo_pen.globalCompositeOperation = 'source-in';
    halo_pen.fillStyle = css(colour);
    halo_pen.fillRect(0, 0, halo.width, halo.height);
    // Keeps the glow out from under the shape itself, because a clear body would turn dark there.
    halo_pen.globalCompositeOperation = 'destination-out';
    halo_pen.globalAlpha = 0.9;
    halo_pen.drawImage(canvas, margin, margin);
    ground.globalAlpha = strength * opacity;
    ground.drawImage(halo, area.left - margin, area.top - margin);
  }
  if (ramp) {
    const table = Array.from({ length: 256 }, (_, step) => on_ramp(ramp, step / 255));
    const image = pen.getImageData(0, 0, width, height);
    const { data } = image;
    for (let at = 0; at < data.length; at += 4) {
      if (!data[at + 3]) continue;
      const brightness = data[at] * 0.34 + data[at + 1] * 0.46 + data[at + 2] * 0.2;
      const [colour, strength] = table[Math.min(255, Math.round(brightness))];
      [data[at], data[at + 1], data[at + 2]] = colour;
      data[at + 3] *= strength;
    }
    pen.putImageData(image, 0, 0);
  }
  if (inside) {
    const rim = createCanvas(width, height);
    const rim_pen = rim.getContext('2d');
    rim_pen.fillStyle = css(inside.colour);
    rim_pen.fillRect(0, 0, width, height);
    rim_pen.globalCompositeOperation = 'destination-out';
    rim_pen.filter = `blur(${((inside.reach * scale_of(layer)) / 2).toFixed(1)}px)`;
    rim_pen.drawImage(canvas, 0, 0);
    rim_pen.drawImage(canvas, 0, 0);
    pen.save();
    pen.resetTransform();
    pen.globalCompositeOperation = 'source-atop';
    pen.globalAlpha = inside.opacity;
    pen.drawImage(rim, 0, 0);
    pen.restore();
  }
  ground.globalAlpha = opacity;
  ground.drawImage(canvas, area.left, area.top);
  ground.restore();
}
