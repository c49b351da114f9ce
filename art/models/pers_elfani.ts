// The elf: he takes the next arrow from his back, the great bow before him, the green cloak in the wind.
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import * as clothes from './pers_elfani/clothes.ts';
import facts from './pers_elfani/facts.json' with { type: 'json' };
import { head } from './pers_elfani/head.ts';
import * as limbs from './pers_elfani/limbs.ts';
import { elf } from './pers_elfani/rig.ts';
import { elf_hero } from './shared/elf_hero/figure.ts';

export const figure = elf_hero({
  name: 'pers_elfani',
  facts: as_facts(facts),
  elf,
  room: [-128, -278, 170, 6],
  draw: { ...clothes, ...limbs, head },
  feather: '#f6f0dc',
  portrait: { centre: [24, -192], height: 96 },
});

export const tasks = [figure_task(figure)];
