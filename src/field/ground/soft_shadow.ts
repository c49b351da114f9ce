// Shadows of the scenery. A small dark picture that is drawn enlarged gets soft edges, like a blur that costs nothing.
import type { Crop, Picture } from '../../engine/draw/images.ts';
import { SHADOW_STYLE } from '../../engine/renderers/shadow_colour.ts';

const reduction = 4;

const made = new WeakMap<Picture, Map<string, HTMLCanvasElement>>();

/** Returns the silhouette of a part of an atlas, at a quarter of its size. */
export function soft_silhouette(atlas: Picture, { x, y, width, height }: Crop): HTMLCanvasElement {
  const shadows = made.get(atlas) ?? new Map<string, HTMLCanvasElement>();
  made.set(atlas, shadows);
  const known = shadows.get(`${x},${y}`);
  if (known) return known;

  const canvas = document.createElement('canvas');
  canvas.width = Math.ceil(width / reduction);
  canvas.height = Math.ceil(height / reduction);
  const context = canvas.getContext('2d')!;
  context.imageSmoothingQuality = 'high';
  context.drawImage(atlas, x, y, width, height, 0, 0, canvas.width, canvas.height);
  context.globalCompositeOperation = 'source-in';
  context.fillStyle = SHADOW_STYLE;
  context.fillRect(0, 0, canvas.width, canvas.height);
  shadows.set(`${x},${y}`, canvas);
  return canvas;
}
