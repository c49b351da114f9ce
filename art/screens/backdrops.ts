// The picture behind all screens of the app, in a wide and a tall version, each sharp for the menu and blurred for
// windows.
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import type { ArtTask } from '../tools/art_task.ts';
import { reduce } from '../tools/reduce.ts';
import { paint_over } from './painting/brush_filter.ts';
import { clouds, compute_evening_land, expose, type View } from './painting/evening_land.ts';
import { paint_host } from './painting/host.ts';
import { clamp } from './painting/metal_relief.ts';

const VIEWS: Record<string, View> = {
  wide: { width: 1600, height: 800, horizon: 0.44, focus: 0.98 },
  tall: { width: 800, height: 1600, horizon: 0.44, focus: 0.62 },
};

/** Paints the backdrop: sharpens the strokes a little, lays the grain of a canvas over them and deepens the colours. */
function paint_backdrop(view: View): Canvas {
  const land = compute_evening_land(view);
  const { width, height } = land;
  const { colours } = paint_over(land, 4);
  paint_host({ ...land, colours }, view);
  expose({ ...land, colours }, view);
  const canvas = createCanvas(width, height);
  const pen = canvas.getContext('2d');
  const image = pen.createImageData(width, height);
  for (let at = 0; at < width * height; at++) {
    const [x, y] = [at % width, Math.floor(at / width)];
    const grain = (clouds(x * 0.22, y * 0.5, 2) - 0.5) * 0.02;
    const neighbours = [x ? -1 : 0, x < width - 1 ? 1 : 0, y ? -width : 0, y < height - 1 ? width : 0];
    const tone = [0, 1, 2].map((channel) => {
      const own = colours[at * 3 + channel];
      const around = neighbours.reduce((sum, shift) => sum + colours[(at + shift) * 3 + channel], 0) / 4;
      return clamp(own + (own - around) * 0.8 + grain) ** 0.82;
    });
    const grey = tone[0] * 0.3 + tone[1] * 0.55 + tone[2] * 0.15;
    tone.forEach((value, channel) => {
      image.data[at * 4 + channel] = (grey + (value - grey) * 1.16) * 255;
    });
    image.data[at * 4 + 3] = 255;
  }
  pen.putImageData(image, 0, 0);
  return canvas;
}

function soften(canvas: Canvas): Canvas {
  const half = reduce(canvas, canvas.width / 2, canvas.height / 2);
  const soft = createCanvas(half.width, half.height);
  const pen = soft.getContext('2d');
  pen.filter = 'blur(4px)';
  // a little larger than the picture, so that its edges do not fade
  pen.drawImage(half, -8, -8, half.width + 16, half.height + 16);
  return soft;
}

export const tasks: ArtTask[] = Object.entries(VIEWS).map(([name, view]) => {
  const sharp = `i/mobile_index/backdrop_${name}.jpg`;
  const soft = `i/mobile_index/backdrop_${name}_soft.jpg`;
  return {
    name: `backdrop_${name}`,
    outputs: [sharp, soft],
    stage: 'first',
    async make() {
      const canvas = paint_backdrop(view);
      return {
        [sharp]: canvas.toBuffer('image/jpeg', 88),
        [soft]: soften(canvas).toBuffer('image/jpeg', 86),
      };
    },
  };
});
