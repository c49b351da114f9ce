import { beforeEach, expect, test, vi } from 'vitest';
import type { BattleObject } from '../../battle/battle_object.ts';
import { operations } from '../../battle/operations.ts';
import { shell } from '../../battle/shell_border.ts';
import { back_to_load_values, battle } from '../../battle/state.ts';
import war_simple_page from '../../client/pages/war_simple.html?raw';
import { scene } from '../../field/scene.ts';
import { showlose } from './result_window.ts';
import { lead_on, showfinish } from './showfinish.ts';

const result_window = `<div id="win_BattleResult" style="display: none"><div id="finished_head"></div>
  <div id="finish_stars"></div><div id="finalresult_text"></div></div>`;
const inside = (id: string) => document.getElementById(id)!.innerHTML;

/** Reads the record of killed creatures as the magic records' handler does. */
function read_killed(record: string): void {
  const [, id, count, side, group, rarity] = /^mnk(.{4})(.{6})(.)(.)(.)/.exec(record)!.map(Number);
  battle.mon_killed[group] ??= {};
  battle.mon_killed[group][id] = count;
  battle.mon_rarity[id] = rarity;
  battle.win_side = side;
}

beforeEach(() => {
  back_to_load_values();
  scene.subpath = 'i/';
  operations.usemagic = read_killed;
  Object.assign(battle, {
    obj: { 3: { id: 1, filename: 'orcani', version: 2 } as BattleObject },
    obj_array: [3],
  });
  document.body.innerHTML = result_window;
});

const heading = '<b>Проигравшая сторона:</b>';

test.each([
  {
    place: 'before the defeated side',
    side: 1,
    text: `<b>X</b>stars=2abcdef${heading} Y|`,
    shown: /^<b>X<\/b>Потери:<br>.*<br><b>Прои/,
  },
  {
    place: 'at the end',
    side: 0,
    text: `<b>X</b>stars=2abcdef${heading} Y|`,
    shown: /<\/b> YПотери:<br>.*<br>$/,
  },
  { place: 'nowhere', side: 1, text: '<b>X</b>stars=2abcdef Y|', shown: /^<b>X<\/b> Y$/ },
])('the result of a battle has its stars, and the losses $place', ({ side, text, shown }) => {
  showfinish(text, `f${text}#Smnk0001000006${side}00__Smnk0002000009${side}00__`);
  expect(inside('finished_head')).toBe('Бой окончен');
  expect(inside('finish_stars').match(/star\w*/g)).toEqual(['star', 'star', 'star_slot']);
  expect(inside('finalresult_text')).toMatch(shown);
  const cells = [...document.querySelectorAll('#finalresult_text .creature_slider_portrait')];
  expect(cells.map(({ textContent }) => textContent)).toEqual(text.includes(heading) || !side ? ['6'] : []);
  if (cells[0]) expect(cells[0].innerHTML).toContain('i/army_html/frame_lvl1.png');
});

test('a defeat while others fight on is told until the battle ends', () => {
  battle.lang = 1;
  showlose();
  expect(inside('finished_head')).toContain('Your army has been defeated');
  showfinish('<b onclick="steal()">Won</b>|', '');
  showlose();
  expect(inside('finished_head')).toBe('Combat over');
  expect(inside('finalresult_text')).toBe('<b>Won</b>');
});

test('after the first tutorial battle the player chooses a faction, once all has been played', () => {
  document.body.innerHTML = war_simple_page;
  const client_load = vi.fn();
  operations.client_load = client_load;
  shell.kdv_app_client = true;
  battle.btype = 86;
  const choice = document.getElementById('faction_Select')!;
  const opacities = [false, true, true].map((completed) => {
    showfinish('|', '');
    battle.completed = completed;
    lead_on();
    return choice.style.opacity;
  });
  expect(opacities).toEqual(['0', '1', '1']);
  document.getElementById('faction10')!.dispatchEvent(new MouseEvent('mouseup'));
  document.getElementById('faction4')!.dispatchEvent(new MouseEvent('mouseup')); // the battle is still loading
  expect(client_load.mock.calls).toEqual([['regwar2', 10]]);
  expect([...choice.querySelectorAll('.chosen')].map(({ id }) => id)).toEqual(['faction10']);
});

test.each([
  [3, 'Archangels sing of your victory!'],
  [0, 'Your army has been defeated'],
])('the second tutorial battle with %i survivors ends with "%s", and leads on', (survivors, header) => {
  document.body.innerHTML = war_simple_page;
  const stack = (side: number, nownumber: number) => ({ side, owner: side, nownumber, traits: {} });
  const obj = { 3: stack(1, survivors), 4: stack(-1, survivors ? 0 : 5) } as unknown as typeof battle.obj;
  Object.assign(battle, { btype: 87, lang: 1, playero: 1, completed: true, obj, obj_array: [3, 4] });
  showfinish('|', '');
  lead_on();
  expect([inside('mission_header'), battle.continue_reg]).toEqual([header, true]);
});
