// When something last came over the network: this tells a file that the game's host lacks from a network that is gone.

let last_arrival = 0;

export const note_arrival = () => {
  last_arrival = Date.now();
};

export const has_come_since = (time: number): boolean => last_arrival >= time;
