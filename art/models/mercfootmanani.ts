// The mercenary swordsman: bearded, in mail and leather, with a crimson cloak and a great sword for both hands.
import type { Rig } from '../rigs/rig.ts';
import type { Figure } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within } from '../tools/painting.ts';
import { place, turn_around } from '../tools/shapes.ts';
import * as arms from './mercfootmanani/arms.ts';
import * as body from './mercfootmanani/body.ts';
import facts from './mercfootmanani/facts.json' with { type: 'json' };
import { head } from './mercfootmanani/head.ts';
import { motions } from './mercfootmanani/motions.ts';

/**
 * Read in canvas order, this slants x by a tenth of the height and then shifts by -9 and -6. A
 * point at (0, -90) keeps its x, since 9 - 9 = 0, while one at (0, -150) moves 6 forward. The belt
 * and the torso both use it, so the waist stays joined.
 */
const TRUNK_LEAN = [1, 0, -0.1, 1, -9, -6] as const;
const DIMMED = 0.34;

/**
 * The near hand hangs on the chest, not on its forearm, so a pose moves the hand and the limb
 * entries tie the arm to it. The far hand hangs on the near hand, which keeps it on the grip when
 * the sword turns.
 */
const rig: Rig = {
  joints: {
    hips: { at: [0, -92] },
    chest: { at: [1, -94], on: 'hips' },
    head: { at: [25, -153], on: 'chest' },
    cloak: { at: [6, -150], on: 'chest' },
    near_upper_arm: { at: [-2, -138], on: 'chest' },
    near_forearm: { at: [22, -108], on: 'chest' },
    near_hand: { at: [52, -116], on: 'chest' },
    far_upper_arm: { at: [33, -140], on: 'chest' },
    far_forearm: { at: [45, -116], on: 'chest' },
    far_hand: { at: [50, -103], on: 'near_hand' },
    near_thigh: { at: [-5, -88], on: 'hips' },
    near_shin: { at: [-19, -52] },
    near_foot: { at: [-45, -18] },
    far_thigh: { at: [10, -88], on: 'hips' },
    far_shin: { at: [38, -57] },
    far_foot: { at: [41, -20] },
  },
  limbs: [
    { upper: 'near_upper_arm', lower: 'near_forearm', end: 'near_hand' },
    { upper: 'far_upper_arm', lower: 'far_forearm', end: 'far_hand', stretch: 1.6 },
    { upper: 'near_thigh', lower: 'near_shin', end: 'near_foot' },
    { upper: 'far_thigh', lower: 'far_shin', end: 'far_foot' },
  ],
};

/**
 * Parts run from far to near, with the near hand after the sword it closes on. A limb's `turn` is
 * its lean in degrees from hanging straight down, negative towards larger x: the far thigh goes
 * from (10, -88) to (38, -57), which gives about -42. The point at (80, -168) lies on the blade,
 * 57 units from the grip along a sword leaning 24 degrees, so it has to be worked out again if the
 * grip or the lean changes.
 */
export const figure: Figure = {
  name: 'mercfootmanani',
  facts: as_facts(facts),
  rig,
  room: [-110, -235, 120, 12],
  parts: {
    body: { at: [0, -92] },
    cloak: { joint: 'cloak', turn: 38, shadow: 0, transform: place(0.4, -10.5, 0, 0.93), draw: body.cloak },
    larm1: { joint: 'far_upper_arm', turn: -30, dimmed: DIMMED, draw: arms.far_upper_arm },
    larm2: { joint: 'far_forearm', dimmed: 0.26, shadow: 0.15, draw: arms.far_forearm },
    lleg3: { joint: 'far_foot', dimmed: DIMMED, draw: body.far_foot },
    lleg2: { joint: 'far_shin', dimmed: DIMMED, transform: turn_around(38, -57, -0.13), draw: body.far_shin },
    lleg1: { joint: 'far_thigh', turn: -42, dimmed: DIMMED, draw: body.far_thigh },
    rleg3: { joint: 'near_foot', turn: 9.7, transform: turn_around(-19, -52, 0.17), draw: body.near_foot },
    rleg2: { joint: 'near_shin', turn: 37, draw: body.near_shin },
    rleg1: { joint: 'near_thigh', turn: 24, draw: body.near_thigh },
    belt: { joint: 'hips', draw: body.belt, transform: TRUNK_LEAN },
    tors: { joint: 'chest', draw: body.torso, transform: TRUNK_LEAN },
    head: {
      joint: 'head',
      shadow: 0.5,
      // The head is painted in larger units of its own and shrunk here. The tip of the beard at
      // (19, 66) lands near (29, -147), over the fur collar.
      draw: (layer) => draw_within(layer, place(23.5, -171, 0.05, 0.362), () => head(layer)),
    },
    rarm1: { joint: 'near_upper_arm', turn: -39, draw: arms.near_upper_arm },
    rarm2: { joint: 'near_forearm', turn: -111, shadow: 0.25, draw: arms.near_forearm },
    weapon: {
      joint: 'near_hand',
      at: [49, -113.5],
      turn: arms.SWORD_LEAN,
      shadow: 0.15,
      draw: arms.sword,
    },
    rarm3: { joint: 'near_hand', turn: arms.SWORD_LEAN, shadow: 0.2, draw: arms.near_hand },
    magia: { joint: 'near_hand', at: [80, -168], upright: true },
    shoot: { joint: 'near_hand', at: [80, -168], upright: true },
  },
  motions,
  portrait: {
    faction: 'mercenary',
    centre: [32, -149],
    height: 74,
    pose: { far_upper_arm: { x: 6, y: 3 }, cloak: { turn: 8 } },
    without: ['weapon', 'rarm3', 'rarm2', 'larm2'],
  },
};

export const tasks = [figure_task(figure, 'first')];
