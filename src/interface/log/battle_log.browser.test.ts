import { beforeEach, expect, test } from 'vitest';
import type { BattleObject } from '../../battle/battle_object.ts';
import { back_to_load_values, battle } from '../../battle/state.ts';
import { html } from '../../battle/texts/html.ts';
import { showtext } from './battle_log.ts';
import { log } from './state.ts';

const text_of = (id: string) => document.getElementById(id)!.innerHTML;

beforeEach(() => {
  back_to_load_values();
  document.body.innerHTML = `
    <div id="log_panel" style="display: none"><div id="win_ShortLog"></div></div>
    <div id="win_FullLog"><div id="win_FullLog_area"><div id="win_FullLog_txt"></div></div></div>
    <div id="chat_classic_inside"></div>`;
});

test('finished lines move from the pending text into the log; what has no end is dropped', () => {
  battle.obj[5] = { owner: 2, nametxt: 'Archers<img src=x onerror=steal()>' } as BattleObject;
  battle.htmllog = `${html('name', 5)} wait.${html('end')}<br>unfinished`;
  showtext();
  expect(log.full_chat.map(({ type }) => type)).toEqual([-1, -1]);
  expect(log.log_lines[1]).toBe('<br>');
  expect(battle.htmllog).toBe('');
  expect(text_of('win_ShortLog')).toBe(
    '<font color="#0000FF">Archers&lt;img src=x onerror=steal()&gt;</font> wait.<br><br>',
  );
  expect(text_of('win_FullLog_txt')).toBe(`<div>${text_of('win_ShortLog')}</div>`);
  expect(document.getElementById('log_panel')!.style.display).toBe('');
});

test('the short log shows the last lines', () => {
  battle.short_log_lines_cnt = 14;
  for (let line = 1; line <= 20; line++) battle.htmllog += `${line}<br>`;
  showtext();
  expect(text_of('win_ShortLog')).toMatch(/^6<br>.*20<br>$/);
});

test('without markup lines end with a carriage return', () => {
  battle.ishtml = 0;
  battle.htmllog = `a < b${html('end')}c${html('end')}`;
  showtext();
  expect(log.log_lines).toEqual(['a < b\r', 'c\r']);
  expect(text_of('win_ShortLog')).toBe('a &lt; b<br>c<br>');
});

test('the classic layout has the log in its chat panel, a tutorial battle has none', () => {
  Object.assign(battle, { classic_chat: 1, android: false, htmllog: 'a<br>b<br>' });
  showtext();
  expect(text_of('chat_classic_inside')).toBe(
    '<div class="of_log">a<br></div><div class="of_log">b<br></div>',
  );
  Object.assign(battle, { classic_chat: 0, btype: 86, htmllog: 'c<br>' });
  showtext();
  expect(text_of('win_ShortLog')).toBe('');
  expect(log).toMatchObject({ showed_panel: true, log_lines: ['a<br>', 'b<br>', 'c<br>'] });
});
