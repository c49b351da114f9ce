// Colours of the dune raider: indigo against mustard green, with red only on sash, feathers and bindings.

export const BRASS = '#dda94a';
export const SKIN = '#a9a03c';
export const INDIGO = '#2c4a9c';
export const LINEN = '#e0cba0';
export const RED = '#b8402c';
export const LEATHER = '#7c4a28';
export const HORN = '#e6d8b0';
export const LINE = 2.4;
export const WORN = { width: 0.8, opacity: 0.4, colour: '#ffd0a0' };
