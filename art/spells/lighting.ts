// Lightning: a thunderhead gathers over the target, and a stroke falls out of it and tears a star into the ground.
import {
  belly_light,
  ground_star,
  leader,
  scorch,
  smoke,
  spark,
  thunderbolt,
  thunderhead,
} from './painting/thunderbolt.ts';
import { type Drawing, type FilmPart, film_sprite, type Pose } from './shared/film.ts';
import { smooth } from './shared/light.ts';
import { spell_tasks } from './shared/sprite.ts';

const HIT = 7;
const CLOUD = -264;

const LEADER: Drawing = { room: [-92, -380, 48, -112], detail: 0.5, draw: leader };
const BOLT: Drawing = { room: [-96, -384, 98, 16], detail: 0.62, draw: thunderbolt };

/** The stroke, frame by frame: it feels its way down, strikes, strikes again mirrored, and thins out. */
const STROKES: Record<number, Pose> = {
  5: { drawing: LEADER, width: 0.9, alpha: 85 },
  6: { drawing: LEADER, y: 26, width: 1.2 },
  7: { drawing: BOLT, width: 1.25 },
  8: { drawing: BOLT, width: 1 },
  10: { drawing: BOLT, width: -1 },
  11: { drawing: BOLT, width: -0.6, alpha: 85 },
};
/** The distance from the ground to the cloud, as a share of the painted stroke's height. */
const LENGTH = 0.88;

/** How brightly the belly of the cloud flares with the strokes, in percent, from the third frame on. */
const FLARES = [60, 20, 80, 100, 100, 90, 20, 100, 70, 35, 15];

/** Size and opacity of the star on the ground from the hit on. */
const STAR = [
  [0.62, 100],
  [1.1, 100],
  [1.04, 92],
  [0.94, 76],
  [0.83, 52],
  [0.62, 26],
];

const SPARK: Drawing = { room: [-44, -25, 45, 22], detail: 0.8, draw: spark };
type Leap = readonly [x: number, y: number, turn: number, width: number];
/** A spark that jumps over the armour of the target. */
const crawling = (name: string, begins: number, leaps: readonly Leap[]): FilmPart => ({
  name,
  drawing: SPARK,
  pose(frame) {
    const leap = leaps[frame - begins];
    return leap && { x: leap[0], y: leap[1], turn: leap[2], width: leap[3] };
  },
});

const SMOKE: Drawing = { room: [-34, -66, 34, 8], detail: 0.5, draw: smoke };
const wisp = (name: string, side: 1 | -1, begins: number, rises: number): FilmPart => ({
  name,
  drawing: SMOKE,
  pose(frame) {
    const age = frame - HIT;
    if (age < begins) return undefined;
    return {
      x: side * (28 + age),
      y: -11 - age * rises,
      width: -side * (0.48 + age * 0.065),
      alpha: 98 - age * 7.2,
    };
  },
});

const sprite = film_sprite({
  name: 'lighting',
  frames: 21,
  hit: HIT,
  parts: [
    {
      name: 'belly',
      drawing: { room: [-74, -26, 74, 26], detail: 0.35, draw: belly_light },
      pose: (frame) => ({ y: CLOUD - 5, alpha: FLARES[frame - 3] ?? 0 }),
    },
    {
      name: 'cloud',
      drawing: { room: [-150, -128, 150, 22], detail: 0.5, draw: thunderhead },
      pose(frame) {
        const gathered = smooth(0, 5, frame);
        const gone = smooth(12, 19, frame);
        return {
          y: CLOUD - 6 * gone,
          width: 0.5 + 0.46 * gathered + 0.2 * gone,
          height: 0.36 + 0.54 * gathered - 0.16 * gone,
          alpha: 100 * smooth(0, 3, frame) * (1 - gone),
        };
      },
    },
    crawling('spark1', 11, [
      [-24, -136, 20, 1],
      [22, -108, -30, 1],
      [-22, -80, 40, 1],
      [20, -56, 10, 0.9],
      [-18, -30, -40, 0.8],
    ]),
    crawling('spark2', 12, [
      [28, -60, -70, -1],
      [-30, -40, -20, -1],
      [26, -24, 0, -0.9],
      [-36, -8, -10, -0.8],
    ]),
    crawling('spark3', 10, [
      [58, -8, -10, 1],
      [-60, -6, -12, -1],
      [50, 2, 0, 0.9],
      [-44, 4, 8, 0.8],
    ]),
    { name: 'bolt', pose: (frame) => STROKES[frame] && { ...STROKES[frame], height: LENGTH } },
    {
      name: 'star',
      drawing: { room: [-136, -76, 136, 52], detail: 0.6, draw: ground_star },
      pose(frame) {
        const now = STAR[frame - HIT];
        return now && { width: now[0], alpha: now[1] };
      },
    },
    wisp('smoke1', -1, 3, 5),
    wisp('smoke2', 1, 4, 6),
    {
      name: 'scorch',
      drawing: { room: [-70, -28, 70, 28], detail: 0.6, draw: scorch },
      pose: (frame) => (frame > HIT ? { alpha: 100 * (1 - smooth(15, 20.5, frame)) } : undefined),
    },
  ],
});

export const tasks = spell_tasks(sprite);
