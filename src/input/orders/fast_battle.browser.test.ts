import { expect, test, vi } from 'vitest';
import { start_fake_server } from '../../battle/server/fake_server.ts';
import { battle } from '../../battle/state.ts';
import { fastbut_onRelease2, fastbutcancel_onRelease } from './fast_battle.ts';

test('requests of the fast battle', () => {
  const requests = start_fake_server();
  vi.spyOn(Math, 'random').mockReturnValue(0.123456789);
  Object.assign(battle, { player: 12, warid: 4711 });
  fastbut_onRelease2();
  fastbutcancel_onRelease();
  expect(requests.map(({ address }) => address)).toEqual([
    'battle.php?pl_id=12&warid=4711&rand=0.1234564711&fastbattle=1&fastbattlestop=0',
    'battle.php?pl_id=12&warid=4711&rand=0.123456789&fastbattle=0&fastbattlestop=1',
  ]);
});
