// Colours of the dark elf, and the light that runs in his steel.
import { type Pen, stroke } from '../../tools/strokes.ts';

export const PLUM = '#a4236a';
export const NIGHT = '#42356a';
export const VIOLET_STEEL = '#6c5c9a';
export const SILVER = '#c2c8de';
export const DARK = '#2c1f3c';
export const SKIN = '#9d8fc0';
export const HAIR = '#e6e4f0';
export const GLOW = '#ff6ad4';
export const GLOVE = { colour: '#4e3e66' };

export const PINK_LIP = { width: 1, opacity: 0.4, colour: '#ff9ad8' };
export const COOL_LIP = { width: 0.9, opacity: 0.4, colour: '#c8c0f0' };

/** Draws a line of light in steel or cloth. */
export function glowing(pen: Pen, line: string, width: number) {
  stroke(pen, line, width * 2.6, '#c0188c', 0.5, [0.5, 0.3]);
  stroke(pen, line, width, GLOW, 1, [0.7, 0.2]);
  stroke(pen, line, width * 0.4, '#fff0fc', 0.9, [0.6, 0.2]);
}
