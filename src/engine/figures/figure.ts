// The animated side of a battle object or a spell sprite: its nodes, its poses and what it plays.
import type { BattleObject } from '../../battle/battle_object.ts';
import type { DrawNode } from '../draw/draw_node.ts';
import type { MatrixTransform } from '../renderers/matrix_transform.ts';
import type { AtlasMarkup, ProjectileTrack, Skeleton } from '../resources/animation_data.ts';
import type { Steering } from './compose_pose.ts';
import type { FigureValues } from './new_figure.ts';

/** One part in a pose: which picture it shows, where, and how visible it is. */
export interface PartPose {
  curframe: number; // the picture it shows; 0 is its own
  matrix: MatrixTransform; // relative to the parent
  _visible: 0 | 1;
  _alpha: number; // percent
}

export interface PoseTable {
  parts: PartPose[]; // by part number, from 1
  depths: number[]; // [count, part numbers ...], frontmost first, parents before children
  places: number[]; // the position of each part in `depths`
}

/** A part at rest, with the values that stay the same in every pose. */
export interface RestPart extends PartPose {
  name: string;
  parent: number;
  sdx: number; // top-left corner of its own picture, in atlas pixels
  sdy: number;
  _xscale: number; // percent by which its own transform scales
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
  matrix2: MatrixTransform; // the picture's transform
  no_shadow: 0 | 1; // 1 while it flies in the arrow layer
}

/** A further target of chain lightning, as an offset from the first one in screen pixels. */
export interface ChainPoint {
  x: number;
  y: number;
}

/** The fields that battle objects and spell sprites share. Optional ones are set later, or only for some figures. */
export interface CommonFigure extends FigureValues {
  name: string;
  filename: string; // model
  container: string; // id of the stage's page element
  x: number;
  y: number;
  big?: number | boolean; // covers two by two cells
  bigx?: number; // columns that it covers beyond the first
  bigy?: number; // rows that it covers beyond the first
  last_view?: number; // the facing last drawn, which the dead keep
  scr_x?: number; // where it stands on the stage, in whole pixels
  scr_y?: number;
  p?: number; // factor of its size that depends on its place and the perspective
  add_y?: number; // how many pixels lower it stands
  s_x?: number; // stretches its width; a negative value mirrors it
  s_y?: number; // stretches its height
  y_scale?: boolean; // its height follows the height of the field's rows
  traits?: Record<string, number>; // abilities; spell sprites have none

  callback_function?: () => void; // the `callback` of `NewFigure`

  // Nodes, from the top down
  layer: DrawNode;
  under_layer3: DrawNode; // cached as one bitmap while the figure is idle
  under_layer2: DrawNode;
  under_layer2a: DrawNode;
  under_layer: DrawNode; // fades the figure
  mobject: DrawNode; // scales the figure to its size
  shadow_layer_under?: DrawNode;
  shadow_layer?: DrawNode; // flattened and skewed
  shadow_picture?: DrawNode & { fit(): void }; // one shadow for all pictures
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
  saved_d?: PoseTable; // rest pose of a creature's second form

  // Set from outside before a sequence starts
  active?: boolean | number;
  special_attack?: boolean | number; // the next shot plays 'spec_shoot'
  bite?: boolean | number; // the attack plays 'cast', and the blow lands at its end
  fire_attack?: boolean | number; // like `bite`, but the cast's own hit frames count too
  no_magic?: boolean | number; // the cast has no spell sprite, so the blow lands at its hit frame
  is_enemy?: boolean; // when it turns invisible, it vanishes completely

  // Drawing
  filtered?: boolean; // canvas renderer: it is drawn through its filters
  shadowed?: boolean | number; // highlighted under the pointer
  under_shadow?: boolean | number; // the highlight is on
  underFilter?: number; // 1 when a filter tints it
  draw_chain?: ChainPoint[]; // chain lightning that is still to be drawn
}

/** The values that steer a figure's flying parts while its pose is composed, and the drawings of its beams. */
export interface Flight {
  steer?: Steering;
  tracks?: ProjectileTrack[];
  chain_hit?: ChainPoint & { track: ProjectileTrack }; // where the arrow of a chain shot is when it hits
  arrow_line?: DrawNode; // group of the four drawings
  arrow_lines: DrawNode[]; // entries 1 to 4; the first also shows the outline of plain beams
  link: number; // the part that the beam belongs to, 0 for none
}

export interface SpellSprite extends CommonFigure {
  magic_spell: true;
  spellname: string;
  obj_caster?: number; // the object whose action it waits for, 0 for none
  doing_next?: string; // the sequence it plays after that wait
  start_chain?: 0 | 1; // 1 for the first sprite of chain lightning
  hide_after_use?: boolean;
  active_spell?: boolean;
  slow_spell?: boolean;
  obj_attacker?: number;
  obj_link?: number; // the stack whose badge or trap it is
  to_obj?: number;
  dest_x?: number;
  dest_y?: number;
}

/** A battle object or a spell sprite. Only spell sprites have `magic_spell` set. */
export type Figure = BattleObject | SpellSprite;
