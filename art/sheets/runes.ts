// The rune that shows for a moment above the stack that uses it: ten stones, each with a sequence of its own.

import type { Sequence } from '../../src/engine/resources/animation_data.ts';
import { at, each, frame, hidden, shown } from '../spells/shared/keys.ts';
import { between } from '../spells/shared/light.ts';
import { landing, way } from '../spells/shared/pace.ts';
import { ROOT, spell_tasks } from '../spells/shared/sprite.ts';
import { rune_stone } from './painting/rune_stones.ts';

const COUNT = 10;
const ALL = COUNT + 1;
const FRAMES = 24;
const HALF = 34;
const ABOVE_HEAD = -72; // measured from the place that the battle gives all badges

/** Returns the record of a stone in one frame: the stone pops up, stands, and fades while it rises. */
function badge(stone: number, number: number): number[] {
  const size = 0.4 + 0.6 * landing(way(number, 1, 5)) + 0.12 * between(1 - Math.abs(number - 5) / 2);
  const gone = way(number, FRAMES - 6, FRAMES);
  return shown(stone, at(0, ABOVE_HEAD - 26 * gone, size), Math.round(100 * (1 - gone)));
}

function sequence(stone: number): Sequence {
  const others = each(COUNT, (part) => part).filter((part) => part !== stone);
  return [
    0,
    frame([...others.map(hidden), badge(stone, 1), shown(ALL, at(0, 0, 2.5), 100)]),
    ...each(FRAMES - 2, (number) => frame([badge(stone, number + 1)])),
    frame([hidden(stone), hidden(ALL)]),
  ];
}

export const tasks = spell_tasks({
  name: 'runes',
  parts: [
    ...each(COUNT, (stone) => ({ name: `rune${stone}`, parent: ALL, rest: at(0, 0) })),
    { name: 'all', parent: ALL + 1, scale: [250, 250], rest: at(0, 0, 2.5) },
    ROOT,
  ],
  order: [ALL + 1, ALL, ...each(COUNT, (stone) => stone)],
  // The tenth stone is rune 0.
  pictures: new Map(
    each(COUNT, (stone) => [
      stone,
      {
        offset: [-HALF, -HALF],
        size: [2 * HALF, 2 * HALF],
        painted_at: [100, 100],
        draw: rune_stone(stone % COUNT),
      },
    ]),
  ),
  count: COUNT,
  sequences: Object.fromEntries(each(COUNT, (stone) => [`rune${stone}`, sequence(stone)])),
});
