// Describes a figure as a program in `art/models` defines it, and finds where its parts lie in the stance in which it
// is painted.

import { MatrixTransform } from '../../src/engine/renderers/matrix_transform.ts';
import type { ProjectileTrack } from '../../src/engine/resources/animation_data.ts';
import type { Pose, Rig } from '../rigs/rig.ts';
import type { FactionName } from './factions.ts';
import type { Flight } from './flight.ts';
import { type ModelFacts, parts_by_name } from './model_facts.ts';
import type { Layer, LayerStyle } from './painting.ts';
import type { Point } from './shapes.ts';

export interface FigurePart extends LayerStyle {
  /** The joint that moves the part. Without one, the part moves with the part that carries it. */
  joint?: string;
  /** Origin of the part, in pixels of the figure. Without it, the origin is where the joint is. */
  at?: Point;
  /**
   * Degrees by which the picture is turned in the atlas; without it, the same as for the part that carries it. A
   * picture that lies along its limb takes the least room.
   */
  turn?: number;
  /**
   * True when the part and everything that it carries lie mirrored in the atlas, as for a second weapon that has the
   * form of the first.
   */
  mirrored?: true;
  /** True for a part that is made of light: nothing throws a shadow on it. */
  unshaded?: true;
  /** True when the part follows its joint without ever turning with it. */
  upright?: true;
  /** Paints the part where it is in the stance. Containers and markers have no picture. */
  draw?: (layer: Layer) => void;
}

/** A picture that a part shows for some frames in place of its own. */
export interface ExtraPicture {
  shown_by: string;
  draw: (layer: Layer) => void;
  /**
   * The area in which it is painted, when it needs less than the whole figure. Many small pictures are painted faster
   * this way.
   */
  room?: Figure['room'];
}

/**
 * The picture of the part `like`, made narrower or lower, as for a wing that turns away. `width` and `height` are
 * shares of its size.
 */
export interface NarrowedPicture {
  shown_by: string;
  like: string;
  width: number;
  height: number;
}

export interface Motion {
  /** One pose for each frame. Frames after the last pose hold it. */
  poses: readonly Pose[];
  /** Events by frame, for sequences whose events the facts leave open. */
  events?: Record<
    number,
    Partial<Record<'sound_vol' | 'sound_back' | 'attacker' | 'goto' | 'swalk' | 'waiting_start', number>> & {
      sound?: string;
    }
  >;
  /**
   * Number of records, where the facts leave it open. Without it, there is one for each pose and one for the closing
   * frame.
   */
  frames?: number;
  /** Walk speed in each frame; the first entry is frame 1. */
  speeds?: readonly number[];
  /** Parts that are shown (1) or hidden (0) from a frame on. */
  shown?: Record<number, Record<string, 0 | 1>>;
  /** Extra pictures that parts show from a frame on; 0 is the part's own picture. */
  pictures?: Record<number, Record<string, number>>;
  /** Opacity of parts from a frame on, in percent. */
  opacity?: Record<number, Record<string, number>>;
  /** Stacking orders by frame, as part numbers. */
  orders?: Record<number, number[]>;
  /** The arrow of a shot. */
  flight?: Flight;
  /** Tracks written out in full, for what `flight` can't do. */
  tracks?: readonly ProjectileTrack[];
}

export interface Figure {
  name: string;
  facts: ModelFacts;
  rig: Rig;
  /** The area that the stance needs: left, top, right, bottom. */
  room: readonly [number, number, number, number];
  /** Keyed by the names that `parts_by_name` gives the parts. */
  parts: Record<string, FigurePart>;
  extra_pictures?: Record<number, ExtraPicture | NarrowedPicture>;
  motions: Record<string, Motion>;
  portrait?: {
    faction: FactionName;
    /** Middle of the picture and its height, both in pixels of the figure. */
    centre: Point;
    height: number;
    pose?: Pose;
    without?: readonly string[];
    /** Parts that are hidden at rest but shown in the portrait, such as a helmet. */
    also?: readonly string[];
  };
}

/** How a part lies in the stance. */
export interface StancePart {
  id: number;
  name: string;
  part: FigurePart;
  joint?: string;
  /** Converts the part's own space, in art units, to pixels of the figure. */
  matrix: MatrixTransform;
  /** The part's own scale times those of all the parts that carry it: 0.4 for a part at 100 percent. */
  width_scale: number;
  height_scale: number;
  /** Degrees. */
  turn: number;
  mirrored: boolean;
}

const DEGREE = Math.PI / 180;

/**
 * Returns all parts by number, as they lie in the stance. Positions and turns that the facts fix are kept; the others
 * come from the figure.
 */
export function parts_in_stance({
  facts,
  rig,
  parts,
}: Pick<Figure, 'facts' | 'rig' | 'parts'>): StancePart[] {
  const names = new Map([...parts_by_name(facts)].map(([name, id]) => [id, name]));
  for (const name of Object.keys(parts)) {
    if (![...names.values()].includes(name)) {
      throw new Error(`no part is called "${name}"; there are ${[...names.values()].join(', ')}`);
    }
  }
  const found: StancePart[] = [];
  for (const id of facts.depths.slice(1, facts.c_length + 1)) {
    const { parent, scale = [100, 100], rest = [] } = facts.parts[id];
    const name = names.get(id)!;
    const part = parts[name] ?? {};
    const carrier = found[parent];
    const [a, b, , , tx, ty] = rest;
    const width_scale = ((carrier?.width_scale ?? 1) * scale[0]) / 100;
    const height_scale = ((carrier?.height_scale ?? 1) * scale[1]) / 100;
    const own_point = part.at ?? (part.joint ? rig.joints[part.joint].at : undefined);
    const turn =
      typeof a === 'number' && typeof b === 'number'
        ? (carrier?.turn ?? 0) + Math.atan2(b, a) / DEGREE
        : (part.turn ?? carrier?.turn ?? 0);
    const mirrored = (carrier?.mirrored ?? false) !== !!part.mirrored;
    const matrix = new MatrixTransform();
    if (typeof tx === 'number' && typeof ty === 'number') {
      if (carrier) matrix.copy(carrier.matrix);
      matrix.translate(tx, ty);
      matrix.set(1, 0, 0, 1, matrix.tx, matrix.ty);
    } else if (own_point) {
      matrix.translate(...own_point);
    } else if (carrier) {
      matrix.translate(carrier.matrix.tx, carrier.matrix.ty);
    }
    matrix.rotate(turn * DEGREE).scale(width_scale, mirrored ? -height_scale : height_scale);
    found[id] = {
      id,
      name,
      part,
      joint: part.joint ?? carrier?.joint,
      matrix,
      width_scale,
      height_scale,
      turn,
      mirrored,
    };
  }
  return found;
}

/** Returns the origins of parts that the facts fix, in pixels of the figure. The rig has to put its joints there. */
export function fixed_points(facts: ModelFacts): Record<string, Point> {
  const stance = parts_in_stance({ facts, rig: { joints: {}, limbs: [] }, parts: {} });
  const is_fixed = (id: number): boolean =>
    !id || (typeof facts.parts[id].rest?.[4] === 'number' && is_fixed(facts.parts[id].parent));
  const points: Record<string, Point> = {};
  for (const { id, name, matrix } of stance.filter(Boolean)) {
    if (is_fixed(id)) points[name] = [matrix.tx, matrix.ty];
  }
  return points;
}
