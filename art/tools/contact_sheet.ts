// Draws sheets on which a figure is judged by eye: at game size and enlarged, on snow and on grass, and its frames side
// by side.
import { createCanvas } from '@napi-rs/canvas';
import type { PoseChoice } from '../../src/engine/figures/model_pose.ts';
import { draw_figure, type MadeFigure } from './made_figure.ts';

const SNOW = '#e4ebf4';
const GRASS = '#56684c';
const LINE = '#8fa0b8';

/** Room for one figure, in its own pixels, from the middle between its feet. */
const LEFT = 150;
const RIGHT = 230;
const UP = 250;
/** A dead figure reaches below the line on which the feet stand. */
const DOWN = 45;

interface Cell {
  choice: PoseChoice;
  scale: number;
  ground: string;
  title: string;
}

/** Draws the cells from left to right, in rows of `columns` cells. The feet of a row stand on one line. */
function draw_cells(figure: MadeFigure, cells: readonly Cell[], columns: number): Uint8Array {
  const rows: Cell[][] = [];
  for (let start = 0; start < cells.length; start += columns) rows.push(cells.slice(start, start + columns));
  const width_of = ({ scale }: Cell) => Math.ceil((LEFT + RIGHT) * scale);
  const height_of = (row: Cell[]) => Math.ceil(Math.max(...row.map(({ scale }) => (UP + DOWN) * scale)));
  const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);
  const sheet = createCanvas(
    Math.max(...rows.map((row) => sum(row.map(width_of)))),
    sum(rows.map(height_of)),
  );
  const pen = sheet.getContext('2d');
  pen.imageSmoothingQuality = 'high';
  let top = 0;
  for (const row of rows) {
    const height = height_of(row);
    let left = 0;
    for (const cell of row) {
      const { choice, scale, ground, title } = cell;
      const width = width_of(cell);
      pen.save();
      pen.beginPath();
      pen.rect(left, top, width, height);
      pen.clip();
      pen.fillStyle = ground;
      pen.fillRect(left, top, width, height);
      pen.fillStyle = LINE;
      pen.fillRect(left, top + height - DOWN * scale, width, 1);
      pen.fillRect(left, top, 1, height);
      pen.fillText(title, left + 4, top + 12);
      pen.translate(left + LEFT * scale, top + height - DOWN * scale);
      pen.scale(scale, scale);
      draw_figure(pen, figure, choice);
      pen.restore();
      left += width;
    }
    top += height;
  }
  return sheet.toBuffer('image/png');
}

/** Draws the rest pose at the three levels of armament: enlarged, then at game size on both grounds. */
export function draw_rest_sheet(figure: MadeFigure): Uint8Array {
  const levels = Array.isArray(figure.skeleton.nano_arts) ? [0] : [0, 1, 2];
  const cells = levels.flatMap((level) =>
    [3, 1, 0.66].flatMap((scale) =>
      (scale === 3 ? [SNOW] : [SNOW, GRASS]).map((ground) => ({
        choice: { arts: { w: level, a: level, i: level } },
        scale,
        ground,
        title: `level ${level}, ${scale}`,
      })),
    ),
  );
  return draw_cells(figure, cells, 5);
}

/** Draws every frame of a sequence, in rows, or only a few frames at three times their size. */
export function draw_strip(
  figure: MadeFigure,
  sequence: string,
  enlarged?: { first: number; last: number },
): Uint8Array {
  const { first, last } = enlarged ?? { first: 1, last: (figure.sequences[sequence]?.length ?? 1) - 1 };
  const cells = Array.from({ length: last - first + 1 }, (_, index) => ({
    choice: { sequence, frame: first + index },
    scale: enlarged ? 3 : 0.75,
    ground: SNOW,
    title: `${sequence} ${first + index}`,
  }));
  return draw_cells(figure, cells, enlarged ? 3 : 8);
}
