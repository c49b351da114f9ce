// The sign of a people, embroidered or chased on what its heroes wear.
import { createCanvas } from '@napi-rs/canvas';
import { type Colour, css } from '../../../tools/colour.ts';
import type { Pen } from '../../../tools/strokes.ts';
import { type ArmsName, CHARGES } from '../../painting/charges.ts';

const SIZE = 256;

export function emblem(pen: Pen, people: ArmsName, x: number, y: number, size: number, colour: Colour) {
  const canvas = createCanvas(SIZE, SIZE);
  const sign = canvas.getContext('2d');
  sign.setTransform(SIZE / 220, 0, 0, SIZE / 220, SIZE / 2, SIZE / 2);
  sign.fillStyle = css(colour);
  sign.strokeStyle = css(colour);
  CHARGES[people](sign);
  pen.drawImage(canvas, x - size / 2, y - size / 2, size, size);
}
