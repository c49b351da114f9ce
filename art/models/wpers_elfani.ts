// The elven heroine: the next arrow in her hand, the great bow before her, copper hair in the wind.
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { elf_hero } from './shared/elf_hero/figure.ts';
import * as cloak from './wpers_elfani/cloak.ts';
import * as dress from './wpers_elfani/dress.ts';
import facts from './wpers_elfani/facts.json' with { type: 'json' };
import { head } from './wpers_elfani/head.ts';
import * as limbs from './wpers_elfani/limbs.ts';
import { elf } from './wpers_elfani/rig.ts';

export const figure = elf_hero({
  name: 'wpers_elfani',
  facts: as_facts(facts),
  elf,
  room: [-114, -282, 170, 6],
  draw: { ...cloak, ...dress, ...limbs, head },
  feather: '#e8a03c',
  portrait: { centre: [16, -184], height: 96 },
  // At the end of her fall she gathers cloak and skirt around her.
  fallen: {
    cloak: { turn: -24, width: 0.6 },
    hips: { x: 12, y: 40 },
    far_hand: { x: -72, y: 46, turn: 31 },
  },
  last_room: [-68, -188, 102, 10],
  forearm_at: [46.2, -149.1],
});

export const tasks = [figure_task(figure)];
