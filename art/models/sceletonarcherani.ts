// The skeleton bowman: tall, narrow and stooping under a hood, with a bow as long as himself.
import type { Figure } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within, type Layer } from '../tools/painting.ts';
import * as arms from './sceletonarcherani/arms.ts';
import * as body from './sceletonarcherani/body.ts';
import * as bow from './sceletonarcherani/bow.ts';
import facts from './sceletonarcherani/facts.json' with { type: 'json' };
import * as head from './sceletonarcherani/head.ts';
import { motions } from './sceletonarcherani/motions.ts';
import { rig } from './sceletonarcherani/rig.ts';

const DIMMED = 0.32;
const degrees = (radians: number) => (radians * 180) / Math.PI;
const on_head = (draw: (layer: Layer) => void) => (layer: Layer) =>
  draw_within(layer, head.PLACE, () => draw(layer));
/** The bow lies from corner to corner in its picture. */
const BOW_PICTURE = { at: bow.NOCK, turn: bow.BOW_LEAN - 41 };

export const figure: Figure = {
  name: 'sceletonarcherani',
  facts: as_facts(facts),
  rig,
  room: [-90, -200, 110, 14],
  parts: {
    telo: { joint: 'hips' },
    lhand: { joint: 'far_upper_arm' },
    'lhand/downhand': { joint: 'far_forearm', turn: bow.BOW_LEAN - 1.3 },
    bow: { at: bow.NOCK },
    'bow/w0': { ...BOW_PICTURE, dimmed: 0.1, shadow: 0, draw: bow.old_bow },
    'bow/w1': { ...BOW_PICTURE, dimmed: 0.1, draw: bow.horn_bow },
    'bow/w2': { ...BOW_PICTURE, dimmed: 0.1, draw: bow.bone_bow },
    struna1: {
      joint: 'lower_string',
      at: bow.LOWER_STRING_AT,
      turn: bow.BOW_LEAN,
      shadow: 0,
      draw: bow.lower_string,
    },
    struna2: { joint: 'upper_string', at: bow.UPPER_STRING_AT, shadow: 0, draw: bow.upper_string },
    'lhand/uphand': { turn: -20, dimmed: DIMMED, shadow: 0.2, draw: arms.far_upper_arm },
    lleg: { joint: 'far_leg' },
    'lleg/upleg': { turn: degrees(body.FAR_THIGH_LEAN) - 90, dimmed: DIMMED, draw: body.far_thigh },
    'lleg/downleg': { joint: 'far_shin', turn: degrees(body.FAR_SHIN_LEAN) },
    'lleg/downleg/n': { dimmed: DIMMED, draw: body.far_shin },
    'lleg/downleg/w2': { at: [-17.4, -40.2], dimmed: DIMMED, draw: body.far_fine_gaiter },
    rleg: { joint: 'near_leg' },
    'rleg/upleg': { turn: degrees(body.THIGH_LEAN), draw: body.near_thigh },
    'rleg/downleg': { joint: 'near_shin', turn: degrees(body.SHIN_LEAN) },
    'rleg/downleg/n': { draw: body.near_shin },
    'downleg/w1': { draw: body.near_gaiter },
    'rleg/downleg/w2': { draw: body.near_fine_gaiter },
    subtelo: { turn: 12, draw: body.trunk },
    head: { joint: 'head' },
    ch: { shadow: 0.5, draw: on_head(head.head) },
    'head/w0': { shadow: 0.3, draw: on_head(head.hood) },
    'head/w1': { draw: on_head(head.iron_hood) },
    'head/w2': { draw: on_head(head.crow_hood) },
    'telo/arrow': { joint: 'arrow', at: bow.ARROW_TIP, turn: bow.ARROW_LEAN, draw: bow.arrow },
    rhand: { joint: 'near_upper_arm' },
    'rhand/uphand': { draw: arms.near_upper_arm },
    'rhand/w1': { draw: arms.shoulder_cap },
    'rhand/w2': { draw: arms.brass_cap },
    'rhand/downhand': { joint: 'near_forearm' },
    rdownhand: { turn: -57, draw: arms.near_forearm },
    weapon: { joint: 'near_hand' },
    kist: { shadow: 0.2, draw: arms.near_hand },
    knife: { turn: -36, draw: arms.held_knife },
  },
  motions,
  portrait: { faction: 'necromancer', centre: [21, -141], height: 52 },
};

export const tasks = [figure_task(figure, 'first')];
