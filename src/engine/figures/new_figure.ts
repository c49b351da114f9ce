// The values that a figure has until its files have loaded: it is idle, at full size, and aims at nothing.
import type { DrawNode } from '../draw/draw_node.ts';
import type { Figure, Flight, PartState } from './figure.ts';

const start_values = () => ({
  obj_index: 0, // number of the battle object; 0 for spell sprites
  scaling: 1,
  z: 0,
  b_view: 1, // the facing last drawn, 1 or -1

  shadow: false,
  it_unit: false, // has a portrait
  inited_image: false, // the rest pose is built
  inited: false,
  inited_show: false, // placed and shown for the first time
  mvisible: true, // false hides it
  removed: false, // it has left the stage; files that arrive now are ignored

  // Nodes of its pictures
  images: [] as (DrawNode | undefined)[], // by atlas entry
  drawn: [] as number[], // by part: the picture that was drawn last

  // Poses
  anim: '', // key of the frame tracks; '' for a terrain stone
  statix_len: 0,
  n_data: [] as PartState[],
  hide: [] as (0 | 1 | undefined)[], // forced visibility of the parts that armament chooses
  art_w: 0, // armament levels 0 to 2: weapon, armour, initiative
  art_a: 0,
  art_i: 0,
  attach_stone: 0,

  // What is playing
  doing: '', // sequence; '' when idle
  next_doing: '',
  lastdoing: '',
  frame: 0,
  set_frame: 0, // frame to jump to after composing
  back_frame: 0 as 0 | 1, // 1 while it plays backward
  skip_frame: 0, // extra frames per tick while a short shot flies
  walkspeed: 1000, // ticks per cell
  was_free: 0 as 0 | 1, // 1 for an idle sequence that the frame loop has started
  stage: 0, // 2 once a walk has reached mid-stride
  variants: {} as Record<string, number>, // by sequence: which of its two variants, 1 or 2, played last

  // Set from outside before a sequence starts
  at: 0, // 1 makes a paw strike play 'attack2'
  setInvis: 0, // strength of the shimmer of invisibility
  cur_frame_need: 0, // length of the fade 'hide', in frames
  ddx: 0, // a leap's destination, 0 for none
  ddy: 0,
  fx: 0, // a leap's start
  fy: 0,
  bb: 0, // facing during the leap

  // Events that other code reads on the next tick
  attacker: 0 as number | boolean, // the blow lands now
  cast_start: 0, // the spell begins now
  was_active: false, // a sequence has ended
  arrow_fly: false,

  // Drawing
  need_cache: 0,
  need_refresh: 0,
  cached: false, // drawn as a bitmap
  was_walk: false,
  size_scale: 1,
  _x: 0,
  _y: 0,

  // Shots: vectors in screen pixels with y upward
  shoot_x: 0,
  shoot_y: 0,
  shoot_x2: 0,
  shoot_y2: 0,
  shoot_x3: 0,
  shoot_y3: 0,
  shoot_def: 0,
  skip_delta: 0,
  was_z_change: false, // the flying body has taken its target's depth
  chain_shot_start: false, // the arrow flies on from the place where it hit
  chain_x: 0,
  chain_y: 0,
  flight: { arrow_lines: [], link: 0 } as Flight,
});

export type FigureValues = ReturnType<typeof start_values>;

/** Fills in the values that the creator of a figure has left out. */
export const complete_figure = (figure: Figure): void =>
  void Object.assign(figure, { ...start_values(), ...figure });
