// The folders build on each other in the order in which ARCHITECTURE.md lists them.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative, resolve } from 'node:path';
import { expect, test } from 'vitest';

const root = join(import.meta.dirname, '..');
const VALUE_IMPORT =
  /(?:^|\n)\s*(?:import|export)\s+(?!type\b)(?:[^'";]*?\sfrom\s+)?'(\.[^']+)'|import\('(\.[^']+)'\)/g;

const order = [...readFileSync(join(root, 'ARCHITECTURE.md'), 'utf8').matchAll(/^\| `src\/(\w+)/gm)].map(
  ([, folder]) => folder,
);

/** `src/combat_client.ts` belongs to the folder of the same name. */
const folder_of = (path: string) => relative(join(root, 'src'), path).split(/[/\\.]/)[0];

test('a folder imports only from folders above it in the list', () => {
  const sources = readdirSync(join(root, 'src'), { recursive: true, encoding: 'utf8' }).filter(
    (path) => path.endsWith('.ts') && !path.endsWith('.test.ts') && !path.endsWith('_fixture.ts'),
  );
  const wrong: string[] = [];
  for (const path of sources) {
    const file = join(root, 'src', path);
    expect(order, `ARCHITECTURE.md lists the folder of ${path}`).toContain(folder_of(file));
    for (const [, still, later] of readFileSync(file, 'utf8').matchAll(VALUE_IMPORT)) {
      const target = resolve(dirname(file), still ?? later);
      if (
        target.startsWith(join(root, 'src')) &&
        order.indexOf(folder_of(target)) > order.indexOf(folder_of(file))
      ) {
        wrong.push(`${path} imports ${relative(root, target)}`);
      }
    }
  }
  expect(wrong).toEqual([]);
});
