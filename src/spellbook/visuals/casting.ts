// Describes a cast for the pictures of spells.
import type { Cell } from '../../battle/rules/cells.ts';

export interface Casting {
  spell: string; // name of its picture
  caster: number; // the object whose damage waits for the picture; 0 for none
  target: number; // 0 for a spell aimed at a cell
  to: Cell; // where it strikes
  leads_to?: Cell; // the goal of a teleport
  stage?: number; // of a flame wave, from 1 on
}

/** The track that a spell's picture plays. */
export const spell_track = 'magic';
