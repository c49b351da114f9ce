// When things are seen: a sound begins with a frame of the figure or the spell that plays it.

/** Seconds between two frames at speed 6, which the battles of the tutorial and of the site have. */
export const FRAME = 0.02;

/** When a frame is seen, for a sound that begins with the first one. */
export const on_frame = (number: number): number => (number - 1) * FRAME;
