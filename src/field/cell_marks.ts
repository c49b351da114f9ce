// The marks of the free cells. Each cell has two, hidden at first: a dark shade for the zones of movement and
// placement, and a light outline, green where a stack would stand and red where it would hit. Each layout pass makes
// them anew.
import { cell_index } from '../battle/rules/cell_maps.ts';
import { type Cell, covered_cells, type Footprint } from '../battle/rules/cells.ts';
import { battle } from '../battle/state.ts';
import type { DrawNode } from '../engine/draw/draw_node.ts';
import { drawLine, type LineStyle, Make_lineStyle } from '../engine/draw/drawings.ts';
import { Make_Drawing, Make_Sprite } from '../engine/draw/make_nodes.ts';
import { set_visible } from '../engine/draw/node_place.ts';
import { destroy_node, Make_addChild } from '../engine/draw/node_tree.ts';
import type { CellCorners } from './geometry.ts';
import { scene } from './scene.ts';

/** What an outline means: a stack would stand on the cell, or would be hit there. */
export type CellLook = 'place' | 'target';

/** What a shade means. */
export type ShadeLook =
  | 'acting' // the acting stack stands there
  | 'reach' // the acting stack can go there
  | 'other_reach' // the stack under the pointer could go there
  | 'both_reach'
  | 'pointed_at'; // a hint arrow points at it

type CellMark = DrawNode & { look?: CellLook | ShadeLook };

export interface CellMarks {
  shadow1: DrawNode; // holds the shades
  kletki: DrawNode; // holds the outlines
  shades: CellMark[]; // by cell number; walls have none
  outlines: CellMark[];
}

const zone_colour = '#16357f'; // like shadows on snow

const looks: Record<CellLook | ShadeLook, LineStyle> = {
  place: { fill: '#2f9a57', stroke: '#e2ffe9' },
  target: { fill: '#c0303c', stroke: '#ffe3e0' },
  acting: { fill: '#efbd57', opacity: 0.5 },
  reach: { fill: zone_colour, opacity: 0.3 },
  other_reach: { fill: '#7d2e14', opacity: 0.2 }, // like fallen leaves: differs from `reach` on grass and on snow
  both_reach: { fill: zone_colour, opacity: 0.5 },
  pointed_at: { fill: 'black', opacity: 0.6 },
};

const outline_opacity = 0.7;

/** Shows a mark in the given look; without a look hides it. */
function show_mark(mark: CellMark | undefined, look: CellMark['look']): void {
  if (mark && look && mark.look !== look) {
    mark.look = look;
    Make_lineStyle(mark, looks[look]);
    battle.need_redraw_ground = true;
  }
  set_visible(mark, look !== undefined);
}

/** Shows the outline of the cell with this number; without a look hides it. */
export const light_cell = (cell: number, look?: CellLook): void =>
  show_mark(scene.cell_marks?.outlines[cell], look);

/**
 * The value of `battle.lastshad` while the cells that an attack would touch are lit. The next hover lights them anew.
 */
export const several_cells = -2;

/** Shows or hides the outlines of the cells that a stack of this shape covers when its top-left cell is `anchor`. */
export function light_footprint(shape: Omit<Footprint, keyof Cell>, anchor: number, on: boolean): void {
  for (const { x, y } of covered_cells({ ...shape, x: 0, y: 0 })) {
    light_cell(anchor + cell_index(x, y), on ? 'place' : undefined);
  }
}

/** Like `light_cell`, for the cell's shade. */
export function shade_cell(cell: number, look?: ShadeLook): void {
  if (look) show_cell_shades(true);
  show_mark(scene.cell_marks?.shades[cell], look);
}

/** Shows or hides all shades at once; each keeps its own visibility. */
export const show_cell_shades = (visible: boolean): void => set_visible(scene.cell_marks?.shadow1, visible);

/** Removes the marks of the old grid and makes empty layers for those of a new one. */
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
  const cell = cell_index(column, row);
  const shade = polygon(corners, {});
  const outline = polygon(corners, { strokeWidth: 2, opacity: outline_opacity });
  const { shadow1, kletki, shades, outlines } = scene.cell_marks!;
  shades[cell] = shade;
  outlines[cell] = outline;
  Make_addChild(shadow1, shade);
  Make_addChild(kletki, outline);
}

/** Shades a cell that no stack can enter. The shade stays until the grid is drawn anew. */
export function add_barrier({ x, y }: CellCorners): void {
  const corners = x.flatMap((corner, i) => [Math.round(corner), Math.round(y[i])]);
  const shade = polygon(corners, { fill: 'black', opacity: 0.45 });
  Make_addChild(scene.cell_marks!.kletki, shade);
  set_visible(shade, true);
}

function polygon(corners: number[], style: Parameters<typeof Make_lineStyle>[1]): DrawNode {
  const node = Make_Drawing(0);
  Make_lineStyle(node, { closed: true, ...style });
  drawLine(node, corners);
  set_visible(node, false);
  node.ground_obj = true;
  return node;
}
