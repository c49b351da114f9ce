// Image nodes: whole pictures, or rectangles cut out of an atlas.
import type { Texture } from 'pixi.js';
import { battle } from '../../battle/state.ts';
import { CanvasPicture } from '../renderers/canvas_picture.ts';
import type { MatrixTransform } from '../renderers/matrix_transform.ts';
import type { Crop, Picture } from '../renderers/picture.ts';
import { texture_of, WebglPicture } from '../renderers/webgl_picture.ts';
import type { DrawNode, Tip } from './draw_node.ts';
import { mark_canvas, mark_webgl } from './make_nodes.ts';
import { on_canvas } from './renderer_of_node.ts';

export type { Crop, Picture };

export interface ImageOptions {
  image?: Picture;
  crop?: Crop;
  x?: number;
  y?: number;
  width?: number;
  height?: number;
  offsetX?: number; // the point of the picture that stands at x, y
  offsetY?: number;
  visible?: boolean;
  // These act on the canvas renderer only
  opacity?: number;
  rotation?: number;
  listening?: boolean;
}

/** Makes an image node that shows `option.image`, cut to `option.crop` if given. */
export function My_Image(option: ImageOptions, tip: Tip = battle.currentTip): DrawNode {
  const { image, crop, x, y, width, height, visible, offsetX, offsetY = 0 } = option;
  if (tip === 0) {
    const size = { width: crop?.width, height: crop?.height };
    return mark_canvas(new CanvasPicture({ listening: false, ...size, ...option, image }));
  }
  const picture = new WebglPicture();
  if (image) picture.show_own(texture_of(image, crop));
  if (x !== undefined) picture.x = x;
  if (y !== undefined) picture.y = y;
  if (visible !== undefined) picture.visible = visible;
  if (width !== undefined) picture.width = width;
  if (height !== undefined) picture.height = height;
  if (offsetX !== undefined) picture.anchor.set(offsetX / picture.width, offsetY / picture.height);
  return mark_webgl(Object.assign(picture, { width2: width, height2: height }));
}

/** Changes an image node. On WebGL only `crop`, `width` and `height` can change. */
export function My_image_setAttrs(node: DrawNode, options: ImageOptions, tip?: Tip): void {
  if (on_canvas(node, tip)) {
    node.setAttrs(options);
    return;
  }
  const { crop, width, height } = options;
  const picture = node as unknown as WebglPicture & { crop: Crop };
  if (crop) {
    picture.crop = crop;
    picture.show_own(texture_of(picture.texture.source, crop));
  }
  if (width !== undefined) picture.width = width;
  if (height !== undefined) picture.height = height;
}

/** Gives an image node another picture. On WebGL it can be a `texture` that several nodes share. */
export function set_texture(node: DrawNode, image: Picture | undefined, texture?: Texture): void {
  if (node.konva_obj) (node as unknown as CanvasPicture).image(image);
  else if (node.pixi_obj) {
    const picture = node as unknown as WebglPicture;
    if (texture) picture.show(texture);
    else if (image) picture.show_own(texture_of(image));
  }
}

/**
 * Draws an image node with an opacity 0..1 under a transform that replaces its own position, scale and rotation.
 * It runs for every part of every moving figure on each tick, so it allocates nothing. The canvas renderer keeps a
 * reference to `matrix`, so later changes to it show too.
 */
export function draw_under_matrix(node: DrawNode, matrix: MatrixTransform, alpha: number): void {
  if (node.konva_obj) {
    const picture = node as unknown as CanvasPicture;
    picture.matrix = matrix;
    picture.matrix_alpha = alpha;
    picture.getLayer()?.batchDraw();
  } else {
    const picture = node as unknown as WebglPicture;
    picture.set_matrix(matrix);
    picture.alpha = alpha;
  }
}
