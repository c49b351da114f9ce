// Blessing: a golden star rises out of the stack, opens its rays over it and lets light fall on it.
import { glory, shafts, spark, sun_star } from './painting/sun_star.ts';
import { type Drawing, type FilmPart, film_sprite } from './shared/film.ts';
import { from_to, LINGERING, landing, swell, way } from './shared/pace.ts';
import { spell_tasks } from './shared/sprite.ts';

const FRAMES = 22;
const TOP = -102;
const fading = (frame: number) => 100 - 100 * way(frame, 17, FRAMES);

const SPARK: Drawing = { room: [-14, -14, 14, 14], draw: spark };
const rising_spark = (name: string, begins: number, x: number, y: number): FilmPart => ({
  name,
  drawing: SPARK,
  pose(frame) {
    const share = way(frame, begins, begins + 9);
    return { x: x + Math.sin(share * 5 + x) * 4, y: y - 74 * share, width: Math.sin(Math.PI * share) * 1.15 };
  },
});

const sprite = film_sprite({
  name: 'bless',
  frames: FRAMES,
  hit: 10,
  lingers: LINGERING,
  parts: [
    {
      name: 'star',
      drawing: { room: [-56, -56, 56, 56], draw: sun_star },
      pose: (frame) => ({
        y: from_to(-20, TOP, landing(way(frame, 1, 6))),
        width: from_to(0.25, 1, landing(way(frame, 0, 6))) * (1 + 0.16 * swell(frame, 8, 2)),
        alpha: fading(frame),
      }),
    },
    rising_spark('spark1', 8, -48, 62),
    rising_spark('spark2', 10, 44, 40),
    rising_spark('spark3', 12, -20, 74),
    rising_spark('spark4', 9, 16, 70),
    {
      name: 'glory',
      drawing: { room: [-86, -86, 86, 86], detail: 0.75, draw: glory },
      pose(frame) {
        const opened = landing(way(frame, 5, 9));
        if (!opened) return undefined;
        return { y: TOP, turn: frame * 1.6, width: from_to(0.3, 1, opened), alpha: fading(frame + 1) };
      },
    },
    {
      name: 'shafts',
      drawing: { room: [-70, -2, 70, 226], detail: 0.6, draw: shafts },
      pose(frame) {
        const fallen = way(frame, 6, 10);
        const alpha = fading(frame + 2) * 0.9;
        return { y: TOP + 8, width: from_to(0.6, 1, fallen), height: fallen, alpha };
      },
    },
  ],
});

export const tasks = spell_tasks(sprite);
