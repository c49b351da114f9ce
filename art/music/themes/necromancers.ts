// A procession in three beats: bells toll, the dead sing below, and nothing hurries.
import { define_theme } from '../../sound_tools/composing/composer.ts';

/**
 * Six steps split into four and two: the bass strikes on steps 0 and 4, counted from 0, and half
 * is 4. In the tolling each note lasts a whole bar, and the last, '0:6', is a note and not a rest,
 * which is written r. Rests count towards the bar: '2:5 r:1' makes 6, and without its rest the bar
 * would be one step short. The verse comes three times, with drums at 1, 2 and 1 and other
 * instruments, so its melody has to suit all three. The first tolling names no figure and no pad,
 * which shows that a section may leave such parts out.
 */
export const necromancers = define_theme({
  tonic: 48,
  scale: 'harmonic_minor',
  pace: 188,
  heralds: ['men', 'choir'],
  rhythm: {
    bar: 6,
    half: 4,
    bass: '9...5.',
    figures: ['0.2.1.', '0.1.23', '0.2.3.'],
    accents: '855565',
    calm_figure: '0.2.4.',
    drums: [
      [{ war_drum: '4.....' }, {}],
      [{ war_drum: '8.....' }, { war_drum: '6...4.' }],
      [
        { war_drum: '9...5.', frame_drum: '..5.45' },
        { war_drum: '8...55', frame_drum: '..5.4.' },
      ],
      [
        { war_drum: '9...7.', frame_drum: '..6.66', rim: '....5.' },
        { war_drum: '9..67.', frame_drum: '..6.65' },
      ],
    ],
    turn: { war_drum: '9...78', frame_drum: '..5566' },
  },
  tunes: {
    tolling: { chords: '1 1 6 5', melody: '1:6 | 1:6 | 1:6 | 0:6' },
    verse: {
      chords: '1 6 4 5 1 6 4 5',
      melody: `3:4 2:2 | 3:2 1:4 | 4:4 3:2 | 2:5 r:1 | 5:4 4:2 | 6:3 5:1 3:2 | 4:3 3:1 1:2 | 2:5 r:1`,
    },
    refrain: {
      chords: '6 4 1 5 6 4 5 1',
      melody: `8:4 6:2 | 6:2 8:4 | 10:3 9:1 8:2 | 9:5 r:1 | 10:4 8:2 | 11:2 10:2 8:2 | 9:3 8:1 7:2 | 8:5 r:1`,
    },
    graves: {
      chords: '1 4 1 5 6 4 2 5',
      melody: '5:6 | 6:4 4:2 | 5:4 3:2 | 2:5 r:1 | 3:4 6:2 | 8:4 6:2 | 6:3 4:3 | 5:5 r:1',
    },
  },
  form: [
    {
      tune: 'tolling',
      force: [0.7, 0.78],
      drums: 1,
      lead: ['bells'],
      ground: 'cellos',
    },
    {
      tune: 'verse',
      force: [0.6, 0.75],
      drums: 1,
      lead: ['men', 'cellos'],
      figure: 'short_strings',
      ground: 'low_brass',
    },
    {
      tune: 'verse',
      force: [0.65, 0.85],
      drums: 2,
      lead: ['violins'],
      answer: ['violins', 'choir'],
      figure: 'short_strings',
      pad: 'men',
      counter: 'horns',
    },
    {
      tune: 'graves',
      force: [0.45, 0.4],
      drums: 0,
      lead: ['flute'],
      answer: ['cellos'],
      figure: 'harp',
      pad: 'violas',
    },
    {
      tune: 'tolling',
      force: [0.5, 0.9],
      drums: 2,
      lead: ['bells', 'low_brass'],
      figure: 'short_strings',
      ground: 'cellos',
      pause: true,
    },
    {
      tune: 'refrain',
      force: [0.95, 1],
      drums: 3,
      lead: ['violins', 'men'],
      below: 'horns',
      figure: 'short_strings',
      pad: 'choir',
      ground: 'low_brass',
    },
    {
      tune: 'verse',
      force: [0.8, 0.5],
      drums: 1,
      lead: ['low_brass', 'men'],
      answer: ['men', 'bells'],
      figure: 'short_strings',
      pad: 'violas',
    },
  ],
});
