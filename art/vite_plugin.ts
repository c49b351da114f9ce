// Gives the development server its pictures and sounds: first what the first battle needs, the rest in the
// background, and a file that somebody asks for at once.
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { register } from 'tsx/esm/api';
import type { Plugin } from 'vite';
import { list_tasks } from './task_list.ts';
import { GENERATED } from './tools/made_record.ts';
import { make_art } from './workshop.ts';

export function art_plugin(): Plugin {
  return {
    name: 'art',
    apply: 'serve',
    async configureServer(server) {
      if (process.env.VITEST) return;
      register(); // Node itself cannot import the workshop's programs
      const report = (line: string) => server.config.logger.info(`  art: ${line}`);
      const tell = (failures: string[]) => {
        for (const failure of failures) server.config.logger.error(failure);
      };
      const makers = new Map<string, string>();
      for (const task of await list_tasks()) for (const output of task.outputs) makers.set(output, task.name);

      const first = await make_art(
        (task) => task.stage === 'first',
        (done, total, name) => report(`${done}/${total} ${name}`),
      );
      tell(first.failures);
      const later = make_art().then(({ made, failures }) => {
        tell(failures);
        if (made) report(`${made} more made, all is there`);
      });

      server.middlewares.use(async (request, _response, next) => {
        const path = decodeURIComponent((request.url ?? '').split('?')[0]).slice(1);
        const maker = makers.get(path);
        if (maker && !existsSync(join(GENERATED, path))) {
          await make_art((task) => task.name === maker);
          if (!existsSync(join(GENERATED, path))) await later;
        }
        next();
      });
    },
  };
}
