// Bright and strange: a raised fourth, notes that run like quicksilver, and keys that change as if by magic.
import { define_theme } from '../../sound_tools/composing/composer.ts';

export const wizards = define_theme({
  tonic: 48,
  scale: 'lydian',
  pace: 228,
  heralds: ['horns', 'choir'],
  rhythm: {
    bar: 8,
    half: 4,
    bass: '9.....6.',
    figures: ['01234321', '02341432', '43210123'],
    accents: '84657465',
    calm_figure: '01234.3.',
    drums: [
      [{}, { frame_drum: '......3.' }],
      [
        { frame_drum: '6...4...', shaker: '4.3.4.32' },
        { frame_drum: '6..4..4.', shaker: '4.3.4.32' },
      ],
      [
        { war_drum: '8.....5.', frame_drum: '..5.5..5', shaker: '52435243' },
        { war_drum: '7...5...', frame_drum: '..5..55.', shaker: '52435243' },
      ],
      [
        { war_drum: '9..6..7.', frame_drum: '..6.6.66', shaker: '63536353', side_drum: '....6..4' },
        { war_drum: '9...7.6.', frame_drum: '.66..66.', shaker: '63536353', side_drum: '....6.44' },
      ],
    ],
    turn: { war_drum: '8...8.8.', frame_drum: '.456.567' },
  },
  tunes: {
    sparks: { chords: '1 2 1 2', melody: 'r:8 | r:4 6:1 9:3 | r:8 | r:2 6:1 8:1 11:4' },
    verse: {
      chords: '1 2 1 2 6 3 2 5',
      melody: `5:2 3:2 5:2 8:2 | 9:3 8:1 6:4 | 8:2 7:1 5:1 3:4 | 4:2 6:4 r:2 |
        6:2 5:2 6:2 8:2 | 7:3 5:1 3:4 | 4:2 6:2 9:4 | 7:6 r:2`,
    },
    refrain: {
      chords: '1 5 6 2 1 5 2 1',
      melody: `8:4 7:2 5:2 | 9:4 7:2 5:2 | 10:2 8:2 6:2 8:2 | 9:6 r:2 |
        10:4 9:2 8:2 | 9:2 7:2 9:2 12:2 | 11:3 9:1 6:4 | 8:6 r:2`,
    },
    tower: {
      chords: '1 2 1 2 6 3 2 5',
      melody: `3:6 5:2 | 4:4 6:4 | 5:3 7:1 8:4 | 6:6 r:2 | 8:4 6:4 | 7:3 5:1 3:4 | 4:4 9:4 | 7:6 r:2`,
    },
  },
  form: [
    {
      tune: 'tower',
      force: [0.5, 0.6],
      drums: 0,
      lead: ['choir'],
      answer: ['flute'],
      figure: 'harp',
      pad: 'violas',
      ground: 'cellos',
    },
    {
      tune: 'verse',
      force: [0.62, 0.72],
      drums: 1,
      lead: ['flute', 'dulcimer'],
      answer: ['violins'],
      figure: 'harp',
      pad: 'violas',
    },
    {
      tune: 'refrain',
      force: [0.74, 0.86],
      drums: 2,
      lead: ['violins', 'trumpets'],
      counter: 'cellos',
      pad: 'choir',
      figure: 'dulcimer',
      shift: 3,
    },
    {
      tune: 'sparks',
      force: [0.5, 0.95],
      drums: 2,
      lead: ['dulcimer', 'trumpets'],
      pad: 'choir',
      figure: 'dulcimer',
      ground: 'low_brass',
      shift: 2,
      pause: true,
    },
    {
      tune: 'refrain',
      force: [0.94, 1],
      drums: 3,
      lead: ['violins', 'trumpets'],
      below: 'horns',
      counter: 'cellos',
      pad: 'choir',
      figure: 'dulcimer',
      ground: 'low_brass',
    },
    {
      tune: 'sparks',
      force: [0.8, 0.5],
      drums: 1,
      lead: ['dulcimer'],
      figure: 'harp',
      pad: 'violas',
    },
  ],
});
