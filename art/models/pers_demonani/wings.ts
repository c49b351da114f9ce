// The demon's own wings, folded and worn as a cloak.
import type { Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, read_points, tube } from '../../tools/shapes.ts';
import { fold, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { horn } from '../shared/claws.ts';
import { flesh } from '../shared/flesh.ts';
import { CLAW, WING } from './colours.ts';

/** Wings, folded and worn as a cloak: the thumb of each wing hooks over the shoulder. */
export function cloak(layer: Layer) {
  // The outline, the creases and all four bones meet at this point.
  const wrist = '-34,-176';
  // Each tip is both a corner of the outline and the end of a bone, so the bones reach the edge
  // wherever a tip is moved.
  const tips = ['-116,-128', '-108,-92', '-84,-62', '-52,-50'];
  paint_piece(
    layer,
    outline(
      `16,-166 -8,-172 ${wrist} -62,-166 -92,-148 ${tips[0]},1 -100,-114 ${tips[1]},1 -88,-84 ${tips[2]},1 -66,-70 ${tips[3]},1 -38,-76 -14,-100 10,-130`,
    ),
    {
      material: 'leather',
      colour: WING,
      roundness: 9,
      bulge: 0.6,
      rim: 0,
      relief_height: 8,
      relief_blur: 0.8,
      lip: { width: 1, opacity: 0.35, colour: '#ff8a70' },
      relief: (pen) => {
        // Each crease runs to the hollow between two tips. Its middle point is halfway from the
        // wrist, shifted by -4,-6: for -104,-108 that gives -73,-148. The 34 and 176 repeat
        // `wrist` as plain numbers and must change with it.
        for (const [x, y] of read_points<readonly number[]>('-104,-108 -94,-78 -66,-64'))
          stroke(pen, `${wrist} ${(x - 34) / 2 - 4},${(y - 176) / 2 - 6} ${x},${y}`, 15, SUNK, 0.7, [0, 0.6]);
        for (const line of [
          '-60,-150 -66,-132 -84,-112',
          '-40,-140 -50,-116 -62,-92',
          '-24,-130 -32,-106 -42,-84',
        ])
          fold(pen, line, 2.4, 0.5);
      },
      paint: (pen) => {
        for (const vein of [
          '-62,-150 -70,-136 -92,-122',
          '-70,-136 -80,-134 -88,-130',
          '-50,-140 -66,-116 -86,-98',
          '-66,-116 -74,-114 -84,-110',
          '-40,-126 -52,-100 -72,-80',
          '-52,-100 -60,-96 -70,-94',
        ])
          stroke(pen, vein, 1.5, '#d8503c', 0.7, [0.6, 0]);
        spot(pen, -10, -118, 52, 44, '#2c0a20', 0.85);
        spot(pen, -84, -128, 34, 24, '#d04030', 0.4);
      },
    },
  );
  const bones = [
    `${wrist},7 -78,-160,5 ${tips[0]},1.4`,
    `${wrist},6 -78,-138,4.6 ${tips[1]},1.4`,
    `${wrist},6 -64,-118,4.4 ${tips[2]},1.4`,
    `${wrist},6 -42,-110,4.4 ${tips[3]},1.4`,
  ];
  // Painted in reverse, so that the bone along the upper edge lies on top where they all crowd
  // together at the wrist.
  for (const bone of bones.reverse())
    flesh(layer, tube(bone), { colour: '#a83434', roundness: 3, outline: 0.9, shadow: 0.3 });
  // Covers the crowded ends of the bones, so it has to follow them; the thumb's claw then grows
  // out of it.
  flesh(layer, tube('8,-166,12 -16,-173,12 -36,-177,9'), { colour: '#a83434', roundness: 6 });
  horn(layer, '-32,-176,8 -42,-188,6 -38,-204,0.6', { ...CLAW, tip: '#e0c8a8' });
}
