import { expect, test, vi } from 'vitest';
import { battle } from '../state.ts';
import { watch_presses } from './double_press.ts';

test('the second half of a double click does not press what has come under the pointer', () => {
  document.body.innerHTML = ['cancel', 'wait', 'speed1', 'speed2']
    .map((id) => `<button id="${id}"></button>`)
    .join('');
  watch_presses();
  const pressed: string[] = [];
  document.body.addEventListener('mouseup', ({ target }) => pressed.push((target as Element).id));
  let time = performance.now();
  const press = (id: string, later: number, clientX: number) => {
    time += later;
    const event = new PointerEvent('pointerdown', { bubbles: true, clientX });
    Object.defineProperty(event, 'timeStamp', { value: time });
    document.getElementById(id)!.dispatchEvent(event);
    document.getElementById(id)!.dispatchEvent(new MouseEvent('mouseup', { bubbles: true, clientX }));
  };
  press('cancel', 1000, 50);
  press('wait', 200, 52);
  expect(pressed, 'at once, at the same place').toEqual(['cancel']);
  const clicked = vi.fn();
  document.getElementById('wait')!.addEventListener('click', clicked);
  document.getElementById('wait')!.click();
  expect(clicked, 'by the keyboard or a script').toHaveBeenCalledOnce();
  press('wait', 250, 50);
  press('wait', 100, 50);
  press('cancel', 100, 90);
  expect(pressed, 'later, once more, and elsewhere').toEqual(['cancel', 'wait', 'wait', 'cancel']);
  press('speed1', 1000, 50);
  press('speed2', 200, 50);
  expect(pressed.slice(-2), 'the next button of its row').toEqual(['speed1', 'speed2']);
});

test('a press that slides off the field presses no button', () => {
  battle.war_scr = 'pole';
  document.body.innerHTML = '<div id="pole"><canvas></canvas></div><button id="wait"></button>';
  watch_presses();
  const [field, button] = document.body.children;
  const canvas = field.firstElementChild!;
  const released: string[] = [];
  document.body.addEventListener('mouseup', ({ target }) => released.push((target as Element).tagName));
  let clientX = 0;
  const slide = (from: Element, to: Element) => {
    clientX += 50; // no double click
    from.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true, clientX }));
    to.dispatchEvent(new MouseEvent('mouseup', { bubbles: true }));
  };
  slide(canvas, button);
  slide(field, button); // beside the canvas, where the field catches presses while a window is open
  slide(canvas, canvas);
  slide(field, canvas);
  slide(button, button);
  expect(released).toEqual(['CANVAS', 'CANVAS', 'BUTTON']);
});

test('taps on a busy page, whose mouse events come after the next touch has begun', () => {
  battle.war_scr = 'pole';
  document.body.innerHTML = '<div id="pole"></div><button id="cross"></button><button id="chat"></button>';
  watch_presses();
  const pressed: string[] = [];
  document.body.addEventListener('mouseup', ({ target }) => pressed.push((target as Element).id));
  const touch = (id: string, clientX: number) =>
    document
      .getElementById(id)!
      .dispatchEvent(new PointerEvent('pointerdown', { bubbles: true, clientX, pointerType: 'touch' }));
  const late_mouse = (id: string, clientX: number) => {
    for (const type of ['mousedown', 'mouseup']) {
      document.getElementById(id)!.dispatchEvent(new MouseEvent(type, { bubbles: true, clientX }));
    }
  };
  touch('cross', 200);
  touch('cross', 200);
  late_mouse('cross', 200); // closes the window
  late_mouse('chat', 200);
  expect(pressed, 'a double tap').toEqual(['cross']);
  touch('chat', 300);
  touch('pole', 400);
  late_mouse('chat', 300);
  expect(pressed, 'a button and then the field').toEqual(['cross', 'chat']);
});

test('quick taps beside a button, which iPhones move onto the button, are all heard', () => {
  document.body.innerHTML = '<div id="text"></div><button id="plus"></button>';
  watch_presses();
  const [text, plus] = document.body.children;
  const pressed = vi.fn();
  plus.addEventListener('mouseup', pressed);
  for (const clientX of [500, 503, 501]) {
    text.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true, clientX, pointerType: 'touch' }));
    for (const type of ['mousedown', 'mouseup']) {
      plus.dispatchEvent(new MouseEvent(type, { bubbles: true, clientX: 509 }));
    }
  }
  expect(pressed).toHaveBeenCalledTimes(3);
});

test('a finger on the field is heard when it leaves, although another one has pressed a button twice', () => {
  document.body.innerHTML =
    '<div id="pole"></div><button id="info_on"></button><button id="info_off"></button>';
  watch_presses();
  const heard: string[] = [];
  for (const type of ['touchstart', 'touchend']) {
    document.body.addEventListener(type, ({ target }) => heard.push(`${type} ${(target as Element).id}`));
  }
  const touch = (type: string, id: string, identifier: number) => {
    const target = document.getElementById(id)!;
    const clientX = 600 + 50 * Math.min(identifier, 1);
    if (type === 'touchstart') {
      target.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true, clientX, pointerType: 'touch' }));
    }
    const changedTouches = [new Touch({ identifier, target, clientX })];
    target.dispatchEvent(new TouchEvent(type, { bubbles: true, changedTouches }));
  };
  touch('touchstart', 'pole', 0);
  touch('touchstart', 'info_on', 1);
  touch('touchend', 'info_on', 1);
  touch('touchstart', 'info_off', 1);
  touch('touchend', 'pole', 0);
  touch('touchend', 'info_off', 1);
  expect(heard).toEqual(['touchstart pole', 'touchstart info_on', 'touchend info_on', 'touchend pole']);
});
