// Stone spikes: rock bursts out of the ground, stands for a moment and sinks back.
import type { Matrix, Point } from '../tools/shapes.ts';
import { first_point, rock_breaks_out } from './painting/rock.ts';
import { at, each, frame, HOLD, hidden, shown } from './shared/keys.ts';
import { ROOT, type SpellSprite, type SpritePicture, spell_tasks } from './shared/sprite.ts';

const SPIKE = 1;
const ALL = 4;
/** The number of an empty picture, one pixel in size, that stands for the rock while it is in the ground. */
const NOTHING = 6;
const GROUND: Matrix = at(-4.8, 96.4);
/** Height of the rock's foot, measured from the origin of its part. */
const FOOT = -19.6;

/** Width and height of the rock from picture 7 on: five steps up, one at full height, nine down. */
const SIZES: readonly Point[] = [
  [6, 36],
  [11, 36],
  [20, 66],
  [87, 107],
  [110, 162],
  [110, 162],
  [110, 146],
  [105, 130],
  [92, 114],
  [73, 98],
  [36, 81],
  [19, 65],
  [15, 49],
  [11, 36],
  [6, 36],
];
const STANDS = 5;

const pictures = new Map<number, SpritePicture>([
  [NOTHING, { offset: [77.8, -55.6], size: [1, 1], at: [197, 415], painted_at: [40, 40], draw: () => {} }],
  ...SIZES.map(([width, height], step): [number, SpritePicture] => {
    const powder = step < STANDS ? 0.55 : 0.5 - (step - STANDS) * 0.1;
    const clods = [0, 0, 0, 10, 14, 9][step] ?? 0;
    return [
      step + 7,
      {
        offset: [step === 4 ? -54.2 : 0.8 - width / 2, FOOT - height],
        size: [width, height],
        at: step === 4 ? [110, 0] : undefined,
        painted_at: [40, 40],
        draw: (layer) =>
          width < 40 ? first_point(layer, height) : rock_breaks_out(layer, height / 162, powder, clods),
        fills: true,
      },
    ];
  }),
]);

/** The spike inside the rock moves as well, though it is never visible. */
const RISING = [633.8, 580.2, 504.4, 401.2, 264.5];
const inside = (number: number) =>
  shown(SPIKE, at(-2.5, number < 12 ? (RISING[number - 1] ?? 264) : 304.1 + 40.6 * (number - 12)), 100);
const rock = (picture: number) => shown(ALL, GROUND, 100, picture);

function magic_frame(number: number) {
  if (number === 22) return frame([4, 3, 1, 2].map(hidden));
  if (number === 21) return frame([rock(NOTHING), inside(21)]);
  const picture = number < 6 ? number + 6 : Math.max(number, 11) + (number < 12 ? 0 : 1);
  const events = { 1: { sound: 'magic/stonespikes' }, 6: { attacker: 1 } }[number];
  return frame([rock(number > 6 && number < 12 ? 12 : picture), inside(number)], events);
}

const sprite: SpellSprite = {
  name: 'stonespikes',
  parts: [
    { name: 'spike', parent: 3, visible: 1, rest: at(-2.5, 669.5), offset: [-54, -69.05] },
    { name: 'instance1', parent: 3, visible: 1, rest: at(-165.6, -171.5), offset: [143, 143] },
    { name: 'spike1', parent: ALL, visible: 1, rest: at(2.6, -325) },
    { name: 'all', parent: 5, visible: 1, rest: GROUND, curframe: NOTHING },
    ROOT,
  ],
  order: [5, 4, 3, 1, 2],
  pictures,
  count: 21,
  atlas: [220, 520],
  sequences: {
    cast: [0, frame([4, 3, 1, 2].map(hidden)), HOLD],
    magic: [0, ...each(22, magic_frame)],
  },
};

export const tasks = spell_tasks(sprite);
