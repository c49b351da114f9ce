// An oak root full of nails.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { ellipse, type Point, place, tube } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { fist, piece, rows } from '../shared/greenskin.ts';
import { HIDE, ware } from './kitchen.ts';

/**
 * Root and fist share this point and the lean, so the handle stays inside the hand though the two
 * are drawn at different sizes.
 */
export const GRIP: Point = [-65, -103];

export const LEAN = -0.2;

/** The club with his fist around it: both lie in front of the arm. */
export function club(layer: Layer) {
  draw_within(layer, place(...GRIP, LEAN, 0.83), () => root(layer));
  draw_within(layer, place(...GRIP, LEAN, 1.02), () => fist(layer, HIDE));
}

/** An oak root full of nails, with the grip at the origin. */
function root(layer: Layer) {
  // A nail is a triangle from a base to a point. The offset sx, sy stands at right angles to the
  // nail and is 2.1 long, so the base is 4.2 wide whichever way it points. From -13,-50 to -24,-55
  // the length is about 12.08, the offset about 0.87,-1.91, and the base corners are near
  // -13.87,-48.09 and -12.13,-51.91. Base and point must differ, or the length is zero.
  const nail = (x: number, y: number, to_x: number, to_y: number) => {
    const long = Math.hypot(to_x - x, to_y - y);
    const [sx, sy] = [(-(to_y - y) / long) * 2.1, ((to_x - x) / long) * 2.1];
    ware(
      layer,
      [
        [x - sx, y - sy],
        [to_x, to_y],
        [x + sx, y + sy],
      ],
      { colour: '#c6d0de', roundness: 2, outline: 0.9, lip: undefined },
    );
  };
  // These nails come before the wood, which hides their bases, so they seem to stick out from
  // behind its edge.
  for (const [x, y, tx, ty] of rows(
    '-13,-50,-24,-55 -12,-62,-20,-73 0,-68,1,-81 13,-65,21,-75 17,-52,27,-54 14,-38,25,-34',
  ))
    nail(x, y, tx, ty);
  piece(
    layer,
    '-3.6,13 -3.6,2 -3.4,-12 -7,-22 -12,-30 -12,-37 -17,-46 -16,-58 -9,-68 2,-71 12,-69 19,-59 20,-47 15,-38 15,-31 9,-22 5,-12 3.8,2 4.4,13',
    {
      material: 'wood',
      colour: '#8c5e36',
      roundness: 12,
      outline: 1.2,
      relief_height: 5,
      relief_blur: 0.5,
      lip: { width: 1, opacity: 0.35, colour: '#ffd8a0' },
      relief: (pen) => {
        for (const grain of [
          '-1,-6 -6,-26 -10,-46 -6,-64',
          '1,-8 -1,-30 -2,-50 0,-66',
          '3,-10 6,-28 8,-48 6,-64',
          '4,-14 12,-34 15,-50 12,-62',
        ])
          stroke(pen, grain, 1.7, SUNK, 0.9, [0.3, 0.3]);
        // The knots: a bump with a dip in its middle. The paint below repeats the same three
        // centres with half the sizes, so move both lists together.
        for (const [x, y, size] of rows('-7,-42,6 9,-54,6.4 5,-29,4.4')) {
          spot(pen, x, y, size, size * 1.2, RAISED, 1);
          spot(pen, x, y, size * 0.45, size * 0.6, SUNK, 1);
        }
      },
      paint: (pen) => {
        for (const [x, y, size] of rows('-7,-42,3 9,-54,3.2 5,-29,2.2')) {
          spot(pen, x, y, size * 1.8, size * 2.2, '#c08a50', 0.8);
          fill(pen, ellipse(x, y, size * 0.7, size), '#3c2218', 0.9);
        }
        spot(pen, 12, -62, 9, 10, '#7a1f22', 0.6);
        // The wrapping of the grip: y runs 11, 7.6, 4.2 and so on to -9.4, which makes seven
        // slanting turns. The fist is painted over them later.
        for (let y = 11; y > -11; y -= 3.4) stroke(pen, `-5,${y} 5,${y - 2}`, 2.2, '#d8c8a0', 0.95, [1, 1]);
      },
    },
  );
  ware(layer, tube('-13,-35,5 0,-33,5.6 15.6,-36,5', 8, false), {
    colour: '#5a6176',
    roundness: 2.4,
    outline: 0.9,
  });
  // The last two nails come after the wood and the band, so they are seen whole, driven in from
  // the front.
  for (const [x, y, tx, ty] of rows('-3,-56,-10,-63 4,-42,12,-46')) nail(x, y, tx, ty);
}
