// The turn record that brings a single object anew. Playback goes on when the object's files are there.
import { battle } from '../../battle/state.ts';
import { procceed_data } from '../../battle_objects/object_block.ts';
import { drop } from '../stream/head.ts';
import { record_length } from '../stream/record_length.ts';

export function renew_object(): boolean {
  if (battle.someactive || battle.somedamaged) return false;
  const length = record_length()!;
  const record = battle.command.slice(7, length);
  battle.completed = false;
  battle.initialized = false;
  drop(length);
  procceed_data(`${record};`, 1, true);
  return true;
}
