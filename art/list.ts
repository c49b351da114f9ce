// Prints the paths of all files that the workshop can make. The development server reads this list when a missing file
// is requested.
import { list_tasks } from './task_list.ts';

for (const { outputs } of await list_tasks()) console.log(outputs.join('\n'));
