// Remembers from which source each task was last made, so that only what is stale is made again.
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import type { ListedTask } from '../task_list.ts';
import { source_hash } from './source_hash.ts';

export const GENERATED = join(import.meta.dirname, '../../generated');

const record_path = (task_name: string) =>
  join(GENERATED, '.made', `${task_name.replace(/[^\w.-]/g, '_')}.txt`);

export function is_stale(task: ListedTask): boolean {
  const path = record_path(task.name);
  if (!existsSync(path) || readFileSync(path, 'utf8') !== source_hash(task.file)) return true;
  return task.outputs.some((output) => !existsSync(join(GENERATED, output)));
}

/** A file appears whole or not at all: the server may be asked for it while it is written. */
function write_whole(path: string, bytes: Uint8Array | string) {
  mkdirSync(dirname(path), { recursive: true });
  const unfinished = `${path}.${process.pid}.part`;
  writeFileSync(unfinished, bytes);
  renameSync(unfinished, path);
}

/** All working copies on a machine share what one of them has made from the same source. */
const shared_folder = (task: ListedTask, hash: string) => join(tmpdir(), 'ten_banners_art', hash, task.name);

export async function make_task(task: ListedTask) {
  const hash = source_hash(task.file);
  const shared = shared_folder(task, hash);
  if (!task.outputs.every((output) => existsSync(join(shared, output)))) {
    const made = await task.make();
    for (const output of task.outputs) {
      if (!(output in made)) throw new Error(`${task.name} did not make ${output}`);
      write_whole(join(shared, output), made[output]);
    }
  }
  for (const output of task.outputs) write_whole(join(GENERATED, output), readFileSync(join(shared, output)));
  write_whole(record_path(task.name), hash);
}
