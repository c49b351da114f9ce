// Fireball: a burning ball flies from the caster, bursts on the ground and sets nine cells alight.
import {
  blast_rays,
  burnt_ground,
  cell_fire,
  ember,
  fire_dome,
  flying_fire,
  soot,
} from './painting/fire_burst.ts';
import { type Drawing, type FilmPart, film_sprite } from './shared/film.ts';
import { smooth } from './shared/light.ts';
import { spell_tasks } from './shared/sprite.ts';

const HIT = 21;
/** Distance in pixels from the middle of a cell to the next one beside it, and to the next one towards the viewer. */
const CELL = [163, 70] as const;

const BALL = [0, 1].map((beat): Drawing => {
  return { room: [-200, -52, 52, 52], detail: 0.6, draw: (layer) => flying_fire(layer, beat) };
});

interface Burst {
  drawing: Drawing;
  /** Frames after the hit. */
  from: number;
  size: number;
  grows: number;
}
/** A white-hot bud, the burst, its full size, and a crown that cools. */
const BURSTS = (
  [
    [
      { room: [-108, -130, 108, 22], detail: 0.5 },
      { from: 0, size: 1.15, grows: 0.18 },
    ],
    [
      { room: [-172, -208, 172, 30], detail: 0.5 },
      { from: 2, size: 1.02, grows: 0.07 },
    ],
    [
      { room: [-214, -256, 214, 34], detail: 0.38 },
      { from: 5, size: 0.98, grows: 0.028 },
    ],
    [
      { room: [-198, -196, 198, 38], detail: 0.38 },
      { from: 10, size: 1.02, grows: 0.014 },
    ],
  ] as const
).map(([sheet, burst], age): Burst => {
  return { ...burst, drawing: { ...sheet, draw: (layer) => fire_dome(layer, age) } };
});

const dome: FilmPart = {
  name: 'dome',
  pose(frame) {
    const age = frame - HIT;
    const burst = BURSTS.findLast(({ from }) => age >= from);
    return (
      burst && {
        drawing: burst.drawing,
        y: -Math.max(0, age - 9) * 2.4,
        width: burst.size + burst.grows * (age - burst.from),
        alpha: 100 * (1 - smooth(12, 20, age)),
      }
    );
  },
};

const FIRES = [132, 140, 128].map((high, beat): Drawing => {
  return { room: [-56, -high, 56, 26], detail: 0.5, draw: (layer) => cell_fire(layer, beat) };
});

/**
 * The fire on one of the nine cells. It catches on the four cells next to the target first, then on the corners, and
 * last in the middle, under the burst.
 */
function burning(row: number, column: number): FilmPart {
  const index = (row + 1) * 3 + column + 1;
  const catches = HIT + (row || column ? 4 : 9) + (row && column ? 2 : 0);
  const breadth = 0.92 + row * 0.04 + ((index * 5) % 7) * 0.03;
  return {
    name: `fire${index + 1}`,
    pose(frame) {
      const age = frame - catches;
      const size = smooth(-1, 3, age) * (1 - smooth(12, 19, age + (index % 3)));
      if (age < 0 || size < 0.04) return undefined;
      return {
        drawing: FIRES[(Math.floor((frame - HIT) / 3) + index) % 3],
        x: column * CELL[0] * (1 + row * 0.03),
        y: row * CELL[1] + 14,
        width: (0.7 + 0.3 * size) * breadth * (index % 2 ? -1 : 1),
        height: size * 0.76 * breadth,
      };
    },
  };
}

const EMBER: Drawing = { room: [-9, -9, 9, 20], detail: 0.6, draw: ember };
const EMBERS = [
  [-9, -19],
  [7, -22],
  [13, -15],
  [-14, -13],
  [2, -25],
  [-4, -15],
];
/** An ember that is thrown out of the burst and falls in an arc. */
const thrown = ([speed_x, speed_y]: readonly number[], index: number): FilmPart => ({
  name: `ember${index + 1}`,
  drawing: EMBER,
  pose(frame) {
    const time = frame - HIT - 6 - (index % 3);
    if (time < 0 || time > 17) return undefined;
    return {
      x: speed_x * (time + 3),
      y: -70 + speed_y * (time + 3) + 1.35 * time * time,
      turn: (Math.atan2(speed_y + 2.7 * time, speed_x) * 180) / Math.PI + 90,
      width: 1.9 - time * 0.06,
    };
  },
});

const SOOT: Drawing = { room: [-66, -104, 66, 14], detail: 0.45, draw: soot };
const rising = (name: string, begins: number, x: number, width: number): FilmPart => ({
  name,
  drawing: SOOT,
  pose(frame) {
    const time = frame - HIT - begins;
    if (time < 0) return undefined;
    return {
      x: x * (1 + time * 0.02),
      y: -78 - time * 7,
      width: width * (0.75 + time * 0.045),
      alpha: 95 * smooth(-1, 3, time) * (1 - smooth(7, 16, time)),
    };
  },
});

const sprite = film_sprite({
  name: 'fireball',
  frames: 50,
  hit: HIT,
  flying: [
    {
      name: 'ball',
      pose: (frame) => (frame < HIT ? { drawing: BALL[Math.floor(frame / 2) % 2] } : undefined),
    },
  ],
  parts: [
    ...EMBERS.map(thrown),
    rising('soot1', 12, -58, 1.2),
    rising('soot2', 14, 52, -1.1),
    rising('soot3', 10, 0, 1.4),
    ...[-1, 0, 1].map((column) => burning(1, column)),
    burning(0, 0),
    dome,
    ...[-1, 1].map((column) => burning(0, column)),
    ...[-1, 0, 1].map((column) => burning(-1, column)),
    {
      name: 'rays',
      drawing: { room: [-250, -140, 250, 90], detail: 0.4, draw: blast_rays },
      pose(frame) {
        const age = frame - HIT;
        if (age < 0) return undefined;
        return { width: 0.5 + 0.55 * smooth(-1, 4, age), alpha: 100 * (1 - smooth(3, 8, age)) };
      },
    },
    {
      name: 'ground',
      drawing: { room: [-246, -110, 246, 110], detail: 0.32, draw: burnt_ground },
      pose(frame) {
        const age = frame - HIT;
        if (age < 2) return undefined;
        return { width: 0.7 + 0.3 * smooth(1, 6, age), alpha: 100 * (1 - smooth(19, 28, age)) };
      },
    },
  ],
});

export const tasks = spell_tasks(sprite);
