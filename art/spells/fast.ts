// Haste: wings spread at the heels of the stack and beat, and the wind races around its feet.
import { gust, heel_wing } from './painting/heel_wings.ts';
import { type Drawing, type FilmPart, film_sprite } from './shared/film.ts';
import { falling, from_to, landing, way } from './shared/pace.ts';
import { spell_tasks } from './shared/sprite.ts';

const FRAMES = 27;

/** One beat of the wings: 1 is up, 0 is down. */
const BEAT = [0.9, 0.4, 0, 0.1, 0.6, 1, 1.08];
/** The whole motion: the wings burst open, beat three times and fly off. */
const BEATS = [0.1, 0.55, 1, 1.08, ...BEAT, ...BEAT, 0.9, 0.4, 0, 0.1, 0.6, 1, 1.1, 1.12];

const wing = (name: string, side: 1 | -1): FilmPart => ({
  name,
  drawing: { room: side > 0 ? [-14, -98, 82, 18] : [-82, -98, 14, 18], draw: heel_wing(side) },
  pose(frame) {
    const beat = BEATS[frame - 1];
    const opened = landing(way(frame, -1, 3));
    return {
      x: side * 27,
      y: -20 - 5 * (1 - beat) - 40 * falling(way(frame, 21, FRAMES)),
      turn: side * from_to(46, -10, beat),
      width: opened,
      height: opened * from_to(0.8, 1.04, beat),
      alpha: 100 - 100 * way(frame, 23, FRAMES),
    };
  },
});

const GUST: Drawing = { room: [-92, -46, 68, 34], detail: 0.75, draw: gust };

/** A gust that flies around the stack on a flat ring. It is hidden while it is behind the stack. */
const gust_around = (name: string, begins: number, height: number, size: number): FilmPart => ({
  name,
  drawing: GUST,
  pose(frame) {
    const turns = (frame - begins) / 8;
    const round = (turns % 1) / 0.7;
    if (turns < 0 || turns >= 3 || round >= 1) return undefined;
    const angle = from_to(-1.3, 1.3, round);
    return {
      x: Math.sin(angle) * 72,
      y: height + Math.cos(angle) * 14,
      turn: -Math.sin(angle) * 14,
      width: size * (0.3 + 0.7 * Math.cos(angle)),
      height: size * (0.75 + 0.25 * Math.cos(angle)),
      alpha: 100 * Math.min(1, Math.cos(angle) * 2.6),
    };
  },
});

const sprite = film_sprite({
  name: 'fast',
  frames: FRAMES,
  hit: 9,
  parts: [
    gust_around('gust1', 1, -34, 1),
    gust_around('gust2', 5, -66, 0.85),
    wing('wing_right', 1),
    wing('wing_left', -1),
  ],
});

export const tasks = spell_tasks(sprite);
