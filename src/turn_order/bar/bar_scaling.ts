// The factors by which parts of the initiative bar are sized.
import { battle } from '../../battle/state.ts';

/** Returns the stage's scaling. Values close to 1 and 0.75, at which the pictures are drawn, count as exactly these. */
export function get_atb_scaling(stage_scaling: number): number {
  if (stage_scaling >= 0.985 && stage_scaling <= 1.004) return 1;
  if (stage_scaling >= 0.706 && stage_scaling <= 0.76) return 0.75;
  return stage_scaling;
}

/** How thick the frames of the portraits are drawn. */
export function get_stroke_mult(): number {
  const ratio = Math.min(2, battle.myPixelRatio);
  return Math.max(0.5, (Math.round(2 / ratio) / 2) * ratio);
}
