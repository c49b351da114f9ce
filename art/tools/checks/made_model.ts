// Reads what the rules check: a model's data file as text and as tables, and the pixels of its atlas.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createCanvas } from '@napi-rs/canvas';
import type { Figure } from '../figure.ts';
import { type MadeFigure, read_made_figure } from '../made_figure.ts';
import { GENERATED } from '../made_record.ts';
import type { ModelFacts } from '../model_facts.ts';

export interface MadeModel extends MadeFigure {
  name: string;
  text: string;
  /** What is fixed for the model, whatever it looks like. */
  facts: ModelFacts;
  /** Returns the opacity of every pixel in a rectangle of the atlas. */
  opacities(x: number, y: number, width: number, height: number): Uint8ClampedArray;
}

/** Returns what is wrong, in words that name the place. */
export type Rule = (model: MadeModel) => string[];

export async function read_made_model({ name, facts }: Pick<Figure, 'name' | 'facts'>): Promise<MadeModel> {
  const figure = await read_made_figure(name);
  const canvas = createCanvas(figure.atlas.width, figure.atlas.height);
  const pen = canvas.getContext('2d');
  pen.drawImage(figure.atlas, 0, 0);
  return {
    ...figure,
    name,
    facts,
    text: readFileSync(join(GENERATED, `i/anim_data40/${name}.js`), 'utf8'),
    opacities: (x, y, width, height) =>
      pen.getImageData(x, y, width, height).data.filter((_, index) => index % 4 === 3),
  };
}
