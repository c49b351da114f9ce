// Colours of the demon, and the embers under his skin.
import { type Pen, stroke } from '../../tools/strokes.ts';
import type { HornStyle } from '../shared/claws.ts';

/**
 * Holds the demon's palette for his other parts to share, and a helper that paints glowing cracks
 * from the same pen they draw with.
 */
export const RED = '#cc4430';
export const WING = '#8c2030';
export const LEATHER = '#40282e';
export const IRON = '#6a5a66';
export const STEEL = '#a9a4b4';
export const BRONZE = '#c4843c';
export const HORN: HornStyle = { colour: '#5a4640', root: '#2c1c20', tip: '#c0a088', rings: 9 };
export const CLAW: HornStyle = { colour: '#3c2a2c', root: '#241418', tip: '#8a6a60' };
export const HAIR = '#34202a';
export const LINE = 2.5;
export const WARM_LIP = { width: 0.9, opacity: 0.4, colour: '#ffb080' };

/** Draws fire in the cracks of his skin. */
export function embers(pen: Pen, lines: readonly string[], width = 1.5) {
  // Each pass finishes all the lines before the next begins, so a dark edge can't cover a bright
  // core where cracks meet. At width 1.5 the strokes are 5.1, 2.4 and 1.2 wide.
  for (const line of lines) stroke(pen, line, width * 3.4, '#7a0c10', 0.6);
  for (const line of lines) stroke(pen, line, width * 1.6, '#ff8a1c', 1, [0.4, 0]);
  for (const line of lines) stroke(pen, line, width * 0.8, '#fff0b0', 1, [0.4, 0]);
}
