// Colours and surfaces of the dark elven warrior.
import type { PieceStyle } from '../../tools/piece.ts';

export const SKIN = '#b3a6e2';
export const BLUSH = '#9440b0';
export const LINE = '#2a1238';
export const HAIR = '#f1eefb';
export const CLOTH = '#b3236f';
export const LEATHER = '#34254f';
export const STEEL = '#aab4d0';
export const BLADE = '#ccd2e6';
export const GLOW = '#ff6ad4';
export const DARK_STEEL = '#4b4476';
export const skin = {
  material: 'skin',
  colour: SKIN,
  outline_colour: LINE,
  grain: 0.02,
} satisfies PieceStyle;

export const hide = {
  material: 'leather',
  colour: LEATHER,
  roundness: 7,
  relief_height: 3,
  lip: { width: 0.9, opacity: 0.45, colour: '#c8a8ff' },
} satisfies PieceStyle;

export const plate = {
  material: 'metal',
  colour: STEEL,
  roundness: 5,
  outline: 1,
  lip: { width: 0.9, opacity: 0.7 },
} satisfies PieceStyle;

/** Thorns grow pale towards their points. */
export const TIPPED: Partial<PieceStyle> = {
  outline: 1.1,
  lip: { width: 0.9, opacity: 0.6, colour: '#ffd0f4' },
};
