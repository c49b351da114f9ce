// A war that has lasted too long: the strings hand one line from one to the next, and bells freeze over it.
import { define_theme } from '../../sound_tools/composing/composer.ts';

export const winter_siege = define_theme({
  tonic: 45,
  scale: 'dorian',
  pace: 200,
  heralds: ['horns', 'violins'],
  rhythm: {
    bar: 8,
    half: 4,
    bass: '9.....5.',
    figures: ['0.2.3.2.', '0.3.4.3.', '2.3.0.23'],
    accents: '75556555',
    calm_figure: '0.2.3.4.',
    drums: [
      [{}, { war_drum: '....3...' }],
      [{ war_drum: '7.......' }, { war_drum: '6.....4.' }],
      [
        { war_drum: '8...5...', side_drum: '4..3..32' },
        { war_drum: '8.....6.', side_drum: '4..33.3.' },
      ],
      [
        { war_drum: '9...7.6.', side_drum: '7..55.56', frame_drum: '7...7...' },
        { war_drum: '9..6..7.', side_drum: '7..5.556', frame_drum: '7...7...' },
      ],
    ],
    turn: { war_drum: '8...7.78', side_drum: '33445567' },
  },
  tunes: {
    frost: { chords: '1 4 1 7', melody: '5:8 | 6:8 | 5:8 | 4:6 r:2' },
    verse: {
      chords: '1 4 1 7 1 4 7 1',
      melody: `5:4 3:2 5:2 | 6:3 5:1 4:4 | 5:2 3:2 1:2 3:2 | 2:6 r:2 |
        5:3 7:1 8:4 | 6:4 4:2 6:2 | 7:2 6:2 4:2 2:2 | 1:6 r:2`,
    },
    refrain: {
      chords: '3 4 1 7 3 4 5 1',
      melody: `7:4 5:4 | 6:4 8:4 | 8:3 7:1 5:4 | 7:4 4:4 | 7:4 10:4 | 8:4 6:4 | 7:3 6:1 5:2 7:2 | 8:6 r:2`,
    },
    letters: {
      chords: '3 7 4 1 3 7 4 5',
      melody: `5:3 4:1 3:4 | 2:6 4:2 | 4:2 6:2 8:4 | 5:6 r:2 | 7:3 8:1 10:4 | 9:6 7:2 | 8:2 6:2 4:4 | 5:6 r:2`,
    },
  },
  form: [
    {
      tune: 'frost',
      force: [0.55, 0.58],
      drums: 0,
      lead: ['bells', 'flute'],
      pad: 'violas',
    },
    {
      tune: 'verse',
      force: [0.55, 0.7],
      drums: 1,
      lead: ['cellos'],
      answer: ['violins', 'cellos'],
      figure: 'short_strings',
      pad: 'violas',
    },
    {
      tune: 'refrain',
      force: [0.7, 0.85],
      drums: 2,
      lead: ['violins', 'horns'],
      counter: 'cellos',
      figure: 'short_strings',
      pad: 'choir',
    },
    {
      tune: 'letters',
      force: [0.4, 0.6],
      drums: 0,
      lead: ['flute'],
      answer: ['cellos'],
      figure: 'harp',
      pad: 'violas',
    },
    {
      tune: 'refrain',
      force: [0.9, 1],
      drums: 3,
      lead: ['violins', 'trumpets'],
      below: 'horns',
      figure: 'short_strings',
      pad: 'choir',
      counter: 'cellos',
      ground: 'low_brass',
    },
  ],
});
