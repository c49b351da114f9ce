// How the hound moves: heavy in front, and like a spring behind.
import { four_leg_motions, GALLOP } from '../../motions/four_legs.ts';
import { between } from '../../motions/key_poses.ts';
import type { Pose } from '../../rigs/rig.ts';
import type { Motion } from '../../tools/figure.ts';
import { paw } from './rig.ts';

/**
 * All four paws of STANDING refer to this one object, so it must not be changed in place.
 */
const STILL = { x: 0, y: 0, turn: 0 };
/**
 * Paws that keep their place while the body moves. In back, free1 and free2 it is spread beneath
 * each finished pose, so a paw that the pose sets itself wins: in free1 the near fore paw scrapes
 * while the other three stay put. The motions die and attack spread it into single key poses
 * instead, because there the paws leave the ground and must move from or to their standing place.
 * In such a key it comes last and would replace a paw set in the same key.
 */
const STANDING: Pose = {
  near_fore_paw: STILL,
  far_fore_paw: STILL,
  near_hind_paw: STILL,
  far_hind_paw: STILL,
};

/** Knocked back on his haunches; he snaps at the air. */
const back: Motion = {
  poses: between(
    {
      2: { body: { x: -6, y: 4, turn: -3 }, neck: -8, jaw: -6, tail: 10 },
      4: { body: { x: -13, y: 10, turn: -6 }, neck: -20, head: -8, jaw: 8, tail: 24 },
      7: { body: { x: -4, y: 4, turn: 1 }, neck: 8, head: 4, jaw: -8, tail: -8 },
      9: { body: { x: 1, y: 1, turn: 0 }, neck: -3, jaw: 2, tail: 4 },
    },
    11,
  ).map((pose) => ({ ...STANDING, ...pose })),
};

/** The legs give way one after the other, then the chest hits the ground, and last of all the head. */
const die: Motion = {
  poses: between(
    {
      3: { body: { x: -3, y: 5, turn: -4 }, neck: -26, head: -10, jaw: 10, tail: 20, ...STANDING },
      6: {
        body: { x: 2, y: 12, turn: 6 },
        neck: -14,
        near_fore_paw: { x: 8, y: 0, turn: -10 },
        far_fore_paw: { x: 10, y: 0, turn: -10 },
      },
      9: {
        body: { x: 6, y: 33, turn: 5 },
        neck: -10,
        head: 2,
        jaw: 6,
        tail: -10,
        near_fore_paw: { x: 30, y: 0, turn: -14 },
        far_fore_paw: { x: 26, y: 0, turn: -12 },
        near_hind_paw: { x: 4, y: 0, turn: 4 },
        far_hind_paw: { x: 4, y: 0, turn: 4 },
      },
      10: { body: { x: 7, y: 36, turn: 3 }, hind_half: { y: 2 }, neck: 0, head: 4, jaw: 0 },
      11: {
        body: { x: 7, y: 36, turn: 1 },
        neck: 4,
        head: 0,
        tail: 8,
        near_hind_paw: { x: -16, y: -12, turn: 50 },
        far_hind_paw: { x: -16, y: -12, turn: 50 },
      },
      13: {
        body: { x: 8, y: 46, turn: 2 },
        hind_half: { y: 4 },
        neck: 30,
        head: -16,
        jaw: -24,
        tail: -40,
        near_fore_paw: { x: 40, y: 0, turn: -20 },
        far_fore_paw: { x: 34, y: 0, turn: -18 },
        near_hind_paw: { x: -44, y: -4, turn: 100 },
        far_hind_paw: { x: -44, y: -4, turn: 100 },
      },
    },
    13,
    { stays: true },
  ),
};

/** Picks up a scent: follows it with his nose to the ground, then raises his head and howls. */
const free2: Motion = {
  poses: between(
    {
      10: { body: { x: 2, y: 8, turn: 5 }, neck: 24, head: 4, jaw: -10, tail: 6 },
      16: { body: { x: 6, y: 9, turn: 5 }, neck: 27, head: 0, tail: -4 },
      20: { neck: 23, head: 6, tail: 8 },
      24: { body: { x: 8, y: 9, turn: 5 }, neck: 27, head: 0, jaw: -10, tail: -4 },
      29: { body: { x: 4, y: 7, turn: 3 }, neck: 20, head: 4, tail: 4 },
      38: { body: { x: -8, y: 6, turn: -8 }, neck: -30, head: -24, jaw: 6, tail: 26 },
      42: { body: { x: -9, y: 7, turn: -9 }, neck: -33, head: -28, jaw: 12, tail: 20 },
      47: { neck: -34, head: -26, jaw: 9, tail: 28 },
      51: { body: { x: -8, y: 6, turn: -8 }, neck: -31, head: -24, jaw: 11, tail: 20 },
      57: { body: { x: 0, y: 2, turn: 0 }, neck: 3, head: 3, jaw: -6, tail: 0 },
    },
    60,
  ).map((pose) => ({ ...STANDING, ...pose })),
};

/**
 * Gives the pictures of one breath of fire: eleven frames that count from 55 to 65, then 0 to end
 * it. With a start of 34 and a step of 1, frame 34 shows 55, frame 44 shows 65 and frame 45 has 0.
 * The motion must run at least to start + 11 * step, or that closing 0 falls outside it. The
 * number eleven matches the jets in fire.ts and stands here twice, so a longer or shorter fire
 * means changing both places as well as that table.
 */
const fire_from = (start: number, step = 1): NonNullable<Motion['pictures']> => ({
  ...Object.fromEntries(
    Array.from({ length: 11 }, (_, index) => [start + index * step, { fire: 55 + index }]),
  ),
  [start + 11 * step]: { fire: 0 },
});

/** Pants, paws the ground, and snorts fire. */
const free1: Motion = {
  poses: between(
    {
      4: { body: { y: 2 }, jaw: 3 },
      7: { body: { y: 0 }, jaw: -4 },
      10: { body: { y: 2 }, jaw: 3, tail: 10 },
      14: { body: { x: -3, y: 2 }, neck: 6, jaw: -4, near_fore_paw: { x: 10, y: -12, turn: 14 } },
      17: { near_fore_paw: { x: 16, y: 0, turn: 0 } },
      20: { near_fore_paw: { x: -4, y: 0, turn: 10 }, neck: 10 },
      23: { near_fore_paw: { x: 10, y: -12, turn: 14 } },
      25: { near_fore_paw: { x: 16, y: 0, turn: 0 }, tail: -8 },
      28: { near_fore_paw: { x: -2, y: 0, turn: 8 }, neck: 4, head: -4 },
      32: { near_fore_paw: { x: 0, y: 0, turn: 0 }, body: { x: -4, y: 3 }, neck: -8, head: -6, jaw: -8 },
      34: { body: { x: 3, y: 3 }, neck: 6, head: 4, jaw: 4, tail: 14 },
      40: { body: { x: 1, y: 1 }, neck: 2, head: 0, jaw: -3 },
    },
    48,
  ).map((pose) => ({ ...STANDING, ...pose })),
  pictures: fire_from(34),
};

/**
 * The frame in which the bite lands. The key poses from the landing onwards, the attacker event
 * and the length of the motion are all counted from it: with 11, the hound stands again at 23 and
 * the motion lasts 26. The crouch and leap at 5, 7 and 9, the sound and the start of the fire at 8
 * are fixed numbers and do not move along. A change therefore stretches or shortens only the
 * flight between 9 and the bite, and the value must stay above 9 to keep the key poses in order.
 */
const HIT = 11;
/** Crouches, springs, bites, and tears with his whole neck. */
const attack: Motion = {
  poses: between(
    {
      5: { body: { x: -16, y: 13, turn: -2 }, neck: 8, head: -4, jaw: -8, tail: -12, ...STANDING },
      7: { body: { x: -2, y: 4, turn: -12 }, neck: 2, jaw: 4, near_fore_paw: { x: 0, y: -4, turn: 20 } },
      9: {
        body: { x: 40, y: -20, turn: -12 },
        neck: -6,
        head: -12,
        jaw: 20,
        tail: 24,
        near_fore_paw: { x: 62, y: -40, turn: -20 },
        far_fore_paw: { x: 56, y: -44, turn: -20 },
        near_hind_paw: { x: 8, y: -16, turn: 40 },
        far_hind_paw: { x: 8, y: -16, turn: 40 },
      },
      [HIT]: {
        body: { x: 66, y: -2, turn: 4 },
        neck: 10,
        head: 6,
        jaw: -10,
        tail: 8,
        near_fore_paw: { x: 76, y: 0, turn: 0 },
        far_fore_paw: { x: 60, y: 0, turn: 0 },
        near_hind_paw: { x: 44, y: -16, turn: 30 },
        far_hind_paw: { x: 36, y: -14, turn: 30 },
      },
      [HIT + 2]: {
        body: { x: 66, y: 9, turn: 5 },
        neck: 16,
        head: -10,
        jaw: -10,
        near_hind_paw: { x: 58, y: 0, turn: 0 },
        far_hind_paw: { x: 52, y: 0, turn: 0 },
      },
      [HIT + 4]: { neck: 6, head: 12, tail: -8 },
      [HIT + 6]: {
        body: { x: 58, y: 6, turn: 2 },
        neck: 14,
        head: -6,
        jaw: 0,
        near_fore_paw: { x: 76, y: 0, turn: 0 },
        far_fore_paw: { x: 60, y: 0, turn: 0 },
        near_hind_paw: { x: 58, y: 0, turn: 0 },
        far_hind_paw: { x: 52, y: 0, turn: 0 },
      },
      // Two short hops back.
      [HIT + 9]: {
        body: { x: 32, y: -4, turn: -3 },
        neck: 0,
        near_fore_paw: { x: 36, y: -12, turn: 14 },
        far_fore_paw: { x: 28, y: -12, turn: 14 },
        near_hind_paw: { x: 26, y: 0, turn: 8 },
        far_hind_paw: { x: 22, y: 0, turn: 8 },
      },
      [HIT + 12]: { body: { x: 4, y: 5, turn: 0 }, tail: 6, ...STANDING },
    },
    HIT + 15,
  ),
  pictures: fire_from(8),
  events: { 8: { sound: 'attack/wolf_attack' }, [HIT]: { attacker: 1 } },
};

/**
 * One paw for each leg of the gallop below. The second number is the height at which the paw
 * stands, 0 for near legs and -5 for far ones, the same as the y of paw in legs.ts; change both
 * together, or the feet run on another ground than the one they are drawn on.
 */
const PAWS = {
  near_hind: paw('near_hind', 0),
  far_hind: paw('far_hind', -5),
  near_fore: paw('near_fore', 0),
  far_fore: paw('far_fore', -5),
};
/**
 * Read by the gallop alone; the motions written out above have their own fixed distances.
 */
const SPEED = 7;

/**
 * The motions by name. Those made by four_leg_motions are spread last, so one of them would
 * replace a motion above that has the same name. Each reach begins at the end nearer to the head,
 * which lies towards larger x, and it is given in the coordinates of the drawing: the near hind
 * paw stands at x = -66 in legs.ts, within its reach of -44 to -90. If a leg is drawn elsewhere,
 * its reach has to be looked at too.
 */
export const motions: Record<string, Motion> = {
  die,
  back,
  free2,
  free1,
  attack,
  ...four_leg_motions({
    legs: [
      { foot: PAWS.near_hind, phase: GALLOP.near_hind, reach: [-44, -90] },
      { foot: PAWS.far_hind, phase: GALLOP.far_hind, reach: [-8, -78] },
      { foot: PAWS.near_fore, phase: GALLOP.near_fore, reach: [70, 14] },
      { foot: PAWS.far_fore, phase: GALLOP.far_fore, reach: [92, 26] },
    ],
    speed: SPEED,
    cycle: 8,
    start: 16,
    lift: 9,
    roll: [0, 8],
    carriage: { body: { x: 0, y: 1 }, neck: -4, jaw: -2, tail: 16 },
    swing: { body: { turn: 4 }, neck: -7, head: -2, tail: 10 },
    bounce: { body: { y: -5 }, jaw: 4 },
    sound: 'step3',
    beats: [0, 0.5],
  }),
};
