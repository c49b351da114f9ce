// The figure of the fairy. The sprite shares it, but has a light and a spell of her own.
import type { Figure, FigurePart } from '../../tools/figure.ts';
import type { ModelFacts } from '../../tools/model_facts.ts';
import type { Layer } from '../../tools/painting.ts';
import { combine, type Point, UNCHANGED } from '../../tools/shapes.ts';
import { lean_of } from '../shared/limbs.ts';
import { behind, bodice, greave, hand_light } from './charms.ts';
import { lico, volos } from './head.ts';
import * as limbs from './limbs.ts';
import { fairy_motions } from './motions.ts';
import { rig, SMALL } from './rig.ts';
import { splash_parts, splash_pictures } from './splash.ts';
import { skirt, trunk } from './trunk.ts';
import { wings } from './wings.ts';

/**
 * Each triple runs from the root of a limb to its end, because the limb functions take their three
 * points in that order when the triple is spread into the call. `as const` keeps them tuples, so
 * the spread still counts as exactly three arguments.
 */
const J = limbs.JOINTS;
const NEAR_ARM = [J.near_shoulder, J.near_elbow, J.near_wrist] as const;
const FAR_ARM = [J.far_shoulder, J.far_elbow, J.far_wrist] as const;
const NEAR_LEG = [J.near_hip, J.near_knee, J.near_ankle] as const;
const FAR_LEG = [J.far_hip, J.far_knee, J.far_ankle] as const;
/**
 * Parts on her far side go through this so that none forgets to be dimmed. The shadow is 0 unless
 * given, and the result is spread into an entry, which then adds its own `turn` or `joint`.
 */
const far = (dimmed: number, draw: (layer: Layer) => void, shadow = 0): FigurePart => ({
  dimmed,
  shadow,
  draw,
});

/** Directions of the forearms, in degrees, that put the light of each hand at her fingertips. */
const NEAR_FOREARM = -57.3;
/**
 * Both directions go to parts that have a joint but no drawing, `rhand/downhand` and
 * `lhand/downhand`. The painted forearms take their turn from `lean_of`, so a change here leaves
 * their own entries alone.
 */
const FAR_FOREARM = -81.4;
const NEAR_LIGHT: Point = [53.2, -105.4];
const FAR_LIGHT: Point = [70.8, -137];

/**
 * The body as `wing_part` hands it to `behind` along with the wings. The order is from back to
 * front: hair and face, far thigh, trunk, near leg, skirt, near arm. It paints straight from the
 * limb functions, so a limb moved in `JOINTS` moves here too, but a new body piece has to be added
 * by hand.
 */
function whole_body(layer: Layer) {
  volos(layer);
  lico(layer);
  limbs.thigh(layer, ...FAR_LEG);
  trunk(layer);
  limbs.thigh(layer, ...NEAR_LEG);
  limbs.shin(layer, ...NEAR_LEG);
  skirt(layer);
  limbs.upper_arm(layer, ...NEAR_ARM);
}

/**
 * Scales the wings about the point (12, -112), which stays where it is. With size 0.84 the offsets
 * are 1.92 and -17.92, so x gives 12 * 0.84 + 1.92 = 12 and y gives -94.08 - 17.92 = -112. Size 1
 * changes nothing.
 */
const wing_part = (size: number): FigurePart => ({
  draw: (layer) => behind(layer, wings, whole_body),
  transform: [size, 0, 0, size, 12 * (1 - size), -112 * (1 - size)],
});

/**
 * Shrinks what is painted and nothing else: an entry with only a joint passes through as it is. A
 * part with a transform of its own, such as a wing, has it combined with `SMALL` rather than
 * replaced. Names and their order stay the same.
 */
const small = (parts: Figure['parts']): Figure['parts'] =>
  Object.fromEntries(
    Object.entries(parts).map(([name, part]) => [
      name,
      part.draw ? { ...part, transform: combine(SMALL, part.transform ?? UNCHANGED) } : part,
    ]),
  );

/**
 * `first_splash` goes to both the extra pictures and the motions, and the two must get the same
 * number, since the attack refers to the splash pictures by it. The names under `without` repeat
 * keys of `parts`, so a part renamed above must be renamed there as well.
 */
export const fairy = (name: string, facts: ModelFacts, first_splash: number): Figure => ({
  name,
  facts,
  rig,
  room: [-60, -205, 100, 12],
  parts: small({
    telo: { joint: 'body' },
    ...splash_parts,
    'telo/w1': wing_part(0.84),
    'telo/w2': wing_part(1),
    head: { joint: 'head' },
    volos: { joint: 'hair', turn: 90, shadow: 0.3, draw: volos },
    lico: { shadow: 0.25, draw: lico },
    lhand: { joint: 'far_arm' },
    'lhand/uphand': {
      ...far(0.12, (layer) => limbs.upper_arm(layer, ...FAR_ARM), 0.2),
      turn: lean_of(J.far_shoulder, J.far_elbow),
    },
    'lhand/downhand': { joint: 'far_forearm', turn: FAR_FOREARM },
    'downhand/downhand': {
      ...far(0.12, (layer) => limbs.forearm(layer, ...FAR_ARM)),
      turn: lean_of(J.far_elbow, J.far_wrist),
    },
    'lhand/downhand/kist': {
      joint: 'far_hand',
      ...far(0.08, (layer) => limbs.hand(layer, J.far_wrist, -0.5, 0.76)),
      turn: -118.6,
    },
    'lhand/downhand/braslet': {
      ...far(0.08, (layer) => limbs.bracelet(layer, J.far_elbow, J.far_wrist), 0.2),
      turn: lean_of(J.far_elbow, J.far_wrist),
    },
    'lhand/downhand/w1': { draw: (layer) => hand_light(layer, FAR_LIGHT, 1), turn: 0 },
    'lhand/downhand/w2': { draw: (layer) => hand_light(layer, FAR_LIGHT, 2), turn: 0 },
    lleg: { joint: 'far_leg' },
    'lleg/upleg': {
      ...far(0.2, (layer) => limbs.thigh(layer, ...FAR_LEG)),
      turn: lean_of(J.far_hip, J.far_knee),
    },
    'lleg/downleg': { joint: 'far_shin', turn: lean_of(J.far_knee, J.far_ankle) },
    'lleg/downleg/stup': { ...far(0.2, (layer) => limbs.shoe(layer, J.far_ankle, 1.9, 0.79)), turn: 108.9 },
    'lleg/downleg/downleg2': far(0.2, (layer) => limbs.shin(layer, ...FAR_LEG)),
    puzo: { shadow: 0.3, draw: trunk },
    'subtelo/w1': { draw: (layer) => bodice(layer, 1) },
    'subtelo/w2': { draw: (layer) => bodice(layer, 2) },
    rleg: { joint: 'near_leg' },
    'rleg/upleg': {
      shadow: 0.3,
      // The turn is taken from the same two joints that the thigh is painted between, so moving a
      // joint keeps the picture and its recorded direction in step.
      draw: (layer) => limbs.thigh(layer, ...NEAR_LEG),
      turn: lean_of(J.near_hip, J.near_knee),
    },
    'rleg/downleg': { joint: 'near_shin', turn: lean_of(J.near_knee, J.near_ankle) },
    'rleg/downleg/stup': {
      shadow: 0,
      // The angle appears twice, in radians for the painting and in degrees for the part: 2.3
      // radians are 131.8 degrees. The far shoe pairs 1.9 with 108.9 in the same way. Change both
      // together.
      draw: (layer) => limbs.shoe(layer, J.near_ankle, 2.3, 0.9),
      turn: 131.8,
    },
    'rleg/downleg/downleg2': { shadow: 0, draw: (layer) => limbs.shin(layer, ...NEAR_LEG) },
    'downleg/w2': { draw: (layer) => greave(layer, J.near_knee, J.near_ankle) },
    leafs: { joint: 'skirt', turn: 11.5, shadow: 0.35, draw: skirt },
    rhand: { joint: 'near_arm' },
    'rhand/uphand': {
      shadow: 0.35,
      // The leaves share a part with the upper arm, so they swing with it, and they come second so
      // that they lie over the shoulder.
      draw: (layer) => {
        limbs.upper_arm(layer, ...NEAR_ARM);
        limbs.shoulder_leaves(layer);
      },
      turn: lean_of(J.near_shoulder, J.near_elbow),
    },
    'rhand/downhand': { joint: 'near_forearm', turn: NEAR_FOREARM },
    downhand2: {
      shadow: 0,
      draw: (layer) => limbs.forearm(layer, ...NEAR_ARM),
      turn: lean_of(J.near_elbow, J.near_wrist),
    },
    'rhand/downhand/kist': {
      joint: 'near_hand',
      shadow: 0.15,
      // Here too the turn follows the painted angle, but a quarter turn less: -0.1 radians are
      // -5.7 degrees, and 90 less gives -95.7. For the far hand, -0.5 gives -28.6 and so -118.6.
      draw: (layer) => limbs.hand(layer, J.near_wrist, -0.1, 0.9),
      turn: -95.7,
    },
    'rhand/downhand/braslet': {
      shadow: 0.2,
      draw: (layer) => limbs.bracelet(layer, J.near_elbow, J.near_wrist),
      turn: lean_of(J.near_elbow, J.near_wrist),
    },
    'rhand/downhand/w1': { draw: (layer) => hand_light(layer, NEAR_LIGHT, 1), turn: 0 },
    'rhand/downhand/w2': { draw: (layer) => hand_light(layer, NEAR_LIGHT, 2), turn: 0 },
  }),
  extra_pictures: splash_pictures(first_splash),
  motions: fairy_motions(first_splash),
  portrait: {
    faction: 'elf',
    centre: [20, -150],
    height: 66,
    without: [
      'rhand/downhand/kist',
      'downhand2',
      'rhand/downhand/braslet',
      'lhand/uphand',
      'lhand/downhand/kist',
      'downhand/downhand',
      'lhand/downhand/braslet',
    ],
  },
});
