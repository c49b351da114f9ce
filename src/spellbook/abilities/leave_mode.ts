// Cancels the player's choice of a spell or an ability.
import { battle } from '../../battle/state.ts';
import { doComs } from '../../playback/do_coms.ts';
import { leave_targeting } from '../../turn_order/targeting.ts';

/** Spells and abilities whose targets are marked in the maps of the move zone. */
const marks_cells = new Set(['leap', 'leap6', 'raisedead', 'resurrection', 'incinerate', 'burstofenergy']);

/** Ends the choice and makes the field look as it did before. */
export function leave_mode(): void {
  const has_marks = marks_cells.has(battle.magicuse);
  leave_targeting();
  if (has_marks) doComs(true);
}
