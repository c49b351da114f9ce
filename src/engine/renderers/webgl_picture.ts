// Image nodes of the WebGL renderer, and the textures they cut out of the page's pictures.
import { ImageSource, Rectangle, Sprite, Texture, TextureSource } from 'pixi.js';
import type { MatrixTransform } from './matrix_transform.ts';
import type { Crop, Picture } from './picture.ts';
import { texture_limit } from './texture_limit.ts';
import { webgl_renderer } from './webgl_renderer.ts';

const sources = new WeakMap<Picture, TextureSource>();

/** Returns a new texture of a picture, whole or cut to a rectangle. The picture itself is uploaded only once. */
export function texture_of(picture: Picture | TextureSource, crop?: Crop): Texture {
  const source = picture instanceof TextureSource ? picture : source_of(picture);
  const frame = crop && new Rectangle(crop.x, crop.y, crop.width, crop.height);
  return new Texture({ source, frame });
}

function source_of(picture: Picture): TextureSource {
  const known = sources.get(picture);
  if (known) return known;
  const source = new ImageSource(fitting(picture));
  sources.set(picture, source);
  return source;
}

/** Shrinks a picture that is too large for a texture. Its resolution makes up for it, so crops and sizes stay valid. */
function fitting(picture: Picture): { resource: Picture; resolution?: number } {
  const resolution = texture_limit.pixels / Math.max(picture.width, picture.height);
  if (resolution >= 1) return { resource: picture };
  const resource = document.createElement('canvas');
  const width = picture.width * resolution;
  const height = picture.height * resolution;
  resource.width = Math.round(width);
  resource.height = Math.round(height);
  // Fitted to whole pixels, the picture would be a little too small or too large for its crops
  resource.getContext('2d')!.drawImage(picture, 0, 0, width, height);
  return { resource, resolution };
}

/**
 * Decodes a picture for WebGL now, while others are still loading. Otherwise the first draw would have to decode them
 * all.
 */
export const upload_picture = (picture: Picture): void =>
  webgl_renderer()?.texture.initSource(source_of(picture));

/**
 * A sprite whose size is independent of its scale, as it is for image nodes of the canvas renderer. It can also be
 * drawn under a transform of six numbers.
 */
export class WebglPicture extends Sprite {
  private own_texture: Texture | undefined;
  private given_width: number | undefined;
  private given_height: number | undefined;
  private stretch_x = 1; // given size divided by the texture's size
  private stretch_y = 1;
  private under_matrix = false;
  private placed_at = -1; // number of the last change that the local transform takes into account

  show(texture: Texture): void {
    this.texture = texture;
    this.fit();
  }

  /** Shows a texture that only this node uses. The texture is destroyed with the node; the picture behind it stays. */
  show_own(texture: Texture): void {
    this.show(texture);
    this.own_texture?.destroy();
    this.own_texture = texture;
  }

  override destroy(): void {
    super.destroy();
    this.own_texture?.destroy();
  }

  override get width(): number {
    return this.given_width ?? this.texture.width;
  }

  override set width(width: number) {
    this.given_width = width;
    this.fit();
  }

  override get height(): number {
    return this.given_height ?? this.texture.height;
  }

  override set height(height: number) {
    this.given_height = height;
    this.fit();
  }

  private fit(): void {
    this.stretch_x = this.width / this.texture.width;
    this.stretch_y = this.height / this.texture.height;
    this._onUpdate();
  }

  /** Draws the node under a transform that replaces its own position, scale and rotation. */
  set_matrix({ a, b, c, d, tx, ty }: MatrixTransform): void {
    const { stretch_x, stretch_y, localTransform: local } = this;
    this.under_matrix = true;
    local.set(a * stretch_x, b * stretch_x, c * stretch_y, d * stretch_y, tx, ty);
    this._onUpdate();
  }

  /** The renderer calls this to make the local transform from position, scale and rotation. */
  override updateLocalTransform(): void {
    if (this.under_matrix || this.placed_at === this._didContainerChangeTick) return;
    super.updateLocalTransform();
    this.placed_at = this._didContainerChangeTick;
    const { stretch_x, stretch_y, localTransform: local } = this;
    local.a *= stretch_x;
    local.b *= stretch_x;
    local.c *= stretch_y;
    local.d *= stretch_y;
  }
}
