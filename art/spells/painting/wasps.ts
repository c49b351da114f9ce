// Wasps, seen from above: the battle turns a swarm the way it flies, and so none of them ever lies on its back.
import type { Canvas } from '@napi-rs/canvas';
import { type Colour, css } from '../../tools/colour.ts';
import { draw_on, type Layer, merge_layers, new_painting, paint_layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, type Polygon, tube } from '../../tools/shapes.ts';
import { fill, type Pen, spot, stroke } from '../../tools/strokes.ts';
import { CLEAR } from '../shared/clear.ts';

const chitin = (layer: Layer, shape: Polygon, colour: Colour, style: Partial<PieceStyle> = {}) =>
  paint_piece(layer, shape, {
    ...CLEAR,
    colour,
    gloss: 0.7,
    outline: 1.7,
    outline_colour: '#1d0f1c',
    roundness: 6,
    shadow: 0.3,
    ...style,
  });

/** A wing that beats faster than the eye: a fan of light, dark at its edge, with a few frozen strokes in it. */
function wing(pen: Pen, root: Point, angle: number, spread: number, length: number, opacity: number) {
  const at = (turn: number, far: number): Point => [
    root[0] + Math.cos(turn) * far,
    root[1] + Math.sin(turn) * far,
  ];
  const edge = Array.from({ length: 9 }, (_, step): Point => {
    return at(angle + spread * (step / 8 - 0.5), length * (0.86 + 0.14 * Math.sin((step / 8) * Math.PI)));
  });
  const fade = pen.createRadialGradient(...root, 0, ...root, length);
  fade.addColorStop(0, css('#ffffff', 0.15 * opacity));
  fade.addColorStop(0.55, css('#dff2ff', 0.6 * opacity));
  fade.addColorStop(0.9, css('#8fb4e6', 0.85 * opacity));
  fade.addColorStop(1, css('#3c5590', 0.9 * opacity));
  fill(pen, outline([[root[0], root[1], 1], ...edge]), '#ffffff', 0);
  pen.fillStyle = fade;
  pen.fill();
  for (const share of [-0.42, 0.04, 0.43]) {
    const tip = at(angle + spread * share, length * 0.95);
    stroke(
      pen,
      [root, at(angle + spread * share, length * 0.5), tip],
      length * 0.12,
      '#ffffff',
      0.8 * opacity,
      [0.1, 0.3],
    );
    stroke(pen, [root, tip], length * 0.04, '#3c4f86', 0.9 * opacity, [1, 0.4]);
  }
}

/** One wasp with its head down; `beat` 0 to 1 is where its wings are, `bend` how its abdomen swings. */
function paint_wasp(layer: Layer, beat: number) {
  const lift = Math.sin(beat * Math.PI * 2);
  const bend = lift * 2.4;
  draw_on(layer, (pen) => {
    for (const side of [-1, 1]) {
      for (const [x, y] of [
        [11, 12],
        [13, 2],
        [10, -10],
      ]) {
        stroke(
          pen,
          [
            [side * 4, 3],
            [side * x * 0.8, y * 0.6 + 3],
            [side * x, y],
          ],
          2.2,
          '#1d0f1c',
          1,
          [0.9, 0.4],
        );
      }
      stroke(
        pen,
        [
          [side * 2, 15],
          [side * 5, 20],
          [side * 8, 22],
        ],
        1.7,
        '#1d0f1c',
        1,
        [0.9, 0.5],
      );
    }
    fill(
      pen,
      [
        [-2 + bend, -20],
        [bend * 1.6, -28],
        [2 + bend, -20],
      ],
      '#1d0f1c',
    );
  });
  const spine = [
    [0, -2, 7],
    [0, -7, 14],
    [bend * 0.4, -13, 14.4],
    [bend * 0.8, -18, 9],
    [bend, -22, 3],
  ] as const;
  chitin(layer, tube(spine), '#f08c08', {
    roundness: 7,
    paint: (pen) => {
      for (const [y, width] of [
        [-5, 3.2],
        [-10.6, 3.6],
        [-15.8, 3.6],
        [-20.4, 3.4],
      ]) {
        stroke(
          pen,
          [
            [-9, y - 1.6],
            [bend * 0.4, y + 1.2],
            [9, y - 1.6],
          ],
          width,
          '#2a1224',
          1,
          [0.9, 0.9],
        );
      }
    },
  });
  chitin(layer, ellipse(0, 3, 7.2, 7), '#4a2640', {
    paint: (pen) => {
      stroke(pen, '-7,7 0,9.4 7,7', 2.6, '#f08c08', 1, [0.7, 0.7]);
      spot(pen, -2, 1, 4, 3.4, '#9a6480', 0.9);
    },
  });
  chitin(layer, outline('-6.4,11 0,9.4 6.4,11 5,16 0,18 -5,16'), '#f08c08', { roundness: 4.4 });
  draw_on(layer, (pen) => {
    for (const side of [-1, 1]) {
      fill(pen, ellipse(side * 4.6, 13.6, 2.5, 3.3, side * 0.5), '#2a0a10');
      fill(pen, ellipse(side * 4.6, 13.8, 1.6, 2.3, side * 0.5), '#ff3218');
      const swept = side > 0 ? -0.42 : Math.PI + 0.42;
      wing(pen, [side * 3, 1], swept - side * (0.5 + lift * 0.16), 0.5, 20, 0.75);
      wing(pen, [side * 3, 4], swept + side * (0.14 + lift * 0.24), 0.72, 26, 0.95);
    }
  });
}

const BEATS = 4;
const REACH = 32;
const wasps = new Map<number, Canvas>();

/** The wings of all wasps together know only a few places, so each is painted once. */
function wasp_at(beat: number): Canvas {
  let wasp = wasps.get(beat);
  if (!wasp) {
    const painting = new_painting(-REACH, -REACH, REACH, REACH, 8);
    paint_layer(painting, 'wasp', { shadow: 0 }, (layer) => paint_wasp(layer, beat / BEATS));
    wasp = merge_layers(painting);
    wasps.set(beat, wasp);
  }
  return wasp;
}

export interface FlyingWasp {
  at: Point;
  /** Share of its full size: about 46 from wing to wing. */
  size: number;
  /** Its heading in radians; 0 is down. */
  turn: number;
  beat: number;
}

export const draw_wasp = (layer: Layer, { at: [x, y], size, turn, beat }: FlyingWasp) =>
  draw_on(layer, (pen) => {
    pen.translate(x, y);
    pen.rotate(turn);
    pen.drawImage(wasp_at(beat % BEATS), -REACH * size, -REACH * size, 2 * REACH * size, 2 * REACH * size);
  });
