// Shadows of figures on the canvas renderer. A figure's pictures overlap, and translucent ones would be darker there.
// So they are drawn opaque onto a sheet of their own, and only the sheet as a whole is translucent.
import type { SceneCanvas } from 'konva/lib/Canvas.js';
import type { Container } from 'konva/lib/Container.js';
import type { Node } from 'konva/lib/Node.js';
import { Shape } from 'konva/lib/Shape.js';
import { type CanvasPicture, silhouette_of } from './canvas_picture.ts';
import { PictureBox } from './picture_box.ts';

const SHARPNESS = 0.5; // sheet pixels per picture pixel; below 1 the shadow is soft

/** The shadow of the pictures in a group. It lies in the group's own space. */
export class CanvasShadow extends Shape {
  private sheet?: CanvasRenderingContext2D;
  private readonly box = new PictureBox();

  constructor(readonly pictures: Container) {
    super({ listening: false });
  }

  /** Measures the pictures. Call it when they have moved. */
  fit(): void {
    this.box.clear();
    for (const { matrix, attrs } of this.pictures.children as CanvasPicture[]) {
      if (!matrix || attrs.visible === false) continue;
      const { a, b, c, d, tx, ty } = matrix;
      const { width, height } = attrs;
      this.box.add(tx, ty, a * width, b * width, c * height, d * height);
    }
  }

  /** The renderer measures the node by this box. */
  override getSelfRect() {
    const { left, top, width, height } = this.box;
    return width ? { x: left, y: top, width, height } : { x: 0, y: 0, width: 0, height: 0 };
  }

  override drawScene(surface?: SceneCanvas, top?: Node): this {
    const { box } = this;
    if (!this.visible() || !box.width || !box.height) return this;
    const width = Math.ceil(box.width * SHARPNESS);
    const height = Math.ceil(box.height * SHARPNESS);
    const sheet = this.empty_sheet(width, height);
    for (const picture of this.pictures.children as CanvasPicture[]) draw_on_sheet(sheet, picture, box);

    const stage = (surface ?? this.getLayer()!.getCanvas()).getContext()._context;
    const [a, b, c, d, x, y] = this.getAbsoluteTransform(top).getMatrix();
    stage.save();
    stage.transform(a, b, c, d, x, y);
    stage.translate(box.left, box.top);
    stage.scale(1 / SHARPNESS, 1 / SHARPNESS);
    stage.globalAlpha = this.getAbsoluteOpacity();
    stage.drawImage(sheet.canvas, 0, 0, width, height, 0, 0, width, height);
    stage.restore();
    return this;
  }

  private empty_sheet(width: number, height: number): CanvasRenderingContext2D {
    this.sheet ??= document.createElement('canvas').getContext('2d')!;
    const { canvas } = this.sheet;
    if (canvas.width < width || canvas.height < height) {
      canvas.width = Math.max(canvas.width, width);
      canvas.height = Math.max(canvas.height, height);
    } else {
      this.sheet.resetTransform();
      this.sheet.clearRect(0, 0, width, height);
    }
    return this.sheet;
  }
}

function draw_on_sheet(
  sheet: CanvasRenderingContext2D,
  { matrix, matrix_alpha, attrs }: CanvasPicture,
  { left, top }: PictureBox,
): void {
  if (!matrix || attrs.visible === false) return;
  const { a, b, c, d, tx, ty } = matrix;
  const { image, cropX, cropY, width, height } = attrs;
  const s = SHARPNESS;
  sheet.setTransform(a * s, b * s, c * s, d * s, (tx - left) * s, (ty - top) * s);
  sheet.globalAlpha = matrix_alpha;
  sheet.drawImage(silhouette_of(image), cropX, cropY, width, height, 0, 0, width, height);
}
