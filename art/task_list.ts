// Finds all tasks of the workshop: each program in the folders below exports its own as `tasks`.
import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { ArtTask } from './tools/art_task.ts';

const PROGRAM_FOLDERS = ['models', 'scenes', 'sheets', 'spells', 'screens', 'sounds', 'music'];

export interface ListedTask extends ArtTask {
  /** The program that exports the task. The task is stale once this file, or anything that it imports, has changed. */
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
