// Things that are dragged over each other: they stick, and slip with a jerk, again and again.
import { between, type Random } from './random.ts';
import { type Body, modes_of, strike_modes } from './ringing.ts';
import { type Sound, silence } from './signal.ts';

export interface Drag {
  seconds: number;
  /** Jerks a second: below 40 it creaks, above 100 it squeaks. */
  slips: (time: number) => number;
  /** How hard the two are pressed together, 0 to 1. */
  press: (time: number) => number;
  /** How unevenly the jerks follow each other, 0 to 1. */
  uneven: number;
  /** Seconds that a jerk lasts. */
  contact: number;
}

export function dragged(random: Random, body: Body, drag: Drag): Sound {
  const sound = silence(drag.seconds);
  const modes = modes_of(body, random);
  for (
    let at = 0;
    at < drag.seconds;
    at += between(random, 1 - drag.uneven, 1 + drag.uneven) / drag.slips(at)
  ) {
    strike_modes(sound, modes, at, drag.press(at) * between(random, 0.5, 1), drag.contact);
  }
  return sound;
}
