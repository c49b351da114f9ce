// Which way an object turns for what it does next.
import { battle } from '../../battle/state.ts';
import { getxa } from '../../field/geometry.ts';

/** Towards (`destx`, `desty`): 1 right, -1 left. `ok` false: straight up or down it keeps its last facing. */
export function getb(i: number, ok: boolean): number {
  const object = battle.obj[i];
  const { x, y, destx, desty, lastb, side } = object;
  const way = getxa(destx, desty).xc - getxa(x, y).xc;
  object.lastb = Math.sign(way) || (!ok && lastb) || side;
  return object.lastb;
}
