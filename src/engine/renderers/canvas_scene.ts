// Exports the parts of the canvas renderer that the client uses as they are. Importing single parts keeps the rest of
// the renderer out of the page.
import { Konva } from 'konva/lib/Global.js';

export { Layer } from 'konva/lib/Layer.js';
export { Stage } from 'konva/lib/Stage.js';
export { Line } from 'konva/lib/shapes/Line.js';
export { Rect } from 'konva/lib/shapes/Rect.js';
export { Text as CanvasText } from 'konva/lib/shapes/Text.js';

/** Sets the number of canvas pixels per stage pixel for the stages and bitmaps made from now on. */
export function set_canvas_pixel_ratio(ratio: number): void {
  Konva.pixelRatio = ratio;
}
