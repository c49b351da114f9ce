/** Rounds to one decimal; halves go up. */
export const to_tenth = (value: number): number => Math.round(value * 10) / 10;

/** Returns the difference between a shown value and the creature's own, in small type. */
export function note(difference: number): string {
  if (!difference) return '';
  const look = difference > 0 ? 'size="1"' : 'size="1" class="lowered"';
  return `<font ${look}>(${difference > 0 ? '+' : ''}${difference})</font>`;
}
