// `npm test`: types, lint and format, then the art that the tests look at, then the tests themselves.
import { spawnSync } from 'node:child_process';
import { find_chromium } from './find_chromium.ts';

function run(command: string, ...words: string[]) {
  const { status } = spawnSync(command, words, {
    stdio: 'inherit',
    env: { ...process.env, CHROMIUM: chromium },
  });
  if (status !== 0) process.exit(status ?? 1);
}

let chromium = '';
try {
  chromium = find_chromium();
} catch (error) {
  console.error((error as Error).message);
  process.exit(1);
}
run('npm', 'run', '--silent', 'check');
run('npx', 'tsx', 'art/make.ts');
run('npx', 'vitest', 'run', ...process.argv.slice(2));
