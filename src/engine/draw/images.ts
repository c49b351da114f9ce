// Image nodes: pictures, or rectangles cut out of an atlas.
import { Rectangle, Sprite, Texture } from 'pixi.js';
import { battle } from '../../battle/state.ts';
import { CanvasImage } from '../renderers/canvas_scene.ts';
import type { MatrixTransform } from '../renderers/matrix_transform.ts';
import type { DrawNode, Tip, WebglNode } from './draw_node.ts';
import { mark_canvas, mark_webgl } from './make_nodes.ts';
import { on_canvas } from './renderer_of_node.ts';

export type Picture = HTMLImageElement | HTMLCanvasElement;

export interface Crop {
  x: number;
  y: number;
  width: number;
  height: number;
}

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

/** An image node showing `option.image`, cut to `option.crop` when given. */
export function My_Image(option: ImageOptions, tip: Tip = battle.currentTip): DrawNode {
  if (tip === 0) return mark_canvas(new CanvasImage({ ...option, image: option.image }));
  const { crop, x, y, width, height, visible, offsetX, offsetY } = option;
  const texture = new Texture({
    source: Texture.from(option.image!).source,
    frame: crop && new Rectangle(crop.x, crop.y, crop.width, crop.height),
  });
  const sprite = new Sprite(texture);
  if (x !== undefined) sprite.x = x;
  if (y !== undefined) sprite.y = y;
  if (visible !== undefined) sprite.visible = visible;
  if (width !== undefined) sprite.width = width;
  if (height !== undefined) sprite.height = height;
  if (offsetX !== undefined) sprite.anchor.set(offsetX / width!, (offsetY ?? 0) / height!);
  return Object.assign(mark_webgl(sprite), { width2: width, height2: height });
}

/** Changes an image node: on WebGL its `crop`, `width` and `height`. */
export function My_image_setAttrs(node: DrawNode, options: ImageOptions, tip?: Tip): void {
  if (on_canvas(node, tip)) {
    node.setAttrs(options);
    return;
  }
  const sprite = node as Sprite & DrawNode;
  if (options.crop) {
    const { x, y, width, height } = options.crop;
    (node as WebglNode).crop = options.crop;
    sprite.texture = new Texture({
      source: sprite.texture.source,
      frame: new Rectangle(x, y, width, height),
    });
  }
  if (options.width !== undefined) sprite.width = options.width;
  if (options.height !== undefined) sprite.height = options.height;
}

/** Gives an image node another picture: `image` on the canvas renderer, `texture` on WebGL. */
export function set_texture(node: DrawNode, image: Picture | undefined, texture?: Texture): void {
  if (node.konva_obj) (node as unknown as CanvasImage).image(image);
  else if (node.pixi_obj && texture) (node as unknown as Sprite).texture = texture;
}

/**
 * Shows an image node under a transform, in place of its own position, scale and rotation, with an opacity 0..1.
 * This is the path that every part of every moving figure takes each tick: it allocates nothing.
 */
export function draw_under_matrix(node: DrawNode, matrix: MatrixTransform, alpha: number): void {
  if (node.konva_obj) {
    node.matrix = matrix;
    (node as unknown as CanvasImage).opacity(alpha);
    return;
  }
  const sprite = node as unknown as Sprite;
  sprite.setFromMatrix(matrix as never);
  sprite.alpha = alpha;
}
