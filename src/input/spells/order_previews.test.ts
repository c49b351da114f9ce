import { beforeEach, expect, test } from 'vitest';
import { battle } from '../../battle/state.ts';
import type { Changes } from '../../battle_objects/object_fixture.ts';
import { add_stack, open_field } from '../../turn_order/army_fixture.ts';
import { show_current } from '../../turn_order/move_zone.ts';
import { casting_time, preview_order } from './order_previews.ts';

beforeEach(() => open_field(12, 10));

/** Gives army 1 these perks. */
function learn(...perks: number[]): void {
  battle.perks[1] = new Array(8).fill(0);
  for (const perk of perks) battle.perks[1][Math.floor(perk / 32)] |= 1 << (perk % 32);
}

test.each<[string, number[], number]>([
  ['fast', [], 100],
  ['fast', [105, 107], 70],
  ['mfast', [105, 107, 86], 50],
  ['fast', [105, 107, 86], 70],
])('%s by a hero with the perks %j takes %i units', (spell, perks, units) => {
  learn(...perks);
  expect(casting_time(add_stack({ traits: 'hero' }), spell)).toBe(units);
});

const word = { cost: 0, level: 1, effmain: 0.5, effmult: 0, time: 0, elem: '' };

test.each<[string, Changes, Changes, number[], number | undefined]>([
  ['divine_guidance', {}, { nowinit: 80 }, [], -33],
  ['divine_guidance', {}, { nowinit: 10 }, [], -10], // never before the caster
  ['wordofchief', { spells: { wordofchief: word } }, { nowinit: 80 }, [], -50],
  ['fearmyroar', {}, { nowinit: 30 }, [], 70],
  ['swarm', { traits: 'hero' }, { nowinit: 10 }, [90, 91], 40],
  ['swarm', { traits: 'hero' }, { nowinit: 95 }, [90, 91], 5],
  ['swarm', {}, { nowinit: 10 }, [90, 91], undefined], // only heroes delay with it
])('%s by %o at %o', (magicuse, caster, target, perks, expected) => {
  learn(...perks);
  const acting = add_stack({ x: 2, y: 2, nowinit: 0, ...caster });
  const stack = add_stack({ x: 6, y: 5, ...target });
  Object.assign(battle, { magicuse, activeobj: 1 });
  show_current();
  preview_order(acting, [{ x: 6, y: 5 }]);
  expect(stack.reset_init).toBe(expected);
});
