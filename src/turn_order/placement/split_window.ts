// The window that splits a stack: two portraits, two counts, and a slider between them.
import { operations } from '../../battle/operations.ts';
import { show_button } from '../../battle/page/page_elements.ts';
import { hide_ins_buttons } from '../../battle/page/placement_controls.ts';
import { battle } from '../../battle/state.ts';
import { scene } from '../../field/scene.ts';
import { read_slot } from './placement_slots.ts';

/** What the window shows. */
export const split = {
  from: 0, // slots
  to: 0,
  stay: 0, // creatures
  go: 0,
};

/** The web page marks its slider by this attribute, and calls `slider_update` when it is moved. */
const slider = () => document.querySelector<HTMLInputElement>('#win_SeparateArmy [data-slider]');

/** Opens the window for the stack of a slot; `put_stek` is the slot that takes the other part. */
export function prepare_separate(slot: number): void {
  if (!battle.put_stek) return;
  split.from = slot;
  split.to = battle.put_stek;
  show_portraits(slot);
  const { count } = read_slot(slot);
  const range = slider();
  if (range) Object.assign(range, { min: '0', max: String(count) });
  set_slider_count(count - 1, 1, true);
  hide_ins_buttons();
  operations.hide_windows?.(false);
  show_button('win_SeparateArmy');
}

function show_portraits(slot: number): void {
  const { filename, version } = battle.obj[slot];
  const sharpness = Math.max(1, Math.min(battle.android ? 2 : 1, window.devicePixelRatio));
  const width = `${Math.floor(144 / sharpness)}px`;
  for (const id of ['slider_creature1', 'slider_creature2']) {
    const picture = document.getElementById(id) as HTMLImageElement | null;
    if (!picture) continue;
    picture.src = `${scene.subpath}portraits/${filename}p40.png?v=${version}`;
    picture.style.maxWidth = width;
    picture.parentElement!.style.maxWidth = width;
  }
  for (const id of ['btn_separate_separate_army', 'btn_cancel_separate_army']) {
    document.getElementById(id)?.style.setProperty('min-width', `${Math.floor(128 / sharpness)}px`);
  }
}

/** Shows how many creatures stay and how many go. */
export function set_slider_count(stay: number, go: number, move_slider: boolean): void {
  Object.assign(split, { stay, go });
  write('slider_count1', stay);
  write('slider_count2', go);
  const range = slider();
  if (!move_slider || !range) return;
  range.value = String(go);
  range.dispatchEvent(new Event('change'));
}

function write(id: string, count: number): void {
  const element = document.getElementById(id);
  if (element) element.textContent = String(count);
}

export function slider_but1_onRelease(): void {
  if (split.go) set_slider_count(split.stay + 1, split.go - 1, true);
}

export function slider_but2_onRelease(): void {
  if (split.stay) set_slider_count(split.stay - 1, split.go + 1, true);
}

/** Called when the player moves the slider. */
export function slider_update(_: Element, value: number): void {
  set_slider_count(split.stay + split.go - value, value, false);
}
