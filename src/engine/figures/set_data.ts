// Draws a composed pose: tells the figure's pictures where they are and how visible.

import type { DrawNode } from '../draw/draw_node.ts';
import { draw_under_matrix, My_Image } from '../draw/images.ts';
import { set_visible } from '../draw/node_place.ts';
import { Make_addChild, Make_setZIndex, set_parent } from '../draw/node_tree.ts';
import { image_obj } from '../resources/load_images.ts';
import { atlas_entry, mqc } from './compose_pose.ts';
import type { Figure, PartState } from './figure.ts';
import { show_obj } from './show_obj.ts';

export function set_data(figure: Figure): void {
  const { n_data, drawn, images, shadow_images, statix_len } = figure;
  // First what parts no longer show, as another part may show it now
  for (let part = 1; part <= statix_len; part++) {
    const picture = n_data[part].curframe || part;
    if (drawn[part] && drawn[part] !== picture) hide_picture(figure, drawn[part]);
    drawn[part] = picture;
  }
  for (let part = 1; part <= statix_len; part++) {
    const state = n_data[part];
    const picture = drawn[part];
    if (state._visible) show_picture(figure, part, picture, state);
    else if (images[picture]) {
      set_visible(images[picture], false);
      set_visible(shadow_images[picture], false);
    }
  }
  show_obj(figure);
}

function hide_picture(figure: Figure, picture: number): void {
  set_visible(figure.images[picture], false);
  set_visible(figure.shadow_images[picture], false);
}

function show_picture(figure: Figure, part: number, picture: number, state: PartState): void {
  const node = figure.images[picture] ?? make_picture(figure, picture);
  if (!node) return;
  if (!figure.magic_spell && Boolean(node.arrowed) !== Boolean(state.no_shadow)) {
    node.arrowed = state.no_shadow === 1;
    set_parent(node, node.arrowed ? figure.mobject_arrow : figure.unit);
  }
  Make_setZIndex(node, 1000 - figure.dynamic.places[part]);
  draw_under_matrix(node, state.matrix2, state._alpha / 100);
  set_visible(node, true);
  const shadow = figure.shadow_images[picture];
  if (!shadow) return;
  if (!state.no_shadow) draw_under_matrix(shadow, state.matrix2, state._alpha / 100);
  set_visible(shadow, !state.no_shadow);
}

/** Cuts a picture out of the model's atlas when it is shown for the first time, and its shadow. */
function make_picture(figure: Figure, picture: number): DrawNode | undefined {
  const entry = atlas_entry(figure.razmetka, picture);
  const atlas = image_obj[figure.filename]?.image;
  if (!entry || !atlas || entry[mqc.xs] <= 0) return undefined;
  const [width, height] = [entry[mqc.xs], entry[mqc.ys]];
  const cut = { crop: { x: entry[mqc.x], y: entry[mqc.y], width, height }, width, height };
  const node = My_Image({ image: atlas, ...cut });
  Make_addChild(figure.unit, node);
  figure.images[picture] = node;
  if (figure.shadow_layer) {
    const shadow = My_Image({ image: atlas, black: true, ...cut });
    Make_addChild(figure.shadow_layer, shadow);
    figure.shadow_images[picture] = shadow;
  }
  return node;
}
