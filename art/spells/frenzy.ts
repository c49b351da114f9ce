// Frenzy: the head of a beast breaks out of the target, roars and plunges back into it.
import { beast_head } from './painting/beast_head.ts';
import { beast_jaw } from './painting/beast_jaw.ts';
import { mane } from './painting/fire_mane.ts';
import { film_sprite } from './shared/film.ts';
import { smooth } from './shared/light.ts';
import { spell_tasks } from './shared/sprite.ts';

/**
 * Three parts are posed frame by frame, and all of them read one shared motion, so the skull, its
 * lower jaw and the fiery mane stay together. The jaw repeats the head's tilt and size exactly,
 * while the mane follows loosely and outlasts both. The value here is the frame of the hit as well
 * as the end of the roar's build-up, so moving it shifts both.
 */
const ROAR = 10;

/** Returns where the head is: it grows out of the chest, shakes while it roars, and dives back. */
function head(frame: number) {
  const rises = smooth(0, 7, frame);
  const sinks = smooth(19, 24, frame);
  const roars = smooth(7, ROAR, frame) * (1 - smooth(18, 20, frame));
  const shake = roars > 0.5 ? (frame % 2 ? 1 : -1) : 0;
  // At full rise y is -162 and size 0.84; after the dive they are -88 and 0.42.
  return {
    ...{ x: shake * 7, y: -96 - 66 * rises + 74 * sinks, turn: shake * 5 },
    ...{ size: (0.34 + 0.5 * rises) * (1 - 0.5 * sinks), roars, shake },
    alpha: 100 * smooth(-1, 2, frame) * (1 - smooth(21, 24.5, frame)),
  };
}

const sprite = film_sprite({
  name: 'frenzy',
  frames: 28,
  hit: ROAR,
  parts: [
    {
      name: 'head',
      drawing: { room: [-140, -126, 140, 86], detail: 0.62, draw: beast_head },
      pose(frame) {
        const { x, y, turn, size, roars, alpha } = head(frame);
        return { x, y: y - 8 * roars * size, turn, width: size, alpha };
      },
    },
    {
      name: 'jaw',
      drawing: { room: [-62, -40, 62, 94], detail: 0.62, draw: beast_jaw },
      pose(frame) {
        const { x, y, turn, size, roars, alpha } = head(frame);
        const drop = 6 + 30 * roars;
        // Moves the jaw against the tilt to keep it under the head: at a 5 degree turn and full
        // roar, about 5 pixels.
        return {
          x: x - Math.sin((turn * Math.PI) / 180) * (38 + drop) * size,
          y: y + (26 + drop) * size,
          turn,
          width: size * (1 - 0.04 * roars),
          height: size * (0.62 + 0.42 * roars),
          alpha,
        };
      },
    },
    {
      name: 'mane',
      drawing: { room: [-140, -140, 140, 120], detail: 0.5, draw: mane },
      pose(frame) {
        const { x, y, size, roars, shake } = head(frame);
        const burst = smooth(20, 27, frame);
        // The burst widens the flames while the head shrinks, so fire covers its disappearance.
        const flames = size * (0.96 + 0.12 * roars + shake * 0.07) + burst * 0.95;
        return {
          x: x * 0.4,
          y: y - 6 + 14 * burst,
          width: Math.floor(frame / 2) % 2 ? -flames : flames,
          alpha: 100 * smooth(-1, 3, frame) * (1 - smooth(23, 28, frame)),
        };
      },
    },
  ],
});

export const tasks = spell_tasks(sprite);
