// Bare legs, sandals with golden straps.

import { lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, place, read_points, type SpinePoint } from '../../tools/shapes.ts';
import { bare_skin, plate, strip } from '../shared/desert.ts';
import { SKIN } from './colours.ts';

/** Paints a foot in a sandal; the origin lies on the ground below the ankle. */
function sandal(layer: Layer) {
  // The sole goes down first, then the toes, the foot over the backs of the toes, and the straps
  // over the skin.
  plate(layer, '-9,-3,1 2,-2.4 12,-2.6 27,-2.4 29.4,-0.4 27,1.6 -8,1.6 -10,-0.4', 'leather', '#8a5a30', 2, {
    outline: 1,
  });
  // These pairs hold an x and a size, not a point; all toes share the height -3.8. The first, 26.6
  // with 2.2, becomes an ellipse of 2.86 by 2.2.
  for (const [x, size] of read_points<Point>('26.6,2.2 24,2.5 20.8,2.9'))
    paint_piece(layer, ellipse(x, -3.8, size * 1.3, size), {
      material: 'skin',
      colour: lighter(SKIN, 0.1),
      roundness: 2.4,
      outline: 0.7,
    });
  // The opening at 0,-21 lies on the top edge of the foot, where the shin comes down to it.
  bare_skin(
    layer,
    '-3.4,-20 5,-21 7,-15 12,-10.6 19,-7.6 23.6,-5 23,-2.2 12,-1.8 3,-3.4 -3,-1.8 -7.6,-2 -9,-7 -6,-13',
    SKIN,
    '5 .8 4,-18 11,-10 21,-5; 4 .7 -1,-13 2,-10 1,-6; 2.4 -.6 2,-14 7,-7 14,-3',
    { roundness: 5, exposure: 0.12, open_at: [[0, -21, 8]] },
  );
  for (const strap of [
    '6.4,-15,2 3,-8,2.4 3.6,-2.2,2',
    '15.4,-10,2 16,-6,2.4 18,-2,2',
    '-8.6,-9.4,2 -2,-11,2.4 7.4,-13.4,2',
  ])
    strip(layer, strap, 'leather', '#d8a850', 1.1, { outline: 0.7, outline_colour: '#3a1c18' });
}

/**
 * The near foot stands on the ground line at 0. The far one is set 5 higher and drawn smaller,
 * 0.93 against 0.98, which puts it further away; the heights match the ground values in the rig.
 */
export const near_foot = (layer: Layer) => draw_within(layer, place(-25.6, 0, 0, 0.98), () => sandal(layer));

export const far_foot = (layer: Layer) => draw_within(layer, place(28.4, -5, 0, 0.93), () => sandal(layer));

/**
 * The thigh needs this outline as well as the shin, to know what it runs into, so both follow when
 * the shape of the knee changes.
 */
const NEAR_SHIN =
  '-12,-66 -3,-70 5,-65 7,-57 4,-46 -3,-33 -11,-21 -18,-12 -22,-10 -29,-13 -30,-22 -31.4,-34 -28,-46 -20,-56';

/**
 * The thigh ends at y -51 while the shin begins at -70, so they overlap at the knee. The fade runs
 * down through that overlap, from -65 to -56, to hide the seam.
 */
export function near_thigh(layer: Layer) {
  bare_skin(
    layer,
    '-12,-100 -19,-88 -19,-74 -15,-63 -10,-55 -2,-51 5,-55 7,-64 9,-80 8,-100',
    SKIN,
    '12 .9 0,-92 2,-76 0,-63; 3.6 -.8 -9,-90 -8,-74 -6,-62; 7 .7 -15,-88 -13,-74 -10,-62',
    {
      roundness: 11,
      shadow: 0.15,
      runs_into: [outline(NEAR_SHIN)],
      fade: { from: [-2, -65], to: [-5, -56] },
    },
  );
}

/**
 * The openings sit at the two joints, one at the knee and one at the ankle. The fade lies at the
 * lower end only, where the shin overlaps the top of the foot.
 */
export function near_shin(layer: Layer) {
  bare_skin(
    layer,
    NEAR_SHIN,
    SKIN,
    '12 1 -16,-56 -26,-44 -28,-30; 3.6 -.8 -8,-54 -18,-38 -24,-20; 5 .8 -2,-52 -9,-38 -19,-18; 3 .7 -29,-28 -28,-20 -27,-12; 8 .9 -4,-66 2,-62 2,-57; 3 -.8 -8,-58 -2,-54 5,-56',
    {
      roundness: 8,
      open_at: read_points<SpinePoint>('-5,-68,10 -24,-13,9'),
      fade: { from: [-22, -18], to: [-26, -11] },
    },
  );
}

const FAR_SHIN =
  '26,-70 35,-74 43,-69 45,-60 43,-50 40,-38 37,-24 35,-15 26,-14 23.4,-24 18.4,-36 18,-48 22,-60';

/**
 * Built like the near shin, with its own openings at knee and ankle. Move them along with the
 * outline, or they no longer lie on the joints.
 */
export function far_shin(layer: Layer) {
  bare_skin(
    layer,
    FAR_SHIN,
    SKIN,
    '10 1 24,-58 22,-45 24,-32; 3.4 -.8 32,-58 30,-42 29,-22; 8 .9 36,-70 41,-66 40,-60; 3 -.8 31,-61 37,-57 43,-60',
    {
      roundness: 8,
      open_at: read_points<SpinePoint>('34,-72,9 29,-16,9'),
      fade: { from: [29, -22], to: [29, -15] },
    },
  );
}

/**
 * Reaches down to y -58, past the top of the far shin at -74, and fades within that overlap. The
 * fade slants to the right because this thigh does.
 */
export function far_thigh(layer: Layer) {
  bare_skin(
    layer,
    '-4,-100 10,-104 24,-94 37,-82 44,-71 42,-61 33,-58 20,-65 4,-80',
    SKIN,
    '12 .9 12,-96 25,-84 36,-73; 4 -.8 6,-86 18,-75 28,-66',
    { roundness: 10, shadow: 0.15, runs_into: [outline(FAR_SHIN)], fade: { from: [30, -74], to: [36, -65] } },
  );
}
