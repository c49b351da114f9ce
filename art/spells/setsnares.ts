// A snare: it opens when it is laid, lies there, and snaps shut on the stack that steps into it.
import type { Sequence } from '../../src/engine/resources/animation_data.ts';
import type { Matrix, Point } from '../tools/shapes.ts';
import { iron_trap, sparks } from './painting/iron_trap.ts';
import { at, each, frame, HOLD, hidden, shown } from './shared/keys.ts';
import { ROOT, type SpellSprite, type SpritePicture, spell_tasks } from './shared/sprite.ts';

const MAGIA = 1;
const ALL = 2;
const CLOSED = 4;
const OPEN = 13;

/** Corner in the atlas, width and height of the pictures, from picture 4 on. */
const RECTANGLES: readonly (readonly [x: number, y: number, width: number, height: number])[] = [
  [745, 114, 28, 128],
  [246, 103, 56, 128],
  [103, 103, 80, 122],
  [332, 98, 103, 118],
  [689, 0, 125, 112],
  [511, 96, 147, 107],
  [172, 0, 160, 103],
  [0, 0, 172, 100],
  [332, 0, 179, 98],
  [511, 0, 178, 96],
  [0, 100, 103, 122],
  [435, 98, 66, 158],
  [183, 103, 63, 151],
  [658, 112, 50, 145],
  [814, 0, 42, 137],
  [708, 112, 29, 133],
  [829, 137, 28, 128],
  [773, 112, 28, 128],
  [302, 103, 28, 128],
  [801, 137, 28, 128],
];
/** The pictures in which the snapping jaws strike sparks. The sparks fly wider than the trap. */
const SPARKING = [15, 16];
const WIDER = 56;

/** Works out from the width of the trap how far its jaws have closed: 0 is open, 1 is shut. */
const bite_of = (width: number) => Math.acos(Math.min(1, Math.max(0, (width - 28) / 150))) / (Math.PI / 2);

function offset_of(picture: number, width: number, height: number): Point {
  if (picture === OPEN) return [-89.15, -20.05];
  // The foot of the trap stays in place. The open trap reaches a little closer to the viewer.
  const foot = 69.9 + (6 * (width - 28)) / 150;
  return [0.4 - width / 2, foot - height];
}

const pictures = new Map(
  RECTANGLES.map(([x, y, width, height], index): [number, SpritePicture] => {
    const number = index + CLOSED;
    return [
      number,
      {
        at: [x, y],
        offset: offset_of(number, width, height),
        size: [width, height],
        painted_at: [54.4, 54.4],
        draw: (layer) => {
          const sparking = SPARKING.includes(number);
          iron_trap(layer, bite_of(width + (sparking ? WIDER : 0)));
          if (sparking) sparks(layer);
        },
        fills: true,
      },
    ];
  }),
);

const LYING: Matrix = at(0, 0, 0.8);
const PLACE: Matrix = at(0, -91.2, 1.7);
const trap = (picture?: number) => shown(MAGIA, PLACE, picture && 100, picture);
const holds = (count: number) => each(count, () => HOLD);

/** Frames of a larger trap, without pictures from the 24th on. The battle never plays their sequences. */
const unseen = (first: number, last: number) =>
  each(last - first + 1, (number) => frame([shown(MAGIA, at(0, 0, 2.5), 100, first + number - 1)]));

const magic: Sequence = [
  0,
  frame([shown(ALL, LYING, 100), trap(CLOSED)], { sound: 'magic/trap_reload' }),
  ...each(9, (number) => frame([trap(CLOSED + number)])),
  ...holds(6),
];

const cast: Sequence = [
  0,
  frame([shown(ALL, LYING, 100), trap(OPEN)]),
  ...holds(9),
  frame([trap(11)], { sound: 'magic/trap_hit' }),
  ...each(6, (number) => frame([trap(OPEN + number)])),
  frame([trap(CLOSED)]),
  HOLD,
  ...each(4, (number) => frame([trap(19 + number)])),
  frame([trap()]),
  ...holds(11),
  frame([ALL, MAGIA].map(hidden)),
];

const sprite: SpellSprite = {
  name: 'setsnares',
  parts: [
    { name: 'magia', parent: ALL, scale: [170, 170], rest: PLACE, offset: [0, 0] },
    { name: 'all', parent: 3, scale: [80, 80], rest: LYING, offset: [0, 0] },
    ROOT,
  ],
  order: [3, 2, 1],
  pictures,
  count: 23,
  atlas: [857, 266],
  sequences: {
    die: [0, ...unseen(79, 90), HOLD],
    cast4: [0, ...unseen(60, 78)],
    cast3: [0, ...unseen(41, 59)],
    cast2: [0, ...unseen(22, 40)],
    cast1: [0, ...unseen(3, 21)],
    cast,
    magic,
  },
};

export const tasks = spell_tasks(sprite);
