// Calculates a hash of a program's source and of everything that it imports. A new hash means that the program has
// changed. Lines of comments don't count, so that nothing is painted again for them.
import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { dirname, resolve } from 'node:path';

const IMPORT = /(?:from\s+|import\s+|import\()\s*['"](\.[^'"]+)['"]/g;
const COMMENT_LINE = /^[ \t]*(?:\/\/|\/?\*).*\n/gm;
const known = new Map<string, { text: string; imports: string[] }>();

function read_source(file: string) {
  let source = known.get(file);
  if (!source) {
    const text = readFileSync(file, 'utf8').replace(COMMENT_LINE, '');
    const imports = [...text.matchAll(IMPORT)].map((match) => resolve(dirname(file), match[1]));
    source = { text, imports: imports.filter((path) => existsSync(path)) };
    known.set(file, source);
  }
  return source;
}

export function source_hash(file: string): string {
  const files = new Set([file]);
  for (const path of files) for (const next of read_source(path).imports) files.add(next);
  const hash = createHash('sha256');
  for (const path of [...files].sort()) hash.update(read_source(path).text);
  return hash.digest('hex').slice(0, 24);
}
