// The marks that every free cell has, hidden at first: a dark shade (zones of movement and placement) and a light
// outline, green where a stack would stand, red on what it would hit. Each layout pass makes them anew.
import { battle } from '../battle/state.ts';
import type { DrawNode } from '../engine/draw/draw_node.ts';
import { drawLine, type LineStyle, Make_lineStyle } from '../engine/draw/drawings.ts';
import { Make_Drawing, Make_Sprite } from '../engine/draw/make_nodes.ts';
import { get_Alpha, set_Alpha, set_visible } from '../engine/draw/node_place.ts';
import { destroy_node, Make_addChild } from '../engine/draw/node_tree.ts';
import type { CellCorners } from './geometry.ts';
import { scene } from './scene.ts';

export type CellShade = DrawNode & {
  shadowed: 0 | 1; // it has another opacity than at first
};

/** What an outline says of its cell. */
export type CellLook = 'place' | 'target';

export type CellOutline = DrawNode & { look: CellLook };

export interface CellMarks {
  shadow1: DrawNode; // holds the shades
  kletki: DrawNode; // holds the outlines
  shades: (CellShade | undefined)[]; // by cell number
  outlines: (CellOutline | undefined)[];
}

export const shade_opacity = 0.3;
const shade_colour = '#16357f'; // as the shadows on snow
const outline_opacity = 0.7;

const looks: Record<CellLook, LineStyle> = {
  place: { fill: '#2f9a57', stroke: '#e2ffe9' },
  target: { fill: '#c0303c', stroke: '#ffe3e0' },
};

export const cell_number = (x: number, y: number) => y * battle.defxn + x;

/** The shade of a cell; walls and cells beyond the field have none. */
export const cell_shade = (x: number, y: number): CellShade | undefined =>
  x > 0 && x < battle.defxn ? scene.cell_marks?.shades[cell_number(x, y)] : undefined;

/** Lights the outline of a cell by its number; without a look it goes out. */
export function light_cell(cell: number, look?: CellLook): void {
  const outline = scene.cell_marks?.outlines[cell];
  if (outline && look && outline.look !== look) {
    outline.look = look;
    Make_lineStyle(outline, looks[look]);
    battle.need_redraw_ground = true;
  }
  set_visible(outline, look !== undefined);
}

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
  const shade = polygon(corners, { fill: shade_colour, opacity: shade_opacity }) as CellShade;
  shade.shadowed = 0;
  const outline_style = { ...looks.target, strokeWidth: 2, opacity: outline_opacity };
  const outline = polygon(corners, outline_style) as CellOutline;
  outline.look = 'target';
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
