// The two tutorial battles' start parameters, and the first battle itself, which the app brings along: it starts
// without a player and without a battle number, which the answer to the first order brings.

/** The order is the one in which the combat client reads them. */
const first_battle_parameters = {
  gtype: 100,
  abilversion: 2,
  soundstereo: 1,
  soundeff: 1,
  soundvol: 50,
  opera: 0,
  imgpath: '',
  lshift: 5,
  quality: 1,
  firstbattle: 2,
  soundon: 0,
  btype: 86,
  animspeed: 6,
  player: -1 as number | string,
  warid: -1 as number | string,
  chksum: 1,
  playero: 1,
  timer: 1800,
  defxn: 11,
  defyn: 8,
  fb_tutorial: 2,
  width: -1,
  lng: 0,
  lt: -2,
  isshadow: 1,
  demo: 0,
  israstr: 0,
  swfver: 'a120569',
  isblood: 1,
  plid1: 1,
  plid2: -4,
  plid3: -3,
  umka: '110000000000002200000000000044000000000000 ', // factions 1, 2 and 4
};

const parameter_string = (parameters: Record<string, string | number>) =>
  Object.entries(parameters)
    .map(([name, value]) => `${name}|${value}|`)
    .join('');

export const first_battle_start = parameter_string(first_battle_parameters);

export const second_battle_start = (player: string, warid: string, lng: 0 | 1) =>
  parameter_string({
    ...first_battle_parameters,
    btype: 87,
    animspeed: 4,
    player,
    warid,
    lng,
    swfver: 'a168746',
    umka: '1A0000000000002100000000000044000000000000 ', // factions 10, 1 and 4
  });

interface FirstBattleObject {
  owner: number;
  model: string;
  name: string;
  id: number;
  count: number;
  health: number;
  damage: [number, number];
  speed: number;
  initiative: number;
  counter: number;
  cell: [x: number, y: number];
  range?: number;
  shots?: number;
  attack: number;
  defence: number;
  exp: number;
  level: number;
  abilities: string[];
}

const mercenary_archers = {
  owner: 3,
  model: 'mercarcherani|0020',
  name: 'Стрелки-наёмники#Mercenary archers',
  id: 20,
  count: 1,
  health: 8,
  damage: [2, 5] as [number, number],
  speed: 5,
  initiative: 11,
  range: 100,
  shots: 12,
  attack: 5,
  defence: 2,
  exp: 15,
  level: 2,
  abilities: ['alive', 'shooter', 'enraged', 'norangepenalty'],
};

/** Armies 1 and 3 are the player's side. */
const objects: FirstBattleObject[] = [
  { ...mercenary_archers, counter: 97, cell: [1, 2] },
  { ...mercenary_archers, counter: 91, cell: [2, 6] },
  {
    owner: 2,
    model: 'sceletonani|0025',
    name: 'Скелеты#Skeletons',
    id: 1,
    count: 6,
    health: 4,
    damage: [1, 1],
    speed: 5,
    initiative: 10,
    counter: 100,
    cell: [8, 4],
    attack: 1,
    defence: 2,
    exp: 6,
    level: 1,
    abilities: ['undead'],
  },
  {
    owner: 2,
    model: 'zombieani|0026',
    name: 'Зомби#Zombies',
    id: 5,
    count: 2,
    health: 17,
    damage: [1, 2],
    speed: 4,
    initiative: 6,
    counter: 100,
    cell: [8, 5],
    attack: 1,
    defence: 2,
    exp: 11,
    level: 2,
    abilities: ['undead', 'enraged'],
  },
  {
    owner: 2,
    model: 'sceletonarcherani|0018',
    name: 'Скелеты-лучники#Skeletal bowmen',
    id: 28,
    count: 7,
    health: 4,
    damage: [1, 2],
    speed: 4,
    initiative: 10,
    counter: 90,
    cell: [9, 2],
    range: 6,
    shots: 8,
    attack: 1,
    defence: 2,
    exp: 10,
    level: 1,
    abilities: ['undead', 'shooter'],
  },
  {
    owner: 2,
    model: 'skmarksmanani|0008',
    name: 'Скелеты-арбалетчики#Skeletal crossbowmen',
    id: 340,
    count: 6,
    health: 6,
    damage: [1, 3],
    speed: 3,
    initiative: 7,
    counter: 97,
    cell: [9, 7],
    range: 6,
    shots: 10,
    attack: 2,
    defence: 3,
    exp: 12,
    level: 1,
    abilities: ['undead', 'shooter', 'preciseshot'],
  },
  {
    owner: 1,
    model: 'mercfootmanani|0020',
    name: 'Вы#You#Mercenary warriors',
    id: 21,
    count: 1,
    health: 200,
    damage: [7, 10],
    speed: 5,
    initiative: 9,
    counter: 101,
    cell: [1, 4],
    attack: 59,
    defence: 5,
    exp: 25,
    level: 3,
    abilities: ['alive', 'enraged', 'lshield', 'shieldbash', 'uretalation'],
  },
];

const digits = (value: number, width: number) => String(value).padStart(width, '0');

/** An object as the server sends it: numbers of fixed width, then model, name, abilities and spells. */
function object_record(object: FirstBattleObject, index: number) {
  const { owner, id, count, health, damage, cell } = object;
  const numbers = [
    ...[owner, id, health, health, ...damage],
    ...[0, 0, object.speed, object.counter, object.initiative], // the zeros are mana
    ...[count, count, ...cell, object.range ?? 0, object.shots ?? 0],
    ...[object.attack, object.defence, 1, 0, 1, health], // after the defence morale, luck and retaliation
  ];
  const head = numbers.map((value) => digits(value, 6)).join('') + digits(object.exp, 5) + object.level;
  const abilities = object.abilities.map((ability) => `${ability}|`).join('');
  const spells = owner === 1 ? '' : 'comp-0-0-0-0-0-neutral-';
  return `M${digits(index + 1, 3)}:${head}${object.model}|${object.name}|${abilities}~${spells}^;`;
}

/** The turn that plays as the battle opens: both archers shoot a skeletal bowman, who shoots back. */
const first_turn = [
  ...['m0020206', 'd0020050000000003', 'i0020100'],
  ...['m0010102', 'd0010050000000004', 'i0010100'],
  ...['m0050902', 'd0050020000000004', 'i0050100'],
  ...['m0030605', 'i0030100'],
].join('');

const object_block = objects.map(object_record).join('');

export const first_battle_text = `t=950turns=>1:${first_turn};insok~zs=${object_block} /${object_block}`;
