// Five notes, heavy feet and a chant: the clan shouts, the horns shout back.
import { define_theme } from '../../sound_tools/composing/composer.ts';

/**
 * A bar has eight steps, so each pattern needs eight characters, with the dots counted. In a
 * melody the numbers after the colons must fill the bar, rests included: the chant opens with '1:1
 * r:3 1:1 r:3', which is 1 + 3 + 1 + 3 = 8. Each tune has one chord per bar, four in the chant and
 * eight in the others, so a new bar needs a new chord too. The form names its tunes by key, and
 * chant and verse appear twice: a change to either melody reaches both places. The second chant
 * differs through its own settings, such as shift 3, and not through other notes.
 */
export const barbarians = define_theme({
  tonic: 45,
  scale: 'minor',
  pace: 212,
  heralds: ['low_brass', 'horns'],
  rhythm: {
    bar: 8,
    half: 4,
    bass: '9.9...7.',
    figures: ['0.00.02.', '0.00.003', '0.02..32'],
    accents: '95755765',
    calm_figure: '0...2.3.',
    drums: [
      [{ frame_drum: '5..3....' }, { frame_drum: '5..3..3.' }],
      [{ war_drum: '9.6...7.' }, { war_drum: '9.6..57.' }],
      [
        { war_drum: '9.7...8.', frame_drum: '....7...', rim: '..4..4.4' },
        { war_drum: '9.7..68.', frame_drum: '....7..6', rim: '..4..4..' },
      ],
      [
        { war_drum: '9.8..78.', frame_drum: '....9.67', side_drum: '....8...', rim: '..5..5.5' },
        { war_drum: '9.88.78.', frame_drum: '....9.76', side_drum: '....8..5', rim: '..5..5..' },
      ],
    ],
    turn: { war_drum: '9.9.8888', frame_drum: '....7788' },
  },
  tunes: {
    chant: { chords: '1 1 1 7', melody: '1:1 r:3 1:1 r:3 | 3:2 1:2 r:4 | 1:1 r:3 1:1 r:3 | 2:2 0:2 r:4' },
    verse: {
      chords: '1 1 7 1 1 3 7 1',
      melody: `1:2 1:1 3:1 4:2 3:2 | 5:3 4:1 3:4 | 4:2 4:1 5:1 7:4 | 5:2 3:2 1:4 |
        8:2 8:1 7:1 5:2 7:2 | 7:3 5:1 3:4 | 4:2 5:2 4:2 2:2 | 1:5 r:3`,
    },
    refrain: {
      chords: '3 7 4 1 3 7 5 1',
      melody: `7:4 5:2 7:2 | 9:2 7:2 4:4 | 8:4 6:2 4:2 | 5:6 r:2 |
        10:4 7:2 10:2 | 11:2 9:2 7:4 | 9:2 7:2 5:2 7:2 | 8:6 r:2`,
    },
    embers: {
      chords: '6 3 4 1 6 3 7 5',
      melody: '3:4 1:4 | 5:6 3:2 | 4:3 6:1 8:4 | 5:6 r:2 | 8:4 6:4 | 7:6 5:2 | 4:3 5:1 7:4 | 5:6 r:2',
    },
  },
  form: [
    {
      tune: 'chant',
      force: [0.7, 0.88],
      drums: 1,
      lead: ['men', 'low_brass'],
    },
    {
      tune: 'verse',
      force: [0.7, 0.8],
      drums: 2,
      lead: ['horns'],
      answer: ['horns', 'men'],
      figure: 'short_strings',
      ground: 'low_brass',
    },
    {
      tune: 'chant',
      force: [0.8, 0.95],
      drums: 2,
      lead: ['men', 'horns'],
      shift: 3,
      figure: 'short_strings',
    },
    {
      tune: 'verse',
      force: [0.85, 0.95],
      drums: 3,
      lead: ['violins', 'horns'],
      answer: ['trumpets', 'men'],
      below: 'low_brass',
      figure: 'short_strings',
    },
    {
      tune: 'embers',
      force: [0.5, 0.55],
      drums: 0,
      lead: ['cellos'],
      answer: ['flute'],
      figure: 'lute',
      pad: 'violas',
    },
    {
      tune: 'refrain',
      force: [0.9, 1],
      drums: 3,
      lead: ['trumpets', 'horns'],
      below: 'low_brass',
      counter: 'violins',
      pad: 'men',
      figure: 'short_strings',
    },
  ],
});
