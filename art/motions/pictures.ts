// Pictures that several parts show in the course of one motion.
import type { Motion } from '../tools/figure.ts';

export type Pictures = NonNullable<Motion['pictures']>;

/** Pictures of several parts, frame by frame. */
export function together(...tables: readonly (Pictures | undefined)[]): Pictures {
  const all: Pictures = {};
  for (const table of tables)
    for (const [frame, shown] of Object.entries(table ?? {}))
      all[Number(frame)] = { ...all[Number(frame)], ...shown };
  return all;
}
