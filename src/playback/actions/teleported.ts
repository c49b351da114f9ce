// Stacks whom a teleport without a picture sends elsewhere: the picture would take them along.
import { battle } from '../../battle/state.ts';
import { set_pole_pos } from '../../battle_objects/set_pole_pos.ts';
import { has_come_so_far } from '../../field/ticks/spell_sprites.ts';

/** They arrive when such a picture would begin. */
export function move_teleported(): void {
  for (const number of battle.obj_array) {
    const stack = battle.obj[number];
    const { sent } = stack;
    const caster = sent && battle.obj[sent.by];
    if (!sent || (caster && !has_come_so_far(caster))) continue;
    stack.sent = undefined;
    Object.assign(stack, sent.to);
    set_pole_pos(stack, stack.x, stack.y);
    battle.need_sort = true;
  }
}
