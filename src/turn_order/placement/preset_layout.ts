// Lays out an army by a preset, which has "kind#count#x#y^" for each stack. Presets are made for many armies, so their
// counts are fitted to what this one has.
import { covered_cells } from '../../battle/rules/cells.ts';
import { empty_slot, is_filled, type Slot } from './placement_slots.ts';

/** One stack of the army. Presets refer to it by its kind, which is either the creature's level or its type. */
export interface Stack {
  kind: number;
  id: number; // creature type
  count: number;
  big: number;
}

type Entry = Omit<Slot, 'id'> & Pick<Stack, 'kind'>;

export interface PlacementField {
  stackcount: number; // how many stacks there may be
  is_blocked(x: number, y: number): boolean;
}

/** Reads the entries of a preset. If one can't be read, it is left out with all that follow. */
export const read_preset = (preset: string): Entry[] =>
  [...preset.matchAll(/(\d+)#(\d+)#(\d+)#(\d+)\^/gy)].map((found) => {
    const [kind, count, x, y] = found.slice(1).map(Number);
    return { kind, count, x, y };
  });

/**
 * Lays out stacks by the levels of their creatures. A preset that doesn't fit is tried upside down within these rows,
 * if it is at most four columns wide.
 */
export function lay_out_by_level(
  preset: string,
  army: Stack[],
  field: PlacementField,
  [first, last]: [number, number],
): Slot[] | undefined {
  const entries = read_preset(preset);
  if (fits(entries, army, field)) return fill_slots(entries, army);
  const columns = cells_of(entries, army).map(({ x }) => x);
  if (Math.max(...columns) - Math.min(...columns) > 3) return undefined;
  const flipped = entries.map((entry) => ({
    ...entry,
    y: first + last - entry.y - (is_big(entry, army) ? 1 : 0),
  }));
  return fits(flipped, army, field) ? fill_slots(flipped, army) : undefined;
}

/**
 * Lays out stacks by the types of their creatures. Presets are made for armies on the left. For an army on the right,
 * `mirror` is the field's last column, border included.
 */
export function lay_out_by_creature(
  preset: string,
  army: Stack[],
  field: PlacementField,
  mirror?: number,
): Slot[] | undefined {
  const entries = read_preset(preset).map((entry) =>
    mirror ? { ...entry, x: mirror - entry.x - (is_big(entry, army) ? 1 : 0) } : entry,
  );
  return fits(entries, army, field) ? fill_slots(entries, army).filter(is_filled) : undefined;
}

const is_big = ({ kind }: Entry, army: Stack[]): boolean =>
  army.some((stack) => stack.kind === kind && stack.big);

const cells_of = (entries: Entry[], army: Stack[]) =>
  entries
    .filter(({ x, y, count }) => x > 0 && y > 0 && count > 0)
    .flatMap((entry) => covered_cells({ ...entry, big: is_big(entry, army) ? 1 : 0, bigx: 0, bigy: 0 }));

/** Returns true when there are enough slots, every kind of creature has a place, and no place is taken. */
const fits = (entries: Entry[], army: Stack[], { stackcount, is_blocked }: PlacementField): boolean =>
  entries.length <= stackcount &&
  army.every(({ kind }) => total(entries, kind) > 0) &&
  !cells_of(entries, army).some(({ x, y }) => is_blocked(x, y));

const total = (stacks: Pick<Stack, 'kind' | 'count'>[], kind: number): number =>
  stacks.filter((stack) => stack.kind === kind).reduce((sum, { count }) => sum + count, 0);

/** Fills the slots. All stacks of a kind get the creature type of the army's last stack of that kind. */
function fill_slots(entries: Entry[], army: Stack[]): Slot[] {
  const counts = fit_counts(entries, army);
  return entries.map(({ kind, x, y }, i) => {
    const id = army.findLast((stack) => stack.kind === kind)?.id;
    return id && counts[i] > 0 ? { id, count: counts[i], x, y } : { ...empty_slot };
  });
}

/**
 * Fits the counts to the army. The largest stack of a kind takes what is left over, or gives up what the army lacks.
 */
function fit_counts(entries: Entry[], army: Stack[]): number[] {
  const stacks = entries.map(({ kind, count }) => ({ kind, count }));
  for (const kind of new Set(stacks.map((stack) => stack.kind))) {
    const alike = stacks.filter((stack) => stack.kind === kind);
    for (let missing = total(army, kind) - total(alike, kind); missing; ) {
      const largest = alike.reduce((most, stack) => (stack.count > most.count ? stack : most));
      largest.count = Math.max(0, largest.count + missing);
      missing = total(army, kind) - total(alike, kind);
    }
  }
  return stacks.map(({ count }) => count);
}
