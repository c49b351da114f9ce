// What is fixed for a model, whatever it looks like: its parts, its atlas, the length and the events of its
// sequences. `art/models/README.md` explains the files that hold these facts.
import type { Frame, ProjectileTrack, Skeleton } from '../../src/engine/resources/animation_data.ts';

type Free = null;

export interface PartFacts {
  name: string;
  parent: number;
  visible: number;
  /** The limb to which the part belongs, when something else carries it. */
  parent2?: number;
  alpha?: number;
  curframe?: number;
  /** Width and height in percent. */
  scale?: number[];
  /** a, b, c, d, tx, ty, sdx, sdy. */
  rest?: (number | Free)[];
}

type Events = Omit<Frame, number>;

export interface SequenceFacts {
  /** Number of records after the leading 0, including the closing [[0]]. */
  frames: number;
  /** Frames before the last one that are [[0]] too. */
  holds?: number[];
  last?: string;
  open_end?: boolean;
  events?: Record<number, Events>;
  speeds?: (number | Free)[];
  orders?: Record<number, number[]>;
  entries?: Record<number, (number | Free)[][]>;
  track?: ProjectileTrack;
  loop?: Events & { speed?: number };
  /** Parts that every frame lists, even while they stand still. */
  named?: number[];
  /** By frame: parts that the frame leaves out, so that they stay where they are. */
  left_out?: Record<number, number[]>;
  /** Ranges of frames, and the parts that these frames list. No other part may move in them. */
  keyed?: [first: number, last: number, parts: number[]][];
}

export interface ModelFacts {
  kind: string;
  c_length: number;
  walkspeed: number;
  obj_scale: number;
  arrowtip: number | Free;
  weapontip: number | Free;
  nano_arts: Skeleton['nano_arts'];
  /** Colours, sounds and counts of a terrain. */
  terrain?: Record<string, string | number>;
  depths: number[];
  parent2: string;
  parts: Record<number, PartFacts>;
  atlas: {
    count: number;
    /** Number of entries after the count. Those in `empty` are 0. */
    listed: number;
    empty: number[];
    /** x, y, sdx, sdy, mxscale, myscale, scale, width, height. */
    rows: Record<number, (number | Free)[]>;
    /** First and last picture of a range, and the width and height, in percent, at which the range is painted. */
    scales?: number[][];
    /** Width and height into which all rectangles must fit. */
    within?: number[];
  };
  cues: string[] | Free;
  sequences: Record<string, SequenceFacts>;
  /** Sequences that must exist although nothing about them is fixed. */
  needs?: string[];
}

/** Gives a facts file its type. The compiler sees only plain numbers where the type wants tuples and literals. */
export const as_facts = (file: unknown) => file as ModelFacts;

/**
 * Returns the numbers of the parts by name. Where several parts share a name, it is preceded by the names of as many
 * parents as it takes to tell them apart: `rleg/upleg`, `rhand/downhand/kist`.
 */
export function parts_by_name(facts: ModelFacts): Map<string, number> {
  const path = (id: number): string[] => (id ? [...path(facts.parts[id].parent), facts.parts[id].name] : []);
  const paths = Object.keys(facts.parts).map((id) => ({ id: Number(id), path: path(Number(id)) }));
  const named = new Map<string, number>();
  for (const { id, path: own } of paths) {
    for (let count = 1; count <= own.length; count++) {
      const name = own.slice(-count).join('/');
      const same = paths.filter((other) => other.path.slice(-count).join('/') === name);
      if (same.length > 1 && count < own.length) continue;
      named.set(name, id);
      break;
    }
  }
  return named;
}
