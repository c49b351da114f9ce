// What a figure is before its files have come: idle, at full size, aiming at nothing.
import type { Figure } from './figure.ts';

type StartValues = Omit<
  Figure,
  // Given by its creator
  | 'name'
  | 'filename'
  | 'container'
  | 'x'
  | 'y'
  // Made with its nodes
  | 'layer'
  | 'under_layer'
  | 'under_layer2'
  | 'under_layer2a'
  | 'under_layer3'
  | 'mobject'
  | 'unit_top'
  | 'unit'
  | 'arrow_layer'
  | 'arrow_under_layer'
  | 'mobject_arrow'
  // Made with its poses
  | 'skeleton'
  | 'razmetka'
  | 'statix_d'
  | 'dynamic'
>;

const start_values = (): StartValues => ({
  obj_index: 0,
  scaling: 1,
  z: 0,
  b_view: 1,
  shadow: false,
  it_unit: false,
  inited_image: false,
  inited: false,
  inited_show: false,
  mvisible: true,
  images: [],
  shadow_images: [],
  drawn: [],
  anim: '',
  statix_len: 0,
  n_data: [],
  hide: [],
  art_w: 0,
  art_a: 0,
  art_i: 0,
  attach_stone: 0,
  doing: '',
  next_doing: '',
  lastdoing: '',
  frame: 0,
  set_frame: 0,
  back_frame: 0,
  skip_frame: 0,
  walkspeed: 1000,
  was_free: 0,
  stage: 0,
  variants: {},
  at: 0,
  setInvis: 0,
  cur_frame_need: 0,
  ddx: 0,
  ddy: 0,
  fx: 0,
  fy: 0,
  bb: 0,
  attacker: 0,
  cast_start: 0,
  was_active: false,
  arrow_fly: false,
  need_cache: 0,
  need_refresh: 0,
  cached: false,
  was_walk: false,
  size_scale: 1,
  _x: 0,
  _y: 0,
  shoot_x: 0,
  shoot_y: 0,
  shoot_x2: 0,
  shoot_y2: 0,
  shoot_x3: 0,
  shoot_y3: 0,
  shoot_def: 0,
  skip_delta: 0,
  was_z_change: false,
  chain_shot_start: false,
  chain_x: 0,
  chain_y: 0,
  flight: { arrow_lines: [], link: 0 },
});

/** Fills in what the creator of a figure left out. */
export const complete_figure = (figure: Figure): void =>
  void Object.assign(figure, { ...start_values(), ...figure });
