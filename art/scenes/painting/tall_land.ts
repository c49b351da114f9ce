// The land of a battle. The battle shows a square of it; a window taller than wide also shows what lies above and below.
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import type { ArtTask } from '../../tools/art_task.ts';
import type { Pen } from '../../tools/strokes.ts';

const SIDE = 2048;
/** Rows above the square, and as many below it. */
const BEYOND = 1280;
const HEIGHT = SIDE + 2 * BEYOND;
/** Row of the sheet where the square begins: a wide window shows nothing above it. */
export const TOP = BEYOND;
/** Where the plain would end if no hill rose before it. */
export const HORIZON = TOP + 46;
/** The battle plants large trees of its own behind the field, up to the crest: they need ground to stand on. */
export const HILL_ROWS = { highest: TOP + 16, lowest: TOP + 42, foot: TOP + 140 };

function cut(land: Canvas, top: number, height: number, scale: number): Buffer {
  const canvas = createCanvas(SIDE * scale, height * scale);
  const pen = canvas.getContext('2d');
  pen.imageSmoothingQuality = 'high';
  pen.drawImage(land, 0, top, SIDE, height, 0, 0, canvas.width, canvas.height);
  return canvas.toBuffer('image/jpeg', 90);
}

/** `paint` gets a sheet of 2048 by 4608 pixels. */
export function land_task(name: string, stage: ArtTask['stage'], paint: (pen: Pen) => void): ArtTask {
  const square = `i/png40/lands/${name}.jpg`;
  const tall = `i/png40/lands/${name}_tall.jpg`;
  return {
    name,
    outputs: [square, tall],
    stage,
    async make() {
      const land = createCanvas(SIDE, HEIGHT);
      paint(land.getContext('2d'));
      return { [square]: cut(land, BEYOND, SIDE, 1), [tall]: cut(land, 0, HEIGHT, 0.5) };
    },
  };
}
