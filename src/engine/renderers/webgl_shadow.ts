// Shadows of figures on the WebGL renderer. A figure's pictures overlap, and translucent ones would be darker there. So
// they are drawn opaque onto a sheet, and the stage shows the figure's piece of the sheet translucently. All figures
// share one sheet, which is drawn right before the stage, because phones are slow to switch from one drawing surface to
// another.
import { Container, Rectangle, Sprite, Texture, TextureSource, type WebGLRenderer } from 'pixi.js';
import { PictureBox } from './picture_box.ts';
import { describe_picture, PICTURE, Silhouettes } from './silhouettes.ts';

const SHARPNESS = 0.5; // sheet pixels per picture pixel; below 1 the shadow is soft
const MARGIN = 2; // picture pixels around the pictures, as room for the soft edge
const SHEET_WIDTH = 1024;

const sheet = new TextureSource({ width: SHEET_WIDTH, height: 256 });
const whole_sheet = new Texture({ source: sheet });
const shadows = new Set<WebglShadow>();

/** The shadow of the pictures in a group. It lies in the group's own space. */
export class WebglShadow extends Sprite {
  private readonly pictures: Container;
  private readonly box = new PictureBox();
  private list = new Float32Array(0); // descriptions of the visible pictures, see `describe_picture`
  private end = 0;
  private atlas?: TextureSource; // all pictures of a figure come from one

  constructor(pictures: Container) {
    // The texture has size 1, so that the local transform alone gives the shadow its size
    super(new Texture({ source: sheet, frame: new Rectangle(0, 0, 1, 1), orig: new Rectangle(0, 0, 1, 1) }));
    this.pictures = pictures;
    this.fit();
    shadows.add(this);
  }

  /** Measures and lists the pictures. Call it when they have moved. */
  fit(): void {
    const { box, localTransform } = this;
    const pictures = this.pictures.children as Sprite[];
    const length = pictures.length * PICTURE;
    if (length > this.list.length) this.list = new Float32Array(length);
    const { list } = this;
    let end = 0;
    box.clear();
    for (const picture of pictures) {
      if (!picture.visible) continue;
      describe_picture(list, end, picture);
      box.add(list[end], list[end + 1], list[end + 2], list[end + 3], list[end + 4], list[end + 5]);
      end += PICTURE;
      this.atlas = picture.texture.source;
    }
    this.end = end;
    const m = MARGIN;
    if (end) localTransform.set(box.width + 2 * m, 0, 0, box.height + 2 * m, box.left - m, box.top - m);
    else localTransform.set(0, 0, 0, 0, 0, 0);
    this._onUpdate();
  }

  override updateLocalTransform(): void {} // `fit` sets the transform

  /** Adds the pictures to the next draw of the sheet, in a piece whose top left corner is (x, y). */
  draw_on_sheet(x: number, y: number): void {
    const { texture, localTransform } = this;
    const { a: width, d: height, tx, ty } = localTransform;
    silhouettes_of(this.atlas!).add(this.list, this.end, x / SHARPNESS - tx, y / SHARPNESS - ty);
    texture.frame.set(x, y, width * SHARPNESS, height * SHARPNESS);
    texture.updateUvs();
    this.onViewUpdate();
  }

  override destroy(): void {
    const { texture } = this;
    shadows.delete(this);
    super.destroy();
    texture.destroy();
  }
}

const scene = new Container({ scale: SHARPNESS });
const by_atlas = new Map<TextureSource, Silhouettes>();

function silhouettes_of(atlas: TextureSource): Silhouettes {
  const known = by_atlas.get(atlas);
  if (known) return known;
  const silhouettes = new Silhouettes(atlas);
  by_atlas.set(atlas, silhouettes);
  return scene.addChild(silhouettes);
}

/** Draws the sheet for the next frame of the stage. */
export function draw_shadows(renderer: WebGLRenderer): void {
  let x = 0;
  let y = 0;
  let row = 0; // height of the row of pieces that begins at `y`
  for (const shadow of shadows) {
    if (!is_drawn_next(shadow)) continue;
    const width = Math.ceil(shadow.localTransform.a * SHARPNESS);
    const height = Math.ceil(shadow.localTransform.d * SHARPNESS);
    if (!width) continue;
    if (x + width > SHEET_WIDTH) {
      x = 0;
      y += row;
      row = 0;
    }
    shadow.draw_on_sheet(x, y);
    x += width;
    row = Math.max(row, height);
  }
  if (!row) return;
  if (y + row > sheet.height) sheet.resize(SHEET_WIDTH, y + row);
  for (const silhouettes of by_atlas.values()) silhouettes.finish();
  renderer.render({ container: scene, target: whole_sheet, clear: true, clearColor: [0, 0, 0, 0] });
}

/** Returns true when the next frame draws the node: it isn't hidden, nor part of a bitmap that stays as it is. */
function is_drawn_next(node: Container): boolean {
  for (let at: Container | null = node; at; at = at.parent) {
    if (!at.visible || (at.isCachedAsTexture && !at.renderGroup.textureNeedsUpdate)) return false;
  }
  return true;
}
