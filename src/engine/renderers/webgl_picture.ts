// Image nodes of the WebGL renderer, and the textures they cut out of the page's pictures.
import { ImageSource, Rectangle, Sprite, Texture, type TextureSource } from 'pixi.js';
import type { MatrixTransform } from './matrix_transform.ts';
import type { Picture } from './picture.ts';

const sources = new WeakMap<Picture, TextureSource>();

/** A texture of its own on a picture that is uploaded once, whole or cut to a rectangle. */
export function texture_of(
  image: Picture,
  x = 0,
  y = 0,
  width = image.width,
  height = image.height,
): Texture {
  let source = sources.get(image);
  if (!source) {
    source = new ImageSource({ resource: image });
    sources.set(image, source);
  }
  return new Texture({ source, frame: new Rectangle(x, y, width, height) });
}

export class WebglPicture extends Sprite {
  private under_matrix = false;

  /** Shows another rectangle of the same picture. */
  show_part(x: number, y: number, width: number, height: number): void {
    const whole = this.texture;
    this.texture = new Texture({ source: whole.source, frame: new Rectangle(x, y, width, height) });
    whole.destroy(); // not its source
  }

  /** Draws the node under a transform in place of its own position, scale and rotation. */
  set_matrix(matrix: MatrixTransform): void {
    const { a, b, c, d, tx, ty } = matrix;
    const local = this.localTransform;
    if (
      this.under_matrix &&
      local.a === a &&
      local.b === b &&
      local.c === c &&
      local.d === d &&
      local.tx === tx &&
      local.ty === ty
    )
      return;
    this.under_matrix = true;
    local.set(a, b, c, d, tx, ty);
    this._onUpdate();
  }

  /** The renderer makes the transform from position, scale and rotation here. */
  override updateLocalTransform(): void {
    if (!this.under_matrix) super.updateLocalTransform();
  }
}
