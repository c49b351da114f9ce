// Fallen creatures reach the ground: first the knees, then the body, then what they carried.
import { crack, falling, mail, rustle, thud } from '../sound_tools/impacts.ts';
import { MATERIALS, sized } from '../sound_tools/materials.ts';
import { between, type Random } from '../sound_tools/random.ts';
import { type Body, struck } from '../sound_tools/ringing.ts';
import { in_room, ROOMS } from '../sound_tools/room.ts';
import { curve, decay, layers, mix, type Sound, shape } from '../sound_tools/signal.ts';
import { type Recipe, sound_task } from '../sound_tools/sound_files.ts';

function fallen_body(random: Random, pitch: number): Sound {
  const slow = (95 / pitch) ** 0.6;
  const body = layers(
    1,
    [thud(random, pitch * 1.35, 0.026 * slow), 0, 0.5],
    [thud(random, pitch, 0.05 * slow), 0.1 * slow, 1],
    [thud(random, pitch * 1.7, 0.022 * slow), 0.21 * slow, 0.35],
  );
  const clothes = shape(
    rustle(random, 0.6, 350, 4200),
    curve(0, 0.5, 0.05, 0.15, 0.1 * slow, 0.9, 0.2 * slow, 0.3, 0.55, 0),
  );
  return mix(body, clothes, 0, 0.4);
}

const dropped = (random: Random, body: Body, pieces: number, contact: number) =>
  falling(random, 0.9, { body, pieces, spread: 0.12, flight: 0.11, spring: 0.5, contact });

const outside = (sound: Sound) => in_room(sound, ROOMS.field, 0.14);

const light: Recipe = (random) =>
  outside(
    layers(
      1,
      [fallen_body(random, 98), 0, 1],
      [dropped(random, sized(MATERIALS.wood, 0.7), 2, 0.0008), 0.13, 0.18],
    ),
  );

const medium: Recipe = (random) =>
  outside(
    layers(
      1.2,
      [fallen_body(random, 80), 0, 1],
      [dropped(random, sized(MATERIALS.plate_armour, 0.9), 3, 0.0004), 0.11, 0.32],
      [dropped(random, MATERIALS.small_blade, 1, 0.0002), between(random, 0.22, 0.28), 0.12],
      [mail(random, 0.5, curve(0, 0.3, 0.1, 1, 0.5, 0)), 0.02, 0.28],
    ),
  );

const heavy: Recipe = (random) =>
  outside(
    layers(
      1.6,
      [fallen_body(random, 52), 0, 1],
      [shape(rustle(random, 0.9, 200, 2600), decay(0.03, 0.12)), 0.15, 0.25],
      [dropped(random, sized(MATERIALS.plate_armour, 1.4), 3, 0.0008), 0.16, 0.18],
    ),
  );

const bones: Recipe = (random) =>
  outside(
    layers(
      1.3,
      [
        falling(random, 1.2, {
          body: MATERIALS.bone,
          pieces: 19,
          spread: 0.34,
          flight: 0.1,
          spring: 0.55,
          contact: 0.00025,
        }),
        0,
        1,
      ],
      // A skeleton falls at the very moment of the blow, so the blow that breaks it is heard first.
      [crack(random, 2600, 0.006), 0, 0.9],
      [struck(random, sized(MATERIALS.bone, 1.3), 0.15, 0.0003), 0, 1.1],
      [shape(rustle(random, 0.5, 500, 5000), decay(0.02, 0.1)), 0.02, 0.12],
      [thud(random, 150, 0.02), 0, 0.6],
    ),
  );

const metal: Recipe = (random) =>
  outside(
    layers(
      2.2,
      [
        falling(random, 2, {
          body: MATERIALS.iron_body,
          pieces: 4,
          spread: 0.3,
          flight: 0.2,
          spring: 0.42,
          contact: 0.0006,
        }),
        0,
        1,
      ],
      [dropped(random, MATERIALS.plate_armour, 5, 0.0004), 0.1, 0.35],
      [thud(random, 48, 0.12), 0, 0.9],
    ),
  );

export const tasks = [
  sound_task('falls', 'first', {
    'fall/drop_light': light,
    'fall/drop_medium': medium,
    'fall/drop_bone': bones,
  }),
  sound_task('heavy falls', 'later', { 'fall/drop_heavy0': heavy, 'fall/drop_metal': metal }),
];
