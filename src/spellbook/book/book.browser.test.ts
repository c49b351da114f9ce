import { beforeEach, expect, test, vi } from 'vitest';
import { operations } from '../../battle/operations.ts';
import { start_fake_server } from '../../battle/server/fake_server.ts';
import { loader } from '../../battle/server/orders.ts';
import { battle } from '../../battle/state.ts';
import type { Changes } from '../../battle_objects/object_fixture.ts';
import { scene } from '../../field/scene.ts';
import { calcmagic } from '../../forecast/calcmagic.ts';
import { reset_temp_magic } from '../../forecast/temp_magic.ts';
import { give_order } from '../../input/orders/give_order.ts';
import { add_stack, open_field } from '../../turn_order/army_fixture.ts';
import { show_current } from '../../turn_order/move_zone.ts';
import { calcinitiative } from '../../turn_order/turn_opening.ts';
import { oneskillbutton_onRelease } from '../abilities/ability_buttons.ts';
import { calcpossiblemagic } from '../abilities/choice_button.ts';
import { spellbook_controls } from '../controls.ts';
import * as book from './book_window.ts';

const requests = start_fake_server();
vi.useFakeTimers({ toFake: ['Date'] });

beforeEach(() => {
  open_field(9, 8);
  // No initiative bar is drawn
  Object.assign(battle, { lang: 1, android: true, completed: true, initialized: false, setted_atb: 1 });
  Object.assign(operations, { reset_temp_magic, hide_magic_book: book.hide_magic_book });
  scene.subpath = 'i/';
  requests.length = 0;
  loader.drop();
  document.body.innerHTML = `
    <div id="magic_book" class="over_all" style="display: none"><b id="book_mana"></b><div id="magic_book_page"></div>
    <button id="book_prev"></button><button id="book_next"></button></div>
    <button id="magicbook_button"></button><button id="magicbook_button_close"></button>`;
  for (const [type, act] of Object.entries(spellbook_controls.magic_book_page))
    page().addEventListener(type, act);
  vi.advanceTimersByTime(1000);
});

const spell = (cost = 10, effmain = 20, effmult = 6, time = 0) => ({
  ...{ cost, level: 1, effmain, effmult, time, elem: 'fire' },
});

/** Opens the book of an acting hero who knows these spells. */
function open_book(spells: string[], changes: Changes = {}): void {
  const traits = `hero ${spells.join(' ')} ${changes.traits ?? ''}`;
  const mana = { nowmanna: 50, maxmanna: 50, maxnumber: 10, bookpage: 0 };
  add_stack({ x: -1, y: 5, ...mana, ...changes, traits });
  battle.obj[1].spells = Object.fromEntries(spells.map((name) => [name, spell()]));
  battle.activeobj = 1;
  book.magicbook_button_release();
}

const page = () => document.getElementById('magic_book_page')!;

/** Returns the texts of the blocks, line by line. */
const blocks = () =>
  [...page().children].map((block) =>
    [...block.querySelectorAll('.book_skill_block_amounts')].map((line) => line.textContent).join(' / '),
  );

function release(element: Element): void {
  const event = new MouseEvent('mouseup', { bubbles: true });
  Object.defineProperty(event, 'timeStamp', { value: Date.now() });
  element.dispatchEvent(event);
}

const choose = (n: number) => release(document.getElementById(`spell${n}`)!.firstElementChild!);

const is_shown = (id: string) => document.getElementById(id)!.style.display !== 'none';

const sent = () => requests.map(({ address }) => /magical=(\w+)/.exec(address)?.[1]);

test('an empowered spell from the book over its forecast to the order', () => {
  open_book(['fireball'], { traits: 'darkpower' });
  expect(blocks()).toEqual(['Fireball / 10 / 80', 'Fireball (empowered) / 20 / 120']);
  expect(document.getElementById('book_mana')!.textContent).toBe('50 / 50');
  add_stack({ x: 5, y: 4, big: 1, owner: 2, side: -1, nownumber: 50, maxhealth: 10, realhealth: 10 });
  show_current();
  choose(2);
  expect([is_shown('magic_book'), is_shown('magicbook_button_close')]).toEqual([false, true]);
  expect(battle.book_closed_timer, 'the rest of a double click must not aim the spell').toBe(Date.now());
  calcmagic(1, 6, 5, battle.magicuse);
  expect(battle.Totalmagicdamage).toBe(120);
  Object.assign(battle, { magicx: 6, magicy: 5 });
  give_order({ x: 6, y: 5 });
  expect(requests[0].address).toMatch(/magical=fireball&.*&ax=6&ay=5&.*magicp=1/);
});

test('six entries fill two pages; each stack remembers its own', () => {
  open_book(['slow', 'fast', 'curse', 'bless', 'poison', 'dispel', 'firstblood']);
  expect([blocks().length, is_shown('book_prev'), is_shown('book_next')]).toEqual([4, false, true]);
  book.book_next_release();
  expect([blocks().length, is_shown('book_prev'), is_shown('book_next')]).toEqual([2, true, false]);
  expect(battle.obj[1].bookpage).toBe(1);
  battle.obj[1].traits.dispel = battle.obj[1].traits.poison = 0;
  book.openbook();
  expect([blocks().length, battle.bookpage]).toEqual([4, 0]);
});

test('the wheel turns the page, but not when it turns sideways', () => {
  open_book(['slow', 'fast', 'curse', 'bless', 'poison']);
  const page_after = (deltaX: number, deltaY: number) => {
    page().dispatchEvent(new WheelEvent('wheel', { deltaX, deltaY }));
    return battle.bookpage;
  };
  expect([page_after(0, 100), page_after(100, 0), page_after(-40, -1), page_after(0, -100)]).toEqual([
    1, 1, 1, 0,
  ]);
});

test('the touch that opens the book does not close it; later a touch does, and the end of the turn', () => {
  open_book(['slow']);
  vi.advanceTimersByTime(299);
  book.hide_magic_book();
  expect(is_shown('magic_book')).toBe(true);
  vi.advanceTimersByTime(1);
  book.hide_magic_book();
  expect([is_shown('magic_book'), is_shown('magicbook_button')]).toEqual([false, true]);
  book.magicbook_button_release();
  vi.advanceTimersByTime(1000);
  calcinitiative(-1);
  expect(is_shown('magic_book')).toBe(false);
});

test('an enchanted arrow asks for the spell that it carries', () => {
  open_book(['fireball', 'zakarrow']);
  choose(2);
  expect(blocks()).toEqual(['Fireball / 10 / 80']);
  choose(1); // the second half of a double click
  expect([requests.length, is_shown('magic_book')]).toEqual([0, true]);
  vi.advanceTimersByTime(1000);
  choose(1);
  expect(requests[0].address).toMatch(/magical=zakarrowfireball&.*ax=1&ay=1&.*magicp=0/);
  expect([is_shown('magic_book'), battle.magicuse]).toEqual([false, '']);
});

test('some spells are ordered at once; what is too dear cannot be chosen', () => {
  open_book(['battlecry', 'fireball'], { nowmanna: 9 });
  expect(page().children[0]).toHaveProperty('style.opacity', '0.3');
  release(page().children[0]);
  expect(requests).toHaveLength(0);
  battle.obj[1].nowmanna = 20;
  book.openbook();
  choose(2);
  expect([sent(), is_shown('magicbook_button')]).toEqual([['battlecry'], true]);
});

/** Returns those of the acting stack's four buttons that are shown. */
const buttons = () =>
  ['oneskill_button', 'oneskill_button_close', 'magicbook_button', 'magicbook_button_close'].filter(
    (id) => battle.buttons_visible[id],
  );

test('while a spell is in aim its close button stays, also when the buttons are shown anew', () => {
  open_book(['fireball', 'slow']);
  choose(1);
  calcpossiblemagic();
  expect(buttons()).toEqual(['magicbook_button_close']);
  vi.advanceTimersByTime(1000);
  book.hide_magic_book();
  expect([buttons(), battle.magicuse]).toEqual([['magicbook_button'], '']);
});

test.each([
  ['slow', ['magicbook_button_close'], ['oneskill_button']],
  ['lucker', ['oneskill_button_close'], ['oneskill_button']],
  ['siphonmana', ['oneskill_button'], ['oneskill_button']], // no hero has mana to drain
])('a creature with %s alone chooses it with one button, and takes it back', (ability, chosen, after) => {
  battle.activeobj = add_stack({ x: 3, y: 5, nowmanna: 50, traits: ability, maxnumber: 10 }).obj_index;
  battle.obj[1].spells = { [ability]: spell() };
  oneskillbutton_onRelease();
  expect(buttons()).toEqual(chosen);
  if (battle.magicuse) oneskillbutton_onRelease();
  else book.close_book();
  expect(buttons()).toEqual(after);
});

test('a first aid tent always aims, and has nothing to take back', () => {
  battle.activeobj = add_stack({ traits: 'firstaid warmachine' }).obj_index;
  battle.magicuse = 'firstaid';
  calcpossiblemagic();
  expect(buttons()).toEqual([]);
});

test('in the second tutorial battle the book stays closed', () => {
  battle.btype = 87;
  open_book(['slow']);
  expect(blocks()).toEqual([]);
});
