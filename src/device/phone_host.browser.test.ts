import { afterEach, expect, test, vi } from 'vitest';
import type { WindowHandlers, WindowOptions } from './phone.ts';
import { type HostWindowEvent, type PhoneHost, phone_in_app } from './phone_host.ts';

const page = window as { phone_host?: PhoneHost };
afterEach(() => {
  page.phone_host = undefined;
});

function put_host(operations: string[]) {
  const listeners: ((event: HostWindowEvent) => void)[] = [];
  const call = vi.fn(async (operation: string): Promise<unknown> => {
    if (operation === 'google_sign_in') throw new Error('declined');
    return undefined;
  });
  const listen = (_event: string, listener: (event: never) => void) =>
    void listeners.push(listener as (event: HostWindowEvent) => void);
  page.phone_host = { platform: 'android', operations, call, listen };
  return { call, happens: (event: HostWindowEvent) => listeners.forEach((listener) => void listener(event)) };
}

test('a missing host, or one that lacks an operation, stops nothing', async () => {
  expect(phone_in_app.platform_id()).toBeUndefined();
  phone_in_app.keep_awake(true);
  const { call } = put_host(['keep_awake']);
  phone_in_app.hide_status_bar();
  phone_in_app.keep_awake(false);
  expect(call.mock.calls).toEqual([['keep_awake', false]]);
  expect(await phone_in_app.secure_storage()).toBeUndefined();
  await expect(phone_in_app.google_sign_in('id')).rejects.toThrow('declined');
});

test('each window hears its own events, and a page loads only when that is allowed', () => {
  const { call, happens } = put_host(['window_open', 'window_load', 'window_close']);
  const handlers = () => ({
    before_load: vi.fn((address: string, load: (address: string) => void) => {
      if (address.startsWith('https://good')) load(address);
    }),
    load_start: vi.fn(),
    load_stop: vi.fn(),
    load_error: vi.fn(),
    exit: vi.fn(),
  });
  const first = handlers();
  const second = handlers();
  const options = { full_screen: true } as WindowOptions;
  phone_in_app.open_window('https://a/', options, first satisfies WindowHandlers);
  phone_in_app.open_window('https://b/', options, second);
  const [, number] = call.mock.calls[1] as unknown[] as [string, number];

  for (const address of ['https://good/', 'https://bad/']) {
    happens({ window: number, kind: 'before_load', address });
  }
  happens({ window: number, kind: 'load_error', address: 'https://bad/', code: -2 });
  expect(call.mock.calls.slice(2)).toEqual([['window_load', number, 'https://good/']]);
  expect(second.load_error).toHaveBeenCalledWith('https://bad/', -2);
  expect(first.before_load).not.toHaveBeenCalled();
});
