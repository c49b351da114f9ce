// `npm test` checks types, lint and format, then makes the art that the tests look at, and then runs the tests
// themselves.
import { spawnSync } from 'node:child_process';
import { find_chromium } from './find_chromium.ts';

/** Runs a program in Node and ends the tests if it fails. Not every system can start `npm` or `npx` by name. */
function run(...words: string[]) {
  const { status } = spawnSync(process.execPath, words, {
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
run(process.env.npm_execpath!, 'run', '--silent', 'check');
run('--import', 'tsx', 'art/make.ts');
run('node_modules/vitest/vitest.mjs', 'run', ...process.argv.slice(2));
