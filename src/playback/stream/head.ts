// The head of the turn-command stream: what stands there, and what is put before it.
import { battle } from '../../battle/state.ts';

/** Put before a record, it makes that record wait until the field has been quiet once more. It names no real object. */
export const barrier = { after_a_move: 'i0010000', after_damage: 'i0-10000' };

export const is_barrier = (text: string): boolean => Object.values(barrier).includes(text);

export const put_first = (record: string): void => {
  battle.command = record + battle.command;
};

/** Takes the first characters off the stream. */
export function take_text(length: number): string {
  const text = battle.command.slice(0, length);
  battle.command = battle.command.slice(length);
  return text;
}
