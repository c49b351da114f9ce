// The animated side of a battle object or a spell sprite: its nodes, its poses and what it plays.
import type { DrawNode } from '../draw/draw_node.ts';
import type { MatrixTransform } from '../renderers/matrix_transform.ts';
import type { AtlasMarkup, Skeleton } from '../resources/animation_data.ts';

/** How one part stands: which picture it shows, where, how visible. */
export interface PartPose {
  curframe: number; // picture shown, 0 its own
  lastframe: number; // picture shown before the last change
  matrix: MatrixTransform; // relative to the parent
  _visible: 0 | 1;
  _alpha: number; // percent
}

export interface PoseTable {
  parts: PartPose[]; // by part number, from 1
  depths: number[]; // [count, part numbers ...], frontmost first, parents before children
}

/** A part at rest, with what stays the same in every pose. */
export interface RestPart extends PartPose {
  name: string;
  parent: number;
  sdx: number; // top-left corner of its own picture, in atlas pixels
  sdy: number;
  _xscale: number; // percent that its transform adds
  _yscale: number;
}

export interface RestPose extends PoseTable {
  parts: RestPart[];
  c_length: number; // number of parts
  obj_scale: number; // percent at which the model was drawn
}

/** A part of a composed pose, ready to be drawn. */
export interface PartState {
  curframe: number;
  lastframe: number;
  _visible: 0 | 1;
  _alpha: number;
  _xscale: number; // percent at which the shown picture was painted
  _yscale: number;
  matrix: MatrixTransform; // accumulated from the root
  matrix2: MatrixTransform; // of the picture
  no_shadow: 0 | 1; // flies in the arrow layer
}

/** Figure fields that both stacks and spell sprites have. */
export interface Figure {
  obj_index: number;
  name: string;
  filename: string; // model
  container: string; // id of the stage's page element
  scaling: number;
  x: number;
  y: number;
  z: number;

  shadow: boolean;
  it_unit: boolean; // has a portrait
  magic_spell?: boolean; // a spell sprite
  inited_image: boolean; // the rest pose is built
  inited: boolean;
  inited_show: boolean; // placed and shown for the first time
  mvisible: boolean; // false: not shown

  // Nodes, from the top down
  layer: DrawNode;
  under_layer3: DrawNode; // cached as one bitmap while the figure is idle
  under_layer2: DrawNode;
  under_layer2a: DrawNode;
  under_layer: DrawNode; // carries the fades
  mobject: DrawNode; // scaled to size
  shadow_layer_under?: DrawNode;
  shadow_layer?: DrawNode; // flattened and skewed
  unit_top: DrawNode;
  unit: DrawNode; // holds the pictures
  arrow_layer: DrawNode; // parts in flight
  arrow_under_layer: DrawNode;
  mobject_arrow: DrawNode;
  uron_layer?: DrawNode; // floating damage numbers
  uron_under_layer?: DrawNode;
  images: (DrawNode | undefined)[]; // by atlas entry
  shadow_images: (DrawNode | undefined)[];

  // Poses
  skeleton: Skeleton;
  razmetka: AtlasMarkup;
  anim: string; // key of the frame tracks; '' for a terrain stone
  statix_d: RestPose; // at rest
  dynamic: PoseTable; // now
  saved_d?: PoseTable; // of a creature with two forms
  statix_len: number;
  n_data: PartState[];
  hide: (0 | 1 | undefined)[]; // forced visibility of the parts that armament chooses
  art_w: number; // armament levels 0 to 2: weapon, armour, initiative
  art_a: number;
  art_i: number;
  attach_stone: number;

  // What is playing
  doing: string; // sequence; '' when idle
  next_doing: string;
  lastdoing: string;
  frame: number;
  set_frame: number;
  back_frame: 0 | 1; // plays backward
  skip_frame: number; // extra frames a tick while a short shot flies
  walkspeed: number; // ticks a cell
  was_free: 0 | 1; // an idle sequence that the frame loop began
  stage: number; // 2 from a walk's mid-stride point on

  // Events that others read on the next tick
  attacker: number | boolean; // the blow lands now
  cast_start: number; // the spell begins now
  was_active: boolean; // a sequence has ended
  arrow_fly: boolean;

  // Drawing
  need_cache: number;
  need_refresh: number;
  cached: boolean;
  was_walk: boolean;
  shadowed?: boolean | number; // highlighted under the pointer
  size_scale: number;
  _x: number;
  _y: number;

  // Shots: vectors in screen pixels with y upward
  shoot_x: number;
  shoot_y: number;
  shoot_x2: number;
  shoot_y2: number;
  shoot_x3: number;
  shoot_y3: number;
  shoot_def: number;
  skip_delta: number;
}

export interface SpellSprite extends Figure {
  magic_spell: true;
  spellname: string;
  hide_after_use?: boolean;
  active_spell?: boolean;
  slow_spell?: boolean;
  obj_attacker?: number;
  to_obj?: number;
  dest_x?: number;
  dest_y?: number;
}
