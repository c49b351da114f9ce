import { beforeEach, expect, test } from 'vitest';
import type { BattleObject } from '../../battle/battle_object.ts';
import { getside } from '../../battle/rules/army_control.ts';
import { battle } from '../../battle/state.ts';
import { empty_field, stack } from '../stack_fixture.ts';
import type { Reach } from './further_targets.ts';
import { reach_of_blow } from './reach_of_blow.ts';
import { line_of_shot, reach_of_shot } from './reach_of_shot.ts';

beforeEach(empty_field);

/** Returns the lit cells, sorted, and the struck stacks with their shares. */
const summary = ({ cells, blows }: Reach) => ({
  cells: [...new Set(cells.map(({ x, y }) => `${x},${y}`))].sort().join(' '),
  struck: blows.map(({ defender, koef }) => `${defender.obj_index}${koef === 1 ? '' : `×${koef}`}`).join(' '),
});

// Object 1 is the attacker, object 2 on (6, 5) its target. Further enemies begin at number 3, friends at 13.
type Place = [x: number, y: number];

interface Field {
  attacker: string;
  from?: Place;
  target?: string; // abilities
  enemies?: (Place | [...Place, string])[];
  friends?: Place[];
}

function set_up({ attacker, from = [5, 5], target = '', enemies = [], friends = [] }: Field) {
  enemies.forEach(([x, y, traits = ''], i) => {
    stack(3 + i, x, y, { owner: 2, traits });
  });
  friends.forEach(([x, y], i) => {
    stack(13 + i, x, y);
  });
  stack(2, 6, 5, { owner: 2, traits: target });
  return stack(1, ...from, { traits: attacker });
}

test.each<[why: string, struck: string, cells: string, field: Field]>([
  [
    'a spray takes the arc with most enemies',
    '3 4',
    '6,4 6,5 6,6',
    {
      attacker: 'spray',
      enemies: [
        [6, 4],
        [6, 6],
        [5, 6],
      ],
    },
  ],
  [
    'of equal arcs the first',
    '3',
    '6,4 6,5',
    {
      attacker: 'spray',
      enemies: [
        [6, 4],
        [5, 6],
      ],
    },
  ],
  [
    'a voracious mouth takes the two beside the target',
    '3',
    '6,5 6,6',
    {
      attacker: 'voracious big',
      from: [4, 5],
      enemies: [
        [6, 6],
        [6, 7],
      ],
    },
  ],
  [
    'three heads of a large one reach around',
    '3 4',
    '6,4 6,5 6,7',
    {
      attacker: 'threehead big',
      from: [4, 5],
      enemies: [
        [6, 4],
        [6, 7],
      ],
    },
  ],
  [
    'six heads strike a large enemy once, friends never',
    '3 4',
    '4,6 5,4 6,5',
    {
      attacker: 'six_heads',
      enemies: [
        [4, 3, 'big'],
        [4, 6],
      ],
      friends: [[5, 6]],
    },
  ],
  ['a dance strikes half as hard', '3×0.5', '4,4 6,5', { attacker: 'dancecombo', enemies: [[4, 4]] }],
  [
    'breath passes on to whoever stands behind',
    '13',
    '6,5 7,5',
    { attacker: 'fire_breath', friends: [[7, 5]] },
  ],
  ['but not to the same large stack', '', '6,5 7,5', { attacker: 'fire_breath', target: 'big' }],
  [
    'a wide stack breathes from its first cell',
    '3',
    '6,5 7,6',
    {
      attacker: 'fire_breath bigx',
      from: [5, 4],
      enemies: [
        [7, 6],
        [6, 6],
      ],
    },
  ],
  [
    'a crushing blow from above',
    '3 13',
    '6,5 6,6 7,5 7,6',
    { attacker: 'crushblow', from: [6, 4], enemies: [[7, 6]], friends: [[7, 5]] },
  ],
  [
    'a cleaving one reaches what is beside both',
    '3',
    '6,4 6,5',
    {
      attacker: 'cleavestrike',
      enemies: [
        [6, 4],
        [7, 6],
      ],
    },
  ],
  [
    'a charge over too short a way is a plain blow',
    '',
    '',
    { attacker: 'championcharge', enemies: [[7, 5]] },
  ],
])('%s', (_, struck, cells, field) => {
  const attacker = set_up(field);
  expect(summary(reach_of_blow(attacker, attacker.x, attacker.y, 6, 5))).toEqual({ struck, cells });
});

test.each(['six_heads', 'spray', 'cleavestrike'])(
  '%s of a hypnotised stack do not hit where it stood',
  (traits) => {
    stack(2, 6, 5, { owner: 2 });
    const attacker = stack(1, 5, 4, { owner: 2, traits, effects: { hyp: 50, hy3: 3 } });
    stack(3, -1, 5, { owner: 1, traits: 'hero' });
    expect(getside(attacker)).toBe(1);
    expect(summary(reach_of_blow(attacker, 5, 5, 6, 5)).struck).toBe('');
  },
);

test.each<[attacker: string, struck: string]>([
  ['crossfire', '3'],
  ['deathcloud', '13×0.5 3×0.5'],
  ['hero', '3×0.5 4×0.5 5×0.5'],
  ['shooter', ''],
])('a shot of %s beside its target', (attacker, struck) => {
  const enemies: Field['enemies'] = [
    [6, 4],
    [7, 4, 'undead'],
    [7, 6, 'big undead'],
  ];
  const shooter = set_up({ attacker, from: [1, 5], enemies, friends: [[5, 6]] });
  battle.magic[1] = { brb: { nowinit: 100, effect: 2 } };
  expect(summary(reach_of_shot(shooter, 1, 5, 6, 5)).struck).toBe(struck);
});

test('a magic shot flies on to the edge, a piercing bolt spares the first cell', () => {
  const shooter = stack(1, 3, 3);
  const way = (from: BattleObject, x: number, y: number) =>
    line_of_shot(from, x, y).map((cell): Place => [cell.x, cell.y]);
  expect(way(shooter, 5, 2)).toEqual([
    [4, 3],
    [5, 2],
    [6, 2],
    [7, 1],
    [8, 1],
  ]);
  expect(way(shooter, 3, 3)).toEqual([]);
  expect(way(stack(2, 1, 2), 6, 1).at(-1)).toEqual([8, 1]); // along the upper edge
  shooter.traits.piercingbolt = 1;
  expect(way(shooter, 2, 4)).toEqual([[1, 5]]);
});
