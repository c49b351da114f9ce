// A limping rhythm of three, three and two: a lute in the dark, a knife behind every phrase.
import { define_theme } from '../../sound_tools/composing/composer.ts';

/**
 * The eight steps are grouped as three, three and two: bass and calm_figure strike on steps 0, 3
 * and 6, counted from 0, and half is 6, where the closing pair begins. The verse keeps the same
 * grouping, as in '5:3 6:3 5:2', so moving one of these means moving the others with it. Silence
 * must be written out: the whisper's second bar is 'r:6 6:2', six steps of rest and a note of two.
 * The whisper serves two sections, once with shift 1 and a pause and once without, and the verse
 * both opens the form with drums at 1 and closes it at 3.
 */
export const dark_elves = define_theme({
  tonic: 49,
  scale: 'harmonic_minor',
  pace: 236,
  heralds: ['cellos', 'choir'],
  rhythm: {
    bar: 8,
    half: 6,
    bass: '9..7..5.',
    figures: ['0.23.23.', '0.24.34.', '2.32.12.'],
    accents: '95575565',
    calm_figure: '0..2..4.',
    drums: [
      [{ rim: '4.......' }, { rim: '4..3....' }],
      [
        { frame_drum: '7..5..4.', rim: '..3..3.3' },
        { frame_drum: '7..5..44', rim: '..3..3..' },
      ],
      [
        { war_drum: '8..6....', frame_drum: '..5..56.', shaker: '53453452' },
        { war_drum: '8..6..5.', frame_drum: '..5..5.5', shaker: '53453452' },
      ],
      [
        { war_drum: '9..8..7.', frame_drum: '.56.56.6', shaker: '63563563', side_drum: '......7.' },
        { war_drum: '9..8..77', frame_drum: '.56.56.6', shaker: '63563563', side_drum: '..4..47.' },
      ],
    ],
    turn: { war_drum: '9..9..99', rim: '45645667' },
  },
  tunes: {
    whisper: { chords: '1 2 1 5', melody: 'r:8 | r:6 6:2 | 5:6 r:2 | r:3 4:3 5:2' },
    verse: {
      chords: '1 6 4 5 1 6 5 1',
      melody: `5:3 6:3 5:2 | 3:3 1:3 3:2 | 4:3 6:3 4:2 | 5:5 r:3 |
        8:3 5:3 3:2 | 6:3 8:3 6:2 | 5:3 7:3 9:2 | 8:5 r:3`,
    },
    refrain: {
      chords: '6 4 5 1 6 4 5 1',
      melody: `8:6 10:2 | 11:3 10:3 8:2 | 9:3 7:3 9:2 | 8:6 r:2 | 10:6 8:2 | 8:3 6:3 4:2 | 5:3 7:3 9:2 | 8:6 r:2`,
    },
    web: {
      chords: '1 2 5 1 4 1 2 5',
      melody: '1:6 3:2 | 2:6 4:2 | 5:3 4:3 2:2 | 3:6 r:2 | 6:6 8:2 | 5:6 3:2 | 4:3 6:3 4:2 | 5:5 r:3',
    },
  },
  form: [
    {
      tune: 'verse',
      force: [0.6, 0.66],
      drums: 1,
      lead: ['cellos'],
      answer: ['flute'],
      figure: 'lute',
    },
    {
      tune: 'whisper',
      force: [0.55, 0.9],
      drums: 2,
      lead: ['violins', 'trumpets'],
      pad: 'choir',
      figure: 'short_strings',
      ground: 'cellos',
      shift: 1,
      pause: true,
    },
    {
      tune: 'refrain',
      force: [0.82, 0.92],
      drums: 2,
      lead: ['violins', 'flute'],
      below: 'horns',
      pad: 'choir',
      figure: 'short_strings',
    },
    {
      tune: 'web',
      force: [0.5, 0.45],
      drums: 0,
      lead: ['choir'],
      answer: ['dulcimer', 'flute'],
      figure: 'harp',
      pad: 'violas',
    },
    {
      tune: 'whisper',
      force: [0.5, 0.7],
      drums: 1,
      lead: ['flute'],
      figure: 'lute',
      pad: 'violas',
    },
    {
      tune: 'verse',
      force: [0.92, 1],
      drums: 3,
      lead: ['violins', 'trumpets'],
      answer: ['horns', 'violins'],
      counter: 'cellos',
      pad: 'choir',
      figure: 'short_strings',
      ground: 'low_brass',
    },
  ],
});
