// Reads the text of a model's data file, which assigns JSON values to entries of the four tables. The file is a script
// and may come from another host, so nothing in it is ever run. Everything but the assignments is ignored.
import { type AtlasMarkup, anim, razmetka, type Skeleton, sounds, statix } from './animation_data.ts';

const tables: Record<string, Record<string, unknown>> = { statix, anim, sounds, razmetka };

export interface TableEntry {
  table: string;
  model: string;
  value: unknown;
}

const ASSIGNMENT = /(?:^|[;}])\s*(statix|anim|sounds|razmetka)\s*\[\s*'([^']+)'\s*\]\s*=(?!=)/gm;

/**
 * Returns the assignments of a data file. Throws when a value can't be read, when a skeleton lacks parts, or when there
 * is no assignment at all, as in a server's error page.
 */
export function read_data_file(text: string): TableEntry[] {
  const entries: TableEntry[] = [];
  const search = new RegExp(ASSIGNMENT);
  for (let found = search.exec(text); found; found = search.exec(text)) {
    const [, table, model] = found;
    const { value, end } = read_value(text, search.lastIndex);
    if (table === 'statix' && !is_skeleton(value)) throw new Error(`No skeleton of ${model}`);
    entries.push({
      table,
      model,
      value: table === 'razmetka' ? with_positions(value as KeyedMarkup) : value,
    });
    search.lastIndex = end;
  }
  if (!entries.length) throw new Error('No animation data');
  return entries;
}

/** Returns true for a skeleton that has as many parts as its `c_length` says. */
function is_skeleton(value: unknown): boolean {
  const skeleton = value as Skeleton | null;
  const count = skeleton?.c_length;
  if (!Number.isInteger(count) || count! < 1) return false;
  for (let part = 1; part <= count!; part++) if (!skeleton![part]) return false;
  return true;
}

export function store_entries(entries: TableEntry[]) {
  for (const { table, model, value } of entries) tables[table][model] = value;
}

/**
 * Reads the JSON value from `start` to its semicolon. A semicolon inside a string doesn't end it, because the text up
 * to there isn't valid JSON.
 */
function read_value(text: string, start: number): { value: unknown; end: number } {
  for (let end = text.indexOf(';', start); end >= 0; end = text.indexOf(';', end + 1)) {
    try {
      return { value: JSON.parse(text.slice(start, end)), end };
    } catch {}
  }
  throw new Error(`Broken animation data: ${text.slice(start, start + 40)}`);
}

type KeyedMarkup = (number | number[] | Record<string, number>)[];

const ATLAS_COLUMNS = ['x', 'y', 'sdx', 'sdy', 'mxscale', 'myscale', 'scale', 'xs', 'ys', 'anim_scale'];

/** Turns atlas entries that name their columns into arrays, because the tables hold columns by position only. */
const with_positions = (markup: KeyedMarkup): AtlasMarkup =>
  markup.map((entry) =>
    entry === null || typeof entry !== 'object' || Array.isArray(entry)
      ? entry
      : ATLAS_COLUMNS.map((column) => entry[column] ?? 0),
  );
