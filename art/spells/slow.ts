// Slowness: a chain falls around the legs of the stack, and the iron weight on it breaks the ground.
import { cracked_ground, dust, iron_shell, leg_loop } from './painting/iron_shell.ts';
import { type FilmPart, film_sprite } from './shared/film.ts';
import { falling, from_to, LINGERING, landing, swell, way } from './shared/pace.ts';
import { spell_tasks } from './shared/sprite.ts';

const FRAMES = 22;
const THUD = 7;

const fading = (frame: number) => 100 - 100 * way(frame, 18, FRAMES);
/** The legs tug at the chain, in vain. */
const tug = (frame: number) =>
  frame > THUD + 3 && frame < 18 ? Math.sin((frame - THUD - 3) * 1.25) * 2.6 : 0;

const puff = (name: string, side: 1 | -1, x: number): FilmPart => ({
  name,
  drawing: {
    room: side > 0 ? [-30, -24, 48, 22] : [-48, -24, 30, 22],
    detail: 0.6,
    draw: dust(side),
  },
  pose(frame) {
    const share = way(frame, THUD - 1, THUD + 8);
    if (!share) return undefined;
    const grown = landing(share);
    return {
      x: x + side * 16 * grown,
      y: 28 - 18 * share,
      width: from_to(0.5, 1.2, grown),
      alpha: 100 - 100 * falling(share),
    };
  },
});

const sprite = film_sprite({
  name: 'slow',
  frames: FRAMES,
  hit: THUD,
  lingers: LINGERING,
  parts: [
    puff('dust_right', 1, 90),
    puff('dust_left', -1, 56),
    {
      name: 'weight',
      drawing: { room: [-48, -50, 46, 46], draw: iron_shell },
      pose(frame) {
        const flat = 0.18 * swell(frame, THUD, 0.8);
        const hop = frame > THUD && frame < THUD + 4 ? -8 * Math.sin(((frame - THUD) / 4) * Math.PI) : 0;
        return {
          x: 64 + tug(frame),
          y: from_to(-262, 14, falling(way(frame, 0, THUD))) + hop + flat * 30,
          turn: from_to(-80, 0, way(frame, 0, THUD + 2)) + tug(frame) * 2,
          width: 1 + flat,
          height: 1 - flat,
          alpha: fading(frame),
        };
      },
    },
    {
      name: 'chain',
      drawing: { room: [-76, -42, 62, 34], draw: leg_loop },
      pose(frame) {
        const fallen = falling(way(frame, 0, THUD - 1));
        const tight = way(frame, THUD - 1, THUD + 2);
        return {
          x: from_to(8, -4, tight) - tug(frame) * 0.4,
          y: from_to(-226, 8, fallen),
          width: from_to(1.2, 0.96, tight) + tug(frame) * 0.012,
          height: from_to(1.7, 1, tight) - tug(frame) * 0.03,
          alpha: fading(frame),
        };
      },
    },
    {
      name: 'cracks',
      drawing: { room: [-62, -26, 62, 28], detail: 0.75, draw: cracked_ground },
      pose(frame) {
        if (frame < THUD) return undefined;
        return {
          x: 64,
          y: 37,
          width: [0.7, 1, 1.12][Math.floor(frame) - THUD] ?? 1.15,
          alpha: fading(frame),
        };
      },
    },
  ],
});

export const tasks = spell_tasks(sprite);
