// Start zones of battles in which one side stands in the middle of the field, and the other all around it.
import * as type from '../../battle/rules/battle_type_names.ts';
import type { Ground } from './start_zone.ts';
import { any_of, block, outer_ring, without, type Zone } from './zone_shapes.ts';

const survivors_inside = new Set([4, 13]);

export function around_survivors({ btype, army, columns, rows, tactics }: Ground): Zone {
  const is_outside = army % 2 === (survivors_inside.has(btype) ? 1 : 0);
  const middle = Math.floor(columns / 2);
  const above = 4 * Math.round(army / 2);
  if (!is_outside) return block(middle - 1, above + 1, middle + 2, above + 4);
  const ring = outer_ring(columns, rows);
  if (!tactics) return ring;
  return any_of(
    ring,
    block(2, 2, 3, 3),
    block(2, rows - 1, 3, rows),
    block(columns - 1, 2, columns, 3),
    block(columns - 1, rows - 1, columns, rows),
  );
}

/** Caravan battles in which the second side stands outside. In all others it is the first side. */
const guarded_outside = new Set([type._NEWGNCARAVAN, type._GOLD_EVENT, type._CARAVAN_EVENT]);

export function around_caravan(ground: Ground): Zone {
  const { btype, army, columns, rows, tactics } = ground;
  const outside = guarded_outside.has(btype) ? 0 : 1;
  if (army % 2 === outside) return outside_caravan(ground);
  const middle = Math.floor(columns / 2); // the rows, too, are counted from it
  const below = 4 * Math.floor(army / 4);
  const top = middle - 1 + below - (army === 1 + outside ? tactics : 0);
  const bottom = middle + 2 + below + (army === 4 ? tactics : 0) + (columns === rows ? tactics : 0);
  return block(middle - 1 - tactics, top, middle + 2 + tactics, bottom);
}

/** The ring around a caravan. If two armies share it, the first has the upper half and the second the lower one. */
function outside_caravan({ army, armies, columns: xs, rows: ys, tactics: t }: Ground): Zone {
  const is_split = ys === 22 || armies === 2;
  const part = Math.floor(army / 2);
  const [hx, hy] = [Math.floor(xs / 2), Math.floor(ys / 2)];
  const cell = (x: number, y: number) => block(x, y, x, y);
  const inner = block(2 + t, 2 + t, xs - 1 - t, ys - 1 - t);
  const whole = any_of(outer_ring(xs, ys), without(block(1, 1, xs, ys), inner));
  // Where the ring is widened, halfway along each side of the field
  const above = any_of(block(hx, 2, hx + 1, 2), block(2, hy, 2, hy + 1), cell(1, hy + 1));
  const below = any_of(block(xs - 1, hy, xs - 1, hy + 1), cell(xs, hy), block(hx, ys - 1, hx + 1, ys - 1));
  if (!is_split) return any_of(whole, above, below);
  const half: Zone = (x, y) => whole(x, y) && y > (part * ys) / 2 && y <= ((part + 1) * ys) / 2;
  if (part === 0) return without(any_of(half, above), block(xs - 1, hy, xs, hy));
  return part === 1 ? without(any_of(half, below), block(1, hy + 1, 2, hy + 1)) : half;
}
