// Looks at every creature and hero that the workshop has made. `npm test` makes them first.
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { describe, expect, test } from 'vitest';
import { check_figure } from './tools/check_model.ts';

const MODELS = join(import.meta.dirname, 'models');

const figures = readdirSync(MODELS).flatMap((name) => {
  const facts = join(MODELS, name, 'facts.json');
  const kind: string = existsSync(facts) ? JSON.parse(readFileSync(facts, 'utf8')).kind : '';
  return ['creature', 'hero'].includes(kind) ? [{ name, kind }] : [];
});

describe('the files of a figure keep the rules of the battle', () => {
  test.each(figures)(
    '$name',
    async ({ name, kind }) => {
      expect(await check_figure(name, kind)).toEqual([]);
    },
    60_000,
  );
});
