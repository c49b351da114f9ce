// The giant scorpion: dark shell, amber legs, burning claws, and a sting that glows.
import type { Figure, FigurePart } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import type { Layer } from '../tools/painting.ts';
import * as armour from './scorpupani/armour.ts';
import * as arms from './scorpupani/arms.ts';
import facts from './scorpupani/facts.json' with { type: 'json' };
import { shin, thigh } from './scorpupani/legs.ts';
import { motions } from './scorpupani/motions.ts';
import { LEGS, rig } from './scorpupani/rig.ts';
import { sting, tail_ring } from './scorpupani/tail.ts';
import { abdomen, thorax } from './scorpupani/trunk.ts';
import { lean_of } from './shared/limbs.ts';

/** Dims a far part with violet: blue over amber would turn olive. */
const far = (dimmed: number, draw: (layer: Layer) => void): FigurePart => ({
  dimmed,
  dimmed_with: '#2a1434',
  shadow: 0.2,
  draw,
});

const legs = Object.entries(LEGS).flatMap(([number, leg]): [string, FigurePart][] => {
  const is_far = Number(number) > 4;
  const part = (draw: (layer: Layer) => void) => (is_far ? { ...far(0.45, draw), shadow: 0 } : { draw });
  return [
    [
      `lap${number}a`,
      { joint: `hip${number}`, turn: lean_of(leg.hip, leg.knee), ...part((layer) => thigh(layer, leg)) },
    ],
    [
      `lap${number}b`,
      { joint: `knee${number}`, turn: lean_of(leg.knee, leg.foot), ...part((layer) => shin(layer, leg)) },
    ],
  ];
});

export const figure: Figure = {
  name: 'scorpupani',
  facts: as_facts(facts),
  rig,
  room: [-110, -155, 170, 30],
  parts: {
    ...Object.fromEntries(legs),
    larm3: { joint: 'far_claw', ...far(0.2, arms.far_claw) },
    larm2: { joint: 'far_forearm', ...far(0.2, arms.far_forearm) },
    lo1: { joint: 'far_forearm', ...far(0.15, (layer) => armour.far_plate(layer, 1)) },
    lo2: { joint: 'far_forearm', ...far(0.15, (layer) => armour.far_plate(layer, 2)) },
    larm1: { joint: 'far_arm', ...far(0.2, arms.far_arm) },
    ...Object.fromEntries(
      [0, 1, 2, 3, 4].map((index) => [
        `tail${index + 1}`,
        { joint: `tail${index + 1}`, draw: tail_ring(index) },
      ]),
    ),
    zhalo: { joint: 'tail6', draw: sting },
    w1: { joint: 'tail6', draw: (layer) => armour.sting_cap(layer, 1) },
    w2: { joint: 'tail6', draw: (layer) => armour.sting_cap(layer, 2) },
    puzo: { joint: 'trunk', at: [3.2, -32.6], draw: abdomen },
    tors: { joint: 'trunk', draw: thorax },
    a1: { joint: 'trunk', draw: (layer) => armour.back_plate(layer, 1) },
    a2: { joint: 'trunk', draw: (layer) => armour.back_plate(layer, 2) },
    rarm1: { joint: 'near_arm', draw: arms.near_arm },
    rarm3: { joint: 'near_claw', draw: arms.near_claw },
    rarm2: { joint: 'near_forearm', draw: arms.near_forearm },
    ro1: { joint: 'near_forearm', draw: (layer) => armour.near_plate(layer, 1) },
    ro2: { joint: 'near_forearm', draw: (layer) => armour.near_plate(layer, 2) },
  },
  motions,
  portrait: {
    faction: 'pharaoh',
    centre: [63, -40],
    height: 62,
    without: ['rarm1', 'rarm2', 'rarm3', 'w1', 'w2', 'a1', 'a2', 'lo1', 'lo2', 'ro1', 'ro2'],
  },
};

export const tasks = [figure_task(figure)];
