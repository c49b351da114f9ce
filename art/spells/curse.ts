// Curse: a burning skull falls on the stack and bites, and its poison runs down over the stack.
import { move_point } from '../tools/shapes.ts';
import { dark_fire, drip, eyes, jaw, skull } from './painting/death_head.ts';
import { type Drawing, type FilmPart, film_sprite } from './shared/film.ts';
import { turned } from './shared/keys.ts';
import { falling, from_to, LINGERING, landing, swell, way } from './shared/pace.ts';
import { spell_tasks } from './shared/sprite.ts';

const FRAMES = 22;
const BITE = 8;

/** Returns where the skull is: it falls, shakes the stack it has bitten, and shrinks into it. */
function head(frame: number) {
  const shakes = frame > BITE && frame < 15 ? Math.sin((frame - BITE) * 2.6) * (15 - frame) * 0.9 : 0;
  const sinks = way(frame, 14, FRAMES - 1);
  return {
    x: shakes,
    y: from_to(-206, -94, falling(way(frame, 0, BITE - 1))) + 42 * sinks,
    size: from_to(0.45, 1, landing(way(frame, -1, 4))) * from_to(1, 0.16, falling(sinks)),
    turn: shakes * 0.9,
  };
}

/** Places something at a point of the skull, turned with it. */
function on_head(x: number, y: number, frame: number) {
  const { size, turn, ...place } = head(frame);
  const [across, down] = move_point(turned(turn, place.x, place.y, size), [x, y]);
  return { x: across, y: down, turn, width: size };
}

/** How far the mouth is open, in pixels of the skull. */
const gape = (frame: number) =>
  frame < BITE ? from_to(6, 24, way(frame, 1, 5)) : from_to(24, 0, way(frame, BITE - 1, BITE + 1));

/** One of the two fires that take turns. */
const fire = (name: string, seed: 1 | -1, even: number): FilmPart => ({
  name,
  drawing: { room: [-72, -120, 72, 56], detail: 0.75, draw: dark_fire(seed) },
  pose(frame) {
    if (Math.floor(frame / 2) % 2 !== even) return undefined;
    const place = on_head(0, -20, frame);
    return { ...place, turn: 0, height: place.width * from_to(1.15, 0.8, way(frame, BITE - 1, BITE + 3)) };
  },
});

const DRIP: Drawing = { room: [-10, -48, 10, 40], draw: drip };
const running = (name: string, begins: number, x: number, size: number): FilmPart => ({
  name,
  drawing: DRIP,
  pose(frame) {
    const share = way(frame, begins, begins + 9);
    if (!share) return undefined;
    return {
      x,
      y: from_to(-74, 14, falling(share)),
      width: size,
      height: size * from_to(0.6, 1.2, share),
      alpha: 100 - 100 * way(share, 0.75, 1),
    };
  },
});

const sprite = film_sprite({
  name: 'curse',
  frames: FRAMES,
  hit: BITE,
  lingers: LINGERING,
  parts: [
    {
      name: 'eyes',
      drawing: { room: [-42, -16, 42, 22], draw: eyes },
      pose(frame) {
        const place = on_head(0, 0, frame);
        return { ...place, width: place.width * (1 + 0.16 * swell(frame, BITE + 1, 3)) };
      },
    },
    {
      name: 'skull',
      drawing: { room: [-47, -51, 47, 50], draw: skull },
      pose: (frame) => on_head(0, 0, frame),
    },
    {
      name: 'jaw',
      drawing: { room: [-43, -50, 43, 37], draw: jaw },
      pose: (frame) => on_head(0, 36 + gape(frame), frame),
    },
    fire('fire1', 1, 0),
    fire('fire2', -1, 1),
    running('drip1', 9, -27, 1),
    running('drip2', 11, 22, 1.15),
    running('drip3', 12, -4, 0.9),
  ],
});

export const tasks = spell_tasks(sprite);
