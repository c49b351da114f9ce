// For tests: a client without a page and figures. It plays the server's turns and gives orders, by default those of a
// newcomer who follows the arrows. It keeps its own state, apart from the server's.
import { cell_code } from '../../src/battle/rules/cell_codes.ts';
import { getmap, getnearpos } from '../../src/battle/rules/cell_maps.ts';
import { nearest, same_cell } from '../../src/battle/rules/cells.ts';
import { battle_command, type Order } from '../../src/battle/server/battle_command.ts';
import { read_battle_text } from '../../src/battle/server/battle_text.ts';
import { first_step_query, guest_query, take_identity } from '../../src/battle/server/identity.ts';
import { battle } from '../../src/battle/state.ts';
import { can_shoot } from '../../src/input/targets/shot.ts';
import { choose_strike } from '../../src/input/targets/strike.ts';
import { open_quiet_field, play, ready_to_act } from '../../src/playback/playback_fixture.ts';
import { run_clock } from '../../src/turn_order/initiative_clock.ts';
import { show_current } from '../../src/turn_order/move_zone.ts';
import { living_objects } from '../../src/turn_order/occupancy.ts';
import type { Answer } from '../pages.ts';
import { open_battle } from './armies.ts';
import { in_battle, type OwnBattle } from './own_battle.ts';

const nameless = { player: -1, warid: -1, defxn: 11, defyn: 8 };

/** Makes a client for a battle of type `btype`. `start` holds the values that come from the start parameters. */
export function take_newcomer(btype: number, start: OwnBattle & typeof nameless = nameless) {
  const own: OwnBattle = { ...start };
  return {
    own,

    /** Plays an answer to its end. */
    take({ text = '', headers = {} }: Answer): void {
      in_battle(own, () => {
        const { turns = [], objects } = read_battle_text(text, 1)!.battle!;
        if (objects) {
          const { player, warid } = battle;
          open_quiet_field();
          Object.assign(battle, start, { player, warid });
          open_battle(btype, objects, start);
          for (const number of battle.obj_array) ready_to_act(battle.obj[number]).doing = '';
          run_clock(-1); // as a client does when its figures are ready
        }
        take_identity(headers);
        const news = turns.filter(({ turn }) => turn > battle.lastturn);
        battle.lastturn = news.at(-1)?.turn ?? battle.lastturn;
        if (news.length) play(news.map(({ commands }) => commands).join(''), 5000);
        battle.activeobj = run_clock(-1) ?? 0;
        show_current();
      });
    },

    order: (decide: () => Order = follow_arrows): URLSearchParams =>
      in_battle(own, () => {
        const query = battle_command(decide()) + first_step_query() + guest_query();
        return new URLSearchParams(query.split('?')[1]);
      }),
  };
}

export type Newcomer = ReturnType<typeof take_newcomer>;

export function follow_arrows(): Order {
  const actor = battle.obj[battle.activeobj];
  const middle = { x: actor.x - 0.5, y: actor.y - 0.5 };
  const enemies = living_objects().filter(({ x, y }) => getmap(x, y) === cell_code.enemy);
  for (const enemy of enemies) {
    const { x: ax, y: ay } = enemy;
    if (can_shoot(actor, enemy)) return { attack: 1, x: actor.x, y: actor.y, ax, ay };
    const strike = choose_strike(actor, enemy, middle);
    if (strike) return { attack: 1, ...strike.from, ax: strike.target.x, ay: strike.target.y };
  }
  const place = getnearpos(nearest(enemies, actor)!)!;
  return same_cell(place, actor) ? { ...place, defend: 1 } : place;
}
