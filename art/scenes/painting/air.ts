// What lies over a whole landscape: mist along the horizon, and daylight from the upper left.
import { type Colour, css } from '../../tools/colour.ts';
import type { Pen } from '../../tools/strokes.ts';

/** Melts mountains, woods and field into each other between two rows of the picture. */
export function paint_mist(pen: Pen, top: number, bottom: number, colour: Colour, opacity: number) {
  const mist = pen.createLinearGradient(0, top, 0, bottom);
  mist.addColorStop(0, css(colour, 0));
  mist.addColorStop(0.6, css(colour, opacity));
  mist.addColorStop(1, css(colour, 0));
  pen.fillStyle = mist;
  pen.fillRect(0, top, pen.canvas.width, bottom - top);
}

/** The colours fall on the upper left, on the middle and on the lower right; they tint and do not cover. */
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
