// Shows a figure after a change: drawn live while it moves, as a bitmap while it is idle.
import { battle } from '../../battle/state.ts';
import { set_cache } from '../draw/caching.ts';
import { get_visible, set_visible } from '../draw/node_place.ts';
import type { Figure } from './figure.ts';

export function show_obj(figure: Figure): void {
  if (figure.layer.konva_obj) show_obj_konva(figure);
  else show_obj_pixi(figure);
}

function show_obj_konva(figure: Figure): void {
  const { layer, mobject, mvisible, under_layer, under_layer3 } = figure;
  const visible = mvisible && get_visible(layer);
  set_visible(mobject, mvisible);
  set_visible(under_layer3, visible);
  const playing = figure.doing !== '';
  if (!visible || !(playing || !figure.cached || figure.need_cache || figure.need_refresh)) return;
  if (figure.cached) set_cache(under_layer3, false);
  // Filters act on bitmaps only
  const filtered = Boolean(figure.shadowed || figure.underFilter);
  const ratio = playing ? undefined : battle.pixel_ratio_cache;
  if (filtered || figure.filtered) set_cache(under_layer, filtered, ratio);
  figure.filtered = filtered;
  if (!playing) set_cache(under_layer3, true, ratio);
  figure.cached = !playing;
  figure.need_cache = 0;
  figure.need_refresh = 0;
}

/** Returns true when a figure stands on the field or right beside it. Figures further out are not drawn. */
export const in_window = ({ x, y }: Figure) => x > -9 && x < 60 && y > -5 && y < 60;

function show_obj_pixi(figure: Figure): void {
  const { layer, mobject, mvisible, under_layer3 } = figure;
  const playing = figure.doing !== '';
  const visible = mvisible && in_window(figure);
  set_visible(mobject, mvisible);
  set_visible(layer, visible);
  // A hidden figure has no bitmap: it wouldn't be renewed, and the renderer would fail if a label inside it changed
  if (!visible) {
    draw_live(figure);
    return;
  }

  if (playing || figure.active) {
    figure.was_walk ||= playing;
    draw_live(figure);
    figure.need_refresh = 0;
  } else if (!figure.magic_spell && (!figure.cached || figure.need_refresh)) {
    under_layer3.under_shadow = figure.under_shadow;
    set_cache(under_layer3, true);
    figure.cached = true;
    figure.need_refresh = 0;
  }
}

function draw_live(figure: Figure): void {
  if (figure.cached) set_cache(figure.under_layer3, false);
  figure.cached = false;
}
