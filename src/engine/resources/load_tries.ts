// Loads a resource in up to 30 tries.
import { has_come_since, note_arrival } from '../../battle/server/arrivals.ts';
import { watch_load } from './load_watchdog.ts';
import { next_try } from './reserve_host.ts';

/** The most tries for one resource, including the first. */
export const maxTries = 30;

/** After this many failures, if other things have arrived meanwhile, the host is taken to lack the file. */
const missing_after = 5;

export interface Load<T> {
  /** Makes one try. Rejects when the resource fails to load or is broken. */
  fetch(path: string): Promise<T>;
  loaded(result: T): void;
  try_failed?(): void;
  /** Called at every failure of a file that the host seems to lack. */
  missing(): void;
  /** Called when the last try has also failed. */
  given_up(last_path: string): void;
}

/**
 * Loads a resource. A try that hangs counts as one failure. If it succeeds after all, its result is used and no try
 * follows.
 */
export function load_in_tries<T>(first_path: string, load: Load<T>) {
  let numTries = 0;
  let ended = false;
  let first_failure = 0;

  const try_it = (path: string) => {
    if (ended) return;
    let failed = false;
    const fail = () => {
      end_watch();
      if (ended || failed) return;
      failed = true;
      numTries++;
      first_failure ||= Date.now();
      load.try_failed?.();
      if (numTries >= missing_after && has_come_since(first_failure)) load.missing();
      if (numTries < maxTries) {
        const next = next_try(path);
        setTimeout(() => try_it(next.path), next.delay);
      } else {
        ended = true;
        load.given_up(path);
      }
    };
    const end_watch = watch_load(path, fail);
    load.fetch(path).then((result) => {
      end_watch();
      if (ended) return;
      ended = true;
      note_arrival();
      load.loaded(result);
    }, fail);
  };
  try_it(first_path);
}
