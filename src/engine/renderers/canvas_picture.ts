// An image node of the canvas renderer that can be drawn under a transform of six numbers. Figures consist of such
// nodes, about a thousand in a battle, so this way of drawing goes straight to the browser's canvas.
import type { SceneCanvas } from 'konva/lib/Canvas.js';
import type { Node } from 'konva/lib/Node.js';
import { Image } from 'konva/lib/shapes/Image.js';
import { Transform } from 'konva/lib/Util.js';
import type { MatrixTransform } from './matrix_transform.ts';
import type { Picture } from './picture.ts';
import { SHADOW_STYLE } from './shadow_colour.ts';

export class CanvasPicture extends Image {
  /** The transform that replaces the node's own position, scale and rotation. */
  matrix: MatrixTransform | null = null;
  /** Opacity (0 to 1) under `matrix`. It is multiplied by the node's own. */
  matrix_alpha = 1;

  override drawScene(surface?: SceneCanvas, top?: Node): this {
    const { matrix, attrs } = this;
    if (!matrix || this.isCached()) return super.drawScene(surface, top);
    if (!attrs.image || !this.visible()) return this;
    const canvas = surface ?? this.getLayer()!.getCanvas();
    const context = canvas.getContext()._context;
    const [a, b, c, d, x, y] = this.parent!.getAbsoluteTransform(top).getMatrix();
    context.save();
    context.transform(a, b, c, d, x, y);
    context.transform(matrix.a, matrix.b, matrix.c, matrix.d, matrix.tx, matrix.ty);
    context.globalAlpha = Math.min(1, this.getAbsoluteOpacity() * this.matrix_alpha);
    const { image, cropX = 0, cropY = 0, cropWidth = image.width, cropHeight = image.height } = attrs;
    const { width = cropWidth, height = cropHeight } = attrs;
    context.drawImage(image, cropX, cropY, cropWidth, cropHeight, 0, 0, width, height);
    context.restore();
    return this;
  }

  /** The renderer measures with this transform, for example to find how large a figure's bitmap must be. */
  override getAbsoluteTransform(top?: Node | null): Transform {
    const { matrix } = this;
    if (!matrix || top === this) return super.getAbsoluteTransform(top);
    const { a, b, c, d, tx, ty } = matrix;
    return this.parent!.getAbsoluteTransform(top)
      .copy()
      .multiply(new Transform([a, b, c, d, tx, ty]));
  }
}

const silhouettes = new WeakMap<Picture, HTMLCanvasElement>();

/** Returns the picture's shadow, made once: a filter would cost more on every tick than this does in all. */
export function silhouette_of(picture: Picture): HTMLCanvasElement {
  const made = silhouettes.get(picture);
  if (made) return made;
  const canvas = document.createElement('canvas');
  canvas.width = picture.width;
  canvas.height = picture.height;
  const context = canvas.getContext('2d')!;
  context.drawImage(picture, 0, 0);
  context.globalCompositeOperation = 'source-in';
  context.fillStyle = SHADOW_STYLE;
  context.fillRect(0, 0, canvas.width, canvas.height);
  silhouettes.set(picture, canvas);
  return canvas;
}
