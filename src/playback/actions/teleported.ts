// Moves stacks that are teleported by a spell without a picture. If there were a picture, it would move them itself.
import { battle } from '../../battle/state.ts';
import { set_pole_pos } from '../../battle_objects/set_pole_pos.ts';
import { has_come_so_far } from '../../field/ticks/spell_sprites.ts';

/** Moves each stack once the caster's gesture has reached the frame at which the spell's picture would start. */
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
