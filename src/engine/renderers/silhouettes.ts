// Dark silhouettes of pictures from one atlas. The WebGL renderer draws them all in one go.
import {
  Buffer,
  BufferUsage,
  Geometry,
  GlProgram,
  Mesh,
  Shader,
  type Sprite,
  type TextureSource,
} from 'pixi.js';
import 'pixi.js/mesh';
import { SHADOW_VECTOR } from './shadow_colour.ts';

/** How many numbers describe a picture: place (2), upper and left side (4), part of the atlas (4), opacity (1). */
export const PICTURE = 11;

/** Writes the description of a picture into `list`, from index `at` on. Its place is relative to its group. */
export function describe_picture(list: Float32Array, at: number, picture: Sprite): void {
  const { a, b, c, d, tx, ty } = picture.localTransform;
  const { orig, uvs } = picture.texture;
  list[at] = tx;
  list[at + 1] = ty;
  list[at + 2] = a * orig.width;
  list[at + 3] = b * orig.width;
  list[at + 4] = c * orig.height;
  list[at + 5] = d * orig.height;
  list[at + 6] = uvs.x0;
  list[at + 7] = uvs.y0;
  list[at + 8] = uvs.x2;
  list[at + 9] = uvs.y2;
  list[at + 10] = picture.alpha;
}

const vertex = `
  in vec2 aCorner;
  in vec2 aPlace;
  in vec4 aSides;
  in vec4 aFrame;
  in float aAlpha;
  out vec2 vAtlasPlace;
  out float vAlpha;
  uniform mat3 uProjectionMatrix;
  uniform mat3 uWorldTransformMatrix;

  void main() {
    vec2 place = aPlace + aSides.xy * aCorner.x + aSides.zw * aCorner.y;
    gl_Position = vec4((uProjectionMatrix * uWorldTransformMatrix * vec3(place, 1.0)).xy, 0.0, 1.0);
    vAtlasPlace = mix(aFrame.xy, aFrame.zw, aCorner);
    vAlpha = aAlpha;
  }
`;

const fragment = `
  in vec2 vAtlasPlace;
  in float vAlpha;
  out vec4 finalColor;
  uniform sampler2D uTexture;

  void main() {
    finalColor = vec4(${SHADOW_VECTOR}, 1.0) * texture(uTexture, vAtlasPlace).a * vAlpha;
  }
`;

/** Makes a rectangle that is drawn once for each picture in the list. */
function make_geometry(list: Buffer): Geometry {
  const one_each = (format: 'float32' | 'float32x2' | 'float32x4', at: number) => ({
    buffer: list,
    format,
    instance: true,
    stride: PICTURE * Float32Array.BYTES_PER_ELEMENT,
    offset: at * Float32Array.BYTES_PER_ELEMENT,
  });
  return new Geometry({
    attributes: {
      aCorner: { buffer: new Float32Array([0, 0, 1, 0, 1, 1, 0, 1]), format: 'float32x2' },
      aPlace: one_each('float32x2', 0),
      aSides: one_each('float32x4', 2),
      aFrame: one_each('float32x4', 6),
      aAlpha: one_each('float32', 10),
    },
    indexBuffer: new Uint16Array([0, 1, 2, 0, 2, 3]),
  });
}

export class Silhouettes extends Mesh<Geometry, Shader> {
  private readonly buffer: Buffer;
  private list = new Float32Array(PICTURE);
  private end = 0;

  constructor(atlas: TextureSource) {
    const usage = BufferUsage.VERTEX | BufferUsage.COPY_DST;
    const buffer = new Buffer({ data: new Float32Array(PICTURE), usage, shrinkToFit: false });
    const shader = new Shader({
      glProgram: GlProgram.from({ vertex, fragment, name: 'silhouettes' }),
      resources: { uTexture: atlas, uSampler: atlas.style },
    });
    super({ geometry: make_geometry(buffer), shader });
    this.buffer = buffer;
  }

  /** Adds a group's pictures, described by the first `length` numbers of `pictures`, with its origin at (x, y). */
  add(pictures: Float32Array, length: number, x: number, y: number): void {
    const { end } = this;
    this.end += length;
    if (this.end > this.list.length) this.make_room();
    const { list } = this;
    for (let i = 0; i < length; i++) list[end + i] = pictures[i];
    for (let at = end; at < this.end; at += PICTURE) {
      list[at] += x;
      list[at + 1] += y;
    }
  }

  private make_room(): void {
    const before = this.list;
    this.list = new Float32Array(2 * this.end);
    this.list.set(before);
  }

  /** Makes the next draw show the pictures that were added since the last call. */
  finish(): void {
    this.visible = this.end > 0;
    this.geometry.instanceCount = this.end / PICTURE;
    this.buffer.setDataWithSize(this.list, this.end, true);
    this.end = 0;
  }
}
