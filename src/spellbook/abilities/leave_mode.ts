// The targeting mode `magicuse`: the spell or ability that the next click on the field uses, '' for none.
import { battle } from '../../battle/state.ts';
import { reset_temp_magic } from '../../forecast/temp_magic.ts';
import { doComs } from '../../playback/do_coms.ts';
import { showatb } from '../../turn_order/bar/showatb.ts';
import { leave_targeting } from '../../turn_order/turn_opening.ts';

/** Ends the mode and what it has previewed on the initiative bar. */
export function reset_magicuse(): void {
  if (battle.magicuse) {
    reset_temp_magic();
    showatb();
  }
  battle.magicuse = '';
}

/** Their targets are marked in the maps of the move zone. */
const marks_cells = new Set(['leap', 'leap6', 'raisedead', 'resurrection', 'incinerate', 'burstofenergy']);

/** The player has changed his mind: the field looks as before the choice. */
export function leave_mode(): void {
  const has_marks = marks_cells.has(battle.magicuse);
  leave_targeting();
  if (has_marks) doComs(true);
}
