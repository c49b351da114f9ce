// The body of a hero: two arms, two legs, and a trunk that bends at the waist. Heroes differ only in their measures.
import type { Foot } from '../motions/feet.ts';
import type { Matrix, Point } from '../tools/shapes.ts';
import { move_point } from '../tools/shapes.ts';
import type { Joint, Limb, Rig } from './rig.ts';

export interface ArmPoints {
  shoulder: Point;
  elbow: Point;
  hand: Point;
}
export interface LegPoints {
  hip: Point;
  knee: Point;
  ankle: Point;
}

export interface HeroMeasures {
  waist: Point;
  neck: Point;
  /** Where the cloak hangs. */
  collar: Point;
  near_arm: ArmPoints;
  far_arm: ArmPoints;
  near_leg: LegPoints;
  far_leg: LegPoints;
  /**
   * How far arms may be drawn out, as a share of their length. Arms that are seen foreshortened in the stance are
   * longer than they look.
   */
  arm_stretch?: number;
  /** The hand that also carries what the other one holds on to, as with a weapon for both hands. */
  carries?: 'near_hand' | 'far_hand';
  /** The hand whose staff stays on the ground, whatever the body does. */
  planted?: 'near_hand' | 'far_hand';
}

/** Converts an arm that was measured on an upright body to a body that leans. */
export const leaning = (lean: Matrix, { shoulder, elbow, hand }: ArmPoints): ArmPoints => ({
  shoulder: move_point(lean, shoulder),
  elbow: move_point(lean, elbow),
  hand: move_point(lean, hand),
});

/** Builds the rig of a hero. `more` adds weapons, bows and whatever else the hero has. */
export function hero_rig(measures: HeroMeasures, more: Partial<Rig> = {}): Rig {
  const { waist, neck, collar, near_arm, far_arm, near_leg, far_leg, carries, planted, arm_stretch } =
    measures;
  const on = (hand: 'near_hand' | 'far_hand') =>
    carries && carries !== hand ? carries : planted === hand ? 'ground' : 'chest';
  const joints: Record<string, Joint> = {
    // Carries the whole hero, so that he can shrink or float.
    ground: { at: [0, 0] },
    hips: { at: waist, on: 'ground' },
    chest: { at: waist, on: 'hips' },
    head: { at: neck, on: 'chest' },
    cloak: { at: collar, on: 'chest' },
    near_upper_arm: { at: near_arm.shoulder, on: 'chest' },
    near_forearm: { at: near_arm.elbow },
    near_hand: { at: near_arm.hand, on: on('near_hand') },
    far_upper_arm: { at: far_arm.shoulder, on: 'chest' },
    far_forearm: { at: far_arm.elbow },
    far_hand: { at: far_arm.hand, on: on('far_hand') },
    near_thigh: { at: near_leg.hip, on: 'hips' },
    near_shin: { at: near_leg.knee },
    near_foot: { at: near_leg.ankle, on: 'ground' },
    far_thigh: { at: far_leg.hip, on: 'hips' },
    far_shin: { at: far_leg.knee },
    far_foot: { at: far_leg.ankle, on: 'ground' },
  };
  const limbs: Limb[] = [
    { upper: 'near_upper_arm', lower: 'near_forearm', end: 'near_hand', stretch: arm_stretch ?? 1.12 },
    { upper: 'far_upper_arm', lower: 'far_forearm', end: 'far_hand', stretch: arm_stretch ?? 1.12 },
    { upper: 'near_thigh', lower: 'near_shin', end: 'near_foot', stretch: 1.08 },
    { upper: 'far_thigh', lower: 'far_shin', end: 'far_foot', stretch: 1.08 },
  ];
  return { ...more, joints: { ...joints, ...more.joints }, limbs: [...limbs, ...(more.limbs ?? [])] };
}

/** Returns both feet, flat on the ground. The far one stands a little higher on the picture. */
export const hero_feet = (
  { near_leg, far_leg }: HeroMeasures,
  near_ground = 1,
  far_ground = -6,
): { near: Foot; far: Foot } => ({
  near: {
    joint: 'near_foot',
    ankle: near_leg.ankle,
    ground: near_ground,
    height: near_ground - near_leg.ankle[1],
    heel: 9,
    ball: 18,
  },
  far: {
    joint: 'far_foot',
    ankle: far_leg.ankle,
    ground: far_ground,
    height: far_ground - far_leg.ankle[1],
    heel: 9,
    ball: 18,
  },
});
