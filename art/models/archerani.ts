// The castle's bowman: kettle hat, blue surcoat over a quilted coat, and a yew bow as tall as he is.
import type { Figure } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within, type Layer } from '../tools/painting.ts';
import { place } from '../tools/shapes.ts';
import * as arms from './archerani/arms.ts';
import * as bow from './archerani/bow.ts';
import { BOOTS, BUILD, GOLD, RED, STEEL } from './archerani/colours.ts';
import facts from './archerani/facts.json' with { type: 'json' };
import { head } from './archerani/head.ts';
import { motions } from './archerani/motions.ts';
import { FAR_LEG, NEAR_LEG, rig, STRING_TURN } from './archerani/rig.ts';
import { breastplate, collar, greave, sword, trunk } from './archerani/trunk.ts';
import { armoured_knee, booted_foot, booted_shin, type Leg, trousered_thigh } from './shared/booted_legs.ts';
import { cloak } from './shared/cloak.ts';
import { lean_of } from './shared/limbs.ts';

/**
 * Shared by all the painted parts of the far leg, so that thigh, shin, foot and greaves are
 * equally dark. The far arm and hand have weaker values of their own.
 */
const DIMMED = 0.34;
/**
 * `turn` in the parts below is in degrees, while `LEAN` is in radians, as `bow.arrow` and `place`
 * take it. The sword's lean is converted in the same way.
 */
const BOW_TURN = (bow.LEAN * 180) / Math.PI;
/** Where the arrow leaves the drawn bow. */
const LEAVING = [66, -132] as const;

/**
 * Gives the fields to spread into a part that is painted at the size of the body. Whatever does
 * not use it, such as the head, the cloak and the flying arrows, does not get `BUILD` and brings
 * its own placing.
 */
const drawn = (draw: (layer: Layer) => void) => ({ transform: BUILD, draw });
/**
 * The knee plate belongs to the part of the thigh, so it turns with the thigh and not with the
 * shin.
 */
const thigh = (leg: Leg) =>
  drawn((layer) => {
    // The cloth goes first, so that the plate lies over its lower end.
    trousered_thigh(layer, leg, RED);
    armoured_knee(layer, leg, STEEL);
  });
/**
 * All three levels of a half get the same turn and differ only in the picture and the shadow: 0.1
 * for level 0 and none for the others. Both halves go through here, so `upper_limb` and
 * `lower_limb` have to take the same arguments.
 */
const bow_half = (draw: typeof bow.upper_limb, level: bow.Level) => ({
  turn: BOW_TURN,
  shadow: level ? 0 : 0.1,
  ...drawn((layer) => draw(layer, level)),
});
/**
 * One half of the bowstring, from the string's middle to one tip of the bow. Both arms have a pair
 * of these with the same joints and tips, so the two pairs look alike and move alike.
 */
const string = (joint: string, tip: readonly [number, number]) => ({
  joint,
  turn: STRING_TURN,
  shadow: 0,
  ...drawn((layer) => bow.string(layer, tip)),
});
/**
 * One part under three names. The arrow is painted at `LEAVING` and `at` names the same point, so
 * picture and placing agree; change them only together.
 */
const flying = { at: LEAVING, draw: (layer: Layer) => bow.arrow(layer, LEAVING) };
/** Makes the shared cloak a little narrower and shorter for this figure. */
const CLOAK = { turn: 15, shadow: 0, transform: [0.84, 0, 0, 0.86, -2, -13] } as const;

/**
 * The keys are paths. Some entries, such as `rleg`, only name a joint and paint nothing; others,
 * such as `rleg/upleg`, paint but name no joint. The two legs are built alike from `NEAR_LEG` and
 * `FAR_LEG`, so a change to one usually belongs in the other as well, where `dimmed` is added.
 * `without` in the portrait repeats part names as plain strings and must follow when a part is
 * renamed.
 */
export const figure: Figure = {
  name: 'archerani',
  facts: as_facts(facts),
  rig,
  room: [-110, -230, 150, 12],
  parts: {
    arrow2: flying,
    arrow1: flying,
    'all/arrow': flying,
    telo: { joint: 'hips' },
    rhand: { joint: 'near_upper_arm' },
    'rhand/plecho': { shadow: 0.4, ...drawn(arms.near_upper_arm) },
    rdownhand: { joint: 'near_forearm' },
    kist: { shadow: 0.25, ...drawn(arms.near_forearm) },
    'rdownhand/sword': {
      joint: 'near_hand',
      turn: (arms.SWORD_LEAN * 180) / Math.PI,
      ...drawn(arms.held_sword),
    },
    'rdownhand/arrow': {
      joint: 'held_arrow',
      turn: BOW_TURN,
      ...drawn((layer) => bow.arrow(layer, bow.NOCK, bow.LEAN)),
    },
    'rdownhand/struna1': string('upper_string', bow.UPPER_TIP),
    'rdownhand/struna2': string('lower_string', bow.LOWER_TIP),
    head: {
      joint: 'head',
      shadow: 0.45,
      // The head is painted in a much larger frame of its own: 100 units there become about 30
      // here. Its origin lands on the neck at (13.6, -160.6), tilted by 0.03 radians. This takes
      // the place of `BUILD`.
      draw: (layer) => draw_within(layer, place(13.6, -160.6, 0.03, 0.301), () => head(layer)),
    },
    vorotnik: { shadow: 0.3, ...drawn(collar) },
    puzo: drawn(trunk),
    'subtelo/w2': drawn(breastplate),
    'telo/sword': { shadow: 0.35, ...drawn(sword) },
    rleg: { joint: 'near_thigh' },
    'rleg/upleg': { turn: lean_of(NEAR_LEG.hip, NEAR_LEG.knee), shadow: 0.3, ...thigh(NEAR_LEG) },
    'rleg/downleg': { joint: 'near_shin' },
    'rleg/downleg/stup': {
      joint: 'near_foot',
      shadow: 0.3,
      ...drawn((layer) => booted_foot(layer, NEAR_LEG, BOOTS)),
    },
    'rleg/downleg/downleg/noga': {
      shadow: 0.3,
      ...drawn((layer) => booted_shin(layer, NEAR_LEG, BOOTS, RED, 0.44)),
    },
    'rleg/downleg/downleg/w1': drawn((layer) => greave(layer, NEAR_LEG, STEEL)),
    'rleg/downleg/downleg/w2': drawn((layer) => greave(layer, NEAR_LEG, GOLD)),
    lleg: { joint: 'far_thigh' },
    'lleg/upleg': {
      turn: lean_of(FAR_LEG.hip, FAR_LEG.knee),
      dimmed: DIMMED,
      shadow: 0.2,
      ...thigh(FAR_LEG),
    },
    'lleg/downleg': { joint: 'far_shin' },
    'lleg/downleg/stup': {
      joint: 'far_foot',
      dimmed: DIMMED,
      shadow: 0.2,
      ...drawn((layer) => booted_foot(layer, FAR_LEG, BOOTS)),
    },
    'lleg/downleg/downleg/noga': {
      dimmed: DIMMED,
      shadow: 0.2,
      ...drawn((layer) => booted_shin(layer, FAR_LEG, BOOTS, RED, 0.44)),
    },
    'lleg/downleg/downleg/w1': { dimmed: DIMMED, ...drawn((layer) => greave(layer, FAR_LEG, STEEL)) },
    'lleg/downleg/downleg/w2': { dimmed: DIMMED, ...drawn((layer) => greave(layer, FAR_LEG, GOLD)) },
    cloak: { joint: 'cloak', at: [-33.6, -85.8] },
    'cloak/w1': { ...CLOAK, draw: (layer) => cloak(layer, { colour: RED, hem: GOLD }) },
    'cloak/w2': {
      ...CLOAK,
      // Takes its placing from `CLOAK`, like the plainer one above, so both hang in the same spot
      // and only colours, hem and stripe differ.
      draw: (layer) => cloak(layer, { colour: '#8c1f3c', hem: '#f2ead6', hem_width: 10, stripe: GOLD }),
    },
    lhand: { joint: 'far_upper_arm' },
    'lhand/plecho': { dimmed: 0.3, shadow: 0.2, ...drawn(arms.far_upper_arm) },
    ldownhand: { joint: 'far_forearm' },
    'ldownhand/struna1': string('upper_string', bow.UPPER_TIP),
    'ldownhand/struna2': string('lower_string', bow.LOWER_TIP),
    bow: { joint: 'bow' },
    hand: { joint: 'far_forearm', dimmed: 0.24, shadow: 0, ...drawn(bow.hand) },
    duga1: { joint: 'upper_bow' },
    'duga1/w0': bow_half(bow.upper_limb, 0),
    'duga1/w1': bow_half(bow.upper_limb, 1),
    'duga1/w2': bow_half(bow.upper_limb, 2),
    duga2: { joint: 'lower_bow' },
    'duga2/w0': bow_half(bow.lower_limb, 0),
    'duga2/w1': bow_half(bow.lower_limb, 1),
    'duga2/w2': bow_half(bow.lower_limb, 2),
  },
  motions,
  portrait: {
    faction: 'knight',
    centre: [22, -150],
    height: 64,
    without: ['kist', 'hand', 'ldownhand/struna1', 'ldownhand/struna2', 'duga1/w0', 'duga2/w0'],
  },
};

/**
 * A list, although there is only one figure here.
 */
export const tasks = [figure_task(figure)];
