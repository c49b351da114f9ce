// Starts a new figure: copies what is fixed for it from a collection of such facts about many figures.
// `npx tsx art/take_facts.ts <collection.json> footmanani`
import { execFileSync } from 'node:child_process';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { CREATURE_SEQUENCES } from './tools/sequence_data.ts';

const [collection, name] = process.argv.slice(2);
if (!name) throw new Error('usage: npx tsx art/take_facts.ts <collection.json> <model>');
const facts = JSON.parse(readFileSync(collection, 'utf8')).models[name];
if (!facts) throw new Error(`${collection} knows no "${name}"`);
// A battle uses the same sequences for heroes as for creatures. Those for which nothing is fixed are listed too, each
// in its usual place.
if (facts.kind === 'hero') {
  facts.sequences = Object.fromEntries(
    CREATURE_SEQUENCES.map((sequence) => [sequence, facts.sequences[sequence] ?? {}]),
  );
  for (const id of Object.keys(facts.parts).map(Number)) {
    const { rest } = facts.parts[id];
    const empty: number[] = facts.atlas.empty;
    if (empty.includes(id)) continue;
    // The scale of a part's picture is the part's own scale times those of all the parts that carry it.
    const scales = [0, 1].map((side) => {
      let percent = 100;
      for (let at = id; at; at = facts.parts[at].parent) percent *= facts.parts[at].scale[side] / 100;
      return Math.round(percent * 10) / 10;
    });
    facts.atlas.scales.push([id, id, ...scales]);
    if (typeof rest?.[6] === 'number') facts.atlas.rows[id] ??= [null, null, rest[6], rest[7]];
  }
}
const folder = join(import.meta.dirname, 'models', name);
const file = join(folder, 'facts.json');
mkdirSync(folder, { recursive: true });
writeFileSync(file, JSON.stringify(facts), { flag: 'wx' });
execFileSync(process.execPath, ['node_modules/@biomejs/biome/bin/biome', 'format', '--write', file], {
  stdio: 'inherit',
});
