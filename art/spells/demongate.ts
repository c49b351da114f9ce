// The gate in which a summoned demon waits: it tears open, burns, and closes.
import type { Sequence } from '../../src/engine/resources/animation_data.ts';
import { draw_within } from '../tools/painting.ts';
import type { Matrix } from '../tools/shapes.ts';
import { fire_gate } from './painting/fire_gate.ts';
import { at, each, frame, HOLD, shown } from './shared/keys.ts';
import { apart } from './shared/light.ts';
import { ROOT, type SpellSprite, type SpritePicture, spell_tasks } from './shared/sprite.ts';

const ALL = 1;
const OPEN = 13;
/** Width and height from picture 3 on: ten pictures while the gate opens, the open gate, six while it closes. */
const SIZES = [
  [165, 95],
  [165, 95],
  [165, 96],
  [166, 97],
  [166, 98],
  [166, 100],
  [167, 101],
  [167, 103],
  [167, 105],
  [168, 107],
  [168, 109],
  [167, 105],
  [165, 101],
  [162, 98],
  [159, 95],
  [156, 92],
  [152, 89],
] as const;

/** The battle squeezes the gate flat, so it is painted higher to make up for that. */
const PRESSED: Matrix = [1 / 0.95, 0, 0, 1 / 0.6, 0, 0];

/** How far the gate is open in a picture, from 0 to 1. */
const openness = (picture: number) => (picture <= OPEN ? (picture - 2) / 11 : 1 - (picture - OPEN) / 7);

/**
 * The order of the pictures in the atlas, all in one column: the open gate on top, then the closing gate, then the
 * opening one backwards.
 */
const COLUMN = [OPEN, ...each(6, (step) => OPEN + step), ...each(10, (step) => OPEN - step)];

const pictures = new Map<number, SpritePicture>();
let top = 0;
for (const number of COLUMN) {
  const [width, height] = SIZES[number - 3];
  const open = openness(number);
  pictures.set(number, {
    at: [0, top],
    offset: [number === OPEN ? -83.85 : -width / 2 - 0.15, -44.55 - 0.7 * (height - 89)],
    size: [width, height],
    painted_at: [120, 120],
    draw: (layer) =>
      apart(layer, { opacity: Math.min(1, open * 2.2) }, (own) =>
        draw_within(own, PRESSED, () => fire_gate(own, 0.3 + 0.7 * open, open ** 1.5, number)),
      ),
    fills: true,
  });
  top += height;
}

const gate = (picture: number) => frame([shown(ALL, at(0, 0, 3), 100, picture)]);
const STANDING: Sequence = [0, gate(OPEN)];

const sprite: SpellSprite = {
  name: 'demongate',
  parts: [{ name: 'all', parent: 2, visible: 1, scale: [300, 300], rest: at(0, 0, 3), offset: [0, 0] }, ROOT],
  order: [2, 1],
  pictures,
  count: 19,
  atlas: [168, top],
  sequences: {
    die: [0, ...each(7, (step) => gate(OPEN - 1 + step)), HOLD],
    back: STANDING,
    free2: STANDING,
    free1: STANDING,
    stopwalk: STANDING,
    walk: [0],
    shoot2: STANDING,
    shoot: STANDING,
    cast2: STANDING,
    cast: [0, ...each(11, (step) => gate(step + 2))],
    attack2: [0],
    attack: [0],
  },
};

export const tasks = spell_tasks(sprite);
