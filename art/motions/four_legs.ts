// Walking, trotting and galloping on four legs that end in hooves or paws. Each leg has three bones. The lowest one
// stands on the foot (`cannon` on `foot`, `hock` on `cannon`), and hip and knee follow the hock.
import type { JointPose, Pose } from '../rigs/rig.ts';
import type { Motion } from '../tools/figure.ts';
import { add, blend, ease } from './blend.ts';
import type { Foot } from './feet.ts';
import { contact_of, type Gait, type Stride, step } from './walk.ts';

export interface Leg {
  /** The hoof or paw. */
  foot: Foot;
  /** The joint of the lowest bone, at the foot. Without it, bone and foot are one piece, as with paws. */
  cannon?: string;
  /** Turn at which that bone stands upright, when it is bent in the stance. */
  upright?: number;
  /** How far this leg is behind the first one, as a share of the cycle. */
  phase: number;
  /** Where the foot touches down and leaves the ground. */
  reach: readonly [front: number, rear: number];
}

export interface FourLegGait
  extends Pick<Gait, 'speed' | 'cycle' | 'lift' | 'carriage' | 'swing' | 'bounce'> {
  legs: readonly Leg[];
  /** Frames before the loop. The last of them looks the same as the last frame of the loop. */
  start: number;
  stop?: number;
  /** Degrees by which the foot rolls when it touches down and when it leaves. */
  roll?: Stride['roll'];
  /**
   * Degrees by which the lowest bone leans when the foot is far in front or behind, and by which it folds up in the
   * air.
   */
  lean?: number;
  fold?: number;
  /** Ticks for each cell in the first frames, while the figure gets going. */
  speeds?: readonly number[];
  sound: string;
  sound_volume?: number;
  /** Phases of the cycle at which the sound is played. */
  beats: readonly number[];
}

/** Gallop: both hind legs, then both forelegs, then all four in the air. */
export const GALLOP = { near_hind: 0, far_hind: 0.12, near_fore: 0.42, far_fore: 0.54 } as const;

/**
 * Returns the turn of the lowest bone. It leans with the leg on the ground, folds up in the air, and stretches out
 * before it comes down.
 */
function cannon_turn({ lean = 20, fold = 70 }: FourLegGait, contact: number, phase: number): number {
  if (phase < contact) return -lean + (2 * lean * phase) / contact;
  const t = (phase - contact) / (1 - contact);
  return t < 0.4 ? lean + (fold - lean) * ease(t / 0.4) : fold - (fold + lean) * ease((t - 0.4) / 0.55);
}

function move_leg(gait: FourLegGait, leg: Leg, phase: number): Record<string, JointPose> {
  const stride: Stride = { roll: [0, 34], ...gait, reach: leg.reach };
  const own = (((phase - leg.phase) % 1) + 1) % 1;
  const foot = step(stride, leg.foot, own);
  if (!leg.cannon) return { [leg.foot.joint]: foot };
  const turn = cannon_turn(gait, contact_of(stride), own) + (leg.upright ?? 0);
  return { [leg.foot.joint]: foot, [leg.cannon]: { turn: turn - (foot.turn ?? 0) } };
}

function pose_at(gait: FourLegGait, phase: number): Pose {
  const { carriage, swing = {}, bounce = {}, legs } = gait;
  const angle = phase * 2 * Math.PI;
  const body = add(add(carriage, swing, Math.cos(angle)), bounce, Math.sin(angle));
  return Object.assign({}, body, ...legs.map((leg) => move_leg(gait, leg, phase)));
}

export function four_leg_motions(gait: FourLegGait): { walk: Motion; stopwalk: Motion } {
  const { cycle, start, stop = 7, speed, speeds = [], sound, sound_volume, beats } = gait;
  const length = start + cycle;
  const phase_of = (frame: number) => (((frame - start) / cycle) % 1) + 1;
  const poses = Array.from({ length }, (_, index) =>
    blend({}, pose_at(gait, phase_of(index + 1)), ease((index + 1) / 5)),
  );
  const cue = { sound, ...(sound_volume ? { sound_vol: sound_volume } : {}) };
  const events: NonNullable<Motion['events']> = {};
  for (let frame = 1; frame <= length + 1; frame++) {
    const is_beat = beats.some(
      (beat) => Math.round((((frame - start) / cycle - beat) % 1) * cycle) % cycle === 0,
    );
    if (is_beat || frame > length) events[frame] = cue;
  }
  events[start] = { ...events[start], swalk: 1 };
  events[length] = { ...events[length], swalk: 1, goto: start };
  const last = pose_at(gait, 1);
  return {
    walk: { poses, events, speeds: poses.map((_, index) => speeds[index] ?? speed) },
    stopwalk: {
      poses: Array.from({ length: stop }, (_, index) => blend(last, {}, ease((index + 1) / stop))),
    },
  };
}
