// Loads the data files of models into the four tables.

import { load_in_tries } from './load_tries.ts';
import { read_data_file, store_entries, type TableEntry } from './read_data_file.ts';
import { type ResourceOwner, tell_given_up, tell_loaded, tell_missing } from './resource_owner.ts';

/** The owners that wait for each file that is loading, by its address. */
const waiting = new Map<string, ResourceOwner[]>();

/** Loads a data file and notifies the owner once all its entries are in the tables. */
export function loadScript_obj(owner: ResourceOwner, path: string) {
  const others = waiting.get(path);
  if (others) {
    others.push(owner);
    return;
  }
  const owners = [owner];
  waiting.set(path, owners);
  load_in_tries(path, {
    fetch: fetch_data_file,
    loaded: (entries) => {
      waiting.delete(path);
      store_entries(entries);
      tell_loaded(owners);
    },
    missing: () => tell_missing(owners, path),
    given_up: (last_path) => {
      waiting.delete(path);
      tell_given_up(owners, last_path, last_path);
    },
  });
}

async function fetch_data_file(path: string): Promise<TableEntry[]> {
  const response = await fetch(path);
  if (!response.ok) throw new Error(`${response.status} ${path}`);
  return read_data_file(await response.text());
}
