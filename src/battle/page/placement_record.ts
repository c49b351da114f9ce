// The record of pointer and touch events that is sent together with the placement of the army.

import { shell } from '../shell_border.ts';
import { battle } from '../state.ts';
import { browser_facts } from './browser_facts.ts';

export const event_source = { confirmation_button: 0, preset_button: 1, page_body: 2 } as const;

type Source = (typeof event_source)[keyof typeof event_source];
type Entry = Record<string, unknown>;

const most_entries = 10_000;

/** Entries under their numbers, followed by facts about the screen under their names. JSON keeps this order. */
export let confirm_ins_data: Entry = {};
let confirm_ins_data_c = 0;

/** Starts an empty record for a new battle page. */
export function start_placement_record() {
  confirm_ins_data = {};
  confirm_ins_data_c = 0;
  shell.war_start_time = Date.now();
  for (const type of ['mouseup', 'touchstart', 'touchend', 'mousedown']) {
    document.body.addEventListener(type, confirm_ins_event_save_body); // binding it again adds nothing
  }
}

const confirm_ins_event_save_body = (event: Event) => confirm_ins_event_save(event, event_source.page_body);

export function confirm_ins_event_save(event: Event, source: Source = 0) {
  // Of the events on the page, only those on the battle field are recorded.
  if (source === event_source.page_body && !is_canvas(event.target)) return;
  if (confirm_ins_data_c < most_entries) {
    confirm_ins_data[confirm_ins_data_c++] = {
      type: event.type,
      ...(source && { ins: source }),
      ...(battle.f_mouse_x > 0 && rounded({ fX: battle.f_mouse_x, fY: battle.f_mouse_y })),
      ...pointer_fields(event as MouseEvent),
      ...touch_fields((event as TouchEvent).changedTouches?.[0]),
      time: Math.floor(event.timeStamp),
      time2: since_start(),
    };
  }
  if (event.type === 'mouseup') Object.assign(confirm_ins_data, screen_facts());
}

/** Records when the placement buttons were first shown. */
export function note_placement_shown() {
  confirm_ins_data.ins_show ??= since_start();
}

const since_start = () => Date.now() - (shell.war_start_time ?? 0);

/** The class of the canvases that show the battle field. */
export const field_canvas = 'field_canvas';

const is_canvas = (target: EventTarget | null) =>
  target instanceof Element && target.classList.contains(field_canvas);

const rounded = (values: Record<string, number>) =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, Math.round(value)]));

function pointer_fields({ clientX, clientY, screenX, screenY, movementX, movementY }: MouseEvent): Entry {
  return {
    ...(clientX !== undefined && rounded({ cX: clientX, cY: clientY })),
    ...(screenX !== undefined && rounded({ sX: screenX, sY: screenY })),
    ...(movementX !== undefined && rounded({ mX: movementX, mY: movementY })),
  };
}

/** The client reads no motion sensors, but the server expects their fields. */
const sensors = Object.fromEntries(
  ['gyro_x', 'gyro_y', 'gyro_z', 'acl_x', 'acl_y', 'acl_z', 'or_a', 'or_b', 'or_c', 'or_d'].map((name) => [
    name,
    -1,
  ]),
);

const touch_fields = (touch: Touch | undefined): Entry =>
  touch
    ? {
        ...rounded({ rX: touch.radiusX * 1000, rY: touch.radiusY * 1000 }),
        rA: touch.rotationAngle,
        ...rounded({ f: touch.force * 100, touchX: touch.clientX, touchY: touch.clientY }),
        ...rounded({ touch_scrX: touch.screenX, touch_scrY: touch.screenY }),
        ...sensors,
      }
    : {};

const screen_facts = (): Entry => ({
  screen_width: screen.width,
  screen_height: screen.height,
  pixel_ratio: Math.round(window.devicePixelRatio * 100) / 100,
  ...browser_facts(),
});
