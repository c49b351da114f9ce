// Remembers when something last arrived over the network. This distinguishes a file that the game's host lacks from a
// lost connection.

let last_arrival = 0;

export const note_arrival = () => {
  last_arrival = Date.now();
};

export const has_come_since = (time: number): boolean => last_arrival >= time;
