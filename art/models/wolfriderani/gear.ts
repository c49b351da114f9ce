// Colours of the wolf rider: green skin, dyed hair, old iron.

export const ORANGE = '#c65a1a';
export const GREEN = '#7fa03c';
export const DARK_GREEN = '#3f5a2c';
export const LEATHER = '#6e4428';
export const IRON = '#8e98a8';
export const BRASS = '#dda94a';
export const FACE_LINE = 2.4;
export const skin = { material: 'skin', colour: GREEN } as const;
