// An arrow that flies on from target to target. Each hit fires the next shot from the place where the arrow is.
import { operations } from '../../battle/operations.ts';
import { battle } from '../../battle/state.ts';
import type { Figure } from './figure.ts';
import { setshoot } from './shots.ts';

const RECORD_LENGTH = 19; // of a chain shot in the turn commands: "Schs", shooter, target, ...

/** Called when the arrow hits. The turn commands say whether it flies on, and to which target. */
export function fire_next_chain_shot(figure: Figure): void {
  const { track, x, y } = figure.flight.chain_hit!;
  figure.flight.chain_hit = undefined;
  const target_number = battle.command.startsWith('Schs') ? Number(battle.command.slice(7, 10)) : 0;
  const target = battle.obj[target_number];
  figure.chain_shot_start = target !== undefined;
  if (!target) return;

  const half = target.big ? 0.5 : 0;
  const from = operations.getxa(figure.x, figure.y);
  const to = operations.getxa(target.x + half, target.y + half);
  setshoot(figure, to.xc - from.xc, from.yc - to.yc, target_number);
  figure.chain_x = x;
  figure.chain_y = y;
  battle.command = battle.command.slice(RECORD_LENGTH);
  figure.set_frame = track.start_frame;
  // Release the blow on the target that the arrow has just reached
  figure.attacker = true;
  operations.doComs?.();
  figure.attacker = false;
}
