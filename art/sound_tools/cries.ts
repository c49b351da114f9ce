// Cries of creatures: a throat describes the creature that cries, a gesture the way in which it cries.
import { high_pass, high_shelf, low_pass } from './filters.ts';
import { between, type Random } from './random.ts';
import { curve, mix, type Sound, silence } from './signal.ts';
import { type Mouth, type Utterance, utter } from './throat.ts';

export interface Throat {
  /** Pitch of a short cry in Hz. */
  pitch: number;
  /** From the vocal folds to the lips in cm. */
  tract: number;
  strain: number;
  roughness: number;
  growl: number;
  breath: number;
  /** 1 by default; less for creatures that hiss or whisper. */
  tone?: number;
  /** Loudness of a second voice an octave below, for throats that aren't human. */
  under?: number;
}

interface Gesture {
  seconds: number;
  /** Curve through points [share of the time, factor on the throat's pitch, ...]. */
  pitch: number[];
  /** Curve through points [share of the time, strength, ...]. */
  strength: number[];
  mouths: readonly Mouth[];
  growl?: number;
  /** 1 is a full scream: the mouth stands wide open, the throat is pressed, and the voice breaks up. */
  scream?: number;
  /** Seconds of breath that leave the chest after the voice. */
  sigh?: number;
  /** How many times the gesture is heard, each time shorter and weaker; once by default. */
  repeats?: number;
}

const GESTURES = {
  grunt: {
    seconds: 0.3,
    pitch: [0, 1.1, 0.12, 1.5, 1, 0.75],
    strength: [0, 0.3, 0.06, 1, 0.4, 0.75, 1, 0],
    mouths: ['ah', 'ae', 'uh'],
    scream: 0.5,
    sigh: 0.16,
  },
  shout: {
    seconds: 0.36,
    pitch: [0, 1.25, 0.14, 1.95, 0.5, 1.7, 1, 0.8],
    strength: [0, 0.5, 0.05, 1, 0.5, 0.8, 1, 0],
    mouths: ['ae', 'ae', 'ah'],
    scream: 1,
    sigh: 0.14,
  },
  /** Breath that a blow drives out, and a second one that is held. */
  gasp: {
    seconds: 0.42,
    pitch: [0, 1.5, 0.15, 1.75, 0.38, 1.2, 0.5, 1.5, 0.65, 1.6, 1, 1.1],
    strength: [0, 0.6, 0.04, 1, 0.3, 0.6, 0.42, 0.03, 0.52, 0.6, 1, 0],
    mouths: ['ae', 'ah', 'eh', 'uh'],
    scream: 0.8,
  },
  yelp: {
    seconds: 0.24,
    pitch: [0, 0.9, 0.25, 1.75, 0.5, 1.5, 1, 0.8],
    strength: [0, 0.3, 0.1, 1, 0.5, 0.7, 1, 0],
    mouths: ['ah', 'ae', 'ah'],
  },
  snarl: {
    seconds: 0.48,
    pitch: [0, 0.8, 0.25, 1.15, 0.7, 1, 1, 0.7],
    strength: [0, 0.35, 0.12, 1, 0.55, 0.8, 1, 0],
    mouths: ['eh', 'ah', 'ah', 'uh'],
    growl: 0.25,
    sigh: 0.2,
  },
  groan: {
    seconds: 0.75,
    pitch: [0, 0.85, 0.2, 1.08, 0.6, 0.9, 1, 0.55],
    strength: [0, 0.15, 0.12, 1, 0.55, 0.75, 1, 0],
    mouths: ['mm', 'uh', 'ah', 'uh', 'oh'],
    growl: 0.1,
    sigh: 0.25,
  },
  death_cry: {
    seconds: 1,
    pitch: [0, 1.5, 0.1, 2.45, 0.4, 2.2, 0.7, 1.45, 1, 0.7],
    strength: [0, 0.5, 0.03, 1, 0.45, 0.85, 0.75, 0.35, 1, 0],
    mouths: ['ae', 'ae', 'ah', 'ah', 'uh'],
    scream: 1,
    sigh: 0.35,
  },
  /** A scream that is cut short, and what is left of the breath. */
  death_choke: {
    seconds: 1.1,
    pitch: [0, 1.8, 0.06, 2.5, 0.28, 2.3, 0.36, 1.2, 0.48, 1.3, 0.7, 1, 1, 0.6],
    strength: [0, 0.6, 0.03, 1, 0.27, 0.95, 0.34, 0.03, 0.45, 0.45, 0.7, 0.3, 1, 0],
    mouths: ['ae', 'ae', 'ah', 'uh', 'uh', 'oh'],
    scream: 1,
    growl: 0.15,
    sigh: 0.3,
  },
  /** A deep voice that doesn't want to scream, but has to. */
  death_bellow: {
    seconds: 1.35,
    pitch: [0, 1.3, 0.08, 1.9, 0.3, 1.5, 0.7, 0.8, 1, 0.45],
    strength: [0, 0.4, 0.05, 1, 0.4, 0.8, 0.75, 0.45, 1, 0],
    mouths: ['ae', 'ah', 'ah', 'uh', 'oh'],
    scream: 0.7,
    growl: 0.2,
    sigh: 0.45,
  },
  death_groan: {
    seconds: 1.35,
    pitch: [0, 0.95, 0.1, 1.25, 0.35, 1.05, 0.7, 0.7, 1, 0.42],
    strength: [0, 0.2, 0.06, 1, 0.4, 0.8, 0.75, 0.45, 1, 0],
    mouths: ['uh', 'ah', 'ah', 'uh', 'oh'],
    growl: 0.2,
    sigh: 0.45,
  },
  death_roar: {
    seconds: 1.5,
    pitch: [0, 0.75, 0.18, 1.3, 0.5, 1.1, 0.8, 0.72, 1, 0.45],
    strength: [0, 0.3, 0.1, 1, 0.55, 0.9, 0.8, 0.5, 1, 0],
    mouths: ['uh', 'ah', 'ah', 'ah', 'oh'],
    growl: 0.2,
    sigh: 0.5,
  },
  death_shriek: {
    seconds: 0.95,
    pitch: [0, 1.1, 0.15, 2.05, 0.45, 1.85, 0.8, 1.2, 1, 0.7],
    strength: [0, 0.3, 0.05, 1, 0.5, 0.8, 0.85, 0.35, 1, 0],
    mouths: ['ah', 'ae', 'ae', 'eh'],
    sigh: 0.2,
  },
  whimper: {
    seconds: 0.3,
    pitch: [0, 1.2, 0.3, 1.9, 1, 1],
    strength: [0, 0, 0.18, 1, 0.6, 0.6, 1, 0],
    mouths: ['ae', 'eh', 'oo'],
    repeats: 4,
  },
  wail: {
    seconds: 1.6,
    pitch: [0, 0.8, 0.3, 1.45, 0.6, 1.25, 1, 0.6],
    strength: [0, 0, 0.25, 1, 0.6, 0.8, 1, 0],
    mouths: ['oo', 'oh', 'ah', 'oh', 'oo'],
  },
  hiss: {
    seconds: 0.5,
    pitch: [0, 0.9, 0.2, 1.3, 1, 0.7],
    strength: [0, 0.2, 0.08, 1, 0.5, 0.7, 1, 0],
    mouths: ['ee', 'ee', 'eh'],
  },
} as const satisfies Record<string, Gesture>;

export type GestureName = keyof typeof GESTURES;

/** Returns the pitch of one cry over time: the gesture's line, varied by chance, with a slight tremble. */
function living_pitch(random: Random, throat: Throat, gesture: Gesture, seconds: number) {
  // No two cries follow the same line: its top comes sooner or later, and lies higher or lower.
  const lateness = between(random, 0.6, 1.7);
  const height = between(random, 0.85, 1.12);
  const last = gesture.pitch.length - 1;
  const line = curve(
    ...gesture.pitch.map((value, i) => {
      if (i % 2 === 0) return value ** (1 / lateness);
      return i === 1 || i === last ? value : value * height;
    }),
  );
  const tremble = between(random, 5, 7.5);
  const start = random() * 6;
  return (time: number) =>
    throat.pitch * line(time / seconds) * (1 + 0.018 * Math.sin(2 * Math.PI * tremble * time + start));
}

export function cry(random: Random, throat: Throat, name: GestureName): Sound {
  const gesture: Gesture = GESTURES[name];
  const repeats = gesture.repeats ?? 1;
  // A long throat belongs to a large chest, which takes more time for everything.
  const pace = (throat.tract / 17) ** 0.35 * between(random, 0.75, 1.25);
  const once = gesture.seconds * pace;
  const sigh = (gesture.sigh ?? 0) * pace;
  const sound = silence(once * repeats + 0.08 * (repeats - 1) + sigh + 0.05);
  let at = 0;
  for (let time = 0; time < repeats; time++) {
    const seconds = once * (1 - 0.12 * time);
    const force = 0.75 ** time;
    const strength = curve(...gesture.strength);
    const scream = gesture.scream ?? 0;
    const rattle = between(random, 55, 85);
    const voice: Utterance = {
      seconds,
      tract: throat.tract * (1 - 0.1 * scream),
      pitch: living_pitch(random, throat, gesture, seconds),
      strength: (now) =>
        strength(now / seconds) *
        force *
        (1 - 0.3 * scream * (0.5 + 0.5 * Math.sin(2 * Math.PI * rattle * now))),
      mouths: gesture.mouths,
      strain: Math.min(1, throat.strain + 0.15 * scream),
      roughness: throat.roughness + 0.15 * scream,
      growl: Math.min(1, throat.growl + (gesture.growl ?? 0)),
      breath: throat.breath,
      tone: throat.tone ?? 1,
    };
    mix(sound, utter(random, voice), at);
    if (throat.under) {
      const deeper = {
        ...voice,
        tract: throat.tract * 1.3,
        growl: 0.7,
        pitch: (now: number) => voice.pitch(now) / 2,
      };
      mix(sound, utter(random, deeper), at, throat.under);
    }
    at += seconds + (repeats > 1 ? between(random, 0.03, 0.08) : 0);
  }
  if (sigh) {
    const air: Utterance = {
      seconds: sigh * 1.5,
      tract: throat.tract,
      pitch: () => throat.pitch * 0.5,
      strength: curve(0, 0, sigh * 0.5, 0.5, sigh * 1.5, 0),
      mouths: ['uh', 'oh'],
      strain: 0,
      roughness: 0,
      growl: 0,
      breath: 0.25 + throat.breath,
      tone: 0.02,
    };
    mix(sound, utter(random, air), Math.max(0, at - sigh * 0.5));
  }
  // An open mouth sends its high notes forward; the air swallows the highest.
  const clear = high_shelf(
    high_pass(sound, Math.min(150, throat.pitch * 0.6)),
    1900,
    6 + 4 * (gesture.scream ?? 0),
  );
  return low_pass(low_pass(clear, 5500, 0.6), 7000, 0.6);
}
