// Works out which way an object turns for its next action.
import { battle } from '../../battle/state.ts';
import { getxa } from '../../field/geometry.ts';

/**
 * Returns the facing towards (`destx`, `desty`): 1 right, -1 left. If the target is straight above or below, the object
 * faces as its side does, or keeps its last facing when `ok` is false.
 */
export function getb(i: number, ok: boolean): number {
  const object = battle.obj[i];
  const { x, y, destx, desty, lastb, side } = object;
  const way = getxa(destx, desty).xc - getxa(x, y).xc;
  object.lastb = Math.sign(way) || (!ok && lastb) || side;
  return object.lastb;
}
