// What one look of the hover has found.
import type { Cell } from '../../battle/rules/cells.ts';
import type { FieldPlace } from '../../field/geometry.ts';

export interface Pass {
  cell: Cell; // under the pointer
  place: FieldPlace; // the pointer's place within the cells, with fractions
}

/**
 * What a click would do. 'impossible' is an attack that can't be made; 'spell' uses the spell or ability that is being
 * aimed. A case that returns undefined ends the look at once.
 */
export type Result = 'nothing' | 'impossible' | 'strike' | 'shoot' | 'go' | 'spell';
