// Prints the paths of all that the workshop can make, for a server that is asked for a missing file.
import { list_tasks } from './task_list.ts';

for (const { outputs } of await list_tasks()) console.log(outputs.join('\n'));
