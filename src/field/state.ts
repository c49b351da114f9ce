// Where the field lies on the units stage. The geometry and the layout pass write these values. All lengths are stage
// pixels.
export const field = {
  scaling: 1, // stage pixels per design pixel
  scaling2: 1, // the same for figures, which shrink when the side margins are widened
  pole_bottom_width: 0, // length of the field's bottom edge
  pole_top_width: 0, // length of its top edge
  pole_height: 0, // height of all rows together
  kletka_width: 0, // width of a cell in the bottom row
  kletka_height: 0, // height of a row
  pole_left_now: 0,
  pole_top_now: 0,
  free: { top: 0, right: 0 }, // the part that no control of the page covers, as last measured
};
