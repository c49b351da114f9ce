// Paints the portraits of a figure: head and chest in front of its people's colour, in the five sizes that a battle
// uses.
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { pose_rig } from '../rigs/rig.ts';
import { css, darker, lighter } from './colour.ts';
import { FACTIONS } from './factions.ts';
import type { Figure, StancePart } from './figure.ts';
import { paint_figure } from './figure_painting.ts';
import { silhouette } from './painting.ts';
import { picture_file } from './picture_file.ts';
import { seeded_random } from './random.ts';
import { reduce } from './reduce.ts';
import { type Pen, stroke } from './strokes.ts';

/** Width and height of each portrait in pixels, by the number in its file's name. */
export const PORTRAIT_SIZES: Record<number, readonly [number, number]> = {
  20: [72, 60],
  30: [108, 90],
  33: [120, 100],
  40: [144, 120],
  60: [216, 180],
};
const WIDTH = 864;
const HEIGHT = 720;
/**
 * Half the width and height of the area that is painted, in heights of the portrait. It is a little larger than what
 * the portrait shows, because a pose may move parts into view.
 */
const ROOM_ACROSS = 0.7;
const ROOM_DOWN = 0.6;

function soft_light(pen: Pen, x: number, y: number, from: number, to: number, stops: [number, string][]) {
  const gradient = pen.createRadialGradient(x, y, from, x, y, to);
  for (const [at, colour] of stops) gradient.addColorStop(at, colour);
  pen.fillStyle = gradient;
  pen.fillRect(0, 0, WIDTH, HEIGHT);
}

/** Paints the background: diagonal strokes in the people's colour, a pale glow beside the face, dark corners. */
function paint_ground(pen: Pen, colour: string) {
  const fade = pen.createLinearGradient(0, 0, WIDTH * 0.3, HEIGHT);
  fade.addColorStop(0, css(lighter(colour, 0.12, '#cfe0ff')));
  fade.addColorStop(0.55, css(colour));
  fade.addColorStop(1, css(darker(colour, 0.55, '#0a1030')));
  pen.fillStyle = fade;
  pen.fillRect(0, 0, WIDTH, HEIGHT);
  const random = seeded_random(3);
  for (let count = 0; count < 170; count++) {
    const x = random() * WIDTH;
    const y = random() * HEIGHT;
    const length = 60 + random() * 140;
    const angle = -0.9 + random() * 0.35;
    const near_face = 1 - Math.min(1, Math.hypot(x - WIDTH * 0.62, y - HEIGHT * 0.36) / (WIDTH * 0.6));
    const right = Math.cos(angle) * length;
    const down = Math.sin(angle) * length;
    const width = 8 + random() * 24;
    const is_light = random() < 0.35 + 0.4 * near_face;
    stroke(
      pen,
      [
        [x, y],
        [x + right / 2, y + down / 2 + 6],
        [x + right, y + down],
      ],
      width,
      is_light ? lighter(colour, 0.35, '#d9e8ff') : darker(colour, 0.5, '#0c1238'),
      0.1,
    );
  }
  soft_light(pen, WIDTH * 0.7, HEIGHT * 0.36, 0, WIDTH * 0.5, [
    [0, css(lighter(colour, 0.8, '#fff4dc'), 0.85)],
    [0.45, css(lighter(colour, 0.55, '#dfeaff'), 0.5)],
    [1, css(colour, 0)],
  ]);
  soft_light(pen, WIDTH * 0.5, HEIGHT * 0.48, WIDTH * 0.34, WIDTH * 0.72, [
    [0, 'rgba(8,8,30,0)'],
    [1, 'rgba(8,8,30,.62)'],
  ]);
}

function paint_bust(figure: Figure, stance: readonly StancePart[]): Canvas {
  const { centre, height, pose = {}, without, also } = figure.portrait!;
  const scale = HEIGHT / height;
  const { layers } = paint_figure(figure, stance, {
    room: [
      centre[0] - height * ROOM_ACROSS,
      centre[1] - height * ROOM_DOWN,
      centre[0] + height * ROOM_ACROSS,
      centre[1] + height * ROOM_DOWN,
    ],
    pixels_per_unit: scale,
    line_weight: 0.5,
    without,
  });
  const canvas = createCanvas(WIDTH, HEIGHT);
  const pen = canvas.getContext('2d');
  const { joint } = pose_rig(figure.rig, pose);
  for (const [id, { canvas: picture, area, painting }] of layers) {
    const { joint: joint_name, name } = stance[id];
    if (!figure.facts.parts[id].visible && !also?.includes(name)) continue;
    pen.setTransform(scale, 0, 0, scale, WIDTH / 2 - centre[0] * scale, HEIGHT / 2 - centre[1] * scale);
    if (joint_name) {
      const { a, b, c, d, tx, ty } = joint(joint_name);
      pen.transform(a, b, c, d, tx, ty);
    }
    pen.translate(painting.left + area.left / scale, painting.top + area.top / scale);
    pen.scale(1 / scale, 1 / scale);
    pen.drawImage(picture, 0, 0);
  }
  return canvas;
}

/**
 * Puts a bust in front of its people's colour. The bust may have any size, as long as it has the portrait's
 * proportions.
 */
export function frame_portrait(bust: Canvas, ground: string): Canvas {
  const portrait = createCanvas(WIDTH, HEIGHT);
  const pen = portrait.getContext('2d');
  paint_ground(pen, ground);
  pen.imageSmoothingQuality = 'high';
  const scale = bust.width / WIDTH;
  const shadow = silhouette(bust, 26 * scale, Math.round(60 * scale));
  pen.globalAlpha = 0.45;
  pen.drawImage(shadow, -48, -46, shadow.width / scale, shadow.height / scale);
  pen.globalAlpha = 1;
  pen.drawImage(bust, 0, 0, WIDTH, HEIGHT);
  // The light falls off downwards, so that the eye stays on the face.
  const dusk = pen.createLinearGradient(0, HEIGHT * 0.45, 0, HEIGHT);
  dusk.addColorStop(0, 'rgba(16,10,40,0)');
  dusk.addColorStop(1, 'rgba(16,10,40,.3)');
  pen.fillStyle = dusk;
  pen.fillRect(0, 0, WIDTH, HEIGHT);
  return portrait;
}

const paint_portrait = (figure: Figure, stance: readonly StancePart[]): Canvas =>
  frame_portrait(paint_bust(figure, stance), FACTIONS[figure.portrait!.faction].ground);

export function portrait_files(figure: Figure, stance: readonly StancePart[]): Record<string, Uint8Array> {
  const portrait = paint_portrait(figure, stance);
  return Object.fromEntries(
    Object.entries(PORTRAIT_SIZES).map(([size, [width, height]]) => [
      `i/portraits/${figure.name}p${size}.png`,
      picture_file(reduce(portrait, width, height)),
    ]),
  );
}
