// Teleport: a gate opens behind the target, takes it in and closes. It opens again elsewhere and lets the target out.
import { golden_star, ground_sign, seam, star_gate } from './painting/star_gate.ts';
import { type Drawing, type FilmPart, film_sprite } from './shared/film.ts';
import { each } from './shared/keys.ts';
import { smooth } from './shared/light.ts';
import { spell_tasks } from './shared/sprite.ts';

/** The last frame at the place where the target stood. After it the battle moves the target and the sprite. */
const GONE = 14;
const MIDDLE = -112;

/** Both halves of the spell are the same; the second one runs backwards. */
const step_of = (frame: number) => (frame <= GONE ? frame : 2 * GONE - frame);
const turning = (frame: number) => (frame <= GONE ? 1 : -1) * step_of(frame);

const STAR: Drawing = { room: [-17, -17, 17, 17], detail: 0.7, draw: golden_star };

/** A star that circles the gate and falls into it. */
const circling = (star: number): FilmPart => ({
  name: `star${star}`,
  drawing: STAR,
  pose(frame) {
    const step = step_of(frame);
    if (step <= 1) return undefined;
    const angle = (star / 6) * Math.PI * 2 + turning(frame) * 0.32;
    const far = 0.35 + 0.8 * smooth(1, 6, step) - 0.95 * smooth(9, 13, step);
    return {
      x: Math.cos(angle) * 106 * far,
      y: MIDDLE + Math.sin(angle) * 142 * far,
      width: 0.6 + 0.5 * Math.abs(Math.sin(step * 0.9 + star * 2.1)),
    };
  },
});

const sprite = film_sprite({
  name: 'teleport',
  frames: 2 * GONE,
  hit: GONE - 1,
  parts: [
    ...each(6, circling),
    {
      name: 'seam',
      drawing: { room: [-68, -146, 68, 146], detail: 0.55, draw: seam },
      pose(frame) {
        const step = step_of(frame);
        const flash = Math.max(1 - smooth(1, 4, step), smooth(10, 12.5, step));
        return { y: MIDDLE, width: 0.5 + 0.6 * flash, height: 0.7 + 0.4 * flash, alpha: 100 * flash };
      },
    },
    {
      name: 'gate',
      drawing: { room: [-122, -122, 122, 122], detail: 0.62, draw: star_gate },
      pose(frame) {
        const step = step_of(frame);
        const open = smooth(1, 5, step) * (1 - smooth(8.5, 12.5, step));
        if (open < 0.03) return undefined;
        return { y: MIDDLE, spin: turning(frame) * 21, width: 0.06 + 0.76 * open, height: 0.9 + 0.28 * open };
      },
    },
    {
      name: 'sign',
      drawing: { room: [-118, -50, 118, 50], detail: 0.6, draw: ground_sign },
      pose(frame) {
        const step = step_of(frame);
        return {
          y: 2,
          width: 0.6 + 0.5 * smooth(0, 5, step) - 0.2 * smooth(9, 13, step),
          alpha: 100 * smooth(0, 3, step) * (1 - 0.5 * smooth(11, 13, step)),
        };
      },
    },
  ],
});

export const tasks = spell_tasks(sprite);
