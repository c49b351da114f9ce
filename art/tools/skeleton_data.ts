// Makes the part records of a figure's skeleton, as its data file holds them.

import { MatrixTransform } from '../../src/engine/renderers/matrix_transform.ts';
import type { SkeletonPart } from '../../src/engine/resources/animation_data.ts';
import type { StancePart } from './figure.ts';
import type { ModelFacts } from './model_facts.ts';
import type { Point } from './shapes.ts';

type Six = [a: number, b: number, c: number, d: number, tx: number, ty: number];

const round = (value: number, decimals: number) => Math.round(value * 10 ** decimals) / 10 ** decimals + 0;
export const rounded = ({ a, b, c, d, tx, ty }: MatrixTransform): Six => [
  round(a, 3),
  round(b, 3),
  round(c, 3),
  round(d, 3),
  round(tx, 1),
  round(ty, 1),
];

/** Returns `matrix` as seen from the space of `from`. */
export function relative(from: MatrixTransform, matrix: MatrixTransform): MatrixTransform {
  const { a, b, c, d, tx, ty } = from;
  const area = a * d - b * c;
  return new MatrixTransform()
    .set(d / area, -b / area, -c / area, a / area, (c * ty - d * tx) / area, (b * tx - a * ty) / area)
    .multiply(matrix);
}

/** Replaces a figure's own numbers with those that the facts fix. */
export const with_fixed = (own: number[], fixed: (number | null)[] = []) =>
  own.map((value, index) => fixed[index] ?? value);

export function rest_matrices(facts: ModelFacts, stance: readonly StancePart[]): Six[] {
  const matrices: Six[] = [];
  for (const { id, matrix } of stance.filter(Boolean)) {
    const { parent, rest } = facts.parts[id];
    const own = rounded(parent ? relative(stance[parent].matrix, matrix) : matrix);
    matrices[id] = with_fixed(own, rest) as Six;
  }
  return matrices;
}

/** Returns the part records in the order in which the file lists them: from the root down to part 1. */
export function make_skeleton_parts(
  facts: ModelFacts,
  stance: readonly StancePart[],
  offsets: ReadonlyMap<number, Point>,
): [id: number, record: Partial<SkeletonPart>][] {
  const matrices = rest_matrices(facts, stance);
  return Array.from({ length: facts.c_length }, (_, index) => {
    const id = facts.c_length - index;
    const {
      name,
      parent,
      parent2 = parent,
      visible,
      alpha = 100,
      scale = [100, 100],
      rest,
      curframe,
    } = facts.parts[id];
    const [a, b, c, d, tx, ty] = matrices[id];
    const offset = offsets.get(id) ?? [0, 0];
    const record: Partial<SkeletonPart> = {
      ty,
      tx,
      d,
      c,
      b,
      a,
      sdy: rest?.[7] ?? offset[1],
      sdx: rest?.[6] ?? offset[0],
      byscale: scale[1],
      bxscale: scale[0],
      _visible: visible,
      name,
      _alpha: alpha,
    };
    if (parent && facts.parent2 !== 'none') record.parent2 = parent2;
    record.parent = parent;
    if (curframe !== undefined) record.curframe = curframe;
    return [id, record];
  });
}
