// The zombie peasant: stooping in his smock, with a pitchfork, one boot and his flies.
import type { Figure } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within } from '../tools/painting.ts';
import * as armour from './zombieani/armour.ts';
import * as arms from './zombieani/arms.ts';
import * as body from './zombieani/body.ts';
import facts from './zombieani/facts.json' with { type: 'json' };
import { flies } from './zombieani/flies.ts';
import * as head from './zombieani/head.ts';
import { motions } from './zombieani/motions.ts';
import { rig } from './zombieani/rig.ts';

const DIMMED = 0.33;
const model = as_facts(facts);

/** Paints the swarm for one of its pictures, whose sizes come from the facts. */
function swarm(picture: number, time: number) {
  const [, , left, top, , , , width, height] = model.atlas.rows[picture] as number[];
  return flies({ area: [left + 1, top + 1, width - 2, height - 2], time });
}

export const figure: Figure = {
  name: 'zombieani',
  facts: model,
  rig,
  room: [-110, -200, 130, 14],
  parts: {
    telo: { joint: 'body' },
    muhi: { shadow: 0, draw: swarm(27, 0) },
    lhand: { joint: 'far_arm', turn: -14.9 },
    luphand: { turn: -34, dimmed: DIMMED, draw: arms.far_upper_arm },
    ldownhand: { joint: 'far_forearm', turn: -94, dimmed: DIMMED, draw: arms.far_forearm },
    lleg: { joint: 'far_leg', turn: -15 },
    'lleg/upleg': { turn: 0, dimmed: DIMMED, draw: body.far_thigh },
    'lleg/downleg': { joint: 'far_shin', turn: 0, dimmed: DIMMED, draw: body.far_shin },
    rleg: { joint: 'near_leg', turn: 6.8 },
    'rleg/upleg': { turn: 0, draw: body.near_thigh },
    'rleg/downleg': { joint: 'near_shin', turn: 21, draw: body.near_shin },
    puzo: { turn: 8.6, transform: body.STOOP, draw: body.trunk },
    'subtelo/w1': { transform: body.STOOP, draw: armour.barrel },
    'subtelo/w2': { transform: body.STOOP, draw: armour.harness },
    head: {
      joint: 'head',
      turn: 9.5,
      shadow: 0.5,
      draw: (layer) => draw_within(layer, head.PLACE, () => head.head(layer)),
    },
    rhand: { joint: 'near_arm', turn: 0 },
    ruphand: { draw: arms.near_upper_arm },
    rdownhand: { joint: 'near_forearm' },
    rdownhand2: { at: arms.BRACER_AT },
    koks: { turn: -69, shadow: 0.3, draw: arms.near_forearm },
    'rdownhand2/w1': { draw: arms.rusty_bracer },
    'rdownhand2/w2': { draw: arms.spiked_bracer },
    weapon: { joint: 'near_hand', at: arms.GRIP_AT, turn: arms.GRIP_TURN },
    w0: { turn: arms.FORK_LEAN, shadow: 0.2, draw: arms.pitchfork },
    'weapon/w1': { turn: arms.FORK_LEAN, draw: arms.war_fork },
    'weapon/w2': { turn: arms.FORK_LEAN, draw: arms.trident },
    ruka: { turn: arms.FORK_LEAN, shadow: 0.3, draw: arms.near_hand },
  },
  extra_pictures: Object.fromEntries(
    Array.from({ length: 30 }, (_, index) => [
      31 + index,
      { shown_by: 'muhi', draw: swarm(31 + index, (index + 1) / 31) },
    ]),
  ),
  motions,
  portrait: { faction: 'necromancer', centre: [37, -143.5], height: 46 },
};

export const tasks = [figure_task(figure, 'first')];
