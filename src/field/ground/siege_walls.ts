// The walls of a castle field: a textured block on every wall cell, in the depth order of the units.
import { NEWKZS } from '../../battle/rules/battle_type_names.ts';
import { getbtype } from '../../battle/rules/battle_types.ts';
import { battle } from '../../battle/state.ts';
import { set_cache } from '../../engine/draw/caching.ts';
import type { DrawNode } from '../../engine/draw/draw_node.ts';
import { Make_Drawing, Make_Sprite } from '../../engine/draw/make_nodes.ts';
import { Make_addChild } from '../../engine/draw/node_tree.ts';
import { drawTexture, type PatternPlace } from '../../engine/draw/pattern_fill.ts';
import { add_to_depth_order } from '../depth_order.ts';
import { getxa } from '../geometry.ts';
import { scene } from '../scene.ts';
import { field } from '../state.ts';
import { createwalls, wall_kind } from './wall_shapes.ts';

type Point = [x: number, y: number];

/** One upright side of a block, standing on an edge of its cell. */
interface Face {
  node: DrawNode;
  from: number; // the cell's corners at the ends of that edge
  to: number;
}

interface Block {
  x: number;
  y: number;
  faces: Face[];
  top: DrawNode;
}

export interface WallRow {
  layer: DrawNode;
  blocks: Block[];
  cap?: DrawNode; // top of the wall behind the field
}

/** Gives the field its shape, and builds the walls of a castle field. */
export function init_stage_data(): void {
  createwalls(battle.btype);
  if (!battle.iswalls || getbtype(battle.btype) !== NEWKZS) return;
  for (let y = 0; y <= battle.defyn + 1; y++) prepare_row(y);
  draw_walls();
}

const is_block = (x: number, y: number) => battle.walls[x]?.[y] === wall_kind.castle;
const is_free = (x: number, y: number) => battle.walls[x]?.[y] === 0;

function prepare_row(y: number): void {
  const blocks: Block[] = [];
  const layer = Make_Sprite();
  layer.cut_bounds = true; // the rows in front are wider than the stage, and may be too wide for a texture
  const add_drawing = () => {
    const node = Make_Drawing();
    Make_addChild(layer, node);
    return node;
  };
  // Drawings further behind are added first. The cap is the top of the wall behind the field; WebGL draws none
  const cap = y === 0 && battle.currentTip === 0 ? add_drawing() : undefined;
  for (let x = -1; x <= battle.defxn; x++) {
    if (!is_block(x, y)) continue;
    const faces: Face[] = [];
    const add_face = (from: number, to: number) => faces.push({ node: add_drawing(), from, to });
    if (x > 0 && is_free(x - 1, y)) add_face(3, 0);
    if (x < battle.defxn - 1 && is_free(x + 1, y)) add_face(2, 1);
    if (!is_block(x, y + 1)) add_face(0, 1);
    blocks.push({ x, y, faces, top: add_drawing() });
  }
  if (!blocks.length) return;
  Make_addChild(scene.unit_layer, layer);
  add_to_depth_order({ layer, z: y * 10, inited_show: true });
  scene.wall_rows.push({ layer, blocks, cap });
}

/** Fits the walls to the field. */
export function draw_walls(): void {
  const height = Math.min(field.kletka_height, 40 * scene.ground.scaling) * 1.5;
  for (const { layer, blocks, cap } of scene.wall_rows) {
    set_cache(layer, false);
    if (cap) drawTexture(cap, cap_outline(height), scene.ground.noise!.image!);
    for (const block of blocks) draw_block(block, height);
    set_cache(layer, true);
  }
}

function draw_block({ x, y, faces, top }: Block, height: number): void {
  const cell = getxa(x, y);
  const corners = cell.x.map((corner, i): Point => [Math.floor(corner), cell.y[i]]);
  const block_height = height * cell.p;
  for (const { node, from, to } of faces) {
    const [[x1, y1], [x2, y2]] = [corners[from], corners[to]];
    const outline = [x1, y1, x1, y1 - block_height, x2, y2 - block_height, x2, y2];
    drawTexture(node, outline, scene.ground.bwall!.image!, bricks_on(corners[from], corners[to], cell.p));
  }
  const [[xbl, ybl], [xbr, ybr], [xtr, ytr], [xtl, ytl]] = corners;
  const upper = [xtl, ytl, xtr + 1, ytr, xbr + 1, ybr + 1, xbl, ybl + 1];
  const lifted = upper.map((value, i) => (i % 2 ? value - block_height : value));
  drawTexture(top, lifted, scene.ground.noise!.image!);
}

/** Returns how the bricks are laid: along the edge that the face stands on. */
function bricks_on([x1, y1]: Point, [x2, y2]: Point, p: number): PatternPlace {
  const lean = Math.asin((y2 - y1) / Math.hypot(x2 - x1, y2 - y1));
  const scale = p * Math.max(scene.ground.scaling, 0.5);
  const on_canvas = battle.currentTip === 0;
  return {
    scale_x: scale,
    scale_y: scale * Math.abs(Math.cos(on_canvas ? lean : (lean * 2) / 3.14)),
    angle: x2 < x1 ? -lean : lean,
    shear: lean,
  };
}

/** The outline of the cap: corners of far cells, and how far from each of them it runs, in stage px. */
const cap_points: [x: number, y: number, corner: number, dx: number, dy: number][] = [
  [-2, -2, 1, 0, 2],
  [-2, 17, 1, 0, 2],
  [-2, 2, 2, 1, 2],
  [5, 2, 2, 1, 1],
  [5, -1, 1, 1, 1],
  [13, -1, 1, -1, 1],
  [13, 1, 1, -1, 1],
  [20, 1, 1, -1, 1],
  [20, 17, 1, -1, 1],
  [20, -2, 1, -1, 1],
];

const cap_outline = (height: number): number[] =>
  cap_points.flatMap(([column, row, corner, dx, dy]) => {
    const { x, y, p } = getxa(column, row);
    return [Math.round(x[corner] + dx), Math.round(y[corner] - height * p) + dy];
  });
