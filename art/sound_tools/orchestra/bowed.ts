// Bowed strings, horns and voices in groups. Each player has a pitch, a start and a tremble of his own; only the group
// sounds like an orchestra. All of them begin as the same sharp-edged wave and differ in how it is softened.
import { band_pass, swept_filter } from '../filters.ts';
import { pink_noise } from '../noise.ts';
import { between, type Random, scatter } from '../random.ts';
import { mix, RATE, type Sound, shape, silence } from '../signal.ts';

export interface Group {
  players: number;
  /** How far the players are apart in pitch, in cents. */
  spread: number;
  /** Depth of the tremble in cents, and the seconds that a note stands still before it begins. */
  vibrato: number;
  vibrato_after: number;
  /** Seconds in which a note begins to sound, and in which it dies away. */
  attack: number;
  release: number;
  /** Highest harmonics of the softest and of the loudest notes, as multiples of the note's pitch. */
  dull: number;
  bright: number;
  /** Level of bow or breath noise. */
  noise: number;
  /** How far below its pitch a note begins, in cents: horns reach their notes from below. */
  scoop: number;
}

export const GROUPS = {
  violins: {
    players: 6,
    spread: 9,
    vibrato: 16,
    vibrato_after: 0.15,
    attack: 0.09,
    release: 0.16,
    dull: 5,
    bright: 14,
    noise: 0.05,
    scoop: 0,
  },
  cellos: {
    players: 5,
    spread: 8,
    vibrato: 13,
    vibrato_after: 0.2,
    attack: 0.08,
    release: 0.16,
    dull: 5,
    bright: 15,
    noise: 0.05,
    scoop: 0,
  },
  short_strings: {
    players: 5,
    spread: 10,
    vibrato: 0,
    vibrato_after: 1,
    attack: 0.012,
    release: 0.09,
    dull: 6,
    bright: 22,
    noise: 0.14,
    scoop: 0,
  },
  horns: {
    players: 4,
    spread: 6,
    vibrato: 5,
    vibrato_after: 0.5,
    attack: 0.055,
    release: 0.11,
    dull: 2,
    bright: 8,
    noise: 0.015,
    scoop: 45,
  },
  trumpets: {
    players: 3,
    spread: 5,
    vibrato: 7,
    vibrato_after: 0.4,
    attack: 0.03,
    release: 0.07,
    dull: 3,
    bright: 13,
    noise: 0.012,
    scoop: 30,
  },
  low_brass: {
    players: 4,
    spread: 6,
    vibrato: 3,
    vibrato_after: 0.5,
    attack: 0.045,
    release: 0.1,
    dull: 3,
    bright: 16,
    noise: 0.012,
    scoop: 35,
  },
  /** Double reeds of the desert and the steppe: two players, piercing, never quite together. */
  shawms: {
    players: 2,
    spread: 9,
    vibrato: 24,
    vibrato_after: 0.12,
    attack: 0.025,
    release: 0.06,
    dull: 11,
    bright: 20,
    noise: 0.02,
    scoop: 60,
  },
  /** They sing like the choir, and can also shout. */
  men: {
    players: 7,
    spread: 15,
    vibrato: 20,
    vibrato_after: 0.35,
    attack: 0.05,
    release: 0.16,
    dull: 9,
    bright: 26,
    noise: 0.05,
    scoop: 70,
  },
  choir: {
    players: 8,
    spread: 16,
    vibrato: 28,
    vibrato_after: 0.25,
    attack: 0.2,
    release: 0.3,
    dull: 8,
    bright: 16,
    noise: 0.05,
    scoop: 25,
  },
} as const satisfies Record<string, Group>;

/** Adds one player's wave: a sawtooth whose step is rounded over two samples, which keeps false tones out. */
function add_player(target: Sound, random: Random, frequency: number, group: Group, late: number) {
  const own = frequency * 2 ** ((group.spread * scatter(random)) / 1200);
  const tremble = between(random, 4.9, 6.1);
  const start = random() * 2 * Math.PI;
  const depth = (group.vibrato * between(random, 0.7, 1.3)) / 1200;
  const first = Math.round(late * RATE);
  let phase = random();
  let step = own / RATE;
  let drift = 0;
  for (let i = first; i < target.length; i++) {
    if (i % 64 === 0) {
      const time = (i - first) / RATE;
      drift = 0.97 * drift + scatter(random) * 0.0004;
      const trembling = Math.min(1, Math.max(0, (time - group.vibrato_after) * 3)) * depth;
      const below = (group.scoop / 1200) * Math.exp(-time / 0.035);
      step = (own / RATE) * 2 ** (trembling * Math.sin(2 * Math.PI * tremble * time + start) - below + drift);
    }
    phase += step;
    if (phase >= 1) phase -= 1;
    let value = 2 * phase - 1;
    if (phase < step) {
      const part = phase / step;
      value -= part + part - part * part - 1;
    } else if (phase > 1 - step) {
      const part = (phase - 1) / step;
      value -= part * part + part + part + 1;
    }
    target[i] += value;
  }
}

/**
 * Plays one note with the whole group. `loudness` (0 to 1) changes the colour as well as the level, as on real
 * instruments.
 */
export function play_group(
  random: Random,
  group: Group,
  frequency: number,
  seconds: number,
  loudness: number,
): Sound {
  const length = seconds + group.release * 1.6;
  const sound = silence(length);
  for (let player = 0; player < group.players; player++) {
    add_player(sound, random, frequency, group, random() * group.attack * 0.35);
  }
  const swell = (time: number) => {
    if (time < group.attack) return Math.sin((Math.PI / 2) * (time / group.attack));
    if (time < seconds) return 1 - 0.18 * Math.min(1, (time - group.attack) / 0.5);
    return 0.82 * Math.max(0, 1 - (time - seconds) / (group.release * 1.6)) ** 2;
  };
  // A long note doesn't stay the same: it opens towards its middle and closes again.
  const lead = Math.min(0.35, Math.max(0, (seconds - 0.5) * 0.3));
  const breath = (time: number) => 1 - lead + 1.6 * lead * Math.sin(Math.PI * Math.min(1, time / length));
  const opened = frequency * (group.dull + (group.bright - group.dull) * loudness);
  swept_filter(
    sound,
    'low',
    (time) => Math.min(9000, opened * (0.25 + 0.75 * swell(time) * breath(time))),
    0.6,
  );
  if (group.noise) {
    const air = band_pass(pink_noise(random, length), Math.min(5000, frequency * 6), 0.5);
    mix(sound, air, 0, group.noise * group.players * 2);
  }
  const gain = (0.1 + 0.9 * loudness ** 1.2) / Math.sqrt(group.players);
  return shape(sound, (time) => swell(time) * breath(time) * gain);
}
