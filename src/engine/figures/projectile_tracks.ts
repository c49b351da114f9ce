// Makes parts of a figure, such as an arrow or the body of a diver, fly along their tracks to the target of a shot.
import { operations } from '../../battle/operations.ts';
import { battle } from '../../battle/state.ts';
import { get_scaleX, get_scaleY } from '../draw/node_place.ts';
import { MatrixTransform } from '../renderers/matrix_transform.ts';
import type { ProjectileTrack } from '../resources/animation_data.ts';
import { draw_beam } from './beams.ts';
import type { Figure, PartState } from './figure.ts';

const place = new MatrixTransform();

/**
 * Moves a part to its place on the track in the current frame. It changes `own`, the part's place in its parent, and
 * `under`, the parent's accumulated transform. The start of a flight is stored in the track, because it is the same for
 * every figure of the model.
 */
export function fly_part(
  figure: Figure,
  track: ProjectileTrack,
  state: PartState,
  under: MatrixTransform,
  own: MatrixTransform,
): void {
  const { frame } = figure;
  if (frame < track.start_frame || frame > track.fin_frame) {
    if (frame === track.fin_frame + 1 && figure.was_z_change) end_body_flight(figure);
    return;
  }
  figure.arrow_fly = true;
  const to_target = track.type === 1;
  if (to_target && frame <= (track.att_frame || track.fin_frame)) figure.skip_frame = figure.skip_delta;
  if (to_target && frame === track.start_frame) {
    track.x1 = under.tx + own.tx;
    track.y1 = under.ty + own.ty;
    track.start_x = own.tx;
    track.start_y = own.ty;
  }
  if (track.type === 0 && track.start_x === track.fin_x) {
    track.start_x = 0;
    track.start_y = 0;
  }

  const { name } = figure.statix_d.parts[track.link];
  const [shot_x, shot_y] = shot_of_part(figure, name);
  if (track.type === 2) {
    if (frame === track.start_frame)
      draw_beam(figure, track, shot_x, shot_y, place.copy(under).multiply(own));
    return;
  }

  // The target in the part's own space, y downward
  const x = shot_x / (((state._xscale / 100) * get_scaleX(figure.mobject)) / (track.tscale_x || 1));
  const y = -shot_y / (((state._yscale / 100) * get_scaleY(figure.mobject)) / (track.tscale_y || 1));
  const now = (own.tx - track.start_x) / (track.fin_x - track.start_x);
  const chained = figure.chain_shot_start;

  if (track.type === 0) {
    own.tx *= x / track.fin_x;
    own.ty *= y / track.fin_y;
    under.tx = 0;
    under.ty = 0;
  } else if (chained) {
    own.tx = figure.chain_x + (x - figure.chain_x) * now;
    own.ty = figure.chain_y + (y - figure.chain_y) * now;
    under.tx = 0;
    under.ty = 0;
  } else {
    const from_x = track.start_x * (1 - now);
    own.tx = from_x + ((own.tx - from_x) * x) / track.fin_x;
    own.ty += (y - track.fin_y) * now;
    under.tx *= 1 - now;
    under.ty *= 1 - now;
  }

  if (figure.shoot_def > 0 && (name === 'body' || name === 'telo')) fly_body(figure, own, now);
  if (track.fix_angle === 1) {
    const from_x = chained ? figure.chain_x : (track.x1 ?? 0);
    const from_y = chained ? figure.chain_y : (track.y1 ?? 0);
    own.rotate(flight_angle(track, x - from_x, y - from_y, chained ? x - figure.chain_x : shot_x));
  }
  state.no_shadow = 1;
  if (figure.traits?.chainshot && frame === track.att_frame - 1 && name === 'arrow') {
    figure.flight.chain_hit = { track, x: own.tx, y: own.ty };
  }
}

/** Returns the shot that a part follows. In a shot at several targets the second and third arrow have their own. */
function shot_of_part(figure: Figure, name: string): [x: number, y: number] {
  if (figure.doing === 'multishoot') {
    if (name === 'arrow1') return [figure.shoot_x3, figure.shoot_y3];
    if (name === 'arrow2') return [figure.shoot_x2, figure.shoot_y2];
  }
  return [figure.shoot_x, figure.shoot_y];
}

/**
 * Returns the angle (radians) that turns a part along its flight (x, y). `across` is the shot's way to the side, below
 * 0 to the left.
 */
function flight_angle({ angle_a = 0, angle_b = 0 }: ProjectileTrack, x: number, y: number, across: number) {
  const to_left = across < 0;
  const flight = Math.atan2(to_left ? y : -y, x);
  const angle = (angle_a * Math.PI) / 2 + flight * angle_b;
  if (!to_left) return angle;
  return angle_a === 0 && angle_b === -1 ? -angle : -(Math.PI + angle);
}

/** Gives a body that flies at its target the target's depth, and step by step the size that figures have there. */
function fly_body(figure: Figure, own: MatrixTransform, now: number): void {
  const target = battle.obj[figure.shoot_def];
  if (!target) return;
  if (!figure.was_z_change) {
    figure.was_z_change = true;
    figure.z = target.z + 3;
    battle.need_sort = true;
  }
  const here = operations.getxa(figure.x, figure.y).p;
  const there = operations.getxa(target.x, target.y).p;
  const size = 1 + (there / here - 1) * now;
  own.scale(size, size);
  own.tx /= size;
  own.ty /= size;
}

function end_body_flight(figure: Figure): void {
  figure.was_z_change = false;
  figure.z = operations.get_obj_z(figure, figure.y);
  battle.need_sort = true;
}
