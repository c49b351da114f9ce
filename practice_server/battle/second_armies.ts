// The armies of the second battle, by the faction that the player has chosen.

/**
 * The places are chosen by eye. No figure hides the count of another stack and no arrow hides a label of the help, not
 * even on a phone, where the field is flat.
 */
export type Stacks = [model: string, count: number, x: number, y: number][];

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
      ['archerani', 14, 1, 4],
      ['footmanani', 12, 3, 8],
      ['archangelani', 1, 2, 2],
      ['conscriptani', 20, 1, 7],
    ],
    enemy_hero: 'pers_demonani',
    enemies: [
      ['familiarani', 20, 6, 7],
      ['demondogani', 9, 8, 2],
      ['hdemonani', 12, 7, 5],
      ['skmarksmanani', 10, 9, 6],
    ],
  },
  2: {
    hero: 'pers_necrani',
    own: [
      ['sceletonarcherani', 24, 1, 4],
      ['sceletonani', 30, 2, 2],
      ['zombieani', 12, 3, 8],
      ['ghostani', 10, 2, 6],
    ],
    enemy_hero: 'pers_darkelfani',
    enemies: [
      ['assasinani', 10, 9, 2],
      ['minotaurani', 4, 8, 4],
      ['paesantani', 20, 9, 7],
      ['maidenani', 6, 7, 6],
    ],
  },
  3: {
    hero: 'pers_mageani',
    own: [
      ['mastergremlinani', 24, 1, 4],
      ['gargolyani', 12, 2, 2],
      ['golemani', 8, 3, 8],
      ['mercwizardani', 5, 2, 6],
    ],
    enemy_hero: 'pers_gnomani',
    enemies: [
      ['spearwielderani', 10, 9, 6],
      ['shieldguardani', 10, 6, 7],
      ['bearriderani', 4, 8, 2],
      ['mercfootmanani', 3, 7, 5],
    ],
  },
  4: {
    hero: 'pers_elfani',
    own: [
      ['elfani', 9, 1, 5],
      ['dancerani', 12, 2, 2],
      ['spriteani', 20, 3, 7],
    ],
    enemy_hero: 'pers_svani',
    enemies: [
      ['trapperani', 18, 9, 2],
      ['fcentaurani', 9, 7, 4],
      ['warriorani', 8, 9, 7],
    ],
  },
  5: {
    hero: 'pers_barbani',
    own: [
      ['hobgoblinani', 24, 2, 2],
      ['orcani', 12, 1, 5],
      ['wolfriderani', 8, 3, 7],
    ],
    enemy_hero: 'pers_ani',
    enemies: [
      ['archerani', 12, 9, 5],
      ['footmanani', 6, 8, 2],
      ['conscriptani', 16, 7, 7],
    ],
  },
  10: {
    hero: 'pers_egani',
    own: [
      ['duneraiderani', 16, 1, 5],
      ['shakalani', 9, 2, 2],
      ['scorpupani', 14, 3, 7],
    ],
    enemy_hero: 'pers_necrani',
    enemies: [
      ['mercarcherani', 11, 9, 5],
      ['mercfootmanani', 6, 8, 2],
      ['ppani', 20, 7, 7],
    ],
  },
};
