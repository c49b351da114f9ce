// The creatures that can fight in the practice server's battles, by model.

type Creature = [
  ...[id: number, name: string, level: number, health: number, mindam: number, maxdam: number],
  ...[speed: number, initiative: number, attack: number, defence: number, abilities: string],
  ...[shots?: number, range?: number],
];

/**
 * Entries are read by position, in the order that `Creature` gives. `archerani` thus has id 4,
 * level 2, 7 health, 2 to 4 damage, speed 4, initiative 9, attack 4, defence 3, ten shots and
 * range 8. Two neighbouring numbers in the wrong order still compile. The name holds the Russian
 * and the English form with `#` between them, and the abilities are words parted by spaces. Shots
 * and range stand just where the abilities include `shooter`. The keys are plain strings, so the
 * compiler doesn't notice a model in `second_armies` that is misspelt or has no entry here.
 */
export const creatures: Record<string, Creature> = {
  // Knights
  paesantani: [2, 'Крестьяне#Peasants', 1, 4, 1, 1, 4, 8, 1, 1, 'alive'],
  conscriptani: [3, 'Рекруты#Recruits', 1, 6, 1, 2, 5, 8, 2, 3, 'alive'],
  archerani: [4, 'Лучники#Archers', 2, 7, 2, 4, 4, 9, 4, 3, 'alive shooter', 10, 8],
  footmanani: [10, 'Мечники#Swordsmen', 3, 16, 2, 4, 4, 8, 4, 8, 'alive lshield'],
  archangelani: [34, 'Архангелы#Archangels', 7, 120, 24, 32, 7, 11, 14, 14, 'alive flyer big'],

  // The dead
  sceletonani: [1, 'Скелеты#Skeletons', 1, 4, 1, 2, 5, 10, 1, 2, 'undead'],
  zombieani: [5, 'Зомби#Zombies', 2, 17, 2, 3, 4, 6, 1, 2, 'undead'],
  sceletonarcherani: [28, 'Скелеты-лучники#Skeletal bowmen', 1, 4, 1, 2, 4, 10, 1, 2, 'undead shooter', 8, 6],
  skmarksmanani: [
    ...([340, 'Скелеты-арбалетчики#Skeletal crossbowmen', 1, 6, 1, 3, 3, 7, 2, 3] as const),
    ...(['undead shooter preciseshot', 10, 6] as const),
  ],
  ghostani: [11, 'Призраки#Ghosts', 3, 19, 3, 5, 5, 10, 5, 4, 'undead flyer noretalation'],

  // Wizards
  mastergremlinani: [8, 'Гремлины#Gremlins', 1, 6, 1, 2, 5, 11, 3, 2, 'alive shooter', 7, 6],
  gargolyani: [9, 'Горгульи#Gargoyles', 2, 16, 1, 3, 7, 10, 3, 4, 'flyer'],
  golemani: [12, 'Големы#Golems', 3, 24, 4, 6, 4, 7, 6, 7, 'mechanical'],
  mercwizardani: [16, 'Маги#Mages', 4, 18, 6, 8, 4, 10, 10, 8, 'alive shooter norangepenalty', 4, 8],

  // Elves
  ppani: [17, 'Феи#Fairies', 1, 5, 1, 2, 7, 11, 1, 1, 'alive flyer noretalation'],
  spriteani: [19, 'Старшие феи#Sprites', 1, 6, 2, 3, 7, 11, 2, 1, 'alive flyer noretalation'],
  dancerani: [25, 'Танцующие с клинками#Blade dancers', 2, 12, 2, 5, 6, 12, 5, 3, 'alive dancecombo'],
  elfani: [
    26,
    'Эльфийские стрелки#Elven hunters',
    3,
    10,
    3,
    5,
    4,
    10,
    4,
    1,
    'alive shooter doubleshoot',
    8,
    7,
  ],

  // Barbarians
  hobgoblinani: [14, 'Хобгоблины#Hobgoblins', 1, 4, 1, 3, 5, 10, 2, 1, 'alive'],
  orcani: [18, 'Орки#Orcs', 2, 12, 2, 5, 4, 9, 4, 3, 'alive enraged shooter', 4, 5],
  wolfriderani: [23, 'Наездники на волках#Wolf riders', 3, 12, 3, 5, 7, 11, 5, 3, 'alive enraged'],
  trapperani: [24, 'Гоблины-охотники#Goblin trappers', 1, 7, 1, 3, 5, 9, 2, 2, 'alive'],
  warriorani: [30, 'Орки-воины#Orc warriors', 2, 20, 3, 4, 5, 8, 6, 5, 'alive'],
  fcentaurani: [33, 'Кентавры#Centaurs', 3, 14, 3, 5, 5, 10, 4, 3, 'alive shooter big', 8, 6],

  // Dark elves
  assasinani: [49, 'Лазутчики#Scouts', 1, 10, 2, 4, 5, 12, 4, 3, 'alive shooter', 5, 6],
  maidenani: [50, 'Фурии#Furies', 2, 16, 5, 7, 7, 14, 5, 3, 'alive noretalation'],
  minotaurani: [51, 'Минотавры#Minotaurs', 3, 31, 4, 7, 5, 8, 5, 2, 'alive doublestrike'],

  // Demons
  familiarani: [74, 'Бесы#Imps', 1, 5, 1, 2, 5, 12, 3, 2, 'enraged'],
  demondogani: [75, 'Адские псы#Hell hounds', 3, 15, 3, 5, 8, 12, 4, 3, 'threehead big noretalation'],
  hdemonani: [76, 'Рогатые демоны#Horned demons', 2, 13, 1, 4, 5, 8, 2, 3, 'enraged'],

  // Dwarves
  shieldguardani: [157, 'Защитники гор#Mountain guards', 1, 7, 1, 2, 4, 7, 1, 4, 'alive lshield armoured'],
  spearwielderani: [158, 'Копьеметатели#Spear throwers', 2, 10, 1, 3, 4, 9, 4, 3, 'alive shooter', 4, 5],
  bearriderani: [159, 'Наездники на медведях#Bear riders', 3, 25, 4, 5, 5, 11, 5, 8, 'alive big'],

  // The desert
  duneraiderani: [309, 'Налётчики дюн#Dune raiders', 1, 8, 2, 3, 5, 10, 3, 2, 'alive shooter', 6, 6],
  shakalani: [310, 'Воины-шакалы#Jackal warriors', 2, 20, 3, 5, 6, 9, 6, 5, 'alive lshield'],
  scorpupani: [311, 'Скорпионы#Scorpions', 2, 11, 2, 4, 6, 11, 4, 4, 'alive noretalation'],

  // Mercenaries
  mercfootmanani: [21, 'Наёмники#Mercenaries', 3, 24, 4, 6, 5, 9, 6, 5, 'alive lshield'],
  mercarcherani: [20, 'Стрелки-наёмники#Mercenary archers', 2, 8, 2, 5, 5, 11, 5, 2, 'alive shooter', 12, 7],
};
