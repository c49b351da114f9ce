// The land of a battle. The battle shows a square part of it. A window that is taller than wide also shows the land
// above and below the square.
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import type { ArtTask } from '../../tools/art_task.ts';
import type { Pen } from '../../tools/strokes.ts';

const SIDE = 2048;
/** Rows above the square. There are as many below it. */
const BEYOND = 1280;
const HEIGHT = SIDE + 2 * BEYOND;
/** The row of the sheet where the square begins. A wide window shows nothing above it. */
export const TOP = BEYOND;
/** The row where the plain would end if no hill stood in front of it. */
export const HORIZON = TOP + 46;
/**
 * The rows of the hill behind the field. The battle plants large trees of its own there, up to the crest, and they need
 * ground to stand on.
 */
export const HILL_ROWS = { highest: TOP + 16, lowest: TOP + 42, foot: TOP + 140 };

function cut(land: Canvas, top: number, height: number, scale: number): Buffer {
  const canvas = createCanvas(SIDE * scale, height * scale);
  const pen = canvas.getContext('2d');
  pen.imageSmoothingQuality = 'high';
  pen.drawImage(land, 0, top, SIDE, height, 0, 0, canvas.width, canvas.height);
  return canvas.toBuffer('image/jpeg', 90);
}

/** Makes the task that paints a land. `paint` draws on a sheet of 2048 by 4608 pixels. */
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
