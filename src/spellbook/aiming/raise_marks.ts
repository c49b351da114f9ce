// Marks the stacks that can be raised or healed.
import type { BattleObject } from '../../battle/battle_object.ts';
import { cell_code } from '../../battle/rules/cell_codes.ts';
import { has_cells_to_itself, setmap } from '../../battle/rules/cell_maps.ts';
import { covered_cells } from '../../battle/rules/cells.ts';
import { has_effect } from '../../battle/rules/effect_value.ts';
import { is_friendly, is_wounded } from '../../battle/rules/revival.ts';
import { battle } from '../../battle/state.ts';
import { point_at_stacks } from '../../playback/hint_arrows/hint_arrows.ts';
import { clearpole, createpole } from '../../turn_order/zone_shades.ts';

const worth_raising = 10; // creatures at full strength

/** With `check` it marks nothing, and returns whether there is a target worth a hint for beginners. */
export function showraisedead(check = false): boolean {
  const caster = battle.obj[battle.activeobj];
  const targets = battle.obj_array
    .map((number) => battle.obj[number])
    .filter((object) => can_be_raised(object, caster, check || battle.magicuse === 'raisedead'));
  if (check) {
    return targets.some(
      ({ nownumber, maxnumber }) => nownumber <= maxnumber / 4 && maxnumber >= worth_raising,
    );
  }
  for (const target of targets) {
    const cells = target.big ? covered_cells(target) : [target];
    for (const { x, y } of cells) setmap(x, y, cell_code.zone);
  }
  if (battle.magic_book_hints) {
    point_at_stacks(targets);
    battle.need_hide_hint_arrow = true;
  }
  clearpole();
  createpole();
  return targets.length > 0;
}

function can_be_raised(object: BattleObject, caster: BattleObject, raises_undead: boolean): boolean {
  const { traits, x, y, owner, nownumber } = object;
  const is_on_field = x >= 1 && x <= battle.defxn - 2 && y > 0;
  return (
    Boolean(traits.alive || (traits.undead && raises_undead)) &&
    !traits.hero &&
    owner === caster.owner &&
    is_on_field &&
    !has_effect(object, 'phm') &&
    !(raises_undead && has_effect(object, 'sum')) &&
    is_wounded(object) &&
    is_friendly(object, caster) &&
    (nownumber > 0 || has_cells_to_itself(object))
  );
}
