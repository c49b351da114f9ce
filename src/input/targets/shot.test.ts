import { beforeEach, expect, test } from 'vitest';
import { battle } from '../../battle/state.ts';
import type { Changes } from '../../battle_objects/object_fixture.ts';
import { add_stack, open_field } from '../../turn_order/army_fixture.ts';
import { show_current } from '../../turn_order/move_zone.ts';
import { can_shoot, shot_cursor } from './shot.ts';

beforeEach(() => open_field(12, 8));

const enemy = { owner: 2, side: -1 };
const archer = { x: 3, y: 3, traits: 'shooter', shots: 5, range: 4 };

test.each<[string, Changes, Changes[], number]>([
  ['in range', {}, [{ x: 7, y: 3 }], 3],
  ['too far', {}, [{ x: 8, y: 3 }], 4],
  ['a large target counts with its nearest cell', {}, [{ x: 7, y: 3, big: 1 }], 3],
  ['too far for others', { traits: 'shooter shadowattack' }, [{ x: 8, y: 3 }], 3],
  ['measured from the near side of a square shooter', { big: 1 }, [{ x: 8, y: 3 }], 3],
  ['a diagonal neighbour', {}, [{ x: 4, y: 4 }], 0],
  ['no shots left', { shots: 0 }, [{ x: 7, y: 3 }], 0],
  [
    'an enemy beside it',
    {},
    [
      { x: 7, y: 3 },
      { x: 2, y: 2 },
    ],
    0,
  ],
  [
    'a fixed object beside it',
    {},
    [
      { x: 7, y: 3 },
      { x: 2, y: 2, traits: 'statix' },
    ],
    3,
  ],
  ['a war machine shoots all the same', { traits: 'shooter warmachine' }, [{ x: 4, y: 4 }], 3],
  ['a hero strikes with magic', { traits: 'shooter hero', id: 1 }, [{ x: 9, y: 3 }], 2],
  ['an archer hero', { traits: 'shooter hero', id: 59 }, [{ x: 9, y: 3 }], 3],
])('%s', (_, changes, enemies, cursor) => {
  const shooter = add_stack({ ...archer, ...changes });
  const [target] = enemies.map((place) => add_stack({ ...enemy, ...place }));
  const place = { x: target.x + target.big, y: target.y }; // the cell under the pointer
  battle.activeobj = 1;
  show_current();
  expect(can_shoot(shooter, place) ? shot_cursor(shooter, place) : 0).toBe(cursor);
});

test('stones in the way weaken a shot, but not that of a siege machine at a stone', () => {
  const shooter = add_stack({ ...archer, range: 20 });
  add_stack({ ...enemy, x: 6, y: 3, traits: 'stone' });
  const target = add_stack({ ...enemy, x: 9, y: 3, traits: 'stone' });
  battle.iswalls2 = true;
  battle.activeobj = 1;
  show_current();
  expect(shot_cursor(shooter, target)).toBe(4);
  shooter.traits.siegewalls = 1;
  expect(shot_cursor(shooter, target)).toBe(3);
});
