// The joints of the elven archers: the near hand is at the quiver, the far one holds the bow.
import { type ArmPoints, type HeroMeasures, hero_rig, type LegPoints } from '../../../rigs/hero.ts';
import { type Pose, pose_rig, type Rig } from '../../../rigs/rig.ts';
import { type Matrix, move_point, type Point } from '../../../tools/shapes.ts';
import { lean_of } from '../limbs.ts';
import { BRACE, HALF } from './bow.ts';

export interface ElfMeasures {
  waist: Point;
  near_arm: ArmPoints;
  far_arm: ArmPoints;
  near_leg: LegPoints;
  far_leg: LegPoints;
  /** The space of the bow: its grip is the origin. */
  bow: Matrix;
  /** Where the dagger hangs until it is drawn. */
  dagger: Point;
}

/**
 * x of the bow's joint in the space of the bow. The strings are parts of the bow, and its origin lies 12.1 in front of
 * them.
 */
const BOW_POINT = BRACE + 12.1;

export interface ElfRig extends ElfMeasures {
  rig: Rig;
  all: HeroMeasures;
  /** Degrees by which the bow and its strings lean. */
  lean: number;
}

export function elf_rig(measures: ElfMeasures): ElfRig {
  const { near_arm, far_arm, bow } = measures;
  const upper_end = move_point(bow, [BRACE, -HALF]);
  const lower_end = move_point(bow, [BRACE, HALF]);
  const [x, y] = near_arm.shoulder;
  const all: HeroMeasures = { ...measures, neck: [x + 25, y - 10], collar: [x + 10, y - 4] };
  const rig = hero_rig(all, {
    joints: {
      bow: { at: move_point(bow, [BOW_POINT, 0]), on: 'far_hand' },
      nock: { at: move_point(bow, [BRACE, 0]), on: 'bow' },
      upper_end: { at: upper_end, on: 'upper_bow' },
      lower_end: { at: lower_end, on: 'lower_bow' },
      upper_bow: { at: far_arm.hand, on: 'bow' },
      lower_bow: { at: far_arm.hand, on: 'bow' },
      upper_string: { at: upper_end },
      lower_string: { at: lower_end },
      held_arrow: { at: near_arm.hand, on: 'near_hand' },
      dagger: { at: measures.dagger, on: 'chest' },
    },
    spans: { upper_string: ['upper_end', 'nock'], lower_string: ['lower_end', 'nock'] },
  });
  return { ...measures, rig, all, lean: lean_of(upper_end, lower_end) };
}

/** Makes the middle of the string follow the near hand while it draws, from frame `from` to frame `to`. */
export function with_string({ rig }: ElfRig, poses: readonly Pose[], from: number, to: number): Pose[] {
  return poses.map((pose, index) => {
    if (index + 1 < from || index + 1 > to) return pose;
    const { joint } = pose_rig(rig, pose);
    const hand = joint('near_hand');
    const { a, b, c, d, tx, ty } = joint('bow');
    const [x, y] = rig.joints.near_hand.at;
    const right = hand.a * x + hand.c * y + hand.tx - tx;
    const down = hand.b * x + hand.d * y + hand.ty - ty;
    const area = a * d - b * c;
    const [nock_x, nock_y] = rig.joints.nock.at;
    return {
      ...pose,
      nock: { x: (d * right - c * down) / area - nock_x, y: (a * down - b * right) / area - nock_y },
    };
  });
}
