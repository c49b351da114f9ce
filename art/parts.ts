// Lists what the facts of a figure fix, as a starting point for painting it. `npx tsx art/parts.ts zombieani` prints
// each part's number and name, the size of its picture, and the place of its origin in pixels of the figure.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fixed_points } from './tools/figure.ts';
import { as_facts, parts_by_name } from './tools/model_facts.ts';

const [name] = process.argv.slice(2);
if (!name) throw new Error('usage: npx tsx art/parts.ts <model>');
const facts = as_facts(
  JSON.parse(readFileSync(join(import.meta.dirname, 'models', name, 'facts.json'), 'utf8')),
);
const points = fixed_points(facts);
for (const [part, id] of parts_by_name(facts)) {
  const [, , , , , , , width, height] = facts.atlas.rows[id] ?? [];
  const picture =
    width && height ? `${width} x ${height}` : facts.atlas.empty.includes(id) ? 'no picture' : '';
  const place = points[part]?.map((number) => number.toFixed(1)).join(', ') ?? '';
  console.log(`${String(id).padStart(3)}  ${part.padEnd(26)}${picture.padEnd(12)}${place}`);
}
