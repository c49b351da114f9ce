// Tests the way from the touch to the order: what a player does on the field, as events of the page.
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { operations } from '../battle/operations.ts';
import { watch_presses } from '../battle/page/double_press.ts';
import { is_visible_element, show_button } from '../battle/page/page_elements.ts';
import { show_android_badge, store_badge } from '../battle/page/store_badge.ts';
import { type FakeRequest, start_fake_server } from '../battle/server/fake_server.ts';
import { loader } from '../battle/server/orders.ts';
import { stop_polling } from '../battle/server/polling.ts';
import { battle } from '../battle/state.ts';
import { get_visible, get_X } from '../engine/draw/node_place.ts';
import { image_obj } from '../engine/resources/load_images.ts';
import { arrive_all, close_battle, open_battle } from '../field/field_fixture.ts';
import { getxa } from '../field/geometry.ts';
import { scene } from '../field/scene.ts';
import { check_drawings } from '../field/ticks/pointer_pump.ts';
import { calcComs } from '../playback/calc_coms.ts';
import { hide_reghint, showreghint } from '../playback/tutorial/help_overlay.ts';
import { add_stack } from '../turn_order/army_fixture.ts';
import { scroll_atb } from '../turn_order/bar/scroll_atb.ts';
import { showatb } from '../turn_order/bar/showatb.ts';
import { show_current } from '../turn_order/move_zone.ts';
import { clearsteki } from '../turn_order/placement/clearsteki.ts';
import { combine_army } from '../turn_order/placement/exchangestek.ts';
import { setactivestek } from '../turn_order/placement/setactivestek.ts';
import { onMouseMoveFlash } from './hover/on_mouse_move.ts';
import { confirm_todo_onRelease } from './orders/confirm_todo.ts';
import {
  mouse_down_event,
  mouse_move_event,
  mouse_out_event,
  mouse_up_event,
} from './orders/mouse_events.ts';
import { touch_cancel_event, touch_end_event, touch_start_event } from './orders/touch_events.ts';
import { defend_button_release } from './orders/turn_buttons.ts';

let requests: FakeRequest[];
let clock = Date.now();

const touch = (type: string, clientX: number, clientY: number) => {
  const target = document.getElementById('pole')!;
  const changedTouches = [new Touch({ identifier: 1, target, clientX, clientY })];
  return new TouchEvent(type, { changedTouches });
};

/** Returns a point of the page that lies in a cell. `right` and `down` are fractions of the cell from its top left. */
function point_in(x: number, y: number, right = 0.5, down = 0.5): [number, number] {
  const { x: xs, y: ys } = getxa(x, y);
  const left = xs[3] + (xs[0] - xs[3]) * down;
  const width = xs[2] - xs[3] + (xs[1] - xs[0] - (xs[2] - xs[3])) * down;
  const scale = battle.MainPixelRatio;
  return [(left + width * right) / scale, (ys[3] + (ys[0] - ys[3]) * down) / scale];
}

function pass(ms: number): void {
  clock += ms;
  vi.setSystemTime(clock);
}

function tap(...point: Parameters<typeof point_in>): void {
  pass(500);
  const [clientX, clientY] = point_in(...point);
  const press = new PointerEvent('pointerdown', { bubbles: true, clientX, clientY });
  Object.defineProperty(press, 'timeStamp', { value: clock });
  document.getElementById('pole')!.dispatchEvent(press);
  touch_start_event(touch('touchstart', clientX, clientY));
  pass(90);
  touch_end_event(touch('touchend', ...point_in(...point)));
}

const told = ['magical', 'attack', 'x', 'y', 'ax', 'ay', 'magicp'];

/** Returns what sets the sent orders apart, such as "attack=1 x=5 y=6". */
function orders(): string[] {
  const queries = requests.map(({ address }) => new URLSearchParams(address.split('?')[1]));
  return queries
    .filter((query) => query.has('move'))
    .map((query) =>
      [...query]
        .filter(([key]) => told.includes(key))
        .map((pair) => pair.join('='))
        .join(' '),
    );
}

describe.each([
  ['canvas', 0],
  ['WebGL', 1],
] as const)('with units on %s', (_name, tip) => {
  beforeEach(async () => {
    vi.spyOn(window, 'fetch').mockReturnValue(new Promise(() => {}));
    requests = start_fake_server();
    loader.drop();
    await open_battle(tip);
    for (const id of ['pole', 'pole2'])
      document.getElementById(id)!.style.cssText = 'position: fixed; inset: 0';
    await arrive_all();
    vi.useFakeTimers({ toFake: ['Date'] });
    operations.onMouseMoveFlash = onMouseMoveFlash;
    Object.assign(battle, { inserted: true, initialized: true, completed: true, android_submit: false });
    add_stack({ x: 4, y: 5 });
    add_stack({ x: 6, y: 5, owner: 2, side: -1, nowhealth: 4, maxhealth: 4 });
    battle.activeobj = 1;
    show_current();
  });

  afterEach(() => {
    vi.useRealTimers();
    stop_polling();
    close_battle();
    vi.restoreAllMocks();
  });

  test('a tap on an enemy strikes from the side that it points to, once', () => {
    tap(6, 5, 0.1, 0.9);
    tap(6, 5, 0.1, 0.9);
    expect(orders()).toEqual(['attack=1 x=5 y=6 ax=6 ay=5 magicp=0']);
    expect(get_visible(scene.sprites.csword.layer)).toBe(true);
  });

  test('a tap on a free cell goes there; on the own cell and out of reach it does nothing', () => {
    tap(4, 5);
    tap(9, 1);
    expect(orders()).toEqual([]);
    tap(5, 3);
    expect(orders()).toEqual(['x=5 y=3']);
  });

  test('a touch that the phone takes for itself gives no order and leaves no mark', () => {
    touch_start_event(touch('touchstart', ...point_in(5, 3)));
    expect(battle.movex).toBe(5);
    touch_cancel_event();
    check_drawings();
    expect([orders(), battle.movex, battle.lastshad, battle.mousedown]).toEqual([[], 0, 0, false]);
  });

  // The bar lies at the edge of the screen, where phones take swipes for themselves
  test.each([
    { scrolled: 60, end: () => touch_end_event(touch('touchend', ...point_in(6, 5))) },
    { scrolled: 60, end: () => touch_cancel_event() },
  ])(
    'a drag of the bar by $scrolled px that ends over the field leaves nothing behind',
    ({ scrolled, end }) => {
      image_obj.orcanip = image_obj.war_images;
      operations.scroll_atb = scroll_atb;
      for (const number of battle.obj_array) battle.obj[number].shadowed = 1; // there are no figures to glow
      showatb();
      const [x, y] = [battle.atb_n_x + 100, battle.atby + 20].map((place) => place / battle.MainPixelRatio);
      pass(500);
      touch_start_event(touch('touchstart', x, y));
      for (const place of [[x - scrolled, y] as const, point_in(6, 5)]) {
        mouse_move_event(touch('touchmove', ...place));
        check_drawings();
      }
      expect(battle.total_scroll).toBeGreaterThan(scrolled / 2);
      end();
      check_drawings();
      expect([orders(), battle.mousedown, battle.combat_zoom_timeout]).toEqual([[], false, 0]);
      tap(5, 3);
      expect(orders()).toEqual(['x=5 y=3']);
    },
  );

  test('a mouse that was pressed beside the field gives no order when it is released there', () => {
    const mouse = (type: string, x: number, y: number) => {
      const [clientX, clientY] = point_in(x, y);
      return new MouseEvent(type, { clientX, clientY });
    };
    pass(2000);
    mouse_up_event(mouse('mouseup', 5, 3));
    expect(orders()).toEqual([]);
    mouse_down_event(mouse('mousedown', 5, 3));
    pass(90);
    mouse_up_event(mouse('mouseup', 5, 3));
    expect(orders()).toEqual(['x=5 y=3']);
  });

  test("a click at the screen's edge sends nobody to where the mouse was before", () => {
    const [clientX, clientY] = point_in(5, 3);
    pass(2000);
    mouse_move_event(new MouseEvent('mousemove', { clientX, clientY }));
    mouse_down_event(new MouseEvent('mousedown', { clientX: 0, clientY }));
    pass(90);
    mouse_up_event(new MouseEvent('mouseup', { clientX: 0, clientY }));
    expect([orders(), battle.mousedown]).toEqual([[], false]);
  });

  test('two fingers give no order', () => {
    pass(500);
    const fingers = [point_in(5, 3), point_in(3, 5)].map(
      (place) => touch('touchstart', ...place).changedTouches[0],
    );
    touch_start_event(touch('touchstart', ...point_in(5, 3)));
    touch_start_event(new TouchEvent('touchstart', { changedTouches: [fingers[1]], targetTouches: fingers }));
    for (const finger of fingers) {
      pass(90);
      touch_end_event(new TouchEvent('touchend', { changedTouches: [finger] }));
    }
    expect([orders(), battle.mousedown]).toEqual([[], false]);
  });

  test('a second tap that comes too soon leaves no press behind, which would enlarge the field', () => {
    tap(9, 1);
    pass(10);
    touch_start_event(touch('touchstart', ...point_in(5, 3)));
    pass(40);
    touch_end_event(touch('touchend', ...point_in(5, 3)));
    expect([orders(), battle.mousedown, battle.combat_zoom_timeout]).toEqual([[], false, 0]);
  });

  test('on the enlarged field a tap hits what the finger points to', () => {
    const [x, y] = point_in(5, 3);
    const enlarged = { transition: 'none', transform: 'scale(2)', transformOrigin: '100px 50px' };
    Object.assign(document.getElementById('pole')!.style, enlarged);
    const finger = [100 + (x - 100) * 2, 50 + (y - 50) * 2] as const;
    touch_start_event(touch('touchstart', ...finger));
    expect([battle.movex, battle.movey]).toEqual([5, 3]);
  });

  test('the tap that closes the task gives no order, and a hasty second one leaves the help open', () => {
    battle.buttons_visible.win_Mission = 1;
    battle.reg_hint_visible = false;
    for (const number of battle.obj_array) Object.assign(battle.obj[number], { _x: 0, _y: 0 }); // for their labels
    operations.mission_ok_onRelease = () => {
      battle.buttons_visible.win_Mission = 0;
      showreghint();
    };
    tap(5, 3);
    pass(-400); // the next tap comes 100 ms later
    tap(5, 3);
    expect([orders(), battle.reg_hint_visible]).toEqual([[], true]);
    tap(5, 3);
    expect([orders().length, battle.reg_hint_visible]).toEqual([1, false]);
  });

  test('the help replaces the links to the stores, and goes with the next order: the log comes back', () => {
    battle.btype = 1000;
    show_android_badge();
    Object.assign(operations, { hide_reghint, check_short_log: vi.fn() });
    for (const number of battle.obj_array) Object.assign(battle.obj[number], { _x: 0, _y: 0 }); // for their labels
    showreghint();
    expect(is_visible_element(store_badge)).toBe(false);
    defend_button_release();
    expect([battle.reg_hint_visible, is_visible_element(store_badge)]).toEqual([false, true]);
    expect(operations.check_short_log).toHaveBeenCalledOnce();
  });

  test('the help that is opened while others act stays with the stacks', () => {
    for (const number of battle.obj_array) Object.assign(battle.obj[number], { _x: 100, _y: 100 });
    showreghint();
    const label = scene.reghint!.labels[2].txt; // after the text on how to play and the name of the bar
    const before = get_X(label);
    battle.obj[battle.obj_array[0]]._x += 50;
    battle.command = '>9:';
    calcComs();
    expect(get_X(label) - before).toBeCloseTo(50);
  });

  test('with confirmation a tap only shows what it would do', () => {
    battle.android_submit = true;
    tap(9, 1);
    expect(battle.buttons_visible.confirm_todo).toBe(0);
    tap(6, 5, 0.1, 0.5);
    expect(battle.buttons_visible).toMatchObject({ confirm_todo: 1, cancel_todo: 1 });
    expect(orders()).toEqual([]);
    confirm_todo_onRelease();
    expect(battle.buttons_visible).toMatchObject({ confirm_todo: 0, cancel_todo: 0 });
    expect(orders()).toEqual(['attack=1 x=5 y=5 ax=6 ay=5 magicp=0']);
  });

  test('a look at a hero leaves nothing to confirm', () => {
    battle.android_submit = true;
    add_stack({ x: 2, y: 2, mvisible: true, traits: 'hero' });
    tap(6, 5, 0.1, 0.5);
    expect(battle.buttons_visible.confirm_todo).toBe(1);
    tap(2, 2);
    expect([battle.buttons_visible.confirm_todo, battle.zoomed]).toEqual([0, false]);
  });

  test('a double tap on a hero opens one window, not the next one as well', () => {
    watch_presses();
    add_stack({ x: 2, y: 2, mvisible: true, traits: 'hero' });
    operations.show_any_info = vi.fn();
    tap(2, 2);
    pass(-400); // the next tap comes 100 ms later
    tap(2, 2);
    expect(operations.show_any_info).toHaveBeenCalledOnce();
    pass(-200); // whoever goes on tapping is heard again
    tap(2, 2);
    expect(operations.show_any_info).toHaveBeenCalledTimes(2);
  });

  test('the first tap serves a stored wish for the full screen', () => {
    const fill = vi.spyOn(document.documentElement, 'requestFullscreen').mockResolvedValue();
    battle.set_fullscreen = true;
    tap(9, 1);
    expect(fill).toHaveBeenCalledOnce();
  });

  test('beside a touch screen the mouse can confirm what a finger has tapped', () => {
    battle.android = false;
    battle.android_submit = true;
    tap(6, 5, 0.1, 0.5);
    const [clientX, clientY] = point_in(5, 3);
    mouse_move_event(new MouseEvent('mousemove', { clientX, clientY }));
    mouse_out_event();
    check_drawings();
    confirm_todo_onRelease();
    expect(orders()).toEqual(['attack=1 x=5 y=5 ax=6 ay=5 magicp=0']);
  });

  test('after a finger the mouse acts at once again', () => {
    Object.assign(battle, { android: false, android_submit: true });
    tap(9, 1);
    pass(2000);
    const [clientX, clientY] = point_in(5, 3);
    mouse_down_event(new MouseEvent('mousedown', { clientX, clientY }));
    mouse_up_event(new MouseEvent('mouseup', { clientX, clientY }));
    expect(orders()).toEqual(['x=5 y=3']);
  });

  test('before the battle a tap chooses a stack and the next one puts it down in the zone', () => {
    Object.assign(battle, { inserted: false, playero: 1, command: '', steknumber: [0, 5], stekid: [0, 21] });
    Object.assign(battle, { stekx: [0, 1], steky: [0, 2] });
    Object.assign(battle.obj[1], { id: 21, big: 1 });
    tap(2, 3);
    expect(battle.activestek).toBe(1);
    tap(5, 5); // beyond the zone
    expect([battle.stekx[1], battle.steky[1]]).toEqual([1, 2]);
    tap(2, 8); // it fits with its lower right cell there
    expect([battle.stekx[1], battle.steky[1]]).toEqual([1, 7]);
  });

  test('a stack that is dragged over the field goes itself, whichever was chosen', () => {
    Object.assign(battle, { inserted: false, playero: 1, command: '', steknumber: [0, 5, 7] });
    Object.assign(battle, { stekid: [0, 21, 22], stekx: [0, 1, 1], steky: [0, 2, 6], activestek: 2 });
    Object.assign(battle.obj[1], { id: 21, big: 1 });
    Object.assign(battle.obj[2], { id: 22 });
    pass(500);
    touch_start_event(touch('touchstart', ...point_in(2, 3)));
    pass(90);
    touch_end_event(touch('touchend', ...point_in(1, 4)));
    expect([battle.stekx, battle.steky, battle.activestek]).toEqual([[0, 1, 1], [0, 4, 6], 1]);
  });

  /** The stacks of the slots 1 and 2 stand on the cells 1,2 and 1,6. None is chosen. */
  function open_placement(): void {
    Object.assign(battle, { inserted: false, playero: 1, command: '', steknumber: [0, 5, 7] });
    Object.assign(battle, { stekid: [0, 21, 22], stekx: [0, 1, 1], steky: [0, 2, 6] });
    battle.obj[1].id = 21;
    battle.obj[2].id = 22;
    setactivestek(0);
  }

  test('two taps on a stack leave it in its place, and one sent to the bar can return to the same cell', () => {
    open_placement();
    const places = () => [1, 2].map((slot) => `${battle.stekx[slot]},${battle.steky[slot]}`);
    tap(1, 2);
    tap(1, 4);
    setactivestek(0); // the whole army has been placed at once
    tap(1, 6);
    tap(1, 6);
    expect([places(), battle.activestek]).toEqual([['1,4', '1,6'], 2]);
    tap(1, 4);
    combine_army(1);
    check_drawings();
    expect(places()[0]).toBe('-10,4');
    tap(1, 4);
    expect(places()).toEqual(['1,4', '1,6']);
  });

  test('after a right click on a portrait the next click chooses a stack', () => {
    image_obj.orcanip = image_obj.war_images;
    battle.android = false;
    open_placement();
    const click = ([clientX, clientY]: number[], button = 0) => {
      pass(2000);
      mouse_down_event(new MouseEvent('mousedown', { clientX, clientY, button }));
      pass(90);
      mouse_up_event(new MouseEvent('mouseup', { clientX, clientY, button }));
    };
    click(
      [battle.atb_n_x + 20, battle.atby + 20].map((place) => place / battle.MainPixelRatio),
      2,
    );
    expect(battle.activestek).toBe(1);
    click(point_in(1, 6));
    expect(battle.activestek).toBe(2);
  });

  test.each([
    ['pressed', 2],
    ['dragged', 4],
  ])('a stack that is still %s when the battle begins is let go without an order', (_, row) => {
    Object.assign(battle, { inserted: false, playero: 1, command: '', activeobj: 0 });
    Object.assign(battle, { steknumber: [0, 5], stekid: [0, 21], stekx: [0, 1], steky: [0, 2] });
    battle.obj[1].id = 21;
    pass(500);
    touch_start_event(touch('touchstart', ...point_in(1, 2)));
    mouse_move_event(touch('touchmove', ...point_in(1, row)));
    check_drawings();
    const { obj_array } = battle;
    clearsteki();
    Object.assign(battle, { inserted: true, obj_array, activeobj: 1 });
    Object.assign(battle.obj[1], { x: 4, y: 5, nownumber: 3 });
    show_current();
    pass(90);
    touch_end_event(touch('touchend', ...point_in(5, 3)));
    const { x, nownumber } = battle.obj[1];
    expect([orders(), x, nownumber, battle.dragingstek]).toEqual([[], 4, 3, false]);
    tap(5, 3);
    expect(orders()).toEqual(['x=5 y=3']);
  });

  test('a double click beside a card closes it and gives no order, but a quick tap elsewhere does', () => {
    watch_presses();
    const card = document.createElement('div');
    Object.assign(card, { id: 'win_InfoCreature', className: 'over_all' });
    document.getElementById('pole')!.append(card);
    const orders_after_closing = (x: number) => {
      show_button(card.id);
      tap(5, 3);
      pass(-400); // the next tap comes sooner than usual
      tap(x, 3);
      return [card.style.display, ...orders()];
    };
    expect(orders_after_closing(5)).toEqual(['none']);
    expect(orders_after_closing(4)).toEqual(['none', 'x=4 y=3']);
  });

  test.each([
    ['does not put down the stack that the first has picked', 'teleport', []],
    ['does not command the next stack', '', ['x=5 y=3']],
  ])('the second half of a double click %s', (_, magicuse, expected) => {
    watch_presses();
    Object.assign(battle.obj[1], { maxnumber: 5, spells: { teleport: { effmain: 1000 } } });
    if (magicuse) add_stack({ x: 4, y: 2, big: 1, nowhealth: 4, maxhealth: 4 }); // it could also stand one cell further
    show_current();
    Object.assign(battle, { magicuse, carryo: -1 });
    tap(5, 3);
    loader.drop(); // the answer has come at once
    pass(-400); // the next tap comes sooner than usual
    tap(5, 3);
    expect([orders(), battle.carryo]).toEqual([expected, magicuse ? 3 : -1]);
  });
});
