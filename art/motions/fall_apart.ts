// Lets a body come apart: each piece drops by itself, turns on its way, bounces once and lies still.
import { MatrixTransform } from '../../src/engine/renderers/matrix_transform.ts';
import { type Pose, pose_rig, type Rig } from '../rigs/rig.ts';
import type { Point } from '../tools/shapes.ts';
import { relative } from '../tools/skeleton_data.ts';

export interface Piece {
  joint: string;
  /** A point of the piece in the stance; the piece's joint by default. */
  point?: Point;
  /** Where that point comes to lie. */
  to: Point;
  turn: number;
  /** Frame in which it comes loose, and the one in which it meets the ground. */
  start?: number;
  land: number;
  /** How high it bounces, in pixels, and how many frames that takes. */
  bounce?: number;
  bounce_frames?: number;
  /** Speed at which it starts to fall, as a share of its speed when it lands; 0 when it falls from rest. */
  speed?: number;
  /** How far it then rolls or slides, and turns, until the last frame. */
  settle?: { x?: number; y?: number; turn?: number };
}

const DEGREE = Math.PI / 180;

/** Returns how far along its way a piece is in a frame (0 to 1), and how high it bounces above it. */
function fly({ start = 0, land, bounce = 5, bounce_frames = 3 }: Piece, frame: number) {
  const way = Math.min(1, Math.max(0, (frame - start) / (land - start)));
  const after = (frame - land) / bounce_frames;
  const lift = after > 0 && after < 1 ? 4 * bounce * after * (1 - after) : 0;
  return { way, lift };
}

/** Returns the poses of the falling pieces. A piece that is attached to another must come after it in the list. */
export function fall_apart(rig: Rig, pieces: readonly Piece[], frames: number): Pose[] {
  /** Returns how far a piece has settled, from 0 to 1: fast at first, then slower and slower. */
  const settled = ({ land }: Piece, frame: number) =>
    1 - (1 - Math.max(0, (frame - land) / (frames - land))) ** 1.7;
  return Array.from({ length: frames }, (_, index) => {
    const pose: Record<string, { x: number; y: number; turn: number }> = {};
    for (const piece of pieces) {
      const { joint, to, turn: whole_turn, speed = 0, settle = {} } = piece;
      const { at, on } = rig.joints[joint];
      const point = piece.point ?? at;
      const { way, lift } = fly(piece, index + 1);
      const after = settled(piece, index + 1);
      const turn = whole_turn * way + (settle.turn ?? 0) * after;
      const cos = Math.cos(turn * DEGREE);
      const sin = Math.sin(turn * DEGREE);
      const [right, down] = [point[0] - at[0], point[1] - at[1]];
      // A piece moves sideways at an even pace, but down faster and faster.
      const fallen = (2 * speed * way + (1 - speed) * way ** 2) / (1 + speed);
      const x = point[0] + (to[0] - point[0]) * way + (settle.x ?? 0) * after;
      const y = point[1] + (to[1] - point[1]) * fallen - lift + (settle.y ?? 0) * after;
      const goal = new MatrixTransform().set(
        cos,
        sin,
        -sin,
        cos,
        x - cos * right + sin * down,
        y - sin * right - cos * down,
      );
      const carrier = on ? pose_rig(rig, pose).joint(on) : undefined;
      const place = carrier ? relative(carrier, goal) : goal;
      pose[joint] = {
        x: place.tx - at[0],
        y: place.ty - at[1],
        turn: Math.atan2(place.b, place.a) / DEGREE,
      };
    }
    return pose;
  });
}
