// The animated side of a battle object or a spell sprite: its nodes, its poses and what it plays.
import type { BattleObject } from '../../battle/battle_object.ts';
import type { DrawNode } from '../draw/draw_node.ts';
import type { MatrixTransform } from '../renderers/matrix_transform.ts';
import type { AtlasMarkup, ProjectileTrack, Skeleton } from '../resources/animation_data.ts';
import type { Steering } from './compose_pose.ts';
import type { FigureValues } from './new_figure.ts';

/** How one part stands: which picture it shows, where, how visible. */
export interface PartPose {
  curframe: number; // picture shown, 0 its own
  matrix: MatrixTransform; // relative to the parent
  _visible: 0 | 1;
  _alpha: number; // percent
}

export interface PoseTable {
  parts: PartPose[]; // by part number, from 1
  depths: number[]; // [count, part numbers ...], frontmost first, parents before children
  places: number[]; // by part, its position in `depths`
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
  _visible: 0 | 1;
  _alpha: number;
  _xscale: number; // percent at which the shown picture was painted
  _yscale: number;
  matrix: MatrixTransform; // accumulated from the root
  matrix2: MatrixTransform; // of the picture
  no_shadow: 0 | 1; // flies in the arrow layer
}

/** A chain lightning's next target, as an offset from its first in screen pixels. */
export interface ChainPoint {
  x: number;
  y: number;
}

/** What battle objects and spell sprites have in common: their start values, and what comes later or only to some. */
export interface CommonFigure extends FigureValues {
  name: string;
  filename: string; // model
  container: string; // id of the stage's page element
  x: number;
  y: number;
  big?: number | boolean; // covers two by two cells
  bigx?: number; // covers more columns, or rows; 0 does not
  bigy?: number;
  last_view?: number; // facing last drawn, which the dead keep
  scr_x?: number; // where it stands on the stage, in whole pixels
  scr_y?: number;
  p?: number; // size by place and perspective
  add_y?: number; // stands so many pixels lower
  s_x?: number; // stretched; a negative width mirrors
  s_y?: number;
  y_scale?: boolean; // its height follows the row's
  traits?: Record<string, number>; // abilities; spell sprites have none

  callback_function?: () => void; // its creator's completion

  // Nodes, from the top down
  layer: DrawNode;
  under_layer3: DrawNode; // cached as one bitmap while the figure is idle
  under_layer2: DrawNode;
  under_layer2a: DrawNode;
  under_layer: DrawNode; // carries the fades
  mobject: DrawNode; // scaled to size
  shadow_layer_under?: DrawNode;
  shadow_layer?: DrawNode; // flattened and skewed
  shadow_picture?: DrawNode & { fit(): void }; // of all pictures at once
  unit_top: DrawNode;
  unit: DrawNode; // holds the pictures
  arrow_layer: DrawNode; // parts in flight
  arrow_under_layer: DrawNode;
  mobject_arrow: DrawNode;
  uron_layer?: DrawNode; // floating damage numbers
  uron_under_layer?: DrawNode;

  no_visual?: boolean; // the game's host does not have its files
  // Poses
  skeleton: Skeleton;
  razmetka: AtlasMarkup;
  statix_d: RestPose; // at rest
  dynamic: PoseTable; // now
  saved_d?: PoseTable; // of a creature with two forms

  // Set by others before a sequence
  active?: boolean | number;
  special_attack?: boolean | number; // the next shot plays 'spec_shoot'
  bite?: boolean | number; // the attack plays 'cast', the blow lands at its end
  fire_attack?: boolean | number; // likewise, and the cast's own hit frames count
  no_magic?: boolean | number; // the cast has no spell sprite: its hit frame is the blow
  is_enemy?: boolean; // turning invisible, it vanishes wholly

  // Drawing
  filtered?: boolean; // on canvas: drawn through its filters
  shadowed?: boolean | number; // highlighted under the pointer
  under_shadow?: boolean | number; // the highlight is on
  underFilter?: number; // 1: a filter tints it
  draw_chain?: ChainPoint[]; // chain lightning that is still to be drawn
}

/** What steers the parts of a figure while it is composed, and the drawings of its beams. */
export interface Flight {
  steer?: Steering;
  tracks?: ProjectileTrack[];
  chain_hit?: ChainPoint & { track: ProjectileTrack }; // where the arrow of a chain shot is as it hits
  arrow_line?: DrawNode; // group of the four drawings
  arrow_lines: DrawNode[]; // 1 to 4; the first carries a beam's outline
  link: number; // part that the beam belongs to, 0 none
}

export interface SpellSprite extends CommonFigure {
  magic_spell: true;
  spellname: string;
  obj_caster?: number; // the object whose action it waits for, 0 none
  doing_next?: string; // what it plays then
  start_chain?: 0 | 1; // the first sprite of a chain lightning
  hide_after_use?: boolean;
  active_spell?: boolean;
  slow_spell?: boolean;
  obj_attacker?: number;
  obj_link?: number; // the stack whose badge or trap it is
  to_obj?: number;
  dest_x?: number;
  dest_y?: number;
}

/** `magic_spell` tells them apart. */
export type Figure = BattleObject | SpellSprite;
