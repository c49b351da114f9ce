// Plays the chosen sequence over and over, at the battle's pace or slower, and shows single frames.
import { battle } from '../battle/state.ts';
import { animate_continue } from '../engine/figures/animate_continue.ts';
import { statix_to_dynamic } from '../engine/figures/second_form.ts';
import { stop_sequence } from '../engine/figures/sequence_end.ts';
import { set_data } from '../engine/figures/set_data.ts';
import { frame_count } from './models.ts';
import { aim, CELL, draw_stage, element, figure, show_figure_again } from './stage.ts';
import { view } from './view.ts';

const TICK = 40; // ms, as in a battle
const PAUSE = 15; // ticks between two rounds

export const player = {
  running: true,
  frame: 0, // the frame shown last
  shown: (_frame: number) => {}, // called after every change
};

let pause = 0;
let last_tick = 0;
let way = 0; // distance walked so far, in CSS pixels

/** Puts the figure at the beginning of the chosen sequence. */
function begin(): void {
  if (!figure) return;
  stop_sequence(figure);
  statix_to_dynamic(figure);
  show_figure_again(figure);
  figure.doing = view.sequence;
  aim();
}

function step(sound: boolean): void {
  if (!figure?.inited_image) return;
  if (!figure.doing) begin();
  animate_continue(figure, 1, !sound);
  set_data(figure);
  player.frame = figure.doing ? figure.frame : frame_count(view.model, view.sequence);
  player.shown(player.frame);
}

/** Moves the ground as fast as a battle would move the figure. */
function walk_on(): void {
  if (!figure || !/walk/.test(figure.doing)) return;
  way += ((CELL * view.zoom) / figure.walkspeed) * battle.animspeed * (view.left ? 1 : -1);
  element('stride').style.backgroundPositionX = `${way}px`;
}

export function restart(): void {
  pause = 0;
  if (figure?.inited_image) begin();
  if (!player.running) show_frame(1);
}

/** Shows one frame of the sequence and stays there. */
export function show_frame(frame: number): void {
  if (!figure?.inited_image) return;
  player.running = false;
  begin();
  // Plays single frames, however short the shot is
  battle.animspeed = -9;
  for (let count = 0; count < frame && figure.doing; count++) step(false);
  draw_stage();
}

function tick(now: number): void {
  requestAnimationFrame(tick);
  const length = TICK / Math.min(1, view.speed);
  if (!player.running || now - last_tick < length) return;
  last_tick = Math.max(last_tick + length, now - length); // keeps the pace, as few ticks end with a frame
  battle.animspeed = Math.max(1, view.speed);
  battle.soundeff = view.sound ? 1 : 0;
  if (figure?.inited_image && !figure.doing && pause < PAUSE && player.frame) pause++;
  else {
    pause = 0;
    step(true);
    walk_on();
  }
  draw_stage();
}

export const start_player = (): void => void requestAnimationFrame(tick);
