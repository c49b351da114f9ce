// The dwarf guard: as broad as a door, between a shield with an ancestor's face and an axe as tall as he is.
import type { Figure } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { draw_within, type Layer } from '../tools/painting.ts';
import { combine, type Matrix, place } from '../tools/shapes.ts';
import * as arms from './shieldguardani/arms.ts';
import facts from './shieldguardani/facts.json' with { type: 'json' };
import * as gear from './shieldguardani/gear.ts';
import { head } from './shieldguardani/head.ts';
import { motions } from './shieldguardani/motions.ts';
import { AXE_LEAN, FIST, rig, SMALL } from './shieldguardani/rig.ts';
import * as body from './shieldguardani/trunk.ts';

const in_hand = (draw: (layer: Layer) => void) => (layer: Layer) =>
  draw_within(layer, place(...FIST, AXE_LEAN), () => draw(layer));
/** Degrees by which the picture of the axe is turned: it lies along the shaft, from the pommel to the blades. */
const AXE_TURN = (AXE_LEAN * 180) / Math.PI - 90;

/** Two pictures have to be smaller still. They shrink towards the shoulder. */
const SHORT_ARM: Matrix = combine(SMALL, [0.86, 0, 0, 0.86, 5.6, -14.4]);
const SHOULDER: Matrix = combine(SMALL, [0.9, 0, 0, 0.89, -3, -12]);

export const figure: Figure = {
  name: 'shieldguardani',
  facts: as_facts(facts),
  rig,
  room: [-140, -205, 110, 12],
  parts: {
    telo: { joint: 'body' },
    lleg: { joint: 'far_boot', dimmed: 0.3, shadow: 0, transform: SMALL, draw: body.far_boot },
    rleg: { joint: 'near_boot', shadow: 0.2, transform: SMALL, draw: body.near_boot },
    lhand: { joint: 'far_arm' },
    'lhand/uphand': { dimmed: 0.2, shadow: 0.2, transform: SHORT_ARM, draw: arms.far_upper_arm },
    'lhand/downhand': { joint: 'far_forearm' },
    'lhand/downhand/downhand': { dimmed: 0.2, shadow: 0, transform: SMALL, draw: arms.far_forearm },
    shield: {
      joint: 'shield',
      at: [51.6, -66.3],
      shadow: 0.3,
      transform: SMALL,
      draw: (layer) => draw_within(layer, [0.61, 0.05, -0.07, 0.93, 73, -72], () => gear.shield(layer)),
    },
    puzo: { shadow: 0.4, transform: SMALL, draw: body.trunk },
    'subtelo/w1': { transform: SMALL, draw: (layer) => body.golden_plate(layer, 1) },
    'subtelo/w2': { transform: SMALL, draw: (layer) => body.golden_plate(layer, 2) },
    head: {
      joint: 'head',
      shadow: 0.42,
      transform: SMALL,
      draw: (layer) => draw_within(layer, place(8, -139, 0.03, 0.383), () => head(layer)),
    },
    rhand: { joint: 'near_arm' },
    'rhand/uphand': { shadow: 0.3, transform: SMALL, draw: arms.near_upper_arm },
    'rhand/downhand': { joint: 'near_forearm' },
    'downhand/kist': { joint: 'fist' },
    weapon: { at: [FIST[0] + gear.AXE_ORIGIN[0], FIST[1] + gear.AXE_ORIGIN[1]], turn: AXE_TURN },
    w0: { shadow: 0.2, draw: in_hand((layer) => gear.axe(layer, 0)) },
    'weapon/w1': { draw: in_hand((layer) => gear.axe(layer, 1)) },
    'weapon/w2': { draw: in_hand((layer) => gear.axe(layer, 2)) },
    'kist/kist': { shadow: 0.1, draw: in_hand(gear.hand) },
    'rhand/downhand/downhand': { turn: 40, shadow: 0.2, transform: SMALL, draw: arms.near_forearm },
    plecho: { joint: 'shoulder', shadow: 0.35, transform: SHOULDER, draw: arms.shoulder_plates },
  },
  motions,
  portrait: {
    faction: 'dwarf',
    centre: [13, -118],
    height: 74,
    without: ['w0', 'kist/kist', 'rhand/downhand/downhand', 'shield'],
  },
};

export const tasks = [figure_task(figure)];
