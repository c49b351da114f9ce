// The turn record that sends a single object again. Playback goes on when the object's files have loaded.
import { battle } from '../../battle/state.ts';
import { procceed_data } from '../../battle_objects/object_block.ts';
import type { TurnRecord } from '../stream/turn_record.ts';

export function renew_object({ text }: TurnRecord): void {
  battle.completed = false;
  battle.initialized = false;
  procceed_data(`${text.slice(7)};`, 1, true);
}
