// A body as joints that hang on each other, and the pose of all of them. Everything is measured from the stance
// in which the figure is painted: there each joint has turned by 0 and moved by 0.
import { MatrixTransform } from '../../src/engine/renderers/matrix_transform.ts';
import type { Point } from '../tools/shapes.ts';

export interface Joint {
  /** The point around which everything that hangs here turns, in pixels of the figure; the feet stand at y 0. */
  at: Point;
  /** The joint that carries this one; without it the joint stands free, on the ground. */
  on?: string;
}

/**
 * An arm or a leg of two bones whose end is put somewhere, and whose middle joint follows: a foot stands on the
 * ground, a hand moves with the chest or holds a weapon. The end's own `on` says what it moves with. Shoulder and hip
 * can be shifted by `x` and `y`; turning them does nothing.
 */
export interface Limb {
  upper: string;
  lower: string;
  end: string;
  /** To which side elbow or knee bend, as seen along the limb; else as in the stance. */
  bend?: 1 | -1;
  /** How far the limb may be drawn out before its end gives way: more than 1.05 for one seen foreshortened. */
  stretch?: number;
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
  /** Size along x or y alone, as painted, on top of `size`: a cloak that flattens. */
  width?: number;
  height?: number;
  /** For elbow and knee: 1 bends as in the stance, -1 to the other side, between them towards the viewer. */
  bend?: number;
}
/** A plain number is a turn. Joints that are not named stand as painted. */
export type Pose = Readonly<Record<string, number | JointPose>>;

export const fields_of = (pose: number | JointPose | undefined): JointPose =>
  typeof pose === 'number' ? { turn: pose } : (pose ?? {});

export interface PosedRig {
  /** Where a joint takes what was painted in the stance. */
  joint(name: string): MatrixTransform;
  /** Ends that their limb is too short for, and by how many pixels they gave way. */
  out_of_reach: Record<string, number>;
}

const DEGREE = Math.PI / 180;

const apply = (matrix: MatrixTransform, [x, y]: Point): Point => [
  matrix.a * x + matrix.c * y + matrix.tx,
  matrix.b * x + matrix.d * y + matrix.ty,
];

/** Takes the bone that ran from `start` to `end` in the stance to its new place; it gets longer, not thicker. */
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
  const turned = (name: string): MatrixTransform => {
    const [x, y] = at(name);
    const { turn = 0, x: right = 0, y: down = 0, size = 1, width = 1, height = 1 } = fields_of(pose[name]);
    const { on } = rig.joints[name];
    const matrix = new MatrixTransform();
    if (on) matrix.copy(joint(on));
    return matrix
      .translate(x + right, y + down)
      .rotate(turn * DEGREE)
      .scale(size * width, size * height)
      .translate(-x, -y);
  };

  const reach = ({ upper, lower, end, bend, stretch: longest_share = 1.05 }: Limb) => {
    const [root, middle, tip] = [at(upper), at(lower), at(end)];
    const carrier = rig.joints[upper].on;
    const { x: right = 0, y: down = 0 } = fields_of(pose[upper]);
    const shoulder: Point = [root[0] + right, root[1] + down];
    const start = carrier ? apply(joint(carrier), shoulder) : shoulder;
    const end_matrix = turned(end);
    let goal = apply(end_matrix, tip);
    const first = Math.hypot(middle[0] - root[0], middle[1] - root[1]);
    const second = Math.hypot(tip[0] - middle[0], tip[1] - middle[1]);
    const away = Math.hypot(goal[0] - start[0], goal[1] - start[1]) || 0.01;
    const longest = first + second;
    if (away > longest * longest_share) {
      out_of_reach[end] = away - longest * longest_share;
      const short = 1 - (longest * longest_share) / away;
      const back: Point = [(start[0] - goal[0]) * short, (start[1] - goal[1]) * short];
      goal = [goal[0] + back[0], goal[1] + back[1]];
      end_matrix.tx += back[0];
      end_matrix.ty += back[1];
    }
    const distance = Math.min(away, longest * longest_share);
    const stretch = Math.max(1, distance / longest);
    // How far along the line from root to tip the middle joint lies, and how far beside it.
    const along =
      stretch > 1
        ? first * stretch
        : Math.min(first, (first * first + distance * distance - second * second) / (2 * distance));
    const beside = Math.sqrt(Math.max(0, first * first - along * along)) * (fields_of(pose[lower]).bend ?? 1);
    const side =
      bend ??
      Math.sign((tip[0] - root[0]) * (middle[1] - root[1]) - (tip[1] - root[1]) * (middle[0] - root[0]));
    const direction = Math.atan2(goal[1] - start[1], goal[0] - start[0]);
    const cos = Math.cos(direction);
    const sin = Math.sin(direction);
    const bent: Point = [
      start[0] + cos * along - sin * beside * side,
      start[1] + sin * along + cos * beside * side,
    ];
    found.set(upper, move_bone(root, middle, start, bent));
    found.set(lower, move_bone(middle, tip, bent, goal));
    found.set(end, end_matrix);
  };

  const stretch_between = (from: string, to: string) =>
    move_bone(at(from), at(to), apply(joint(from), at(from)), apply(joint(to), at(to)));

  const joint = (name: string): MatrixTransform => {
    const known = found.get(name);
    if (known) return known;
    const limb = limb_of.get(name);
    const span = rig.spans?.[name];
    if (limb) reach(limb);
    else if (span) found.set(name, stretch_between(...span));
    else found.set(name, turned(name));
    return found.get(name)!;
  };
  return { joint, out_of_reach };
}
