// Where each part of a body lies in a stance: a space for everything that is worn or held.
import { combine, type Matrix, move_point, type Point, place } from '../../../tools/shapes.ts';
import { BONES, type Build } from './build.ts';
import type { Stance } from './stance.ts';

export type Side = 'near' | 'far';

interface LimbSpaces {
  upper: Matrix;
  lower: Matrix;
  end: Point;
}

export interface Posture {
  chest: Matrix;
  /** The cloth hangs almost straight down, however much the hips tilt. */
  skirt: Matrix;
  neck: Point;
  arms: Record<Side, LimbSpaces>;
  legs: Record<Side, LimbSpaces>;
}

/** Returns the space of a bone, from its upper joint down to the lower one, with the outer side on the left. */
function bone_space(side: Side, from: Point, to: Point, length: number): Matrix {
  const x = to[0] - from[0];
  const y = to[1] - from[1];
  const measured = Math.hypot(x, y) || 1;
  const space: Matrix = [y / measured, -x / measured, x / length, y / length, from[0], from[1]];
  return side === 'near' ? space : combine(space, [-1, 0, 0, 1, 0, 0]);
}

export function find_posture(build: Build, stance: Stance): Posture {
  const chest = place(...stance.waist, stance.chest);
  const hips = place(...stance.waist, stance.hips);
  const limb = (
    side: Side,
    root: Point,
    [middle, end]: readonly [Point, Point],
    lengths: [number, number],
  ) => ({
    upper: bone_space(side, root, middle, lengths[0]),
    lower: bone_space(side, middle, end, lengths[1]),
    end,
  });
  const arm = (side: Side) =>
    limb(side, move_point(chest, build.shoulders[side]), stance[`${side}_arm`], [
      BONES.upper_arm,
      BONES.fore_arm,
    ]);
  const leg = (side: Side) =>
    limb(side, move_point(hips, build.legs[side]), stance[`${side}_leg`], [BONES.thigh, BONES.shin]);
  return {
    chest,
    skirt: place(...stance.waist, stance.hips * 0.3),
    neck: move_point(chest, build.neck),
    arms: { near: arm('near'), far: arm('far') },
    legs: { near: leg('near'), far: leg('far') },
  };
}
