// Records the source from which each task was last made, so that only stale tasks are made again.
import { existsSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { homedir } from 'node:os';
import { dirname, join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import type { ListedTask } from '../task_list.ts';
import { source_hash } from './source_hash.ts';

const PROJECT = join(import.meta.dirname, '../..');
export const GENERATED = join(PROJECT, 'generated');

/** Returns the path of a task's record. It isn't under `generated/`, because the build ships that folder as it is. */
const record_path = (task_name: string) =>
  join(PROJECT, 'node_modules/.cache/made_art', `${task_name.replace(/[^\w.-]/g, '_')}.txt`);

export function is_stale(task: ListedTask): boolean {
  const path = record_path(task.name);
  if (!existsSync(path) || readFileSync(path, 'utf8') !== source_hash(task.file)) return true;
  return task.outputs.some((output) => !existsSync(join(GENERATED, output)));
}

/** Renames a file. Windows refuses while a virus scanner or a browser has one of the two open, usually not for long. */
async function rename_when_free(from: string, to: string) {
  for (let tries_left = 40; ; tries_left--) {
    try {
      return renameSync(from, to);
    } catch (failure) {
      if (!tries_left) throw failure;
      await setTimeout(50);
    }
  }
}

/** Writes a file in such a way that it appears whole or not at all, as the server may be asked for it meanwhile. */
async function write_whole(path: string, bytes: Uint8Array | string) {
  mkdirSync(dirname(path), { recursive: true });
  const unfinished = `${path}.${process.pid}.part`;
  try {
    writeFileSync(unfinished, bytes);
    await rename_when_free(unfinished, path);
  } finally {
    rmSync(unfinished, { force: true }); // it is only left when the disk is full or the file stays open
  }
}

/** Returns the folder in which all working copies of a user share what one of them has made from the same source. */
const shared_folder = (task: ListedTask, hash: string) => {
  const cache = process.env.XDG_CACHE_HOME || process.env.LOCALAPPDATA || join(homedir(), '.cache');
  return join(cache, 'ten_banners_art', hash, task.name);
};

async function make_and_share(task: ListedTask, shared: string) {
  const made = await task.make();
  for (const output of task.outputs) {
    if (!(output in made)) throw new Error(`${task.name} did not make ${output}`);
  }
  try {
    for (const output of task.outputs) await write_whole(join(shared, output), made[output]);
  } catch {
    // When the cache is full or read-only, the next working copy just has to make the files itself.
  }
  return made;
}

export async function make_task(task: ListedTask) {
  const hash = source_hash(task.file);
  const shared = shared_folder(task, hash);
  const is_shared = task.outputs.every((output) => existsSync(join(shared, output)));
  const made = is_shared ? undefined : await make_and_share(task, shared);
  for (const output of task.outputs) {
    await write_whole(join(GENERATED, output), made?.[output] ?? readFileSync(join(shared, output)));
  }
  await write_whole(record_path(task.name), hash);
}
