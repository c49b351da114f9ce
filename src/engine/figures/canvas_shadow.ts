// The shadow of a figure on the canvas renderer. Its pictures lie over one another, so they are drawn opaque onto a
// sheet of their own, and only the sheet is seen through.
import type { SceneCanvas } from 'konva/lib/Canvas.js';
import type { Node } from 'konva/lib/Node.js';
import { CanvasGroup } from '../renderers/canvas_group.ts';
import type { CanvasPicture } from '../renderers/canvas_picture.ts';

const SHARPNESS = 0.5; // sheet pixels for one of the pictures': a soft shadow

/** The shadow's extent, in its own space. */
const box = { left: 0, top: 0, right: 0, bottom: 0 };

export class CanvasShadow extends CanvasGroup {
  private sheet?: CanvasRenderingContext2D;

  override drawScene(surface?: SceneCanvas, top?: Node): this {
    if (!this.visible() || !measure(this.children as CanvasPicture[])) return this;
    const width = Math.ceil((box.right - box.left) * SHARPNESS);
    const height = Math.ceil((box.bottom - box.top) * SHARPNESS);
    const sheet = this.empty_sheet(width, height);
    for (const picture of this.children as CanvasPicture[]) draw_on_sheet(sheet, picture);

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
    this.sheet ??= document.createElement('canvas').getContext('2d', { willReadFrequently: true })!;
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

/** Finds the box around the pictures. False when none shows. */
function measure(pictures: CanvasPicture[]): boolean {
  box.left = box.top = Number.POSITIVE_INFINITY;
  box.right = box.bottom = Number.NEGATIVE_INFINITY;
  for (const { matrix, attrs } of pictures) {
    if (!matrix || attrs.visible === false) continue;
    const { a, b, c, d, tx, ty } = matrix;
    const { width, height } = attrs;
    box.left = Math.min(box.left, tx + Math.min(0, a * width) + Math.min(0, c * height));
    box.right = Math.max(box.right, tx + Math.max(0, a * width) + Math.max(0, c * height));
    box.top = Math.min(box.top, ty + Math.min(0, b * width) + Math.min(0, d * height));
    box.bottom = Math.max(box.bottom, ty + Math.max(0, b * width) + Math.max(0, d * height));
  }
  return box.right > box.left && box.bottom > box.top;
}

function draw_on_sheet(
  sheet: CanvasRenderingContext2D,
  { matrix, matrix_alpha, attrs }: CanvasPicture,
): void {
  if (!matrix || attrs.visible === false) return;
  const { image, cropX, cropY, width, height } = attrs;
  sheet.setTransform(
    matrix.a * SHARPNESS,
    matrix.b * SHARPNESS,
    matrix.c * SHARPNESS,
    matrix.d * SHARPNESS,
    (matrix.tx - box.left) * SHARPNESS,
    (matrix.ty - box.top) * SHARPNESS,
  );
  sheet.globalAlpha = matrix_alpha;
  sheet.drawImage(image, cropX, cropY, width, height, 0, 0, width, height);
}
