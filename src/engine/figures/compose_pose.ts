// Composes a pose: works out from each part's place in its parent which picture is drawn, where, and how visible it is.
import { MatrixTransform } from '../renderers/matrix_transform.ts';
import type { AtlasMarkup } from '../resources/animation_data.ts';
import type { PartState, PoseTable, RestPose } from './figure.ts';

/** Positions in an atlas entry. */
export const mqc = {
  x: 0,
  y: 1,
  sdx: 2,
  sdy: 3,
  mxscale: 4,
  myscale: 5,
  scale: 6,
  xs: 7,
  ys: 8,
  anim_scale: 9,
};

export const atlas_entry = (markup: AtlasMarkup, picture: number) =>
  (markup[picture] || undefined) as number[] | undefined;

export function new_part_states(rest: RestPose): PartState[] {
  const states: PartState[] = [];
  for (let part = 1; part <= rest.c_length; part++) {
    states[part] = {
      curframe: 0,
      _visible: 0,
      _alpha: 100,
      _xscale: 100,
      _yscale: 100,
      matrix: new MatrixTransform(),
      matrix2: new MatrixTransform(),
      no_shadow: 0,
    };
  }
  return states;
}

/**
 * Steers a part on its way to a target. It may change `own`, the part's place in its parent, and `under`, the parent's
 * accumulated transform. Both are copies.
 */
export type Steering = (part: number, state: PartState, under: MatrixTransform, own: MatrixTransform) => void;

const under = new MatrixTransform();
const own = new MatrixTransform();

/**
 * Writes the composed pose into `states`, which are kept and reused. `hide` forces parts to be visible (1) or not (0).
 * Parents must come before their children in the pose's depth order.
 */
export function compose_pose(
  states: PartState[],
  rest: RestPose,
  pose: PoseTable,
  markup: AtlasMarkup,
  hide: (0 | 1 | undefined)[],
  steer?: Steering,
): void {
  for (let position = 1; position <= rest.c_length; position++) {
    const part = pose.depths[position];
    const now = pose.parts[part];
    if (!now) continue;
    const at_rest = rest.parts[part];
    const state = states[part];
    const parent = at_rest.parent > 0 ? states[at_rest.parent] : undefined;

    let visible = hide[part] ?? now._visible;
    let alpha = now._alpha;
    let x_percent = 100;
    let y_percent = 100;
    if (parent) {
      x_percent = parent._xscale;
      y_percent = parent._yscale;
      alpha *= parent._alpha / 100;
      if (!parent._visible || parent.curframe > 0) visible = 0;
    }

    const entry = now.curframe > 0 ? atlas_entry(markup, now.curframe) : undefined;
    let { sdx, sdy } = at_rest;
    let factor = 1;
    if (entry?.[mqc.mxscale]) {
      x_percent = entry[mqc.mxscale];
      y_percent = entry[mqc.myscale];
    } else {
      x_percent *= at_rest._xscale / 100;
      y_percent *= at_rest._yscale / 100;
    }
    if (entry) {
      factor = entry[mqc.anim_scale] || 1;
      sdx = entry[mqc.sdx] * factor;
      sdy = entry[mqc.sdy] * factor;
    }

    state.curframe = now.curframe;
    state._visible = visible;
    state._alpha = alpha;
    state._xscale = x_percent;
    state._yscale = y_percent;
    state.no_shadow = 0;

    if (!parent) {
      state.matrix.copy(now.matrix);
    } else if (steer) {
      under.copy(parent.matrix);
      own.copy(now.matrix);
      steer(part, state, under, own);
      state.matrix.copy(under).multiply(own);
    } else {
      state.matrix.copy(parent.matrix).multiply(now.matrix);
    }

    // The picture is drawn at its stored size, so its offset is in the picture's own pixels
    state.matrix2
      .copy(state.matrix)
      .scale(100 / (x_percent * factor), 100 / (y_percent * factor))
      .translate(sdx, sdy);
  }
}
