// After the checks of types, lint and format, `npm test` makes the art that the tests look at, and then runs the tests
// themselves.
import { spawnSync } from 'node:child_process';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { find_chromium } from './find_chromium.ts';

/** Runs a program in Node and ends the tests if it fails. Not every system can start `npx` by name. */
function run(...words: string[]) {
  const { status } = spawnSync(process.execPath, words, {
    stdio: 'inherit',
    env: { ...process.env, CHROMIUM: chromium },
  });
  if (status !== 0) process.exit(status ?? 1);
}

const project = join(import.meta.dirname, '..');
if (pathToFileURL(project).href.includes('%')) {
  // Vitest would run, but its browser tests would fail for no visible reason.
  console.error(
    `The tests can't run in a folder whose path has spaces or letters other than a to z: ${project}`,
  );
  process.exit(1);
}

let chromium = '';
try {
  chromium = find_chromium();
} catch (error) {
  console.error((error as Error).message);
  process.exit(1);
}
run('--import', 'tsx', 'art/make.ts');
run('node_modules/vitest/vitest.mjs', 'run', ...process.argv.slice(2));
