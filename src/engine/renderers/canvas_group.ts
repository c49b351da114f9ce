// Groups and layers of the canvas renderer that draw their children in ascending order of their depth keys, as the
// WebGL renderer does. A child without a key counts as 0. Children with the same key keep the order in which they were
// added.
import type { SceneCanvas } from 'konva/lib/Canvas.js';
import type { Container } from 'konva/lib/Container.js';
import { Group } from 'konva/lib/Group.js';
import { Layer, type LayerConfig } from 'konva/lib/Layer.js';
import type { Node } from 'konva/lib/Node.js';
import { Stage } from 'konva/lib/Stage.js';
import { field_canvas } from '../../battle/page/placement_record.ts';

type Keyed = Node & { depth_key?: number };
type Parent = Container & { has_keys?: boolean; unsorted?: boolean };

export class CanvasGroup extends Group {
  override drawScene(surface?: SceneCanvas, top?: Node): this {
    sort_children(this);
    return super.drawScene(surface, top);
  }
}

export class CanvasLayer extends Layer {
  constructor(config?: LayerConfig) {
    super(config);
    this.getNativeCanvasElement().className = field_canvas;
  }

  /** Every change in the layer calls this to ask for a draw. The draw waits for the next tick. */
  override batchDraw(): this {
    this._waitingForDraw = true;
    return this;
  }

  override drawScene(surface?: SceneCanvas, top?: Node): this {
    sort_children(this);
    return super.drawScene(surface, top);
  }
}

export function set_depth_key(node: Keyed, key: number): void {
  if (node.depth_key === key) return;
  node.depth_key = key;
  find_place(node);
}

/** Gives a node its place among its siblings. Call it after adding the node to a parent or changing its key. */
export function find_place(node: Keyed): void {
  const parent = node.parent as Parent | null;
  if (!parent) return;
  parent.has_keys ||= node.depth_key !== undefined;
  if (!parent.has_keys) return;
  if (parent instanceof Stage) sort_layers(parent);
  else parent.unsorted = true;
  parent._requestDraw();
}

const by_key = (a: Keyed, b: Keyed) => (a.depth_key ?? 0) - (b.depth_key ?? 0);

function sort_children(parent: Parent): void {
  if (!parent.unsorted) return;
  parent.unsorted = false;
  parent.children.sort(by_key);
  for (let i = 0; i < parent.children.length; i++) parent.children[i].index = i;
}

/** Sorts the layers of a stage. Each is a page element of its own, which has to move too. */
function sort_layers(stage: Stage): void {
  for (const layer of [...stage.children].sort(by_key)) layer.moveToTop();
}
