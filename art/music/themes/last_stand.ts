// A last stand on a hill: the strings run, the drums break over them, and the choir holds out.
import { define_theme } from '../../sound_tools/composing/composer.ts';

/**
 * The bass strikes on each even step of the eight, with its 9s on steps 0 and 4, so half at 4
 * falls on a strong mark. The storm keeps its first and third bars silent and fills the second
 * with 'r:4 3:1 2:1 1:2', which is 4 + 1 + 1 + 2 = 8. A 7+ in a melody stands over the chord 5+,
 * in the storm's last bar and the refrain's seventh; a change of chord there has to take the note
 * along. The second storm has a pause and the force pair [0.6, 0.95], which meets the [0.95, 1] of
 * the closing refrain.
 */
export const last_stand = define_theme({
  tonic: 47,
  scale: 'minor',
  pace: 256,
  heralds: ['horns', 'trumpets'],
  rhythm: {
    bar: 8,
    half: 4,
    bass: '9.6.9.6.',
    figures: ['00230023', '00340032', '23432320'],
    accents: '95779577',
    calm_figure: '0.23..4.',
    drums: [
      [{ frame_drum: '4.......' }, {}],
      [
        { war_drum: '8...5...', frame_drum: '..5...55' },
        { war_drum: '8..5....', frame_drum: '..5.5..5' },
      ],
      [
        { war_drum: '9..7..5.', frame_drum: '..6.5.6.', rim: '3.3.3.33' },
        { war_drum: '9..7.5..', frame_drum: '..6...66', rim: '3.3.3.33' },
      ],
      [
        { war_drum: '9..7.77.', side_drum: '..7...75', frame_drum: '6.5.6.55', shaker: '63536353' },
        { war_drum: '9.77..7.', side_drum: '..7...77', frame_drum: '6..56.56', shaker: '63536353' },
      ],
    ],
    turn: { war_drum: '9.9.8888', side_drum: '34455667' },
  },
  tunes: {
    storm: { chords: '1 6 4 5+', melody: 'r:8 | r:4 3:1 2:1 1:2 | r:8 | r:4 5:1 6:1 7+:2' },
    verse: {
      chords: '1 1 6 7 1 1 4 5+',
      melody: `5:4 3:2 1:2 | 3:3 2:1 1:4 | 1:2 3:2 6:4 | 4:3 3:1 2:4 |
        5:4 3:2 5:2 | 8:3 7:1 5:4 | 6:2 5:2 4:4 | 5:6 r:2`,
    },
    refrain: {
      chords: '6 7 1 3 6 7 5+ 1',
      melody: `8:3 7:1 6:4 | 7:3 6:1 4:4 | 5:2 8:2 5:2 3:2 | 5:4 7:4 |
        8:3 9:1 10:4 | 9:3 8:1 7:4 | 7+:3 6:1 5:2 7+:2 | 8:6 r:2`,
    },
    farewell: {
      chords: '1 4 7 3 6 4 5+ 5+',
      melody: `5:6 3:2 | 4:4 6:4 | 4:3 3:1 2:4 | 3:6 r:2 | 1:4 3:4 | 6:3 5:1 4:4 | 5:8 | 2:6 r:2`,
    },
  },
  form: [
    {
      tune: 'farewell',
      force: [0.5, 0.6],
      drums: 0,
      lead: ['choir'],
      answer: ['cellos', 'flute'],
      figure: 'harp',
      pad: 'violas',
    },
    {
      tune: 'storm',
      force: [0.6, 0.8],
      drums: 2,
      lead: ['horns', 'cellos'],
      figure: 'short_strings',
    },
    {
      tune: 'verse',
      force: [0.68, 0.8],
      drums: 1,
      lead: ['horns'],
      answer: ['violins', 'horns'],
      pad: 'violas',
      figure: 'short_strings',
    },
    {
      tune: 'refrain',
      force: [0.8, 0.9],
      drums: 2,
      lead: ['violins', 'trumpets'],
      counter: 'horns',
      pad: 'choir',
      figure: 'short_strings',
    },
    {
      tune: 'verse',
      force: [0.6, 0.78],
      drums: 2,
      lead: ['cellos', 'violas'],
      answer: ['horns'],
      pad: 'choir',
      figure: 'short_strings',
    },
    {
      tune: 'storm',
      force: [0.6, 0.95],
      drums: 2,
      lead: ['trumpets', 'horns'],
      figure: 'short_strings',
      ground: 'low_brass',
      pause: true,
    },
    {
      tune: 'refrain',
      force: [0.95, 1],
      drums: 3,
      lead: ['violins', 'trumpets'],
      below: 'horns',
      pad: 'choir',
      figure: 'short_strings',
      ground: 'low_brass',
    },
  ],
});
