// A dark elven warrior woman in a low lunge: a barbed sword trails behind her, a hooked blade reaches forward.
import type { Figure, FigurePart } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import type { Layer } from '../tools/painting.ts';
import { place } from '../tools/shapes.ts';
import * as arms from './maidenani/arms.ts';
import facts from './maidenani/facts.json' with { type: 'json' };
import { FLARE_STEPS, flare } from './maidenani/flare.ts';
import { face, mane } from './maidenani/head.ts';
import * as legs from './maidenani/legs.ts';
import { motions } from './maidenani/motions.ts';
import { FAR_FLARE, NEAR_FLARE, rig } from './maidenani/rig.ts';
import { corset, LEAN, scales, skirt, torso } from './maidenani/trunk.ts';
import { FAR_TURN, far_weapon, type Level, NEAR_TURN, near_weapon } from './maidenani/weapons.ts';

const HEAD = place(36, -152, 0.08, 0.35);
const degrees = (radians: number) => (radians * 180) / Math.PI;

const far = (dimmed: number, shadow: number, draw: (layer: Layer) => void): FigurePart => ({
  dimmed,
  dimmed_with: '#1c1444',
  shadow,
  draw,
});
/** One picture for each of the three levels of armament. Only the first is worn in the stance and throws a shadow. */
const by_level = (group: string, draw: (layer: Layer, level: Level) => void, style: FigurePart) =>
  Object.fromEntries(
    ([0, 1, 2] as const).map((level) => [
      `${group}/w${level}`,
      { ...style, shadow: level ? 0 : style.shadow, draw: (layer: Layer) => draw(layer, level) },
    ]),
  );

export const figure: Figure = {
  name: 'maidenani',
  facts: as_facts(facts),
  rig,
  room: [-150, -215, 150, 12],
  parts: {
    telo: { joint: 'hips' },
    lhand: { joint: 'far_upper_arm' },
    'lhand/uphand': far(0.2, 0.1, arms.far_upper_arm),
    'lhand/downhand': { joint: 'far_forearm' },
    'downhand/downhand': far(0.15, 0, arms.far_forearm),
    'lhand/downhand/weapon': { joint: 'far_blade', turn: degrees(FAR_TURN) },
    ...by_level('lhand/downhand/weapon', far_weapon, { dimmed: 0.06, dimmed_with: '#1c1444', shadow: 0 }),
    'lhand/downhand/weapon/flare': { at: FAR_FLARE, turn: degrees(FAR_TURN) + 90 },
    lleg: { joint: 'far_thigh' },
    'lleg/upleg': far(0.28, 0.35, legs.far_thigh),
    'lleg/downleg': { joint: 'far_shin' },
    'lleg/downleg/stup': { joint: 'far_foot', ...far(0.28, 0.35, legs.far_foot) },
    instance490: far(0.28, 0.35, legs.far_shin),
    ...by_level(
      'lleg/downleg/downleg2',
      legs.far_knee,
      far(0.28, 0.35, () => {}),
    ),
    head: { joint: 'head' },
    volos: { joint: 'mane', shadow: 0.35, transform: HEAD, draw: mane },
    lico: { shadow: 0.35, transform: HEAD, draw: face },
    instance491: { shadow: 0.35, transform: LEAN, draw: torso },
    ...by_level('subtelo', (layer, level) => (level ? scales(layer, level) : corset(layer)), {
      shadow: 0.2,
      transform: LEAN,
    }),
    rleg: { joint: 'near_thigh' },
    'rleg/upleg': { shadow: 0.35, draw: legs.near_thigh },
    'rleg/downleg': { joint: 'near_shin' },
    'rleg/downleg/stup': { joint: 'near_foot', shadow: 0.35, draw: legs.near_foot },
    instance492: { shadow: 0.35, draw: legs.near_shin },
    ...by_level('rleg/downleg/downleg2', legs.near_knee, { shadow: 0.35 }),
    bobo: { joint: 'skirt', shadow: 0.35, draw: skirt },
    rhand: { joint: 'near_upper_arm' },
    'rhand/uphand': { shadow: 0.35, draw: arms.near_upper_arm },
    'rhand/downhand': { joint: 'near_forearm' },
    'rhand/downhand/weapon': { joint: 'near_blade', turn: degrees(NEAR_TURN) },
    ...by_level('rhand/downhand/weapon', near_weapon, { shadow: 0.15 }),
    'rhand/downhand/weapon/flare': { at: NEAR_FLARE, turn: degrees(NEAR_TURN) + 90 },
    downhand2: { shadow: 0.2, draw: arms.near_forearm },
  },
  extra_pictures: Object.fromEntries(
    Array.from({ length: FLARE_STEPS }, (_, step) => [
      49 + step,
      { shown_by: 'rhand/downhand/weapon/flare', draw: flare(NEAR_FLARE, NEAR_TURN + Math.PI / 2, step) },
    ]),
  ),
  motions,
  portrait: { faction: 'dark_elf', centre: [42, -146], height: 74, without: ['lhand/downhand/weapon/w0'] },
};

export const tasks = [figure_task(figure)];
