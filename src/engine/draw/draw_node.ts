// The nodes of the two renderers, and the marks that the client puts on them.
import type Konva from 'konva';
import type { Container } from 'pixi.js';
import type { MatrixTransform } from '../renderers/matrix_transform.ts';
import type { Crop } from '../renderers/picture.ts';

/** A renderer: 0 is canvas, 1 is WebGL. */
export type Tip = 0 | 1;

export interface NodeMarks {
  konva_obj?: boolean | number; // made by the canvas renderer
  pixi_obj?: boolean | number; // made by the WebGL renderer
  ground_obj?: boolean; // when it is shown or hidden, the ground must be redrawn
  calc_bounds?: boolean | number; // before WebGL caches it, its content moves to positive coordinates
  calc_bounds_link?: DrawNode;
  under_shadow?: boolean | number; // carries the highlighted stack's glow, so its bitmap needs a wider margin
  cut_bounds?: boolean; // its WebGL bitmap ends at the stage's edges, because phones have little graphics memory
  bound_rect?: Crop; // the only part of the node that its bitmap shows
  bitmap_ratio?: number; // pixels of its canvas bitmap per stage pixel
  fillc?: number | string; // fill colour of a drawing; no fill when absent or below 0
  closed_path?: boolean; // a drawing's last point is joined to its first; set through `Make_lineStyle`
  only_rect?: boolean; // a closed drawing of four points may be drawn as a rectangle
  was_draw?: boolean;
  color?: number | string; // last stroke colour
  filter_array?: unknown[];
  filter_array_no_shadow?: unknown[]; // the same filters without the glow of the highlighted stack
  // Settings of the canvas filter `RGB`
  red_channel?: number;
  green_channel?: number;
  blue_channel?: number;
  width2?: number; // the size requested when the image was made
  height2?: number;
  arrowed?: boolean; // the image flies in the arrow layer
  matrix?: MatrixTransform | null; // canvas images are drawn under this transform in place of their own
}

export type CanvasNode = Konva.Node & NodeMarks;
export type WebglNode = Container & NodeMarks & { crop?: Crop };

/** A node of either renderer. The operations in this folder find out which one made it. */
export type DrawNode = NodeMarks & (CanvasNode | WebglNode);
