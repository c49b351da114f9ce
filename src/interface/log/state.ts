import { hold_state } from '../../battle/state.ts';

/** A line of the log, an important line, then chat lines: to all, of an ally, of a guest, the player's own. */
export type LineType = -1 | 0 | 1 | 2 | 3 | 4;

export interface StoredLine {
  text: string;
  type: LineType;
  channel?: 0 | 1; // of the chat
}

/** What was said and reported, battle after battle. */
export const log = hold_state({
  page: () => ({
    log_lines: [] as string[], // each with its line end
    full_chat: [] as StoredLine[], // lines of log and chat in the order of their arrival
    showed_panel: false, // the short log has had text
  }),
});
