// Colours of the recruit.

export const BLUE = '#2f5fb4';
/**
 * The near sleeves use this and the far ones BLUE, so the arms stay distinct.
 */
export const CREAM = '#dccba6';
export const CRIMSON = '#a32c34';
export const BRASS = '#dda94a';
export const STEEL = '#8d9bb2';
export const SKIN = '#efb88c';
export const STRAW = '#c08a38';
export const BOOTS = '#74482c';
