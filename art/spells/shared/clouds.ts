// Things without an outline, painted pixel by pixel: smoke, snow, dust, whirls of fire.
import { createCanvas } from '@napi-rs/canvas';
import { type Colour, mix, type Rgb } from '../../tools/colour.ts';
import { draw_on, type Layer, scale_of } from '../../tools/painting.ts';
import { layered_noise } from '../../tools/random.ts';
import { between, smooth } from './light.ts';

export type Room = readonly [left: number, top: number, right: number, bottom: number];
type Pixel = readonly [colour: Rgb, opacity: number] | undefined;

/** Paints a rectangle of the layer pixel by pixel, with the colour and opacity that `pixel` returns for each point. */
export function field(layer: Layer, room: Room, pixel: (x: number, y: number) => Pixel) {
  const [left, top, right, bottom] = room;
  const scale = scale_of(layer) * 0.6;
  const canvas = createCanvas(Math.ceil((right - left) * scale), Math.ceil((bottom - top) * scale));
  const pen = canvas.getContext('2d');
  const image = pen.createImageData(canvas.width, canvas.height);
  for (let row = 0, at = 0; row < canvas.height; row++) {
    for (let column = 0; column < canvas.width; column++, at += 4) {
      const found = pixel(left + (column + 0.5) / scale, top + (row + 0.5) / scale);
      if (!found) continue;
      const [colour, opacity] = found;
      [image.data[at], image.data[at + 1], image.data[at + 2]] = colour;
      image.data[at + 3] = between(opacity) * 255;
    }
  }
  pen.putImageData(image, 0, 0);
  const size = [canvas.width / scale, canvas.height / scale] as const;
  draw_on(layer, (ground) => ground.drawImage(canvas, left, top, ...size));
}

export type Puff = readonly [x: number, y: number, radius: number];
export interface CloudStyle {
  /** The sides that are turned away from the light, flat, and turned towards it. */
  colours: readonly [Colour, Colour, Colour];
  opacity?: number;
  /** How deep the noise eats into the balls. */
  rough?: number;
  /** Width of the soft edge, as a share of a ball's radius. */
  soft?: number;
  seed?: number;
}

/** Paints a cloud: balls that run into each other, eaten by noise, and lit like everything else. */
export function cloud(layer: Layer, puffs: readonly Puff[], style: CloudStyle) {
  const { colours, opacity = 1, rough = 0.55, soft = 0.5, seed = 1 } = style;
  const reach = (sign: number, side: 0 | 1) =>
    Math.max(...puffs.map((puff) => sign * puff[side] + puff[2] * 1.25)) * sign;
  const grain = 1.7 / (puffs.reduce((sum, puff) => sum + puff[2], 0) / puffs.length);
  const body_at = (x: number, y: number) => {
    const bite = (layered_noise(x * grain + seed * 9.1, y * grain + seed * 3.7, 2) - 0.47) * rough;
    let highest = 0;
    let body = 0;
    for (const [middle_x, middle_y, radius] of puffs) {
      const inside = 1 - Math.hypot(x - middle_x, y - middle_y) / radius - bite;
      if (inside <= 0) continue;
      highest += (radius * Math.sqrt(1 - (1 - Math.min(1, inside)) ** 2)) ** 4;
      body += (1 - body) * smooth(0, soft, inside);
    }
    return [highest ** 0.25, body] as const;
  };
  field(layer, [reach(-1, 0), reach(-1, 1), reach(1, 0), reach(1, 1)], (x, y) => {
    const [height, body] = body_at(x, y);
    if (!body) return undefined;
    const step = 2.4;
    const slope_x = (body_at(x + step, y)[0] - height) / step;
    const slope_y = (body_at(x, y + step)[0] - height) / step;
    const lit = (0.52 * slope_x + 0.66 * slope_y + 0.54) / Math.hypot(slope_x, slope_y, 1);
    const tone = mix(colours[0], colours[1], smooth(-0.35, 0.5, lit));
    return [mix(tone, colours[2], smooth(0.45, 0.95, lit)), body * opacity];
  });
}
