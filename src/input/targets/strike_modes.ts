// Abilities that are aimed like a blow: they keep the ways of the attack, from the side that the pointer chooses.

/** The cursor of each; 0 where the plain attack's cursor and sword stay. */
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

/** These two are for friends. */
export const aims_at_friends = (mode: string): boolean => mode === 'layhands' || mode === 'orderofchief';
