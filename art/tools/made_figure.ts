// Reads a figure back from the files that the app loads, and draws it in any pose, with the battle's own code.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Image, loadImage } from '@napi-rs/canvas';
import { type ModelData, type PoseChoice, pose_model } from '../../src/engine/figures/model_pose.ts';
import { read_data_file } from '../../src/engine/resources/read_data_file.ts';
import { GENERATED } from './made_record.ts';
import type { Pen } from './strokes.ts';

export interface MadeFigure extends ModelData {
  atlas: Image;
  cues: (string | 0)[];
}

export async function read_made_figure(name: string): Promise<MadeFigure> {
  const entries = read_data_file(readFileSync(join(GENERATED, `i/anim_data40/${name}.js`), 'utf8'));
  const table = <T>(wanted: string) =>
    entries.find(({ table, model }) => table === wanted && model === name)?.value as T;
  return {
    skeleton: table('statix'),
    sequences: table('anim'),
    markup: table('razmetka'),
    cues: table('sounds') ?? [],
    atlas: await loadImage(join(GENERATED, `i/png40/${name}.png`)),
  };
}

/** Draws the figure with its feet at the pen's origin. */
export function draw_figure(pen: Pen, figure: MadeFigure, choice: PoseChoice = {}) {
  for (const { picture, matrix, alpha } of pose_model(figure, choice)) {
    const [x, y, , , , , , width, height] = figure.markup[picture] as number[];
    pen.save();
    pen.globalAlpha = alpha;
    pen.transform(matrix.a, matrix.b, matrix.c, matrix.d, matrix.tx, matrix.ty);
    pen.drawImage(figure.atlas, x, y, width, height, 0, 0, width, height);
    pen.restore();
  }
}
