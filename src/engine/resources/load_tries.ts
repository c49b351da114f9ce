// Loads a resource in up to 30 tries.
import { watch_load } from './load_watchdog.ts';
import { next_try, on_reserve_host } from './reserve_host.ts';

/** Tries of one resource, the first included. */
export const maxTries = 30;

export interface Load<T> {
  /** One try; it rejects when the resource fails to load or is broken. */
  fetch(path: string): Promise<T>;
  loaded(result: T): void;
  try_failed?(): void;
  /** The last try has failed too. */
  given_up(last_path: string): void;
}

/**
 * A try that hangs counts as failed, once. When it succeeds after all, that counts too, and ends the tries.
 * Nobody watches the tries on the reserve host.
 */
export function load_in_tries<T>(first_path: string, load: Load<T>) {
  let numTries = 0;
  let ended = false;

  const try_it = (path: string) => {
    if (ended) return;
    let failed = false;
    const fail = () => {
      end_watch?.();
      if (ended || failed) return;
      failed = true;
      numTries++;
      load.try_failed?.();
      if (numTries < maxTries) {
        const next = next_try(path);
        setTimeout(() => try_it(next.path), next.delay);
      } else {
        ended = true;
        load.given_up(path);
      }
    };
    const end_watch = on_reserve_host(path) ? undefined : watch_load(path, fail);
    load.fetch(path).then((result) => {
      end_watch?.();
      if (ended) return;
      ended = true;
      load.loaded(result);
    }, fail);
  };
  try_it(first_path);
}
