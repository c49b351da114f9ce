// The daylight that lies over a whole landscape.
import type { Pen } from '../../tools/strokes.ts';

/** Tints the picture without covering it: `warm` at the upper left, `cool` at the lower right, `middle` in between. */
export function paint_daylight(pen: Pen, warm: string, middle: string, cool: string) {
  const { width, height } = pen.canvas;
  pen.save();
  pen.globalCompositeOperation = 'soft-light';
  const light = pen.createLinearGradient(0, 0, width, height * 0.6);
  light.addColorStop(0, warm);
  light.addColorStop(0.5, middle);
  light.addColorStop(1, cool);
  pen.fillStyle = light;
  pen.fillRect(0, 0, width, height);
  pen.restore();
}
