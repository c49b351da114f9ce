// Stone skin: slabs break out of the ground, close over the stack as a shield, and sink into its skin.
import { gold_bed, MIDDLES, PLATES, seams, stone_plate } from './painting/stone_plates.ts';
import { type FilmPart, film_sprite } from './shared/film.ts';
import { from_to, LINGERING, landing, swell, way } from './shared/pace.ts';
import { spell_tasks } from './shared/sprite.ts';

const FRAMES = 22;
const CLOSED = 10;
const MIDDLE = -48;

/** Size of the closed shield: it swells once as it locks, then shrinks into the stack. */
const size = (frame: number) =>
  (1 + 0.1 * swell(frame, CLOSED + 1, 1.6)) * from_to(1, 0.72, way(frame, 17, FRAMES));

/** The lower stones come first. */
const ORDER = [5, 6, 3, 4, 2, 0, 1];

function plate(index: number): FilmPart {
  const [x, y] = MIDDLES[index];
  const across = PLATES[index].map((corner) => corner[0] - x);
  const down = PLATES[index].map((corner) => corner[1] - y);
  const side = x < 0 ? -1 : 1;
  const begins = ORDER.indexOf(index) * 0.6;
  return {
    name: `stone${index + 1}`,
    drawing: {
      room: [Math.min(...across) - 3, Math.min(...down) - 3, Math.max(...across) + 3, Math.max(...down) + 3],
      draw: stone_plate(index),
    },
    pose(frame) {
      const share = landing(way(frame, begins, begins + 6));
      if (!share) return undefined;
      const arc = Math.sin(Math.PI * share);
      return {
        x: from_to(x * 1.5 + side * 26, x * size(frame), share) + side * arc * 16,
        y: from_to(46, MIDDLE + y * size(frame), share) - arc * 12,
        turn: side * from_to(130, 0, share),
        width: from_to(0.5, 1, share) * size(frame),
        alpha: 100 - 100 * way(frame, 17, FRAMES),
      };
    },
  };
}

const sprite = film_sprite({
  name: 'stoneskin',
  frames: FRAMES,
  hit: CLOSED,
  lingers: LINGERING,
  parts: [
    {
      name: 'seams',
      drawing: { room: [-60, -78, 60, 84], detail: 0.75, draw: seams },
      pose(frame) {
        if (frame < CLOSED - 1) return undefined;
        return { y: MIDDLE, width: size(frame), alpha: 100 - 100 * way(frame, CLOSED + 2, CLOSED + 8) };
      },
    },
    ...PLATES.map((_, index) => plate(index)),
    {
      name: 'gold',
      drawing: { room: [-74, -92, 74, 98], detail: 0.5, draw: gold_bed },
      pose(frame) {
        const alpha = 100 * way(frame, CLOSED - 3, CLOSED) - 100 * way(frame, CLOSED + 4, 20);
        return { y: MIDDLE, width: size(frame) * 0.98, alpha };
      },
    },
  ],
});

export const tasks = spell_tasks(sprite);
