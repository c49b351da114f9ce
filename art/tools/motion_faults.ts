// Finds what the eye overlooks in a moving figure: limbs too short for their pose, thighs that turn so far that their
// painted end may show, knees that bend backwards, and what sinks into the ground.
import { createCanvas } from '@napi-rs/canvas';
import type { PoseChoice } from '../../src/engine/figures/model_pose.ts';
import { type Limb, type PosedRig, pose_rig, type Rig } from '../rigs/rig.ts';
import type { Figure } from './figure.ts';
import { draw_figure, type MadeFigure } from './made_figure.ts';
import { move_point } from './shapes.ts';

/** Pixels that nobody sees. */
const UNSEEN = 1.5;
/** Further from the stance, the end of a thigh comes out from under the trunk. */
const FURTHEST_TURN = 45;
/** Pixels by which a knee is clearly bent. */
const BENT = 5;
/** Toes and shadows reach a little lower than in the stance. */
const DEEPEST = 8;

/** Opacity, of 255, that is lost on the ground. */
const FAINT = 40;

/** What is wrong in a frame, and by how much. */
type Faults = Record<string, number>;

const THIGH = /(leg|thigh|hip|(fore|hind)_upper)\d?$/;

/** Pixels by which a knee stands out of a straight leg, below 0 on the side where a man's belongs. */
function knee_beside({ joints }: Rig, posed: PosedRig, { upper, lower, end }: Limb): number {
  const [hip, knee, foot] = [upper, lower, end].map((name) => {
    const { a, b, c, d, tx, ty } = posed.joint(name);
    return move_point([a, b, c, d, tx, ty], joints[name].at);
  });
  const [across, down] = [foot[0] - hip[0], foot[1] - hip[1]];
  return (across * (knee[1] - hip[1]) - down * (knee[0] - hip[0])) / Math.max(1, Math.hypot(across, down));
}

/** Legs of a pair bend to the same side, but for those that squat. One painted straight may take the wrong side. */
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

/** The lowest pixel of a figure that one sees, below its feet. */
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

/** `walk 16: near_thigh turns by 63 degrees`: each fault once, in the frame where it is worst. */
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
        // The dead lie before the line on which they stood.
        const depth = sequence === 'die' ? 0 : depth_of(made, { sequence, frame: index + 1 }) - standing;
        return depth > DEEPEST ? { ...faults, 'is % px in the ground': depth } : faults;
      }),
    ),
  );
}
