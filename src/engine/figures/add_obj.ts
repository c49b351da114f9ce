// Makes the animated figure of a battle object or a spell sprite: nodes at once, the pose when its files have loaded.
import { operations } from '../../battle/operations.ts';
import { failure_text, my_alert } from '../../battle/page/error_reports.ts';
import { effect_value } from '../../battle/rules/effect_value.ts';
import { battle } from '../../battle/state.ts';
import type { DrawNode } from '../draw/draw_node.ts';
import { razmetka, type Skeleton, statix } from '../resources/animation_data.ts';
import type { ResourceOwner } from '../resources/resource_owner.ts';
import { new_part_states } from './compose_pose.ts';
import { def_pos } from './def_pos.ts';
import type { Figure } from './figure.ts';
import { files_loaded, type ModelFiles, request_files } from './figure_files.ts';
import { make_nodes } from './figure_nodes.ts';
import { complete_figure } from './new_figure.ts';
import { copy_pose } from './pose.ts';
import { art_parts, rest_pose, stone_skeleton } from './rest_pose.ts';
import { set_data } from './set_data.ts';
import { set_statix } from './set_statix.ts';
import { UNSEEN, unseen_skeleton } from './unseen_model.ts';

export interface NewFigure extends ModelFiles {
  name: string;
  shadow: boolean;
  layer: DrawNode; // the stage's layer for the figure
  /**
   * Called when the figure stands in its rest pose, which is at once if its files have loaded already. It is called
   * again if a missing model arrives after all.
   */
  callback?: () => void;
}

export function add_obj(figure: Figure, wanted: NewFigure): void {
  try {
    complete_figure(figure);
    figure.name = wanted.name;
    figure.filename = wanted.model;
    figure.shadow = wanted.shadow;
    figure.callback_function = wanted.callback;
    make_nodes(figure, wanted.layer);
    init_this_obj(figure); // if its model has already loaded for another figure, it doesn't wait for the portrait
    figure.it_unit = !wanted.not_unit;
    request_files(owner_of(figure), wanted);
    operations.check_initialized();
  } catch (failure) {
    my_alert(failure_text(failure));
  }
}

const owner_of = (figure: Figure): ResourceOwner => ({
  init_this_obj: () => {
    const stood_there = figure.inited_show && !figure.removed;
    init_this_obj(figure);
    if (stood_there) operations.showatb?.(); // its portrait has come late, and the initiative bar lacks it
  },
  do_without: () => {
    figure.no_visual = true;
    init_this_obj(figure);
  },
  holds_battle_up: () => !(figure.removed || figure.inited || figure.magic_spell),
});

/** Builds the figure once everything it needs has loaded or can't be had, and again if a missing model arrives late. */
export function init_this_obj(figure: Figure): void {
  const { filename, no_visual } = figure;
  const has_model = files_loaded(filename, figure.it_unit && !no_visual);
  const is_built = figure.inited && !(has_model && figure.skeleton === unseen_skeleton);
  const can_build = has_model || (no_visual && !figure.magic_spell);
  if (figure.removed || is_built || !can_build) return;
  const was_unseen = figure.inited;
  figure.inited = true;
  try {
    init_obj_image(figure, has_model ? statix[filename]! : unseen_skeleton);
    set_statix(figure, figure.statix_d);
    if (was_unseen) appear(figure);
    // A stack that was created dead, or died while it couldn't be seen, already lies on the ground
    if (figure.doing === 'die') def_pos(figure);
    else set_data(figure);
    figure.callback_function?.();
  } catch (failure) {
    my_alert(`${figure.filename} ${failure_text(failure)}`);
  }
}

function appear(figure: Figure): void {
  if (!figure.magic_spell && figure.nownumber <= 0) figure.doing = 'die';
  figure.need_cache = 1;
  figure.need_refresh = 1;
  operations.set_pole_pos(figure, figure.x, figure.y); // the model that has arrived has a scale of its own
}

/** Builds the rest pose, with the parts that the figure's armament shows. */
function init_obj_image(figure: Figure, model: Skeleton): void {
  const { filename } = figure;
  if (!model.numstones) figure.attach_stone = 0;
  figure.skeleton = model;
  figure.razmetka = razmetka[filename] ?? [0];
  figure.anim = model === unseen_skeleton ? UNSEEN : filename;
  if (figure.attach_stone && model !== unseen_skeleton) make_stone(figure, model);
  const all = effect_value(figure, 'meg') === undefined ? undefined : 2;
  figure.art_w = all ?? effect_value(figure, 'naa') ?? 0;
  figure.art_a = all ?? effect_value(figure, 'nad') ?? 0;
  figure.art_i = all ?? effect_value(figure, 'nai') ?? 0;
  figure.hide = art_parts(figure.skeleton, { w: figure.art_w, a: figure.art_a, i: figure.art_i });
  figure.statix_d = rest_pose(figure.skeleton);
  figure.statix_len = figure.statix_d.c_length;
  figure.dynamic = copy_pose(figure.statix_d);
  figure.n_data = new_part_states(figure.statix_d);
  figure.frame = 0;
  figure.lastdoing = '';
  figure.walkspeed = 1000;
  figure.inited_image = true;
}

/** Turns the figure into a stone, which is a small part of its terrain and shows one of the terrain's pictures. */
function make_stone(figure: Figure, terrain: Skeleton): void {
  figure.skeleton = stone_skeleton(terrain, figure.attach_stone, battle.sub_scale);
  const picture = figure.skeleton[3].curframe!;
  figure.razmetka = figure.razmetka.map((entry, index) => (index === picture ? entry : 0));
  figure.anim = '';
}
