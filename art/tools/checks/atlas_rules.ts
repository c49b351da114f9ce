// Rules for the pictures: the atlas and its markup, and the portraits.
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Image } from '@napi-rs/canvas';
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
    // A picture of a single pixel only marks a place, so it may be empty.
    else if (width * height > 1 && !model.opacities(x, y, width, height).some(Boolean))
      faults.push('is empty');
    for (const { index: other, entry: next } of pictures) {
      const apart =
        x + width <= next[0] || next[0] + next[7] <= x || y + height <= next[1] || next[1] + next[8] <= y;
      if (other > index && !apart) faults.push(`overlaps picture ${other}`);
    }
    return faults.map((fault) => `picture ${index} ${fault}`);
  });
};

/** Returns the width and height of a part in percent: its own scale times those of all the parts that carry it. */
function accumulated_scales({ skeleton }: MadeModel, part: number): readonly [number, number] {
  let [width, height] = [100, 100];
  for (let id = part; id; id = skeleton[id].parent) {
    width *= skeleton[id].bxscale / 100;
    height *= skeleton[id].byscale / 100;
  }
  return [width, height];
}

/** Like `accumulated_scales`, but in a frame, which may squeeze the parts that carry this one. */
function scales_in_frame({ skeleton }: MadeModel, part: number, keys: readonly number[][]) {
  let [width, height] = [100, 100];
  for (let id = part; id; id = skeleton[id].parent) {
    const { a, b, c, d } = skeleton[id];
    const [, ...matrix] = keys.find(([other]) => other === id) ?? [id, a, b, c, d];
    width *= Math.hypot(matrix[0], matrix[1]);
    height *= Math.hypot(matrix[2], matrix[3]);
  }
  return [width, height];
}

/**
 * The smallest share of its shown size at which a picture may be painted. It looks coarse then, which is good enough
 * for parts that dissolve on their way.
 */
const COARSEST = 0.6;

/**
 * Pictures that frames show in place of a part's own must exist. They must be painted at the scale at which the part is
 * shown, at rest or in that frame. It is enough if width or height fits, because the picture of a part that turns away
 * is narrower or lower.
 */
export const swapped_pictures: Rule = (model) => {
  const faults = new Map<number, string>();
  for (const sequence of Object.values(model.sequences)) {
    for (const frame of (sequence?.slice(1) ?? []) as Frame[]) {
      const [, ...keys] = Object.values(frame).filter(Array.isArray) as number[][];
      for (const [part, , , , , , , , , picture] of keys) {
        if (!picture) continue;
        const entry = model.markup[picture];
        if (!Array.isArray(entry)) {
          faults.set(picture, `part ${part} shows picture ${picture}, which is not there`);
          continue;
        }
        const at_rest = accumulated_scales(model, part);
        const in_frame = scales_in_frame(model, part, keys);
        const is_near = [0, 1].some((side) => {
          const painted = entry[4 + side];
          const share = painted / in_frame[side];
          return (
            !painted || Math.abs(painted / at_rest[side] - 1) < 0.06 || (share > COARSEST && share < 1.06)
          );
        });
        if (!is_near) {
          const wanted = at_rest.map((scale) => scale.toFixed(1)).join(' x ');
          faults.set(
            picture,
            `picture ${picture} is painted at ${entry[4]} x ${entry[5]} %, its part is at ${wanted}`,
          );
        }
      }
    }
  }
  return [...faults.values()];
};

function size_of(path: string) {
  const picture = new Image();
  picture.src = readFileSync(path);
  return [picture.width, picture.height];
}

export const portraits: Rule = ({ name }) =>
  Object.entries(PORTRAIT_SIZES).flatMap(([size, wanted]) => {
    const path = join(GENERATED, `i/portraits/${name}p${size}.png`);
    if (!existsSync(path)) return [`there is no portrait p${size}`];
    const found = size_of(path);
    return String(found) === String(wanted) ? [] : [`portrait p${size} is ${found.join(' x ')}`];
  });
