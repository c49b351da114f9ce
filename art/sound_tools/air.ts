// Things that cut the air: blades, arrows, wings. The faster a thing moves, the higher and the louder it hisses.
import { swept_filter } from './filters.ts';
import { rustle } from './impacts.ts';
import { pink_noise, white_noise } from './noise.ts';
import type { Random } from './random.ts';
import { curve, layers, type Sound, scale, shape } from './signal.ts';

export interface Swing {
  seconds: number;
  /** Speed over time, 1 at its highest. */
  speed: (time: number) => number;
  /** Pitch of the hiss at full speed, in Hz: a thin blade whistles, a thick one roars. */
  pitch: number;
  /** How narrow the hiss is; 1 is a rush, 8 nearly a whistle. */
  q: number;
}

export function whoosh(random: Random, { seconds, speed, pitch, q }: Swing): Sound {
  const loudness = (time: number) => speed(time) ** 2.2;
  const rush = swept_filter(
    pink_noise(random, seconds),
    'band',
    (time) => pitch * (0.25 + 0.75 * speed(time)),
    q,
  );
  const edge = swept_filter(
    white_noise(random, seconds),
    'band',
    (time) => 3.1 * pitch * (0.3 + 0.7 * speed(time)),
    q * 0.8,
  );
  const sound = shape(rush, loudness);
  const thin = shape(edge, (time) => loudness(time) * speed(time));
  for (let i = 0; i < sound.length; i++) sound[i] = sound[i] * 2 + thin[i] * 0.35;
  return scale(sound, Math.sqrt(q));
}

/** One beat of the wings: feathers or skin press the air down. */
export function wing_beat(random: Random, pitch: number, seconds: number): Sound {
  const speed = curve(0, 0.1, seconds * 0.35, 1, seconds * 0.6, 0.4, seconds, 0);
  return layers(
    seconds,
    [whoosh(random, { seconds, speed, pitch, q: 0.9 }), 0, 1],
    [shape(rustle(random, seconds, 700, 4000), (time) => speed(time) ** 2), 0, 0.25],
  );
}
