// What is fixed for a model, whatever it looks like: its parts, its atlas, the length and the events of its
// sequences. `art/models/README.md` explains the files that hold these facts.
import type { Frame, ProjectileTrack, Skeleton } from '../../src/engine/resources/animation_data.ts';

type Free = null;

export interface PartFacts {
  name: string;
  parent: number;
  visible: number;
  /** The limb that the part belongs to, where it hangs on something else. */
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
  /** Records after the leading 0, the closing [[0]] included. */
  frames: number;
  /** Frames [[0]] before the last. */
  holds?: number[];
  last?: string;
  open_end?: boolean;
  events?: Record<number, Events>;
  speeds?: (number | Free)[];
  orders?: Record<number, number[]>;
  entries?: Record<number, (number | Free)[][]>;
  track?: ProjectileTrack;
  loop?: Events & { speed?: number };
  /** Parts that every frame names, though they may stand still. */
  named?: number[];
  /** By frame: parts that it leaves where they are. */
  left_out?: Record<number, number[]>;
  /** First frame, last frame, and the parts that these frames name; no other part may move in them. */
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
    /** Entries written after the count; those in `empty` are 0. */
    listed: number;
    empty: number[];
    /** x, y, sdx, sdy, mxscale, myscale, scale, width, height. */
    rows: Record<number, (number | Free)[]>;
    /** First and last extra picture, and the percents at which they are painted. */
    scales?: number[][];
    /** Width and height that all rectangles fit into. */
    within?: number[];
  };
  cues: string[] | Free;
  sequences: Record<string, SequenceFacts>;
  /** Sequences that are free but must be there. */
  needs?: string[];
}

/** For the facts files, whose numbers the compiler knows only as numbers. */
export const as_facts = (file: unknown) => file as ModelFacts;

/**
 * The parts by name. Where several have the same one, the names of their parents stand before it, as many as it
 * takes: `rleg/upleg`, `rhand/downhand/kist`.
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
