// Colours and build of the castle's bowman.

export const BLUE = '#2f62bd';
export const RED = '#b02a32';
export const CREAM = '#e2d3b2';
export const BOOTS = '#6b4028';
export const GLOVE = { colour: '#7a4a2c' };

/** Makes the body a little slimmer and shorter, to suit his small head. */
export const BUILD = [0.91, 0, 0, 0.965, 0, 0] as const;
export const GOLD = '#dda94a';
export const LEATHER = '#8a5430';
export const DARK = '#4a2b1e';
export const STEEL = '#9aa6bb';
