// A working song: hammers keep the time, one voice begins, the whole hall ends the line.
import { define_theme } from '../../sound_tools/composing/composer.ts';

/**
 * Bass and anvil interlock: the bass strikes on steps 0 and 4 of eight, counted from 0, and the
 * anvil on 2 and 6 in each bar that has it, so shifting one pattern closes the gap left for the
 * other. The lists within drums may differ in length, as the second holds a single bar, and {}
 * stands for a bar without drums. The hammers rest for three bars and a half, then 'r:4 3:2 5:2'
 * fills the last with 4 + 2 + 2. In the verse section the spread gives the same result as one flat
 * object; a figure written inside it would lose to the one after it.
 */
export const dwarves = define_theme({
  tonic: 48,
  scale: 'dorian',
  pace: 192,
  heralds: ['low_brass', 'horns'],
  rhythm: {
    bar: 8,
    half: 4,
    bass: '9...8...',
    figures: ['0.2.0.2.', '0.3.2.3.', '0.2.3.43'],
    accents: '95658565',
    calm_figure: '0...2...',
    drums: [
      [{ war_drum: '4.......' }, {}],
      [{ anvil: '..6...6.', war_drum: '8...6...' }],
      [
        { anvil: '..7...7.', war_drum: '9...7...', frame_drum: '..5..55.' },
        { anvil: '..7...76', war_drum: '9...7..6', frame_drum: '..5..5..' },
      ],
      [
        { anvil: '..9...97', war_drum: '9..79...', side_drum: '..7...7.', frame_drum: '.6.66.66' },
        { anvil: '..9.7.9.', war_drum: '9..79..7', side_drum: '..7...77', frame_drum: '.6.66...' },
      ],
    ],
    turn: { war_drum: '9...9.99', anvil: '..7.7.8.' },
  },
  tunes: {
    hammers: { chords: '1 1 7 1', melody: 'r:8 | r:8 | r:8 | r:4 3:2 5:2' },
    verse: {
      chords: '1 1 4 1 7 1 4 1',
      melody: `1:2 1:2 5:2 5:2 | 4:2 3:2 1:4 | 4:2 4:2 8:2 6:2 | 5:6 r:2 |
        7:2 7:2 4:2 4:2 | 5:2 3:2 1:4 | 4:2 6:2 4:2 2:2 | 1:6 r:2`,
    },
    refrain: {
      chords: '3 7 4 1 3 7 5 1',
      melody: `5:4 7:4 | 9:3 7:1 4:4 | 6:4 8:2 6:2 | 5:6 r:2 | 7:4 10:4 | 9:4 7:4 | 9:2 7:2 5:2 7:2 | 8:6 r:2`,
    },
    halls: {
      chords: '1 7 4 1 3 7 4 5',
      melody: '5:6 3:2 | 4:6 2:2 | 6:4 4:4 | 5:6 r:2 | 7:6 5:2 | 9:4 7:4 | 8:4 6:4 | 7:6 r:2',
    },
  },
  form: [
    {
      tune: 'hammers',
      force: [0.7, 0.78],
      drums: 1,
      lead: ['horns'],
      figure: 'short_strings',
    },
    {
      ...{
        tune: 'verse',
        force: [0.65, 0.8],
        drums: 1,
        lead: ['men'],
        answer: ['men', 'horns', 'low_brass'],
      },
      figure: 'short_strings',
    },
    {
      tune: 'refrain',
      force: [0.75, 0.9],
      drums: 2,
      lead: ['horns', 'violins'],
      below: 'low_brass',
      figure: 'short_strings',
      pad: 'men',
    },
    {
      tune: 'halls',
      force: [0.4, 0.75],
      drums: 0,
      lead: ['cellos'],
      answer: ['choir', 'horns'],
      figure: 'harp',
      pad: 'men',
    },
    {
      tune: 'refrain',
      force: [0.95, 1],
      drums: 3,
      lead: ['trumpets', 'horns'],
      below: 'low_brass',
      figure: 'short_strings',
      pad: 'choir',
      counter: 'violins',
    },
  ],
});
