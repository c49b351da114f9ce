// Wasps, seen from above. The battle turns a swarm in the direction it flies, and seen from above no wasp ever lies on
// its back.
import type { Canvas } from '@napi-rs/canvas';
import { type Colour, css } from '../../tools/colour.ts';
import { draw_on, type Layer, merge_layers, new_painting, paint_layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, type Polygon, tube } from '../../tools/shapes.ts';
import { fill, type Pen, spot, stroke } from '../../tools/strokes.ts';
import { CLEAR } from '../shared/clear.ts';

const DARK = '#1d0f1c';
const YELLOW = '#ffb010';

const chitin = (layer: Layer, shape: Polygon, colour: Colour, style: Partial<PieceStyle> = {}) =>
  paint_piece(layer, shape, {
    ...CLEAR,
    colour,
    gloss: 0.7,
    outline: 2.4,
    outline_colour: DARK,
    roundness: 6,
    shadow: 0.3,
    ...style,
  });

/** Paints a wing that beats too fast for the eye: a fan of light with a dark edge. */
function wing(pen: Pen, root: Point, angle: number, spread: number, length: number, opacity: number) {
  const at = (turn: number, far: number): Point => [
    root[0] + Math.cos(turn) * far,
    root[1] + Math.sin(turn) * far,
  ];
  const edge = Array.from({ length: 9 }, (_, step): Point => {
    return at(angle + spread * (step / 8 - 0.5), length * (0.86 + 0.14 * Math.sin((step / 8) * Math.PI)));
  });
  const fade = pen.createRadialGradient(...root, 0, ...root, length);
  fade.addColorStop(0, css('#ffffff', 0.3 * opacity));
  fade.addColorStop(0.7, css('#e6f5ff', 0.9 * opacity));
  fade.addColorStop(0.86, css('#7c9fd8', opacity));
  fade.addColorStop(1, css('#24386e', opacity));
  fill(pen, outline([[root[0], root[1], 1], ...edge]), '#ffffff', 0);
  pen.fillStyle = fade;
  pen.fill();
}

/**
 * Paints a wasp with its head down. `beat` (0 to 1) is where its wings are in their beat.
 * The battle shows a wasp barely 40 pixels wide, so it has a fat body, broad stripes, and nothing thinner than a pixel.
 */
function paint_wasp(layer: Layer, beat: number) {
  const lift = Math.sin(beat * Math.PI * 2);
  const bend = lift * 2.4;
  draw_on(layer, (pen) => {
    for (const side of [-1, 1]) {
      for (const [x, y] of [
        [14, 14],
        [15, -9],
      ]) {
        stroke(
          pen,
          [
            [side * 4, 3],
            [side * x * 0.9, y * 0.5 + 3],
            [side * x, y],
          ],
          3.4,
          DARK,
          1,
          [0.9, 0.6],
        );
      }
    }
    fill(
      pen,
      [
        [-3 + bend, -24],
        [bend * 1.4, -32],
        [3 + bend, -24],
      ],
      DARK,
    );
  });
  const spine = [
    [0, 0, 5],
    [0, -4, 11],
    [bend * 0.4, -12, 14],
    [bend * 0.8, -21, 10],
    [bend, -28, 3],
  ] as const;
  draw_on(layer, (pen) => {
    for (const side of [-1, 1]) {
      for (const [sweep, length] of [
        [0.95, 20],
        [0.42, 27],
      ]) {
        const swept = side > 0 ? -sweep : Math.PI + sweep;
        wing(pen, [side * 3, 4], swept + side * (0.05 + lift * 0.25), 0.42, length, 0.85);
      }
    }
  });
  chitin(layer, tube(spine), YELLOW, {
    roundness: 8,
    paint: (pen) => {
      for (const y of [-6, -13, -20, -26]) {
        stroke(
          pen,
          [
            [-13, y - 2],
            [bend * 0.4, y + 1.4],
            [13, y - 2],
          ],
          3.6,
          DARK,
          1,
          [1, 1],
        );
      }
    },
  });
  chitin(layer, ellipse(0, 4.5, 6.4, 6.4), '#4a2640', {
    paint: (pen) => spot(pen, -3, 2, 5, 4, '#b07a94', 0.9),
  });
  chitin(layer, outline('-6.6,12 0,10 6.6,12 5.4,17.4 0,20 -5.4,17.4'), YELLOW, { roundness: 5 });
  draw_on(layer, (pen) => {
    for (const side of [-1, 1]) {
      fill(pen, ellipse(side * 4.8, 14.4, 2.9, 4, side * 0.5), DARK);
      fill(pen, ellipse(side * 4.8, 14.8, 1.9, 2.7, side * 0.5), '#ff3218');
    }
  });
}

const BEATS = 4;
const REACH = 32;
/** Distance from the middle of the body, around which a wasp turns, to its waist. */
const MIDDLE = 4;
const wasps = new Map<number, Canvas>();

/** Returns the picture of a wasp. All wasps share the `BEATS` positions of the wings, so each is painted only once. */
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
  /** Share of the full size, which is about 50 from wing to wing. */
  size: number;
  /** Its heading in radians; 0 is down. */
  turn: number;
  beat: number;
}

export const draw_wasp = (layer: Layer, { at: [x, y], size, turn, beat }: FlyingWasp) =>
  draw_on(layer, (pen) => {
    pen.translate(x, y);
    pen.rotate(turn);
    pen.drawImage(
      wasp_at(beat % BEATS),
      -REACH * size,
      (MIDDLE - REACH) * size,
      2 * REACH * size,
      2 * REACH * size,
    );
  });
