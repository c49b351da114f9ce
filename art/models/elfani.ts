// The elven hunter: a bow of antler as tall as he is, and a cloak that is one great autumn leaf.
import type { Figure } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within, type Layer } from '../tools/painting.ts';
import { type Point, place } from '../tools/shapes.ts';
import * as arms from './elfani/arms.ts';
import * as bow from './elfani/bow.ts';
import { cloak } from './elfani/cloak.ts';
import { GOLD } from './elfani/colours.ts';
import facts from './elfani/facts.json' with { type: 'json' };
import { head } from './elfani/head.ts';
import * as legs from './elfani/legs.ts';
import { motions } from './elfani/motions.ts';
import { LIFTED, rig, SLIM, STRING_TURNS } from './elfani/rig.ts';
import { held_sword, sword } from './elfani/sword.ts';
import { scale_coat, skirt, trunk } from './elfani/trunk.ts';
import { leaf_greave, lean_of } from './shared/limbs.ts';

/**
 * Shared by the far leg and the sword, so that the things behind him darken by the same amount.
 */
const DIMMED = 0.28;
/**
 * Returns the transform and the drawing as one object to be spread into a part. A drawing made for
 * the lifted upper body cannot then lose its transform by accident. The helper slim does the same
 * for the skirt, the trunk and the coat.
 */
const lifted = (draw: (layer: Layer) => void) => ({ transform: LIFTED, draw });
const slim = (draw: (layer: Layer) => void) => ({ transform: SLIM, draw });
/**
 * The bow's angles are kept in radians, while turn is given in degrees: a tilt of 0.2 becomes
 * about 11.5.
 */
const BOW_TURN = (bow.TILT * 180) / Math.PI;
/**
 * An arrow drawn level has a turn of 90, as the flying one below shows. The nocked arrow leans by
 * about 9 degrees, so its turn is about 99.
 */
const ARROW_TURN = (bow.ARROW_LEAN * 180) / Math.PI + 90;
/**
 * The point where the flying arrow starts. The joint, the arrow and its trail are given the same
 * point, so that the three stay together.
 */
const LEAVING: Point = [58, -141];

/**
 * Just the plain bow casts a shadow of its own. Levels 1 and 2 set it to 0.
 */
const bow_at = (level: 0 | 1 | 2) => ({
  turn: BOW_TURN,
  shadow: level ? 0 : 0.15,
  ...lifted((layer) => bow.bow(layer, level)),
});
/**
 * The knees and ankles are used twice: the greaves are laid between them, and the knees also give
 * the lean of the thighs. They belong to the drawings of the legs and must be changed with those.
 */
const KNEE: Point = [-20, -53];
const ANKLE: Point = [-40, -17];
const FAR_KNEE: Point = [35, -58];
const FAR_ANKLE: Point = [42, -21];
/**
 * Builds the three variants of one shin around a single drawing. The leg itself stays the same,
 * and what differs is the greave laid over it.
 */
const shin = (draw: (layer: Layer) => void, knee: Point, ankle: Point, dimmed: number) => {
  // Without a colour the shin stays bare. With one, the greave is painted after the shin and so
  // covers it.
  const worn = (colour?: string) => ({
    dimmed,
    draw: (layer: Layer) => {
      draw(layer);
      if (colour) leaf_greave(layer, knee, ankle, colour);
    },
  });
  // The bare variant alone sets a shadow. The spread that follows holds dimmed and draw, so it
  // leaves that shadow in place.
  return { w0: { shadow: 0.35, ...worn() }, w1: worn('#c07a3c'), w2: worn(GOLD) };
};
const near_shin = shin(legs.near_shin, KNEE, ANKLE, 0);
const far_shin = shin(legs.far_shin, FAR_KNEE, FAR_ANKLE, DIMMED);

/**
 * The arrow in the hand appears twice, under 'bow/arrow' and 'downhand/arrow/arrow', with the same
 * joint, point and angle, so one can take the place of the other without a jump. The entries
 * ending in w0 to w2 carry levels 0 to 2 of the bow, the coat and the greaves. The keys are also
 * used as plain strings in the portrait's list of hidden parts, so renaming one here means
 * renaming it there. That list takes away the near arm, the plain bow with its grip, and the
 * strings, which would cross the face.
 */
export const figure: Figure = {
  name: 'elfani',
  facts: as_facts(facts),
  rig,
  room: [-130, -250, 150, 12],
  parts: {
    'all/arrow': { at: LEAVING },
    'all/arrow/arrow': { turn: 90, draw: (layer) => bow.arrow(layer, LEAVING, 0) },
    'all/arrow/shlejf': { draw: (layer) => bow.trail(layer, LEAVING) },
    telo: { joint: 'hips' },
    plash: { joint: 'cloak', turn: 35, shadow: 0, ...lifted(cloak) },
    lhand: { joint: 'far_upper_arm' },
    'lhand/uphand': { dimmed: 0.12, shadow: 0.35, ...lifted(arms.far_upper_arm) },
    'lhand/downhand': { joint: 'far_forearm' },
    'lhand/downhand/downhand': { dimmed: 0.12, shadow: 0, ...lifted(arms.far_forearm) },
    'downhand/bow': { joint: 'bow' },
    'bow/w0': bow_at(0),
    'bow/w1': bow_at(1),
    'bow/w2': bow_at(2),
    instance213: { turn: BOW_TURN, shadow: 0.15, ...lifted(bow.grip) },
    'bow/arrow': {
      joint: 'held_arrow',
      turn: ARROW_TURN,
      ...lifted((layer) => bow.arrow(layer, bow.NOCK, bow.ARROW_LEAN)),
    },
    struna1: { joint: 'upper_string', turn: STRING_TURNS.upper, shadow: 0, ...lifted(bow.upper_string) },
    struna2: { joint: 'lower_string', turn: STRING_TURNS.lower, shadow: 0, ...lifted(bow.lower_string) },
    'telo/sword': { turn: -33, dimmed: DIMMED, shadow: 0.35, draw: sword },
    lleg: { joint: 'far_thigh' },
    'lleg/upleg': { turn: lean_of([9, -89], FAR_KNEE), dimmed: DIMMED, shadow: 0.35, draw: legs.far_thigh },
    'lleg/downleg': { joint: 'far_shin' },
    'lleg/downleg/stup': { joint: 'far_foot', dimmed: DIMMED, shadow: 0.35, draw: legs.far_foot },
    'lleg/downleg/downleg2/w0': far_shin.w0,
    'lleg/downleg/downleg2/w1': far_shin.w1,
    'lleg/downleg/downleg2/w2': far_shin.w2,
    rleg: { joint: 'near_thigh' },
    'rleg/upleg': { turn: lean_of([-4, -89], KNEE), shadow: 0.35, draw: legs.near_thigh },
    'rleg/downleg': { joint: 'near_shin' },
    'rleg/downleg/stup': { joint: 'near_foot', shadow: 0.35, draw: legs.near_foot },
    'rleg/downleg/downleg2/w0': near_shin.w0,
    'rleg/downleg/downleg2/w1': near_shin.w1,
    'rleg/downleg/downleg2/w2': near_shin.w2,
    niz: { shadow: 0.35, ...slim(skirt) },
    instance214: { shadow: 0.35, ...slim(trunk) },
    'subtelo/w0': { shadow: 0.2, ...slim((layer) => scale_coat(layer, 0)) },
    'subtelo/w1': slim((layer) => scale_coat(layer, 1)),
    'subtelo/w2': slim((layer) => scale_coat(layer, 2)),
    head: {
      joint: 'head',
      shadow: 0.45,
      ...lifted((layer) => draw_within(layer, place(16, -168, 0.03, 0.35), () => head(layer))),
    },
    rhand: { joint: 'near_upper_arm' },
    'rhand/uphand': { shadow: 0.35, ...lifted(arms.near_upper_arm) },
    'rhand/downhand': { joint: 'near_forearm' },
    'rhand/downhand/downhand': { shadow: 0.25, ...lifted(arms.near_forearm) },
    kulak: { joint: 'near_hand', shadow: 0.2, ...lifted(arms.near_hand) },
    'downhand/sword': { joint: 'near_hand', ...lifted(held_sword) },
    'downhand/arrow': { joint: 'held_arrow' },
    'downhand/arrow/arrow': {
      turn: ARROW_TURN,
      shadow: 0.2,
      ...lifted((layer) => bow.arrow(layer, bow.NOCK, bow.ARROW_LEAN)),
    },
  },
  motions,
  portrait: {
    faction: 'elf',
    centre: [20, -161],
    height: 70,
    without: [
      'kulak',
      'rhand/downhand/downhand',
      'downhand/arrow/arrow',
      'rhand/uphand',
      'bow/w0',
      'instance213',
      'struna1',
      'struna2',
    ],
  },
};

export const tasks = [figure_task(figure)];
