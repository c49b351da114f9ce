// The mercenary bowman: a red hood, a quilted coat, a long bow, and a dagger for enemies who come too close.
import type { Rig } from '../rigs/rig.ts';
import type { Figure } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within } from '../tools/painting.ts';
import { type Point, place } from '../tools/shapes.ts';
import * as arms from './mercarcherani/arms.ts';
import * as body from './mercarcherani/body.ts';
import facts from './mercarcherani/facts.json' with { type: 'json' };
import { head } from './mercarcherani/head.ts';
import { motions } from './mercarcherani/motions.ts';

/**
 * Assembles the bowman: a tree of joints, the drawn parts that hang on them, his motions and the
 * crop for his portrait. The drawings are made in the same coordinates as the joints, so a joint's
 * position must agree with the place where its part is painted. Motions move joints by name, and
 * the parts follow through the joint they name. The parts are listed from back to front, far arm
 * and bow first, near arm last. The result is wrapped in a single task, which is what the module
 * offers to the build.
 */
const DIMMED = 0.33;
/**
 * The nock works out at about 42.6,-124.2. The near hand's joint is its wrist, 14 units behind
 * that point, near 28.6,-123.2.
 */
const [nock_x, nock_y] = arms.NOCK;
/**
 * Shared by the part's pivot and its drawing, so that the sheathed dagger turns about its own
 * hilt. The stab in the motions sends the near hand here: its offset -42,34 takes the wrist to
 * about -13.4,-89.2, before the swap of daggers.
 */
const BELT_DAGGER: Point = [-9, -92];

/**
 * The chain runs from chest to far hand, bow, nock and near hand, so moving the far hand carries
 * the bow, the string and the hand on the string. Forearms, shins and feet name no parent:
 * forearms and shins belong to the limbs list, between an upper joint and an end. The two strings
 * have none either, as the spans stretch them from a bow tip to the nock.
 */
const rig: Rig = {
  joints: {
    hips: { at: [1, -92] },
    chest: { at: [2, -95], on: 'hips' },
    head: { at: [12, -146], on: 'chest' },
    near_upper_arm: { at: [-8, -134], on: 'chest' },
    near_forearm: { at: [-1, -102] },
    near_hand: { at: [nock_x - 14, nock_y + 1], on: 'nock' },
    held_arrow: { at: arms.NOCK, on: 'near_hand' },
    far_upper_arm: { at: [22, -135], on: 'chest' },
    far_forearm: { at: [38, -108] },
    far_hand: { at: [56, -127], on: 'chest' },
    bow: { at: arms.BOW_MIDDLE, on: 'far_hand' },
    upper_bow: { at: arms.BOW_MIDDLE, on: 'bow' },
    lower_bow: { at: arms.BOW_MIDDLE, on: 'bow' },
    upper_tip: { at: arms.UPPER_TIP, on: 'upper_bow' },
    lower_tip: { at: arms.LOWER_TIP, on: 'lower_bow' },
    nock: { at: arms.NOCK, on: 'bow' },
    upper_string: { at: arms.UPPER_TIP },
    lower_string: { at: arms.LOWER_TIP },
    near_thigh: { at: [-6, -88], on: 'hips' },
    near_shin: { at: [-22, -49] },
    near_foot: { at: [-38, -16] },
    far_thigh: { at: [9, -88], on: 'hips' },
    far_shin: { at: [31, -55] },
    far_foot: { at: [33, -20] },
  },
  limbs: [
    { upper: 'near_upper_arm', lower: 'near_forearm', end: 'near_hand', stretch: 1.15 },
    { upper: 'far_upper_arm', lower: 'far_forearm', end: 'far_hand', stretch: 1.15 },
    { upper: 'near_thigh', lower: 'near_shin', end: 'near_foot' },
    { upper: 'far_thigh', lower: 'far_shin', end: 'far_foot' },
  ],
  spans: { upper_string: ['upper_tip', 'nock'], lower_string: ['lower_tip', 'nock'] },
};

/**
 * Order matters here. The far hand comes before the bow, and the upper half of the bow after the
 * lower one, because it also carries the fingers. Shins come before thighs and the near upper arm
 * before the forearm, so the later piece covers the joint. The portrait leaves out the forearms,
 * hands, bow and string, but keeps both upper arms.
 */
export const figure: Figure = {
  name: 'mercarcherani',
  facts: as_facts(facts),
  rig,
  room: [-110, -230, 150, 12],
  parts: {
    'all/arrow': { at: arms.LEAVING, draw: arms.free_arrow },
    body: { at: [0, -92] },
    larm1: { joint: 'far_upper_arm', turn: -30, dimmed: DIMMED, draw: arms.far_upper_arm },
    larm2: { joint: 'far_forearm', turn: 45, dimmed: DIMMED, draw: arms.far_forearm },
    larm3: { joint: 'far_hand', dimmed: 0.2, shadow: 0.15, draw: arms.far_hand },
    bow: { joint: 'bow' },
    duga2: { joint: 'lower_bow', turn: arms.BOW_LEAN, shadow: 0.15, draw: arms.lower_bow },
    duga1: { joint: 'upper_bow', turn: arms.BOW_LEAN, shadow: 0.15, draw: arms.upper_bow },
    struna1: { joint: 'upper_string', turn: arms.BOW_LEAN + 90, shadow: 0, draw: arms.upper_string },
    struna2: { joint: 'lower_string', turn: arms.BOW_LEAN + 90, shadow: 0, draw: arms.lower_string },
    belt2: { joint: 'hips', draw: body.skirt_behind },
    lleg3: { joint: 'far_foot', dimmed: DIMMED, draw: body.far_foot },
    lleg2: { joint: 'far_shin', dimmed: DIMMED, draw: body.far_shin },
    lleg1: { joint: 'far_thigh', turn: -38, dimmed: DIMMED, draw: body.far_thigh },
    tors: { joint: 'chest', turn: -24, draw: body.torso },
    head: {
      joint: 'head',
      shadow: 0.5,
      // The head is modelled in larger units, so it is shrunk to 0.35 here. Its point 10,-56 lands
      // near 16.5,-182.6, apart from the slight turn.
      draw: (layer) => draw_within(layer, place(13, -163, 0.02, 0.35), () => head(layer)),
    },
    rleg3: { joint: 'near_foot', draw: body.near_foot },
    rleg2: { joint: 'near_shin', turn: 33, draw: body.near_shin },
    rleg1: { joint: 'near_thigh', turn: 30, draw: body.near_thigh },
    belt: { joint: 'hips', draw: body.skirt },
    dagger2: {
      joint: 'hips',
      at: BELT_DAGGER,
      draw: (layer) => arms.dagger(layer, BELT_DAGGER, 0, true),
    },
    rarm1: { joint: 'near_upper_arm', turn: 3, draw: arms.near_upper_arm },
    'body/arrow': { joint: 'held_arrow', turn: arms.BOW_LEAN + 90, draw: arms.held_arrow },
    dagger: {
      joint: 'near_hand',
      at: [nock_x - 5, nock_y],
      turn: -115,
      // The same angle appears in degrees for the part and in radians for the drawing, so change
      // both. Unturned, the blade points about 117 degrees round from the right, down to the left;
      // taking off 115 leaves it almost level, pointing forward.
      draw: (layer) => arms.dagger(layer, [nock_x - 5, nock_y], (-115 * Math.PI) / 180, false),
    },
    rarm3: { joint: 'near_hand', shadow: 0.25, draw: arms.near_hand },
    rarm2: { joint: 'near_forearm', turn: 50, shadow: 0.3, draw: arms.near_forearm },
  },
  motions,
  portrait: {
    faction: 'mercenary',
    centre: [25, -148],
    height: 74,
    without: ['rarm2', 'rarm3', 'larm2', 'larm3', 'duga1', 'duga2', 'struna1', 'struna2'],
  },
};

export const tasks = [figure_task(figure, 'first')];
