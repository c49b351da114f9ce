// Spells and abilities that heal the wounded, raise the dead or feed on them. The dead keep their places, but the maps
// only hold living stacks, so a body has to be found by the position in its object.
import type { BattleObject } from '../../battle/battle_object.ts';
import { getowner } from '../../battle/rules/army_control.ts';
import { cell_code } from '../../battle/rules/cell_codes.ts';
import { can_stand, has_cells_to_itself, object_at } from '../../battle/rules/cell_maps.ts';
import { type Cell, cells_between, covered_cells, same_cell } from '../../battle/rules/cells.ts';
import { has_any } from '../../battle/rules/has_any.ts';
import { is_friendly, is_taken, is_wounded } from '../../battle/rules/revival.ts';
import { battle } from '../../battle/state.ts';
import { total_health } from '../../forecast/losses.ts';
import { code_of, has_any_effect, is_friend, type Rule, stack_at } from './rule.ts';

const is_there = (test: (object: BattleObject) => boolean): boolean =>
  battle.obj_array.some((number) => test(battle.obj[number]));

/** A square stack can be pointed at on each of its cells, any other only on its first one. */
const is_hit = (object: BattleObject, cell: Cell): boolean =>
  object.big ? covered_cells(object).some((part) => same_cell(part, cell)) : same_cell(object, cell);

/**
 * The target has one of the abilities in `kinds`, and none of the effects in `unfit`, which mark phantoms ("phm") and
 * summoned stacks ("sum").
 */
const revival = (kinds: string, unfit: string): Rule => ({
  accepts: (cell, caster) =>
    is_in_reach(cell, caster) &&
    is_friendly(cell, caster) &&
    is_there(
      (object) =>
        is_hit(object, cell) &&
        has_any(object, kinds) &&
        !has_any_effect(object, unfit) &&
        !object.traits.hero &&
        object.owner === getowner(caster) &&
        is_wounded(object) &&
        (object.nownumber > 0 || has_cells_to_itself(object)),
    ),
});

/** A stack with one of these blades only revives targets up to two cells away, or three to the right and below. */
function is_in_reach({ x, y }: Cell, caster: BattleObject): boolean {
  if (battle.magicuse === 'raisedead' || !has_any(caster, 'bladeofmercy bladeofepiphany')) return true;
  const near = (from: number, to: number) => Math.abs(from - (to > from ? to - 1 : to)) <= 2;
  return near(caster.x, x) && near(caster.y, y);
}

const resurrection = revival('alive', 'phm');

const living = (test: (target: BattleObject, caster: BattleObject, code: number) => boolean): Rule => ({
  accepts(cell, caster) {
    const target = stack_at(cell);
    return target !== undefined && is_wounded(target) && test(target, caster, code_of(cell));
  },
});

const summoned_health = 120; // of the creature that takes the place of the fallen

export const revival_rules: Record<string, Rule> = {
  raisedead: revival('undead alive', 'phm sum'),
  resurrection,
  resurrection2: resurrection,

  heal: living(
    (target, caster, code) =>
      code !== cell_code.enemy &&
      target.owner === caster.owner &&
      target.owner === getowner(caster) &&
      Boolean(target.traits.alive) &&
      !target.traits.hero &&
      !has_any_effect(target, 'phm'),
  ),
  firstaid: living(
    (target, caster, code) =>
      code === cell_code.other && target.owner === caster.owner && !has_any(target, 'warmachine hero'),
  ),
  wailofthenetherworld: living(
    (target, caster, code) =>
      code !== cell_code.enemy &&
      target !== caster &&
      target.side === caster.side &&
      Boolean(target.traits.undead) &&
      !target.traits.hero &&
      !has_any_effect(target, 'phm'),
  ),
  repair: {
    accepts: (cell, caster) =>
      is_there((object) => {
        const { traits, nownumber } = object;
        const code = code_of(cell);
        const stands = nownumber > 0 ? code === cell_code.other : !is_taken(cell);
        const is_machine = traits.mechanical && !traits.hero;
        return (
          same_cell(object, cell) &&
          Boolean(is_machine) &&
          is_friend(object, caster) &&
          is_wounded(object) &&
          stands
        );
      }),
  },
  summonpit: {
    accepts: (cell, caster) =>
      is_friendly(cell, caster) &&
      is_there((object) => {
        const { traits, nownumber, maxhealth, maxnumber, owner } = object;
        return (
          same_cell(object, cell) &&
          nownumber <= 0 &&
          owner === getowner(caster) &&
          Boolean(traits.alive) &&
          !traits.hero &&
          !has_any_effect(object, 'phm sum') &&
          Math.min(maxhealth, summoned_health) * maxnumber >= summoned_health &&
          (nownumber < 0 || has_cells_to_itself(object))
        );
      }),
  },
  corpseeater: {
    accepts: (cell, caster) =>
      is_wounded_in_all(caster) &&
      !stack_at(cell) &&
      is_there(
        (object) =>
          object.nownumber === 0 &&
          Boolean(object.traits.alive) &&
          !has_any(object, 'warmachine hsm') &&
          is_offered(object, cell) &&
          can_come_beside(caster, object),
      ),
  },
  consumecorpse: {
    accepts: (cell, caster) =>
      is_there(
        (object) =>
          object.nownumber === 0 &&
          object.owner === caster.owner &&
          !object.traits.warmachine &&
          !has_any_effect(object, 'hsm') &&
          covered_cells(object).some((part) => same_cell(part, cell)) &&
          covered_cells(object).every((part) => !object_at(part.x, part.y)),
      ),
  },
};

const is_wounded_in_all = (stack: BattleObject): boolean =>
  total_health(stack) < stack.maxnumber * stack.maxhealth;

/** A large body can also be pointed at on the cells above and to the left of its anchor. */
function is_offered({ x, y, big }: BattleObject, cell: Cell): boolean {
  const size = big ? 1 : 0;
  return cell.x <= x && x <= cell.x + size && cell.y <= y && y <= cell.y + size;
}

function can_come_beside(eater: BattleObject, body: BattleObject): boolean {
  const before = eater.big ? 2 : 1;
  const behind = body.big ? 2 : 1;
  const { x, y } = body;
  return cells_between(x - before, y - before, x + behind, y + behind).some(can_stand);
}
