import { expect, test, vi } from 'vitest';
import { start_fake_server } from '../battle/server/fake_server.ts';
import { take_fake_phone } from './fake_phone.ts';
import { kdv_client_check_first_run } from './first_run_report.ts';
import { try_change_reg_server } from './start_server.ts';
import { client } from './state.ts';

vi.mock('./start_server.ts', () => ({ try_change_reg_server: vi.fn() }));
vi.mock('./settings_store.ts', () => ({ client_getCookie: () => undefined, client_setCookies: () => {} }));

test.each([
  ['switches to the alternative server', {}, 1],
  ['disturbs no player who has logged in meanwhile', { kdv_client_logined: true }, 0],
])('a report that fails %s', (_, meanwhile, switches) => {
  take_fake_phone();
  const requests = start_fake_server();
  kdv_client_check_first_run();
  Object.assign(client, meanwhile);
  vi.mocked(try_change_reg_server).mockClear();
  requests[0].fail();
  expect(try_change_reg_server).toHaveBeenCalledTimes(switches);
});
