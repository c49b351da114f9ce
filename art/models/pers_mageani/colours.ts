// Colours of the wizard.

export const PURPLE = '#6a3cb4';
export const NIGHT = '#3a478f';
export const WHITE = '#ece6f4';
export const HAIR = '#e9e7ee';
export const GREY = '#b6b3c8';
export const HAIR_LINE = '#85839f';
export const SKIN = '#e6b08a';
export const GLOW = '#8fe0ff';
export const SHOES = '#573582';
/**
 * The gold band of the hat takes 0.7 of this, 1.82, so changing it here alters both widths.
 */
export const LINE = 2.6;
