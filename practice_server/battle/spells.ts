// The spells and abilities that the server can play. Their targets, costs and effects come from the client's own rules.
// Each cast is reported in a magic record.
import type { BattleObject } from '../../src/battle/battle_object.ts';
import { addzero } from '../../src/battle/numbers.ts';
import { cell_code } from '../../src/battle/rules/cell_codes.ts';
import { getmap, object_at } from '../../src/battle/rules/cell_maps.ts';
import { type Cell, covers, field_cells } from '../../src/battle/rules/cells.ts';
import { has_effect } from '../../src/battle/rules/effect_value.ts';
import { spell_effect } from '../../src/battle/rules/spell_power.ts';
import { battle } from '../../src/battle/state.ts';
import { hits_of_spell } from '../../src/forecast/spell/hits_of_spell.ts';
import { spell_damage } from '../../src/forecast/spell/spell_damage.ts';
import { can_land, find_carried } from '../../src/input/spells/carried.ts';
import { find_rule } from '../../src/input/spells/rules.ts';
import { type BookEntry, book_entries } from '../../src/spellbook/book/book_entries.ts';
import { is_castable, mana_factor, spell_cost } from '../../src/spellbook/book/spell_cost.ts';
import { duration } from '../../src/spellbook/book/spell_figures.ts';
import { type Action, end_turn } from './actions.ts';
import { lay_trap } from './traps.ts';
import { record, take } from './turn_records.ts';

interface Casting {
  caster: BattleObject;
  spell: string;
  powered: boolean;
  cell: Cell;
  target?: BattleObject; // the stack on the cell, dead or alive
  picked?: BattleObject; // the stack that is moved to the cell
  cost: number;
}

/** Returns the records of a cast, or '' when nothing would happen. */
type Magic = (casting: Casting) => string;

const n = (number: number, digits: number): string => addzero(Math.round(number), digits);
const id = ({ obj_index }: BattleObject): string => n(obj_index, 3);

const damage_of = ({ caster, cell, spell, powered }: Casting): [BattleObject, number][] =>
  (hits_of_spell(caster.obj_index, cell.x, cell.y, spell, powered) ?? []).map(
    ({ defender, eff, element, iname }) => [
      defender,
      spell_damage(caster.obj_index, defender.obj_index, eff, element, iname),
    ],
  );

const strikes_one =
  (code: string): Magic =>
  (casting) => {
    const [hit] = damage_of(casting);
    return hit ? `S${code}${id(casting.caster)}${id(hit[0])}${n(casting.cost, 3)}${n(hit[1], 6)}` : '';
  };

const strikes_around =
  (code: string): Magic =>
  (casting) => {
    const { caster, cell, cost } = casting;
    const damage = damage_of(casting).map(([{ obj_index }, amount]) =>
      record.damage(caster.obj_index, obj_index, amount),
    );
    return (
      `S${code}${id(caster)}${n(cell.x, 2)}${n(cell.y, 2)}${n(cost, 3)}`.padEnd(19, '0') + damage.join('')
    );
  };

const lasts =
  (code: string): Magic =>
  ({ caster, target, spell, cost }) => {
    const turns = Math.floor(duration(caster.obj_index, spell) ?? 0);
    const value = spell_effect(caster.obj_index, spell);
    return target ? `S${code}${id(caster)}${id(target)}${n(cost, 2)}${n(turns, 2)}${n(value, 5)}` : '';
  };

/** The spells and abilities that bring back the fallen, with the health that each restores in total. */
const revived_health: Record<string, (caster: BattleObject) => number> = {
  raisedead: ({ obj_index }) => spell_effect(obj_index, 'raisedead'),
  resurrection: ({ nownumber }) => 100 * nownumber,
};

const magic: Record<string, Magic> = {
  magicfist: strikes_one('mfs'),
  lighting: strikes_one('ltn'),
  icebolt: strikes_one('ice'),
  magicarrow: strikes_one('mar'),
  implosion: strikes_one('imp'),
  swarm: strikes_one('swm'),
  stonespikes: strikes_around('sts'),
  fireball: strikes_around('fbl'),

  fast: lasts('fst'),
  slow: lasts('slw'),
  bless: lasts('bls'),
  curse: lasts('crs'),
  stoneskin: lasts('stn'),
  righteous_might: lasts('rgm'),
  suffering: lasts('sff'),
  blind: ({ caster, target, cost }) =>
    target ? `Sbld${id(caster)}${id(target)}${n(100, 3)}${n(cost, 2)}0000` : '',
  frenzy: ({ caster, target, cost }) =>
    target ? `Sbrk${id(caster)}${id(target)}${n(cost, 2)}${n(10, 6)}0` : '',

  dispel({ caster, target, cost }) {
    if (!target) return '';
    const codes = [...unwelcome_effects(target, caster), ...blessings, ...curses];
    const code = codes.find((known) => has_effect(target, known)) ?? 'non';
    return `Sdsp${id(caster)}${id(target)}${n(cost, 2)}${code}0000`;
  },
  teleport({ caster, picked, cell, cost }) {
    if (!picked) return '';
    return `Stel${id(caster)}${id(picked)}${n(cell.x, 2)}${n(cell.y, 2)}${n(cost, 2)}000`;
  },
  raisedead({ caster, target, spell, cost }) {
    const digit = cost === 12 ? 1 : Math.min(9, cost);
    const health = revived_health[spell](caster);
    return target ? `Srsd${id(caster)}${id(target)}01${digit}${n(health, 6)}` : '';
  },

  // Abilities
  resurrection: ({ caster, target, spell }) =>
    target ? `Srs2${id(caster)}${id(target)}000${n(revived_health[spell](caster), 6)}` : '',
  repair: ({ caster, target }) =>
    target ? `Srgl${id(caster)}${id(target)}000${n(5 * caster.nownumber, 6)}` : '',
  /** For a trap of the rival the record has no cell, so that the player can't find out where it lies. */
  setsnares: ({ caster, cell }) => {
    const { x, y } = caster.owner === 1 ? cell : { x: 0, y: 0 };
    return `Ssnr${id(caster)}${n(x, 2)}${n(y, 2)}00000000`;
  },
};

const blessings = ['fst', 'bls', 'stn', 'rgm'];
const curses = ['slw', 'crs', 'sff', 'bld', 'brk'];

/** Returns the effects that a dispel takes off first: curses from friends, blessings from enemies. */
const unwelcome_effects = (target: BattleObject, caster: BattleObject): string[] =>
  target.side === caster.side ? curses : blessings;

const abilities = ['resurrection', 'repair', 'setsnares'];

/**
 * Returns the book entry of a spell or an ability, or undefined when the caster can't use it now. Abilities cost
 * nothing, but some can only be used once or a few times.
 */
function find_entry(caster: BattleObject, spell: string, powered: boolean): BookEntry | undefined {
  if (caster.traits.hero) {
    const entry = book_entries(caster.obj_index).find(
      (known) => known.spell === spell && Boolean(known.powered) === powered,
    );
    return entry && is_castable(caster.obj_index, entry, mana_factor(caster.obj_index)) ? entry : undefined;
  }
  const { usd, rsr } = battle.magic[caster.obj_index];
  const is_spent = usd || rsr || (spell === 'repair' && caster.nowmanna <= 0);
  return abilities.includes(spell) && caster.traits[spell] && !is_spent ? { spell, powered: 0 } : undefined;
}

interface Wish {
  spell: string;
  cell: Cell;
  /** 1 for an empowered spell. For a teleport, the number of the stack that it moves. */
  extra?: number;
}

/** Returns the action that casts the spell, or undefined when this object can't cast it there. */
export function cast(wish: Wish, caster: BattleObject): Action | undefined {
  const records = records_of(wish, caster);
  if (!records) return undefined;
  return (actor) => {
    if (wish.spell === 'setsnares') lay_trap(actor, wish.cell);
    return take(records) + end_turn(actor);
  };
}

/** Returns the records of a cast, or '' when it isn't possible or would have no effect. */
function records_of({ spell, cell, extra = 0 }: Wish, caster: BattleObject): string {
  const carries = spell === 'teleport';
  const entry = Object.hasOwn(magic, spell) ? find_entry(caster, spell, !carries && extra === 1) : undefined;
  if (!entry) return '';
  const picked = carries ? battle.obj[extra] : undefined;
  if (carries ? !may_carry(picked, cell, caster) : !may_aim(spell, cell, caster)) return '';
  const cost = spell_cost(caster.obj_index, entry, mana_factor(caster.obj_index)) ?? 0;
  const target = object_at(cell.x, cell.y) ?? body_at(cell);
  return magic[spell]({ caster, spell, powered: entry.powered === 1, cell, target, picked, cost });
}

/** Runs a test while `spell` counts as chosen, because the client's rules read the chosen spell from `battle`. */
function when_chosen(spell: string, test: () => boolean): boolean {
  battle.magicuse = spell;
  try {
    return test();
  } finally {
    battle.magicuse = '';
  }
}

const may_carry = (picked: BattleObject | undefined, cell: Cell, caster: BattleObject): boolean =>
  when_chosen(
    'teleport',
    () => picked !== undefined && find_carried(picked, caster) === picked && can_land(picked, cell, caster),
  );

const may_aim = (spell: string, cell: Cell, caster: BattleObject): boolean =>
  when_chosen(spell, () => Boolean(find_rule(spell)?.accepts(cell, caster)));

const body_at = (cell: Cell): BattleObject | undefined =>
  battle.obj_array
    .map((number) => battle.obj[number])
    .find((object) => object.nownumber === 0 && covers(object, cell));

export const pick = <Item>(items: Item[]): Item => items[Math.floor(Math.random() * items.length)];

/**
 * Picks at random a spell that the object can cast now, and one of the targets for which it is worth a turn. Teleports
 * are never picked.
 */
export function choose_spell(caster: BattleObject): Wish | undefined {
  const known = caster.traits.hero
    ? book_entries(caster.obj_index)
    : abilities.map((spell): BookEntry => ({ spell, powered: 0 }));
  const possible = known.filter(
    ({ spell, powered }) =>
      spell !== 'teleport' && spell in magic && find_entry(caster, spell, powered === 1),
  );
  if (!possible.length) return undefined;
  const { spell, powered } = pick(possible);
  const cells = field_cells().filter(
    (cell) => may_aim(spell, cell, caster) && is_worth_a_turn(spell, cell, caster),
  );
  if (!cells.length) return undefined;
  const wish = { spell, cell: pick(cells), extra: powered };
  return records_of(wish, caster) ? wish : undefined;
}

function is_worth_a_turn(spell: string, cell: Cell, caster: BattleObject): boolean {
  const target = object_at(cell.x, cell.y) ?? body_at(cell);
  if (spell === 'setsnares') return !target;
  if (!target) return false;
  if (spell === 'dispel') return unwelcome_effects(target, caster).some((code) => has_effect(target, code));
  if (revived_health[spell]) return brings_back(target, revived_health[spell](caster));
  // Spells with a forecast do damage, so friends are spared
  return !find_rule(spell)?.has_forecast || getmap(cell.x, cell.y) === cell_code.enemy;
}

/** Returns true when `health` is enough to bring a creature back. The wounded creature of the stack is healed first. */
const brings_back = ({ nownumber, maxnumber, nowhealth, maxhealth }: BattleObject, health: number): boolean =>
  nownumber === 0 || (nownumber < maxnumber && nowhealth + health > maxhealth);
