// The type of the tables in which each part of the client lists what its controls on the battle page do.
// `interface/page_controls.ts` binds these tables.

type Handler = (event: Event) => void;

/** By element id: the handler for the release, or a table of handlers by type of event. */
export type Controls = Record<string, Handler | Record<string, Handler>>;

/** Gives several controls the same handler, such as the matching buttons of both layouts. */
export const alike = (ids: string[], handler: Controls[string]): Controls =>
  Object.fromEntries(ids.map((id) => [id, handler]));

/** Returns the ids of a button and of its counterpart in the classic layout. */
export const both = (id: string): string[] => [id, `${id}2`];

export const double_click = 400; // ms; nobody sees the next stack's turn come up and presses again sooner

/**
 * Returns a handler that takes a double click as one. The second click would command the next stack, or undo what the
 * first did. A release for which `handler` returns false has done nothing and doesn't count. Whoever goes on clicking
 * is heard again as soon as the time is over.
 */
export function ignore_double_click(handler: (event: Event) => unknown): Handler {
  let last = Number.NEGATIVE_INFINITY;
  return (event) => {
    if (event.timeStamp - last >= double_click && handler(event) !== false) last = event.timeStamp;
  };
}

/** Returns the ids of a row of controls: `id` followed by the numbers from 1 to `last`. */
export const numbered = (id: string, last: number): string[] =>
  Array.from({ length: last }, (_, i) => `${id}${i + 1}`);
