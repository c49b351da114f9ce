import { beforeEach, expect, it } from 'vitest';
import { battle } from '../../battle/state.ts';
import { get_pointer, get_pointer_position_battle } from './pointer.ts';

beforeEach(() => {
  document.body.innerHTML = '<div id="field" style="position: fixed; left: 10px; top: 20px">field</div>';
  Object.assign(battle, { war_scr: 'field', MainPixelRatio: 2, last_mousePos: { x: 100, y: 50 } });
});

const touch = { clientX: 40, clientY: 30 };

it.each([
  ['a mouse event', { clientX: 30, clientY: 25 }, { x: 40, y: 10 }, 60],
  ['a touch event', { changedTouches: [touch] }, { x: 60, y: 20 }, 40],
  [
    'an event at the left edge of the page',
    { clientX: 0, clientY: 25, changedTouches: [touch] },
    { x: 60, y: 20 },
    40,
  ],
  ['an event without a place', { clientX: 0, clientY: 25 }, { x: 100, y: 50 }, 0],
])('takes the pointer from %s', (_name, event, place, delta) => {
  get_pointer_position_battle(event as unknown as MouseEvent);
  get_pointer();
  expect(battle.mousePos).toEqual(place);
  expect(battle.last_mousePos).toEqual(place);
  expect(battle.mouse_delta_x).toBe(delta);
});

it('finds the place under a finger on an enlarged field', () => {
  const field = document.getElementById('field')!;
  Object.assign(field.style, { transform: 'scale(2)', transformOrigin: '30px 10px' });
  get_pointer_position_battle({ clientX: 40, clientY: 30 } as MouseEvent);
  expect([battle.battle_mouse_x, battle.battle_mouse_y]).toEqual([60, 20]);
  get_pointer_position_battle({ clientX: 60, clientY: 30 } as MouseEvent);
  expect(battle.battle_mouse_x).toBe(80);
});
