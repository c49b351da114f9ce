// Damage that waits with the stack that it will hurt.
import type { BattleObject } from '../../battle/battle_object.ts';
import { battle } from '../../battle/state.ts';
import { calcdamage } from './calcdamage.ts';

/**
 * It waits until the blow, the cast or the picture of its dealer lands. `spell` is what the log calls it, '' a blow or a
 * shot. Nothing is lost: what somebody else has left there lands first.
 */
export function leave_damage(
  target: BattleObject | undefined,
  damage: number,
  dealer: number,
  spell = '',
): void {
  if (!target) return;
  const adds_up = dealer > 0 && target.damaged === dealer && target.magicdamage === spell;
  if (target.damaged && !adds_up) calcdamage(target.obj_index);
  target.damage = adds_up ? Math.max(0, target.damage) + damage : damage;
  target.damaged = dealer;
  target.magicdamage = spell;
  battle.somedamaged = 1;
}

/**
 * Damage that nobody strikes lands with the next tick. What follows in the turn waits until the stack has felt it, and no
 * blow goes on behind it: whoever strikes next begins anew.
 */
export function hurt(target: BattleObject | undefined, damage: number, source: number, spell: string): void {
  if (!target) return;
  leave_damage(target, damage, source, spell);
  target.active = true;
  battle.someactive = true;
  battle.lastattacker = -1;
}
