// What one look of the hover has found.
import type { Cell } from '../../battle/rules/cells.ts';
import type { FieldPlace } from '../../field/geometry.ts';

export interface Pass {
  cell: Cell; // under the pointer
  place: FieldPlace; // the same with its fractions
}

/**
 * What a click would do; 'impossible' is an attack that cannot be, 'spell' casts or uses what is in aim. A case that
 * answers undefined ends the look at once.
 */
export type Result = 'nothing' | 'impossible' | 'strike' | 'shoot' | 'go' | 'spell';
