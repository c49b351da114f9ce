import { hold_state } from '../../battle/state.ts';

/**
 * -1 a line of the log, 0 an important line. Chat lines: 2 of an ally, 3 of a guest, 4 the player's own, 1 any other.
 */
export type LineType = -1 | 0 | 1 | 2 | 3 | 4;

export interface StoredLine {
  text: string;
  type: LineType;
  channel?: 0 | 1; // only for chat lines
}

/** The lines of log and chat. They are kept from one battle to the next. */
export const log = hold_state({
  page: () => ({
    log_lines: [] as string[], // each ends with its line end
    full_chat: [] as StoredLine[], // lines of log and chat, in the order of their arrival
    showed_panel: false, // true once the short log has had text
  }),
});
