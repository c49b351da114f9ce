// Keeps the ordinary battles that are being fought, and answers `battle.php` about them.
import type { Character } from '../../accounts.ts';
import { type Answer, go_to } from '../../pages.ts';
import { in_battle } from '../own_battle.ts';
import { order_of_turn, type Report } from '../player_order.ts';
import { is_faction, type Leader } from './armies.ts';
import {
  act,
  begin_site_battle,
  type Known,
  let_time_pass,
  news_since,
  place_army,
  type SiteBattle,
  set_automatic,
  speak,
} from './site_battle.ts';
import { war_page } from './war_page.ts';

const first_number = 1_080_835_000; // in battles with lower numbers there are no pharaohs
const most_battles = 200;

/** A visitor of the battle page: a character, or a guest, for example from `any_battle.html`. */
interface Visitor {
  character?: Character;
  query: URLSearchParams;
  russian: boolean;
}

const guest = (race: number): Leader => ({
  name: 'Гость#Guest',
  race: is_faction(race) ? race : 1,
  sex: 0,
  level: 1,
});

export function open_site_battles(report: Report) {
  const battles = new Map<number, SiteBattle>();
  let last_number = first_number;

  function begin(leader: Leader): [number, SiteBattle] {
    const site_battle = begin_site_battle(leader);
    battles.set(++last_number, site_battle);
    if (battles.size > most_battles) battles.delete(battles.keys().next().value!);
    return [last_number, site_battle];
  }

  /**
   * Answers a request about a battle. `query` holds the request's fields, from its address and its body; `character` is
   * logged in. Returns undefined when there is no such battle.
   */
  function answer(query: URLSearchParams, character?: Character): Answer | undefined {
    const warid = Number(query.get('warid'));
    const site_battle = battles.get(warid);
    if (!site_battle) return undefined;
    const said = query.get('pl_id') === String(site_battle.player) ? obey(warid, site_battle, query) : '';
    let_time_pass(site_battle); // after `obey`, so that a player can take his army back before the computer acts again
    const number = (key: string, otherwise: number) => Number.parseInt(query.get(key) ?? '', 10) || otherwise;
    const known: Known = {
      turn: number('lastturn', query.has('lastturn') ? 0 : site_battle.turns.length),
      line: number('lastmess', 0),
      allied_line: site_battle.leader.id === character?.id ? number('lastmess2', 0) : undefined,
    };
    return { text: said + news_since(site_battle, known) };
  }

  /** Carries out a request of the player himself. Returns what the answer says besides the news. */
  function obey(warid: number, site_battle: SiteBattle, query: URLSearchParams): string {
    const words = query.get('mess');
    if (query.has('chat') && words) speak(site_battle, words);
    if (query.has('setinsertion'))
      return place_army(site_battle, query.get('setinsertion')!) ? 'insok~z' : '';
    if (query.get('fastbattle') === '1' && set_automatic(site_battle, true)) return 'fast-ok';
    if (query.get('fastbattlestop') === '1' && set_automatic(site_battle, false)) return 'hide-ok-faststop';
    if (query.get('move') === '1' && site_battle.objects && !site_battle.is_automatic) {
      const note: Report = (line) => report(`  Battle ${warid}, ${line}`);
      const action = in_battle(site_battle.own, () => order_of_turn(site_battle, query, note));
      if (action) act(site_battle, action);
    }
    return '';
  }

  /**
   * Shows the visitor's running battle, or begins one. Other battles can be watched, from their first turn on. The
   * address names the battle: so a guest finds it again when he reloads the page, and a character who comes back to it
   * from its replay doesn't begin another one.
   */
  function page(frame: string, { character, query, russian }: Visitor): Answer {
    const visitor = character ?? guest(Number(query.get('race')));
    const warid = Number(query.get('warid'));
    const asked = battles.get(warid);
    const is_own = ([number, { leader, player }]: [number, SiteBattle]) =>
      character ? leader.id === character.id : number === warid && query.get('pl_id') === String(player);
    const own = [...battles].find((entry) => !entry[1].is_over && is_own(entry));
    const view = { russian, level: visitor.level };
    const is_done = character && asked?.is_over && is_own([warid, asked]);
    if (is_done && !query.has('lt')) return go_to('home.php'); // "lt" asks for the replay
    if (asked && asked !== own?.[1]) return war_page(frame, warid, asked, { ...view, is_player: false });
    const [number, site_battle] = own ?? begin(visitor);
    if (own) return war_page(frame, number, site_battle, { ...view, is_player: true });
    if (character) return go_to(`war.php?warid=${number}`);
    return go_to(`war.php?race=${visitor.race}&warid=${number}&pl_id=${site_battle.player}`);
  }
  return { begin, answer, page };
}
