// Where the field lies on the units stage. Written by the geometry and the layout pass, read everywhere.
// All lengths are stage pixels.
export const field = {
  scaling: 1, // stage pixels for one design pixel
  scaling2: 1, // the same for figures: widened side margins make them smaller
  pole_bottom_width: 0, // the field's bottom edge
  pole_top_width: 0, // its top edge
  pole_height: 0, // all rows
  kletka_width: 0, // a cell of the bottom row
  kletka_height: 0, // a row
  pole_left_now: 0,
  pole_top_now: 0,
  free: { top: 0, right: 0 }, // what no control of the page covers, as it was last measured
};
