// Shows on the initiative bar when a raised stack would act, and with how many creatures.
import type { BattleObject } from '../battle/battle_object.ts';
import { getowner } from '../battle/rules/army_control.ts';
import { registered_hero } from '../battle/rules/army_heroes.ts';
import { object_at } from '../battle/rules/cell_maps.ts';
import { covered_cells } from '../battle/rules/cells.ts';
import { effect_value, has_effect, raised_by } from '../battle/rules/effect_value.ts';
import { pu_isperk } from '../battle/rules/isperk.ts';
import {
  _PERK_MASTER_OF_LIFE,
  _PERK_SORCERY1,
  _PERK_SORCERY2,
  _PERK_SORCERY3,
} from '../battle/rules/perks.ts';
import { getspellpower } from '../battle/rules/spell_power.ts';
import { battle } from '../battle/state.ts';
import { showatb } from '../turn_order/bar/showatb.ts';
import { getimmune2 } from './resistance.ts';

const whole_turn = 100; // initiative units

/** Shows the preview while the acting stack aims a spell that raises the dead at a cell. */
export function show_atb_raisedead(x: number, y: number): void {
  const caster = battle.obj[battle.activeobj];
  const target = object_at(x, y) ?? body_on(caster, x, y);
  if (!target) return;
  const { nowinit, nownumber } = target;
  try {
    if (nownumber <= 0) target.nowinit = whole_turn + caster.nowinit;
    target.nowinit += hastened_by(caster, target);
    target.nownumber = raised_count(target, healed_by(caster, target));
    draw_bar(caster);
  } finally {
    Object.assign(target, { nowinit, nownumber });
  }
  target.was_atb = caster.was_atb = 1; // the caster's flag makes the next hover end the preview
}

/**
 * Finds the dead stack on a cell that the caster can raise; no other stack may stand on it. Of several the one whose
 * creatures have the most health is raised.
 */
function body_on(caster: BattleObject, x: number, y: number): BattleObject | undefined {
  const owner = getowner(caster);
  const raises_undead = battle.magicuse === 'raisedead';
  return battle.obj_array
    .map((index) => battle.obj[index])
    .filter((stack) => {
      const cells = covered_cells({ ...stack, bigx: 0, bigy: 0 });
      const { alive, undead } = stack.traits;
      return (
        stack.owner === owner &&
        (alive || (undead && raises_undead)) &&
        !has_effect(stack, 'sum') &&
        cells.some((cell) => cell.x === x && cell.y === y) &&
        !cells.some((cell) => object_at(cell.x, cell.y))
      );
    })
    .reduce<BattleObject | undefined>(
      (best, stack) => (best && best.maxhealth >= stack.maxhealth ? best : stack),
      undefined,
    );
}

const necromancers = 2; // faction

/**
 * Returns the change to the target's initiative counter. Some necromancers bring their dead back sooner, but the
 * counter never falls below the caster's own.
 */
function hastened_by(caster: BattleObject, target: BattleObject): number {
  const hero = registered_hero(caster.owner);
  const skills = battle.umelka[caster.owner] ?? [];
  if (!hero || effect_value(hero, 'cls') !== 1 || !has_effect(hero, 'nps')) return 0;
  if (skills[0] !== necromancers) return 0;
  const earlier = -(50 + 3 * (skills[necromancers] ?? 0));
  return Math.trunc(Math.max(earlier, caster.nowinit - target.nowinit));
}

function healed_by(caster: BattleObject, target: BattleObject): number {
  const healed = by_creatures(caster) ?? by_spell(caster);
  return Math.round(healed * getimmune2(caster.obj_index, target.obj_index));
}

/**
 * Returns what creatures with an ability to resurrect heal, which depends on their number; undefined for all other
 * casters.
 */
function by_creatures({ traits, nownumber }: BattleObject): number | undefined {
  if (battle.magicuse !== 'resurrection') return undefined;
  if (traits.resurrection || traits.bladeofmercy) return 100 * nownumber;
  if (traits.demon_resurrection) return 25 * nownumber;
  return traits.bladeofepiphany ? 130 * nownumber : undefined;
}

function by_spell(caster: BattleObject): number {
  const { magicuse } = battle;
  const { owner, obj_index, spells, traits, nownumber } = caster;
  const { effmain = 0, effmult = 0 } = spells[magicuse] ?? {};
  const casts_with_power = traits.hero || has_effect(caster, 'her') || magicuse === 'resurrection';
  const power = casts_with_power ? getspellpower(obj_index, magicuse) : nownumber;
  const healed = effmain + effmult * (power + 4 * pu_isperk(owner, _PERK_MASTER_OF_LIFE));
  if (magicuse !== 'raisedead') return Math.round(healed);
  const is_double = (effect_value(caster, 'nec') ?? 0) > 0 ? 2 : 1;
  return Math.round(healed * is_double * raised_by(registered_hero(owner), '_en'));
}

/** Returns how many creatures the stack would have. The top creature is healed first. */
function raised_count({ nowhealth, nownumber, realhealth, maxnumber }: BattleObject, healed: number): number {
  const most = Math.max(maxnumber, nownumber);
  return Math.min(most, (nownumber || 1) + Math.floor((nowhealth + healed - 1) / realhealth));
}

/** Perks that shorten a sorcerer's next turn after a spell, with its length in initiative units. */
const sorcery: [perk: number, turn: number][] = [
  [_PERK_SORCERY3, 70],
  [_PERK_SORCERY2, 80],
  [_PERK_SORCERY1, 90],
];

function draw_bar(caster: BattleObject): void {
  const turn = sorcery.find(([perk]) => pu_isperk(caster.owner, perk))?.[1];
  if (turn) Object.assign(caster, { reset_init: 0, plus_init: turn });
  showatb(turn ? caster.obj_index : undefined);
}
