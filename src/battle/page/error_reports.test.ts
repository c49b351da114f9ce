import { expect, test, vi } from 'vitest';
import { start_fake_server } from '../server/fake_server.ts';
import { shell } from '../shell_border.ts';
import { battle } from '../state.ts';
import { my_alert } from './error_reports.ts';

test('a failure is reported to the start server and shown', () => {
  const requests = start_fake_server();
  const alert = vi.fn();
  vi.stubGlobal('window', { alert });
  vi.stubGlobal('navigator', { userAgent: 'Phone [1]' });
  vi.spyOn(console, 'error').mockImplementation(() => {});
  Object.assign(shell, { kdv_app_client: true, kdv_reg_server: 'https://start.test/', war_start_time: 1 });
  Object.assign(battle, { warid: 123456, lastturn: 7, currentTip: 1 });

  my_alert('ш a&b \ud83d');
  expect(requests[0].address).toBe('https://start.test/save_html5_error.php');
  expect(requests[0].body).toBe(
    'Phone%20%5B1%5D%20warid=123456&lastturn=7&tip=1&error=%D1%88%20a&b%20%EF%BF%BD',
  );
  my_alert('ш a&b \ud83d'); // the next tick fails in the same way
  expect(alert.mock.calls).toEqual([['123456 7 ш a&b \ud83d']]);
  expect(requests).toHaveLength(1);
});
