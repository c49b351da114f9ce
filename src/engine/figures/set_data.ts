// Draws a composed pose: puts the figure's pictures in their places and sets how visible they are.

import type { DrawNode } from '../draw/draw_node.ts';
import { draw_under_matrix, My_Image } from '../draw/images.ts';
import { set_visible } from '../draw/node_place.ts';
import { Make_addChild, Make_setZIndex, set_parent } from '../draw/node_tree.ts';
import { image_obj } from '../resources/load_images.ts';
import { atlas_entry, mqc } from './compose_pose.ts';
import type { Figure, PartState } from './figure.ts';
import { show_obj } from './show_obj.ts';

export function set_data(figure: Figure): void {
  const { n_data, drawn, images, statix_len } = figure;
  // First hide the pictures that parts no longer show, because other parts may show them now
  for (let part = 1; part <= statix_len; part++) {
    const picture = n_data[part].curframe || part;
    if (drawn[part] && drawn[part] !== picture) set_visible(images[drawn[part]], false);
    drawn[part] = picture;
  }
  for (let part = 1; part <= statix_len; part++) draw_part(figure, part, n_data[part]);
  if (figure.shadow) figure.shadow_picture?.fit();
  show_obj(figure);
}

function draw_part(figure: Figure, part: number, state: PartState): void {
  const picture = figure.drawn[part];
  const visible = state._visible === 1;
  const node = figure.images[picture] ?? (visible ? make_picture(figure, picture) : undefined);
  if (!node) return;
  const flies = state.no_shadow === 1 && !figure.magic_spell;
  if (flies !== Boolean(node.arrowed)) {
    node.arrowed = flies;
    set_parent(node, flies ? figure.mobject_arrow : figure.unit);
  }
  set_visible(node, visible);
  if (!visible) return;
  Make_setZIndex(node, 1000 - figure.dynamic.places[part]);
  draw_under_matrix(node, state.matrix2, state._alpha / 100);
}

/** Cuts a picture out of the model's atlas when it is shown for the first time. */
function make_picture(figure: Figure, picture: number): DrawNode | undefined {
  const entry = atlas_entry(figure.razmetka, picture);
  const atlas = image_obj[figure.filename]?.image;
  if (!entry || !atlas || entry[mqc.xs] <= 0) return undefined;
  const [width, height] = [entry[mqc.xs], entry[mqc.ys]];
  const crop = { x: entry[mqc.x], y: entry[mqc.y], width, height };
  const node = My_Image({ image: atlas, crop, width, height });
  Make_addChild(figure.unit, node);
  figure.images[picture] = node;
  return node;
}
