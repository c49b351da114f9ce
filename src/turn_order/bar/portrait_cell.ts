// One cell of the initiative bar: a portrait in a frame of its army's colour, with the stack's count in the corner.
import { osColor } from '../../battle/constants.ts';
import { battle } from '../../battle/state.ts';
import type { DrawNode } from '../../engine/draw/draw_node.ts';
import { drawLine, Make_lineStyle } from '../../engine/draw/drawings.ts';
import { My_image_setAttrs, set_texture } from '../../engine/draw/images.ts';
import { Make_Drawing, Make_Image, Make_Sprite } from '../../engine/draw/make_nodes.ts';
import { set_visible, set_X, set_Y } from '../../engine/draw/node_place.ts';
import { get_height, get_width } from '../../engine/draw/node_size.ts';
import { Make_addChild } from '../../engine/draw/node_tree.ts';
import { set_text } from '../../engine/draw/texts.ts';
import { image_obj } from '../../engine/resources/load_images.ts';
import { get_stroke_mult } from './bar_scaling.ts';
import { make_bar_text, set_text_size } from './bar_text.ts';
import type { CellContent } from './cell_content.ts';
import { copy_tints } from './portrait_tints.ts';

export interface PortraitCell {
  layer: DrawNode; // stands at the cell's slot
  img: DrawNode;
  band: DrawNode; // in the army's colour
  outline: DrawNode; // around the band
  glow: DrawNode; // a golden light within the frame
  ntext: DrawNode;
  width: number; // design px
  height: number;
  key: string; // of the content that is shown; '' none
  glows: boolean;
}

const grey = 0x808080;
const band_width = 8;
const smallest_count = 14; // the count is tried at this font size at least, before it is made to fit

type Side = 'all' | 'lit' | 'shaded'; // 'lit' are the upper and left edges, 'shaded' the lower and right ones

/**
 * Hairlines over the band. `inset` is their distance from the cell's edge. They make the band look like a raised frame
 * that is lit from the upper left.
 */
const hairlines: [inset: number, side: Side, color: string, opacity: number][] = [
  [8, 'all', 'black', 1],
  [6, 'lit', 'black', 0.4],
  [2, 'shaded', 'black', 0.4],
  [2, 'lit', 'white', 0.4],
  [6, 'shaded', 'white', 0.4],
];
const line_width = 2;

/** The lines of the glow, which fades towards the portrait. */
const light: [inset: number, color: string, opacity: number][] = [
  [10, '#ffe9a6', 1],
  [13, '#efbd57', 0.4],
  [16, '#efbd57', 0.25],
  [19, '#efbd57', 0.12],
];

export function make_cell(width: number, height: number): PortraitCell {
  const layer = Make_Sprite();
  const img = Make_Image();
  My_image_setAttrs(img, { width, height });
  const band = Make_Drawing();
  const ntext = make_bar_text(osColor);
  const glow = Make_Sprite();
  const outline = Make_Drawing();
  const cell: PortraitCell = {
    ...{ layer, img, band, outline, glow, ntext, width, height },
    ...{ key: '', glows: false },
  };
  Make_addChild(layer, img);
  Make_addChild(layer, band);
  const unit = battle.atb_scaling * get_stroke_mult();
  Make_lineStyle(band, { closed: true });
  for (const [inset, side, color, opacity] of hairlines) {
    Make_addChild(layer, make_line(edges(cell, inset * unit, side), color, line_width * unit, opacity));
  }
  Make_lineStyle(outline, { closed: true });
  Make_addChild(layer, outline);
  for (const [inset, color, opacity] of light) {
    Make_addChild(glow, make_line(edges(cell, inset * unit, 'all'), color, 4 * unit, opacity));
  }
  set_visible(glow, false);
  Make_addChild(layer, glow);
  Make_addChild(layer, ntext);
  return cell;
}

function make_line(points: number[], color: string, width: number, opacity: number): DrawNode {
  const line = Make_Drawing();
  Make_lineStyle(line, { closed: points.length === 8 });
  drawLine(line, points, color, width, opacity);
  return line;
}

function edges({ width, height }: PortraitCell, inset: number, side: Side): number[] {
  const right = width - inset;
  const bottom = height + 1 - inset;
  if (side === 'lit') return [inset, bottom, inset, inset, right, inset];
  if (side === 'shaded') return [right, inset, right, bottom, inset, bottom];
  return [inset, inset, right, inset, right, bottom, inset, bottom];
}

function paint_frame(cell: PortraitCell, color: number, outline: string): void {
  const unit = battle.atb_scaling * get_stroke_mult();
  drawLine(cell.band, edges(cell, (band_width / 2) * unit, 'all'), color, band_width * unit, 1);
  drawLine(cell.outline, edges(cell, 0, 'all'), outline, line_width * unit, 1);
}

/** Draws the content of a cell. A cell without content is hidden. */
export function fill_cell(cell: PortraitCell, content: CellContent | undefined): void {
  cell.key = '';
  if (!content) return;
  const { object, color = grey, txt, outline, key } = content;
  const picture = object && image_obj[`${object.filename}p`]?.image;
  cell.key = picture || !object ? key : 'unfinished'; // the portrait of a summoned stack may come later
  paint_frame(cell, color, outline);
  set_visible(cell.img, picture !== undefined);
  if (picture) set_texture(cell.img, picture);
  if (object) copy_tints(object, cell.img);
  write_count(cell, txt);
}

/** Writes the count into the lower right corner, as large as it fits. */
function write_count({ ntext, width, height }: PortraitCell, txt: string): void {
  const { atb_scaling } = battle;
  set_visible(ntext, txt !== '');
  set_text(ntext, txt);
  let size = Math.max(smallest_count, 50 * atb_scaling);
  set_text_size(ntext, size);
  while (size > 5 && get_width(ntext) > width - 16) set_text_size(ntext, --size);
  set_X(ntext, Math.round(width - get_width(ntext) - 8 * atb_scaling));
  set_Y(ntext, Math.round(height - get_height(ntext) * 0.98));
}

export function light_cell(cell: PortraitCell, on: boolean): void {
  cell.glows = on;
  set_visible(cell.glow, on);
}
