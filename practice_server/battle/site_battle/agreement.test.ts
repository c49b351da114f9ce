// Plays whole battles between the server and a client that plays its records. After every turn both must have the same
// armies.
import { beforeEach, expect, test, vi } from 'vitest';

// Vitest lifts these mocks above the imports, so the modules imported further down already get the
// stubs. With figures, labels and sound silenced, the client's playback runs without a page.
vi.mock('../../../src/playback/floating_number/minus.ts', () => ({ minus: vi.fn() }));
// Unlike the empty stubs, this one keeps an effect on the state: it clears `doing`, as
// `take_newcomer` does for each stack when a battle opens.
vi.mock('../../../src/engine/figures/def_pos.ts', () => ({
  def_pos: (figure: { doing: string }) => {
    figure.doing = '';
  },
}));
vi.mock('../../../src/turn_order/bar/showatb.ts', () => ({ showatb: vi.fn() }));
vi.mock('../../../src/playback/tutorial/path_arrows.ts', () => ({ check_somebody_to_push: vi.fn() }));
vi.mock('../../../src/playback/battle_end/showfinish.ts', () => ({ showfinish: vi.fn() }));
vi.mock('../../../src/battle_objects/tints.ts', () => ({ init_filters: vi.fn() }));
vi.mock('../../../src/battle_objects/count_label.ts', () => ({ set_number: vi.fn() }));
vi.mock('../../../src/engine/figures/show_obj.ts', () => ({ show_obj: vi.fn() }));
vi.mock('../../../src/engine/sound/playsound.ts', () => ({ playsound: vi.fn() }));
// The bare clock takes the place of the turn opening. It is imported inside the factory because
// the lifted mock can't rely on the file's own imports.
vi.mock('../../../src/turn_order/turn_opening.ts', async () => {
  const { run_clock } = await import('../../../src/turn_order/initiative_clock.ts');
  return { calcinitiative: run_clock };
});

import { operations } from '../../../src/battle/operations.ts';
import { _NEWGROUP } from '../../../src/battle/rules/battle_type_names.ts';
import { usemagic } from '../../../src/magic/usemagic.ts';
import { take_newcomer } from '../newcomer_fixture.ts';
import type { OwnBattle } from '../own_battle.ts';
import { columns, rows } from './armies.ts';
import { random_order } from './random_order_fixture.ts';
import type { SiteBattle } from './site_battle.ts';
import { open_site_battles } from './site_battles.ts';

beforeEach(() => {
  operations.usemagic = usemagic;
});

/**
 * Picks what both sides must agree on. Counters stay unrounded here, so even a small drift between
 * server and client fails the test.
 */
const armies = ({ obj_array, obj, magic }: OwnBattle) =>
  obj_array!.map((number) => {
    const { x, y, nownumber, nowhealth, nowinit, shots, nowmanna, maxnumber } = obj![number];
    return {
      number,
      x,
      y,
      nownumber,
      nowhealth,
      nowinit,
      shots,
      nowmanna,
      maxnumber,
      effects: magic![number],
    };
  });

/** Makes `Math.random` repeatable. Every run then plays the same battles, so that a fault can be found again. */
function roll_from(seed: number): void {
  // The seed must not be 0, since the state would then stay 0 for good. The product stays below 2
  // ** 53, so it is exact. Seed 1 gives 48271 / 2147483647 first, about 0.00002.
  let state = seed;
  vi.spyOn(Math, 'random').mockImplementation(() => {
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  });
}

const battles = 40; // in a longer run, 300 agreed

/**
 * A looser comparison for the client that joins late: counters are rounded, and of an effect just
 * its rounded `nowinit` counts. `|| 0` turns -0 into 0, which `toEqual` would tell apart.
 */
const rounded = (own: OwnBattle) =>
  armies(own).map(({ effects, ...numbers }) => {
    const lasting = Object.entries(effects).flatMap(([code, entry]) =>
      entry ? [[code, Math.round(entry.nowinit)]] : [],
    );
    return { ...numbers, nowinit: Math.round(numbers.nowinit) || 0, effects: Object.fromEntries(lasting) };
  });

/** Returns true when a stack has struck its own side, which only berserk stacks do. */
function strikes_friends({ turns, own }: SiteBattle): boolean {
  const side = (number: string) => own.obj![Number(number)].side;
  // A blow is `d`, three digits for the attacker, three for the target and ten more. `d001005`
  // begins a blow of stack 1 against stack 5.
  const blows = turns.join('').matchAll(/d(\d{3})(\d{3})\d{10}/g);
  return [...blows].some(([, attacker, target]) => side(attacker) === side(target));
}

/** The record codes of the spells that heroes of every faction may know. */
const spell_codes = 'mfs ice swm ltn sts fbl fst slw bls crs stn sff bld brk dsp tel'.split(' ');

test(`${battles} random battles: server and client agree after every turn, a late client when it joins`, () => {
  const report = vi.fn();
  const server = open_site_battles(report);
  const fought: SiteBattle[] = [];
  for (let i = 0; i < battles; i++) {
    // Server and client draw from this one sequence, so an additional roll on either side changes
    // the rest of the battle.
    roll_from(i + 1);
    const [warid, fight] = server.begin({ name: 'Ann', race: 1 + (i % 10), sex: 0, level: 1 });
    fight.deadline = 0;
    const { player, armies: both } = fight;
    const umelka = [[0], both.player.skills, both.enemy.skills];
    const start = { player, warid, defxn: columns + 2, defyn: rows, umelka };
    const client = take_newcomer(_NEWGROUP, start);
    const poll = new URLSearchParams(`warid=${warid}&lastturn=-1`);
    client.take(server.answer(poll)!);
    const guest = take_newcomer(_NEWGROUP, start);
    while (!fight.is_over) {
      // The guest joins once, after more than ten entries in `turns`. Taking the answer fills
      // `guest.own.obj`, which keeps this from running again.
      if (fight.turns.length > 10 && !guest.own.obj) {
        guest.take(server.answer(new URLSearchParams(`warid=${warid}&lastturn=-2`))!);
        expect(rounded(guest.own)).toEqual(rounded(fight.own));
      }
      // The message names the battle, its number of turns and the last three records. The seed is
      // the battle's number plus one.
      expect(armies(client.own), `${i} ${fight.turns.length} ${fight.turns.slice(-3).join(' ; ')}`).toEqual(
        armies(fight.own),
      );
      const turn = fight.turns.length;
      const order = client.order(random_order);
      client.take(server.answer(order)!);
      // An order that is refused adds no turn. Without this check the loop would go on for as long
      // as orders were refused.
      expect(fight.turns.length, `${order} is obeyed`).toBeGreaterThan(turn);
    }
    expect(report).not.toHaveBeenCalled();
    fought.push(fight);
  }
  // These last checks prove that the random battles reached the rare cases: a berserk blow, a
  // victory and every listed spell. Fewer battles or other seeds may miss one, although server and
  // client agree.
  expect(fought.some(strikes_friends)).toBe(true);
  const victories = fought.map(({ turns }) => turns.at(-1)!).filter((end) => end.includes('Victory!'));
  expect(victories.length).toBeGreaterThan(0);
  for (const end of victories) expect(end).toMatch(/Experience: 1000<br><b>Defeated:<\/b> Rival/);
  const records = fought.flatMap(({ turns }) => turns).join('');
  expect(spell_codes.filter((code) => !records.includes(`S${code}`))).toEqual([]);
}, 200_000);
