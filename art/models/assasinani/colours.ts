// Colours and surfaces of the dark elven killer.
export const PLUM = '#a02268';
export const NIGHT = '#3d3060';
export const HIDE = '#4b3a5c';
export const SILVER = '#b4bdd4';
export const SKIN = '#a49cd0';
export const GLOW = '#ff6ad4';
export const GLOVE = { colour: '#5a4468' };
/**
 * The hood spreads this and sets its own width of 2.4, so a new width here reaches the cloak and
 * coat tails but not the hood.
 */
export const PINK_LIP = { width: 1, opacity: 0.4, colour: '#ff9ad8' };
export const COOL_LIP = { width: 0.9, opacity: 0.4, colour: '#c8c0f0' };

export const BLADE = {
  material: 'metal',
  colour: SILVER,
  roundness: 6,
  outline: 1.1,
  lip: { width: 0.9, opacity: 0.7 },
  shadow: 0.5,
} as const;
