// For motions in which several parts change their pictures.
import type { Motion } from '../tools/figure.ts';

export type Pictures = NonNullable<Motion['pictures']>;

/** Merges the picture tables of several parts into one, frame by frame. */
export function together(...tables: readonly (Pictures | undefined)[]): Pictures {
  const all: Pictures = {};
  for (const table of tables)
    for (const [frame, shown] of Object.entries(table ?? {}))
      all[Number(frame)] = { ...all[Number(frame)], ...shown };
  return all;
}
