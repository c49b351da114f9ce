// The archangel: golden armour, a halo, two great wings, and a sword that he holds with both hands.
import type { ExtraPicture, Figure, NarrowedPicture } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_on, draw_within, type Layer } from '../tools/painting.ts';
import { place } from '../tools/shapes.ts';
import { spot } from '../tools/strokes.ts';
import * as arms from './archangelani/arms.ts';
import { cloak, nimbus } from './archangelani/cloak.ts';
import facts from './archangelani/facts.json' with { type: 'json' };
import { head } from './archangelani/head.ts';
import * as legs from './archangelani/legs.ts';
import { AURA_STEPS, aura, beam, soul } from './archangelani/light.ts';
import { motions } from './archangelani/motions.ts';
import { BEAM, HEART, LONG_CLOAK, rig, SMALL, SOUL } from './archangelani/rig.ts';
import { flame, sweep, sword } from './archangelani/sword.ts';
import { skirt, torso } from './archangelani/trunk.ts';
import { FAR_WING, NEAR_WING, wing_plates } from './archangelani/wings.ts';
import { wing } from './shared/feathers.ts';
import { lean_of } from './shared/limbs.ts';

/**
 * The far upper arm, far forearm and all three pieces of the far leg share this value, so a change
 * here keeps the limbs on that side in step. The far hand has its own 0.2.
 */
const DIMMED = 0.3;
/**
 * Pairs a drawing function with the SMALL transform, ready to be spread into a part. Spread it
 * last, as the parts below do, because its `transform` and `draw` replace earlier ones of the same
 * name. The cloak uses LONG_CLOAK instead, and the beam and the soul have no transform, so these
 * three don't go through it.
 */
const small = (draw: (layer: Layer) => void) => ({ transform: SMALL, draw });
/**
 * LEAN is in radians but `turn` is in degrees: 56 degrees less a quarter turn gives -34. The
 * sword, its two better versions, the flame and the near hand use the same value, so they stay
 * aligned when LEAN changes.
 */
const SWORD_TURN = (arms.LEAN * 180) / Math.PI - 90;

/**
 * The feathers must be drawn first: the shading uses 'source-atop', which colours only pixels that
 * are already there. On an empty layer it would leave nothing, and with normal blending the large
 * spots would spill past the edge of the wing.
 */
function near_wing(layer: Layer) {
  wing(layer, NEAR_WING);
  // Shades the feathers as one large form: dark behind the body, warm where the wing catches the light.
  draw_on(
    layer,
    (pen) => {
      // The two spots lie far apart, the dark one near the trunk and the warm one 162 units to its
      // left and 170 higher, so the middle of the wing keeps more of its own colour.
      spot(pen, -8, -130, 64, 60, '#2c2460', 0.5);
      spot(pen, -170, -300, 90, 60, '#ffe2a8', 0.22);
    },
    'source-atop',
  );
}
/** In the atlas each wing lies along its length, where it takes less room. */
const NEAR_WING_LIES = { turn: 48, at: [-87.6, -171.2] } as const;
/**
 * The pivot is read from the rig, so it follows when the joint moves, whereas the near wing has
 * its pivot typed in. The wing and its two sets of plates must share one turn and one pivot with
 * `lwing3`, or the plates would no longer lie on the feathers.
 */
const FAR_WING_LIES = { turn: -60, at: rig.joints.far_wing.at };
/**
 * Used for the feathers of the far wing and of its two arm pieces. The plates on that wing take a
 * weaker 0.3 and no tint of their own.
 */
const FAR = { dimmed: 0.4, dimmed_with: '#41549a' };

/** Makes `count` extra pictures, numbered from `first`, that change a little from step to step. */
const steps = (
  first: number,
  count: number,
  picture: (step: number, share: number) => ExtraPicture | NarrowedPicture,
) =>
  Object.fromEntries(
    Array.from({ length: count }, (_, step) => [first + step, picture(step, step / (count - 1))]),
  );
/**
 * A share of 0 gives `from` and 1 gives `to`; nothing is clamped. With 11 steps, step 5 has the
 * share 0.5, so a wing between 0.11 and 1 gets the width 0.555. The share is step / (count - 1),
 * so `steps` needs a count of at least 2.
 */
const between = (from: number, to: number, share: number) => from + (to - from) * share;

/**
 * `look.ts` and the model test import this object by the name `figure`, and `look.ts` finds the
 * module by the figure's name, so the file and `name` must agree. Keys tie the sections together:
 * `shown_by`, `like` and the portrait's `without` refer to parts by key, so renaming a part means
 * changing them too. `lwing3`, `rwing3` and `magia` have no drawing of their own: the wings get
 * theirs from the entries with a slash, and `magia` from the extra pictures.
 */
export const figure: Figure = {
  name: 'archangelani',
  facts: as_facts(facts),
  rig,
  room: [-230, -340, 200, 14],
  parts: {
    body: { at: [7, -97] },
    svet: { joint: 'beam', shadow: 0, unshaded: true, draw: (layer) => beam(layer, BEAM) },
    soul: { joint: 'soul', shadow: 0, unshaded: true, draw: (layer) => soul(layer, SOUL) },
    lwing3: { joint: 'far_wing', ...FAR_WING_LIES },
    'lwing3/wing': { ...FAR_WING_LIES, ...FAR, shadow: 0, ...small((layer) => wing(layer, FAR_WING)) },
    'lwing3/o1': {
      ...FAR_WING_LIES,
      dimmed: 0.3,
      shadow: 0,
      ...small((layer) => wing_plates(layer, FAR_WING, false)),
    },
    'lwing3/o2': {
      ...FAR_WING_LIES,
      dimmed: 0.3,
      shadow: 0,
      ...small((layer) => wing_plates(layer, FAR_WING, true)),
    },
    lwing2: {
      joint: 'far_wing_arm',
      turn: 45,
      ...FAR,
      shadow: 0,
      ...small((layer) => wing(layer, FAR_WING, [0.62, 0.84])),
    },
    lwing1: {
      joint: 'far_wing_arm',
      turn: 0,
      ...FAR,
      shadow: 0,
      ...small((layer) => wing(layer, FAR_WING, [0.76, 1])),
    },
    nimbus: { joint: 'head', shadow: 0, ...small(nimbus) },
    cloak: { joint: 'cloak', turn: 35, shadow: 0.3, transform: LONG_CLOAK, draw: cloak },
    rwing1: {
      joint: 'near_wing_arm',
      turn: 40,
      shadow: 0.3,
      ...small((layer) => wing(layer, NEAR_WING, [0.76, 1])),
    },
    rwing2: {
      joint: 'near_wing_arm',
      turn: -50,
      shadow: 0.3,
      ...small((layer) => wing(layer, NEAR_WING, [0.62, 0.84])),
    },
    rwing3: { joint: 'near_wing', ...NEAR_WING_LIES },
    'rwing3/wing': { ...NEAR_WING_LIES, shadow: 0.4, ...small(near_wing) },
    'rwing3/o1': { ...NEAR_WING_LIES, shadow: 0, ...small((layer) => wing_plates(layer, NEAR_WING, false)) },
    'rwing3/o2': { ...NEAR_WING_LIES, shadow: 0, ...small((layer) => wing_plates(layer, NEAR_WING, true)) },
    larm1: { joint: 'far_upper_arm', dimmed: DIMMED, ...small(arms.far_upper_arm) },
    larm2: { joint: 'far_forearm', dimmed: DIMMED, ...small(arms.far_forearm) },
    larm3: { joint: 'far_hand', dimmed: 0.2, shadow: 0.2, ...small(arms.far_hand) },
    lleg3: { joint: 'far_foot', dimmed: DIMMED, ...small(legs.far_foot) },
    lleg2: { joint: 'far_shin', dimmed: DIMMED, ...small(legs.far_shin) },
    lleg1: {
      joint: 'far_thigh',
      turn: lean_of(legs.FAR_HIP, legs.FAR_KNEE),
      dimmed: DIMMED,
      ...small(legs.far_thigh),
    },
    rleg3: { joint: 'near_foot', ...small(legs.near_foot) },
    rleg2: { joint: 'near_shin', turn: lean_of(legs.KNEE, legs.ANKLE), ...small(legs.near_shin) },
    rleg1: { joint: 'near_thigh', turn: lean_of(legs.HIP, legs.KNEE), ...small(legs.near_thigh) },
    tors: { joint: 'chest', ...small((layer) => torso(layer, 0)) },
    a1: { joint: 'chest', shadow: 0, ...small((layer) => torso(layer, 1)) },
    a2: { joint: 'chest', shadow: 0, ...small((layer) => torso(layer, 2)) },
    belt: { joint: 'hips', ...small(skirt) },
    head: {
      joint: 'head',
      shadow: 0.5,
      ...small((layer) => draw_within(layer, place(25, -197, 0.05, 0.41), () => head(layer))),
    },
    rarm1: { joint: 'near_upper_arm', ...small(arms.near_upper_arm) },
    rplecho: { joint: 'near_upper_arm', ...small((layer) => arms.shoulder_feathers(layer, '#b3c2d8')) },
    a20: {
      joint: 'near_upper_arm',
      shadow: 0,
      ...small((layer) => arms.shoulder_feathers(layer, '#f0c458')),
    },
    a10: { joint: 'near_upper_arm', ...small(arms.shoulder_cap) },
    rarm2: { joint: 'near_forearm', shadow: 0.25, ...small(arms.near_forearm) },
    weapon: { joint: 'near_hand', turn: SWORD_TURN, shadow: 0.2, ...small((layer) => sword(layer, 0)) },
    w1: { joint: 'near_hand', turn: SWORD_TURN, shadow: 0, ...small((layer) => sword(layer, 1)) },
    w2: { joint: 'near_hand', turn: SWORD_TURN, shadow: 0, ...small((layer) => sword(layer, 2)) },
    fire: { joint: 'blade', turn: SWORD_TURN, shadow: 0, ...small(flame) },
    rarm3: { joint: 'near_hand', turn: SWORD_TURN, shadow: 0.2, ...small(arms.near_hand) },
    magia: { at: HEART },
  },
  extra_pictures: {
    ...steps(45, 4, (step) => ({
      shown_by: 'fire',
      // Here SMALL is applied by hand, because this entry carries no `transform` as the parts do.
      // The four steps take the numbers 45 to 48.
      draw: (layer) => draw_within(layer, SMALL, () => sweep(layer, step)),
    })),
    ...steps(49, AURA_STEPS, (step) => ({
      shown_by: 'magia',
      room: [HEART[0] - 72, HEART[1] - 84, HEART[0] + 72, HEART[1] + 84],
      // The sparks' centres stay within 52 units sideways and 66 up or down of HEART, so the room
      // of 72 by 84 leaves a margin for their glow. The 27 pictures fill the numbers 49 to 75,
      // right up to the wings at 76. With a larger AURA_STEPS the later spreads would silently
      // replace the last aura pictures, so the numbers after it must move as well.
      draw: (layer) => aura(layer, HEART, step),
    })),
    // The wings get narrower as they turn away. The feathers of their arms get shorter and longer as they fold and
    // stretch.
    ...steps(76, 11, (_, share) => ({
      shown_by: 'rwing3',
      like: 'rwing3/wing',
      width: between(0.11, 1, share),
      height: 1,
    })),
    ...steps(87, 11, (_, share) => ({
      shown_by: 'lwing3',
      like: 'lwing3/wing',
      width: between(0.094, 1, share),
      height: 1,
    })),
    ...steps(98, 19, (_, share) => ({
      shown_by: 'rwing2',
      like: 'rwing2',
      width: 1,
      height: between(0.41, 1.3, share),
    })),
    ...steps(117, 23, (_, share) => ({
      shown_by: 'lwing2',
      like: 'lwing2',
      width: 1,
      height: between(0.3, 1.37, share),
    })),
  },
  motions,
  portrait: {
    faction: 'knight',
    centre: [24, -154],
    height: 100,
    without: [
      'weapon',
      'w1',
      'w2',
      'rarm3',
      'rarm2',
      'larm2',
      'larm3',
      'a1',
      'a2',
      'a20',
      'lwing1',
      'lwing2',
      'rwing1',
      'rwing2',
      'lwing3/o1',
      'lwing3/o2',
      'rwing3/o1',
      'rwing3/o2',
    ],
  },
};

/**
 * The task is built from the same object that is exported above, so what is made and what is
 * checked can't drift apart.
 */
export const tasks = [figure_task(figure)];
