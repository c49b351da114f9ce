// Blindness: an eye opens over the target, looks about, falls shut, is sewn up and sinks into the target's head.
import { darkness, eye, needle, stitches } from './painting/sewn_eye.ts';
import { type Drawing, type FilmPart, film_sprite } from './shared/film.ts';
import { smooth } from './shared/light.ts';
import { spell_tasks } from './shared/sprite.ts';

const SHUT = 15;
const HEIGHT = -72;

const drawn = (draw: Drawing['draw']): Drawing => ({ room: [-106, -92, 108, 54], detail: 0.6, draw });
const opened = (open: number, look = 0) => drawn((layer) => eye(layer, open, look));
const sewn = (done: number) =>
  drawn((layer) => {
    eye(layer, 0);
    stitches(layer, done);
  });

const OPEN = opened(1);
const HALF_OPEN = opened(0.5);
/** The drawings of the eye, each with the frame from which it is shown. */
const LIDS: readonly (readonly [frame: number, drawing: Drawing])[] = [
  [1, HALF_OPEN],
  [3, OPEN],
  [5, opened(1, -1)],
  [9, opened(0.94, 1)],
  [13, OPEN],
  [14, HALF_OPEN],
  [SHUT, opened(0)],
  [18, sewn(0.5)],
  [21, sewn(1)],
];

/** Height and turn of the needle, frame by frame, from the moment the eye is shut. */
const SEAM = [
  [8, 24],
  [26, -26],
  [10, 26],
  [30, -28],
  [12, 26],
  [28, -28],
  [6, -24],
  [-16, -36],
];

const DARKNESS: Drawing = { room: [-74, -70, 74, 16], detail: 0.5, draw: darkness };
const closing = (name: string, side: 1 | -1, y: number, size: number): FilmPart => ({
  name,
  drawing: DARKNESS,
  pose(frame) {
    const dark = smooth(22, 26, frame) * (1 - smooth(28, 32, frame));
    return { x: side * (8 + 8 * dark), y, width: -side * size * (0.5 + 0.5 * dark), alpha: 100 * dark };
  },
});

const sprite = film_sprite({
  name: 'blind',
  frames: 32,
  hit: SHUT,
  parts: [
    {
      name: 'needle',
      drawing: { room: [-72, -16, 46, 22], detail: 0.62, draw: needle },
      pose(frame) {
        const step = frame - SHUT;
        const now = SEAM[step];
        if (!now) return undefined;
        const alpha = step === SEAM.length - 1 ? 60 : 100;
        return { x: -88 + step * 27, y: HEIGHT + now[0], turn: now[1], alpha };
      },
    },
    {
      name: 'eye',
      pose(frame) {
        const sinks = smooth(24, 30, frame);
        const opens = [0.55, 0.9, 1.08][frame - 1] ?? 1;
        const jolt = [0.86, 1.06, 0.98][frame - SHUT] ?? 1;
        return {
          drawing: LIDS.findLast(([from]) => frame >= from)![1],
          y: HEIGHT + 34 * sinks,
          width: opens * (1 - 0.45 * sinks),
          height: opens * jolt * (1 - 0.5 * sinks),
          alpha: 100 * smooth(-1, 3, frame) * (1 - smooth(27, 31, frame)),
        };
      },
    },
    closing('dark1', -1, -16, 1),
    closing('dark2', 1, -10, 0.87),
  ],
});

export const tasks = spell_tasks(sprite);
