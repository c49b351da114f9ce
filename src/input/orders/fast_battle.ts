// The buttons with which the player lets the server fight for him, and stops that again.
import { mathrandom } from '../../battle/numbers.ts';
import { pl_id } from '../../battle/server/identity.ts';
import { fastloadmy } from '../../battle/server/side_requests.ts';
import { battle } from '../../battle/state.ts';

export const fastbut_onRelease2 = () => fastloadmy(`${query(mathrandon())}&fastbattle=1&fastbattlestop=0`);

export const fastbutcancel_onRelease = () =>
  fastloadmy(`${query(mathrandom())}&fastbattle=0&fastbattlestop=1`);

const query = (rand: string | number) => `battle.php?pl_id=${pl_id()}&warid=${battle.warid}&rand=${rand}`;

/** Returns a short random number, followed by the number of the battle. */
const mathrandon = () => `${String(mathrandom()).slice(0, 8)}${battle.warid}`;
