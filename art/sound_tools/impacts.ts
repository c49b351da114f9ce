// Soft and heavy things that meet: flesh, cloth, earth; and things that fall, bounce and come to rest.
import { band_pass, high_pass, low_pass } from './filters.ts';
import { crowd } from './grains.ts';
import { MATERIALS, sized } from './materials.ts';
import { pink_noise, white_noise } from './noise.ts';
import { between, type Random } from './random.ts';
import { type Body, modes_of, strike_modes, struck } from './ringing.ts';
import { decay, layers, type Sound, saturate, shape, silence } from './signal.ts';

/**
 * A soft, heavy body meets the ground or another body. The heavier it is, the lower its `pitch` (Hz). Its dull modes
 * die away almost at once, so that it thumps and never booms. `half` is the time in which it fades by half, in seconds.
 */
export function thud(random: Random, pitch: number, half: number): Sound {
  const seconds = half * 9;
  const body: Body = { form: 'block', pitch, modes: 14, ring: half * 9, damping: 0.5, tilt: -2 };
  const inner = struck(random, body, seconds, 0.18 / pitch, 0.12);
  const flesh = low_pass(pink_noise(random, seconds), pitch * 13);
  shape(flesh, decay(0.001, half * 0.4));
  return saturate(layers(seconds, [inner, 0, 1], [flesh, 0, 0.9]), 1.6);
}

/** Leather, cloth and straw that give way. */
export function rustle(random: Random, seconds: number, low: number, high: number): Sound {
  const brushed = high_pass(low_pass(white_noise(random, seconds), high), low);
  const flicker = crowd(random, seconds, {
    density: () => 420,
    pitch: [low, high],
    ring: 0.006,
    rarity: 4,
    roughness: 0.7,
  });
  return layers(seconds, [brushed, 0, 0.5], [flicker, 0, 1]);
}

/** The dry edge of a blow: a few milliseconds in which nearly all pitches sound at once. */
export function crack(random: Random, pitch: number, half = 0.004): Sound {
  return shape(band_pass(white_noise(random, half * 10), pitch, 0.6), decay(0.0003, half));
}

/** Jaws that fall shut: the back teeth meet first, the smaller ones a moment later. */
export function snap(random: Random, size: number): Sound {
  const teeth = (share: number) => struck(random, sized(MATERIALS.bone, size * share), 0.15, 0.00015);
  return layers(
    0.16,
    [teeth(1), 0, 1],
    [teeth(0.67), 0.007, 0.8],
    [crack(random, 2100 / size, 0.0035), 0, 0.7],
  );
}

/** Rings of mail that slide and knock over each other while the body under them moves. */
export function mail(random: Random, seconds: number, level: (time: number) => number): Sound {
  const rings = crowd(random, seconds, {
    density: (time) => 2600 * level(time),
    pitch: [2600, 9500],
    ring: 0.016,
    rarity: 4,
    roughness: 0.12,
  });
  return shape(rings, level);
}

export interface Bouncing {
  body: Body;
  pieces: number;
  /** Seconds over which the pieces first touch the ground. */
  spread: number;
  /** Seconds of flight after the first touch, and how much of it each bounce keeps. */
  flight: number;
  spring: number;
  contact: number;
}

/** Pieces of one kind and different sizes that fall together and bounce until they lie still. */
export function falling(random: Random, seconds: number, kind: Bouncing): Sound {
  const sound = silence(seconds);
  for (let piece = 0; piece < kind.pieces; piece++) {
    const size = between(random, 0.45, 1.5);
    const modes = modes_of({ ...kind.body, pitch: kind.body.pitch / size }, random, 0.08);
    let at = piece ? random() ** 1.4 * kind.spread : 0;
    let flight = kind.flight * between(random, 0.6, 1.2);
    let strength = between(random, 0.4, 1) * size;
    while (strength > 0.02 && at < seconds) {
      strike_modes(sound, modes, at, strength, kind.contact * between(random, 0.7, 1.6));
      at += flight;
      flight *= kind.spring * between(random, 0.75, 1.15);
      strength *= kind.spring * between(random, 0.6, 1);
      if (flight < 0.004) break;
    }
  }
  return sound;
}
