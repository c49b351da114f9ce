// Stands in for a model that the game's host doesn't have. The creature acts unseen; its count shows where it is.
import {
  anim,
  type Frame,
  type FrameHeader,
  type Sequence,
  type Skeleton,
} from '../resources/animation_data.ts';

export const UNSEEN = 'unseen';

const pace = 15; // ticks per cell

export const unseen_skeleton: Skeleton = {
  c_length: 0,
  depths: [0],
  nano_arts: [0],
  walkspeed: pace,
  obj_scale: 100,
};

const nothing_moves: FrameHeader = [0, 0, pace];

/** A frame in which everything that others wait for happens at once. */
const blow: Frame = { 0: nothing_moves, attacker: 1, waiting_start: 1 };

const walk: Sequence = [0, { 0: nothing_moves, swalk: 1, goto: 0 }];
const strike: Sequence = [0, blow];
const cast: Sequence = [0, blow, blow];

anim[UNSEEN] = {
  ...{ walk, attack: strike, shoot: strike, cast },
  // For a creature in its second form, and for a flyer whose flight isn't its walk
  ...{ walk2: walk, attack2: strike, shoot2: strike, cast2: cast },
};
