/*
 * Checks the hand-written strings of the themes against the length of their bar, once per theme.
 * Patterns are measured by their characters and melodies by the sum of their note lengths, and a
 * melody must also have as many bars as bars_of counts for its tune.
 */
import { expect, test } from 'vitest';
import { bars_of } from '../sound_tools/composing/harmony.ts';
import type { Beats } from '../sound_tools/composing/rhythms.ts';
import { THEMES } from './themes.ts';

/**
 * The instruments don't matter here, only their strings; an empty bar of drums gives an empty list
 * and so passes.
 */
const marks_of = (beats: Beats): string[] => Object.values(beats);

test.each(THEMES.map((theme, index) => [index + 1, theme] as const))(
  'every bar of theme %i is full',
  (_, theme) => {
    const { bar, bass, figures, accents, calm_figure, drums, turn } = theme.rhythm;
    // drums is a list of lists of bars: flat() joins the inner lists, then marks_of opens each bar
    // into its strings. The turn is a single bar and needs no flattening.
    const patterns = [
      bass,
      ...figures,
      accents,
      calm_figure,
      ...drums.flat().flatMap(marks_of),
      ...marks_of(turn),
    ];
    // Comparing with an empty list makes a failure show the very strings that have the wrong
    // length.
    expect(patterns.filter((marks) => marks.length !== bar)).toEqual([]);
    // Accents need a digit on every step; the dots that other patterns may hold are refused here.
    expect(accents).toMatch(/^\d+$/);

    for (const tune of Object.values(theme.tunes)) {
      // Splitting at the colon leaves each length at the start of a piece, followed by the next
      // note's name, and parseInt stops at the space. '1:2 1:1 3:1' becomes '1', '2 1', '1 3',
      // '1', which adds up to 4. The first piece has no length and counts as 0.
      const lengths = tune.melody
        .split('|')
        .map((notes) =>
          notes.split(':').reduce((sum, text, index) => sum + (index ? Number.parseInt(text, 10) : 0), 0),
        );
      // One comparison covers both the number of bars and the length of each; the melody is passed
      // as the message so that a failure names its tune.
      expect(lengths, tune.melody).toEqual(Array(bars_of(tune)).fill(bar));
    }
  },
);
