import { beforeEach, expect, test } from 'vitest';
import { battle } from '../state.ts';
import {
  confirm_ins_data,
  confirm_ins_event_save,
  event_source,
  note_placement_shown,
  start_placement_record,
} from './placement_record.ts';

beforeEach(() => {
  document.body.innerHTML = '<canvas class="field_canvas"></canvas><button>Help</button>';
  battle.f_mouse_x = 0;
  start_placement_record();
});

const release = (selector: string) =>
  document.querySelector(selector)!.dispatchEvent(new MouseEvent('mouseup', { bubbles: true, clientX: 7 }));

test('page events are only recorded on the battle field, and a release adds facts about the screen', () => {
  release('button');
  expect(confirm_ins_data).toEqual({});
  note_placement_shown();
  release('canvas');
  expect(confirm_ins_data[0]).toMatchObject({ type: 'mouseup', ins: 2, cX: 7 });
  expect(confirm_ins_data[0]).not.toHaveProperty('fX');
  expect(Object.keys(confirm_ins_data).slice(0, 4)).toEqual([
    '0',
    'ins_show',
    'screen_width',
    'screen_height',
  ]);
});

test('a touch brings its own fields; a confirmation button names no source', () => {
  battle.f_mouse_x = 12.4;
  const touch = new Touch({ identifier: 1, target: document.body, clientX: 5, radiusX: 1.5, force: 0.5 });
  const event = new TouchEvent('touchstart', { changedTouches: [touch] });
  confirm_ins_event_save(event, event_source.preset_button);
  confirm_ins_event_save(event);
  expect(confirm_ins_data[0]).toMatchObject({ ins: 1, fX: 12, rX: 1500, f: 50, touchX: 5, gyro_x: -1 });
  expect(confirm_ins_data[1]).not.toHaveProperty('ins');
});
