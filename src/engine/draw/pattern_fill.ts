// Fills polygons with a repeating picture.
import { type Graphics, Matrix, type Texture } from 'pixi.js';
import { texture_of } from '../renderers/webgl_picture.ts';
import type { CanvasNode, DrawNode } from './draw_node.ts';
import type { Picture } from './images.ts';

/** How the picture lies on the polygon; angles in radians. */
export interface PatternPlace {
  scale_x: number;
  scale_y: number;
  angle: number;
  shear?: number; // WebGL renderer only
}

const upright: PatternPlace = { scale_x: 1, scale_y: 1, angle: 0 };
const textures = new WeakMap<Picture, Texture>();

/** Draws the polygon with the corners [x1, y1, x2, y2, ...], filled with a picture. */
export function drawTexture(node: DrawNode, points: number[], picture: Picture, place = upright): void {
  const { scale_x, scale_y, angle, shear = 0 } = place;
  if (node.konva_obj) {
    const fill = {
      fillPatternImage: picture,
      fillPatternRepeat: 'repeat',
      fillPatternScale: { x: scale_x, y: scale_y },
      fillPatternRotation: (angle * 180) / Math.PI,
    };
    (node as CanvasNode).setAttrs({ points, closed: true, strokeEnabled: false, ...fill });
    return;
  }
  const matrix = new Matrix(1, 0, shear, 1, 0, 0).scale(scale_x, scale_y).rotate(angle);
  const drawing = node as unknown as Graphics;
  drawing.clear().poly(points, true);
  drawing.fill({ texture: repeating_texture(picture), matrix, textureSpace: 'global' });
}

function repeating_texture(picture: Picture): Texture {
  const known = textures.get(picture);
  if (known) return known;
  const texture = texture_of(picture);
  texture.source.addressMode = 'repeat';
  texture.source.style.update(); // the picture may have been uploaded already
  textures.set(picture, texture);
  return texture;
}
