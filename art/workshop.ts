// Makes all pictures, figures and sounds that are missing or stale, on all cores.
import { type ChildProcess, fork } from 'node:child_process';
import { availableParallelism, totalmem } from 'node:os';
import { join } from 'node:path';
import { type ListedTask, list_tasks } from './task_list.ts';
import { is_stale } from './tools/made_record.ts';

export interface WorkshopReport {
  made: number;
  failures: string[];
}

type Progress = (done: number, total: number, name: string) => void;
type WorkerMessage = { ready?: true; name?: string; error?: string };

const painting_room = 1024 ** 3; // bytes for each worker; few tasks need more

/**
 * Returns the number of workers: one for each core, unless they need more than half of the memory. A machine that runs
 * out of memory paints slowest of all. The free memory is no guide, because Macs count hardly any memory as free.
 */
function count_workers(tasks: number): number {
  const memory = Math.min(totalmem(), process.constrainedMemory() || Infinity); // a container may have less
  return Math.max(1, Math.min(tasks, availableParallelism(), Math.floor(memory / 2 / painting_room)));
}

/** Makes the stale tasks that `wanted` picks by stage, by name or by output. Without it, makes all stale tasks. */
export async function make_art(
  wanted: (task: ListedTask) => boolean = () => true,
  progress: Progress = () => {},
): Promise<WorkshopReport> {
  const waiting = (await list_tasks()).filter((task) => wanted(task) && is_stale(task));
  const total = waiting.length;
  const report: WorkshopReport = { made: 0, failures: [] };
  if (!total) return report;

  const run_worker = () =>
    new Promise<void>((finished) => {
      const worker: ChildProcess = fork(join(import.meta.dirname, 'worker.ts'), {
        execArgv: ['--import', 'tsx'],
      });
      let current = '';
      const give_next = () => {
        const task = waiting.shift();
        current = task?.name ?? '';
        if (task) worker.send(task.name);
        else worker.disconnect();
      };
      worker.on('message', (message: WorkerMessage) => {
        if (message.name) {
          if (message.error) report.failures.push(`${message.name}: ${message.error}`);
          else report.made++;
          progress(report.made + report.failures.length, total, message.name);
        }
        give_next();
      });
      worker.on('exit', (code) => {
        if (current) report.failures.push(`${current}: its process ended with code ${code}`);
        finished();
      });
    });
  await Promise.all(Array.from({ length: count_workers(total) }, run_worker));
  return report;
}
