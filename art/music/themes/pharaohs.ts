// Seven beats of the desert: reeds and lute over hand drums, and gold that glitters in the heat.
import { define_theme } from '../../sound_tools/composing/composer.ts';

/**
 * Seven steps are grouped as three, two and two: bass and calm_figure strike on steps 0, 3 and 5,
 * counted from 0, and half is 3, the end of the long group. The verse follows with '5:3 6:2 5:2',
 * 3 + 2 + 2 = 7, and the dunes rest for those first three steps before their phrases enter. A
 * pattern copied from a theme with eight steps would fail the bar test. The tombs come twice in a
 * row, first at a level force of [0.45, 0.45], then with [0.5, 0.85] and a pause before the
 * refrain. The last verse goes down to 0.7, close to the 0.6 at which the dunes open the loop.
 */
export const pharaohs = define_theme({
  tonic: 50,
  scale: 'phrygian_major',
  pace: 294,
  heralds: ['shawms', 'trumpets'],
  rhythm: {
    bar: 7,
    half: 3,
    bass: '9..6.7.',
    figures: ['0.23.2.', '0.232.3', '2.31.2.'],
    accents: '9557565',
    calm_figure: '0..2.3.',
    drums: [
      [{ frame_drum: '4......' }, { frame_drum: '4..3...' }],
      [
        { frame_drum: '8.46.5.', rim: '..3..3.' },
        { frame_drum: '8.46.54', rim: '..3..3.' },
      ],
      [
        { frame_drum: '9.57.6.', rim: '..4.4.4', shaker: '5345353', war_drum: '7......' },
        { frame_drum: '9.57.65', rim: '.44..4.', shaker: '5345353', war_drum: '7......' },
      ],
      [
        { frame_drum: '9.68.7.', rim: '.55.5.5', shaker: '6456464', war_drum: '9..7.7.' },
        { frame_drum: '9.68676', rim: '.55..5.', shaker: '6456464', war_drum: '9..7.7.' },
      ],
    ],
    turn: { frame_drum: '8678788', war_drum: '9..9.9.' },
  },
  tunes: {
    dunes: { chords: '1 2 1 1', melody: 'r:7 | r:3 6:1 4:1 2:2 | r:7 | r:3 1:1 2:1 3:2' },
    verse: {
      chords: '1 1 2 1 1 4 7 1',
      melody: `5:3 6:2 5:2 | 3:3 4:1 3:1 1:2 | 2:3 4:2 6:2 | 5:5 r:2 |
        8:3 7:1 6:1 5:2 | 6:3 8:2 6:2 | 4:3 2:2 0:2 | 1:5 r:2`,
    },
    refrain: {
      chords: '4 1 2 1 4 1 2 1',
      melody: `8:5 6:2 | 8:3 5:4 | 9:3 8:1 7:1 6:2 | 5:5 r:2 | 11:3 8:2 6:2 | 10:3 8:2 5:2 | 6:3 9:2 6:2 | 8:5 r:2`,
    },
    tombs: {
      chords: '1 2 1 7 4 1 2 1',
      melody: '5:7 | 6:5 4:2 | 5:3 3:4 | 2:5 r:2 | 8:7 | 10:3 8:4 | 9:3 6:2 4:2 | 5:5 r:2',
    },
  },
  form: [
    {
      tune: 'dunes',
      force: [0.6, 0.68],
      drums: 1,
      lead: ['lute'],
      ground: 'cellos',
    },
    {
      tune: 'verse',
      force: [0.6, 0.7],
      drums: 1,
      lead: ['shawms'],
      figure: 'lute',
      ground: 'cellos',
    },
    {
      tune: 'verse',
      force: [0.7, 0.8],
      drums: 2,
      lead: ['violins'],
      answer: ['shawms', 'violins'],
      figure: 'dulcimer',
      pad: 'violas',
      counter: 'cellos',
    },
    {
      tune: 'refrain',
      force: [0.8, 0.9],
      drums: 2,
      lead: ['violins', 'trumpets'],
      below: 'horns',
      figure: 'dulcimer',
      pad: 'choir',
    },
    {
      tune: 'tombs',
      force: [0.45, 0.45],
      drums: 0,
      lead: ['flute'],
      figure: 'harp',
      pad: 'violas',
    },
    {
      tune: 'tombs',
      force: [0.5, 0.85],
      drums: 1,
      lead: ['flute', 'violas'],
      answer: ['shawms'],
      figure: 'dulcimer',
      pad: 'men',
      ground: 'cellos',
      pause: true,
    },
    {
      tune: 'refrain',
      force: [0.95, 1],
      drums: 3,
      lead: ['trumpets', 'violins'],
      below: 'horns',
      figure: 'dulcimer',
      pad: 'choir',
      ground: 'low_brass',
    },
    {
      tune: 'verse',
      force: [0.9, 0.7],
      drums: 2,
      lead: ['shawms', 'violins'],
      below: 'horns',
      figure: 'dulcimer',
      pad: 'violas',
      ground: 'low_brass',
    },
  ],
});
