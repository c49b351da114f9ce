// Parts of the field. A `Zone` is a function that says whether a playable cell belongs to it.

export type Zone = (x: number, y: number) => boolean;

export const nowhere: Zone = () => false;

export const block =
  (left: number, top: number, right: number, bottom: number): Zone =>
  (x, y) =>
    x >= left && x <= right && y >= top && y <= bottom;

export const any_of =
  (...zones: Zone[]): Zone =>
  (x, y) =>
    zones.some((zone) => zone(x, y));

export const without =
  (zone: Zone, left_out: Zone): Zone =>
  (x, y) =>
    zone(x, y) && !left_out(x, y);

/** All cells at the edge of the field, and the four that touch its corners diagonally from inside. */
export function outer_ring(columns: number, rows: number): Zone {
  const from_edge = (at: number, last: number) => Math.min(at, last + 1 - at);
  return (x, y) => {
    const across = from_edge(x, columns);
    const down = from_edge(y, rows);
    return across === 1 || down === 1 || (across === 2 && down === 2);
  };
}
