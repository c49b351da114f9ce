// Converts frames to times: a sound begins with a frame of the figure or the spell that plays it.

/** Seconds between two frames at speed 6, the speed of battles in the tutorial and on the site. */
export const FRAME = 0.02;

/** Returns the time at which a frame is seen, in seconds, for a sound that begins with frame 1. */
export const on_frame = (number: number): number => (number - 1) * FRAME;
