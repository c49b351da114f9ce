// The armies of the second battle, by the faction that the player has chosen.

type Stacks = [model: string, count: number][];

interface Armies {
  hero: string;
  own: Stacks;
  enemy_hero: string;
  enemies: Stacks;
}

export const second_armies: Record<number, Armies> = {
  1: {
    hero: 'pers_ani',
    own: [
      ['archerani', 14],
      ['footmanani', 12],
      ['archangelani', 1],
      ['conscriptani', 20],
    ],
    enemy_hero: 'pers_demonani',
    enemies: [
      ['familiarani', 20],
      ['demondogani', 9],
      ['hdemonani', 12],
      ['skmarksmanani', 10],
    ],
  },
  2: {
    hero: 'pers_necrani',
    own: [
      ['sceletonarcherani', 24],
      ['sceletonani', 30],
      ['zombieani', 12],
      ['ghostani', 10],
    ],
    enemy_hero: 'pers_darkelfani',
    enemies: [
      ['assasinani', 10],
      ['minotaurani', 4],
      ['paesantani', 20],
      ['maidenani', 6],
    ],
  },
  3: {
    hero: 'pers_mageani',
    own: [
      ['mastergremlinani', 24],
      ['gargolyani', 12],
      ['golemani', 8],
      ['mercwizardani', 5],
    ],
    enemy_hero: 'pers_gnomani',
    enemies: [
      ['spearwielderani', 10],
      ['shieldguardani', 10],
      ['bearriderani', 4],
      ['mercfootmanani', 3],
    ],
  },
  4: {
    hero: 'pers_elfani',
    own: [
      ['elfani', 9],
      ['dancerani', 12],
      ['spriteani', 20],
    ],
    enemy_hero: 'pers_svani',
    enemies: [
      ['trapperani', 18],
      ['fcentaurani', 9],
      ['warriorani', 8],
    ],
  },
  5: {
    hero: 'pers_barbani',
    own: [
      ['hobgoblinani', 24],
      ['orcani', 12],
      ['wolfriderani', 8],
    ],
    enemy_hero: 'pers_ani',
    enemies: [
      ['archerani', 12],
      ['footmanani', 6],
      ['conscriptani', 16],
    ],
  },
  10: {
    hero: 'pers_egani',
    own: [
      ['duneraiderani', 16],
      ['shakalani', 9],
      ['scorpupani', 14],
    ],
    enemy_hero: 'pers_necrani',
    enemies: [
      ['mercarcherani', 11],
      ['mercfootmanani', 6],
      ['ppani', 20],
    ],
  },
};
