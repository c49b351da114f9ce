/*
 * Keeps the colours and two ready styles that the painters of the head and the limbs share. They
 * spread skin or copper into a style and then override single fields, so a field named after the
 * spread wins.
 */
import type { PieceStyle } from '../../tools/piece.ts';
import type { Hair } from '../shared/dwarf_head.ts';

export const TEAL = '#1b7f8c';
export const COPPER = '#b8622c';
export const GOLD = '#e0b050';
export const LEATHER = '#8a5430';
export const SKIN = '#e0a274';
export const STRAW: Hair = { dark: '#7c4a18', middle: '#dc9a34', light: '#ffe28c' };
export const WORN = { width: 0.9, opacity: 0.35, colour: '#ffd0a0' };
export const PELT = { middle: '#8a7462', tips: '#e0d2ba', roots: '#3c2c2a' };

/**
 * Without as const the material would widen to a plain string and no longer fit a piece's style.
 */
export const skin = { material: 'skin', colour: SKIN } as const;
export const copper = {
  material: 'metal',
  colour: COPPER,
  roundness: 4,
  outline: 1,
  lip: { width: 0.9, opacity: 0.5, colour: '#ffd0a0' },
} satisfies PieceStyle;
