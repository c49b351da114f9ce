// The portraits of the creatures that registration shows below the hero, seven for each people. A creature that has a
// program in `art/models` gets its portrait from its own figure and is left out here.

import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { ArtTask } from '../tools/art_task.ts';
import { FACTIONS } from '../tools/factions.ts';
import { picture_file } from '../tools/picture_file.ts';
import { frame_portrait, PORTRAIT_SIZES } from '../tools/portrait.ts';
import { reduce } from '../tools/reduce.ts';
import type { ArmsName } from './painting/charges.ts';
import { PORTRAITS } from './people/creatures.ts';

const has_figure = (name: string) => existsSync(join(import.meta.dirname, `../models/${name}.ts`));

export const tasks: ArtTask[] = Object.entries(PORTRAITS).flatMap(([people, creatures]) =>
  Object.entries(creatures)
    .filter(([name]) => !has_figure(name))
    .map(([name, paint]): ArtTask => {
      const path = `i/portraits/${name}p60.png`;
      const [width, height] = PORTRAIT_SIZES[60];
      return {
        name: `portrait_${name}`,
        outputs: [path],
        stage: 'later',
        async make() {
          const portrait = frame_portrait(paint(), FACTIONS[people as ArmsName].ground);
          return { [path]: picture_file(reduce(portrait, width, height)) };
        },
      };
    }),
);
