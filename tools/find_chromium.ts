// Finds the browser that the tests run in, and installs one when the machine has none.
import { execFileSync, spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

/** A bare Linux lacks libraries that Chromium needs, and Ubuntu's `chromium-browser` only asks for another package. */
const starts = (path: string) => process.platform !== 'linux' || spawnSync(path, ['--version']).status === 0;

function on_path(): string | undefined {
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of NAMES) {
      const path = join(folder, name);
      try {
        accessSync(path, constants.X_OK);
        if (starts(path)) return path;
      } catch {
        // not in this folder, so the search goes on
      }
    }
  }
}

/**
 * Returns the browser that belongs to the package which drives it, and installs it first if necessary, with its
 * libraries if it may. Returns undefined when it can't start.
 */
function own_of_driver(): string | undefined {
  const path = chromium.executablePath();
  const driver = join(import.meta.dirname, '../node_modules/playwright/cli.js');
  const run_driver = (...words: string[]) =>
    spawnSync(process.execPath, [driver, ...words, 'chromium'], { stdio: 'ignore' });
  if (!existsSync(path)) {
    console.log('Installing Chromium for the tests ...');
    run_driver('install', '--no-shell');
  }
  if (!existsSync(path)) return undefined;
  if (!starts(path) && process.getuid?.() === 0) run_driver('install-deps');
  return starts(path) ? path : undefined;
}

function of_debian(): string | undefined {
  if (!existsSync('/etc/debian_version') || process.getuid?.() !== 0) return undefined;
  console.log("Installing Debian's Chromium for the tests ...");
  execFileSync('apt-get', ['update'], { stdio: 'ignore' });
  execFileSync('apt-get', ['install', '-y', '--no-install-recommends', 'chromium', 'fonts-liberation'], {
    stdio: 'ignore',
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  });
  return on_path();
}

export function find_chromium(): string {
  const found = process.env.CHROMIUM || on_path() || own_of_driver() || of_debian();
  if (found) return found;
  throw new Error(
    'The tests need Chromium: install it on PATH, or name its program in the variable CHROMIUM.',
  );
}
