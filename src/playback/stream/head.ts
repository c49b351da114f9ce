// Takes text off the head of the turn-command stream, and puts records there.
import { battle } from '../../battle/state.ts';

/**
 * Put before a record, these make it wait until the field has been quiet once more. Their amount is 0, so they change
 * no counter.
 */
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
