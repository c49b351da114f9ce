import { hold_state } from '../../battle/state.ts';

/** Which lines are shown: 1 all, 2 all but those of guests, 3 those of allies and the player's own, 4 only his own. */
export type ChatFilter = 1 | 2 | 3 | 4;

export const chat = hold_state({
  page: () => ({
    filter: 1 as ChatFilter,
    to_allies: false, // the player's lines go to allies only
    unread: 0, // lines that came while the panel was closed
  }),
  reset: () => ({
    chat_opened: 0, // 1 while the panel is open
    no_chat: false,
    waiting: [] as string[], // the player's lines that haven't reached the server yet
    is_sending: false, // the first of them is on its way
    has_arrived: false, // the server has returned it, while the answer to it is still out
    given_back: [] as string[], // the lines that the input field got back after a failure
  }),
  battle: () => ({
    next: [0, 0], // for each channel, the number of the first message that has not been shown
  }),
});
