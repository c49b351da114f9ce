// What stands on the two stages of the running battle: the ground stage below, always drawn by the canvas renderer, and
// the units stage above it. Each battle makes the scene anew; without a battle (`battle.war_scr` is '') it is empty.
import type { DrawNode } from '../engine/draw/draw_node.ts';
import type { HelpOverlay } from '../playback/tutorial/help_overlay.ts';
import type { InitiativeBar } from '../turn_order/bar/bar_nodes.ts';
import type { CellMarks } from './cell_marks.ts';
import type { DepthEntry } from './depth_order.ts';
import type { Ground } from './ground/ground.ts';
import type { WallRow } from './ground/siege_walls.ts';
import type { InterfaceSprites } from './interface_sprites.ts';

export interface Scene {
  subpath: string; // picture path, such as 'i/'

  // Units stage
  unit_layer: DrawNode; // holds figures, bushes, labels and interface sprites in their depth order
  obj_z_array: DepthEntry[]; // everything in the depth order
  non_obj_z_array: DepthEntry[]; // the same without the battle objects
  infos: DrawNode; // texts above the field
  wtext?: DrawNode; // status line
  warn_text?: DrawNode; // warning line
  sprites: InterfaceSprites;
  reghint?: HelpOverlay; // made when the help is first shown
  wall_rows: WallRow[];
  atb?: InitiativeBar;

  // Ground stage
  second_layer: DrawNode; // its only layer: holds the ground and, above it, the shades
  shades: DrawNode; // cell shades and outlines
  cell_marks?: CellMarks;
  ground: Ground;
}

export const scene = {} as Scene;
