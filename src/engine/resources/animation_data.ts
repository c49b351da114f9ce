// The four tables that are filled from the models' data files, keyed by model, and the types of their entries.

export interface SkeletonPart {
  name: string;
  parent: number;
  parent2?: number;
  a: number;
  b: number;
  c: number;
  d: number;
  tx: number;
  ty: number;
  sdx: number; // top-left corner of the part's own picture
  sdy: number;
  bxscale: number; // percent
  byscale: number;
  _visible: number;
  _alpha: number;
  curframe?: number;
}

export interface Skeleton {
  [part: number]: SkeletonPart;
  c_length: number;
  depths: number[];
  nano_arts: Partial<Record<'w' | 'a' | 'i', number[][]>> | [0];
  walkspeed: number;
  obj_scale: number;
  weapontip?: number;
  arrowtip?: number;
  // Terrains only
  numstones?: number;
  f_shadowcolor?: number;
  f_shadowalpha?: number;
  f_shadowblur?: number;
  f_lcolor?: number;
  f_lalpha?: number;
  horseSound?: string;
  stepSound?: string;
}

/** The path of a flying part or a beam from the figure to its target. */
export interface ProjectileTrack {
  link: number;
  type: 0 | 1 | 2;
  start_frame: number;
  fin_frame: number;
  att_frame: number;
  start_x: number;
  start_y: number;
  fin_x: number;
  fin_y: number;
  x1?: number; // where the flight began; set in its first frame
  y1?: number;
  scale_x?: number;
  scale_y?: number;
  tscale_x?: number;
  tscale_y?: number;
  fix_angle?: number;
  angle_a?: number;
  angle_b?: number;
  lthikness?: number;
  lstyle?: number[];
  bFill?: number[];
  bGFill?: [string, number[]];
  molnia?: number;
}

export type FrameHeader = [count: number, depths?: 0 | number[], speed?: number, tracks?: ProjectileTrack[]];

/** One frame: entry 0 is its header, the other entries are the parts that change, the named fields are its events. */
export interface Frame {
  [entry: number]: FrameHeader | number[];
  sound?: string;
  sound_vol?: number;
  sound_back?: number;
  attacker?: number;
  waiting_start?: number;
  goto?: number;
  swalk?: number;
}

export type Sequence = [0, ...Frame[]];

/** [count, entries ...]. An entry is [x, y, sdx, sdy, mxscale, myscale, scale, xs, ys, anim_scale]. */
export type AtlasMarkup = (number | number[])[];

type ByModel<T> = Record<string, T | undefined>;
const by_model = <T>(): ByModel<T> => Object.create(null);

export const statix: ByModel<Skeleton> = by_model();
export const anim: ByModel<Record<string, Sequence | undefined>> = by_model();
export const razmetka: ByModel<AtlasMarkup> = by_model();
export const sounds: ByModel<(string | 0)[] | 0> = by_model();
