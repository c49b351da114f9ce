// The player takes the choice of a spell or an ability back.
import { battle } from '../../battle/state.ts';
import { doComs } from '../../playback/do_coms.ts';
import { leave_targeting } from '../../turn_order/targeting.ts';

/** Their targets are marked in the maps of the move zone. */
const marks_cells = new Set(['leap', 'leap6', 'raisedead', 'resurrection', 'incinerate', 'burstofenergy']);

/** The field looks as before the choice. */
export function leave_mode(): void {
  const has_marks = marks_cells.has(battle.magicuse);
  leave_targeting();
  if (has_marks) doComs(true);
}
