// Nodes of the two renderers and the marks that the client puts on them.
import type Konva from 'konva';
import type { Container } from 'pixi.js';
import type { MatrixTransform } from '../renderers/matrix_transform.ts';
import type { Crop } from '../renderers/picture.ts';

/** 0 the canvas renderer, 1 the WebGL renderer. */
export type Tip = 0 | 1;

export interface NodeMarks {
  konva_obj?: boolean | number; // made by the canvas renderer
  pixi_obj?: boolean | number; // made by the WebGL renderer
  ground_obj?: boolean; // a change of its visibility asks for a redraw of the ground
  calc_bounds?: boolean | number; // before caching, its content moves so that nothing lies at negative places
  calc_bounds_link?: DrawNode;
  under_shadow?: boolean | number; // carries the glow of the highlighted stack: a wider caching margin
  cut_bounds?: boolean; // its WebGL bitmap ends where the stage does: graphics memory is dear on phones
  bound_rect?: Crop; // the bitmap of the node shows only this
  bitmap_ratio?: number; // pixels of its canvas bitmap for one of the stage's
  fillc?: number | string; // fill colour of a drawing; absent or below 0: none
  closed_path?: boolean; // a drawing's last point joins its first; set through `Make_lineStyle`
  only_rect?: boolean; // a closed drawing of four points may be drawn as a rectangle
  was_draw?: boolean;
  color?: number | string; // last stroke colour
  filter_array?: unknown[];
  filter_array_no_shadow?: unknown[]; // the same without the glow of the highlighted stack
  // Settings of the canvas filter `RGB`
  red_channel?: number;
  green_channel?: number;
  blue_channel?: number;
  width2?: number; // size asked for when the image was made
  height2?: number;
  arrowed?: boolean; // the image flies in the arrow layer
  matrix?: MatrixTransform | null; // canvas images: drawn under this transform in place of their own
}

export type CanvasNode = Konva.Node & NodeMarks;
export type WebglNode = Container & NodeMarks & { crop?: Crop };

/** A node of either renderer; the operations in this folder find out which. */
export type DrawNode = NodeMarks & (CanvasNode | WebglNode);
