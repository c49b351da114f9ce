// The form in which each part of the client tells what its controls on the battle page do. `interface/page_controls.ts`
// binds them.

type Handler = (event: Event) => void;

/** By element id: the handler of the release, or one for each type of event. */
export type Controls = Record<string, Handler | Record<string, Handler>>;

/** Controls that do the same, such as those of both layouts. */
export const alike = (ids: string[], handler: Controls[string]): Controls =>
  Object.fromEntries(ids.map((id) => [id, handler]));

/** The ids of a row of controls: `id` with the numbers from 1 to `last` behind it. */
export const numbered = (id: string, last: number): string[] =>
  Array.from({ length: last }, (_, i) => `${id}${i + 1}`);
