// Leaves damage with the stack that it will hurt, until it lands.
import type { BattleObject } from '../../battle/battle_object.ts';
import { battle } from '../../battle/state.ts';
import { calcdamage } from './calcdamage.ts';

/**
 * Leaves damage with its target until the blow, the cast or the picture of its dealer lands. `spell` is the spell's
 * name in the log, '' for a blow or a shot. No damage is lost: if other damage still waits there, it lands first.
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
 * Leaves damage that comes without a strike and lands in the next tick. The rest of the turn waits until the stack has
 * felt it. It also ends the blow before it: damage that follows belongs to a new blow.
 */
export function hurt(target: BattleObject | undefined, damage: number, source: number, spell: string): void {
  if (!target) return;
  leave_damage(target, damage, source, spell);
  target.active = true;
  battle.someactive = true;
  battle.lastattacker = -1;
}
