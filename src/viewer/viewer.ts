// The model viewer: a development page that plays the sequences of a model as the battle does.
import { prepare_webgl } from '../engine/draw/prepare_webgl.ts';
import { show_choices } from './choices.ts';
import { show_sheet } from './contact_sheet.ts';
import { make } from './controls.ts';
import { events_of, frame_count, is_shot, prepare_puppet, sequences_of } from './models.ts';
import { player, restart, show_frame, start_player } from './player.ts';
import { aim, draw_stage, element, fit_stage, foot, open_stage, place_figure } from './stage.ts';
import { read_address, view, write_address } from './view.ts';

const slider = element('frame') as HTMLInputElement;

const open_figure = () => open_stage(show_page);

/** Shows the chosen page. Called when the figure's files have loaded and when another page is chosen. */
function show_page(): void {
  const sequences = sequences_of(view.model);
  if (!sequences.includes(view.sequence)) view.sequence = sequences[0] ?? '';
  Object.assign(document.body.dataset, { page: view.page, ground: view.ground });
  show_choices(element('choices'), {
    figure: open_figure,
    place: redraw,
    sequence: show_sequence,
    page: show_page,
    nothing: () => {},
  });
  player.running = view.page === 'play';
  if (view.page === 'sheet') {
    show_sheet(element('sheet'), open_frame);
    return;
  }
  fit_stage();
  show_sequence();
}

/** Shows a frame of the contact sheet on the stage. */
function open_frame(sequence: string, frame: number): void {
  Object.assign(view, { page: 'play', sequence });
  write_address();
  show_page();
  show_frame(frame);
}

function redraw(): void {
  place_figure();
  if (player.running) draw_stage();
  else show_frame(player.frame);
}

function show_sequence(): void {
  const count = frame_count(view.model, view.sequence);
  const events = events_of(view.model, view.sequence);
  slider.max = String(Math.max(1, count));
  const marks = events.map(({ frame, kind }) => {
    const mark = make('i', { className: kind });
    mark.style.left = `${((frame - 1) / Math.max(1, count - 1)) * 100}%`;
    return mark;
  });
  const lines = events.map(({ frame, kind, text }) => {
    const line = make('button', { type: 'button', className: kind }, make('b', {}, String(frame)), text);
    line.dataset.frame = String(frame);
    line.onclick = () => show_frame(frame);
    return line;
  });
  element('target').hidden = !is_shot(view.model, view.sequence);
  element('marks').replaceChildren(...marks);
  element('events').replaceChildren(...lines);
  restart();
}

player.shown = (frame) => {
  slider.value = String(frame);
  element('frame_number').textContent = `${frame} / ${slider.max}`;
  element('run').textContent = player.running ? '❙❙' : '▶';
  for (const line of element('events').children as HTMLCollectionOf<HTMLElement>) {
    line.classList.toggle('now', line.dataset.frame === String(frame));
  }
};

slider.oninput = () => show_frame(slider.valueAsNumber);
element('back').onclick = () => show_frame(Math.max(1, player.frame - 1));
element('forth').onclick = () => show_frame((player.frame % Number(slider.max)) + 1);
element('run').onclick = () => {
  player.running = !player.running;
  player.shown(player.frame);
};

element('target').onpointerdown = (from) => {
  const { target_ahead, target_above } = view;
  element('target').setPointerCapture(from.pointerId);
  element('target').onpointermove = ({ clientX, clientY }) => {
    const ahead = (clientX - from.clientX) * (view.left ? -1 : 1);
    view.target_ahead = Math.round(target_ahead + (100 * ahead) / foot().room);
    view.target_above = Math.round(target_above + from.clientY - clientY);
    aim();
  };
  element('target').onpointerup = () => {
    element('target').onpointermove = null;
    write_address();
  };
};

new ResizeObserver(() => {
  fit_stage();
  draw_stage();
}).observe(element('field'));

prepare_puppet();
read_address();
await prepare_webgl();
open_figure();
start_player();
