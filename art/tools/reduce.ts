// Brings a large painting to its final size by halving it again and again, which keeps fine lines clean.
import { type Canvas, createCanvas } from '@napi-rs/canvas';

function resized(canvas: Canvas, width: number, height: number): Canvas {
  const smaller = createCanvas(width, height);
  const pen = smaller.getContext('2d');
  pen.imageSmoothingEnabled = true;
  pen.imageSmoothingQuality = 'high';
  pen.drawImage(canvas, 0, 0, width, height);
  return smaller;
}

export function reduce(canvas: Canvas, width: number, height: number): Canvas {
  let smaller = canvas;
  while (smaller.width / 2 > width) {
    smaller = resized(
      smaller,
      Math.max(width, Math.ceil(smaller.width / 2)),
      Math.max(height, Math.ceil(smaller.height / 2)),
    );
  }
  return smaller.width === width && smaller.height === height ? smaller : resized(smaller, width, height);
}
