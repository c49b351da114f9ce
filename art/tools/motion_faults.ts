// Finds faults in a moving figure that the eye overlooks: limbs too short for their pose, thighs that turn so far that
// their painted end may show, knees that bend backwards, and parts that sink into the ground.
import { createCanvas } from '@napi-rs/canvas';
import type { PoseChoice } from '../../src/engine/figures/model_pose.ts';
import { type Limb, type PosedRig, pose_rig, type Rig } from '../rigs/rig.ts';
import type { Figure } from './figure.ts';
import { draw_figure, type MadeFigure } from './made_figure.ts';
import { move_point } from './shapes.ts';

/** A limb may miss its goal by this many pixels before anybody sees it. */
const UNSEEN = 1.5;
/** Degrees by which a thigh may turn from the stance. Beyond them, its end comes out from under the trunk. */
const FURTHEST_TURN = 45;
/** A knee this many pixels beside a straight leg is clearly bent. */
const BENT = 5;
/** Pixels by which a figure may reach lower than in the stance, as toes and shadows do. */
const DEEPEST = 8;

/** Pixels with less opacity than this (of 255) can't be seen against the ground. */
const FAINT = 40;

/** What is wrong in a frame, and by how much. */
type Faults = Record<string, number>;

const THIGH = /(leg|thigh|hip|(fore|hind)_upper)\d?$/;

/**
 * Returns the distance, in pixels, of a knee from the straight line between hip and foot. It is below 0 on the side to
 * which a man's knee bends.
 */
function knee_beside({ joints }: Rig, posed: PosedRig, { upper, lower, end }: Limb): number {
  const [hip, knee, foot] = [upper, lower, end].map((name) => {
    const { a, b, c, d, tx, ty } = posed.joint(name);
    return move_point([a, b, c, d, tx, ty], joints[name].at);
  });
  const [across, down] = [foot[0] - hip[0], foot[1] - hip[1]];
  return (across * (knee[1] - hip[1]) - down * (knee[0] - hip[0])) / Math.max(1, Math.hypot(across, down));
}

/**
 * Finds pairs of legs whose knees bend to different sides: a leg that is painted straight may bend to the wrong one.
 * Pairs that are already apart in the stance, as in figures that squat, are no fault.
 */
function knee_faults(rig: Rig, posed: PosedRig): Faults {
  const faults: Faults = {};
  const stance = pose_rig(rig, {});
  for (const limb of rig.limbs) {
    const twin = rig.limbs.find(({ upper }) => upper === limb.upper.replace('near_', 'far_'));
    if (!twin || twin === limb || !THIGH.test(limb.upper)) continue;
    const apart_in = (pose: PosedRig) => {
      const [near, far] = [limb, twin].map((leg) => knee_beside(rig, pose, leg));
      return near * far < 0 ? Math.min(Math.abs(near), Math.abs(far)) : 0;
    };
    const apart = apart_in(posed);
    if (apart > BENT && apart_in(stance) < BENT)
      faults[`${limb.lower} and ${twin.lower} bend apart by % px`] = apart;
  }
  return faults;
}

function limb_faults(rig: Rig, posed: PosedRig): Faults {
  const faults: Faults = {};
  const turn_of = (joint: string) => {
    const { a, b } = posed.joint(joint);
    return (Math.atan2(b, a) * 180) / Math.PI;
  };
  for (const [joint, { on }] of Object.entries(rig.joints)) {
    const turn = on && THIGH.test(joint) ? turn_of(joint) - turn_of(on) : 0;
    const furthest = Math.abs(turn - 360 * Math.round(turn / 360));
    if (furthest > FURTHEST_TURN) faults[`${joint} turns by % degrees`] = furthest;
    posed.joint(joint);
  }
  for (const [end, pixels] of Object.entries(posed.out_of_reach)) {
    if (pixels > UNSEEN) faults[`${end} is % px out of reach`] = pixels;
  }
  return faults;
}

/** Returns how many pixels a figure visibly reaches below its feet. */
function depth_of(figure: MadeFigure, choice: PoseChoice = {}): number {
  const [width, height] = [600, 200];
  const pen = createCanvas(width, height).getContext('2d');
  pen.translate(width / 2, 0);
  draw_figure(pen, figure, choice);
  const { data } = pen.getImageData(0, 0, width, height);
  let last = data.length - 1;
  while (last > 0 && data[last] < FAINT) last -= 4;
  return Math.ceil(last / 4 / width);
}

/** Names each fault once, in the frame where it is worst: `walk 16: near_thigh turns by 63 degrees`. */
function name_worst(sequence: string, frames: readonly Faults[]): string[] {
  const names = new Set(frames.flatMap(Object.keys));
  return [...names].map((name) => {
    const sizes = frames.map((faults) => faults[name] ?? 0);
    const worst = Math.max(...sizes);
    return `${sequence} ${sizes.indexOf(worst) + 1}: ${name.replace('%', worst.toFixed(0))}`;
  });
}

export function motion_faults({ rig, motions }: Figure, made: MadeFigure): string[] {
  const standing = depth_of(made);
  return Object.entries(motions).flatMap(([sequence, { poses }]) =>
    name_worst(
      sequence,
      poses.map((pose, index) => {
        const posed = pose_rig(rig, pose);
        const faults = { ...limb_faults(rig, posed), ...knee_faults(rig, posed) };
        // A dead figure lies in front of the line on which it stood, so it may reach lower.
        const depth = sequence === 'die' ? 0 : depth_of(made, { sequence, frame: index + 1 }) - standing;
        return depth > DEEPEST ? { ...faults, 'is % px in the ground': depth } : faults;
      }),
    ),
  );
}
