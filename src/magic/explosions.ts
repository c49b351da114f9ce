// Creatures that blow themselves up, and others whose bite or grasp is a blow. The damage to the stacks around them is
// in the following records.
import { battle } from '../battle/state.ts';
import { set_number } from '../battle_objects/count_label.ts';
import { show_obj } from '../engine/figures/show_obj.ts';
import { calcComs } from '../playback/calc_coms.ts';
import { leave_damage } from '../playback/damage/leave_damage.ts';
import { minus } from '../playback/floating_number/minus.ts';
import { note, show_lines } from './lines.ts';
import { field, type MagicHandlers, type MagicRecord } from './magic_record.ts';
import { cast, face } from './steps.ts';

function destroy_itself({ caster: stack }: MagicRecord): void {
  if (!stack) return;
  battle.lastattacker = stack.obj_index;
  stack.attacker = 1; // the damage to its victims must not wait
  note([stack], (a) => [`${a} - самоуничтожились.`, `${a} have been self-destructed.`]);
  minus(stack.obj_index, stack.nownumber);
  Object.assign(stack, { nownumber: 0, nowhealth: 0, maxhealth: 0, maxnumber: 0, donow: '', last_blow: '' });
  stack.doing = stack.traits.gribbomb ? 'die' : 'die2';
  calcComs();
  stack.active = true;
  set_number(stack);
  stack.need_refresh = 1;
  show_obj(stack);
  battle.someactive = true;
  show_lines();
}

/** A bomb explodes when it has died. Other creatures survive their explosion. */
function explode({ caster: stack }: MagicRecord): void {
  if (!stack) return;
  battle.lastattacker = stack.obj_index;
  if (stack.traits.bomb !== 1) {
    Object.assign(stack, {
      attacker: 0,
      nowmanna: 0,
      donow: '',
      fire_attack: 1,
      doing: 'attack',
      active: true,
    });
  } else if (stack.nownumber === 0) stack.attacker = 1;
  calcComs();
  stack.active = true;
  battle.someactive = true;
  show_lines();
}

function harvest_soul(record: MagicRecord): void {
  const { caster, target } = record;
  if (!caster) return;
  battle.lastattacker = caster.obj_index;
  leave_damage(target, field(record, 9, 6), caster.obj_index);
  if (target) face(caster, target);
  note([caster, target], (a, b) => [
    `${a} использовали смертельную хватку на ${b}.`,
    `${a} harvest a soul of ${b}.`,
  ]);
  caster.no_magic = true;
  cast(caster);
}

export const explosion_handlers: MagicHandlers = {
  bom: destroy_itself,
  exp: explode,
  htc: harvest_soul,
  /** Makes the caster's next blow a bite. */
  lzb({ caster }) {
    if (caster) caster.bite = true;
  },
};
