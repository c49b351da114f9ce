// Colours of the peasant: all faded except those of hat, kerchief and turnips.
export const SKIN = '#d9935f';
export const SHIRT = '#5f7fb6';
export const HIDE = '#b3733c';
export const BREECHES = '#747048';
export const STRAW = '#dcae48';
export const CRIMSON = '#b02730';
export const GREY = '#b9b2a8';
