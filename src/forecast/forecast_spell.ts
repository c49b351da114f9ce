// Whom a damaging spell hits, and how hard.
import type { BattleObject } from '../battle/battle_object.ts';
import { object_at } from '../battle/rules/cell_maps.ts';
import { spell_effect } from '../battle/rules/spell_power.ts';
import { battle } from '../battle/state.ts';
import { chain_of_lightning } from './chain_of_lightning.ts';
import { block, type Cell } from './further_targets.ts';
import { poison_damage } from './poison_damage.ts';
import { can_be_hit, spell_damage } from './spell_damage.ts';

export interface SpellHit {
  defender: BattleObject;
  damage: number;
}

interface Spell {
  cells(x: number, y: number): Cell[];
  element?: string; // none: decay
  can_be_empowered?: true;
}

const one = (x: number, y: number): Cell[] => [[x, y]];
const three_by_three = (x: number, y: number) => block(x - 1, y - 1, x + 1, y + 1);
const is_not = (x: number, y: number) => (cell: Cell) => cell[0] !== x || cell[1] !== y;

const spells = new Map<string, Spell>(
  Object.entries({
    magicfist: { cells: one, element: 'neutral' },
    angerofhorde: { cells: one, element: 'neutral' },
    swarm: { cells: one, element: 'other' },
    magicarrow: { cells: one, element: 'air', can_be_empowered: true },
    lighting: { cells: one, element: 'air', can_be_empowered: true },
    icebolt: { cells: one, element: 'cold', can_be_empowered: true },
    implosion: { cells: one, element: 'earth', can_be_empowered: true },
    poison: { cells: one },
    mpoison: { cells: three_by_three },
    meteor: { cells: meteor_block, element: 'earth', can_be_empowered: true },
    fireball: { cells: three_by_three, element: 'fire', can_be_empowered: true },
    stormcaller: { cells: three_by_three, element: 'air' },
    firewall: { cells: (x, y) => block(x, y - 1, x, y + 1), element: 'fire' },
    circle_of_winter: {
      cells: (x, y) => three_by_three(x, y).filter(is_not(x, y)),
      element: 'water',
      can_be_empowered: true,
    },
    stonespikes: {
      cells: (x, y) => three_by_three(x, y).filter((cell) => cell[0] === x || cell[1] === y),
      element: 'earth',
      can_be_empowered: true,
    },
  } satisfies Record<string, Spell>),
);

const empowerment = 1.5;

/** Undefined for spells whose damage nobody can tell. What covers several cells of an area is hit once. */
export function forecast_spell(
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
  const { element } = row;
  const cells = row.cells(x, y);
  const targets = new Set(cells.map((cell) => object_at(...cell)).filter((target) => target !== undefined));
  const base = base_effect(caster, spell) * (spell === 'meteor' ? 0.85 ** (count_living(targets) - 1) : 1);
  const effect = row.can_be_empowered ? Math.round(base * koef) : base;
  return [...targets]
    .filter((target) => can_be_hit(caster, target))
    .map((defender) => {
      const { obj_index, traits } = defender;
      const eff = spell === 'magicfist' && traits.organicarmor ? Math.round(effect * 0.2) : effect;
      const damage = element
        ? spell_damage(i, obj_index, eff, element, spell)
        : poison_damage(i, obj_index, eff);
      return { defender, damage };
    });
}

function base_effect({ obj_index, traits, nownumber }: BattleObject, spell: string): number {
  if (spell === 'stormcaller') return nownumber * 10;
  if (spell === 'lighting' && traits.calllightning) return nownumber * 50;
  return spell_effect(obj_index, spell);
}

function meteor_block(x: number, y: number): Cell[] {
  return block(x - 1, y - 1, x + 2, y + 2);
}

/** A rain of meteors spreads over all who stand below it, friends too. */
function count_living(targets: Set<BattleObject>): number {
  const living = [...targets].filter(
    ({ nownumber, traits }) => nownumber > 0 && !traits.hero && !traits.rock,
  );
  return Math.max(1, living.length);
}
