// The heroes that a new player chooses from: a man and a woman of each people.
import type { ArtTask } from '../tools/art_task.ts';
import { picture_file } from '../tools/picture_file.ts';
import { paint_hero } from './people/hero.ts';
import { HEROES } from './people/peoples.ts';

export const tasks: ArtTask[] = Object.entries(HEROES).flatMap(([people, heroes], index) =>
  (['man', 'woman'] as const).map((sex): ArtTask => {
    const path = `i/reg_html/heroes/${index + 1}${sex === 'woman' ? 'w' : ''}.png`;
    return {
      name: `hero_${people}_${sex}`,
      outputs: [path],
      stage: 'later',
      make: async () => ({ [path]: picture_file(paint_hero(heroes[sex])) }),
    };
  }),
);
