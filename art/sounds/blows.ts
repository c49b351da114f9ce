// Blows that land: the sounds of the weapon, of the body that is struck and of what it wears.
import { whoosh } from '../sound_tools/air.ts';
import { band_pass, high_pass, low_pass } from '../sound_tools/filters.ts';
import { crack, mail, rustle, thud } from '../sound_tools/impacts.ts';
import { MATERIALS, sized } from '../sound_tools/materials.ts';
import { between } from '../sound_tools/random.ts';
import { struck } from '../sound_tools/ringing.ts';
import { in_room, ROOMS } from '../sound_tools/room.ts';
import { curve, decay, layers, shape } from '../sound_tools/signal.ts';
import { type Recipe, sound_task } from '../sound_tools/sound_files.ts';

/** Two blades, or a blade and a mail shirt. Both ring, but the body behind the struck one soon stops it. */
const sword: Recipe = (random) => {
  const cut = shape(rustle(random, 0.16, 900, 6500), decay(0.004, 0.028));
  // A blade is wider than it is thick and never quite even, so each of its modes sounds at two pitches that beat
  // against each other.
  const blade = { ...MATERIALS.blade, pitch: 410, modes: 14, ring: 3.2, damping: 0.3, tilt: 0.3 };
  const ring = layers(
    1.4,
    [high_pass(struck(random, blade, 1.4, 0.00006, 0.05), 1500), 0, 1],
    [high_pass(struck(random, { ...blade, pitch: 413.5 }, 1.4, 0.00006, 0.05), 1500), 0, 0.8],
  );
  return in_room(
    layers(
      1.4,
      [crack(random, 4200), 0, 0.7],
      [struck(random, MATERIALS.plate_armour, 0.25, 0.0002), 0, 0.35],
      [shape(ring, decay(0.0005, 0.3)), 0.001, 0.9],
      [cut, 0.006, 0.6],
      [thud(random, 140, 0.02), 0.004, 0.5],
    ),
    ROOMS.field,
    0.2,
  );
};

const blunt: Recipe = (random) =>
  in_room(
    layers(
      0.6,
      [crack(random, 1500, 0.006), 0, 0.7],
      [struck(random, sized(MATERIALS.wood, 0.8), 0.2, 0.0007), 0, 0.8],
      [thud(random, 105, 0.035), 0.002, 0.9],
      [shape(rustle(random, 0.2, 400, 3500), decay(0.005, 0.03)), 0.008, 0.35],
    ),
    ROOMS.field,
    0.16,
  );

/** The point goes in, then the shaft trembles. */
const arrow_hit: Recipe = (random) => {
  const tremble = shape(
    struck(random, { ...MATERIALS.shaft, pitch: 235, ring: 0.22 }, 0.35, 0.001),
    (time) => 0.65 + 0.35 * Math.cos(2 * Math.PI * 31 * time),
  );
  return in_room(
    layers(
      0.5,
      [crack(random, 3200, 0.008), 0, 0.6],
      [struck(random, { ...MATERIALS.shaft, tilt: -1 }, 0.2, 0.0003), 0, 0.8],
      [tremble, 0.004, 0.8],
      [thud(random, 240, 0.02), 0.001, 0.8],
    ),
    ROOMS.field,
    0.14,
  );
};

const magic: Recipe = (random) => {
  const burst = whoosh(random, {
    seconds: 0.55,
    speed: curve(0, 0.9, 0.03, 1, 0.55, 0.1),
    pitch: 1500,
    q: 1.2,
  });
  const sparks = shape(
    struck(random, { ...MATERIALS.bell, pitch: 880, ring: 0.7 }, 0.7, 0.0004, 0.1),
    (time) => Math.cos(2 * Math.PI * (9 + 20 * time) * time),
  );
  return in_room(
    layers(
      0.8,
      [crack(random, 2200, 0.008), 0, 0.5],
      [burst, 0, 0.75],
      [sparks, 0.004, 0.3],
      [thud(random, 110, 0.04), 0, 0.6],
    ),
    ROOMS.cave,
    0.28,
  );
};

/** Any body under any blow. It is heard when a model plays a blow without a striker. */
const blow: Recipe = (random) =>
  in_room(
    layers(
      0.4,
      [crack(random, 1900, 0.004), 0, 0.6],
      [thud(random, 130, 0.028), 0, 0.9],
      [shape(rustle(random, 0.15, 500, 4000), decay(0.004, 0.025)), 0.005, 0.4],
    ),
    ROOMS.field,
    0.14,
  );

/** A body that is made of iron: dull, heavy and long. */
const armor1: Recipe = (random) =>
  in_room(
    layers(
      1.1,
      [crack(random, 2800, 0.003), 0, 0.5],
      [low_pass(struck(random, MATERIALS.iron_body, 1.1, 0.0004), 4200), 0, 0.9],
      [thud(random, 95, 0.04), 0, 0.45],
    ),
    ROOMS.field,
    0.2,
  );

/** Plates and mail over padding. */
const armor2: Recipe = (random) =>
  in_room(
    layers(
      0.5,
      [crack(random, 3300, 0.003), 0, 0.6],
      [struck(random, MATERIALS.plate_armour, 0.35, 0.00025), 0, 0.8],
      [struck(random, sized(MATERIALS.plate_armour, 0.6), 0.2, 0.0003), between(random, 0.02, 0.035), 0.3],
      [mail(random, 0.3, decay(0.01, 0.05)), 0.008, 0.4],
      [thud(random, 150, 0.02), 0, 0.35],
    ),
    ROOMS.field,
    0.16,
  );

/** Hardened leather with a buckle. */
const armor3: Recipe = (random) =>
  in_room(
    layers(
      0.35,
      [crack(random, 1400, 0.005), 0, 0.8],
      [band_pass(thud(random, 230, 0.018), 420, 0.7), 0, 1],
      [struck(random, MATERIALS.buckle, 0.12, 0.0003), 0.012, 0.18],
      [shape(rustle(random, 0.16, 700, 5000), decay(0.003, 0.022)), 0.004, 0.3],
    ),
    ROOMS.field,
    0.14,
  );

const stone: Recipe = (random) =>
  in_room(
    layers(
      0.6,
      [crack(random, 2400, 0.005), 0, 0.7],
      [struck(random, MATERIALS.stone, 0.25, 0.0003), 0, 0.9],
      [thud(random, 170, 0.02), 0, 0.35],
      [high_pass(shape(rustle(random, 0.45, 900, 7000), decay(0.02, 0.07)), 900), 0.03, 0.3],
    ),
    ROOMS.field,
    0.18,
  );

export const tasks = [
  sound_task('blows', 'first', {
    udar: blow,
    'udar/sword': sword,
    'udar/blunt': blunt,
    'udar/arrow_hit': arrow_hit,
    'udar/magic': magic,
    'udar/armor2': armor2,
    'udar/armor3': armor3,
  }),
  sound_task('blows of later creatures', 'later', { 'udar/armor1': armor1, 'udar/stone': stone }),
];
