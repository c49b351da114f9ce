// The mailed swordsman of the castle: blue cloak, red coat, the tower of his lord on the shield.
import type { Rig } from '../rigs/rig.ts';
import type { Figure } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within, type Layer } from '../tools/painting.ts';
import { place } from '../tools/shapes.ts';
import * as arms from './footmanani/arms.ts';
import { BLUE, CRIMSON, GOLD, tower } from './footmanani/colours.ts';
import facts from './footmanani/facts.json' with { type: 'json' };
import { glint } from './footmanani/glint.ts';
import { head } from './footmanani/head.ts';
import * as legs from './footmanani/legs.ts';
import { motions } from './footmanani/motions.ts';
import { shield } from './footmanani/shield.ts';
import { sword } from './footmanani/sword.ts';
import { torso } from './footmanani/trunk.ts';
import { cloak } from './shared/cloak.ts';
import { lean_of } from './shared/limbs.ts';

/**
 * Joins the skeleton, the painted parts, the motions and the facts of the swordsman into one
 * figure, and wraps that figure in a task. Each drawn part names the joint that carries it and the
 * function that paints it. The limb joints take their places from the same constants the arm and
 * leg drawings use, so pivots and pictures agree. Some parts are alternatives on one joint: three
 * swords, two shoulder plates and two cloaks. Parts on the far side share the dimming value below.
 */
const DIMMED = 0.3;
/** Makes the shared cloak narrower and a little shorter for this figure. Its collar stays in place. */
const CLOAK = [0.86, 0, 0, 0.95, 0.7, -7.4] as const;

/**
 * A joint with `on` rides on that joint. Apart from the root `hips`, a joint without it is named
 * in `limbs` or `spans`, which have to place it. The far upper arm spans from the shoulder on the
 * chest to the elbow on the shield, so it follows when the shield moves. Its resting place has to
 * equal that of `far_shoulder`.
 */
const rig: Rig = {
  joints: {
    hips: { at: [4, -92] },
    chest: { at: [5, -95], on: 'hips' },
    head: { at: [22, -150], on: 'chest' },
    cloak: { at: [4, -144], on: 'chest' },
    shoulder_plate: { at: [-8, -142], on: 'chest' },
    near_upper_arm: { at: arms.SHOULDER, on: 'chest' },
    near_forearm: { at: arms.ELBOW },
    near_hand: { at: arms.HAND, on: 'chest' },
    far_shoulder: { at: [30, -136], on: 'chest' },
    far_elbow: { at: [41, -114], on: 'shield' },
    far_upper_arm: { at: [30, -136] },
    shield: { at: [44, -108], on: 'chest' },
    near_thigh: { at: legs.HIP, on: 'hips' },
    near_shin: { at: legs.KNEE },
    near_foot: { at: legs.ANKLE },
    far_thigh: { at: legs.FAR_HIP, on: 'hips' },
    far_shin: { at: legs.FAR_KNEE },
    far_foot: { at: legs.FAR_ANKLE },
  },
  limbs: [
    { upper: 'near_upper_arm', lower: 'near_forearm', end: 'near_hand', stretch: 1.12 },
    { upper: 'near_thigh', lower: 'near_shin', end: 'near_foot' },
    { upper: 'far_thigh', lower: 'far_shin', end: 'far_foot' },
  ],
  spans: { far_upper_arm: ['far_shoulder', 'far_elbow'] },
};

/**
 * The better cloak for part `o2`. That part uses the same joint, turn and transform as the plain
 * cloak, so the two differ in their painting alone.
 */
const velvet_cloak = (layer: Layer) =>
  cloak(layer, {
    colour: '#2a4a9c',
    hem: GOLD,
    hem_width: 8,
    stripe: CRIMSON,
    // The tower is drawn around the origin of the layer it gets, at its natural size. Where it
    // lands on the cloth is thus up to the shared cloak.
    sign: (cloth) => tower(cloth, 1),
  });

/**
 * None of the three swords throws a shadow. They lie in one place, so one that isn't worn would leave its shadow on the
 * one that is. The same goes for the shoulder plates and the better cloak.
 */
const weapon = (level: 0 | 1 | 2) => ({
  joint: 'near_hand',
  turn: -140,
  shadow: 0,
  // The level chooses the picture and nothing else. All three swords keep the turn of -140 that
  // the hand and the flash also have; changing it in one place would part them.
  draw: (layer: Layer) => sword(layer, level),
});

/**
 * The keys of `parts` are names that other entries refer to: `shown_by` and `without` must spell
 * them exactly. The part `blik` has no drawing of its own and gets its pictures from the four
 * steps of the flash. The portrait leaves out the weapons and arms as well as the better cloak and
 * plate, so the plain ones remain.
 */
export const figure: Figure = {
  name: 'footmanani',
  facts: as_facts(facts),
  rig,
  room: [-150, -260, 110, 12],
  parts: {
    body: { at: [0, -92] },
    shit: { joint: 'shield', shadow: 0, draw: shield },
    cloak: {
      joint: 'cloak',
      turn: 15,
      shadow: 0,
      transform: CLOAK,
      // The cloak is drawn in its shared size and `CLOAK` fits it afterwards. That transform
      // leaves the point 5,-148 where it is: 0.86 * 5 + 0.7 = 5 and 0.95 * -148 - 7.4 = -148.
      draw: (layer) => cloak(layer, { colour: BLUE, hem: GOLD }),
    },
    o2: { joint: 'cloak', turn: 15, shadow: 0, transform: CLOAK, draw: velvet_cloak },
    larm1: { joint: 'far_upper_arm', dimmed: DIMMED, shadow: 0.2, draw: arms.far_upper_arm },
    larm2: { joint: 'shield', dimmed: DIMMED, shadow: 0.2, draw: arms.far_forearm },
    lleg3: { joint: 'far_foot', dimmed: DIMMED, draw: legs.far_foot },
    lleg2: { joint: 'far_shin', dimmed: DIMMED, draw: legs.far_shin },
    lleg1: {
      joint: 'far_thigh',
      turn: lean_of(legs.FAR_HIP, legs.FAR_KNEE),
      dimmed: DIMMED,
      draw: legs.far_thigh,
    },
    rleg3: { joint: 'near_foot', draw: legs.near_foot },
    rleg2: { joint: 'near_shin', turn: lean_of(legs.KNEE, legs.ANKLE), draw: legs.near_shin },
    rleg1: { joint: 'near_thigh', turn: lean_of(legs.HIP, legs.KNEE), draw: legs.near_thigh },
    tors: { joint: 'chest', draw: torso },
    rarm1: { joint: 'near_upper_arm', draw: arms.near_upper_arm },
    head: {
      joint: 'head',
      shadow: 0.5,
      // The head is painted in much larger units and shrunk here to 0.36. The chin edge of the
      // mail at y = 57 comes to about -149, close to the head joint at -150, so the head nods at
      // the neck.
      draw: (layer) => draw_within(layer, place(25, -170, 0.05, 0.36), () => head(layer)),
    },
    rplecho: { joint: 'shoulder_plate', shadow: 0, draw: (layer) => arms.shoulder_plate(layer) },
    a2: { joint: 'shoulder_plate', shadow: 0, draw: (layer) => arms.shoulder_plate(layer, true) },
    rarm2: { joint: 'near_forearm', shadow: 0.25, draw: arms.near_forearm },
    weapon: weapon(0),
    w1: weapon(1),
    w2: weapon(2),
    rarm3: { joint: 'near_hand', turn: -140, shadow: 0.2, draw: arms.near_hand },
    blik: { joint: 'near_hand', turn: -140 },
  },
  extra_pictures: {
    26: { shown_by: 'blik', draw: (layer) => glint(layer, 0) },
    27: { shown_by: 'blik', draw: (layer) => glint(layer, 1) },
    28: { shown_by: 'blik', draw: (layer) => glint(layer, 2) },
    29: { shown_by: 'blik', draw: (layer) => glint(layer, 3) },
  },
  motions,
  portrait: {
    faction: 'knight',
    centre: [33, -160],
    height: 96,
    without: ['w1', 'w2', 'weapon', 'rarm3', 'rarm2', 'a2', 'o2', 'larm1', 'larm2'],
  },
};

/**
 * The task is made as soon as the module loads, so the figure and everything it uses must be
 * defined above.
 */
export const tasks = [figure_task(figure)];
