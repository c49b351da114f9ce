// Abilities that are aimed like a blow: the pointer selects the side from which the stack uses them.

/** The cursor of each ability; 0 where it keeps the cursor and the sword of a plain attack. */
const cursors: Record<string, number> = {
  layhands: 6,
  orderofchief: 6,
  harmtouch: 6,
  feralcharge: 8,
  unstoppablecharge: 8,
  allaroundslash: 8,
  slam: 8,
  mightyslam: 8,
  leap: 8,
  leap6: 8,
  incinerate: 8,
  hailstorm: 0,
  harpoonstrike: 0,
};

export const is_strike_mode = (mode: string): boolean => Object.hasOwn(cursors, mode);

export const strike_mode_cursor = (mode: string): number => (is_strike_mode(mode) ? cursors[mode] : 0);

/** Returns true for the two abilities that are aimed at friends. */
export const aims_at_friends = (mode: string): boolean => mode === 'layhands' || mode === 'orderofchief';
