import { beforeEach, expect, test } from 'vitest';
import type { BattleObject } from '../../battle/battle_object.ts';
import { show_button } from '../../battle/page/page_elements.ts';
import { back_to_load_values, battle } from '../../battle/state.ts';
import war_simple_page from '../../client/pages/war_simple.html?raw';
import { Make_Sprite } from '../../engine/draw/make_nodes.ts';
import { get_visible } from '../../engine/draw/node_place.ts';
import type { HintArrow } from '../../field/interface_sprites.ts';
import { scene } from '../../field/scene.ts';
import { calcComs } from '../calc_coms.ts';

const length = (text: string) => String(text.length).padStart(4, '0');
const record = (arrow: number, cell: string, target: string, text: string) =>
  `H${arrow}${cell}${length(target)}${target}${length(text)}${text}`;

/** Plays one pass and returns what is left of the stream. */
function play(stream: string): string {
  Object.assign(battle, { command: stream, initialized: true });
  calcComs();
  return battle.command;
}

let arrow: HintArrow;

beforeEach(() => {
  back_to_load_values();
  document.body.innerHTML = war_simple_page;
  arrow = {
    layer: Make_Sprite(0),
    picture: Make_Sprite(0),
    x1: 7,
    y1: 7,
    obj_link: 3,
  } as unknown as HintArrow;
  Object.assign(scene, { subpath: 'i/', sprites: { hintarrow: [undefined, arrow] } });
  Object.assign(battle, {
    ...{ playero: 1, obj_array: [4], obj: { 4: { obj_index: 4, x: 6, y: 2 } as BattleObject } },
    magic: { 4: { hid: { nowinit: 1, effect: 25 } } },
  });
});

const shown_text = () =>
  document.getElementById('win_Mission')!.style.display === ''
    ? document.getElementById('win_Mission_txt')!.textContent
    : undefined;
const target = () => (get_visible(arrow.layer) ? [arrow.x1, arrow.y1] : undefined);

test.each([
  { hint: record(0, '0000', '', 'Go <b>on</b>'), text: 'Go on', points_at: [7, 7] },
  { hint: record(1, '0305', '', ''), text: undefined, points_at: [3, 5] },
  { hint: record(1, '0305', '25', ''), text: undefined, points_at: [6, 2] },
  { hint: record(1, '0305', '26', ''), text: undefined, points_at: [3, 5] },
  { hint: record(1, '0000', '26', ''), text: undefined, points_at: undefined },
  { hint: record(1, '0000', 'atb00', 'Удачи! '), text: 'Удачи! И Боевого духа!', points_at: ['atb00', 0] },
  { hint: record(0, '0000', '', 'f=*Hi'), text: 'Hi', points_at: [7, 7] },
])('$hint', ({ hint, text, points_at }) => {
  expect(play(`${hint}w001`)).toBe('w001');
  expect(shown_text()).toBe(text);
  expect(target()).toEqual(points_at);
});

test('a creature speaks', () => {
  play(record(0, '0000', '', 'f=portraits/orcanip.png*Hi'));
  const pictures = document.querySelectorAll<HTMLImageElement>('#win_Mission_txt img');
  expect([...pictures].map((picture) => picture.getAttribute('src'))).toEqual([
    'i/army_html/frame_lvl1.png',
    'i/portraits/orcanip30.png',
  ]);
});

test('a hint waits while a window is open; spectators see none', () => {
  const hint = record(1, '0305', '', 'Go');
  show_button('win_Mission');
  expect(play(hint)).toBe(hint);
  document.body.innerHTML = war_simple_page;
  battle.playero = 0;
  expect(play(hint)).toBe('');
  expect(shown_text()).toBeUndefined();
});
