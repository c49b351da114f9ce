import { beforeEach, expect, test } from 'vitest';
import { show_div_arrow } from '../../battle/page/page_arrow.ts';
import { hide_div_arrow } from '../../battle/page/page_elements.ts';
import { back_to_load_values, battle } from '../../battle/state.ts';
import { Make_Sprite } from '../../engine/draw/make_nodes.ts';
import { set_visible } from '../../engine/draw/node_place.ts';
import type { ArrowTarget, HintArrow } from '../../field/interface_sprites.ts';
import { scene } from '../../field/scene.ts';
import { check_fin_pressed_level } from './after_battle.ts';
import { next_bounce, scale_arrow } from './scale_arrow.ts';

const shown_arrows = () =>
  [...document.querySelectorAll<HTMLElement>('[id$=_arrow]')]
    .filter(({ style }) => style.display !== 'none')
    .map(({ id }) => id);

beforeEach(() => {
  back_to_load_values();
  document.body.innerHTML = [
    'wait_button',
    'defend_button',
    'confirm_ins',
    'btn_continue_WatchBattle',
    'finish_return',
  ]
    .map((id) => `<button id="${id}"></button>`)
    .join('');
});

test('an arrow rises slowly, falls fast, and rests between two close looks', () => {
  const offsets = Array.from({ length: 31 }, (_, step) => next_bounce(1e13 + step * 20));
  const rise = Array.from({ length: 20 }, (_, step) => (step + 1) / 2);
  expect(offsets).toEqual([...rise, 9, 8, 7, 6, 5, 4, 3, 2, 1, 0, 0.5]);
  expect(next_bounce(1e13 + 610)).toBe(0.5);
});

test('an arrow at a button of the page stands beside that button, and goes with its hint', () => {
  const arrow = { layer: Make_Sprite(0), x1: 'panel.waitbutton', y1: 0, obj_link: 0 } as unknown as HintArrow;
  scene.sprites = { hintarrow: [undefined, arrow] } as never;
  battle.was_waitdef_arrow = true;
  const look_at = (target: ArrowTarget) => {
    arrow.x1 = target;
    scale_arrow();
    return shown_arrows();
  };
  expect(look_at('panel.waitbutton')).toEqual(['wait_button_arrow']);
  expect(look_at('panel.defendbutton')).toEqual(['defend_button_arrow']);
  // Placement: the second stack already stands in its corner
  Object.assign(battle, { defyn: 8, activestek: 2, stekx: [0, 0, 1], steky: [0, 0, 8] });
  expect(look_at('exbut1')).toContain('confirm_ins_arrow');
  set_visible(arrow.layer, false);
  scale_arrow();
  expect(shown_arrows()).toEqual(['confirm_ins_arrow']);
  expect(battle.is_arrow).toBe(false);
});

test('a button of the turn has its arrow in the classic layout, too', () => {
  document.body.innerHTML += '<button id="wait_button2"></button>';
  show_div_arrow('wait_button');
  expect(shown_arrows()).toEqual(['wait_button_arrow', 'wait_button2_arrow']);
  hide_div_arrow('wait_button');
  expect(shown_arrows()).toEqual([]);
});

test('a control has one arrow, and one that is missing none', () => {
  show_div_arrow('nobody');
  show_div_arrow('wait_button', '', 'left: 5px;');
  show_div_arrow('wait_button', 'other', 'left: 9px;');
  expect(document.querySelectorAll('[id$=_arrow]')).toHaveLength(1);
  expect(document.getElementById('wait_button_arrow')!.style.left).toBe('5px');
});

test.each([
  [5, false, ['btn_continue_WatchBattle_arrow']],
  [5, true, ['btn_continue_WatchBattle_arrow', 'finish_return_arrow']],
  [6, true, []],
])(
  'after the battle a player of level %i, result closed %s, sees %o',
  (pl_level, close_fin_pressed, arrows) => {
    Object.assign(battle, { pl_level, close_fin_pressed, heroes: [0, 7] });
    check_fin_pressed_level();
    expect(shown_arrows()).toEqual(arrows);
  },
);
