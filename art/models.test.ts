// Looks at every creature that the workshop has made. `npm test` makes them first.
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { describe, expect, test } from 'vitest';
import { check_creature } from './tools/check_model.ts';

const MODELS = join(import.meta.dirname, 'models');

const creatures = readdirSync(MODELS).filter((name) => {
  const facts = join(MODELS, name, 'facts.json');
  return existsSync(facts) && JSON.parse(readFileSync(facts, 'utf8')).kind === 'creature';
});

describe('the files of a creature keep the rules of the battle', () => {
  test.each(creatures)('%s', async (name) => {
    expect(await check_creature(name)).toEqual([]);
  });
});
