const entities: Record<string, string> = { '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

/**
 * A name for a place in markup. Players choose the names of heroes: they must not bring markup of their own. Entities in
 * names go on working.
 */
export const safe_name = (name: string): string =>
  name.replace(/[<>"']/g, (character) => entities[character]);
