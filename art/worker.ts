// One of the processes that make art in parallel. Its parent sends it the names of its tasks, one at a time.
import { list_tasks } from './task_list.ts';
import { make_task } from './tools/made_record.ts';

const tasks = new Map((await list_tasks()).map((task) => [task.name, task]));

/** Sends a message to the parent, which may have ended with the server. The callback keeps that from being an error. */
const tell = (message: object) => process.send?.(message, undefined, undefined, () => {});

process.on('message', async (name: string) => {
  const task = tasks.get(name);
  try {
    if (!task) throw new Error(`no such task: ${name}`);
    await make_task(task);
    tell({ name });
  } catch (error) {
    tell({ name, error: error instanceof Error ? error.stack : String(error) });
  }
});
process.on('disconnect', () => process.exit(0));
tell({ ready: true });
