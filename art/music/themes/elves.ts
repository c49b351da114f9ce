// A dance through the wood, light on its feet: flute and strings chase each other, horns call from far away.
import { define_theme } from '../../sound_tools/composing/composer.ts';

/**
 * Six steps make two groups of three, with the bass on steps 0 and 3 and half at 3. The verse
 * opens with '5:2 3:1 5:2 8:1', where 2 + 1 + 2 + 1 fills the bar. Four tunes of eight bars serve
 * ten sections: verse and refrain come three times each, shade and glade twice, so an edit to one
 * melody is heard in several settings. The two glades stand side by side and their force pairs
 * join, [0.4, 0.45] and then [0.45, 0.6]. The last pair falls from 0.95 to 0.7, nearer to the 0.6
 * of the opening verse, which matters because the theme is written as a loop.
 */
export const elves = define_theme({
  tonic: 50,
  scale: 'mixolydian',
  pace: 336,
  heralds: ['horns', 'flute'],
  rhythm: {
    bar: 6,
    half: 3,
    bass: '9..6..',
    figures: ['023432', '0.2343', '4.3.23'],
    accents: '856745',
    calm_figure: '0.23.4',
    drums: [
      [{}, { frame_drum: '...3..' }],
      [
        { frame_drum: '6..4.3', shaker: '4.34.3' },
        { frame_drum: '5.34..', shaker: '4.34.3' },
      ],
      [
        { frame_drum: '8.45.4', shaker: '523523', war_drum: '6.....' },
        { frame_drum: '7..545', shaker: '523523' },
      ],
      [
        { war_drum: '8..6..', frame_drum: '8.56.5', shaker: '634634', rim: '..5..5' },
        { war_drum: '7..6.5', frame_drum: '7.5655', shaker: '634634', rim: '..5.5.' },
      ],
    ],
    turn: { war_drum: '7..6.6', frame_drum: '745666' },
  },
  tunes: {
    verse: {
      chords: '1 1 7 7 1 4 5 1',
      melody: `5:2 3:1 5:2 8:1 | 5:2 4:1 3:3 | 4:2 2:1 4:2 7:1 | 4:2 3:1 2:3 |
        3:2 4:1 5:2 8:1 | 8:2 6:1 4:3 | 5:2 4:1 2:3 | 1:5 r:1`,
    },
    refrain: {
      chords: '4 1 7 1 4 1 7 1',
      melody: `6:2 7:1 8:3 | 5:2 6:1 5:3 | 4:2 5:1 7:3 | 5:2 4:1 3:3 |
        6:2 7:1 8:3 | 10:2 9:1 8:3 | 7:2 9:1 7:2 4:1 | 8:5 r:1`,
    },
    shade: {
      chords: '2 6 2 5 2 6 4 5',
      melody: `6:3 4:3 | 3:2 1:1 3:3 | 4:2 6:1 9:3 | 9:2 7:1 5:3 |
        6:3 9:3 | 8:2 6:1 3:3 | 4:2 6:1 8:3 | 7:5 r:1`,
    },
    glade: {
      chords: '6 5 4 1 6 5 4 5',
      melody: `3:4 1:2 | 2:4 5:2 | 4:4 6:2 | 5:6 | 6:4 8:2 | 7:4 5:2 | 6:2 5:1 4:3 | 2:5 r:1`,
    },
  },
  form: [
    {
      tune: 'verse',
      force: [0.6, 0.68],
      drums: 1,
      lead: ['flute'],
      figure: 'lute',
    },
    {
      tune: 'verse',
      force: [0.6, 0.7],
      drums: 1,
      lead: ['violins'],
      answer: ['flute', 'violins'],
      figure: 'lute',
      pad: 'violas',
    },
    {
      tune: 'refrain',
      force: [0.7, 0.8],
      drums: 2,
      lead: ['violins', 'flute'],
      counter: 'horns',
      figure: 'lute',
      pad: 'violas',
    },
    {
      tune: 'shade',
      force: [0.6, 0.7],
      drums: 1,
      lead: ['cellos'],
      answer: ['horns', 'cellos'],
      figure: 'lute',
      pad: 'violas',
    },
    {
      tune: 'glade',
      force: [0.4, 0.45],
      drums: 0,
      lead: ['flute'],
      figure: 'harp',
      pad: 'violas',
    },
    {
      tune: 'glade',
      force: [0.45, 0.6],
      drums: 0,
      lead: ['cellos'],
      answer: ['violins'],
      figure: 'harp',
      pad: 'violas',
      ground: 'cellos',
    },
    {
      tune: 'shade',
      force: [0.55, 0.95],
      drums: 2,
      lead: ['violins', 'cellos'],
      below: 'horns',
      figure: 'lute',
      pad: 'violas',
      pause: true,
    },
    {
      tune: 'refrain',
      force: [0.9, 1],
      drums: 3,
      lead: ['violins', 'trumpets'],
      below: 'horns',
      figure: 'lute',
      pad: 'choir',
      ground: 'low_brass',
    },
    {
      tune: 'verse',
      force: [0.85, 0.9],
      drums: 2,
      lead: ['flute', 'violins'],
      answer: ['horns'],
      figure: 'lute',
      pad: 'violas',
      counter: 'cellos',
    },
    {
      tune: 'refrain',
      force: [0.95, 0.7],
      drums: 3,
      lead: ['violins', 'flute'],
      counter: 'horns',
      figure: 'lute',
      pad: 'choir',
    },
  ],
});
