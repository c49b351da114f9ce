// Rules for the pictures: the atlas and its markup, and the portraits.
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Frame } from '../../../src/engine/resources/animation_data.ts';
import { GENERATED } from '../made_record.ts';
import { PORTRAIT_SIZES } from '../portrait.ts';
import type { MadeModel, Rule } from './made_model.ts';
import { part_ids } from './skeleton_rules.ts';

const pictures_of = ({ markup }: MadeModel) =>
  markup.flatMap((entry, index) => (index && Array.isArray(entry) ? [{ index, entry }] : []));

export const atlas_entries: Rule = (model) => {
  const { skeleton, atlas } = model;
  const pictures = pictures_of(model);
  return pictures.flatMap(({ index, entry }) => {
    const [x, y, sdx, sdy, , , scale, width, height] = entry;
    const faults: string[] = [];
    const part = index <= skeleton.c_length ? skeleton[index] : undefined;
    if (part && part_ids(model).some((id) => skeleton[id].parent === index))
      faults.push('is a group with a picture');
    if (part && (part.sdx !== sdx || part.sdy !== sdy)) faults.push('lies elsewhere than its part says');
    if (scale !== 40) faults.push(`is exported at ${scale}`);
    if (x < 0 || y < 0 || x + width > atlas.width || y + height > atlas.height)
      faults.push('reaches over the edge');
    else if (!model.opacities(x, y, width, height).some(Boolean)) faults.push('is empty');
    for (const { index: other, entry: next } of pictures) {
      const apart =
        x + width <= next[0] || next[0] + next[7] <= x || y + height <= next[1] || next[1] + next[8] <= y;
      if (other > index && !apart) faults.push(`overlaps picture ${other}`);
    }
    return faults.map((fault) => `picture ${index} ${fault}`);
  });
};

/** Scale of a part with all that it hangs on, in percent. */
function accumulated_scale({ skeleton }: MadeModel, part: number): number {
  let scale = 100;
  for (let id = part; id; id = skeleton[id].parent) scale *= skeleton[id].bxscale / 100;
  return scale;
}

/** Pictures that frames put in place of a part's own are there, and painted at the scale of the part. */
export const swapped_pictures: Rule = (model) => {
  const swaps = new Map<string, [part: number, picture: number]>();
  for (const sequence of Object.values(model.sequences)) {
    for (const frame of (sequence?.slice(1) ?? []) as Frame[]) {
      for (const [part, , , , , , , , , picture] of Object.values(frame).filter(
        Array.isArray,
      ) as number[][]) {
        if (picture) swaps.set(`${part} ${picture}`, [part, picture]);
      }
    }
  }
  return [...swaps.values()].flatMap(([part, picture]) => {
    const entry = model.markup[picture];
    if (!Array.isArray(entry)) return [`part ${part} shows picture ${picture}, which is not there`];
    const scale = accumulated_scale(model, part);
    const is_near = !entry[4] || Math.abs(entry[4] / scale - 1) < 0.01;
    return is_near
      ? []
      : [`picture ${picture} is painted at ${entry[4]} %, its part is at ${scale.toFixed(1)}`];
  });
};

/** Width and height stand at fixed places near the start of a PNG. */
function size_of_png(path: string) {
  const bytes = readFileSync(path);
  return [bytes.readUInt32BE(16), bytes.readUInt32BE(20)];
}

export const portraits: Rule = ({ name }) =>
  Object.entries(PORTRAIT_SIZES).flatMap(([size, wanted]) => {
    const path = join(GENERATED, `i/portraits/${name}p${size}.png`);
    if (!existsSync(path)) return [`there is no portrait p${size}`];
    const found = size_of_png(path);
    return String(found) === String(wanted) ? [] : [`portrait p${size} is ${found.join(' x ')}`];
  });
