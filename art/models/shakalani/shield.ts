// The shield, seen from its hollow side: hide on a wooden frame, with a bronze rim.
import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, type Point, place, read_points } from '../../tools/shapes.ts';
import { SUNK, spot, stroke } from '../../tools/strokes.ts';
import { cord, strip } from '../shared/desert.ts';
import { BLUE, gold } from './colours.ts';

/**
 * Serves as the origin of the drawing and as the joint in the rig, so the shield turns about the
 * point it is drawn around.
 */
export const SHIELD: Point = [69, -101];

export function shield(layer: Layer) {
  draw_within(layer, place(...SHIELD, 0, 0.91), () => {
    // Gives the outline moved outwards by grow, or inwards when it is negative, with nine tenths
    // of that in height. The lower left corner lies at -22.6,38.34 for 2.6 and at -18.2,34.38 for
    // -1.8.
    const frame = (grow: number) => {
      const [x, y] = [grow, grow * 0.9];
      return outline(
        `${-20 - x},${36 + y},1 ${-24 - x},10 ${-23 - x},-14 ${-15 - x * 0.7},${-31 - y * 0.7} 0,${-38 - y} ${15 + x * 0.7},${-31 - y * 0.7} ${22 + x},-14 ${22 + x},10 ${18 + x},${36 + y},1 0,${39 + y}`,
      );
    };
    paint_piece(layer, frame(2.6), { ...gold(), roundness: 3.4, outline: 1.25 });
    // The hide covers the middle of the larger bronze shape and leaves a rim about 4.4 wide at the
    // sides.
    paint_piece(layer, frame(-1.8), {
      material: 'leather',
      colour: '#d0a468',
      roundness: 18,
      bulge: -0.55,
      outline: 0.9,
      relief_height: 3,
      shadow: 0,
      relief: (pen) => {
        for (const x of [-12, 0, 12]) stroke(pen, `${x},-40 ${x * 1.15},0 ${x},40`, 1.6, SUNK, 0.9, [1, 1]);
      },
      paint: (pen) => {
        for (const x of [-12, 0, 12])
          stroke(pen, `${x},-40 ${x * 1.15},0 ${x},40`, 1, '#3a1c1c', 0.7, [1, 1]);
        spot(pen, 6, 6, 26, 36, '#7a4a34', 0.45);
        const band = frame(-4.4);
        // The first point is repeated to close the band, which would otherwise have a gap.
        stroke(pen, [...band, band[0]], 3, BLUE, 1, [1, 1]);
      },
    });
    for (const bar of ['-24,-17,5 0,-15,5.4 22,-17,5', '-25,17,5 0,19,5.4 22,17,5'])
      strip(layer, bar, 'wood', '#7c4a2c', 2.4, {
        outline: 0.9,
        lip: { width: 0.7, opacity: 0.4, colour: '#ffe0b0' },
      });
    // The grip comes after the bars, so its ends lie on top of them.
    cord(layer, '4,-18,5 5,-2,5.6 4,18,5', 'leather', '#4a2420', 2.6, { outline: 0.9 });
    for (const [x, y] of read_points<Point>('-20,-16.6 18,-16.6 -21,17.4 18,17.4')) rivet(layer, x, y, 1.8);
  });
}
