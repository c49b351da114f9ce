// What one look of the hover has found.
import type { Cell } from '../../battle/rules/cells.ts';
import type { FieldPlace } from '../../field/geometry.ts';

export interface Pass {
  cell: Cell; // under the pointer
  place: FieldPlace; // the same with its fractions
}

/**
 * What a click would do: 0 nothing, 250 go, 210 strike, 210.5 shoot, 200 an attack that is impossible,
 * 'spell' cast or use what is in aim. A case that answers undefined ends the look at once.
 */
export type Result = 0 | 200 | 210 | 210.5 | 250 | 'spell';
