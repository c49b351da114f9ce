// Which way an object looks: 1 towards higher columns, as it is drawn in its atlas, or -1, mirrored.
import type { BattleObject } from '../battle/battle_object.ts';
import * as type from '../battle/rules/battle_type_names.ts';
import { getbtype } from '../battle/rules/battle_types.ts';
import { effect_value } from '../battle/rules/effect_value.ts';
import { battle } from '../battle/state.ts';
import type { Figure } from '../engine/figures/figure.ts';

/**
 * Returns the facing that follows from an object's place, side and effects; 0 when there is no battle. Count labels
 * pass `it_number`, because they stay where they are when the object turns to the field's centre.
 */
export function get_view_obj(figure: Figure, it_number?: number): number {
  if (!battle.war_scr) return 0;
  if (figure.magic_spell) return 1;
  const facing = own_facing(figure, Boolean(it_number));
  if (!it_number) figure.lastb = facing; // a label may be redrawn while its object walks, which must not turn it
  return forced_facing(figure, facing);
}

const is_beyond_half = (x: number) => x > (battle.defxn - 2) / 2;

/** Returns the facing towards the centre of the field. */
const to_centre = (x: number) => (is_beyond_half(x) ? -1 : 1);

/** Returns the facing before the rules that force one. When several layouts apply, the last one decides. */
function own_facing(object: BattleObject, it_number: boolean): number {
  const { x, side, owner, traits } = object;
  const { btype, camp_mirror, winter } = battle;
  let facing = side === (camp_mirror ? -1 : 1) ? 1 : -1;
  if (getbtype(btype) === type.NEWKZS || btype === type._PVP_DIAGONAL_EVENT) {
    const hero = battle.obj[battle.heroes[owner]];
    facing = hero ? to_centre(hero.x) : 1;
  }
  if (has_ring_layout(owner)) facing = ring_facing(object, facing, it_number);
  if (btype === type._PIRATE_NEW_EVENT) {
    facing = side === 1 ? to_centre(x) : traits.hero ? -1 : -to_centre(x);
  }
  return winter === 'arena8' ? to_centre(x) : facing;
}

/** Returns true where one army stands around the other, and for neutral objects. */
function has_ring_layout(owner: number): boolean {
  const { btype, defxn, defyn } = battle;
  const family = getbtype(btype, defxn - 2, defyn);
  return family === 4 || family === type._NEWTHIEF || family === type._NECR_EVENT2 || owner === 20;
}

/** Battles in which the second army stands around the first. Normally it is the other way round. */
const mirrored_rings = new Set([
  6,
  type._SURVIVAL,
  type._SURVIVALGN,
  type._2SURVIVAL,
  type._SURVIVAL_GNOM,
  type._NEWGNCARAVAN,
  type._GOLD_EVENT,
  type._CARAVAN_EVENT,
]);

function ring_facing(object: BattleObject, facing: number, it_number: boolean): number {
  const { x, side, owner, active, traits } = object;
  if (getbtype(battle.btype) === type._NECR_EVENT2) {
    return Math.sign(traits.hero ? side : x <= 10 ? -side : side);
  }
  const is_mirrored = mirrored_rings.has(battle.btype) || owner === 20;
  const outer = is_mirrored ? -1 : 1;
  if (is_mirrored && (traits.hero || traits.warmachine)) facing = -1;
  const is_far = outer * x > (outer * (battle.defxn - 2)) / 2;
  const turns_round = side === outer && is_far && !active && facing === outer && !it_number;
  return turns_round ? -outer : facing;
}

/** Applies the rules that force a facing. Later rules overrule earlier ones. */
function forced_facing(object: BattleObject, facing: number): number {
  const { x, owner, traits, attach_stone, stone_sk } = object;
  const has_effect = (code: string) => (effect_value(object, code) ?? 0) > 0;
  if (traits.stone || traits.portal) facing = 1;
  if (owner === 20) facing = to_centre(x);
  if (traits.statix && !traits.warmachine) facing = -1;
  if (has_effect('NRT')) facing = 1;
  if (has_effect('mir')) facing = -facing;
  return attach_stone ? stone_sk || -1 : facing;
}
