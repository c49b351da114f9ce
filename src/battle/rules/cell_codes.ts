// The codes for a cell in the maps `map` and `mapzz`.
export const cell_code = {
  free: 0,
  own: 200, // the acting stack stands here; in `mapzz` the hovered one
  enemy: 210, // an enemy of the acting stack; in `mapzz` anything that is in the way
  other: 211,
  zone: 250, // the cell can be reached, or aimed at
} as const;
