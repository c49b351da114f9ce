// Finds every program of the workshop: each file in the folders below exports its tasks as `tasks`.
import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { ArtTask } from './tools/art_task.ts';

const PROGRAM_FOLDERS = ['models', 'scenes', 'sheets', 'spells', 'screens', 'sounds', 'music'];

export interface ListedTask extends ArtTask {
  /** The program's own file; together with all that it imports it decides whether the task is stale. */
  file: string;
}

export async function list_tasks(): Promise<ListedTask[]> {
  const found: ListedTask[] = [];
  for (const folder of PROGRAM_FOLDERS) {
    const path = join(import.meta.dirname, folder);
    if (!existsSync(path)) continue;
    for (const name of readdirSync(path).sort()) {
      if (!name.endsWith('.ts') || name.endsWith('.test.ts')) continue;
      const file = join(path, name);
      const program = (await import(pathToFileURL(file).href)) as { tasks?: ArtTask[] };
      for (const task of program.tasks ?? []) found.push({ ...task, file });
    }
  }
  return found;
}
