// Ten beats to a bar and iron under all of them: brass from below, and a scale that burns.
import { define_theme } from '../../sound_tools/composing/composer.ts';

/**
 * Ten steps fall into three, three, two and two. The bass strikes on steps 0, 3, 6 and 8, counted
 * from 0, and half is 6, where the pairs begin; the anvil strikes there too in each bar that has
 * one. The verse opens with '1:3 1:3 3:2 5:2', and 3 + 3 + 2 + 2 gives the full ten. In the forge
 * the bars 'r:10' are silent in the melody but still need their chords, so that four chords meet
 * four bars. The same forge comes twice, with the force pair [0.85, 0.6] early on and [0.6, 1]
 * with shift 1 and a pause before the last verse.
 */
export const demons = define_theme({
  tonic: 47,
  scale: 'phrygian_major',
  pace: 288,
  heralds: ['low_brass', 'trumpets'],
  rhythm: {
    bar: 10,
    half: 6,
    bass: '9..9..7.7.',
    figures: ['000000.0.3', '0.00.03.2.', '000.00.2.3'],
    accents: '9569568575',
    calm_figure: '0..2..3.4.',
    drums: [
      [{ war_drum: '5.........' }, { war_drum: '5..3......' }],
      [
        { war_drum: '9..7..5...', anvil: '......5...' },
        { war_drum: '9..7..5.5.', anvil: '......5...' },
      ],
      [
        { war_drum: '9..8..6.6.', frame_drum: '.45.45....', anvil: '......7.5.' },
        { war_drum: '9..8..6.66', frame_drum: '.45.45.5..', anvil: '......7...' },
      ],
      [
        { war_drum: '9.69.68.8.', side_drum: '...5..7.7.', frame_drum: '.66.66.6.6', anvil: '9.....8.6.' },
        { war_drum: '9.69.68.88', side_drum: '...5..7.77', frame_drum: '.66.66.6..', anvil: '9.....8...' },
      ],
    ],
    turn: { war_drum: '9..9..9999', side_drum: '3344556678' },
  },
  tunes: {
    forge: { chords: '1 2 1 2', melody: 'r:10 | r:6 2:2 2:2 | r:10 | 2:3 4:3 6:4' },
    verse: {
      chords: '1 2 1 7 1 2 7 1',
      melody: `1:3 1:3 3:2 5:2 | 4:3 2:3 4:4 | 5:3 3:3 1:4 | 2:6 r:4 |
        8:3 5:3 3:2 5:2 | 6:3 4:3 6:4 | 7:3 4:3 2:4 | 1:6 r:4`,
    },
    refrain: {
      chords: '4 1 2 1 4 2 7 1',
      melody: `8:6 6:4 | 8:3 5:3 8:4 | 9:3 6:3 9:4 | 8:6 r:4 |
        11:6 8:4 | 9:3 11:3 9:4 | 9:3 7:3 4:4 | 8:6 r:4`,
    },
    pit: {
      chords: '1 2 1 2 4 1 2 1',
      melody: '1:10 | 2:6 4:4 | 3:6 1:4 | 2:6 r:4 | 6:6 4:4 | 5:6 3:4 | 4:3 6:3 4:4 | 5:6 r:4',
    },
  },
  form: [
    {
      tune: 'refrain',
      force: [0.92, 0.96],
      drums: 3,
      lead: ['trumpets', 'horns'],
      below: 'low_brass',
      pad: 'men',
      figure: 'short_strings',
    },
    {
      tune: 'forge',
      force: [0.85, 0.6],
      drums: 1,
      lead: ['low_brass'],
      figure: 'short_strings',
    },
    {
      tune: 'verse',
      force: [0.68, 0.85],
      drums: 2,
      lead: ['horns', 'low_brass'],
      answer: ['violins'],
      pad: 'men',
      figure: 'short_strings',
    },
    {
      tune: 'pit',
      force: [0.55, 0.65],
      drums: 0,
      lead: ['men'],
      answer: ['cellos', 'men'],
      figure: 'lute',
      pad: 'violas',
    },
    {
      tune: 'forge',
      force: [0.6, 1],
      drums: 2,
      lead: ['low_brass', 'horns'],
      pad: 'choir',
      figure: 'short_strings',
      shift: 1,
      pause: true,
    },
    {
      tune: 'verse',
      force: [0.96, 1],
      drums: 3,
      lead: ['trumpets', 'violins'],
      answer: ['horns', 'violins'],
      below: 'low_brass',
      pad: 'choir',
      figure: 'short_strings',
    },
  ],
});
