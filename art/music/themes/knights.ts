// A march in D minor: horns call, trumpets answer, and the field prays before the charge.
import { define_theme } from '../../sound_tools/composing/composer.ts';

/**
 * Standing first in THEMES, this theme becomes Battle_Theme_1, and it and its call are the music
 * made in stage 'first'. The plus signs go in pairs: where the melody has 7+, the chord of that
 * bar is 5+, as in the refrain's seventh bar. That bar, '8:2 7+:2 9:3 7+:1', still counts 2 + 2 +
 * 3 + 1 = 8, since the plus belongs to the note and not to its length. The charge is a short tune
 * of four chords and four bars; its force pair [0.45, 0.95] ends where the pair of the final
 * refrain, [0.95, 1], begins, so the two should be changed together.
 */
export const knights = define_theme({
  tonic: 50,
  scale: 'minor',
  pace: 216,
  heralds: ['horns', 'trumpets'],
  rhythm: {
    bar: 8,
    half: 4,
    bass: '9..5..7.',
    figures: ['02320232', '0.32.343', '2343..2.'],
    accents: '85675867',
    calm_figure: '0.2.3.4.',
    drums: [
      [{ frame_drum: '5...3.2.' }, { frame_drum: '4.....3.' }],
      [
        { war_drum: '7.......', side_drum: '5..3..32' },
        { war_drum: '6...4...', side_drum: '4..33.3.' },
      ],
      [
        { war_drum: '9.....6.', side_drum: '6..43.43', shaker: '52435243' },
        { war_drum: '8...5.6.', side_drum: '5.433.55', shaker: '52435243' },
      ],
      [
        { war_drum: '9..6..7.', side_drum: '7.55.567', shaker: '52435243', frame_drum: '7...6...' },
        { war_drum: '9..6.77.', side_drum: '6.556.66', shaker: '52435243', frame_drum: '7..6..6.' },
      ],
    ],
    turn: { war_drum: '8..7.7.8', side_drum: '4.445567' },
  },
  tunes: {
    opening: {
      chords: '1 1 7 5+',
      melody: 'r:8 | r:4 1:1 1:1 1:2 | r:4 2:1 2:1 2:2 | 5:6 r:2',
    },
    verse: {
      chords: '1 6 3 7 1 6 4 5+',
      melody: `1:3 5:1 5:2 4:1 3:1 | 3:3 2:1 1:4 | 3:3 7:1 7:2 6:1 5:1 | 4:6 r:2 |
        5:3 8:1 8:2 7:1 5:1 | 6:3 5:1 3:4 | 4:2 6:2 8:2 6:2 | 5:6 r:2`,
    },
    refrain: {
      chords: '6 7 1 3 6 7 5+ 1',
      melody: `6:2 6:1 7:1 8:4 | 7:3 6:1 4:4 | 5:2 3:2 5:3 7:1 | 7:6 r:2 |
        8:2 8:1 9:1 10:4 | 9:3 8:1 7:4 | 8:2 7+:2 9:3 7+:1 | 8:6 r:2`,
    },
    prayer: {
      chords: '6 3 4 1 6 7 4 5+',
      melody: `3:4 1:2 3:2 | 5:6 3:2 | 6:3 5:1 4:4 | 5:3 4:1 3:4 |
        3:4 6:2 8:2 | 9:6 7:2 | 8:3 6:1 4:4 | 5:6 r:2`,
    },
    charge: {
      chords: '6 7 5+ 5+',
      melody: '6:2 6:2 8:4 | 7:2 7:2 9:4 | 7+:2 7+:2 9:4 | 12:4 r:4',
    },
  },
  form: [
    {
      tune: 'opening',
      force: [0.5, 0.68],
      drums: 1,
      lead: ['horns'],
      figure: 'short_strings',
    },
    {
      tune: 'verse',
      force: [0.6, 0.72],
      drums: 1,
      lead: ['horns'],
      answer: ['violins', 'horns'],
      figure: 'short_strings',
      pad: 'violas',
    },
    {
      tune: 'refrain',
      force: [0.7, 0.85],
      drums: 2,
      lead: ['trumpets', 'violins'],
      below: 'horns',
      figure: 'short_strings',
      pad: 'choir',
      counter: 'cellos',
    },
    {
      tune: 'prayer',
      force: [0.4, 0.55],
      drums: 0,
      lead: ['flute'],
      answer: ['violins', 'flute'],
      figure: 'harp',
      pad: 'violas',
      ground: 'cellos',
    },
    {
      tune: 'charge',
      force: [0.45, 0.95],
      drums: 2,
      lead: ['violins', 'trumpets'],
      below: 'horns',
      figure: 'short_strings',
      ground: 'low_brass',
      pause: true,
    },
    {
      tune: 'refrain',
      force: [0.95, 1],
      drums: 3,
      lead: ['trumpets', 'violins'],
      below: 'horns',
      figure: 'short_strings',
      pad: 'choir',
      counter: 'cellos',
      ground: 'low_brass',
    },
  ],
});
