// A body is a set of joints that are attached to each other; a pose moves them. Everything is measured from the stance
// in which the figure is painted: there, every joint has turned by 0 and moved by 0.
import { MatrixTransform } from '../../src/engine/renderers/matrix_transform.ts';
import type { Point } from '../tools/shapes.ts';
import { bend_limb, distance_between, side_of } from './limb.ts';

export interface Joint {
  /** The point around which the joint turns what it carries, in pixels of the figure; the feet stand at y 0. */
  at: Point;
  /** The joint that carries this one. Without it, the joint stands free on the ground. */
  on?: string;
}

/**
 * An arm or a leg of two bones. A pose places its end, and its middle joint follows: a foot stands on the ground, a
 * hand moves with the chest or holds a weapon. The end's own `on` says what it moves with. Shoulder and hip can be
 * shifted by `x` and `y`; turning them does nothing.
 */
export interface Limb {
  upper: string;
  lower: string;
  end: string;
  /** The side to which the elbow or the knee bends, as seen along the limb; by default, the same as in the stance. */
  bend?: 1 | -1;
  /**
   * How far the limb may be drawn out before its end falls short, as a share of its length: 1.05 by default, more for a
   * limb that is seen foreshortened.
   */
  stretch?: number;
  /** True for a limb whose joints turn one by one, unless the pose says where its end is. */
  free?: true;
}

export interface Rig {
  joints: Record<string, Joint>;
  limbs: readonly Limb[];
  /** Joints whose parts are stretched from one joint to another: bow strings, reins. */
  spans?: Record<string, readonly [from: string, to: string]>;
}

/** How far a joint is from the stance: degrees clockwise, pixels, and size where 1 is as painted. */
export interface JointPose {
  turn?: number;
  x?: number;
  y?: number;
  size?: number;
  /** Size along x or y alone, in the directions of the stance, on top of `size`: for a cloak that flattens. */
  width?: number;
  height?: number;
  /**
   * For elbow and knee: 1 bends them as in the stance, -1 to the other side, and values between them towards the
   * viewer.
   */
  bend?: number;
}
/** The pose of each joint; a plain number is a turn. Joints that are not named stay as painted. */
export type Pose = Readonly<Record<string, number | JointPose>>;

export const fields_of = (pose: number | JointPose | undefined): JointPose =>
  typeof pose === 'number' ? { turn: pose } : (pose ?? {});

export interface PosedRig {
  /** Returns the matrix by which a joint moves what was painted in the stance. */
  joint(name: string): MatrixTransform;
  /** The ends of limbs that are too short for the pose, each with the pixels by which it misses its place. */
  out_of_reach: Record<string, number>;
}

const DEGREE = Math.PI / 180;

const apply = (matrix: MatrixTransform, [x, y]: Point): Point => [
  matrix.a * x + matrix.c * y + matrix.tx,
  matrix.b * x + matrix.d * y + matrix.ty,
];

/** Moves a bone that ran from `start` to `end` in the stance to its new place. The bone gets longer, not thicker. */
function move_bone(start: Point, end: Point, new_start: Point, new_end: Point): MatrixTransform {
  const x = end[0] - start[0];
  const y = end[1] - start[1];
  const new_x = new_end[0] - new_start[0];
  const new_y = new_end[1] - new_start[1];
  const size = Math.hypot(new_x, new_y) / Math.hypot(x, y);
  return new MatrixTransform()
    .translate(...new_start)
    .rotate(Math.atan2(new_y, new_x))
    .scale(size, 1)
    .rotate(-Math.atan2(y, x))
    .translate(-start[0], -start[1]);
}

export function pose_rig(rig: Rig, pose: Pose): PosedRig {
  const found = new Map<string, MatrixTransform>();
  const out_of_reach: Record<string, number> = {};
  const limb_of = new Map<string, Limb>();
  for (const limb of rig.limbs)
    for (const name of [limb.upper, limb.lower, limb.end]) limb_of.set(name, limb);

  const at = (name: string): Point => {
    const joint = rig.joints[name];
    if (!joint) throw new Error(`the rig has no joint "${name}"`);
    return joint.at;
  };
  const turned = (name: string, carrier?: string): MatrixTransform => {
    const [x, y] = at(name);
    const on = carrier ?? rig.joints[name].on;
    const { turn = 0, x: right = 0, y: down = 0, size = 1, width = 1, height = 1 } = fields_of(pose[name]);
    const matrix = new MatrixTransform();
    if (on) matrix.copy(joint(on));
    return matrix
      .translate(x + right, y + down)
      .rotate(turn * DEGREE)
      .scale(size * width, size * height)
      .translate(-x, -y);
  };

  const reach = ({ upper, lower, end, bend, stretch = 1.05 }: Limb) => {
    const [root, middle, tip] = [at(upper), at(lower), at(end)];
    const carrier = rig.joints[upper].on;
    const { x = 0, y = 0 } = fields_of(pose[upper]);
    const shoulder: Point = [root[0] + x, root[1] + y];
    const start = carrier ? apply(joint(carrier), shoulder) : shoulder;
    const end_matrix = turned(end);
    const wanted = apply(end_matrix, tip);
    const side = (bend ?? side_of(root, middle, tip)) * (fields_of(pose[lower]).bend ?? 1);
    const [first, second] = [distance_between(root, middle), distance_between(middle, tip)];
    const limb = bend_limb(start, wanted, first, second, side, stretch);
    if (limb.missing > 0.01) {
      out_of_reach[end] = limb.missing;
      end_matrix.tx += limb.end[0] - wanted[0];
      end_matrix.ty += limb.end[1] - wanted[1];
    }
    found.set(upper, move_bone(root, middle, start, limb.middle));
    found.set(lower, move_bone(middle, tip, limb.middle, limb.end));
    found.set(end, end_matrix);
  };

  const stretch_between = (from: string, to: string) =>
    move_bone(at(from), at(to), apply(joint(from), at(from)), apply(joint(to), at(to)));

  const joint = (name: string): MatrixTransform => {
    const known = found.get(name);
    if (known) return known;
    const limb = limb_of.get(name);
    const span = rig.spans?.[name];
    if (limb?.free && !(limb.end in pose)) {
      found.set(name, name === limb.end ? turned(name, limb.lower) : turned(name));
    } else if (limb) reach(limb);
    // As long as nobody draws the string, it moves with the bow, even with a bow that lies flat on the ground.
    else if (span)
      found.set(name, span.some((end) => end in pose) ? stretch_between(...span) : joint(span[0]));
    else found.set(name, turned(name));
    return found.get(name)!;
  };
  return { joint, out_of_reach };
}
