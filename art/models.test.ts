// Checks the files of every creature and hero that the workshop has made. `npm test` makes them first.
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { describe, expect, test } from 'vitest';
import { check_figure } from './tools/check_model.ts';
import type { Figure } from './tools/figure.ts';

const MODELS = join(import.meta.dirname, 'models');

const programs: { figure: Figure }[] = await Promise.all(
  readdirSync(MODELS)
    .filter((name) => name.endsWith('.ts'))
    .map((name) => import(join(MODELS, name))),
);

describe('the files of a figure keep the rules of the battle', () => {
  test.each(programs.map(({ figure }) => figure))(
    '$name',
    async (figure) => {
      expect(await check_figure(figure)).toEqual([]);
    },
    60_000,
  );
});
