// The start parameters of the two tutorial battles, and the first battle itself, which is part of the app. It starts
// without a player's id and without a battle number. The answer to the first order brings both.
import type { RecordHead } from '../../battle/records/object_record.ts';
import { object_record_text, type RecordTail } from '../../battle/records/write_object_record.ts';

/** The start parameters, in the order in which the combat client reads them. */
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

type FirstBattleObject = Partial<RecordHead> & RecordTail;

const mercenary_archers: FirstBattleObject = {
  ...{ owner: 3, model: 'mercarcherani', version: 20, name: 'Стрелки-наёмники#Mercenary archers' },
  ...{
    id: 20,
    nownumber: 1,
    nowhealth: 8,
    mindam: 2,
    maxdam: 5,
    speed: 5,
    maxinit: 11,
    range: 100,
    shots: 12,
  },
  ...{ attack: 5, defence: 2, exp: 15, level: 2 },
  abilities: ['alive', 'shooter', 'enraged', 'norangepenalty'],
};

/** Armies 1 and 3 are the player's side. */
const objects: FirstBattleObject[] = [
  { ...mercenary_archers, nowinit: 97, x: 1, y: 2 },
  { ...mercenary_archers, nowinit: 91, x: 2, y: 6 },
  {
    ...{ owner: 2, model: 'sceletonani', version: 25, name: 'Скелеты#Skeletons' },
    ...{ id: 1, nownumber: 6, nowhealth: 4, mindam: 1, maxdam: 1, speed: 5, nowinit: 100, maxinit: 10 },
    ...{ x: 8, y: 4, attack: 1, defence: 2, exp: 6, level: 1 },
    abilities: ['undead'],
  },
  {
    ...{ owner: 2, model: 'zombieani', version: 26, name: 'Зомби#Zombies' },
    ...{ id: 5, nownumber: 2, nowhealth: 17, mindam: 1, maxdam: 2, speed: 4, nowinit: 100, maxinit: 6 },
    ...{ x: 8, y: 5, attack: 1, defence: 2, exp: 11, level: 2 },
    abilities: ['undead', 'enraged'],
  },
  {
    ...{ owner: 2, model: 'sceletonarcherani', version: 18, name: 'Скелеты-лучники#Skeletal bowmen' },
    ...{ id: 28, nownumber: 7, nowhealth: 4, mindam: 1, maxdam: 2, speed: 4, nowinit: 90, maxinit: 10 },
    ...{ x: 9, y: 2, range: 6, shots: 8, attack: 1, defence: 2, exp: 10, level: 1 },
    abilities: ['undead', 'shooter'],
  },
  {
    ...{ owner: 2, model: 'skmarksmanani', version: 8, name: 'Скелеты-арбалетчики#Skeletal crossbowmen' },
    ...{ id: 340, nownumber: 6, nowhealth: 6, mindam: 1, maxdam: 3, speed: 3, nowinit: 97, maxinit: 7 },
    ...{ x: 9, y: 7, range: 6, shots: 10, attack: 2, defence: 3, exp: 12, level: 1 },
    abilities: ['undead', 'shooter', 'preciseshot'],
  },
  {
    ...{ owner: 1, model: 'mercfootmanani', version: 20, name: 'Вы#You#Mercenary warriors' },
    ...{ id: 21, nownumber: 1, nowhealth: 200, mindam: 7, maxdam: 10, speed: 5, nowinit: 101, maxinit: 9 },
    ...{ x: 1, y: 4, attack: 59, defence: 5, exp: 25, level: 3 },
    abilities: ['alive', 'enraged', 'lshield', 'shieldbash', 'uretalation'],
  },
];

/** Returns the record of an object, which starts with all its creatures and full health. */
function record_of(object: FirstBattleObject, index: number) {
  const { model, version, name, abilities, ...numbers } = object;
  const { owner, nownumber: maxnumber, nowhealth: health } = numbers;
  const head = { ...numbers, obj_index: index + 1, maxnumber, maxhealth: health, realhealth: health };
  const spells = owner === 1 ? '' : 'comp-0-0-0-0-0-neutral-';
  return object_record_text({ ...head, morale: 1, ret: 1 }, { model, version, name, abilities, spells });
}

/**
 * The turn that plays when the battle opens: both archers shoot at the skeletal bowmen, the bowmen shoot back, and the
 * skeletons advance.
 */
const first_turn = [
  ...['m0020206', 'd0020050000000003', 'i0020100'],
  ...['m0010102', 'd0010050000000004', 'i0010100'],
  ...['m0050902', 'd0050020000000004', 'i0050100'],
  ...['m0030605', 'i0030100'],
].join('');

const object_block = objects.map(record_of).join('');

export const first_battle_text = `t=950turns=>1:${first_turn};insok~zs=${object_block} /${object_block}`;
