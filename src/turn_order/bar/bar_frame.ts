// The bronze frame around the initiative bar, and the light one around the cell of the acting stack.
import type { DrawNode } from '../../engine/draw/draw_node.ts';
import { drawLine, Make_lineStyle } from '../../engine/draw/drawings.ts';
import { Make_Drawing, Make_Sprite } from '../../engine/draw/make_nodes.ts';
import { Make_addChild } from '../../engine/draw/node_tree.ts';

/** Strokes from back to front: how far outside the cells they run, and how they look. */
type Strokes = [outset: number, width: number, color: string, opacity: number][];

const bronze: Strokes = [
  [2, 5, '#120a06', 1],
  [2, 3, '#9a5d1c', 1],
  [2.5, 1.2, '#e7ae48', 1],
];

const light: Strokes = [
  [11, 3, '#f6cd74', 0.1],
  [8, 3, '#f6cd74', 0.25],
  [5.5, 3, '#f6cd74', 0.45],
  [1, 8, '#c98c33', 1],
  [1, 5.5, '#ffe9a6', 1],
];

export interface BarFrame {
  layer: DrawNode;
  lines: DrawNode[];
  strokes: Strokes;
}

function make_frame(strokes: Strokes): BarFrame {
  const layer = Make_Sprite();
  const lines = strokes.map(() => {
    const line = Make_Drawing();
    Make_lineStyle(line, { closed: true });
    Make_addChild(layer, line);
    return line;
  });
  return { layer, lines, strokes };
}

export const make_bar_frame = (): BarFrame => make_frame(bronze);
export const make_acting_frame = (): BarFrame => make_frame(light);

/** Draws a frame around a rectangle at the layer's origin. `unit` is the length of one design pixel. */
export function fit_frame({ lines, strokes }: BarFrame, width: number, height: number, unit: number): void {
  strokes.forEach(([outset, stroke, color, opacity], i) => {
    drawLine(lines[i], cut_corners(width, height, outset * unit, 3 * unit), color, stroke * unit, opacity);
  });
}

function cut_corners(width: number, height: number, outset: number, cut: number): number[] {
  const [left, top, right, bottom] = [-outset, -outset, width + outset, height + outset];
  return [
    ...[left + cut, top, right - cut, top, right, top + cut, right, bottom - cut],
    ...[right - cut, bottom, left + cut, bottom, left, bottom - cut, left, top + cut],
  ];
}
