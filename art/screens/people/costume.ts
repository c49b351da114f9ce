// Colours and materials that heroes of several peoples share.
export const STEEL = '#8d9bb2';
export const LEATHER = '#8a5430';
export const DARK_LEATHER = '#5c3520';
export const FUR = { middle: '#94806c', tips: '#e0d2ba', roots: '#3c2c2a' };
export const DARK_FUR = { middle: '#5c4638', tips: '#a58a6c', roots: '#241a1c' };
