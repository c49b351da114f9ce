// Shows the contact sheet of a model: the figure at rest with each armament, its portraits, and frames of every
// sequence.
import {
  type ModelData,
  type PoseChoice,
  type PosedPicture,
  pose_model,
} from '../engine/figures/model_pose.ts';
import { PUPPET } from '../engine/figures/synthetic_model.ts';
import { PictureBox } from '../engine/renderers/picture_box.ts';
import { anim, razmetka, statix } from '../engine/resources/animation_data.ts';
import { image_obj } from '../engine/resources/load_images.ts';
import { make } from './controls.ts';
import { armaments_of, frame_count, sequences_of, version } from './models.ts';
import { view } from './view.ts';

const PORTRAITS = [20, 30, 33, 40, 60];
const HEIGHT = 150; // height of a cell in CSS pixels

const size_of = (model: ModelData, picture: number) => (model.markup[picture] as number[]).slice(7, 9);

/** Returns the box around a figure at rest, with room for its movements. */
function figure_box(model: ModelData): PictureBox {
  const box = new PictureBox();
  for (const { picture, matrix: m } of pose_model(model)) {
    const [width, height] = size_of(model, picture);
    box.add(m.tx, m.ty, m.a * width, m.b * width, m.c * height, m.d * height);
  }
  const room = box.height * 0.25;
  box.left -= room;
  box.top -= room;
  box.right += room;
  box.bottom += room / 2;
  return box;
}

function draw_pose(model: ModelData, pictures: PosedPicture[], box: PictureBox, atlas: HTMLImageElement) {
  const zoom = (HEIGHT / box.height) * devicePixelRatio;
  const canvas = make('canvas', {
    width: Math.round(box.width * zoom),
    height: HEIGHT * devicePixelRatio,
  });
  canvas.style.width = `${canvas.width / devicePixelRatio}px`;
  const pen = canvas.getContext('2d')!;
  for (const { picture, matrix: m, alpha } of pictures) {
    const [x, y] = model.markup[picture] as number[];
    const [width, height] = size_of(model, picture);
    if (width <= 0) continue;
    pen.globalAlpha = alpha;
    pen.setTransform(zoom, 0, 0, zoom, -box.left * zoom, -box.top * zoom);
    pen.transform(m.a, m.b, m.c, m.d, m.tx, m.ty);
    pen.drawImage(atlas, x, y, width, height, 0, 0, width, height);
  }
  return canvas;
}

export function show_sheet(into: HTMLElement, open_frame: (sequence: string, frame: number) => void): void {
  into.replaceChildren();
  const name = view.model;
  const atlas = image_obj[name]?.image;
  const [skeleton, sequences, markup] = [statix[name], anim[name], razmetka[name]];
  if (!atlas || !skeleton || !sequences || !markup) return;
  const model = { skeleton, sequences, markup };
  const box = figure_box(model);
  const cell = (text: string, choice: PoseChoice) =>
    make('figure', {}, draw_pose(model, pose_model(model, choice), box, atlas), make('figcaption', {}, text));
  const row = (title: string, ...cells: HTMLElement[]) =>
    into.append(make('h2', { textContent: title }), make('div', {}, ...cells));

  const arts = { w: view.w, a: view.a, i: view.i };
  const levels = armaments_of(name).length ? [0, 1, 2] : [0];
  row(
    'At rest',
    ...levels.map((level) => cell(`armament ${level}`, { arts: { w: level, a: level, i: level } })),
  );
  if (name !== PUPPET) {
    const portrait = (size: number) =>
      make('img', { src: `i/portraits/${name}p${size}.png?v=${version}`, alt: `Portrait, ${size}` });
    row('Portraits', ...PORTRAITS.map(portrait));
  }
  for (const sequence of sequences_of(name)) {
    if (sequence === 'rise') continue;
    const count = frame_count(name, sequence);
    const cells: HTMLElement[] = [];
    for (let frame = 1; frame <= count; frame += view.every) {
      const shown = cell(String(frame), { sequence, frame, arts });
      shown.onclick = () => open_frame(sequence, frame);
      cells.push(shown);
    }
    row(`${sequence}, ${count} frames`, ...cells);
  }
}
