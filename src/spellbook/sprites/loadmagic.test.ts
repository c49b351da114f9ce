import { beforeEach, expect, test, vi } from 'vitest';
import { battle } from '../../battle/state.ts';
import { record_text } from '../../battle_objects/object_fixture.ts';
import { loadmagic } from './loadmagic.ts';
import { set_spell_data } from './set_spell_data.ts';

vi.mock('./set_spell_data.ts', () => ({
  set_spell_data: vi.fn((name: string) => {
    battle.spells[name] = {} as never;
  }),
}));

beforeEach(() => {
  vi.clearAllMocks();
  battle.spells = {};
  battle.meteor_preload = battle.flamewave_preload = false;
});

test.each([
  ['hexingattack|', '', 'dray curse slow suffering'],
  ['stormstrike|', '', 'storm'],
  ['childofthelight|', 'mfast-5-1-1-1-1-air-', 'fast stoneskin righteous_might bless deflect_missile'],
  ['', 'armageddon-5-1-1-1-1-fire-meteor-5-1-1-1-1-fire-', 'meteor'],
  ['flamewave|', '', 'flamestrike'],
])('abilities "%s" and spells "%s" bring the sprites %s, once', (abilities, spells, expected) => {
  const record = record_text({ abilities }).slice(1).replace('~', `~${spells}`);
  loadmagic(record);
  loadmagic(record);
  const made = vi.mocked(set_spell_data).mock.calls.map(([name]) => name);
  expect(made.toSorted()).toEqual(expected.split(' ').toSorted());
  expect(battle.meteor_preload).toBe(expected === 'meteor');
  expect(battle.flamewave_preload).toBe(expected === 'flamestrike');
});
