// The defeat of a hero.
import { _CRE_TOUR, _NEWCRE_EVENT } from '../../battle/rules/battle_type_names.ts';
import { battle } from '../../battle/state.ts';
import { html } from '../../battle/texts/html.ts';
import { showlose } from '../battle_end/result_window.ts';
import { log_line } from '../log_line.ts';

export function herodie(i: number): void {
  const hero = battle.obj[i];
  if (can_fall(hero.owner)) {
    hero.nownumber = 0;
    hero.donow = 'd';
    hero.active = true;
    const name = html('name', i);
    log_line([`Герой ${name} - повержен.`, `${name} is defeated.`]);
  }
  // The result of the battle, which ends with this mark, has a window of its own
  const result_follows = battle.command.includes('|#');
  if (hero.owner === battle.playero && !result_follows) showlose();
}

/** In creature tournaments heroes only watch. */
function can_fall(owner: number): boolean {
  if (battle.btype === _CRE_TOUR) return false;
  return battle.btype !== _NEWCRE_EVENT || owner % 2 === 0;
}
