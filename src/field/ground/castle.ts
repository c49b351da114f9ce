// The castle of a siege, behind and beside the field: road, castle, moat, hole and a row of spikes. Their pictures are
// requested when the objects that bring them arrive, and a siege may lack any of them.
import { battle } from '../../battle/state.ts';
import type { DrawNode } from '../../engine/draw/draw_node.ts';
import { My_Image } from '../../engine/draw/images.ts';
import { Make_Sprite } from '../../engine/draw/make_nodes.ts';
import {
  set_angle,
  set_scaleX,
  set_scaleY,
  set_visible,
  set_X,
  set_Y,
} from '../../engine/draw/node_place.ts';
import { Make_addChild } from '../../engine/draw/node_tree.ts';
import { razmetka } from '../../engine/resources/animation_data.ts';
import type { ImageEntry } from '../../engine/resources/load_images.ts';
import { getxa } from '../geometry.ts';
import type { Ground } from './ground.ts';

export interface Castle {
  pieces: { picture: DrawNode; width: number; height: number; place: PiecePlace }[];
  spikes: { picture: DrawNode; row: number }[];
}

/** Where a picture of width w and height h lies on a stage of width W and height H; a negative scale mirrors it. */
type PiecePlace = (w: number, h: number, W: number, H: number) => PlacedPiece;
type PlacedPiece = [scale_x: number, scale_y: number, x: number, y: number];

const road: PiecePlace = (w, h, W, H) => {
  const [x, y] = [(-1.12 * W) / w, (-1.15 * H) / h];
  return [x, y, (100 - w) * x, (200 - h - battle.pole_top) * y];
};
const castle: PiecePlace = (w, h, W, H) => {
  const [x, y] = [(0.45 * W) / w, H / h];
  return [x, y, 1.26 * w * x, -74 * y];
};
const moat: PiecePlace = (w, h, W, H) => [(-0.095 * W) / w, (1.1 * H) / h, 0.584 * W, (-50 * 1.1 * H) / h];
const hole: PiecePlace = (w, h, W, H) => [(-0.1 * W) / w, (1.1 * H) / h, 0.59 * W, (-50 * 1.1 * H) / h];

const spike_column = 7.6;

/** Returns the atlas markup of a castle picture. The pieces come in several looks, each with an atlas of its own. */
export const castle_markup = ({ link, markup }: ImageEntry) =>
  markup ?? razmetka[link.slice(link.lastIndexOf('/') + 1, -'.png'.length)];

export function create_castle(ground: Ground): void {
  const group = Make_Sprite(0);
  Make_addChild(ground.glayer!, group);
  const built: Castle = { pieces: [], spikes: [] };
  ground.castle = built;

  const add_piece = (entry: ImageEntry | undefined, place: PiecePlace): DrawNode | undefined => {
    if (!entry) return undefined;
    const picture = piece_picture(entry, group);
    const { width, height } = piece_size(entry);
    built.pieces.push({ picture, width, height, place });
    return picture;
  };
  set_visible(add_piece(ground.doroga_im, road), !battle.hide_castle_doroga);
  add_piece(ground.zamok_im, castle);
  add_piece(ground.rov_im, moat);
  add_piece(ground.hole_im, hole);
  if (ground.spike_im) {
    for (let row = -2; row <= battle.defyn + 2; row++) {
      const picture = piece_picture(ground.spike_im, group);
      set_angle(picture, spike_angle(row));
      built.spikes.push({ picture, row });
    }
  }
  castle_scale(ground);
}

function piece_size(entry: ImageEntry) {
  const [x, y, , , , , , width, height] = castle_markup(entry)![1] as number[];
  return { x, y, width, height };
}

function piece_picture(entry: ImageEntry, parent: DrawNode): DrawNode {
  const crop = piece_size(entry);
  const { width, height } = crop;
  const picture = My_Image({ image: entry.image, crop, width, height }, 0);
  Make_addChild(parent, picture);
  return picture;
}

/** Returns the angle of a spike in degrees. Each leans a little, and always the same way in the same battle. */
const spike_angle = (row: number): number =>
  ((Math.floor(17 * row + battle.warid / 2 + 100) % 1000) / 1000) * 20 - 10;

/** Fits the castle to the stage. */
export function castle_scale({ castle: built, scaling }: Ground): void {
  if (!built) return;
  const { scr_left, scr_top, stage_width, stage_height } = battle;
  for (const { picture, width, height, place } of built.pieces) {
    const [scale_x, scale_y, x, y] = place(width, height, stage_width - scr_left, stage_height - scr_top);
    put(picture, scale_x, scale_y, x + scr_left, y + scr_top);
  }
  for (const { picture, row } of built.spikes) {
    const { xc, yc, p } = getxa(spike_column, row);
    put(picture, 1.5 * p * scaling, 1.5 * p * scaling, xc, yc);
  }
}

function put(picture: DrawNode, scale_x: number, scale_y: number, x: number, y: number): void {
  set_scaleX(picture, scale_x);
  set_scaleY(picture, scale_y);
  set_X(picture, x);
  set_Y(picture, y);
}
