// Finds the stacks that a damaging spell hits, and the effect on each.
import type { BattleObject } from '../../battle/battle_object.ts';
import { object_at } from '../../battle/rules/cell_maps.ts';
import { type Cell, cells_between, same_cell } from '../../battle/rules/cells.ts';
import { can_be_empowered } from '../../battle/rules/magic_book.ts';
import { spell_effect } from '../../battle/rules/spell_power.ts';
import { battle } from '../../battle/state.ts';
import { chain_of_lightning } from './chain_of_lightning.ts';
import { decay } from './poison_damage.ts';
import { can_be_hit } from './spell_damage.ts';

/** One hit, with the values that `spell_damage` takes. */
export interface SpellHit {
  defender: BattleObject;
  eff: number;
  element: string;
  iname: string;
}

type Area = (target: Cell) => Cell[];

const one: Area = (target) => [target];
const three_by_three: Area = ({ x, y }) => cells_between(x - 1, y - 1, x + 1, y + 1);
const four_by_four: Area = ({ x, y }) => cells_between(x - 1, y - 1, x + 2, y + 2);
const column: Area = ({ x, y }) => cells_between(x, y - 1, x, y + 1);
const cross: Area = (target) => three_by_three(target).filter(({ x, y }) => x === target.x || y === target.y);
const ring: Area = (target) => three_by_three(target).filter((cell) => !same_cell(cell, target));

const spells = new Map<string, [area: Area, element: string]>([
  ['magicfist', [one, 'neutral']],
  ['angerofhorde', [one, 'neutral']],
  ['swarm', [one, 'other']],
  ['magicarrow', [one, 'air']],
  ['lighting', [one, 'air']],
  ['icebolt', [one, 'cold']],
  ['implosion', [one, 'earth']],
  ['poison', [one, decay]],
  ['mpoison', [three_by_three, decay]],
  ['meteor', [four_by_four, 'earth']],
  ['fireball', [three_by_three, 'fire']],
  ['stormcaller', [three_by_three, 'air']],
  ['firewall', [column, 'fire']],
  ['circle_of_winter', [ring, 'water']],
  ['stonespikes', [cross, 'earth']],
]);

const empowerment = 1.5;

/**
 * Returns the hits of a spell, or undefined when its damage can't be forecast. A stack that covers several cells of the
 * area is hit once.
 */
export function hits_of_spell(
  i: number,
  x: number,
  y: number,
  spell: string,
  is_empowered: boolean,
): SpellHit[] | undefined {
  const caster = battle.obj[i];
  const koef = is_empowered ? empowerment : 1;
  if (spell === 'chainlighting') return chain_of_lightning(caster, object_at(x, y), koef);
  const row = spells.get(spell);
  if (!row) return undefined;
  const [area, element] = row;
  const targets = new Set(area({ x, y }).flatMap((cell) => object_at(cell.x, cell.y) ?? []));
  const base = base_effect(caster, spell) * (spell === 'meteor' ? 0.85 ** (count_living(targets) - 1) : 1);
  const effect = can_be_empowered(spell) ? Math.round(base * koef) : base;
  return [...targets]
    .filter((target) => can_be_hit(caster, target))
    .map((defender) => {
      const is_dulled = spell === 'magicfist' && defender.traits.organicarmor;
      return { defender, eff: is_dulled ? Math.round(effect * 0.2) : effect, element, iname: spell };
    });
}

function base_effect({ obj_index, traits, nownumber }: BattleObject, spell: string): number {
  if (spell === 'stormcaller') return nownumber * 10;
  if (spell === 'lighting' && traits.calllightning) return nownumber * 50;
  return spell_effect(obj_index, spell);
}

/** Counts the living stacks below a shower of meteors. It spreads over all of them, friends included. */
function count_living(targets: Set<BattleObject>): number {
  const living = [...targets].filter(
    ({ nownumber, traits }) => nownumber > 0 && !traits.hero && !traits.rock,
  );
  return Math.max(1, living.length);
}
