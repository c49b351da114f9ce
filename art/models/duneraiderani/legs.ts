// The dune raider's wide trousers, and his bare feet, which are twice as long as they should be.

import { lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { type Point, place, read_points, type SpinePoint } from '../../tools/shapes.ts';
import { fold, RAISED, spot, stroke } from '../../tools/strokes.ts';
import { bare_skin, cord, plate, wound_linen } from '../shared/desert.ts';
import { blend } from '../shared/hide.ts';
import { along } from '../shared/limbs.ts';
import { BRASS, LINEN, SKIN } from './colours.ts';

/** A broad bare foot with long toes; the origin lies on the ground below the ankle. */
function bare_foot(layer: Layer) {
  // The claw goes down before the toe, so the toe's tip lies over the claw's root. For the first
  // toe the toe line ends at 36,-6, inside the claw's base, which runs from 36,-8.4 to 36,-4.2.
  const toe = (points: string, claw: string) => {
    plate(layer, claw, 'bone', '#4a3a34', 1.4, { outline: 0.7, gloss: 0.6 });
    cord(layer, points, 'skin', lighter(SKIN, 0.06), 2.8, { outline: 0.8, shadow: 0.35, shadow_blur: 0.6 });
  };
  // These two toes are painted before the skin of the foot, which then hides their roots. The
  // other two come after it and lie on top, which puts them nearer to the viewer.
  toe('18,-9,7 30,-9,6 36,-6,5', '36,-8.4,1 43,-4,1 36,-4.2,1');
  toe('18,-7,7 31,-6.4,6.4 38,-3,5.2', '38,-5.6,1 45,-0.6,1 38,-1,1');
  bare_skin(
    layer,
    '-6,-15 3,-17 9,-14.6 16,-11.4 25,-8.6 30,-5 28,-0.4 14,-0.6 5,-2.4 -2,0.2 -8,-0.6 -9.4,-5 -7.6,-11',
    SKIN,
    '4 .9 3,-14 14,-10 26,-6; 5 .9 -2,-11 1,-8 0,-4; 2 -.7 7,-12 16,-7 26,-3; 1.8 -.6 6,-9 14,-5 24,-1; 3 .5 -5,-13 -6,-8 -5,-3',
    {
      roundness: 6,
      open_at: [[0, -16, 8]],
      // Two soft patches tint the instep and the heel first, so that the small dark specks stay
      // crisp on top of them.
      paint: (pen) => {
        spot(pen, 12, -9, 12, 5, '#d8c85a', 0.5, 0.3);
        spot(pen, -4, -2, 9, 4, '#8a4c2c', 0.5);
        for (const [x, y] of read_points<Point>('8,-11 14,-6 2,-6 20,-6'))
          spot(pen, x, y, 1.3, 1.1, '#5c5020', 0.7);
      },
    },
  );
  // The near toes must follow bare_skin. Painted earlier, their roots at x 18 and 12 would vanish
  // under the foot.
  toe('18,-4,6.6 28,-3,6 34,-0.4,5', '33,-2.8,1 40,1.8,1 33,1.4,1');
  toe('12,-3,5.6 21,-1.6,5.2 26,0,4.4', '25.4,-2,1 31,2,1 25,1.8,1');
}

export const near_foot = (layer: Layer) =>
  draw_within(layer, place(-38, -1, 0, 0.98), () => bare_foot(layer));

/**
 * The far foot is the same drawing, a little smaller and 3 units higher than the near one. This
 * sets it further back, and FAR_FOOT in the rig has a ground of -3 to go with it.
 */
export const far_foot = (layer: Layer) => draw_within(layer, place(20, -4, 0, 0.92), () => bare_foot(layer));

const NEAR_SHIN = '-31,-45 -22,-46 -15,-40 -16,-32 -24,-22 -31,-11 -33,-8 -42,-8 -43,-15 -42,-25 -39,-36';

/**
 * The two open_at points sit at the top of the shin and at the ankle, where the trouser and the
 * foot adjoin it. The fade covers the last stretch, from y -14 to -8. Anyone who moves the outline
 * must move these points with it.
 */
export function near_shin(layer: Layer) {
  bare_skin(
    layer,
    NEAR_SHIN,
    SKIN,
    '8 1 -28,-43 -20,-41 -20,-35; 7 .9 -34,-36 -38,-27 -39,-16; 2.4 -.8 -27,-35 -32,-24 -36,-13; 2.4 -.8 -29,-38 -23,-35 -17,-36',
    {
      roundness: 6,
      open_at: read_points<SpinePoint>('-24,-45,9 -38,-8,10'),
      fade: { from: [-36, -14], to: [-39, -8] },
    },
  );
}

/** Wide trousers, tied below the knee. */
function trouser(layer: Layer, shape: string, folds: readonly string[], cuff: string) {
  plate(layer, shape, 'cloth', '#5b5474', 9, {
    relief_height: 5,
    relief_blur: 0.5,
    outline: 1.15,
    lip: { width: 0.8, opacity: 0.25, colour: '#c8c0f0' },
    // The cuff is stroked here as relief and again in paint along the same line. Both must use the
    // same points, or the colour of the cord would slide off its raised edge.
    relief: (pen) => {
      for (const line of folds) fold(pen, line, 2.8, 0.8);
      stroke(pen, cuff, 5.4, '#a0a0a0', 1, [1, 1]);
    },
    paint: (pen) => {
      blend(pen, [0, -50], [0, -32], '#3a3050', 0.4);
      // The pale patch takes its place from the second fold: the first number of that string, less
      // 4. For the near leg '-17,-60 …' gives x -21, for the far leg '0,-58 …' gives -4. So folds
      // needs at least two entries, and swapping them moves the patch.
      spot(pen, Number(folds[1].split(',')[0]) - 4, -50, 7, 8, '#8a7a9c', 0.5);
      stroke(pen, cuff, 5, '#a8703c', 1, [1, 1]);
      // The thin yellow line runs along the middle of the broad brown one, so it has to come
      // second.
      stroke(pen, cuff, 1, '#f0c04a', 1, [1, 1]);
    },
  });
}

export const near_thigh = (layer: Layer) =>
  trouser(
    layer,
    '-28,-64 -33,-54 -36,-44 -34,-36,1 -33,-31,1 -23,-28 -14,-31,1 -13,-36,1 -10,-42 -6,-52 -2,-62',
    [
      '-24,-60 -30,-48 -31,-37',
      '-17,-60 -23,-46 -24,-34',
      '-10,-60 -13,-46 -17,-35',
      '-34,-46 -28,-40 -22,-34',
    ],
    '-36,-34.4 -24,-31 -11,-34',
  );

/** Strips of linen around the shins. */
export const near_linen = (layer: Layer) =>
  wound_linen(layer, [-28, -28], [-36.8, -13], [14, 10.6], 4, LINEN);

/**
 * The widths and the count match those of the near linen. Just the two end points differ, as this
 * shin stands almost upright.
 */
export const far_linen = (layer: Layer) => wound_linen(layer, [20.8, -30], [20.4, -14], [14, 10.6], 4, LINEN);

const FAR_SHIN = '12,-47 21,-51 30,-46 31,-37 27,-26 25.4,-12 15.4,-10 14,-20 11,-32';

export function far_shin(layer: Layer) {
  bare_skin(
    layer,
    FAR_SHIN,
    SKIN,
    '8 1 20,-49 27,-45 27,-39; 7 .8 14,-38 15,-26 17,-14; 2.4 -.8 16,-42 22,-38 29,-41',
    {
      roundness: 6,
      open_at: read_points<SpinePoint>('18,-50,9 20,-11,10'),
      fade: { from: [20, -17], to: [20, -11] },
    },
  );
}

/**
 * The cuff runs a little above the lower hem, so the hem shows as a frill below the cord. The
 * shape, the folds and the cuff share one set of coordinates and have to be shifted together.
 */
export const far_thigh = (layer: Layer) =>
  trouser(
    layer,
    '-14,-64 2,-66 15,-61 26,-53 31,-44 29,-37,1 29,-32,1 19,-30 10,-32,1 10,-37,1 6,-44 -10,-50',
    ['4,-62 17,-52 24,-38', '0,-58 11,-48 17,-36', '10,-62 23,-54 29,-44'],
    '8,-35 19,-33 31,-35.4',
  );

/** A bronze shin guard with a wing behind the knee: he is faster than he looks. */
function greave(layer: Layer, from: Point, to: Point, width: number) {
  // Inside along, x runs down the shin from 0 to length and y runs across it. The shapes below are
  // written in those terms, so one drawing fits both legs.
  along(layer, from, to, (length) => {
    // Three feathers start further down the shin one after another and get shorter. With width 15
    // and the first pair 2, 15 the points are 2,6 then -3,15 then -11,21: back up the leg and away
    // from it. They come before the plate, which covers their roots at y 6.
    for (const [x, reach] of [
      [2, 15],
      [6, 12],
      [10, 8],
    ])
      cord(
        layer,
        `${x},${width * 0.4},4 ${x - 5},${width * 0.4 + reach * 0.6},4.6 ${x - 13},${width * 0.4 + reach},0.8`,
        'cloth',
        '#f0e4c8',
        2,
        {
          outline: 0.8,
        },
      );
    // The half width shrinks from width / 2 at the knee to 0.36 of the width at the ankle, so from
    // 7.5 to 5.4 for width 15.
    plate(
      layer,
      `-1,${-width / 2},1 ${length * 0.6},${-width * 0.46} ${length},${-width * 0.36},1 ${length + 2},0 ${length},${width * 0.36},1 ${length * 0.5},${width * 0.44} -1,${width / 2},1 -4,0`,
      'metal',
      BRASS,
      5,
      {
        outline: 1.1,
        lip: { width: 0.8, opacity: 0.6 },
        relief_height: 2.4,
        relief: (pen) => stroke(pen, `-2,-1 ${length},-1`, 2.4, RAISED, 1, [1, 1]),
        // The turquoise band crosses the shin at x 3. It runs from -width to width, twice as wide
        // as the plate at the knee, so that it reaches both edges whatever the width.
        paint: (pen) => stroke(pen, `3,${-width} 3,${width}`, 2, '#2fa0b0', 1, [1, 1]),
      },
    );
  });
}
export const near_greave = (layer: Layer) => greave(layer, [-27, -31], [-36.8, -12], 15);
export const far_greave = (layer: Layer) => greave(layer, [21, -32], [20.4, -13], 15);
