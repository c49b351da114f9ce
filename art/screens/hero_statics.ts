// The figures in the cards of heroes whose equipment is unknown, by the model that each hero has on the field.
import type { ArtTask } from '../tools/art_task.ts';
import { picture_file } from '../tools/picture_file.ts';
import { reduce } from '../tools/reduce.ts';
import { paint_hero } from './people/hero.ts';
import { HEROES } from './people/peoples.ts';

const HEIGHT = 420; // shown at 210 CSS px, for displays of twice the density

const MODELS: Record<string, (typeof HEROES)[keyof typeof HEROES]['man']> = {
  pers_ani: HEROES.knight.man,
  pers_necrani: HEROES.necromancer.man,
  pers_mageani: HEROES.wizard.man,
  pers_elfani: HEROES.elf.man,
  wpers_elfani: HEROES.elf.woman,
  pers_barbani: HEROES.barbarian.man,
  pers_darkelfani: HEROES.dark_elf.man,
  pers_demonani: HEROES.demon.man,
  pers_gnomani: HEROES.dwarf.man,
  pers_svani: HEROES.steppe.man,
  pers_egani: HEROES.pharaoh.man,
};

export const tasks: ArtTask[] = Object.entries(MODELS).map(([model, hero]): ArtTask => {
  const path = `i/statics/${model}_stat100.png`;
  return {
    name: `static_${model}`,
    outputs: [path],
    stage: 'later',
    async make() {
      const picture = paint_hero(hero);
      const width = Math.round((picture.width * HEIGHT) / picture.height);
      return { [path]: picture_file(reduce(picture, width, HEIGHT)) };
    },
  };
});
