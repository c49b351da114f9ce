// The parts of the canvas renderer that the client uses. Nothing else of it reaches the page.
import { Konva } from 'konva/lib/Global.js';

export { Layer } from 'konva/lib/Layer.js';
export { Stage } from 'konva/lib/Stage.js';
export { Line } from 'konva/lib/shapes/Line.js';
export { Rect } from 'konva/lib/shapes/Rect.js';
export { Text as CanvasText } from 'konva/lib/shapes/Text.js';

/** Canvas pixels per stage pixel of the stages and bitmaps made from now on. */
export function set_canvas_pixel_ratio(ratio: number): void {
  Konva.pixelRatio = ratio;
}
