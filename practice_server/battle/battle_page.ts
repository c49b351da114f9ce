// Answers `battle.php`: begins the two battles of a newcomer, takes orders, and sends each client the turns that it
// hasn't had yet.
import './without_page.ts';
import { randomBytes } from 'node:crypto';
import { _REGWAR1, _REGWAR2 } from '../../src/battle/rules/battle_type_names.ts';
import { read_battle_text } from '../../src/battle/server/battle_text.ts';
import { first_battle_text } from '../../src/client/tutorial/first_battle.ts';
import type { Character } from '../accounts.ts';
import type { Answer } from '../pages.ts';
import { open_battle } from './armies.ts';
import { call_next, type Fight, go_on, play, turns_since } from './fight.ts';
import { in_battle, type OwnBattle } from './own_battle.ts';
import { order_of_turn, type Report } from './player_order.ts';
import { second_battle_objects } from './second_battle.ts';
import { open_site_battles } from './site_battle/site_battles.ts';
import { take } from './turn_records.ts';

interface GuestBattle extends Fight {
  own: OwnBattle;
  /** The armies at the start of the battle. */
  objects: string;
  player: number;
  /** Proves that a request comes from the guest who began the battle. */
  proof: string;
}

const most_battles = 500;
const no_time_limit = 't=950';

export function open_battles(report: Report) {
  const site_battles = open_site_battles(report);
  const battles = new Map<number, GuestBattle>();
  let last_number = 1000;

  /** Begins a battle. `first_turn` holds the records of a turn that the client has already played. */
  function begin(btype: number, objects: string, first_turn = ''): [number, GuestBattle] {
    const number = ++last_number;
    const proof = randomBytes(16).toString('hex');
    const fight: GuestBattle = {
      own: {},
      objects,
      player: number,
      proof,
      turns: ['', first_turn],
      is_over: false,
    };
    in_battle(fight.own, () => {
      open_battle(btype, objects);
      take(first_turn);
      call_next();
      go_on(fight);
    });
    battles.set(number, fight);
    const oldest = battles.keys().next().value!;
    if (battles.size > most_battles) battles.delete(oldest);
    return [number, fight];
  }

  /** Begins the first battle. The app has played its first turn by itself. */
  function begin_first_battle() {
    const { turns, objects } = read_battle_text(first_battle_text, 0)!.battle!;
    return begin(_REGWAR1, objects, turns![0].commands.replace('>1:', ''));
  }

  /**
   * Finds the battle that a request belongs to, or begins it: a guest's first order begins the first battle, the choice
   * of a faction the second.
   */
  function find(query: URLSearchParams, is_order: boolean): [number, GuestBattle?] {
    if (query.get('stage') === '1') {
      return begin(_REGWAR2, second_battle_objects(Number(query.get('race'))));
    }
    if (is_order && query.get('mobile_app_first_step') === '1') return begin_first_battle();
    const number = Number(query.get('warid'));
    const fight = battles.get(number);
    return [number, fight?.proof === query.get('kdv_demo_pl_id_hash') ? fight : undefined];
  }

  const answer = (query: URLSearchParams, character?: Character): Answer => {
    const site_answer = site_battles.answer(query, character);
    if (site_answer) return site_answer;
    const is_order = query.get('move') === '1';
    const [warid, fight] = find(query, is_order);
    if (!fight) return {};
    if (is_order) {
      const note: Report = (line) => report(`  Battle ${warid}, ${line}`);
      in_battle(fight.own, () => {
        const action = order_of_turn(fight, query, note);
        if (action) play(fight, action);
      });
    }
    const headers = {
      kdv_pl_id: String(fight.player),
      kdv_war_id: String(warid),
      kdv_demo_pl_id_hash: fight.proof,
    };
    return { headers, text: text_since(fight, Number.parseInt(query.get('lastturn') ?? '', 10) || 0) };
  };
  return { answer, battles, site_page: site_battles.page };
}

function text_since(fight: GuestBattle, known_turn: number): string {
  const armies = known_turn < 0 ? `insok~z /${fight.objects}` : '';
  return no_time_limit + turns_since(fight, known_turn) + armies;
}
