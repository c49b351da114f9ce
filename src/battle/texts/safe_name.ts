const entities: Record<string, string> = { '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

/**
 * Escapes a name for use in markup. Players choose the names of heroes, and must not be able to add their own markup.
 * Entities in names keep working.
 */
export const safe_name = (name: string): string =>
  name.replace(/[<>"']/g, (character) => entities[character]);
