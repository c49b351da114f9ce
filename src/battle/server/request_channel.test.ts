import { afterEach, expect, test, vi } from 'vitest';
import { start_fake_server } from './fake_server.ts';
import { make_request_channel } from './request_channel.ts';

afterEach(() => vi.useRealTimers());

test('an answer reaches the handler with status, text and headers', () => {
  const requests = start_fake_server();
  const load = vi.fn();
  const channel = make_request_channel({ load });
  channel.post('battle.php', 'warid=1');
  expect(requests[0]).toMatchObject({ method: 'POST', address: 'battle.php', body: 'warid=1' });
  expect(channel.loading).toBe(true);

  requests[0].answer('t=950', { status: 404, headers: { kdv_pl_id: '12', link: 'a: b' } });
  expect(load.mock.calls).toEqual([
    [{ status: 404, text: 't=950', headers: { kdv_pl_id: '12', link: 'a: b' } }],
  ]);
  expect(channel.loading).toBe(false);
});

test('a new request ends the one still out without any handler', () => {
  const requests = start_fake_server();
  const load = vi.fn();
  const error = vi.fn();
  const channel = make_request_channel({ load, error });
  channel.get('old');
  channel.get('new');
  expect(requests[0].ended).toBe(true);
  expect(error).not.toHaveBeenCalled();
  expect(channel.loading).toBe(true);

  requests[1].fail();
  expect(error).toHaveBeenCalledTimes(1);
  expect(channel.loading).toBe(false);

  channel.get('dropped');
  channel.drop();
  requests[2].answer('late');
  expect(load).not.toHaveBeenCalled();
  expect(channel.loading).toBe(false);
});

test('a handler may send the next request, and a failing handler leaves the channel free', () => {
  const requests = start_fake_server();
  const channel = make_request_channel({
    load: ({ text }) => {
      if (text === 'again') channel.get('second');
      else throw new Error('unreadable');
    },
  });
  channel.get('first');
  requests[0].answer('again');
  expect(channel.loading).toBe(true);
  expect(() => requests[1].answer('')).toThrow('unreadable');
  expect(channel.loading).toBe(false);
});

test('a long silence counts as a failure', () => {
  vi.useFakeTimers();
  const requests = start_fake_server();
  const error = vi.fn();
  const channel = make_request_channel({ error });
  channel.get('slow');
  vi.advanceTimersByTime(14_000);
  requests[0].progress();
  vi.advanceTimersByTime(14_000);
  expect(channel.loading).toBe(true);
  vi.advanceTimersByTime(1000);
  expect(error).toHaveBeenCalledOnce();
  expect(channel.loading).toBe(false);
  expect(requests[0].ended).toBe(true);

  channel.get('answered');
  requests[1].answer('');
  vi.advanceTimersByTime(20_000);
  expect(error).toHaveBeenCalledOnce();
});
