// Two kinds of tests: `*.test.ts` run in Node, `*.browser.test.ts` in Chromium, where WebGL and Web Audio work.
import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { find_chromium } from './tools/find_chromium.ts';

export default defineConfig({
  publicDir: 'generated',
  // Searches all sources for packages in advance, because a package found late would reload a running test.
  optimizeDeps: { entries: ['src/**/*.ts'] },
  test: {
    // These limits only end tests that hang. They are generous, so that a busy machine doesn't fail any.
    expect: { poll: { timeout: 60_000 } },
    testTimeout: 600_000,
    hookTimeout: 600_000,
    projects: [
      {
        extends: true,
        test: {
          name: 'node',
          include: ['**/*.test.ts'],
          exclude: ['**/*.browser.test.ts', '**/node_modules/**', 'dist/**'],
          environment: 'node',
          setupFiles: 'practice_server/battle/without_page.ts',
        },
      },
      {
        extends: true,
        test: {
          name: 'browser',
          include: ['**/*.browser.test.ts'],
          browser: {
            enabled: true,
            headless: true,
            screenshotFailures: false,
            provider: playwright({
              launchOptions: {
                executablePath: find_chromium(),
                args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
              },
            }),
            instances: [{ browser: 'chromium', viewport: { width: 800, height: 400 } }],
          },
        },
      },
    ],
  },
});
