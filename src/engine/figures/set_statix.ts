// Composes a pose of a figure that may be shooting: parts fly to the target, beams and chain lightning are drawn.
import { anim } from '../resources/animation_data.ts';
import { draw_chain, follow_part } from './beams.ts';
import { fire_next_chain_shot } from './chain_shot.ts';
import { compose_pose, type Steering } from './compose_pose.ts';
import type { Figure, PoseTable } from './figure.ts';
import { header_of } from './frames.ts';
import { fly_part } from './projectile_tracks.ts';

/**
 * Looks up the tracks of the current sequence, composes the pose with them, and then acts on what
 * the flying parts left behind in flight and set_frame.
 */
export function set_statix(figure: Figure, pose: PoseTable): void {
  const { flight } = figure;
  const first_frame = figure.doing ? anim[figure.anim]?.[figure.doing]?.[1] : undefined;
  flight.tracks = first_frame && header_of(first_frame)?.[3];
  // Cleared before composing, because fly_part sets it again to skip_delta for as long as a part
  // is on its way to the target.
  if (flight.tracks) figure.skip_frame = 0;
  const steered = flight.tracks || (first_frame && figure.draw_chain);
  // One steering function per figure is enough, since it reads flight.tracks anew on each call.
  if (steered) flight.steer ??= steering_of(figure);

  const steer = steered ? flight.steer : undefined;
  compose_pose(figure.n_data, figure.statix_d, pose, figure.razmetka, figure.hide, steer);
  if (flight.link) follow_part(figure);
  // Has to follow compose_pose, during which fly_part records the hit.
  if (flight.chain_hit) fire_next_chain_shot(figure);
  // The jump waits until the current frame is composed; 0 means that there is none.
  if (figure.set_frame) {
    figure.frame = figure.set_frame;
    figure.set_frame = 0;
  }
}

const steering_of =
  (figure: Figure): Steering =>
  (part, state, under, own) => {
    const { parts } = figure.statix_d;
    const { name, parent } = parts[part];
    if (figure.draw_chain && name === 'light' && parts[parent].name === 'all')
      draw_chain(figure, part, under);
    const { tracks } = figure.flight;
    if (!tracks) return;
    // Set before the tracks run, so that fly_part can still raise it to 1 for the part that flies
    // itself.
    state.no_shadow = figure.n_data[parent].no_shadow; // parts that hang on a flying part fly with it
    for (const track of tracks) if (track.link === part) fly_part(figure, track, state, under, own);
  };
