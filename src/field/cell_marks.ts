// The marks that every free cell has, hidden at first: a dark shade (zones of movement and placement) and a red
// outline (targets, paths, the cell under the pointer). Each layout pass makes them anew.
import { battle } from '../battle/state.ts';
import type { DrawNode } from '../engine/draw/draw_node.ts';
import { drawLine, Make_lineStyle } from '../engine/draw/drawings.ts';
import { Make_Drawing, Make_Sprite } from '../engine/draw/make_nodes.ts';
import { get_Alpha, set_Alpha, set_visible } from '../engine/draw/node_place.ts';
import { destroy_node, Make_addChild } from '../engine/draw/node_tree.ts';
import type { CellCorners } from './geometry.ts';
import { scene } from './scene.ts';

export type CellShade = DrawNode & {
  shadowed: 0 | 1; // it has another opacity than at first
};

export interface CellMarks {
  shadow1: DrawNode; // holds the shades
  kletki: DrawNode; // holds the outlines
  shades: (CellShade | undefined)[]; // by cell number
  outlines: (DrawNode | undefined)[];
}

export const shade_opacity = 0.3;
const outline_opacity = 0.7;

const cell_number = (x: number, y: number) => y * battle.defxn + x;

/** The shade of a cell; walls and cells beyond the field have none. */
export const cell_shade = (x: number, y: number): CellShade | undefined =>
  x > 0 && x < battle.defxn ? scene.cell_marks?.shades[cell_number(x, y)] : undefined;

export const cell_outline = (x: number, y: number): DrawNode | undefined =>
  x > 0 && x < battle.defxn ? scene.cell_marks?.outlines[cell_number(x, y)] : undefined;

/** Gives a shade an opacity of its own. */
export function set_shade_opacity(shade: CellShade, opacity: number): void {
  if (get_Alpha(shade) === opacity) return;
  set_Alpha(shade, opacity);
  battle.need_redraw_ground = true;
}

/** Shows or hides all shades at once; each keeps its own visibility. */
export const show_cell_shades = (visible: boolean): void => set_visible(scene.cell_marks?.shadow1, visible);

/** Makes room for the marks of a new grid. */
export function renew_cell_marks(): void {
  if (scene.cell_marks) {
    destroy_node(scene.cell_marks.shadow1);
    destroy_node(scene.cell_marks.kletki);
  }
  const shadow1 = Make_Sprite(0);
  const kletki = Make_Sprite(0);
  shadow1.ground_obj = true;
  Make_addChild(scene.shades, shadow1);
  Make_addChild(scene.shades, kletki);
  scene.cell_marks = { shadow1, kletki, shades: [], outlines: [] };
}

export function add_cell_marks(column: number, row: number, { x, y }: CellCorners): void {
  const corners = x.flatMap((corner, i) => [Math.round(corner), Math.round(y[i])]);
  const shade = polygon(corners, { fill: 'black', opacity: shade_opacity }) as CellShade;
  shade.shadowed = 0;
  const outline = polygon(corners, { stroke: 'red', strokeWidth: 2, opacity: outline_opacity });
  const { shadow1, kletki, shades, outlines } = scene.cell_marks!;
  shades[cell_number(column, row)] = shade;
  outlines[cell_number(column, row)] = outline;
  Make_addChild(shadow1, shade);
  Make_addChild(kletki, outline);
}

function polygon(corners: number[], style: Parameters<typeof Make_lineStyle>[1]): DrawNode {
  const node = Make_Drawing(0);
  Make_lineStyle(node, { closed: true, ...style });
  drawLine(node, corners);
  set_visible(node, false);
  node.ground_obj = true;
  return node;
}
