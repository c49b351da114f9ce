import { beforeEach, expect, test, vi } from 'vitest';
import { back_to_load_values, battle } from '../state.ts';
import { battle_command, type Order } from './battle_command.ts';

beforeEach(() => {
  back_to_load_values();
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
  Object.assign(battle, { warid: -1, player: -1, activeobj: 7, lastturn: 1 });
});

test.each<[Order, string]>([
  [{ x: 2, y: 3 }, 'pl_id=-1&my_monster=7&x=2&y=3&lastturn=1&lastmess=0&lastmess2=0'],
  [
    { attack: 1, x: 5, y: 5, ax: 6, ay: 5, magicp: 0 },
    'pl_id=-1&attack=1&my_monster=7&x=5&y=5&ax=6&ay=5&lastturn=1&lastmess=0&lastmess2=0&magicp=0',
  ],
  [
    { magical: 'fireball', x: 1, y: 4, ax: 6, ay: 5, magicp: 1 },
    'pl_id=-1&magical=fireball&my_monster=7&x=1&y=4&ax=6&ay=5&lastturn=1&lastmess=0&lastmess2=0&magicp=1',
  ],
  [{ wait: 1, x: 1, y: 4 }, 'wait=1&pl_id=-1&my_monster=7&x=1&y=4&lastturn=1&lastmess=0&lastmess2=0'],
])('%o', (order, expected) => {
  expect(battle_command(order)).toBe(`battle.php?warid=-1&move=1&${expected}&rand=0.5`);
});

test('orders are sent in the name of the player whose army the viewer commands', () => {
  battle.player2 = 5;
  expect(battle_command({ x: 2, y: 3 })).toContain('&pl_id=5&');
});
