// The server's quest hints: a text in the task window, with a creature's portrait, and an arrow on the field or on a
// control.
import { operations } from '../../battle/operations.ts';
import { effect_value } from '../../battle/rules/effect_value.ts';
import { battle } from '../../battle/state.ts';
import { in_language } from '../../battle/texts/in_language.ts';
import { set_visible } from '../../engine/draw/node_place.ts';
import type { ArrowTarget } from '../../field/interface_sprites.ts';
import { scene } from '../../field/scene.ts';
import { creature_portrait } from '../creature_portrait.ts';
import { point_at } from '../hint_arrows/hint_arrows.ts';
import type { TurnRecord } from '../stream/turn_record.ts';
import { quest_header } from './task_texts.ts';
import { show_task } from './task_window.ts';

interface QuestHint {
  arrow: number; // 0 none
  x: number; // the cell that it points at
  y: number;
  target: string; // a stack's number or an `ArrowTarget`
  text: string;
}

/** Shows a quest hint. Spectators see none. */
export function showqhint({ text: record }: TurnRecord): void {
  operations.set_cursor?.(0);
  const hint = read_hint(record);
  if (battle.playero <= 0) return;
  if (hint.text) show_text(hint.text);
  if (hint.arrow) show_arrow(hint);
}

/** Reads the fields of a hint. The length of each of its two texts stands before the text. */
function read_hint(record: string): QuestHint {
  const number = (start: number, width: number) => Number(record.slice(start, start + width));
  const text_start = 14 + number(6, 4);
  return {
    arrow: number(1, 1),
    x: number(2, 2),
    y: number(4, 2),
    target: record.slice(10, text_start - 4),
    text: record.slice(text_start),
  };
}

/** "f=path/name.ext*" before the text names the portrait; the extension may be any four characters. */
const portrait_prefix = /^f=([^*]*)\*/;

function show_text(hint: string): void {
  const path = portrait_prefix.exec(hint)?.[1] ?? '';
  const portrait = path.slice(path.indexOf('/') + 1, -4);
  const text = hint.replace(portrait_prefix, '');
  const wish = text === 'Удачи! ' ? 'И Боевого духа!' : '';
  show_task(in_language(quest_header), text + wish, portrait ? speaker(portrait) : undefined);
}

function speaker(portrait: string): HTMLElement {
  const cell = creature_portrait(1, `${portrait}30.png`);
  cell.style.cssText = 'width: 108px; height: 90px; float: left; margin-right: 0.7em;';
  return cell;
}

const controls: ArrowTarget[] = ['atb00', 'exbut1', 'panel.waitbutton', 'panel.defendbutton'];

function show_arrow({ arrow: number, x, y, target }: QuestHint): void {
  const control = controls.find((name) => name === target);
  const cell = target ? target_cell(Number(target), { x, y }) : { x, y };
  const has_cell = cell.x > 0 || cell.y > 0;
  if (control?.startsWith('panel.')) battle.was_waitdef_arrow = true;
  if (control || has_cell) point_at(number, control ?? cell);
  else set_visible(scene.sprites.hintarrow[number].layer, false);
}

/**
 * Returns the stack whose effect "hid" carries this number, the last one if there are several, or `cell` if there is
 * none.
 */
function target_cell(number: number, cell: { x: number; y: number }) {
  if (!(number > 0)) return { x: 0, y: 0 };
  const carrier = battle.obj_array.findLast((index) => effect_value(battle.obj[index], 'hid') === number);
  return carrier === undefined ? cell : battle.obj[carrier];
}
